import { box, mask, prefab, rich, sprite } from "#engine/prefab";

/** What is seen of a notice at once. */
const WINDOW = 400;
/** Room for the longest one on a single line. */
const LINE = 4000;

export default prefab(
  "common",
  { w: "fill", h: "fill", safe: true },
  {
    band: box(
      { pic: "tex/ui/pill/chip", top: 118, w: WINDOW + 72, h: 48, hidden: true },
      {
        _window: mask(
          { left: 52, w: WINDOW, h: 44 },
          { runner: box({ w: LINE, h: 44 }, { text: rich("", { left: 0, style: "light", theme: "dark" }) }) },
        ),
        _voice: sprite("tex/ui/icon/megaphone", { left: -8, w: 56, h: 56 }),
      },
    ),
  },
);
