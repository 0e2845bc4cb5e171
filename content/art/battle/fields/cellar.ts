// The inspection: a cellar without any mice. One of them has signed for it.
import { at, flat, oval, shape, stroke } from "../../characters/shapes";
import { emoji } from "../../symbols";
import { shadow, standing } from "../scenery";
import { block, disc, words } from "./parts";
import { bricks, pool, room, skirting, tiles } from "./rooms";

/**
 * The sides bend towards 52 but reach only 44, halfway between 36 and 52. The lid follows the body
 * and hides its straight upper edge.
 */
const barrel =
  shadow(48) +
  shape("M-36,-84Q-52,-42 -36,0H36Q52,-42 36,-84Z", "#B97A3E", {
    dark: [7, 4],
    inside: flat("M-60,-68H60V-58H-60ZM-60,-26H60V-16H-60Z", "#6F7B8E"),
  }) +
  shape(oval(0, -84, 36, 10), "#D9A05B", { line: 5, plain: true });
const jams = ["#F0584C", "#FFC629", "#7CCB4A", "#A45DE0", "#FF9A3C"];
/**
 * The lid overlaps the glass by 2, so no gap opens between them.
 */
const jar = (colour: string) => block(-15, -40, 30, 40, colour) + block(-12, -50, 24, 12, "#FFF4DC", 3);
/**
 * Steps of 3 through five colours give 0, 3, 1, 4, 2: each once, and not in the order of the list.
 * The jars stand on y = 0, the upper edge of the board.
 */
const shelf =
  Array.from({ length: 5 }, (_, i) => at(24 + i * 40, 0, 0, jar(jams[(i * 3) % 5]!))).join("") +
  block(0, 0, 210, 16, "#A9682F", 4);
/**
 * The origin is close to the glass, not at the ceiling: hung at y = 276, the cord starts at 26.
 * The glow goes below the glass.
 */
const bulb =
  stroke("M0,-250V-30", 5) +
  shape("M-15,-34H15V-14H-15Z", "#6F7B8E", { line: 5, plain: true }) +
  disc(0, 4, 46, "#FFE9A8", 0.4) +
  shape(oval(0, 4, 22), "#FFE483", { line: 5, plain: true });
const hole = shape("M-34,0V-24Q-32,-54 0,-54Q32,-54 34,-24V0Z", "#3F2C3E", {
  line: 5,
  plain: true,
  inside: [-11, 11].map((x) => flat(oval(x, -22, 8, 9), "#FFFFFF") + disc(x + 2, -21, 4, "#3B2416")).join(""),
});
/**
 * The words are inside the tilted group, so they lean by 4 degrees together with the sheet.
 */
const report = () =>
  at(
    0,
    0,
    4,
    block(-74, -34, 148, 68, "#FFFFFF", 3) +
      at(0, -13, 0, words("老鼠：0只", 22, 130)) +
      at(0, 15, 0, words("检查员：鼠某", 17, 130, "#7A5A3E")),
  );
/**
 * Starts left of the room and leaves through the top. It is stroked 30 and then 20 wide, which
 * leaves a rim of 5; the light line in cellar is a copy moved 6 up and 6 left, so a new course
 * means changing both.
 */
const pipe = "M-100,92H560V-10";

/**
 * The pool of light comes before the hole and the report, so it does not tint them. What stands on
 * the floor is listed by its y, which lets the barrel at 556 cover part of the one at 520.
 */
export const cellar = () =>
  room(
    tiles("#DCEBD8", "#C6DEC9", "#B4CFB9") +
      bricks("#A7877F", "#957369") +
      skirting("#7C5A52") +
      stroke(pipe, 30) +
      stroke(pipe, 20, "#5FA88A") +
      stroke("M-100,86H554V-10", 5, "#9AD4BC") +
      at(24, 266, 0, shelf) +
      at(488, 266, 0, shelf) +
      at(360, 276, 0, bulb) +
      pool(360, 470, 300, "#FFFBE0", 0.6) +
      at(92, 364, 0, hole) +
      at(226, 322, 0, report()) +
      at(662, 480, 0, standing("cheese-wedge", 84)) +
      at(60, 520, 0, barrel) +
      at(588, 520, 0, standing("mouse-trap", 92)) +
      at(130, 556, 0, barrel, 0.9) +
      at(672, 690, 0, shadow(44) + at(0, -55, 0, emoji("broom", 120, 4))) +
      at(662, 1480, 0, barrel) +
      at(70, 1500, 0, standing("cheese-wedge", 84)),
  );
