import { box, holder, label, prefab } from "#engine/prefab";
import { closeButton, emptyList, named, roof, several, sign, skillButton, skillIcon } from "#uikit/pieces";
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
      { w: 682, h: 1000 },
      {
        // They stand on the awning and look on.
        left: wonder({ left: 24, top: -130, w: 136, h: 140 }),
        right: wonder({ right: 84, top: -130, w: 136, h: 140 }),
        _paper: box({ pic: "tex/ui/panel/panel", left: 0, right: 0, top: 10, bottom: 0 }, {}),
        _here: label("[装备秘技]", "heading", { top: 92, w: 600, fit: "shrink" }),
        places: several({ top: 140, gap: GAP }, place),
        _all: box(
          { pic: "tex/ui/panel/inset", left: 26, right: 26, top: 312, bottom: 92 },
          {
            _title: label("[拥有秘技]", "heading", { top: 18, w: 560, fit: "shrink" }),
            owned: several({ top: 68, columns: 4, gap: 6 }, box({ w: 146, h: 166 }, { icon: skillIcon() })),
            none: emptyList({ left: 0, right: 0, top: 0, bottom: 0 }),
          },
        ),
        _hint: label("拖动秘技图标可以装备或者更换秘技", "side", { bottom: 34, w: 620, fit: "shrink" }),
        _roof: roof(15, { top: 0 }),
        _sign: sign("藏品秘技配置", { top: -26 }),
        close: closeButton({ right: -8, top: -22 }),
      },
    ),
    drag: holder({ w: 112, h: 112 }),
  },
);
