import { box, label, mask, prefab, row, sprite } from "#engine/prefab";

export default prefab(
  "mainView",
  { w: "fill", h: "fill" },
  {
    closeNode: box({ w: "fill", h: "fill" }, {}),
    _strip: box(
      { pic: "tex/ui/pill/red", left: -11, right: -11, h: 480 },
      { street: mask({ left: 11, right: 11, top: 8, bottom: 8 }, { wave: box({ w: 0, h: 0 }, {}) }) },
    ),
    // Around the street: nothing covers who is coming.
    _skull: sprite("tex/ui/icon/skull", { w: 170, h: 170, y: 346 }),
    _title: row({ pic: "tex/ui/pill/night", h: 84, pad: 40, y: 240 }, { _word: label("敌潮来袭！", "title") }),
    _way: row({ pic: "tex/ui/pill/tip", h: 56, pad: 26, y: -252 }, { lb: label("", "tip") }),
  },
);
