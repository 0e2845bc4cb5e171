import { box, label, list, row } from "#engine/prefab";
import { dialog, emptyList, figure, victory } from "#uikit/pieces";

export default dialog(
  "tower",
  "谁上去过",
  {
    window: box(
      { w: "fill", h: 440 },
      { players: list({ w: "fill", h: "fill", gap: 12 }, victory()), none: emptyList("ring") },
    ),
  },
  {
    // The floor that waits for the player: whoever works there, and whoever got past.
    stall: "tex/tower/room/lit",
    h: 286,
    goods: {
      first: figure({ left: 150, bottom: 34, w: 190, h: 170 }),
      tenant: figure({ right: 70, bottom: 34, w: 210, h: 180 }),
      _sign: row({ pic: "tex/ui/pill/night", bottom: -12, h: 44, pad: 20 }, { about: label("", "light") }),
    },
  },
);
