import { box, col, label, prefab, row, sprite } from "#engine/prefab";
import { itemCell, redDot, stars } from "#uikit/pieces";

/** A card of the dressing room, about something that the hero on the rug has, or could have. */
export const thingCard = <G extends string>(group: G) =>
  prefab(
    group,
    { w: "fill", h: "fill" },
    {
      card: row(
        { pic: "tex/ui/panel/card", w: "fill", h: "fill", pad: 14, gap: 14 },
        {
          _thing: box(
            { w: 92, h: 92 },
            {
              thing: itemCell({ w: 92, h: 92 }),
              plus: sprite("tex/ui/btn/get", { w: 46, h: 46 }),
              lock: sprite("tex/ui/mark/lock", { w: 56, h: 56 }),
            },
          ),
          _about: col(
            { w: "fill", align: "start", gap: 2 },
            {
              name: label("", "q3", { w: "fill", align: "left", fit: "shrink" }),
              grown: row({ gap: 10 }, { level: label("", "side"), stars: stars() }),
              worth: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
            },
          ),
        },
      ),
      red: redDot({ top: -10, right: -6 }),
    },
  );
