import { box, label, list, prefab, row, sprite } from "#engine/prefab";
import { awning, bubble, button, itemCell, redDot, sign } from "#uikit/pieces";
import { timeLeft } from "../../activities/room";
import { lunchBox } from "./lunchBox";

/** Cod Todd's counter, and below it the lunch boxes. */
export const packsPage = (says: string) =>
  prefab(
    "activity",
    { w: "fill", h: "fill" },
    {
      _wood: sprite("tex/packs/wood", { left: 0, right: 0, top: 490, bottom: 0, tiled: true }),
      _kitchen: sprite("tex/packs/kitchen", { top: 0 }),
      _roof: awning(),
      _title: sign("", { top: 116, left: 336, w: 368 }),
      clock: row({ right: 16, top: 202, h: 48 }, { _left: timeLeft() }),
      _says: bubble(
        { left: 16, top: 118, h: 68, tail: "down", tailAt: 70 },
        { _pad: row({ pad: 24 }, { _joke: label(says, "heading") }) },
      ),
      free: box(
        { right: 20, top: 278, w: 148, h: 180 },
        {
          gift: itemCell({ top: 0, w: 112, h: 112 }),
          take: button("", { size: "S", top: 108, w: 148, h: 70 }),
          red: redDot({ right: 8, top: -14 }),
        },
      ),
      packs: list({ left: 0, right: 0, top: 506, bottom: 0, gap: 6, pad: 6 }, lunchBox()),
    },
  );
