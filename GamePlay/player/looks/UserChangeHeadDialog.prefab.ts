/*
 * Lays out the wardrobe: a booth where the look is tried on, texts about it, four tabs, the lists
 * and one button. Two kinds of cells are described, a square one for faces and frames and a wide
 * one for titles and rides. Texts and pictures left empty here are filled in by the dialog, which
 * also decides which marks of a cell are seen.
 */
import { box, col, label, list, row, sprite } from "#engine/prefab";
import { button, dialog, playerHead, redDot, slip, topTabs } from "#uikit/pieces";

/** Badges reach over the corners. */
const face = box(
  { w: 146, h: 146 },
  {
    face: box(
      { w: 112, h: 112, y: -4 },
      {
        ring: sprite("tex/ui/cell/chosen", { left: -12, right: -12, top: -12, bottom: -12 }),
        head: playerHead({ w: "fill", h: "fill" }),
        veil: sprite("tex/ui/cell/locked", { w: "fill", h: "fill" }),
        lock: sprite("tex/ui/mark/lock", { w: 48, h: 48 }),
        worn: slip("green", "_on", "使用中", { bottom: -8 }),
        limited: slip("red", "_limit", "限时", { left: -12, top: -12 }),
        fresh: redDot({ top: -12, right: -12 }),
      },
    ),
  },
);

/**
 * Ribbon and ride share one place, and the dialog shows the one that fits the tab. The box is 12
 * higher than the card, which leaves room for the dot at its corner.
 */
const thing = box(
  { w: "fill", h: 124 },
  {
    card: row(
      { pic: "tex/ui/panel/card", w: "fill", h: 112, pad: 14, gap: 14 },
      {
        _look: box(
          { w: 230, h: 84 },
          {
            ribbon: box(
              { pic: "tex/ui/player/ribbon", w: "fill", h: 48 },
              { title: label("", "ownTitle", { left: 22, right: 22, y: 3, fit: "shrink" }) },
            ),
            ride: sprite("", { w: 84, h: 84 }),
          },
        ),
        _texts: col(
          { w: "fill", gap: 2, align: "start" },
          {
            what: label("", "body", { w: "fill", align: "left", fit: "shrink" }),
            from: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
          },
        ),
        state: label("", "side", { w: 90, fit: "shrink" }),
      },
    ),
    newThing: redDot({ top: 0, right: 0 }),
  },
);

/**
 * The tabs have to stand in the order of the rails in the wardrobe, as the dialog picks the rail
 * by the tab's index. Both lists fill the same 400 of height, so one of them must be hidden at any
 * time. The text of the lower button is a start that each refresh replaces.
 */
export default dialog("personalise", "换个样子", {
  _booth: box(
    { w: 602, h: 236 },
    {
      _curtain: sprite("tex/ui/player/booth"),
      you: playerHead({ w: 132, h: 132, y: 24 }),
      onYou: box(
        { pic: "tex/ui/player/ribbon", w: 262, h: 48, bottom: 12 },
        { yourTitle: label("", "ownTitle", { left: 26, right: 26, y: 3, fit: "shrink" }) },
      ),
      yourRide: sprite("", { w: 110, h: 110, x: 92, y: -28 }),
      sync: button("用我的照片", { color: "second", size: "S", left: 12, bottom: 12, w: 176 }),
    },
  ),
  _about: col(
    { w: "fill", h: 112, gap: 0 },
    {
      _line: row({ gap: 16 }, { name: label("", "heading"), time: label("", "side") }),
      about: label("", "side", { w: "fill" }),
    },
  ),
  tabs: topTabs(["头像", "头像框", "称号", "座驾"]),
  _racks: box(
    { w: "fill", h: 400 },
    {
      faces: list({ w: "fill", h: "fill", columns: 4 }, face),
      things: list({ w: "fill", h: "fill" }, thing),
    },
  ),
  wear: button("使用", { w: 300 }),
});
