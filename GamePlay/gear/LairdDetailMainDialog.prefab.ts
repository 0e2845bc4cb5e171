/*
 * Lays out the boss's page on the frame for raising pages, and adds the button for choosing a main
 * gun and the column of what the team gains.
 */
import { col, label, row, sprite } from "#engine/prefab";
import { button, named } from "#uikit/pieces";
import { raisePage } from "../heroes/detail/parts";
import { lordTabNames } from "./lordTabs";

/**
 * The name is a type parameter, so the view finds `teamAtk` and `teamHp` as typed labels.
 */
const share = <N extends string>(icon: "tex/ui/icon/fight" | "tex/ui/icon/heart", name: N) =>
  row(
    { pic: "tex/ui/pill/night", h: 44, pad: 14, gap: 8 },
    { _icon: sprite(icon, { w: 34, h: 34 }), ...named(name, label("", "chipSmall")) },
  );

export default raisePage(
  lordTabNames,
  {
    swap: button("选择主炮", { color: "second", size: "S", left: 16, bottom: 28 }),
    // What the boss's stage does for everybody.
    _team: col(
      { right: 16, top: 122, gap: 6, align: "end" },
      {
        _word: label("全队加成", "scene"),
        _atk: share("tex/ui/icon/fight", "teamAtk"),
        _hp: share("tex/ui/icon/heart", "teamHp"),
      },
    ),
  },
  // Below the boss's long name.
  190,
);
