/*
 * Lays out a page with a list of tasks: title, banner, clock and buttons on the wall, the
 * description and the rows on the cloth below.
 */
import { box, label, list, prefab, row, sprite } from "#engine/prefab";
import { button, sign, squareButton } from "#uikit/pieces";
import { taskRow } from "../../pve/taskParts";
import { room, timeLeft } from "../room";

/**
 * Where the wall ends. Banner, description and list are placed from it, at 120, 512 and 568, and
 * move together when it changes.
 */
const EDGE = 500;

export default prefab(
  "activity",
  { w: "fill", h: "fill" },
  {
    ...room(EDGE, [360, 310]),
    banner: sprite("", { top: EDGE - 380 }),
    _title: sign("", { top: 48 }),
    _left: timeLeft({ left: 20, top: 142 }),
    skill: squareButton("tex/guest/tricks", { color: "second", small: true, right: 20, top: 142 }),
    go: button("前往", { color: "second", size: "S", right: 20, top: 228, w: 138 }),
    about: row({ pic: "tex/ui/pill/night", top: EDGE + 12, h: 44, pad: 20 }, { des: label("", "tinyLight") }),
    tasks: list(
      { left: 16, right: 16, top: EDGE + 68, bottom: 0, gap: 12, pad: 4 },
      box({ w: "fill", h: 116 }, { task: taskRow() }),
    ),
  },
);
