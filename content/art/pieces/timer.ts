// A kitchen timer.
import { box, flat, INK, oval, shape, stroke } from "../characters/shapes";

/**
 * Two short strokes on each side, mirrored. The timer draws them twice, 12 wide and then 5 wide in
 * yellow, which leaves 3.5 of the first as an outline.
 */
const ringing = "M-78,-44l-16,-12M-90,-14l-20,-2M78,-44l16,-12M90,-14l20,-2";
/**
 * Starts at -50 while the tomato's top is at -56, so no gap opens.
 */
const stalk = "M0,-50Q-26,-44 -42,-60Q-22,-72 -8,-66Q-6,-84 6,-90L14,-84Q6,-76 8,-66Q26,-72 44,-58Q26,-44 0,-50Z";
/** A tomato around 0, 0, with room for 128 x 64 of time. */
export const timer = (rings = false): string =>
  (rings ? stroke(ringing, 12) + stroke(ringing, 5, "#FFE483") : "") +
  flat(oval(0, 66, 66, 10), INK, 0.2) +
  shape("M0,-56C50,-72 84,-34 80,6C76,46 40,66 0,66C-40,66 -76,46 -80,6C-84,-34 -50,-72 0,-56Z", "#F0433A", {
    dark: [9, 9],
    light: [5, 5],
  }) +
  shape(stalk, "#5CC84B", { line: 5, dark: [3, 3] }) +
  flat(oval(-50, -22, 10, 16), "#FFFFFF", 0.45) +
  shape(box(-64, -22, 128, 64, 18), "#FFFDF5", { line: 5, plain: true });
