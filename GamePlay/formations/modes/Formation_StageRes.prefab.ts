/*
 * Adds a strip of small hero faces to the board for one team. Scaled by 0.4, a face of 108 takes
 * about 43 and fits its box of 44.
 */
import { box, label, row } from "#engine/prefab";
import { heroFace, several } from "#uikit/pieces";
import { modeBoard } from "./parts";

export default modeBoard({
  _who: row(
    { pic: "tex/ui/pill/label", h: 46, pad: 12, gap: 10 },
    {
      _words: label("这一层的好手", "tinyLight"),
      stars: several({ gap: 6 }, box({ w: 44, h: 44 }, { star: heroFace({ w: 108, h: 108, scale: 0.4 }) })),
    },
  ),
});
