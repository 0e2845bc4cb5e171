// Applications at the job fair: they lie face down, and the best one opens like a door.
import { drawPerson, yaws } from "../characters/draw";
import { magician } from "../characters/heroes/magician";
import { at, box, flat, INK, oval, shape, stroke } from "../characters/shapes";
import { corn } from "../chests/popcorn";
import { rays } from "../pieces/cells";
import { clip, type Drawing } from "../svg";

const [W, H] = [208, 288];
const [RED, SHADE, CREAM] = ["#F0433A", "#D93630", "#FFF4DC"];

/** The back of a card, 100 x 140 around 0, 0. */
const back =
  flat(box(-50, -70, 100, 140, 12), CREAM) +
  flat(box(-42, -62, 84, 124, 7), RED) +
  flat("M-42,3L42,-28V62H-42Z", SHADE) +
  stroke("M-15,-22C-15,-46 19,-46 19,-22C19,-6 1,-8 1,10", 13, CREAM) +
  corn(1, 33, 0.5);
export const card = (): Drawing => ({
  svg: at(112, 152, 0, stroke(box(-50, -70, 100, 140, 12), 6) + back, 2.06),
  w: 224,
  h: 304,
});

/** Everybody looks alike against the light: who stands there stays a surprise. */
const against = (svg: string, colour: string) =>
  svg.replace(/(fill|stroke)="#[0-9A-Fa-f]{3,6}"/g, `$1="${colour}"`).replace(/(fill|stroke)-opacity="[^"]*"/g, "");
const { farTool: _far, tool: _tool, ...doorman } = magician;
const figure = () =>
  drawPerson(
    { ...doorman, holdsNear: false },
    { pose: { head: 5, lean: 4, near: [-4, 10], far: [4, -4] }, mood: { mouth: "none" } },
    yaws.stand,
    false,
    true,
  );
const wink = (light: string, dark: string) =>
  flat(oval(-15, 0, 12, 17), light) +
  flat(oval(-13, 4, 6.5, 10), dark) +
  flat(oval(-15, -1, 2.6, 3.4), light) +
  stroke("M22,4Q34,-12 46,4", 7, light) +
  flat(
    "M12,34Q2,24 -10,32Q-26,42 -36,26Q-34,54 -12,50Q2,48 12,40Q24,48 38,50Q58,52 62,26Q52,42 36,32Q24,24 12,34Z",
    light,
  ) +
  flat("M-62,-56Q2,-38 66,-56V-46Q2,-28 -62,-46Z", light);

export interface Light {
  /** From the brightest to the wall behind, and who stands before it. */
  bright: string;
  beam: string;
  wall: string;
  person: string;
}
/** Light falls out of the open door. */
export const door = ({ bright, beam, wall, person }: Light): Drawing => {
  const frame = box(-W / 2, -H / 2, W, H, 18);
  const inside =
    flat(frame, wall) +
    at(30, -20, 0, rays(0, 0, 300, beam, { count: 12 })) +
    flat(oval(34, -24, 92, 108), bright) +
    at(30, 236, 0, against(figure(), person), 1.6) +
    at(32, -3, 5, wink(bright, INK), 0.86);
  return {
    svg: at(130, 170, 0, stroke(frame, 40, bright) + stroke(frame, 12) + clip(`<path d="${frame}"/>`, inside)),
    w: 260,
    h: 340,
  };
};

/** The door itself, pushed open by a white glove; its hinge is on the left. */
export const leaf = (): Drawing => {
  const edge = "M0,-144L64,-108Q72,-104 72,-94V112Q72,122 64,125L0,144Z";
  const glove = [0, 1, 2, 3]
    .map((i) => shape(box(60, 20 + i * 15, 34, 17, 8), "#FFF9EA", { line: 4.5, dark: [2, 2] }))
    .join("");
  return {
    svg: at(
      8,
      152,
      0,
      stroke(edge, 12) +
        clip(
          `<path d="${edge}"/>`,
          flat(edge, CREAM) +
            `<g transform="matrix(0.72 0.04 0 1.88 35 0)">${back}</g>` +
            flat("M-16,-160H18V160H-16Z", "#5A1646", 0.18),
        ) +
        stroke("M70,-94V112", 5, "#FFFBE6") +
        glove,
    ),
    w: 112,
    h: 304,
  };
};
