import { box, label, prefab, row, sprite } from "#engine/prefab";
import { backButton, button, roof, several, sideEntry, squareButton } from "#uikit/pieces";
import { villager } from "../../../union/village/parts";
import { SKY, STREET, warSky, warStats } from "../parts";

/** Above the lower edge: our awning, and what is below it. */
export const AWNING = 542;
const PANEL = 418;
/** Of somebody who walks there; so many stand side by side. */
export const [PLACE, BESIDE] = [206, 2];
const people = (side: "left" | "right") =>
  several(
    { [side]: 12, w: 336, top: STREET + 16, columns: BESIDE, gap: 0 },
    box({ w: 168, h: PLACE }, { who: villager({ left: -9, top: -20 }) }),
  );
const line = { left: 40, right: 40, h: 112, gap: 64 } as const;

export default prefab(
  "unionGvg",
  { w: "fill", h: "fill" },
  {
    _ground: sprite("tex/war/road", { w: "fill", h: "fill", tiled: true }),
    _night: sprite("tex/war/night", { w: "fill", h: SKY / 2, top: 0, tiled: true }),
    _all: box(
      { w: "fill", h: "fill", safe: true },
      {
        _line: sprite("tex/war/lane", { w: 14, top: STREET, bottom: AWNING - 60, tiled: true }),
        ours: people("left"),
        theirs: people("right"),
        sky: warSky(),
        _panel: box({ pic: "tex/ui/panel/panel", left: 12, right: 12, bottom: 124, h: PANEL - 10 }, {}),
        _roof: roof(15, { bottom: AWNING - 62 }),
        stats: warStats({ left: 32, right: 32, w: 656, bottom: 386 }),
        rest: label("", "heading", { left: 40, right: 40, bottom: 410, fit: "shrink", hidden: true }),
        _first: row(
          { ...line, bottom: 264 },
          { posts: sideEntry(), team: sideEntry(), spies: sideEntry(), log: sideEntry() },
        ),
        _second: row(
          { ...line, bottom: 144 },
          { prizes: sideEntry(), boxes: sideEntry(), ranks: sideEntry(), streets: sideEntry() },
        ),
        _foot: row(
          { left: 16, bottom: 0, h: 112, gap: 16 },
          {
            close: backButton(),
            rules: squareButton("tex/ui/icon/question", { color: "second" }),
            enter: button("去街上", { size: "L", w: 472 }),
          },
        ),
      },
    ),
  },
);
