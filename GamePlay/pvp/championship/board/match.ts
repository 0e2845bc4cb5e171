// Over the crowd, while a match is on: which round it is, and how long until the next step.
import { box, label, row } from "#engine/prefab";
import { sign } from "#uikit/pieces";
import { CLOCK } from "./heights";
import { tomato } from "./parts";

export const roundSign = () => ({
  _sign: sign("", { top: -14, scale: 0.92 }),
  _round: box(
    { pic: "tex/ui/pill/tip", top: 64, h: 42 },
    { _pad: row({ pad: 20 }, { stage: label("", "tinyLight", { fit: "shrink" }) }) },
  ),
  clock: tomato({ top: CLOCK }),
});
