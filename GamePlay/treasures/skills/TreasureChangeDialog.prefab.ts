import { box, holder, label, prefab } from "#engine/prefab";
import { closeButton, emptyList, named, several, sign, skillButton, skillIcon } from "#uikit/pieces";
import { wonder } from "../parts";

const [SIDE, GAP] = [136, 18];
const place = box(
  { w: SIDE, h: 150 },
  {
    ...named("slot", skillButton({ top: 0, w: 112, h: 112 })),
    word: label("", "tiny", { bottom: 0, w: SIDE, fit: "shrink" }),
  },
);

export default prefab(
  "treasure",
  { w: "fill", h: "fill", safe: true },
  {
    panel: box(
      { pic: "tex/ui/panel/panel", w: 690, h: 1000 },
      {
        left: wonder({ left: 30, top: -118, w: 124, h: 124 }),
        right: wonder({ right: 84, top: -118, w: 124, h: 124 }),
        _sign: sign("藏品秘技配置", { top: -30 }),
        close: closeButton({ right: -6, top: -20 }),
        _here: label("[装备秘技]", "heading", { top: 76, w: 600, fit: "shrink" }),
        places: several({ top: 124, gap: GAP }, place),
        _all: label("[拥有秘技]", "heading", { top: 300, w: 600, fit: "shrink" }),
        owned: several({ top: 352, columns: 4, gap: GAP }, box({ w: SIDE + 8, h: 166 }, { icon: skillIcon() })),
        none: emptyList({ left: 30, right: 30, top: 352, bottom: 110 }),
        _hint: label("拖动秘技图标可以装备或者更换秘技", "side", { bottom: 40, w: 620, fit: "shrink" }),
      },
    ),
    drag: holder({ w: 112, h: 112 }),
  },
);
