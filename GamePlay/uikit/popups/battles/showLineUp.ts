import type { Ui } from "#engine/prefab";
import { HeroesUtils } from "#shared/HeroesUtils";
import type { ServerFighterInfo } from "../../../battle/fighters/server";
import { IconUtils } from "../../IconUtils";
import type { lineUp } from "../../pieces";

const SEATS = [1, 2, 3, 4, 5, 6];

/** Who fights on a side of a stored battle. Places that nobody takes are empty. */
export function showLineUp(
  { seats, gunFace, gunName }: Ui<ReturnType<typeof lineUp>>,
  { hero, mainGunId: gun, laird }: Pick<ServerFighterInfo, "hero" | "mainGunId" | "laird">,
): void {
  seats.show(SEATS, ({ face, name }, seat) => {
    const who = hero[seat];
    if (who) IconUtils.updateCommanderIcon(face, { itemId: who.id, level: who.level, star: who.star, click: 1 });
    else face.clear();
    name.text = who ? HeroesUtils.nameOf(who.id, who.stage) : "";
  });
  if (gun) IconUtils.updateCommanderIcon(gunFace, { itemId: gun, level: laird?.level, click: 1 });
  else gunFace.clear();
  gunName.text = gun ? HeroesUtils.nameOf(gun) : "";
}
