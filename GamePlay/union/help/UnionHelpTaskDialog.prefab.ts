import { box, label, list } from "#engine/prefab";
import { button, dialog, rewardStrip, textBar } from "#uikit/pieces";

const task = box(
  { pic: "tex/ui/panel/card", w: 600, h: 126 },
  {
    title: label("", "body", { left: 22, w: 216, top: 24, align: "left", fit: "shrink" }),
    progress: textBar({ left: 20, w: 216, top: 66, size: "M" }),
    gifts: rewardStrip({ size: 76, most: 2, right: 166 }),
    claim: button("领取", { size: "S", w: 138, right: 14 }),
    state: label("", "side", { w: 138, right: 14, fit: "shrink" }),
  },
);

export default dialog("unionHelp", "帮忙任务", { tasks: list({ w: 604, h: 670, gap: 10 }, task) }, "papers");
