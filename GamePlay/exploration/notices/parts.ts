// Heroes and how they feel, in notices.
import { bar, box, col, label, sprite } from "#engine/prefab";
import { heroFace } from "#uikit/pieces";

/**
 * The ring sticks out 9 on each side, so it is 122 across around the face of 104. It starts hidden
 * and both labels start empty, so whoever shows the hero sets them.
 */
export const feeling = () =>
  col(
    { w: 112, gap: 8 },
    {
      _who: box(
        { w: 104, h: 104 },
        {
          ring: sprite("tex/ui/cell/chosen", { left: -9, right: -9, top: -9, bottom: -9, hidden: true }),
          face: heroFace(),
          out: label("", "tinyScene", { w: 100, fit: "shrink" }),
        },
      ),
      hp: bar("tex/ui/bar/goodM", { w: 104, h: 28, back: "tex/ui/bar/troughM" }),
      percent: label("", "tiny", { w: 110, fit: "shrink" }),
    },
  );
