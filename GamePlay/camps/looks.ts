// What schools and whoever is there look like, and how numbers of theirs are written.
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { HeroesUtils } from "#shared/HeroesUtils";
import { written } from "#uikit/numbers";
import { standing } from "../formations/board/looks";
import type { School } from "./CampModel";

const walls = [0xb9ecd6, 0xd2c4f7, 0xffc9dc, 0xffe0a3];
/** Each school has its own colour. */
export const wallOf = (camp: number): number => walls[(camp - 1) % walls.length]!;
export const groupIcon = ({ type, param }: School): string =>
  type === 1 ? HeroesUtils.getHeroCampPath(0, param) : HeroesUtils.getHeroJobPath(param);
export const groupName = ({ name }: Pick<School, "name">): string => Lang(name);

export const teacherPicture = standing;
export const learnerPicture = (hero: number): string =>
  `tex/camps/back/${getModel("HeroesModel").getHeroArtByHeroId(hero, 1)!.art}`;

export const percent = (value: number): string => `${written(value)}%`;
export const gained = (value: number): string => `+${percent(value)}`;
/** The number of a stage, as players count. */
export const stageNumber = (stageId: number): number => getModel("BattleModel").getStageLvById(stageId);
