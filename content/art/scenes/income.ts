// The cash box: the crew behind the counter, and the old till, which sings when it opens.
import { cook } from "../characters/heroes/cook";
import { fixer } from "../characters/heroes/fixer";
import { granny } from "../characters/heroes/granny";
import { at } from "../characters/shapes";
import { someone } from "../hosts";
import type { Pictures } from "../pictures";
import { counterTop, scene } from "../stall";
import { face } from "../treasures/faces";
import { stalls } from "../treasures/stalls";

const [till, [x, y]] = stalls.till;
const crew = () =>
  scene({
    h: 300,
    wall: "#F5B56B",
    seam: "#EBA558",
    behind:
      someone(cook, 88, 58, 1.2, {}, {}, 16) +
      someone(granny, 276, 50, 1.06, {}, {}, 10) +
      someone(fixer, 580, 56, 1.2, {}, {}, -16),
    table: counterTop,
    on: at(432, 14, 0, till() + at(x!, y!, 0, face("sing")), 1),
  });

export default { "tex/income/crew": crew } satisfies Pictures;
