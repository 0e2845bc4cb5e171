/*
 * Lays out the street of the war with the posts of both guilds, the sky above and our own awning
 * with tabs, stats and buttons below. AWNING and ROAD are heights from the lower edge, and the
 * lists, the road and the roof are placed by them, so a change moves these parts together.
 */
import { box, label, list, prefab, row, sprite } from "#engine/prefab";
import { backButton, button, roof, sideEntry, topTabs } from "#uikit/pieces";
import { POST, SKY, STREET, warPost, warSky, warStats } from "../parts";

/** Above the lower edge: our awning, and the road before it. */
export const [AWNING, ROAD] = [382, 542];
/**
 * Called once for each guild. Both lists cover the same area in three columns, so only one of them
 * should be visible at a time.
 */
const street = () =>
  list({ left: 0, right: 0, top: STREET, bottom: AWNING, columns: 3, gap: 0, pad: 6 }, box(POST, { post: warPost() }));

/**
 * The road box begins at 382 - 20 = 362, just where the panel ends with 124 + 238, and its height
 * of 180 takes it up to 542, which is ROAD. The panel's numbers are written out, so they have to
 * follow by hand when AWNING changes.
 */
export default prefab(
  "unionGvg",
  { w: "fill", h: "fill" },
  {
    _ground: sprite("tex/war/street", { w: "fill", h: "fill", tiled: true }),
    _night: sprite("tex/war/night", { w: "fill", h: SKY / 2, top: 0, tiled: true }),
    _yard: sprite("tex/war/road", { w: "fill", h: AWNING, bottom: 0, tiled: true }),
    _all: box(
      { w: "fill", h: "fill", safe: true },
      {
        theirs: street(),
        ours: street(),
        sky: warSky(),
        road: box(
          { left: 0, right: 0, bottom: AWNING - 20, h: ROAD - AWNING + 20 },
          {
            _road: sprite("tex/war/road", { w: "fill", h: "fill", tiled: true }),
            _curb: sprite("tex/war/curb", { w: "fill", h: 14, top: -7, tiled: true }),
            _crew: sprite("tex/war/crew", { w: 720, h: 260, bottom: -38 }),
            _parcel: box(
              { w: 216, h: 166, bottom: 14 },
              {
                _box: sprite("tex/war/parcel", { w: 216, h: 166 }),
                _label: label("不是间谍", "tiny", { w: 124, top: 96, angle: 3, fit: "shrink" }),
              },
            ),
          },
        ),
        _panel: box({ pic: "tex/ui/panel/panel", left: 12, right: 12, bottom: 124, h: 238 }, {}),
        _roof: roof(15, { bottom: AWNING - 62 }),
        tabs: topTabs(["对面的街", "我们的街"], { left: 32, right: 32, w: 656, bottom: 240 }),
        stats: warStats({ left: 32, right: 32, w: 656, bottom: 136 }),
        _foot: row(
          { left: 16, right: 16, bottom: 0, h: 112, gap: 12 },
          {
            close: backButton(),
            log: sideEntry(),
            ranks: sideEntry(),
            go: button("", { size: "L", color: "second", w: 340 }),
          },
        ),
      },
    ),
  },
);
