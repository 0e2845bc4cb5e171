import { pictureOf } from "#content/itemPicture";
import { BUN_CHIPS } from "#content/items";
import { box, col, label, list, row, sprite } from "#engine/prefab";
import { button, dialog, emptyList } from "#uikit/pieces";
import { meeting } from "../board/parts";

const record = box(
  { w: "fill", h: 330 },
  {
    _card: col(
      { pic: "tex/ui/panel/card", w: "fill", h: 318, gap: 12 },
      {
        _head: row(
          { w: 560, h: 40, gap: 10 },
          {
            round: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
            outcome: label("", "body", { fit: "shrink" }),
          },
        ),
        _match: meeting(),
        _foot: row(
          { w: 560, h: 78, gap: 10 },
          {
            _coin: sprite(pictureOf(BUN_CHIPS), { w: 50, h: 50 }),
            won: label("", "value", { w: "fill", align: "left" }),
            again: button("回放", { color: "second", size: "S", w: 150 }),
          },
        ),
      },
    ),
  },
);

export default dialog(
  "rollWar",
  "我的押注",
  {
    bets: list({ w: "fill", h: 900 }, record),
    noRecordsDes: emptyList("ring", { h: 320 }),
  },
  "bet",
);
