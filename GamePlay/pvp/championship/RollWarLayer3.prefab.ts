/*
 * Lays out the player's own race in the championship in two states, the race with both teams and a
 * list of fights, and the pause. Both start hidden, so the layer's code has to show one of them.
 * The contenders appear in the pause alone, so they keep their names here.
 */
import { box, list, prefab, row } from "#engine/prefab";
import { button, emptyList } from "#uikit/pieces";
import { battleRow } from "../battleRow";
import { BOARD_TOP } from "./board/heights";
import { roundSign } from "./board/match";
import { teamBoard } from "./board/parts";
import { contenders, entries, WAITING, WAITING_FOOT, waiting } from "./board/waiting";

/**
 * The board hangs between BOARD_TOP and 206 above the bottom, so a higher screen makes it longer.
 * The list of fights starts at 510, below the teams, and takes up all that extra height.
 */
export default prefab(
  "rollWar",
  { w: "fill", h: "fill", safe: true },
  {
    race: box(
      { w: "fill", h: "fill", hidden: true },
      {
        ...roundSign(),
        board: box(
          { left: 0, right: 0, top: BOARD_TOP, bottom: 206 },
          {
            _paper: box({ pic: "tex/ui/panel/panel", left: 4, right: 4, top: 16, bottom: 0 }, {}),
            red: teamBoard("red", { left: 18, top: 0 }),
            blue: teamBoard("blue", { right: 18, top: 0 }),
            _logs: box(
              { left: 28, right: 28, top: 510, bottom: 20 },
              { fights: list({ w: "fill", h: "fill" }, battleRow), none: emptyList("ring") },
            ),
          },
        ),
        _watch: row({ left: 16, right: 16, bottom: 114, h: 77 }, { watch: button("看比赛", { size: "S", w: 400 }) }),
      },
    ),
    pause: box(
      { w: "fill", h: "fill", hidden: true },
      { ...contenders(WAITING + WAITING_FOOT - 20), _panel: waiting(), _entries: entries() },
    ),
  },
);
