import { pictureOf } from "#content/itemPicture";
import { COCOA_BEAN } from "#content/items";
import type { Picture } from "#content/pictures.gen";
import { box, col, label, mask, particles, prefab, row, scroll, sprite } from "#engine/prefab";
import { named } from "#uikit/parts/lines";
import { bubble, chip, costButton, itemCell, several, sign, squareButton, textBar } from "#uikit/pieces";
import { crumbs } from "./crumbs";

/** How wide a step on the panel is. */
export const STEP = 128;

const square = box(
  { w: 0, h: 0 },
  { spot: box({ w: 115, h: 102 }, { shell: sprite("tex/dig/closed", { w: "fill", h: "fill" }) }) },
);
/** A bar; its place counts from the middle of its lower edge. */
const bar = box(
  { w: 0, h: 0 },
  {
    whole: box(
      { w: 0, h: 0 },
      {
        ground: box({ pic: "tex/dig/bar", w: 480, h: 520 }, {}),
        squares: several({ w: 0, h: 0 }, square),
      },
    ),
  },
);
const belt = box(
  { w: "fill", h: "fill" },
  {
    slats: sprite("tex/dig/slats", { w: 520, top: -90, bottom: 0, tiled: true }),
    leftRail: sprite("tex/dig/rail", { w: 16, top: 0, bottom: 0, tiled: true }),
    rightRail: sprite("tex/dig/rail", { w: 16, top: 0, bottom: 0, tiled: true }),
    shade: sprite("tex/ui/panel/shade", { top: 0, h: 20, w: 504, opacity: 90 }),
    bars: several({ w: 0, h: 0, bottom: 380 }, bar),
  },
);

/** A way to somewhere else, its name below. */
const way = <N extends string>(name: N, word: string, icon: Picture) =>
  box(
    { w: 88, h: 109 },
    {
      ...named(name, squareButton(icon, { color: "second", top: 0 })),
      _label: box(
        { pic: "tex/ui/pill/label", bottom: 0, w: 100, h: 30 },
        { _word: label(word, "tinyLight", { left: 4, right: 4, fit: "shrink" }) },
      ),
    },
  );

const step = box(
  { w: STEP, h: 160 },
  { award: itemCell({ w: 72, h: 72, top: 12 }), need: label("", "sideValue", { top: 122 }) },
);

export default prefab(
  "activity",
  { w: "fill", h: "fill" },
  {
    _wall: sprite("tex/dig/wall", { w: "fill", h: "fill", tiled: true }),
    gears: several({ w: 0, h: 0, top: 446 }, box({ w: 0, h: 0 }, { gear: sprite("tex/dig/gear") })),
    window: mask({ left: 0, right: 0, top: 350, bottom: 0 }, { _belt: belt }),
    _machine: sprite("tex/dig/machine", { top: 156 }),
    _title: sign("", { top: 108 }),
    _prize: row(
      { left: 62, w: 262, top: 230, h: 100, gap: 8 },
      {
        level: label("", "heading", { w: "fill", fit: "shrink" }),
        gifts: several({ gap: 8 }, box({ w: 74, h: 74 }, { prize: itemCell({ w: 74, h: 74 }) })),
      },
    ),
    places: several(
      { left: 352, w: 310, top: 230, h: 100, gap: 6 },
      box({ w: 98, h: 98 }, { place: sprite("tex/dig/place") }),
    ),
    workers: box(
      { w: 0, h: 0, bottom: 380 },
      {
        bandit: sprite("tex/dig/bandit", { hidden: true }),
        jill: sprite("tex/dig/jill"),
        crack: sprite("tex/dig/crack", { hidden: true }),
        crumbs: particles(crumbs),
      },
    ),
    says: box(
      { pic: "tex/ui/panel/bubble", h: 62, hidden: true },
      { _pad: row({ pad: 18 }, { _words: label("这格有人！", "body") }) },
    ),
    flying: several(
      { w: 0, h: 0 },
      box(
        { w: 0, h: 0 },
        { kernel: box({ w: 0, h: 0 }, { _shine: sprite("tex/dig/shine"), _kernel: sprite("tex/dig/kernel") }) },
      ),
    ),

    _chips: row(
      { left: 16, right: 16, top: 48, h: 48, gap: 16 },
      {
        drills: chip({ w: 218 }),
        beans: chip({ w: 218 }),
        _left: row(
          { pic: "tex/ui/pill/chip", w: 220, h: 48, pad: 16, gap: 8 },
          {
            _clock: sprite("tex/ui/icon/clock", { w: 34, h: 34 }),
            time: label("", "chip", { w: "fill", fit: "shrink" }),
          },
        ),
      },
    ),
    _rule: row(
      { pic: "tex/ui/pill/night", bottom: 320, h: 44, pad: 20 },
      { _words: label("每板藏着三颗金玉米粒", "tinyLight") },
    ),
    _panel: box(
      { pic: "tex/ui/panel/panel", left: 12, right: 12, bottom: 140, h: 172 },
      {
        ladder: scroll(
          { left: 18, right: 18, top: 4, bottom: 8, dir: "row" },
          {
            rungs: box(
              { w: 1024, h: 160 },
              {
                digs: textBar({ color: "main", left: 0, top: 88 }),
                marks: several({ w: "fill", h: "fill", gap: 0, align: "start" }, step),
                soFar: box(
                  { pic: "tex/ui/pill/night", left: 0, top: 82, w: 60, h: 40 },
                  { count: label("", "badge", { left: 4, right: 4, fit: "shrink" }) },
                ),
              },
            ),
          },
        ),
      },
    ),
    _foot: row(
      { left: 16, right: 16, bottom: 20, h: 109, gap: 16 },
      {
        _prizes: way("prizes", "奖品", "tex/ui/icon/gift"),
        packs: way("offers", "礼包", "tex/ui/icon/box"),
        _swap: way("swap", "换一换", pictureOf(COCOA_BEAN)),
        dig: costButton({ w: "fill", h: 109 }),
      },
    ),
    news: box(
      { left: 0, right: 0, top: 0, bottom: 0, hidden: true },
      {
        newsText: bubble(
          { left: 40, bottom: 490, w: 600, h: 330, tail: "down", tailAt: 70 },
          {
            _lines: col(
              { left: 28, right: 28, pad: 24, gap: 14 },
              {
                bar: label("", "heading"),
                _rule: label("用钻头敲开格子。凑齐三颗金玉米粒，这板的奖品就归您。", "body", { w: "fill" }),
                newsGifts: several({ gap: 16 }, box({ w: 96, h: 96 }, { prize: itemCell({ w: 96, h: 96 }) })),
              },
            ),
          },
        ),
      },
    ),
  },
);
