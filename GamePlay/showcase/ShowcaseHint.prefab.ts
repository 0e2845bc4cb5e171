import { col, label, prefab } from "#engine/prefab";

export default prefab(
  "showcase",
  { pic: "tex/ui/panel/bubble" },
  { _lines: col({ w: 300, pad: 24, gap: 8 }, { name: label("", "heading"), count: label("", "side") }) },
);
