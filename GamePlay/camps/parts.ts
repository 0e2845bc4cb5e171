// What the schools are furnished with.
import { box, holder, label, sprite } from "#engine/prefab";
import { plusButton, price, redDot, several, stars } from "#uikit/pieces";

/** From the middle of one desk to the next. */
const DESK = 176;

/** Somebody behind a desk. All of them stand behind all desks, for some reach far. */
export const teacher = box(
  { w: DESK, h: 330 },
  {
    burst: sprite("tex/camps/burst", { top: 10, hidden: true }),
    who: sprite("", { w: 302, h: 295, bottom: 0 }),
    chair: sprite("tex/camps/upturned", { bottom: 42, hidden: true }),
  },
);
export const desk = box(
  { w: DESK, h: 188 },
  {
    glow: sprite("tex/camps/glow", { top: -9, hidden: true }),
    desk: sprite("tex/camps/desk"),
    job: sprite("", { left: -6, top: -12, w: 46, h: 46 }),
    name: label("", "q4", { w: 176, top: 44, scale: 0.76, fit: "shrink" }),
    stars: stars({ top: 84 }),
    add: plusButton({ top: 58 }),
    lock: sprite("tex/ui/mark/lock", { top: -24, w: 62, h: 62 }),
    why: label("", "tiny", { w: 130, top: 50 }),
    cost: price({ top: 62 }),
    gain: label("", "gain", { top: 118 }),
    red: redDot({ right: 0, top: -12 }),
    whole: holder({ left: 4, right: 4, top: -140, bottom: 0 }),
  },
);

/** One of the team from behind; the note on the chair says what the schools bring. */
const learner = (w: number) =>
  box(
    { w, h: 250 },
    {
      who: sprite("", { w: 300, h: 270, bottom: 16 }),
      chair: sprite("tex/camps/chair", { bottom: -2 }),
      note: label("", "gain", { w: 112, bottom: 42, fit: "shrink" }),
      risen: sprite("tex/camps/risen", { x: 76, bottom: 74, hidden: true }),
    },
  );
/** Two rows of three; the nearer ones are larger. */
export const benches = {
  far: several({ top: -16, gap: 0, scale: 0.94 }, learner(244)),
  near: several({ top: 246, gap: 0, scale: 1.18 }, learner(198)),
};
export const BENCHES = 536;
