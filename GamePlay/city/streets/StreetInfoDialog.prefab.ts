import { box, label, row, sprite } from "#engine/prefab";
import { dialog, itemCell } from "#uikit/pieces";
import { plot } from "../parts";

export default dialog(
  "cityBuild",
  "",
  {
    about: label("", "body", { w: 560 }),
    _makes: row({ gap: 16 }, { _word: label("这里会产出", "side"), product: itemCell({ w: 88, h: 88 }) }),
    condition: box(
      { pic: "tex/ui/pill/yellow", h: 56 },
      {
        _line: row(
          { pad: 22, h: 56, gap: 10 },
          { heart: sprite("tex/ui/icon/fans", { w: 42, h: 42 }), why: label("", "body") },
        ),
      },
    ),
  },
  plot(),
);
