// The welcome party: a paper dragon, and Carl Amel with the sweet that it is after.
import { drawPerson } from "../characters/draw";
import { sugar, sugarDragon } from "../characters/heroes/sugar";
import { at, spark, stroke } from "../characters/shapes";
import { dragon } from "../events/dragon";
import type { Pictures } from "../pictures";
import type { Drawing } from "../svg";

/** He holds it out to the left. */
const carl = {
  ...sugar,
  tool: () => stroke("M0,22V-36", 10) + stroke("M0,22V-36", 3.5, "#E8C58A") + at(0, 0, 0, sugarDragon, 1, -1),
};
const host = (): Drawing => ({
  svg:
    at(
      0,
      0,
      0,
      drawPerson(
        carl,
        { pose: { near: [-96, -22], tool: -4, head: -4 }, mood: { brow: "up", eyes: "happy" } },
        -14,
        true,
        true,
      ),
      1.24,
    ) +
    spark(60, -256, 11, "#FFFDE8") +
    spark(-50, -332, 11, "#FFFDE8"),
  x: -170,
  y: -350,
  w: 270,
  h: 370,
});

export default { ...dragon, "tex/party/carl": host } satisfies Pictures;
