/*
 * Lays out the dressing room from top to bottom: the shelf with the team's faces, a room that
 * scrolls, and a foot with the buttons that stays in place. The room is one scene with fixed
 * measures, in which the gear, the wearer, the sign and the cards are placed by hand over floor
 * and panel. A message for an empty team lies over all this, and the view shows either the message
 * or the three parts.
 */
import { box, col, holder, label, mask, prefab, row, scroll, sprite } from "#engine/prefab";
import { emptyList, heroFace, several, squareButton } from "#uikit/pieces";
import { gearWall, seatButtons, wearer } from "./parts";

/**
 * Measured from the top of the scene. The wearer ends at 166 + 414 = 580, below the floor's edge
 * at 512 and so standing on it; the panel covers the floor from 640 on. The cards end at 640 + 54
 * + 124 = 818, just inside the scene's 830, so a taller card needs a taller scene.
 */
const [FLOOR, PANEL] = [512, 640];

/**
 * The ring is larger than the cell and sticks out on both sides, so the gap between cells has to
 * leave room for it.
 */
const face = box(
  { w: 96, h: 112 },
  {
    ring: sprite("tex/ui/cell/claim", { left: -9, right: -9, top: -1, h: 114, hidden: true }),
    face: heroFace({ w: 96, h: 96, bottom: 8 }),
  },
);

/**
 * The panel in the room runs 700 past the scene, and the one in the foot starts 50 above its mask,
 * so the two look like one panel without an edge between them. The note lies where the cards are
 * and is meant for when there are none.
 */
export default prefab(
  "equipView",
  { w: "fill", h: "fill" },
  {
    // Up to the edge of the screen.
    wall: box(
      { left: 0, right: 0, top: 0, bottom: 0 },
      {
        _light: sprite("tex/ui/fx/rays", { w: "fill", h: "fill", tint: 0x86d3da }),
        _holes: sprite("tex/gear/holes", { w: "fill", h: "fill", tiled: true }),
      },
    ),
    _all: col(
      { w: "fill", h: "fill" },
      {
        _stage: holder({ h: 44 }),
        shelf: box(
          { w: "fill", h: 128 },
          {
            _board: box({ pic: "tex/gear/shelf", left: 0, right: 0, bottom: 0, h: 32 }, {}),
            _faces: mask({ left: 0, right: 0, top: -16, bottom: 0 }, { heroes: several({ top: 12, gap: 18 }, face) }),
          },
        ),
        room: scroll(
          { w: "fill", h: "fill" },
          {
            scene: box(
              { w: "fill", h: 830 },
              {
                _floor: sprite("tex/gear/floor", { left: 0, right: 0, top: FLOOR, h: 200, tiled: true }),
                _rug: sprite("tex/gear/rug", { top: 538 }),
                _thief: sprite("tex/hero/raccoon", { left: -26, top: 430, w: 240, h: 232 }),
                _copy: sprite("tex/gear/cap0", { left: 78, top: 596, w: 44, h: 44 }),
                gear: gearWall({ top: 0 }),
                wearer: wearer({ top: 166, h: 414 }),
                _panel: box({ pic: "tex/ui/panel/panel", left: 12, right: 12, top: PANEL, bottom: -700 }, {}),
                _sign: row(
                  { pic: "tex/ui/panel/sign", top: PANEL - 36, w: 420, h: 81, gap: 8 },
                  {
                    name: label("", "scene", { w: 200, y: 3, fit: "shrink" }),
                    _bolt: sprite("tex/ui/icon/power", { w: 40, h: 40, y: 3 }),
                    power: label("", "levelOnCard", { y: 3 }),
                  },
                ),
                _cards: row(
                  { top: PANEL + 54, h: 124, gap: 16 },
                  { ride: holder({ w: 320, h: 124 }), own: holder({ w: 320, h: 124 }) },
                ),
                note: label("装备属于工位，谁坐上来谁穿", "side", { top: PANEL + 92, w: 620 }),
              },
            ),
          },
        ),
        foot: mask(
          { w: "fill", h: 137 },
          {
            _panel: box({ pic: "tex/ui/panel/panel", left: 12, right: 12, top: -50, bottom: 0 }, {}),
            _buttons: row(
              { left: 32, right: 32, top: 4, h: 109, gap: 16 },
              { swap: squareButton("tex/ui/mark/swap", { color: "second" }), ...seatButtons(448) },
            ),
          },
        ),
      },
    ),
    nobody: emptyList("dressing", { left: 24, right: 24, top: 200, bottom: 40 }),
  },
);
