import { coinShape } from "../../pieces/marks";
import { P } from "../palette";
import { at, shape } from "../shapes";
import { cartOf } from "./cart";

const coin = (x: number, y: number, turn: number) => at(x, y, turn, coinShape(17));
const gem = at(2, -146, 8, shape("M-16,-8L-8,-18H8L16,-8L0,14Z", "#5FD0FF", { line: 5, dark: [3, 2] }));

/** It ran away with the till, and is proud of it. */
export const goldCart = cartOf({
  metal: "#FFD75E",
  grid: "#D98A0B",
  trim: P.purple,
  load: coin(-34, -124, -12) + coin(34, -126, 14) + gem + coin(-15, -132, 0) + coin(17, -130, 20) + coin(0, -120, 8),
});
