/*
 * Lays out the arena's main screen: the podium, one panel for each cup, and the controls above and
 * below. The ring and the floor lie behind the podium, while the season, the tabs and the foot
 * buttons come after it and so lie on top. Labels start empty because the view fills them.
 */
import { box, holder, label, mask, prefab, row, sprite } from "#engine/prefab";
import { backButton, sideEntry, squareButton, topTabs } from "#uikit/pieces";
import { cityPanel } from "./city/parts";
import { PANEL_FOOT, PODIUM_FOOT, podium } from "./podium/parts";
import { streetPanel } from "./street/parts";

/** The ring's lower edge lies a little under the podium's foot. */
const RING = PODIUM_FOOT - 24;
/**
 * Both cups' panels take the same place. The city's starts hidden, and the view shows one at a
 * time.
 */
const panel = { left: 8, right: 8, bottom: PANEL_FOOT };

/**
 * The floor reaches 8 above the ring's lower edge, so no gap opens between them. The tabs end at
 * 284 + 420 = 704, which leaves 16 on a screen 720 wide. The empty holder at the end of the foot
 * takes up the spare width, keeping the buttons to the left.
 */
export default prefab(
  "arena",
  { w: "fill", h: "fill" },
  {
    _floor: sprite("tex/arena/floor", { left: 0, right: 0, bottom: 0, h: RING + 8, tiled: true }),
    _far: mask(
      { left: 0, right: 0, top: 0, bottom: RING },
      { ring: sprite("tex/arena/ring", { w: 720, h: 800, bottom: 0 }) },
    ),
    // Behind whoever stands on the podium: on low screens their heads reach it.
    _string: box(
      { w: "fill", h: "fill", safe: true },
      { _lights: sprite("tex/arena/lights", { w: 720, h: 76, top: 134 }) },
    ),
    podium: podium({ bottom: PODIUM_FOOT }),
    street: streetPanel(panel),
    city: cityPanel({ ...panel, hidden: true }),
    _over: box(
      { w: "fill", h: "fill", safe: true },
      {
        _season: row(
          { pic: "tex/ui/pill/chip", left: 16, top: 70, w: 186, h: 52, pad: 8, gap: 8 },
          {
            _clock: sprite("tex/ui/icon/clock", { w: 40, h: 40 }),
            season: label("", "light", { w: "fill", align: "left", fit: "shrink" }),
          },
        ),
        rules: squareButton("tex/ui/icon/question", { color: "second", small: true, left: 208, top: 60, scale: 0.8 }),
        tabs: topTabs(["初级场", "巅峰场"], { left: 284, w: 420, top: 62 }),
        cityNote: row(
          { pic: "tex/ui/pill/night", right: 16, top: 136, h: 40, pad: 14, gap: 8 },
          {
            fire: sprite("tex/ui/icon/fire", { w: 30, h: 30 }),
            lock: sprite("tex/ui/mark/lock", { w: 34, h: 34 }),
            cityTime: label("", "tinyLight", { fit: "shrink" }),
          },
        ),
        treat: sideEntry({ left: 8, top: 136, hidden: true }),
      },
    ),
    _foot: row(
      { left: 16, right: 16, bottom: 40, h: 112, gap: 5 },
      {
        close: backButton(),
        reports: sideEntry(),
        prizes: sideEntry(),
        team: sideEntry(),
        ranks: sideEntry(),
        shop: sideEntry(),
        _rest: holder({ w: "fill", h: 1 }),
      },
    ),
  },
);
