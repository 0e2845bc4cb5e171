import type { Ui } from "#engine/prefab";
import { I18N } from "#main/text";
import { HeroesUtils } from "#shared/HeroesUtils";
import type { ServerFighterInfo } from "../../../battle/fighters/server";
import { IconUtils } from "../../IconUtils";
import { faceLook } from "../../icons/faceLook";
import type { lineUp, victory } from "../../pieces";

/** Who fought, in a line too narrow for stars and symbols. */
export function showCrew(
  { crew }: Pick<Ui<ReturnType<typeof victory>>, "crew">,
  heroes: readonly ({ id: number; level: number } | undefined)[],
): void {
  const all = heroes.flatMap((hero) => hero ?? []);
  crew.show(all, ({ face }, { id, level }) => {
    const { face: picture, quality } = faceLook({ itemId: id });
    face.show({ face: picture, quality, level });
  });
}

const GUN = 0;
/** Seats by where they are in battle. */
const [BEHIND, BEFORE] = [
  [3, GUN, 4],
  [5, 1, 2, 6],
];

/** Who fights on a side of a stored battle. Places that nobody takes are empty. */
export function showLineUp(
  { behind, before }: Ui<ReturnType<typeof lineUp>>,
  { hero, mainGunId: gun, laird }: Pick<ServerFighterInfo, "hero" | "mainGunId" | "laird">,
): void {
  const fill = ({ face, name }: (typeof behind.cells)[number], seat: number) => {
    const { id, level, star, stage } = (seat === GUN ? gun && { id: gun, level: laird?.level } : hero[seat]) || {};
    if (id) IconUtils.updateCommanderIcon(face, { itemId: id, level, star, click: 1 });
    else face.clear();
    name.text = id ? HeroesUtils.nameOf(id, stage) : I18N("空着");
  };
  behind.show(BEHIND, fill);
  before.show(BEFORE, fill);
}
