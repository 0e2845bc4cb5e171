// Items, heroes, skills and players as pictures: what a record says is put into the fitting piece.
import { tab } from "#content/tab";
import { Lang } from "#main/text";
import type { HeroRecord } from "../heroes/records";
import { showLaterHint } from "../later/screens";
import { type FighterData, fighterLook } from "./icons/fighterLook";
import { showHead } from "./icons/head";
import type { IconData } from "./icons/IconData";
import { facePath, heroFacePath, itemLook } from "./icons/itemLook";
import { openItem } from "./icons/openItem";
import { awakenedLevel } from "./icons/skillLevel";
import type { ItemCell } from "./pieces/cells";
import type { FighterCard } from "./pieces/FighterCard";
import type { SkillIcon } from "./pieces/SkillIcon";

/** What a tap does, by `click`; absent or 0 keeps what an earlier record said. */
const taps: Record<number, (data: IconData) => (() => void) | undefined> = {
  1: () => undefined,
  2: (data) => () => openItem(data),
  3: (data) => () => data.clickCallback?.(),
  4: (data) => () => openItem(data),
};

/** Shows an item of any kind in a cell. The record is read again when it is tapped. */
export function updateItem(cell: ItemCell, data: IconData): void {
  cell.show(itemLook(data));
  if (data.click) cell.onTap(taps[data.click]?.(data));
}

export interface SkillIconData {
  skillId: number;
  level?: number;
  notName?: boolean;
  /** Words in place of the name. */
  title?: string;
  lock?: boolean;
  /** Stars have turned it into another skill; `notShowAwakeLab` leaves out the word. */
  awake?: boolean;
  notShowAwakeLab?: boolean;
  /** 1 or 2: a tap explains the skill. */
  eventType?: number;
  /** The hero in whose slot it is: the skill is then explained with this hero's numbers. */
  skillData?: { heroData: HeroRecord; skillIndex: number };
}
/** Skills of heroes, and those that the player casts. */
const skillLook = (row: { name: string } | undefined, { skillId, level = 1, notName, title, lock }: SkillIconData) => ({
  icon: `tex/ui/iconSkill/${skillId}`,
  name: notName ? "" : (title ?? Lang(row?.name ?? "")),
  level,
  locked: lock,
});
function updateSkillIcon(icon: SkillIcon, data: SkillIconData): void {
  const { awake, notShowAwakeLab, skillData } = data;
  const look = skillLook(tab.skillBase[data.skillId], data);
  icon.show({ ...look, ...awakenedLevel(look.level, skillData?.heroData), awake, notShowAwakeLab });
  const explains = data.eventType === 1 || data.eventType === 2;
  icon.onTap(
    explains
      ? () => showLaterHint("common", data.skillData ? "skillStarDetail" : "skillDetail", icon.node, data)
      : undefined,
  );
}

export const IconUtils = {
  itemLook,
  updateItem,
  updateSkillIcon,
  updatePlayerSkillIcon: (icon: SkillIcon, data: SkillIconData): void =>
    icon.show(skillLook(tab.skillPlayer[data.skillId], data)),
  updateBattleCommanderIcon: (card: FighterCard, data: FighterData): void => card.show(fighterLook(data)),
  showHead,
  facePath,
  heroFacePath,
};
