/*
 * Draws the party in front of the table as the model has it at the time of the call. One list of
 * ids and health feeds both the figures and the health bars, so a hero has the same place in both.
 * Health is a fraction, and 0 or less means out.
 */
import type { Ui } from "#engine/prefab";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { heroPicture } from "#uikit/icons/heroPicture";
import { healthPercent, healthPicture } from "../health";
import type { crew } from "../parts";

const HURT = 0.5;
const LYING = -84;

/** Who came along, in front of the table: whoever is hurt wears a bandage, whoever is out is carried. */
export function showCrew(ui: Ui<ReturnType<typeof crew>>): void {
  const model = getModel("ExplorationModel");
  const team = model.seated.map((id) => ({ id, hp: model.getHeroHpByHeroId(id) }));
  ui.walkers.show(team, (cell, { id, hp }) => {
    const out = hp <= 0;
    cell.who.show(heroPicture(id));
    cell.who.node.angle = out ? LYING : 0;
    cell.who.node.replace(out ? { w: 104, h: 112, bottom: -4, x: 26 } : { w: 106, h: 136, bottom: 0, x: 0 });
    cell.bed.visible = cell.dizzy.visible = out;
    // Bandage and bed exclude each other: 0.3 shows the bandage, 0 the bed, and exactly 0.5
    // neither.
    cell.bandage.visible = !out && hp < HURT;
  });
  ui.healths.show(team, (cell, { hp }) => {
    cell.hp.fillPic = healthPicture(hp, "M");
    cell.hp.progress = hp;
    cell.out.text = hp > 0 ? "" : I18N("累倒了");
  });
  ui.all.text = healthPercent(model.getAllHeroPercent());
}
