// Dialogs of the city are floors of the steamer house; whoever works there looks out of a window.
import { type BoxOptions, box, type Kids, mask, prefab, sprite } from "#engine/prefab";
import { several } from "#uikit/pieces";

/** A floor, 698 wide, with light inside. */
export const storey = <K extends Kids>(o: BoxOptions, k: K) => box({ pic: "tex/city/storey", w: 698, ...o }, k);
/** Somebody in a window; without anybody it is dark. */
export const tenant = (o: BoxOptions = {}) =>
  box(
    { w: 180, h: 124, ...o },
    {
      window: sprite("tex/city/windowOff", { top: 0 }),
      _inside: mask(
        { left: 10, right: 10, top: -30, bottom: 12 },
        { who: sprite("", { bottom: -34, w: 150, h: 170 }) },
      ),
      _sill: sprite("tex/city/sill", { bottom: 0 }),
    },
  );

/** A dialog as large as the screen, in front of the city's morning. */
export const atDawn = <K extends Kids>(k: K) =>
  prefab(
    "cityBuild",
    { w: "fill", h: "fill" },
    {
      _grass: box({ pic: "tex/city/grass", w: "fill", h: "fill" }, {}),
      _dawn: mask({ w: "fill", h: "fill" }, { _sky: sprite("tex/city/sky", { top: -420 }) }),
      _all: box({ w: "fill", h: "fill", safe: true }, k),
    },
  );

/** For a dialog: the builder, and on his board the houses of a street. */
export const plot = () => ({
  stall: "tex/city/plot" as const,
  goods: {
    houses: several(
      { columns: 2, left: 40, w: 300, top: 53, h: 164, gap: 8 },
      box({ w: 146, h: 78 }, { card: sprite("", { w: 146, h: 78 }) }),
    ),
  },
});
