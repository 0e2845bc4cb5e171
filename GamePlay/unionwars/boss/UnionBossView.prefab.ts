/*
 * Lays out the screen of the guild's boss as one tree of boxes, sprites and labels, and exports
 * its main measures with it, because the view reckons with the same numbers when it fits the boss
 * to a low screen. The view reaches a piece by its own name, without the boxes around it, so a
 * name has to stay unique within the tree; the repeated cells are trees with names of their own.
 * Pieces whose name begins with an underscore are left alone by the view. Texts and pictures given
 * as "" are filled in whenever it draws.
 */
import type { Clips, Moment } from "#engine/clip";
import type { Place } from "#engine/data";
import { bar, box, label, prefab, row, sprite } from "#engine/prefab";
import {
  backButton,
  bubble,
  button,
  getButton,
  itemCell,
  playerHead,
  several,
  sideEntry,
  squareButton,
} from "#uikit/pieces";

/** The belt with its signs ends there, and the rice begins there, from the upper and from the lower edge. */
export const [BELT, RICE] = [284, 768];
/** Who stands in the rice is so tall. */
export const TALL = 500;
/** From one plate to the next. */
export const PLATE = 144;

/**
 * One boss on the belt. What has to grow and shrink together sits in `dish`, which the view scales
 * to 1.14 for the boss that is looked at and to 0.8 for the others, and which also takes the tap.
 * The light and the sign stay outside it and keep their size. The cell has no gap to its
 * neighbours, so its width is the step by which the belt slides.
 */
const plate = box(
  { w: PLATE, h: 190 },
  {
    light: sprite("tex/cooker/light", { w: 150, h: 150, bottom: 14 }),
    dish: box(
      { w: PLATE, h: 150, top: 0 },
      {
        plate: sprite("tex/cooker/plate", { bottom: 6 }),
        face: sprite("", { w: 92, h: 92, bottom: 24 }),
        cross: sprite("tex/cooker/cross", { bottom: 34 }),
        cloche: sprite("tex/cooker/cloche", { bottom: 16 }),
        lock: sprite("tex/ui/mark/lock", { w: 34, h: 34, bottom: 34 }),
      },
    ),
    sign: row({ pic: "tex/ui/pill/night", bottom: 6, h: 38, pad: 12 }, { stage: label("", "tinyLight") }),
  },
);

/** Drops fall off it. */
const fall = (from: number) => ({
  y: [
    [from, 0],
    [from + 0.9, -70, "quadIn"],
    [2, -70],
  ] as const satisfies Moment[],
  opacity: [
    [0, 0],
    [from, 0],
    [from + 0.08, 255],
    [from + 0.7, 255],
    [from + 0.9, 0],
    [2, 0],
  ] as const satisfies Moment[],
});
/**
 * Three drops share one loop of 2 seconds, each half a second behind the one before. The track
 * names must match the children of the box that plays the clip. With a start of 0.5 a drop is
 * fully seen at 0.58, begins to fade at 1.2 and is gone at 1.4, when it has fallen 70; it then
 * waits unseen, so its jump back to the top does not show. A start later than 1.1 would put the
 * end of the fall behind the end of the loop.
 */
const sweats: Clips = { idle: { loop: true, tracks: { drop1: fall(0), drop2: fall(0.5), drop3: fall(1) } } };
const drop = (o: Place) => sprite("tex/cooker/drop", o);

/**
 * A row among the best hits. Three of them are 174 high and begin 58 below the top of their panel,
 * so they end at 232, while the player's own row begins at 246: a fourth would run into it. The
 * line lies across the upper edge to part a row from the one above, which is why the view hides it
 * in the first.
 */
const hit = box(
  { w: 430, h: 58 },
  {
    line: sprite("tex/ui/panel/line", { w: 410, h: 4, top: -2 }),
    medal: sprite("", { left: 0, w: 50, h: 50 }),
    head: playerHead({ left: 58, w: 50, h: 50 }),
    name: label("", "body", { left: 122, w: 170, align: "left", fit: "shrink" }),
    damage: label("", "value", { left: 296, w: 126, align: "right", fit: "shrink" }),
  },
);
/**
 * A square item cell in the size its place allows. Two of 82 with a gap of 12 take 176 of the 188
 * that the gifts have; a third would not fit, and the view passes two at most.
 */
const prize = (size: number) => box({ w: size, h: size }, { item: itemCell({ w: size, h: size }) });

/**
 * The lower half is stacked by plain numbers from the bottom: the buttons up to 200, the hits from
 * 212 to 542, the boss's card from 560 to 694, all of it under the edge of the rice at 768.
 * Whoever makes one of them higher has to move those above it. `over` lies where `fights` lies and
 * starts hidden, as the view shows one or the other. The speech bubble is hidden too until there
 * is a line to say.
 */
