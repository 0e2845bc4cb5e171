/*
 * Fills the frame of its prefab once with goods from `stock` and fixed tabs, each tab of the
 * bottom bar in another state.
 */
import { BaseView } from "#main/BaseView";
import type prefab from "./CounterView.prefab";
import { stock } from "./stock";

/** The frame of a whole screen, with what stands at its edges. */
export class CounterView extends BaseView<typeof prefab> {
  override oninit(): void {
    const { ui } = this;
    // Cells 1 to 5 take `stock[5]` to `stock[9]`, so the stock needs ten entries; the cast only
    // satisfies the type.
    for (let i = 1; i <= 5; i++) ui[`item${i as 1}`].show(stock[i + 4]!);
    ui.off.show("-50%");
    ui.kinds.red(2, true);
    ui.fight.show({ name: "战斗", icon: "tex/ui/icon/fight", chosen: true });
    ui.heroes.show({ name: "英雄", icon: "tex/ui/icon/shirt", red: true });
    ui.forge.show({ name: "强化", icon: "tex/ui/icon/forge" });
    ui.boxes.show({ name: "宝箱", icon: "tex/ui/icon/box", red: 3 });
    ui.games.show({ name: "玩法", icon: "tex/ui/icon/play" });
    ui.union.show({ name: "商会", icon: "tex/ui/icon/union", locked: true, last: true });
  }
}
