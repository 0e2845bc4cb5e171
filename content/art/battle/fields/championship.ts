// The championship: a stage between two stands, whose fans jump in turn.
import { at, box, flat, INK, oval, rad, shape, starPath, stroke } from "../../characters/shapes";
import { onRoad, shadow, standing } from "../scenery";
import { angle, lined } from "../street";
import { disc, type Field } from "./parts";

const head = (colour: string, i: number, cheers: boolean) =>
  (cheers ? stroke("M-30,8L-44,-26M30,8L44,-26", 15) + stroke("M-30,8L-44,-26M30,8L44,-26", 7, colour) : "") +
  shape("M-30,40V0Q-28,-30 0,-30Q28,-30 30,0V40Z", colour, { line: 5, dark: [5, 3] }) +
  [-10, 10].map((x) => flat(oval(x, -4, 8, 9), "#FFFFFF") + disc(x, i % 3 ? -2 : -7, 4, INK)).join("");

/** Seats a block of a stand has along the way and away from it, and how far they are apart. */
const [LONG, DEEP, SEAT, ROW] = [2, 5, 78, 74];
/** Half a block's middle lies on 0, 0, at its edge towards the stage. */
const stand = (side: 1 | -1, colours: readonly string[]) =>
  [0, 1, 2, 3].map((moment) => () => {
    const [sin, cos] = [Math.sin(rad(angle)), Math.cos(rad(angle))];
    const seats = Array.from({ length: LONG * DEEP }, (_, i) => {
      const [along, row] = [i % LONG, Math.floor(i / LONG)];
      const [u, v] = [side * (20 + row * ROW), (along - 0.5 + (row % 2) / 2) * SEAT];
      return { i, x: u * cos - v * sin, y: u * sin + v * cos };
    });
    return seats
      .sort((a, b) => a.y - b.y)
      .map(({ i, x, y }) => {
        const jumps = i % 4 === moment;
        return at(x, y - (jumps ? 16 : 0), 0, head(colours[i % colours.length]!, i, jumps));
      })
      .join("");
  });
const footlight = () =>
  shadow(20) +
  shape("M-20,0V-14Q-18,-34 0,-34Q18,-34 20,-14V0Z", "#54465A", { line: 5, plain: true }) +
  flat(oval(0, -16, 11), "#FFF3A8") +
  disc(0, -16, 26, "#FFF3A8", 0.25);
const confetti = () =>
  Array.from({ length: 9 }, (_, i) => {
    const colour = ["#F0433A", "#FFC629", "#5CC84B", "#5AA9F2", "#A45DE0"][i % 5]!;
    const bit = shape(box(-8, -5, 16, 11, 2), colour, { line: 3, plain: true });
    return at(((i * 197) % 500) - 250, ((i * 131) % 300) - 150, (i * 53) % 180, bit);
  }).join("");

export const championship: Field = {
  floor: { slab: "#4F3B72", joint: "#4F3B72", light: "#544078", dark: "#4A376C" },
  lane: lined("#E7DFF1", [16, "#FFC629"], [10, "#FFF3C4"]),
  things: {
    fansRed: stand(-1, ["#E0776C", "#C9605E", "#F0978A"]),
    fansBlue: stand(1, ["#6FA8EC", "#558DD6", "#93C0F6"]),
    footlight: [footlight],
    star: [() => onRoad(flat(starPath(0, 0, 190, 5, 0.5), "#D9CEE9"))],
    confetti: [confetti],
    camera: [() => standing("movie-camera", 120)],
    trophy: [() => standing("trophy", 104)],
  },
  edge: ["fansRed", "fansBlue", 156, 0],
  corners: ["footlight", "footlight"],
};
