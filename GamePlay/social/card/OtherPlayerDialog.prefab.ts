/*
 * Lays out the card of another player: the crew's window, the team's power, the facts and the
 * buttons. OtherPlayerDialog.ts fills it and decides what is seen, so the buttons for a visit and
 * the one for a challenge are both built here. The clip plays by itself, and its tracks carry the
 * names of the two sprites in spies, so these must be renamed together.
 */
import type { Clips } from "#engine/clip";
import { box, label, mask, row, sprite } from "#engine/prefab";
import { button, dialog, foot, playerHead, sideEntry } from "#uikit/pieces";
import { crewKids } from "./crewParts";
import { facts } from "./parts";

/**
 * Height of the window. The lower seats from crewParts.ts begin at 262 + 288 - 190 = 360 and end
 * at 632, which leaves 48 above the mask's edge at 680.
 */
const WINDOW = 684;
/** Pip and Beak duck when somebody opens the card, and come up again. */
const spying: Clips = {
  idle: {
    tracks: Object.fromEntries(
      ["_pip", "_beak"].map((name, i) => [
        name,
        {
          y: [
            [0, -84],
            [1 + i / 2, -84],
            [1.3 + i / 2, 0, "backOut"],
          ],
        },
      ]),
    ),
  },
};

/**
 * What starts hidden waits for the dialog's code to show it. The box _below has no height, so
 * spies hangs under the dialog without making it taller; that is why the code must check whether
 * the screen has room there.
 */
export default dialog(
  "player",
  "",
  {
    _team: box(
      { w: "fill", h: 26 },
      {
        _sign: row(
          { pic: "tex/ui/panel/sign", top: -56, w: 316, h: 78, gap: 10 },
          {
            _word: label("阵容", "light", { y: 3 }),
            _bolt: sprite("tex/ui/icon/power", { w: 44, h: 44, y: 3 }),
            power: label("", "powerBig", { y: 3 }),
          },
        ),
      },
    ),
    _about: row(
      { w: "fill", gap: 20 },
      { head: playerHead({ w: 128, h: 128 }), facts: facts(), block: sideEntry({ hidden: true }) },
    ),
    known: foot({
      friend: button("加好友", { color: "good", icon: "tex/ui/icon/friends" }),
      talk: button("发消息", { color: "second", icon: "tex/ui/icon/chat" }),
    }),
    visit: foot({
      compare: button("比一比", { color: "second", icon: "tex/ui/icon/power" }),
      spar: button("过过招", { icon: "tex/ui/icon/fight" }),
    }),
    why: label("", "side", { w: "fill", hidden: true }),
    challenge: button("挑战", { size: "L", icon: "tex/ui/icon/fight", hidden: true }),
    _below: box(
      { w: 720, h: 0 },
      {
        spies: box(
          { w: 720, h: 200, top: 38, clips: spying, play: "idle" },
          {
            _pavement: sprite("tex/card/pavement", { top: 0 }),
            _pip: sprite("tex/card/pip", { left: 34, top: -28 }),
            _beak: sprite("tex/card/beak", { left: 192, top: 22 }),
            _bush1: sprite("tex/card/bush", { left: 22, top: 66 }),
            _bush2: sprite("tex/card/bush", { left: 175, top: 78, scale: 0.8 }),
            _says: box(
              { pic: "tex/ui/panel/bubble", left: 382, top: 88, w: 300, h: 74 },
              {
                _tail: sprite("tex/ui/panel/bubbleTail", { left: -40, angle: -90 }),
                _words: label("别动，我们是灌木", "body", { left: 20, right: 20, fit: "shrink" }),
              },
            ),
          },
        ),
      },
    ),
  },
  {
    stall: "tex/card/window",
    h: WINDOW,
    goods: {
      // Whatever reaches beyond the window is not seen.
      _crew: mask({ left: 0, right: 0, top: 0, bottom: 4 }, crewKids),
    },
  },
);
