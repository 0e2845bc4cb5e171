// One of a player's last battles on a ladder, as a row of a list.
import { box, col, label, row, sprite, type Ui } from "#engine/prefab";
import { I18N } from "#main/text";
import type { PlayerCard } from "#net/HttpUtils";
import { setHeadPicByAvatarInfo } from "#uikit/icons/head";
import { button, playerHead } from "#uikit/pieces";
import { playerName } from "#uikit/playerName";

/**
 * fillBattleRow reaches name, won, arrow and the rest straight from the cell, however deep they
 * lie in the boxes. It leaves the report button alone, so the tap on it is for the list's owner to
 * set.
 */
export const battleRow = box(
  { w: "fill", h: 118 },
  {
    _card: row(
      { pic: "tex/ui/panel/card", w: "fill", h: 110, pad: 14, gap: 16 },
      {
        head: playerHead({ w: 76, h: 76 }),
        _about: col(
          { w: "fill", gap: 4, align: "start" },
          {
            name: label("", "body", { w: "fill", align: "left", fit: "shrink" }),
            _change: row(
              { gap: 6, h: 36 },
              {
                won: label("", "side"),
                arrow: sprite("tex/ui/mark/up", { w: 32, h: 32 }),
                change: label("", "value"),
              },
            ),
          },
        ),
        report: button("战报", { color: "second", size: "S", w: 130 }),
      },
    ),
  },
);

interface BattleLook {
  /** Nothing while nobody knows them. */
  card: PlayerCard | undefined;
  /**
   * When given, it takes the place of the card's name.
   */
  name?: string | undefined;
  win: boolean;
  /** What it has changed, and whether for the better. */
  change: string;
  /**
   * Picks the arrow and the colour; a plus or minus sign has to be part of change already.
   */
  better: boolean;
  /** About places, not points. */
  places?: boolean;
}
/**
 * Sets each look both ways, so a cell that showed another battle before keeps nothing of it.
 */
export function fillBattleRow(cell: Ui<typeof battleRow>, look: BattleLook): void {
  const { card, name = playerName(card?.name ?? ""), win, change, better, places = false } = look;
  cell.name.text = name;
  setHeadPicByAvatarInfo(cell.head, card?.avatarInfo);
  // Compared as text: "0" counts as no change, "+0" would not.
  const isKept = change === "0";
  // A loss that cost no points says so; where places count, it is told as a plain loss.
  cell.won.text = I18N(win ? "赢了" : isKept && !places ? "输了，分还在" : "输了");
  // Points carry their change in the number alone, so the arrow is for places that did change.
  cell.arrow.visible = places && !isKept;
  cell.arrow.pic = better ? "tex/ui/mark/up" : "tex/ui/mark/down";
  cell.change.text = isKept ? "" : change;
  cell.change.style = better ? "gain" : "lack";
}
