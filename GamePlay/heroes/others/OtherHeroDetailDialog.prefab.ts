import { col, label } from "#engine/prefab";
import { several } from "#uikit/pieces";
import { belonging, personPage } from "../detail/parts";
import { growthSheet } from "../parts";

const line = { w: 152, fit: "shrink" } as const;

export default personPage(
  {
    _lines: col(
      { left: 28, right: 28, top: 84, gap: 12 },
      {
        sheet: growthSheet(),
        gear: several(
          { w: "fill", gap: 8 },
          col(
            { pic: "tex/ui/panel/card", w: "fill", h: 108, gap: 0 },
            { piece: label("", "tiny", line), level: label("", "side", line), worth: label("", "gain", line) },
          ),
        ),
      },
    ),
  },
  { own: belonging("ownThing", "ownName", { left: 0 }), ride: belonging("rideThing", "rideName", { right: 0 }) },
);
