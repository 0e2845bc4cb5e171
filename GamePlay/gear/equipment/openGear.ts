/*
 * Opens two equipment dialogs for a hero, gathering for a single piece the seat and the worn
 * pieces that its dialog takes.
 */
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";

/** One piece that a hero wears, by its place. */
export function openPiece(heroId: number, index: number): void {
  const { equips } = getModel("HeroesModel").getDataById(heroId)!;
  const gridId = getModel("FormationModel").getPVEEquipIdByHeroId(heroId)!;
  // index counts from 0, and a piece must hang there, since its id is read without a check.
  ShowDialog("equipView", "SingleEquipUpDialog", { heroId, index, gridId, equipGridId: equips[index]!.id, equips });
}
export const openMaster = (heroId: number): void => ShowDialog("equipView", "EquipMasterInfoDialog", { heroId });
