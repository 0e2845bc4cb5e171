import { box, label, list, sprite } from "#engine/prefab";
import { dialog, emptyList, heroFace, topTabs } from "#uikit/pieces";

export default dialog("unionScene", "", {
  tabs: topTabs(["zy_1", "zy_2", "zy_3", "zy_4"]),
  _people: box(
    { w: "fill", h: 500 },
    {
      heroes: list(
        { w: "fill", h: "fill", columns: 4, gap: 12, pad: 16 },
        box(
          { w: 138, h: 152 },
          {
            face: heroFace({ top: 0 }),
            name: label("", "tiny", { left: 0, right: 0, bottom: 4, fit: "shrink" }),
            tick: sprite("tex/ui/mark/tick", { right: 4, top: -6, w: 44, h: 44 }),
          },
        ),
      ),
      nobody: emptyList({ who: "student" }),
    },
  ),
});
