import { prefab } from "#engine/prefab";
import { barTab, bottomBar, slip } from "#uikit/pieces";

/** As high as the part of the bar that no phone's edge covers. */
export const BAR = 118;

export default prefab(
  "mainView",
  { w: "fill", h: "fill", safe: true },
  {
    _bar: bottomBar(
      { tab1: barTab(), tab2: barTab(), tab3: barTab(), tab4: barTab(), tab5: barTab(), tab6: barTab() },
      { bottom: -48 },
    ),
    // On the upper edge of the games.
    says: slip("red", "said", "", { x: 170, bottom: BAR - 8 }),
    // And of the guild.
    war: slip("red", "_war", "正在开打！", { x: 292, bottom: BAR - 8 }),
  },
);
