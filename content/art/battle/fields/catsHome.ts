// The union's boss at home: his rug, his posts, and himself on every wall.
import { at, flat, oval, rad, shape, stroke } from "../../characters/shapes";
import { mix } from "../../colours";
import { rect } from "../../svg";
import { shadow, standing } from "../scenery";
import { block, disc, icon } from "./parts";
import { boards, FLOOR, paper, room, skirting } from "./rooms";

/**
 * Shared by the wide stroke and the narrow one in yarn, so that the outline follows the thread
 * exactly.
 */
const thread = "M36,-6q30,14 50,0t40,4";
/**
 * The windings are the ball's own colour mixed a quarter of the way to a dark purple, so they suit
 * whatever colour is passed. The loose thread comes last and lies over the ball.
 */
const yarn = (colour: string) =>
  shadow(44) +
  shape(oval(0, -40, 42), colour, {
    dark: [7, 7],
    light: [4, 4],
    inside: stroke(
      "M-44,-52Q0,-84 44,-44M-46,-30Q4,-64 46,-20M-30,4Q-34,-40 10,-84M0,6Q-2,-30 40,-66",
      4,
      mix(colour, "#5A1646", 0.25),
    ),
  }) +
  stroke(thread, 11) +
  stroke(thread, 5, colour);
/**
 * Drawn once and placed twice at different sizes. The cushion follows the post and covers its top.
 */
const scratcher =
  shadow(50) +
  block(-48, -16, 96, 18, "#A45DE0") +
  block(-16, -128, 32, 114, "#E9C184", 4) +
  stroke([0, 1, 2, 3, 4].map((i) => `M-12,${i * 18 - 112}l24,8`).join(""), 4, "#C99A59") +
  block(-44, -146, 88, 22, "#CF9DF7", 10);
/**
 * The fish goes first, so the bowl hides what hangs below its rim at -26.
 */
const bowl =
  shadow(48) +
  icon("fish", 0, -34, 60) +
  shape("M-46,-26H46L36,0H-36Z", "#5AA9F2", { line: 5, dark: [5, 4], light: [3, 2] });
/**
 * Centred on 0, 0, so that the tilt it gets on the wall turns it about its middle.
 */
const portrait =
  block(-62, -76, 124, 152, "#FFC629") + block(-48, -62, 96, 124, "#8FC4E4", 4) + icon("cat-face", 0, 4, 92);
/**
 * Unlike the furniture, this is drawn in the room's own coordinates, to fit the window frame in
 * catsHome. Move one and the other has to move too.
 */
const view =
  flat("M250,380V204Q258,118 360,118Q462,118 470,204V380Z", "#F9C9DA") +
  stroke("M360,118V380M250,236H470", 8, "#6D2FA5") +
  disc(420, 190, 24, "#FFF3C4");
/**
 * 64 tassels, 5.625 degrees apart, on an oval 2 smaller than the rug each way, so their roots lie
 * below its border.
 */
const fringe = Array.from({ length: 64 }, (_, i) => {
  const angle = (i * 360) / 64;
  // The pale stroke begins 4 before the dark one, so no dark line crosses the root.
  const tassel = stroke("M0,0H14", 17) + stroke("M-4,0H14", 9, "#CFA9DF");
  return at(360 + 328 * Math.cos(rad(angle)), 800 + 358 * Math.sin(rad(angle)), angle, tassel);
}).join("");
/**
 * The fringe has to come first: the rug then covers the roots.
 */
const rug =
  fringe +
  shape(oval(360, 800, 330, 360), "#F3E4F6", {
    line: 6,
    plain: true,
    inside: stroke(oval(360, 800, 296, 326), 16, "#DFC2EA") + stroke(oval(360, 800, 200, 226), 10, "#E9D4F0"),
  });

/**
 * Painted from back to front: floor and wall, then what hangs there, then the rug, then what
 * stands on it. The standing things go down the room, so a nearer one would cover one behind it.
 * The stripes run from -106 to 806, 48 wide with gaps of 48.
 */
export const catsHome = () =>
  room(
    boards("#E7C9A0", "#D9B587") +
      paper("#B685CF") +
      Array.from({ length: 10 }, (_, i) => rect(i * 96 - 106, 0, 48, FLOOR, 0, "#C095D8")).join("") +
      skirting("#7A45C8") +
      at(112, 264, -3, portrait) +
      at(612, 264, 4, portrait, 0.9) +
      shape("M226,376V196Q232,92 360,92Q488,92 494,196V376Z", "#6D2FA5", { line: 6, plain: true, inside: view }) +
      rug +
      at(70, 540, 0, scratcher, 1.2) +
      at(590, 540, 0, yarn("#F0584C")) +
      at(646, 700, 0, bowl) +
      at(40, 930, 0, yarn("#5AA9F2")) +
      at(668, 960, 0, standing("teddy-bear", 92)) +
      at(664, 1480, 0, standing("mouse", 84)) +
      at(70, 1510, 0, scratcher),
  );
