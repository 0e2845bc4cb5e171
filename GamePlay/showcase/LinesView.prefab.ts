/*
 * Lays out a figure on its stage, a column of visits, a strip of rewards and a foot with two
 * buttons. The `cardRow` is only a pattern: `several` repeats it for the visits that the view
 * passes.
 */
import { box, col, label, prefab, scroll, sprite } from "#engine/prefab";
import { button, cardRow, figure, foot, heroFace, rewardStrip, several } from "#uikit/pieces";

/**
 * Name and face start blank in the pattern, so the view must fill both for each visit.
 */
export default prefab(
  "showcase",
  { w: "fill", h: "fill" },
  {
    _ground: sprite("tex/ui/panel/ground", { w: "fill", h: "fill", tiled: true }),
    _scroll: scroll(
      { left: 0, right: 0, top: 36, bottom: 48, pad: 36, gap: 20, dir: "col" },
      {
        _stage: box({ w: "fill", h: 420 }, { who: figure() }),
        visits: several(
          { dir: "col", w: "fill", gap: 12 },
          cardRow(
            { h: 156 },
            {
              face: heroFace(),
              _about: col(
                { w: "fill", align: "start" },
                { name: label("", "heading"), gifts: rewardStrip({ size: 64, most: 4.4 }) },
              ),
              go: button("前往", { size: "S", w: 130 }),
            },
          ),
        ),
        rewards: rewardStrip(),
        _foot: foot({ _no: button("下次再说", { color: "second" }), _yes: button("就这么办") }),
      },
    ),
  },
);
