// What cards of other players are put together from.
import type { Picture } from "#content/pictures.gen";
import type { Place } from "#engine/data";
import { box, label, mask, piece, row, sprite } from "#engine/prefab";
import { heroFace, playerHead, several } from "#uikit/pieces";

/** What there is to know of somebody: each has `name` and `value`. */
export const facts = () =>
  several(
    { dir: "col", pic: "tex/ui/panel/card", w: "fill", pad: 16, gap: 2 },
    row(
      { w: "fill", h: 34, gap: 12 },
      { name: label("", "side"), value: label("", "body", { w: "fill", align: "right", fit: "shrink" }) },
    ),
  );

export const panKids = {
  _pan: sprite("tex/card/pan", { top: 0 }),
  pigeon: sprite("tex/ui/formation/pigeon", { left: 146, top: 50, hidden: true }),
  head: playerHead({ w: 92, h: 92, top: 44 }),
  name: label("", "scene", { top: 186, w: 250, fit: "shrink" }),
  _power: row(
    { top: 216, gap: 4 },
    { _bolt: sprite("tex/ui/icon/power", { w: 40, h: 40 }), power: label("", "powerBig") },
  ),
};
/** Half of the kitchen scale, with somebody in it. */
export const pan = (o: Place) => piece("Pan", { w: 260, h: 270, ...o }, panKids);

const FACE = 0.77;
const cell = () => box({ w: 80, h: 84 }, { face: heroFace({ scale: FACE }) });
export const shiftKids = (name: string, floor: Picture) => ({
  _stage: mask(
    { left: 0, right: 0, top: 0, bottom: 0 },
    {
      first: sprite("", { x: 44, top: -62 }),
      second: sprite("", { x: 152, top: -62 }),
      _floor: sprite(floor, { bottom: 0 }),
      _crew: row({ bottom: 24, gap: 24 }, { heroes: several({ gap: 8 }, cell()), gun: heroFace({ w: 80, h: 80 }) }),
    },
  ),
  _sign: row(
    { pic: "tex/ui/panel/sign", left: 16, top: 66, w: 296, h: 78, gap: 8 },
    {
      _name: label(name, "light", { y: 3 }),
      _bolt: sprite("tex/ui/icon/power", { w: 40, h: 40, y: 3 }),
      power: label("", "powerBig", { y: 3 }),
    },
  ),
});
/** A team at work: two of it stand at the counter, and below are the faces of all. */
export const shift = (name: string, time: "day" | "night") =>
  piece("Shift", { pic: `tex/card/${time}`, w: 674, h: 300 }, shiftKids(name, `tex/card/${time}Floor`));
