import { box, col, label, prefab, sprite } from "#engine/prefab";

export default prefab(
  "mainView",
  { w: "fill", h: "fill" },
  {
    closeNode: box({ w: "fill", h: "fill" }, {}),
    _strip: box({ pic: "tex/ui/pill/red", left: -11, right: -11, h: 360 }, {}),
    _words: col(
      { w: "fill", gap: 18 },
      {
        _skull: sprite("tex/ui/icon/skull", { w: 150, h: 150 }),
        _title: label("敌潮来袭！", "title"),
        lb: label("", "tip"),
      },
    ),
  },
);
