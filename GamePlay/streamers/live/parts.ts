// What a show is put together from: places at the table, phones for callers, cards with what each of them brings.
import type { Clips } from "#engine/clip";
import { box, label, row, sprite } from "#engine/prefab";
import { several } from "#uikit/pieces";
import { face } from "../face";
import { tags } from "../page/parts";

/** How the table and all behind it are drawn. */
export const SHOW = { w: 720, drawn: 400, largest: 1.08 };
/** Height of the first row, which gives way on low screens. */
export const FANS = { least: 136, most: 236 };

const sways: Clips = {
  sways: {
    loop: true,
    tracks: {
      "": {
        angle: [
          [0, -1.2],
          [1.7, 1.2, "sineInOut"],
          [3.4, -1.2, "sineInOut"],
        ],
      },
    },
  },
};

/** Who sits at the table, and chairs for those to come. */
export const guests = () =>
  several(
    { dir: "row", gap: 0, left: 60, w: 720, top: 60, h: 376 },
    box(
      { w: 240, h: 376 },
      {
        place: box(
          { w: "fill", h: "fill" },
          {
            chair: sprite("tex/live/chair", { bottom: 0 }),
            mark: sprite("tex/ui/btn/get", { w: 60, h: 60, bottom: 64 }),
            who: sprite("", { w: 403, h: 382, top: 0 }),
          },
        ),
      },
    ),
  );

/** Their cards. */
export const plates = () =>
  several(
    { dir: "row", gap: 32, w: 688, top: 30, h: 88 },
    box(
      { w: 208, h: 88 },
      {
        card: box({ pic: "tex/ui/panel/card", w: "fill", h: "fill" }, {}),
        name: label("", "q3", { left: 12, right: 12, top: 6, fit: "shrink" }),
        worth: worth({ top: 42 }),
        state: label("", "side", { left: 12, right: 12, top: 46, fit: "shrink" }),
      },
    ),
  );

/** What somebody brings today, and how much of it is due to the topics. */
export const worth = (o: object = {}) =>
  row(
    { h: 36, gap: 4, ...o },
    {
      fire: sprite("tex/live/fire", { w: 32, h: 32 }),
      effect: label("", "value"),
      more: box({ pic: "tex/ui/pill/red", h: 34, w: 76 }, { percent: label("", "tag") }),
    },
  );

/** Callers hang from the ceiling. */
export const phones = () =>
  several(
    { dir: "row", gap: 16, w: 694, top: 14, h: 152 },
    box(
      { w: 126, h: 152 },
      {
        phone: box(
          { w: "fill", h: "fill", clips: sways, play: "sways" },
          {
            case: sprite("tex/live/phone/locked", { w: "fill", h: "fill" }),
            mark: sprite("tex/ui/mark/lock", { top: 32, w: 68, h: 68 }),
            who: sprite("", { top: 34, w: 66, h: 66 }),
            name: label("", "tiny", { w: 114, top: 100, fit: "shrink" }),
            heat: box(
              { pic: "tex/ui/pill/label", h: 32, bottom: -8, hidden: true },
              {
                _line: row(
                  { pad: 8, gap: 2 },
                  { _fire: sprite("tex/live/fire", { w: 24, h: 24 }), heatText: label("", "badge") },
                ),
              },
            ),
            more: box(
              { pic: "tex/ui/pill/red", h: 32, right: -4, top: 14 },
              { _pad: row({ pad: 8 }, { percent: label("", "badge") }) },
            ),
          },
        ),
      },
    ),
  );

/** Somebody who may go on stage. */
export const candidate = () =>
  box(
    { w: "fill", h: 116 },
    {
      card: box({ pic: "tex/ui/panel/card", w: "fill", h: "fill" }, {}),
      _face: face(84, { left: 14, y: 2 }),
      name: label("", "q3", { left: 112, w: 220, top: 14, align: "left", fit: "shrink" }),
      tags: tags({ left: 112, top: 60 }),
      worth: worth({ right: 84, top: 16 }),
      place: box({ pic: "tex/ui/ctl/input", right: 14, w: 56, h: 56 }, {}),
      chosen: sprite("tex/ui/mark/tick", { right: 8, w: 64, h: 64, y: 6 }),
    },
  );
