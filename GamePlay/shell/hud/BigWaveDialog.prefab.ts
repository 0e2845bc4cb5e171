import { box, col, label, prefab, sprite } from "#engine/prefab";

export default prefab(
  "mainView",
  { w: "fill", h: "fill" },
  {
    closeNode: box({ w: "fill", h: "fill" }, {}),
    _strip: sprite("tex/ui/panel/shade", { w: "fill", h: 360, tint: 0xff3b30, opacity: 190 }),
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
