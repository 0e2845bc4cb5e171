// The float on which the main gun stands, as it grows with the lord.
import { stall } from "../battle/bunkers";
import type { Pictures } from "../pictures";

export default {
  "tex/scene/stall1": () => stall(1),
  "tex/scene/stall2": () => stall(2),
  "tex/scene/stall3": () => stall(3),
} satisfies Pictures;
