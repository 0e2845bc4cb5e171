// Items, heroes, skills and players as pictures: what a record says is put into the fitting piece.
import { tab } from "#content/tab";
import type { Node } from "#engine/Node";
import { HintSide, ShowHintView } from "#main/BaseView";
import { Lang } from "#main/text";
import type { HeroRecord } from "../heroes/models/records";
import { faceLook, facePath, heroFacePath } from "./icons/faceLook";
import { type FighterData, fighterLook } from "./icons/fighterLook";
import { setHeadPicByAvatarInfo } from "./icons/head";
import type { IconData } from "./icons/IconData";
import { itemLook } from "./icons/itemLook";
import { openItem } from "./icons/openItem";
import { awakenedLevel } from "./icons/skillLevel";
import type { HeroFace, ItemCell } from "./pieces/cells";
import type { FighterCard } from "./pieces/FighterCard";
import type { SkillIcon } from "./pieces/SkillIcon";

/** What a tap does, by `click`. */
const taps: Record<number, (data: IconData) => (() => void) | undefined> = {
  1: () => undefined,
  2: (data) => () => openItem(data),
  3: (data) => () => data.clickCallback?.(),
  4: (data) => () => openItem(data),
};
/** The record is read again at each tap. One without `click` leaves the tap as an earlier one set it. */
function setTap(on: ItemCell | HeroFace, data: IconData): void {
  if (data.click) on.onTap(taps[data.click]?.(data));
}

/** Shows an item of any kind in a cell. */
export function updateItem(cell: ItemCell, data: IconData): void {
  cell.show(itemLook(data));
  setTap(cell, data);
}
/** Shows a hero or main gun in lists and line-ups: with camp, job and awakening. */
function updateCommanderIcon(face: HeroFace, data: IconData): void {
  face.show(faceLook(data));
  setTap(face, data);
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
const FIRST_SKILL = 1011;
/** Whoever never chose a skill is shown the first one. */
export const knownSkill = (id: number): number => (tab.skillBase[id] ? id : FIRST_SKILL);

/** Skills of heroes, and those that the player casts. */
const skillLook = (row: { name: string } | undefined, { skillId, level = 1, notName, title, lock }: SkillIconData) => ({
  icon: `tex/ui/iconSkill/${skillId}`,
  name: notName ? "" : (title ?? Lang(row?.name ?? "")),
  level,
  locked: lock,
});
function updateSkillIcon(icon: SkillIcon, data: SkillIconData): void {
  const { awake, notShowAwakeLab, skillData } = data;
  const skillId = knownSkill(data.skillId);
  const look = skillLook(tab.skillBase[skillId], { ...data, skillId });
  icon.show({ ...look, ...awakenedLevel(look.level, skillData?.heroData), awake, notShowAwakeLab });
  const explains = data.eventType === 1 || data.eventType === 2;
  icon.onTap(explains ? () => explainSkill(icon.node, data) : undefined);
}
export const explainSkill = (at: Node, data: SkillIconData): void =>
  ShowHintView("common", data.skillData ? "skillStarDetail" : "skillDetail", at, HintSide.Above, data);

export const IconUtils = {
  itemLook,
  updateItem,
  updateCommanderIcon,
  updateSkillIcon,
  updatePlayerSkillIcon: (icon: SkillIcon, data: SkillIconData): void =>
    icon.show(skillLook(tab.skillPlayer[data.skillId], data)),
  updateBattleCommanderIcon: (card: FighterCard, data: FighterData): void => card.show(fighterLook(data)),
  setHeadPicByAvatarInfo,
  facePath,
  heroFacePath,
};
