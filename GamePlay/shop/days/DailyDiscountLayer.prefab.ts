/*
 * Lays out the barber's page, stacked from the foot of the screen: two mirrors, the strip of days,
 * then the shop. The texts start out empty and the page's code fills them in, picking named parts
 * directly however deep they are nested, so a renamed part has to be renamed there too. Names with
 * a leading underscore are scenery that the page's code does not touch.
 */
import { box, label, list, mask, prefab, row, sprite } from "#engine/prefab";
import { bubble, itemCell, priceButton, priceTag, redDot, several, sign, textBar } from "#uikit/pieces";
import { timeLeft } from "../../activities/room";

/** The mirrors stand at the foot; the string with the days hangs above them. */
const [MIRROR, DAYS] = [710, 110];

/** One of a day's two. */
const mirror = box(
  { w: 344, h: 714 },
  {
    mirror: sprite("tex/bargains/mirror", { top: 0 }),
    from: row({ pic: "tex/ui/pill/purple", top: -4, h: 38, pad: 12 }, { level: label("", "tinyLight") }),
    item: itemCell({ top: 82, w: 140, h: 140 }),
    off: priceTag({ left: 196, top: 66 }),
    name: label("", "heading", { w: 256, top: 248, fit: "shrink" }),
    _all: label("大家还剩", "side", { w: 256, top: 342, fit: "shrink" }),
    stock: textBar({ w: 236, top: 380 }),
    left: label("", "side", { w: 256, top: 428, fit: "shrink" }),
    _old: row(
      { top: 474, h: 44, gap: 8 },
      {
        _coin: sprite("tex/ui/icon/diamond", { w: 36, h: 36 }),
        _price: box(
          { w: 80, h: 40 },
          { was: label("", "value"), _strike: sprite("tex/bargains/strike", { w: 62, h: 5, angle: -10 }) },
        ),
      },
    ),
    buy: priceButton({ w: 248, h: 109, top: 534 }),
  },
);

/**
 * A cell of the strip of days. The page decides which of `lock` and `soon` is seen: the lock from
 * the day after tomorrow on, the pill for tomorrow. With -9 on both sides the pill is 117 wide in
 * a cell of 99, so it reaches over the edges.
 */
const day = box(
  { w: 99, h: "fill" },
  {
    tag: sprite("tex/bargains/day", { w: 96, h: 92, top: 6 }),
    number: label("", "heading", { top: 46 }),
    lock: sprite("tex/ui/mark/lock", { w: 28, h: 32, right: 4, top: 62 }),
    soon: box(
      { pic: "tex/ui/pill/night", left: -9, right: -9, top: 80, h: 30 },
      { _when: label("明天", "tinyLight", { left: 4, right: 4, fit: "shrink" }) },
    ),
    red: redDot({ right: 0, top: 10 }),
  },
);

/**
 * Counted from the foot, the days take 710 to 820 and the string 800 to 812, so the string runs
 * behind the upper part of the tags. The floor is 900 high and goes on 80 behind the stage. The
 * height of `show`, 560, is repeated as `FIT.drawn` in the page's code; change both together.
 */
export default prefab(
  "activity",
  { w: "fill", h: "fill" },
  {
    _floor: sprite("tex/bargains/floor", { left: 0, right: 0, bottom: 0, h: MIRROR + DAYS + 80, tiled: true }),
    _wall: sprite("tex/bargains/wall", { left: 0, right: 0, top: 0, h: 160, tiled: true }),
    stage: mask(
      { left: 0, right: 0, top: 0, bottom: MIRROR + DAYS },
      {
        show: box(
          { w: 720, h: 560, bottom: 0 },
          {
            _barber: sprite("tex/bargains/barber", { top: -160 }),
            _says: bubble(
              { left: 14, top: 70, h: 70, tail: "down", tailAt: 96 },
              { _pad: row({ pad: 24 }, { _joke: label("全场半价！", "heading") }) },
            ),
          },
        ),
      },
    ),
    _title: sign("", { top: 48, right: 10, w: 320 }),
    _left: timeLeft({ right: 10, top: 134 }),
    _string: sprite("tex/bargains/string", { left: 0, right: 0, bottom: MIRROR + DAYS - 20, h: 12, tiled: true }),
    days: list({ left: 10, right: 10, bottom: MIRROR, h: DAYS, dir: "row" }, day),
    mirrors: several({ bottom: 0, gap: 8 }, mirror),
  },
);
