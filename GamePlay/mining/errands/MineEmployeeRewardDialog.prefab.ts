/*
 * Lays out the dialog for sending heroes on an errand: rewards, duration, chance of double, places
 * for the party and two buttons at the foot. Title, texts and pictures left empty here are filled
 * in by the dialog's code.
 */
import { box, label, row, sprite } from "#engine/prefab";
import { bubble, button, dialog, figure, foot, heroFace, plusButton, rewardStrip, several } from "#uikit/pieces";

/**
 * Both children share one square; the dialog shows the plus while the place is free and the face
 * once somebody is chosen.
 */
const place = box(
  { pic: "tex/ui/panel/inset", w: 136, h: 136 },
  { empty: plusButton(), hero: heroFace({ w: 112, h: 112 }) },
);

export default dialog(
  "mineDig",
  "",
  {
    awards: rewardStrip({ size: 96, most: 3 }),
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
  },
  {
    stall: "tex/ui/host/stage",
    goods: {
      // Whoever needs a hand tells why.
      who: figure({ left: 24, w: 210, bottom: 26, h: 200 }),
      _says: bubble(
        { left: 236, right: 24, top: 62, h: 126, tail: "down", tailAt: 20 },
        { des: label("", "body", { left: 20, right: 20, align: "left" }) },
      ),
    },
  },
);