export default prefab(
  "union",
  { w: "fill", h: "fill" },
  {
    _wall: sprite("tex/cooker/wall", { w: "fill", h: "fill", tiled: true }),
    _below: sprite("tex/cooker/below", { left: 0, right: 0, bottom: 0, h: RICE - 108, tiled: true }),
    _pot: sprite("tex/cooker/pot", { bottom: RICE - 60 }),
    _riceFar: sprite("tex/cooker/riceFar", { bottom: RICE - 80 }),
    stage: box(
      { w: 720, h: TALL, bottom: RICE - 20 },
      {
        tired: sprite("tex/cooker/tired", { left: 6, bottom: -14 }),
        ready: sprite("tex/cooker/ready", { right: 0, bottom: -10 }),
        boss: sprite("", { bottom: -26 }),
        sign: box(
          { pic: "tex/cooker/sign", w: 188, h: 116, y: 0, angle: -5 },
          { signSays: label("", "warning", { w: 160, y: -14 }) },
        ),
        sweat: box(
          { w: 400, h: 440, clips: sweats, play: "idle" },
          {
            drop1: drop({ left: 60, top: 130, angle: -30 }),
            drop2: drop({ right: 46, top: 90, angle: 30 }),
            drop3: drop({ right: 20, top: 150, angle: 40 }),
          },
        ),
        effect: box({ w: 0, h: 0 }, {}),
      },
    ),
    _rice: sprite("tex/cooker/rice", { bottom: RICE - 110 }),
    speech: bubble(
      { right: 24, top: BELT + 20, tail: "down", tailAt: 40, hidden: true },
      { _pad: row({ pad: 28, h: 92 }, { says: label("", "heading") }) },
    ),
    _safe: box(
      { w: "fill", h: "fill", safe: true },
      {
        _title: label("商会首领", "title", { left: 270, w: 340, top: -2, fit: "shrink" }),
        rules: squareButton("tex/ui/icon/question", { color: "second", small: true, right: 18, top: -12 }),
        _belt: sprite("tex/cooker/belt", { left: 0, right: 0, top: 74, h: 140, tiled: true }),
        belt: several({ top: 42, gap: 0 }, plate),
        prizes: sideEntry({ left: 6, top: BELT - 34 }),
        team: sideEntry({ left: 6, top: BELT + 80 }),
        _boss: box(
          { pic: "tex/ui/panel/card", left: 16, right: 16, bottom: 560, h: 134 },
          {
            _name: row(
              { left: 24, top: 10, h: 52, gap: 10 },
              {
                name: label("", "heading"),
                bonus: row(
                  { gap: 2, h: 48 },
                  {
                    camp: box(
                      { w: 48, h: 48 },
                      { campBack: sprite("tex/cooker/badge"), campIcon: sprite("", { w: 32, h: 32 }) },
                    ),
                    job: box(
                      { w: 48, h: 48 },
                      { jobBack: sprite("tex/cooker/badge"), jobIcon: sprite("", { w: 32, h: 32 }) },
                    ),
                  },
                ),
              },
            ),
            percent: label("", "lack", { left: 360, w: 124, top: 18, align: "right" }),
            life: bar("tex/ui/bar/dangerL", { left: 24, w: 462, top: 66, h: 42, back: "tex/ui/bar/troughL" }),
            left: label("", "onBar", { left: 24, w: 462, top: 72 }),
            gains: several({ right: 18, top: 20, gap: 10 }, prize(80)),
          },
        ),
        _hits: box(
          { pic: "tex/ui/panel/panel", left: 16, right: 16, bottom: 212, h: 330 },
          {
            _best: label("GHBOSS_2", "heading", { left: 26, top: 16, w: 420, align: "left", fit: "shrink" }),
            hits: several({ left: 24, top: 58, dir: "col", gap: 0 }, hit),
            _yours: label("您的奖品", "side", { right: 22, w: 200, top: 20, fit: "shrink" }),
            gifts: several({ right: 28, w: 188, top: 58, h: 82, gap: 12 }, prize(82)),
            noGifts: label("GHBOSS_31", "side", { right: 22, w: 200, top: 62 }),
            all: button("看全部", { color: "second", size: "S", right: 30, top: 158, w: 184 }),
            _own: box(
              { pic: "tex/ui/panel/strip", left: 12, right: 12, bottom: 16, h: 68 },
              {
                ownPlace: label("", "value", { left: 6, w: 60, fit: "shrink" }),
                ownHead: playerHead({ left: 70, w: 52, h: 52 }),
                ownName: label("", "body", { left: 134, w: 162, align: "left", fit: "shrink" }),
                ownDamage: label("", "value", { left: 308, w: 126, align: "right", fit: "shrink" }),
              },
            ),
          },
        ),
        over: label("", "heading", { left: 130, right: 40, bottom: 50, hidden: true }),
        fights: box(
          { w: "fill", h: 200, bottom: 0 },
          {
            _tries: row(
              { pic: "tex/ui/pill/night", bottom: 138, h: 56, pad: 24, gap: 12 },
              {
                _word: label("GHBOSS_7", "light"),
                tries: label("", "gainLight"),
                free: label("", "chip"),
                _gap: box({ w: 12, h: 1 }, {}),
                _more: label("GHBOSS_9", "hint"),
                more: label("", "gainLight"),
                buy: getButton(),
              },
            ),
            sweep: button("GHBOSS_5", { color: "second", size: "L", left: 120, w: 224, bottom: 12 }),
            fight: button("GHBOSS_6", { size: "L", left: 358, w: 346, bottom: 12 }),
          },
        ),
        close: backButton({ left: 18, bottom: 20 }),
      },
    ),
  },
);
