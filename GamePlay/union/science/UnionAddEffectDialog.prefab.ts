import { box, label, list, sprite } from "#engine/prefab";
import { dialog, emptyList, figure, heroFace, several, topTabs } from "#uikit/pieces";

/** Somebody with what was mixed for them. */
const guest = box(
  { w: 200, h: 214 },
  { who: figure(), _drink: sprite("tex/kitchen/drink", { right: 4, bottom: -4, w: 66, h: 66 }) },
);

export default dialog(
  "unionScene",
  "",
  {
    tabs: topTabs(["zy_1", "zy_2", "zy_3", "zy_4"]),
    heroes: list(
      { w: "fill", h: 500, columns: 4, gap: 12, pad: 16 },
      box(
        { w: 138, h: 152 },
        {
          face: heroFace({ top: 0 }),
          name: label("", "tiny", { left: 0, right: 0, bottom: 4, fit: "shrink" }),
          tick: sprite("tex/ui/mark/tick", { right: 4, top: -6, w: 44, h: 44 }),
        },
      ),
    ),
    nobody: emptyList("dressing"),
  },
  { stall: "tex/ui/host/stage", goods: { guests: several({ bottom: 28, gap: -44 }, guest) } },
);
