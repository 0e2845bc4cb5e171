// What the screens of an adventure are put together from.
import type { Place } from "#engine/data";
import { bar, box, col, label, mask, piece, row, type Spec, sprite } from "#engine/prefab";
import type { Box } from "#engine/Sprite";
import type { Label } from "#engine/text";
import { breathing } from "#uikit/breath";
import { button, chip, figure, heroFace, itemCell, named, several, squareButton, textBar } from "#uikit/pieces";
import type { Button } from "#uikit/pieces/Button";

/**
 * How far the ring of a card reaches past its edge, on each of the four sides: a card 300 wide
 * gets a ring 300 + 2 * 16 = 332 wide.
 */
const AROUND = 16;
/**
 * Negative distances push the edges outwards. With positive ones the ring would lie inside the
 * outline of the card, where back and face fill the same area.
 */
const around = { left: -AROUND, right: -AROUND, top: -AROUND, bottom: -AROUND };
/** What stands below the window of a card. */
const WORDS = 116;

/**
 * Kept apart from stageCard because StageCard takes the type of its ui from what this returns, so
 * a name changed here must change there too. Both sizes have the same names; `large` only changes
 * the hole, the picture, the figure and the height of the title. The window ends 116 + 10 = 126
 * above the foot of the face, and the title and the words below it stand in that strip. `text` and
 * `prizes` both begin 18 above the foot, so they share one place. The ring stays outside the face,
 * so it does not narrow when the face turns.
 */
export const stageCardKids = (large: boolean) => ({
  ring: box({ pic: "tex/run/ring", ...around, hidden: true }, {}),
  back: box({ pic: "tex/run/back", left: 0, right: 0, top: 0, bottom: -8 }, { _emblem: sprite("tex/run/emblem") }),
  face: box(
    { pic: "tex/run/stock", left: 0, right: 0, top: 0, bottom: -8 },
    {
      _window: box(
        { left: 10, right: 10, top: 10, bottom: WORDS + 10 },
        {
          _cut: mask(
            { left: 0, right: 0, top: 0, bottom: 0, pic: large ? "tex/run/holeL" : "tex/run/hole" },
            {
              view: sprite("", large ? { w: 760, h: 500 } : { w: 280, h: 150 }),
              who: large ? figure({ w: 420, h: 290, bottom: -10 }) : figure({ w: 250, h: "fill", y: -4 }),
            },
          ),
          _rim: box({ pic: "tex/run/rim", left: 0, right: 0, top: 0, bottom: 0 }, {}),
        },
      ),
      sign: sprite("", { left: -4, top: -4, w: 62, h: 62 }),
      title: label("", "heading", { left: 20, right: 20, bottom: large ? 82 : 80, align: "left", fit: "shrink" }),
      text: label("", "side", { left: 20, right: 16, bottom: 18, align: "left" }),
      prizes: row(
        { left: 16, bottom: 18, gap: 6 },
        {
          _word: label("奖励", "side", { w: 90, align: "left", fit: "shrink" }),
          rewards: several({ gap: 6 }, row({}, { item: itemCell({ w: 52, h: 52 }) })),
        },
      ),
      power: chip({ right: -12, top: -16, w: 150 }),
      skip: button("绕过", { color: "second", size: "S", w: 112, scale: 0.86, right: -16, top: -22 }),
    },
  ),
});
/** A stage on Catlord's table. */
export const stageCard = (o: Place = {}, large = false) =>
  piece("StageCard", { w: "fill", h: "fill", ...o }, stageCardKids(large));

// ---- the way to the boss
const prize = box(
  { w: 76, h: 100 },
  {
    item: itemCell({ top: 4, w: 64, h: 64 }),
    _pill: box({ pic: "tex/ui/pill/label", top: 66, h: 30 }, { _pad: row({ pad: 12 }, { at: label("", "badge") }) }),
  },
);
/** How far the player once came, and the prizes on the way; `showWay` fills it. */
export const way = (o: Place = {}) =>
  box(
    { w: 688, h: 100, ...o },
    {
      far: textBar({ left: 0, w: 668, top: 24, color: "main" }),
      best: label("", "onBar", { left: 18, top: 26, w: 150, align: "left", fit: "shrink" }),
      // In even steps, as the bar has its stops.
      ends: several({ left: 149, gap: 158, top: 0 }, prize),
    },
  );

// ---- who came along
/** A hero before the table: bandaged, or carried. */
const walker = box(
  { w: 110, h: 150, clips: breathing(), play: "idle" },
  {
    bed: sprite("tex/run/stretcher", { w: 124, h: 32, bottom: 10, hidden: true }),
    who: figure({ w: 106, h: 136, bottom: 0 }),
    bandage: sprite("tex/run/bandage", { w: 44, h: 44, bottom: 26, x: 2, hidden: true }),
    dizzy: sprite("tex/run/stars", { w: 74, h: 32, top: 14, hidden: true }),
  },
);
/**
 * The bar fills the box and `out` lies over it, 84 - 2 * 6 = 72 wide, where longer words shrink.
 * The width counts in crew: on a screen 720 wide the strip is 688, and between the end of `all` at
 * 128 and the margin of 12 there remain 548. Six of these with gaps of 8 take 6 * 84 + 5 * 8 =
 * 544, so a seventh or a wider one would run into the number.
 */
const health = box(
  { w: 84, h: 28 },
  {
    hp: bar("tex/ui/bar/goodM", { w: "fill", h: "fill", back: "tex/ui/bar/troughM" }),
    out: label("", "onBar", { left: 6, right: 6, fit: "shrink" }),
  },
);
/** The team and how it feels; `showCrew` fills it. */
export const crew = (o: Place = {}) =>
  box(
    { left: 16, right: 16, h: 204, ...o },
    {
      walkers: several({ right: 14, top: 0 }, walker),
      _strip: box(
        { pic: "tex/ui/pill/night", left: 0, right: 0, bottom: 0, h: 40 },
        {
          _heart: sprite("tex/ui/icon/heart", { left: -6, w: 56, h: 56 }),
          all: label("", "chip", { left: 52, w: 76, align: "left", fit: "shrink" }),
          healths: several({ right: 12, gap: 8 }, health),
        },
      ),
    },
  );

/** A square button with its name below. */
export const tool = <N extends string>(
  name: N,
  icon: Parameters<typeof squareButton>[0],
  word: string,
  o: Place = {},
): Spec<Box, Record<N, Button> & Record<`${N}Name`, Label>> =>
  box(
    { w: 96, h: 112, ...o },
    {
      ...named(name, squareButton(icon, { color: "second", top: 0 })),
      _pill: box(
        { pic: "tex/ui/pill/label", top: 78, h: 30 },
        { _pad: row({ pad: 10 }, named(`${name}Name`, label(word, "tinyLight", { fit: "shrink" }))) },
      ),
    },
  ) as Spec<any, any>;

/** Somebody's face, and what there is to say of them. */
export const faceWith = (size = 88) =>
  col(
    { gap: 6, w: size + 10 },
    { face: heroFace({ w: size, h: size }), state: label("", "tiny", { w: size + 10, fit: "shrink" }) },
  );
