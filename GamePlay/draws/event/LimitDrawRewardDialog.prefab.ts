/*
 * Adds two goal cards, for the star and for the next box, to the shared receipt screen. The parts
 * of a card take their names from it: "star" gives starIcon, starText and starBar, which the
 * dialog fills.
 */
import { box, label, row, sprite } from "#engine/prefab";
import { named, textBar } from "#uikit/pieces";
import { receiptScreen } from "#uikit/popups/rewards/receiptScreen";

/** What this has brought one closer to. */
const goal = <N extends string>(name: N) =>
  named(
    name,
    box(
      { pic: "tex/ui/panel/card", w: 336, h: 112 },
      {
        ...named(`${name}Icon`, sprite("", { left: 14, w: 76, h: 76 })),
        ...named(`${name}Text`, label("", "side", { left: 100, right: 14, top: 16, align: "left", fit: "shrink" })),
        ...named(`${name}Bar`, textBar({ left: 100, w: 220, bottom: 22, size: "L" })),
      },
    ),
  );

export default receiptScreen(
  { _goals: row({ w: "fill", h: 128, gap: 12 }, { ...goal("star"), ...goal("box") }) },
  0.75,
);
