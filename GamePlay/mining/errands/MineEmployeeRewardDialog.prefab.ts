import { box, col, label, row, sprite } from "#engine/prefab";
import { button, cardRow, dialog, foot, heroFace, plusButton, rewardStrip, several } from "#uikit/pieces";

const place = box(
  { pic: "tex/ui/panel/inset", w: 136, h: 136 },
  { empty: plusButton(), hero: heroFace({ w: 112, h: 112 }) },
);

export default dialog("mineDig", "", {
  _task: cardRow(
    {},
    {
      who: sprite("", { w: 150, h: 146 }),
      _about: col(
        { w: "fill", gap: 6, align: "start" },
        { des: label("", "body", { w: "fill", align: "left" }), awards: rewardStrip({ size: 84, most: 3 }) },
      ),
    },
  ),
  _facts: row(
    { w: "fill", gap: 14 },
    {
      _clock: sprite("tex/ui/icon/clock", { w: 34, h: 34 }),
      time: label("", "sideValue"),
      _double: label("MINER_MAIN_19", "side"),
      rate: label("", "gain"),
    },
  ),
  _ask: row({ gap: 10 }, { camp: sprite("", { w: 44, h: 44 }), _who: label("MINER_MAIN_18", "body") }),
  places: several({ w: "fill", gap: 24 }, place),
  _foot: foot({ pick: button("自动挑选", { color: "second" }), send: button("派人") }),
});
