/*
 * Lays out a full-size screen as one column: a stage with the team's slots and a hint, a caption,
 * a list of skill cards and two sub tabs. The layer shows either the stage or the caption,
 * depending on the tab. The empty-list piece shares a box with the cards and stands in when there
 * are none. The guide with its bubble is a second full-size node beside the column and starts
 * hidden.
 */
import { box, col, holder, label, list, prefab, row, sprite } from "#engine/prefab";
import { bubble, emptyList, subTabs } from "#uikit/pieces";
import { slots } from "../parts";
import { skillCard } from "./parts";

export default prefab(
  "treasure",
  { w: "fill", h: "fill" },
  {
    _all: col(
      { w: "fill", h: "fill", safe: true, gap: 10 },
      {
        _bar: holder({ w: "fill", h: 60 }),
        stage: box(
          { pic: "tex/ui/panel/card", w: 692, h: 262 },
          { slots: slots({ top: 22 }), hint: label("", "side", { bottom: 34, w: 620, fit: "shrink" }) },
        ),
        caption: row(
          { pic: "tex/ui/pill/night", h: 44, pad: 20 },
          { _caption: label("TREASURE_ALWAYS", "tinyLight", { fit: "shrink" }) },
        ),
        _list: box(
          { w: "fill", h: "fill" },
          {
            choices: list({ left: 0, right: 0, top: 0, bottom: 0, gap: 18, pad: 20 }, skillCard()),
            none: emptyList("cabinet", { left: 24, right: 24, top: 20, bottom: 20 }),
          },
        ),
        tabs: subTabs(["主动技能", "被动技能"], { w: 688 }),
        _foot: holder({ h: 8 }),
      },
    ),
    guide: box(
      { w: "fill", h: "fill", hidden: true },
      {
        _who: sprite("tex/hero/granny", { left: -60, bottom: 158, w: 380, h: 368 }),
        _says: bubble(
          { left: 230, right: 24, bottom: 358, h: 150, tail: "down" },
          { says: label("", "body", { left: 20, right: 20 }) },
        ),
      },
    ),
  },
);
