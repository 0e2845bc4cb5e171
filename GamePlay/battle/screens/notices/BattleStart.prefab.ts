/*
 * Lays out the two notices of the main line, the sign that names a stage and the strip on which
 * somebody enters, under one root that stays hidden until a clip plays.
 */
import { box, col, label, prefab, sprite } from "#engine/prefab";
import { bannerClip, entranceClip } from "./clips";

/**
 * The clips find their targets by the names used here, such as strip, figure and words, so a node
 * and its track must be renamed together.
 */
export default prefab(
  "mainView",
  { w: "fill", h: "fill", hidden: true, clips: { banner: bannerClip, entrance: entranceClip } },
  {
    normal: box(
      { pic: "tex/ui/panel/sign", w: 420, h: 150, top: 230 },
      {
        _lines: col(
          { gap: 2, y: 4 },
          {
            stageNum: label("", "title", { w: 370, fit: "shrink" }),
            place: label("", "scene", { w: 370, fit: "shrink" }),
          },
        ),
      },
    ),
    // Between the shop and the guide's words over the buttons: who comes is seen above it.
    entrance: box(
      { w: "fill", h: 240, bottom: 480, hidden: true },
      {
        strip: box({ pic: "tex/ui/pill/red", left: -40, right: -40, bottom: 0, h: 150 }, {}),
        figure: sprite("", { w: 246, h: 238, left: 40, bottom: 8 }),
        words: col(
          { right: 24, bottom: 18, gap: 6, w: 360 },
          {
            news: label("", "scene", { w: 360, fit: "shrink" }),
            who: label("", "cooldown", { w: 360, fit: "shrink" }),
          },
        ),
      },
    ),
  },
);
