/*
 * Draws a claw machine that is a king, and also exports his crown for other bosses to wear. Each
 * call to draw turns the pose numbers and the viewing side into positions, then joins the parts
 * into one string; what stands later in that string is painted over what stands earlier. Front,
 * side and back share one cabinet. The side view squeezes window and face in beside a wall, while
 * the back view swaps them for a rear panel and puts the arms behind the cabinet. Up is negative
 * y.
 */
import { type Creature, goggle, maw } from "../creature";
import { P } from "../palette";
import { at, box, flat, INK, limb, oval, shape, stroke } from "../shapes";

const pink = "#FF6FA5";
const plum = "#B83A78";
const plush = (x: number, y: number, colour: string, turn = 0) =>
  at(
    x,
    y,
    turn,
    shape(oval(-13, -20, 8), colour, { line: 4 }) +
      shape(oval(13, -20, 8), colour, { line: 4 }) +
      shape(oval(0, 0, 24, 22), colour) +
      flat(oval(-7, -2, 3, 4), INK) +
      flat(oval(9, -2, 3, 4), INK) +
      stroke("M-3,7Q1,11 5,7", 3),
  );
const toys = [P.yellow, "#C79BF2", "#9AD86B"];
/** A gripper; it opens to strike. */
const gripper = (x: number, y: number, turn: number, open: number) => {
  // With open at 0 the finger tips lie at x -12 and 14; at 1 they spread to -26 and 28. The path
  // is stroked twice, 15 wide and then 7 wide in grey, which leaves an edge of 4 on both sides.
  const d = `M-6,0Q${-28 - open * 8},-18 ${-12 - open * 14},-42M6,0Q${30 + open * 8},-18 ${14 + open * 14},-42`;
  return at(x, y, turn, stroke(d, 15) + stroke(d, 7, P.grey) + shape(oval(0, 0, 15, 12), P.red));
};
const shoe = (x: number, lift: number) =>
  at(x, -lift, 0, shape("M-22,-18H22Q32,2 20,4H-20Q-30,2 -22,-18Z", P.yellow, { dark: [4, 4] }));
/**
 * One gem for each crown point, from left to right. The crown looks them up by index, so a new
 * point needs a new gem here.
 */
const gems = [P.red, P.blue, P.green, P.red];
/** Of all kings: it sits at -262. */
export const crown =
  shape("M-82,-262L-96,-318L-56,-292L-28,-334L2,-294L34,-334L58,-292L96,-318L82,-262Q0,-276 -82,-262Z", P.yellow, {
    dark: [8, 5],
    inside: flat("M-100,-276H100V-250H-100Z", "#F29A1F"),
  }) +
  [-96, -28, 34, 96]
    .map((x, i) => shape(oval(x, i % 3 ? -337 : -320, 8), gems[i]!, { line: 5, dark: [2, 2] }))
    .join("");

/** The king of the claw machines. Nobody has ever won anything from him. */
export const claw: Creature = {
  shadow: 104,
  draw: (a, side) => {
    const back = side === "back";
    // Seen from the side, its left wall takes up some of the width.
    const wall = side === "side" ? 62 : 0;
    const [left, right] = [-100, 100];
    // The side view moves this edge from -100 to -38, which makes w 138, middle 31 and k 0.69. In
    // the other views they are 200, 0 and 1.
    const x0 = left + wall;
    const middle = (x0 + right) / 2;
    const k = (right - x0) / 200;
    const w = right - x0;
    // The sign of a.strike splits into two phases, so at least one of strike and wound is zero.
    const strike = Math.max(0, a.strike);
    const wound = Math.max(0, -a.strike);
    const step = a.stride * 9;
    // The cabinet keeps its full width from each side. The wall is painted inside it, starting at
    // -110 so that no pink strip is left at the edge.
    const cabinet = shape(box(left, -262, 200, 250, 18), pink, {
      dark: [12, 8],
      inside: wall
        ? flat(`M-110,-270H${x0}V0H-110Z`, plum) +
          stroke(`M${left + 16},-200V-150M${left + 30},-200V-150M${left + 44},-200V-150`, 5, "#8C2A5C")
        : "",
    });
    const hang = middle + a.stride * 12;
    const window = shape(box(x0 + w * 0.14, -236, w * 0.72, 116, 12), "#BDEBFA", {
      plain: true,
      inside:
        flat("M-110,-236H110V-214H-110Z", "#5FA9C9") +
        toys.map((c, i) => plush(x0 + w * (0.24 + i * 0.26), -134 + (i % 2) * 4, c, (i - 1) * 11)).join("") +
        stroke(`M${hang},-236V-200`, 11) +
        stroke(`M${hang},-236V-200`, 5, P.steel) +
        at(hang, -198, 180, gripper(0, 0, 0, a.open), 0.8) +
        flat(`M${x0},-120L${x0 + 70 * k},-236H${x0 + 100 * k}L${x0 + 30 * k},-120Z`, "#FFF", 0.45),
    });
    // Spacing shrinks with k, but this eye size just with its square root: about 20 instead of 24
    // from the side, so the eyes stay readable.
    const eye = (s: number) =>
      goggle(middle + s * 34 * k, -92, 24 * Math.sqrt(k), 24, {
        lid: pink,
        tilt: -s * 15,
        look: [wall ? 6 : 2, 5],
        cover: 0.26,
        mood: a.mood,
      });
    const face =
      eye(-1) +
      eye(1) +
      stroke(`M${middle},-74V-88`, 10) +
      stroke(`M${middle},-74V-88`, 4, P.steel) +
      shape(oval(middle, -94, 10), P.red, { line: 5, dark: [2, 2] }) +
      maw(middle - 58 * k, middle + 58 * k, -46, 30, a.open, 7);
    const rear =
      shape(box(-66, -230, 132, 96, 12), plum, {
        plain: true,
        inside: stroke("M-50,-208H50M-50,-190H50M-50,-172H50M-50,-154H50", 6, "#8C2A5C"),
      }) +
      shape(box(-40, -104, 80, 46, 8), P.cream, {
        line: 5,
        plain: true,
        inside: stroke("M-28,-88H28M-28,-74H10", 5, "#9B8B76"),
      }) +
      stroke("M60,-40Q110,-30 96,0", 12) +
      stroke("M60,-40Q110,-30 96,0", 5, P.black);
    // Seen from behind, the arms change sides, so the same arm still strikes.
    const s = back ? -1 : 1;
    const hitX = s * (146 + strike * 26);
    // The hand rests at -190, rises to -230 when fully wound up and comes down to -114 at full
    // strike.
    const hitY = -190 - wound * 40 + strike * 76;
    const striking =
      limb(
        [
          [s * 96, -150],
          [s * 146, -140 - wound * 10],
          [hitX, hitY],
        ],
        20,
        P.steel,
      ) + gripper(hitX, hitY - 4, s * strike * 96, wound + strike * 0.4);
    const holding =
      limb(
        [
          [s * -92, -150],
          [s * -142, -150],
          [s * -136, -96],
        ],
        20,
        P.steel,
      ) +
      at(0, 0, 0, plush(s * -134, -48, "#FFB36B", 6 + a.stride * 8)) +
      gripper(s * -135, -90, 180, 0.5);
    // A positive step lifts the left shoe and a negative one the right; Math.max keeps the other
    // on the ground.
    const feet = shoe(-48, Math.max(0, step)) + shoe(54, Math.max(0, -step));
    return at(
      0,
      0,
      a.lean * 0.6,
      feet +
        (back ? striking + holding : "") +
        cabinet +
        (back ? rear : window + face) +
        crown +
        (back ? "" : striking + holding),
    );
  },
};
