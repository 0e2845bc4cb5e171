/*
 * Fills the cells, cards, faces and fighters of its prefab with fixed looks, chosen so that each
 * piece is seen in several states. Everything happens once, in `oninit`: plain pieces take their
 * look through `show`, while hero faces and fighters go through `IconUtils`. No model or server is
 * asked, so the sheet looks the same for every player.
 */
import { BaseView } from "#main/BaseView";
import { IconUtils } from "#uikit/IconUtils";
import type { ItemLook } from "#uikit/pieces/cells";
import type prefab from "./CellsView.prefab";

/**
 * `more` is spread last, so it adds to the basics and could replace them: `item("tea", 2, { count:
 * 123_456 })` gives the icon `tex/ui/item/tea`, quality 2 and that count.
 */
const item = (icon: string, quality: number, more: Partial<ItemLook> = {}): ItemLook => ({
  icon: `tex/ui/item/${icon}`,
  quality,
  ...more,
});
/**
 * The place in this list is the number of the cell. There are 14 looks for `cell0` to `cell13`; a
 * fifteenth would find no cell and stop `oninit` with an error, so widen the prefab first.
 */
const items: ItemLook[] = [
  item("bolt", 1, { count: 999 }),
  item("tea", 2, { count: 123_456 }),
  item("hammer", 3, { count: 3 }),
  item("diamond", 4, { count: 45 }),
  item("burger", 5, { count: 8 }),
  item("crown", 6, { count: 1, rare: ["", "", "glints"] }),
  item("key", 7, { count: 1, rare: ["halo", "rays", "glints"] }),
  item("glove", 6, { stars: 3 }),
  item("box", 5, { badge: "新", count: 12 }),
  item("ticket", 4, { red: 3, count: 5 }),
  item("wand", 3, { state: "locked" }),
  item("gift", 5, { state: "claim" }),
  item("bento", 2, { state: "taken" }),
  item("megaphone", 4, { state: "chosen", count: 20 }),
];

/** Cells, cards and texts in their states. */
export class CellsView extends BaseView<typeof prefab> {
  override oninit(): void {
    const { ui } = this;
    for (const [i, look] of items.entries()) ui[`cell${i}`]!.show(look);
    ui.card1.show({ bust: "tex/ui/heroCard/courier", quality: 6, name: "包小达", stars: 5, level: 70, tag: "上阵" });
    ui.card2.show({ bust: "tex/ui/heroCard/umbrella", quality: 4, name: "雨点点", stars: 3, level: 52, red: true });
    ui.card3.show({
      bust: "tex/ui/heroCard/dancer",
      quality: 7,
      name: "舞动奇姨",
      stars: 0,
      level: 1,
      pieces: [30, 50],
    });
    // Spread after the other fields, so a key given here would win over the same key before it.
    const awake = { hangCode: 18, otherPlayer: true };
    IconUtils.updateCommanderIcon(ui.face, { itemId: 101, level: 70, star: 15, showUpStar: true, ...awake });
    ui.skill1.show({ icon: "tex/ui/iconSkill/1011", ready: true });
    ui.skill2.show({ icon: "tex/ui/iconSkill/1021", cooling: 0.6, seconds: 8 });
    ui.skill3.show({ icon: "tex/ui/iconSkill/1031", locked: true });
    IconUtils.updateBattleCommanderIcon(ui.fighter1, { id: 109, damage: 1_234_567, hpPer: 0.7 });
    const team = { id: 0, heroType: 3, damage: 8800, hpPer: 0.3, count: 3, totalCount: 5 };
    IconUtils.updateBattleCommanderIcon(ui.fighter2, team);
    // Shared by both icons, so that they differ only in level, its colour and `awake`.
    const look = { icon: "tex/ui/iconSkill/1015", name: "加急快递" };
    ui.awake1.show({ ...look, level: 6, levelColor: "#f83cff" });
    ui.awake2.show({ ...look, level: 12, levelColor: "#ff7f01", awake: true });
    ui.side.show({ name: "打工收入", icon: "tex/ui/icon/box", red: true });
    ui.empty.show("这里空空的……", "逛逛");
  }
}
