import type { Place } from "#engine/data";
import { box, label } from "#engine/prefab";

/** The way to the card that spares all videos, beside a video's button. */
export const noVideosLink = (o: Place) =>
  box(
    { pic: "tex/ui/pill/night", h: 40, hidden: true, ...o },
    { _words: label("MONTHCARD_FREEAD_TIPS_3", "tinyLight", { left: 10, right: 10, fit: "shrink" }) },
  );
