import { box, holder, label, prefab, rich, row, sprite } from "#engine/prefab";
import { awning, backButton, button, chip, redDot, several, sideEntry, squareButton, textBar } from "#uikit/pieces";

/** A tool in its place; an empty one sleeps. */
const tool = box(
  { w: 208, h: 224 },
  {
    tile: box({ pic: "tex/ui/tab/sub", w: "fill", h: "fill" }, {}),
    face: sprite("", { top: -4 }),
    sleep: sprite("tex/mine/zzz", { right: 10, top: 4, hidden: true }),
    name: label("", "tab", { left: 16, bottom: 24, w: 100, align: "left", fit: "shrink" }),
    _count: box(
      { pic: "tex/ui/pill/label", right: 14, bottom: 24, h: 36 },
      { _pad: row({ pad: 14 }, { count: label("", "chip") }) },
    ),
    video: button("", { size: "S", color: "good", icon: "tex/ui/icon/camera", w: 184, bottom: 12 }),
  },
);

const panel = box(
  { pic: "tex/ui/panel/panel", left: 12, right: 12, bottom: 122, h: 352 },
  {
    _winch: box(
      { w: 300, h: 84, top: -46 },
      {
        cog1: sprite("tex/mine/cog", { left: -4 }),
        cog2: sprite("tex/mine/cog", { right: -4 }),
        _board: sprite("tex/mine/winch"),
        depth: label("", "title", { w: 190, fit: "shrink", y: 2 }),
      },
    ),
    free: chip({ left: 20, top: 52, w: 232 }),
    wait: label("", "hint", { left: 172, top: 60, w: 72, fit: "shrink" }),
    gold: chip({ left: 268, top: 52, w: 136 }),
    auto: button("", { size: "S", color: "second", icon: "tex/ui/icon/speed", right: 20, top: 32 }),
    tools: several({ left: 20, right: 20, bottom: 14, h: 224, gap: 16 }, tool),
  },
);

export default prefab(
  "mineDig",
  { w: "fill", h: "fill" },
  {
    _rock: box({ pic: "tex/mine/deep", w: "fill", h: "fill" }, {}),
    area: box({ w: "fill", h: "fill" }, { map: holder({ w: 0, h: 0 }) }),
    _roof: awning(),
    _all: box(
      { w: "fill", h: "fill", safe: true },
      {
        _dusk: box({ pic: "tex/mine/night", left: 0, right: 0, top: -9, h: 125, opacity: 190 }, {}),
        _deep: box({ pic: "tex/mine/deep", left: 0, right: 0, bottom: -60, h: 240 }, {}),
        _beam: sprite("tex/mine/beam", { top: 110 }),
        _canary: sprite("tex/mine/canary", { top: 140, x: 52, angle: 4 }),
        credits: textBar({ color: "main", size: "L", left: 64, top: 66, w: 488 }),
        _pick: sprite("tex/ui/item/pick", { left: 12, top: 50, w: 68, h: 68 }),
        gift: box(
          { left: 518, top: 40, w: 84, h: 84 },
          {
            glow: sprite("tex/ui/fx/glow", { w: 170, h: 170, hidden: true }),
            _gift: sprite("tex/ui/icon/gift", { w: 80, h: 80 }),
            giftRed: redDot({ right: -4, top: -4 }),
          },
        ),
        rules: squareButton("tex/ui/icon/question", { color: "second", small: true, right: 16, top: 52 }),
        panel,
        close: backButton({ left: 16, bottom: 10 }),
        _doors: row(
          { right: 12, bottom: 0, h: 112, gap: 16 },
          { errands: sideEntry(), science: sideEntry(), finds: sideEntry(), perks: sideEntry() },
        ),
      },
    ),
    lesson: box(
      { w: "fill", h: "fill", hidden: true },
      {
        veil: box({ pic: "tex/ui/panel/shade", w: "fill", h: "fill", opacity: 170 }, {}),
        spot: box({ w: 0, h: 0 }, { _soil: sprite("tex/mine/soil/0"), _can: sprite("tex/mine/can") }),
        told: box(
          { pic: "tex/ui/panel/bubble", w: 560, h: 120 },
          { _word: rich("MINER_MAIN_39", { left: 24, right: 24, align: "centre", style: "heading" }) },
        ),
      },
    ),
  },
);
