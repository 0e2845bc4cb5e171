import type { Picture } from "#content/pictures.gen";
import { box, label, prefab, row, sprite } from "#engine/prefab";
import { battleField } from "../battle/screens/parts";

const plate = () => sprite("tex/ui/host/plate", { w: 128, h: 60, y: -30 });
const sample = (pic: Picture) => sprite(pic, { w: 92, h: 92, y: 10 });

export default prefab(
  "demo",
  { w: "fill", h: "fill" },
  {
    field: battleField(),
    _over: box(
      { w: "fill", h: "fill", safe: true },
      {
        _sign: row(
          { pic: "tex/ui/panel/sign", top: 20, h: 92, gap: 18, pad: 40 },
          { _word: label("试玩版", "title"), stage: label("", "title") },
        ),
      },
    ),
    _stall: box(
      { pic: "tex/ui/panel/sign", w: "fill", h: 110, bottom: 0 },
      {
        // A free sample for each battle.
        _tray: row(
          { y: 110, gap: 20 },
          {
            _first: box({ w: 130, h: 120 }, { _plate: plate(), sample1: sample("tex/ui/item/cookie") }),
            _second: box({ w: 130, h: 120 }, { _plate: plate(), sample2: sample("tex/ui/item/icecream") }),
            _third: box({ w: 130, h: 120 }, { _plate: plate(), sample3: sample("tex/ui/item/burger") }),
          },
        ),
        _free: label("免费试吃", "title", { y: 2 }),
      },
    ),
  },
);
