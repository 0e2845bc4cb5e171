/*
 * Lays out the awakening tab that HeroDetailDialog_Hang fills: the stage at the top, the stove
 * with two bubbles below it, then the costs and the button. The left of dishTail is only a start,
 * since the code moves it under the dish in turn; potTail stays where it is.
 */
import { col, holder, label, prefab, row, sprite } from "#engine/prefab";
import { bubble, costButton, itemCell, several, squareButton } from "#uikit/pieces";
import { stove } from "./parts";

/**
 * Shared by both bubbles, so that their two lines of text are set alike.
 */
const said = { gap: 0, left: 24, right: 18, align: "start" } as const;
const line = { w: "fill", align: "left", fit: "shrink" } as const;

/**
 * The label `end` lies at 350, within the bubbles' band from 326 to 422. Its text stays empty
 * until nothing is left to cook, and then the dish bubble is hidden. In the foot, _back keeps 84
 * free, so the button begins at 28 + 84 + 16 = 128.
 */
export default prefab(
  "heroesView",
  { w: "fill", h: "fill" },
  {
    _head: row(
      { left: 28, right: 28, top: -6, h: 72, gap: 10 },
      {
        flame: sprite("", { w: 40, h: 48 }),
        stage: label("", "heading", { w: "fill", align: "left", fit: "shrink" }),
        tips: squareButton("tex/ui/icon/question", { small: true, color: "second" }),
      },
    ),
    stove: stove({ left: 28, top: 72 }),
    dishBubble: bubble(
      { left: 28, top: 326, w: 400, h: 96 },
      { _what: col(said, { dish: label("", "side", line), gives: label("", "body", line) }) },
    ),
    potBubble: bubble(
      { right: 28, top: 326, w: 250, h: 96 },
      { _what: col(said, { after: label("", "q4", line), brings: label("", "side", line) }) },
    ),
    dishTail: sprite("tex/ui/panel/bubbleTailUp", { left: 28, top: 298 }),
    potTail: sprite("tex/ui/panel/bubbleTailUp", { left: 586, top: 298 }),
    costs: several(
      { top: 438, gap: 36 },
      row(
        { h: 88, gap: 16 },
        {
          item: itemCell({ w: 88, h: 88 }),
          _texts: col(
            { gap: 0, align: "start" },
            {
              what: label("", "side"),
              _count: row({ gap: 8 }, { have: label("", "gain"), need: label("", "value") }),
            },
          ),
        },
      ),
    ),
    end: label("", "heading", { top: 350, w: 620 }),
    _foot: row(
      { left: 28, right: 28, bottom: 0, h: 109, gap: 16 },
      { _back: holder({ w: 84, h: 1 }), action: costButton({ w: "fill", h: 109 }) },
    ),
  },
);
