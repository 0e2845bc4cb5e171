/*
 * Picks the background picture of a formation board from a fixed table keyed by formation type,
 * behind one exported lookup that also answers for types the table leaves out.
 */
import type { Picture } from "#content/pictures.gen";
import { FormationType } from "#shared/FormationType";

/** Where a team will fight. */
const grounds: { readonly [type in FormationType]?: Picture } = {
  [FormationType.ArenaAttack]: "tex/bg/13/board",
  [FormationType.ArenaDefense]: "tex/bg/13/board",
  [FormationType.ArenaPeakAttack]: "tex/bg/13/board",
  [FormationType.ArenaPeakDefense]: "tex/bg/13/board",
  [FormationType.Employ]: "tex/bg/13/board",
  [FormationType.StageResCoin]: "tex/bg/101/board",
  [FormationType.StageResKpi]: "tex/bg/102/board",
  [FormationType.Rogue]: "tex/bg/17/board",
  [FormationType.Tower]: "tex/bg/11/board",
  [FormationType.CampTower1]: "tex/bg/11/board",
  [FormationType.CampTower2]: "tex/bg/11/board",
  [FormationType.CampTower3]: "tex/bg/11/board",
  [FormationType.CampTower4]: "tex/bg/11/board",
  [FormationType.MainBoss]: "tex/bg/12/board",
  [FormationType.GuildBoss]: "tex/bg/103/board",
  [FormationType.ClashAttack]: "tex/bg/16/board",
  [FormationType.ClashDefense]: "tex/bg/16/board",
  [FormationType.DuelAttack]: "tex/bg/14/board",
  [FormationType.DuelDefense]: "tex/bg/14/board",
  [FormationType.WarRoll]: "tex/bg/15/board",
  [FormationType.Draw]: "tex/bg/15/board",
};
/**
 * The table is partial, so a type without an entry reads as undefined and gets the general team
 * scene, the same picture the stage's ground sprite starts with. A type may therefore be added
 * elsewhere without an entry here and the board still has a ground.
 */
export const boardGround = (type: FormationType): Picture => grounds[type] ?? "tex/scene/team";
