import { box, col, label, prefab, row, sprite } from "#engine/prefab";
import { bannerClip, bossClip } from "./clips";

export default prefab(
  "mainView",
  { w: "fill", h: "fill", hidden: true, clips: { banner: bannerClip, boss: bossClip } },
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
    boss: box(
      { w: "fill", h: 240, y: 300, hidden: true },
      {
        strip: box({ pic: "tex/ui/pill/red", left: -40, right: -40, h: 150 }, {}),
        words: row(
          { gap: 24 },
          { skull: sprite("tex/ui/icon/skull", { w: 130, h: 130 }), warning: label("首领来了！", "cooldown") },
        ),
      },
    ),
  },
);
