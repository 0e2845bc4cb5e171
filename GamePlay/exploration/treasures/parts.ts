// Treasures that an adventure lends, on cards like those of blessings.
import type { Place } from "#engine/data";
import { box, label, mask, rich, sprite } from "#engine/prefab";
import { skillButton, stars } from "#uikit/pieces";
import { wonder } from "../../treasures/parts";

/**
 * The look is fixed at quality 5, in frame, view and name alike. The ring reaches 16 beyond the
 * card and stays hidden until a dialog marks its choice. showLent fills the inner parts and takes
 * its type from here; a place passed in may override the size too.
 */
export const lentCard = (o: Place = {}) =>
  box(
    { w: 208, h: 476, ...o },
    {
      ring: box({ pic: "tex/run/ring", left: -16, right: -16, top: -16, bottom: -16, hidden: true }, {}),
      card: box(
        { pic: "tex/treats/card5", left: 0, right: 0, top: 0, bottom: -8 },
        {
          _stars: mask({ w: 170, h: 32, top: 7 }, { stars: stars() }),
          _view: sprite("tex/treats/view5", { w: 188, h: 130, top: 46 }),
          wonder: wonder({ w: 150, h: 116, top: 54 }),
          name: label("", "treat5", { left: 10, right: 10, top: 182, fit: "shrink" }),
          skill: skillButton({ w: 60, h: 60, right: 4, top: 126 }),
          does: rich("", { left: 12, right: 12, top: 222, style: "tiny", theme: "light", align: "centre" }),
        },
      ),
    },
  );
