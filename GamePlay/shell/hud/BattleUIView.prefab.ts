import { box, col, holder, label, prefab, sprite } from "#engine/prefab";
import { bubble, squareButton } from "#uikit/pieces";
import { battleButton, campBonus, newcomers, playerSkills } from "../../battle/screens/parts";
import { ticker } from "../ticker/parts";
import { basket, bossLine, edge, taskStrip } from "./parts";

/** Below the top bar; above the tabs at the foot. */
const [TOP, FOOT] = [146, 156];
/** The street with the skills over it. */
const STREET_FOOT = 120;

export default prefab(
  "mainView",
  { w: "fill", h: "fill", safe: true },
  {
    street: holder({ left: 0, right: 0, top: TOP, bottom: STREET_FOOT }),
    left: edge("left", { left: 4, top: TOP }),
    right: edge("right", { right: 4, top: TOP }),
    // A tap beside the basket closes it.
    elsewhere: holder({ w: "fill", h: "fill", hidden: true }),
    newcomers: newcomers({ right: 16, bottom: 0, dir: "row", w: undefined }),
    _foot: col(
      { left: 14, right: 14, bottom: FOOT, gap: 16, align: "start" },
      {
        _camps: box(
          { w: "fill", h: 1 },
          {
            camps: campBonus({ left: 0, bottom: 4, hidden: true }),
            ticker: ticker({ left: 114, right: 86, bottom: 18 }),
            // Somebody in the guild treats everybody.
            envelope: sprite("", { right: 86, bottom: 6, w: 88, h: 80, hidden: true }),
            chooseSkills: squareButton("tex/ui/mark/swap", {
              color: "second",
              small: true,
              right: 8,
              bottom: 8,
              hidden: true,
            }),
          },
        ),
        // Points at the speed.
        faster: bubble(
          { w: 250, h: 68, tail: "down", hidden: true },
          { news: label("", "body", { w: 220, fit: "shrink" }) },
        ),
        thumb: box(
          { w: "fill", h: 116 },
          {
            speed: battleButton({ left: 0, hidden: true }),
            skills: playerSkills({ hidden: true }),
            auto: battleButton({ right: 0, hidden: true }),
          },
        ),
        task: taskStrip({ hidden: true }),
        // As long as he is there, in place of the task.
        boss: bossLine({ hidden: true }),
      },
    ),
    basket: basket({ left: 8, bottom: 384 }),
    finger: holder({ w: 1, h: 1, hidden: true }),
  },
);
