import { box, label, mask, row, sprite } from "#engine/prefab";
import { several } from "#uikit/pieces";

/** What somebody is, side by side; a tap says what it is good for. */
export const tags = (o: object = {}) =>
  several(
    { h: 36, gap: 8, ...o },
    box(
      { h: 36 },
      {
        plate: box({ pic: "tex/ui/pill/purple", h: 36 }, { _pad: row({ pad: 10 }, { tag: label("", "tinyLight") }) }),
      },
    ),
  );

/** A breakthrough: its level on a key, what it is called and what it brings. */
export const step = (w: number | "fill" = 640) =>
  box(
    { w, h: 92 },
    {
      ground: box({ pic: "tex/ui/panel/lord", w: "fill", h: "fill" }, {}),
      key: sprite("tex/streamers/key/later", { left: 8, w: 80, h: 80 }),
      level: label("", "key", { left: 8, w: 80, y: 1 }),
      tick: sprite("tex/ui/mark/tick", { left: 58, bottom: 8, w: 36, h: 36 }),
      _line: row(
        { left: 104, right: 16, top: 14, gap: 10 },
        {
          name: label("", "body", { w: "fill", align: "left", fit: "shrink" }),
          waits: label("等突破", "warning", { hidden: true }),
        },
      ),
      des: label("", "side", { left: 104, right: 20, top: 50, align: "left", fit: "shrink" }),
    },
  );

/** The set alone: 656 wide, with its guest behind the glass. */
export const television = () =>
  box(
    { left: 32, top: 74, w: 656, h: 574 },
    {
      _antenna: sprite("tex/streamers/antenna", { left: 188, top: -62 }),
      case: sprite("tex/streamers/case/3", { left: 0, top: 0, w: 656, h: 574 }),
      glass: sprite("tex/streamers/page/3", { left: 20, top: 20 }),
      _screen: mask({ left: 30, top: 0, w: 496, h: 402 }, { guest: sprite("", { left: 18, top: 12, w: 459, h: 435 }) }),
    },
  );

const [FIRST, STEP] = [16, 96];
/** Old sets have a row of keys: a breakthrough each. */
export const keys = () =>
  several(
    { dir: "col", right: 42, top: 74 + FIRST, w: 100, gap: STEP - 100, h: 4 * STEP },
    box(
      { w: 100, h: 100 },
      {
        key: sprite("tex/streamers/key/later"),
        level: label("", "key", { w: 70, fit: "shrink" }),
        tick: sprite("tex/ui/mark/tick", { w: 38, h: 38, right: 8, bottom: 4 }),
      },
    ),
  );

/** What it adds to attack and health: now, and after the next step. */
export const gains = (o: object = {}) =>
  several(
    { dir: "col", gap: 4, align: "start", ...o },
    row(
      { h: 38, gap: 4 },
      {
        icon: sprite("tex/ui/icon/fight", { w: 30, h: 30 }),
        now: label("", "setGain"),
        to: sprite("tex/streamers/arrow", { w: 24, h: 20 }),
        next: label("", "setGainNext"),
      },
    ),
  );
/** What somebody new brings, at their feast. */
export const brings = () =>
  several(
    { dir: "row", gap: 0 },
    box(
      { w: 320, h: 52 },
      {
        icon: sprite("tex/ui/icon/fight", { left: 8, w: 44, h: 44 }),
        what: label("", "body", { left: 64, w: 128, align: "left", fit: "shrink" }),
        next: label("", "gain", { left: 196, w: 100, align: "left" }),
      },
    ),
  );
/** The same at a feast, where there is room for it. */
export const growth = () =>
  several(
    { dir: "col", gap: 6 },
    box(
      { w: 640, h: 58 },
      {
        icon: sprite("tex/ui/icon/fight", { left: 8, w: 48, h: 48 }),
        what: label("", "heading", { left: 72, w: 220, align: "left", fit: "shrink" }),
        now: label("", "feastNow", { left: 300, w: 120, align: "right" }),
        to: sprite("tex/streamers/arrow", { left: 440 }),
        next: label("", "feastNext", { right: 8, w: 130, align: "right" }),
      },
    ),
  );
