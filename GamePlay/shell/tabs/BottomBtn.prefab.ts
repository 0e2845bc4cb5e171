import { label, prefab } from "#engine/prefab";
import { barTab, bottomBar, bubble } from "#uikit/pieces";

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
    // Over the games.
    says: bubble(
      { x: 180, bottom: BAR + 26, w: 236, h: 64, tail: "down", tailAt: 92, hidden: true },
      { said: label("", "body", { w: 206, fit: "shrink" }) },
    ),
  },
);
