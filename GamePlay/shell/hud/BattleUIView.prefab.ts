import { box, holder, prefab, sprite } from "#engine/prefab";
import { several, squareButton } from "#uikit/pieces";
import { battleButton, campSquare, playerSkills } from "../../battle/screens/parts";
import { ticker } from "../ticker/parts";
import { bossLine, edge, kept, taskStrip } from "./parts";

/** Below the top bar. */
const TOP = 124;
/** From the foot: the line that speaks, the task, the skills, the lower corners. */
const [LINE, TASK, CORNERS] = [121, 179, 415];
/** The skills, and where they are while somebody shows the way: then there is no task below them, but words above. */
export const [SKILLS, GUIDED_SKILLS] = [293, 156];
const SIDE = 14;
/** The street with the skills over it. */
const STREET = { top: 146, bottom: 120 };

/** Everybody runs to the truck: buttons stand in the street's four corners, and both sides belong to the fight. */
export default prefab(
  "mainView",
  { w: "fill", h: "fill", safe: true },
  {
    street: holder({ left: 0, right: 0, ...STREET }),
    // A tap beside the open steamer closes it.
    elsewhere: holder({ w: "fill", h: "fill", hidden: true }),
    left: edge("left", { left: 9, top: TOP }),
    right: edge("right", { right: 9, top: TOP }),
    camps: campSquare({ left: SIDE, bottom: CORNERS, hidden: true }),
    // Somebody in the guild treats everybody.
    envelope: sprite("", { right: 90, bottom: CORNERS, w: 92, h: 76, hidden: true }),
    chooseSkills: squareButton("tex/ui/mark/swap", {
      color: "second",
      small: true,
      right: SIDE,
      bottom: CORNERS,
      hidden: true,
    }),
    // While a finger aims, it also gets what is meant for the corners.
    through: holder({ w: "fill", h: "fill", hidden: true }),
    warm: several({ top: TOP, columns: 3, gap: 6, align: "start", hidden: true }, kept),
    thumb: box(
      { left: SIDE, right: SIDE, bottom: SKILLS, h: 116 },
      {
        speed: battleButton({ left: 0, hidden: true }),
        skills: playerSkills({ hidden: true }),
        auto: battleButton({ right: 0, hidden: true }),
      },
    ),
    task: taskStrip({ left: SIDE, right: SIDE, bottom: TASK, hidden: true }),
    // As long as he is there, in place of the task.
    boss: bossLine({ left: SIDE, right: SIDE, bottom: TASK, hidden: true }),
    // Beside the chosen tab, which is higher than the others.
    ticker: ticker({ left: 128, right: SIDE, bottom: LINE }),
    finger: holder({ w: 1, h: 1, hidden: true }),
  },
);
