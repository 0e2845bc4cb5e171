// The board of a formation with two teams.
import type { Kids } from "#engine/prefab";
import { row } from "#engine/prefab";
import { squareButton, topTabs } from "#uikit/pieces";
import { board } from "../board/parts";

/**
 * Handed to the board as the height of its desk, so it has to fit the row of tabs.
 */
const TABS = 76;
const desk = {
  _teams: row(
    { left: 0, right: 0, top: 0, gap: 16 },
    {
      teams: topTabs(["ROLL_ARENA_INFO_4", "ROLL_ARENA_INFO_5"]),
      attributes: squareButton("tex/ui/icon/forge", { small: true, color: "second" }),
    },
  ),
};
/**
 * Generic in `foot`, so that the parts a caller adds keep their names and types on the board.
 */
export const twoTeamsBoard = <F extends Kids = {}>(foot = {} as F) => board({ desk, deskHeight: TABS, foot });
