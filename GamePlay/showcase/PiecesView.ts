/*
 * Puts the pieces of its prefab into contrasting states once, in `oninit`: a price that can be
 * paid beside one that can't, a full bar beside partly filled ones, a toggle that is on beside one
 * left alone.
 */
import { BaseView } from "#main/BaseView";
import type prefab from "./PiecesView.prefab";

/** Buttons, tabs, numbers and controls in their states. */
export class PiecesView extends BaseView<typeof prefab> {
  override oninit(): void {
    const { ui } = this;
    ui.cost.show({ text: "升10级", icon: "tex/ui/icon/gold", cost: 125_000, red: 3 });
    ui.dear.show({ text: "升1级", icon: "tex/ui/icon/gold", cost: 1_235_000, enough: false });
    ui.sale.show({ what: "月卡", text: "购买", note: "每天都有", product: 7 });
    // `as const` keeps each name a literal, so `ui[name]` has the chip's type; the same name also
    // picks the icon.
    for (const [name, value] of [
      ["power", 123_456_789],
      ["gold", 123_456_789],
      ["diamond", 12_345],
    ] as const) {
      ui[name].icon = `tex/ui/icon/${name}`;
      ui[name].show(value);
    }
    ui.gold.onGet(() => {});
    ui.top.red(2, true);
    ui.sub.choose(1);
    ui.sub.red(2, true);
    ui.sub.lock(4);
    ui.good.show(70, 100);
    ui.blue.show(70, 70);
    ui.red.show(35, 100, "");
    ui.on.checked = true;
    ui.slide.progress = 0.6;
    ui.step.show(10, 1, 99);
  }
}
