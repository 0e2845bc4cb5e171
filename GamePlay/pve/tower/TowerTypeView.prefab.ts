/*
 * Lays out the screen of all towers: a street of doors, a bar along the bottom and three buttons
 * in the safe area. The view finds `daily` and `progress` directly in its `ui`, although they are
 * nested in `_safe` and `_foot`. `progress` has no words until the view sets them.
 */
import { box, prefab, row } from "#engine/prefab";
import { backButton, button } from "#uikit/pieces";
import { doorStreet } from "../../shell/hub/parts";

export default prefab(
  "tower",
  { w: "fill", h: "fill" },
  {
    street: doorStreet(),
    _bar: box({ pic: "tex/ui/tab/bar", w: "fill", h: 172, bottom: 0 }, {}),
    _safe: box(
      { w: "fill", h: "fill", safe: true },
      {
        _foot: row(
          { w: "fill", bottom: -4, pad: 16, gap: 16 },
          {
            close: backButton(),
            daily: button("每日分红", { color: "second", w: 276, icon: "tex/ui/icon/calendar" }),
            progress: button("", { color: "second", w: 276, icon: "tex/ui/icon/crown" }),
          },
        ),
      },
    ),
  },
);
