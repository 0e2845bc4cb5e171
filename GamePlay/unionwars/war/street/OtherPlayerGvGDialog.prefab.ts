/*
 * Lays out a defender's stall as seen from the street, with the facts about them and the buttons
 * below. The stall and the strip of road hang from the upper edge, while the panel and the buttons
 * stand on the lower one, so on a short screen the two halves would run into each other. That is
 * why TOP and STALL are exported: OtherPlayerGvGDialog uses them to shrink the stall and to hide
 * the road. It also plays the shutter's clip, and fills the texts that are empty here.
 */
import type { Clips } from "#engine/clip";
import { box, col, label, mask, prefab, row, sprite } from "#engine/prefab";
import { bubble, button, closeButton, playerHead, sign } from "#uikit/pieces";
import { crewKids } from "../../../social/card/crewParts";
import { facts } from "../../../social/card/parts";
import { attackDiscs } from "../parts";

/** The stall, from the top of the screen. */
export const [TOP, STALL] = [40, 750];
/** The shutter flies up. */
const opens: Clips = {
  open: {
    tracks: {
      shutter: {
        y: [
          [0, 0],
          [0.2, 0],
          [0.5, 700, "quadIn"],
        ],
      },
    },
  },
};
/**
 * Shared by the two cards for a win and a loss; as both fill the width of their row, they split it
 * between them.
 */
const score = { pic: "tex/ui/panel/card", w: "fill", h: 100, pad: 20, gap: 8 } as const;
/**
 * The words take what room is left and shrink to fit it, so that a long translation doesn't push
 * the number out of its card.
 */
const words = { w: "fill", align: "left", fit: "shrink" } as const;

/**
 * The shutter rests closed, and stays so unless the clip is played. The clip holds it until 0.2
 * and has it 700 up at 0.5, more than its own height of 622, so it leaves the mask around it
 * completely; a smaller way would leave a strip of slats hanging at the top. The clip sits on the
 * stall and finds the shutter by name, so that name must match the track. The road starts at 40 +
 * 750 - 8 = 782, tucked 8 under the end of the stall.
 */
export default prefab(
  "player",
  { w: "fill", h: "fill" },
  {
    _street: sprite("tex/war/road", { w: "fill", h: "fill", tiled: true }),
    _night: sprite("tex/war/night", { left: 0, right: 0, top: 0, h: 400, tiled: true }),
    _all: box(
      { w: "fill", h: "fill", safe: true },
      {
        stall: box(
          { w: 720, h: STALL, top: TOP, clips: opens },
          {
            _wall: sprite("tex/war/stall", { w: 720, h: 700, top: 0 }),
            window: mask({ left: 22, w: 676, top: 20, h: 640 }, { _crew: box({ w: 676, h: 684, top: -6 }, crewKids) }),
            shut: mask(
              { left: 30, w: 660, top: 40, h: 622 },
              {
                shutter: box(
                  { w: 660, h: 622 },
                  {
                    _slats: sprite("tex/war/slats", { w: "fill", h: "fill", tiled: true }),
                    _dark: sprite("tex/war/dark", { w: "fill", h: 220, bottom: 0, tiled: true }),
                    _eyes: sprite("tex/war/who", { w: 240, h: 120, bottom: 60 }),
                  },
                ),
              },
            ),
            awning: sprite("tex/war/awning/1", { w: 720, h: 72, top: -8 }),
            _counter: box({ pic: "tex/war/desk", left: 4, right: 4, top: 652, h: 88 }, {}),
            _line: row(
              { left: 40, right: 30, top: 656, h: 68, gap: 12 },
              {
                _bolt: sprite("tex/ui/icon/power", { w: 48, h: 49 }),
                power: label("", "value", { w: "fill", align: "left" }),
                discs: attackDiscs({ gap: 10 }),
              },
            ),
          },
        ),
        _sign: sign("", { top: 0 }),
        close: closeButton({ right: 16, top: 4 }),
        street: box(
          { w: 720, h: 180, top: TOP + STALL - 8 },
          {
            _curb: sprite("tex/war/curb", { w: "fill", h: 14, top: 8, tiled: true }),
            _parcel: sprite("tex/war/parcel", { left: 74, top: 22, w: 198, h: 152 }),
            _label: label("不是间谍", "tiny", { left: 112, w: 120, top: 112, angle: 3, fit: "shrink" }),
            _guard: sprite("tex/war/guard", { left: 276, top: -26, w: 160, h: 206 }),
            _says: bubble(
              { left: 456, top: 46, w: 248, h: 74 },
              {
                _tail: sprite("tex/ui/panel/bubbleTail", { left: -38, angle: -90 }),
                _words: label("我什么都没看见", "body", { left: 14, right: 14, fit: "shrink" }),
              },
            ),
          },
        ),
        _below: col(
          { left: 12, right: 12, bottom: 0, gap: 16 },
          {
            _panel: col(
              { pic: "tex/ui/panel/panel", w: "fill", pad: 24, gap: 14 },
              {
                _about: row({ w: "fill", gap: 18 }, { head: playerHead({ w: 112, h: 112 }), facts: facts() }),
                _post: row(
                  { w: "fill", gap: 12 },
                  {
                    pill: box(
                      { pic: "tex/war/post/3", h: 44 },
                      { _pad: row({ pad: 12 }, { post: label("", "tinyLight") }) },
                    ),
                    duty: label("", "body", { w: "fill", align: "left" }),
                  },
                ),
                scores: row(
                  { w: "fill", gap: 12 },
                  {
                    _win: row(score, { _name: label("赢了得", "body", words), win: label("", "gain") }),
                    _lose: row(score, { _name: label("输了得", "body", words), lose: label("", "value") }),
                  },
                ),
              },
            ),
            why: label("", "scene", { w: "fill", hidden: true }),
            _buttons: row(
              { w: "fill", gap: 14 },
              {
                spar: button("过过招", { color: "second", size: "L", w: 240 }),
                fight: button("挑战", { icon: "tex/ui/icon/fight", size: "L", w: 440 }),
              },
            ),
          },
        ),
      },
    ),
  },
);
