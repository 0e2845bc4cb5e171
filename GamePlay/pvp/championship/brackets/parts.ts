// A bracket: eight players, seven matches, one winner. The screen shows two of its rounds at a time.
import type { Place } from "#engine/data";
import { box, col, label, piece, row, scroll, sprite } from "#engine/prefab";
import { playerHead } from "#uikit/pieces";

const [W, H] = [314, 188];
const HEAD = 78;
/** From the top of one match to the next of the first round, and from one round to the next. */
const [PITCH, ROUND] = [222, 356];
const [LEFT, TOP] = [16, 16];

export const contenderKids = {
  /** The contender, who comes out of the match before with the name. */
  who: box(
    { w: "fill", h: "fill" },
    {
      line: box({ pic: "tex/ui/championship/won", left: 5, right: 5, top: 2, bottom: 2, hidden: true }, {}),
      head: playerHead({ left: 12, w: HEAD, h: HEAD }),
      plaster: sprite("tex/ui/championship/plaster", { left: 62, top: 2, w: 40, h: 40 }),
      crown: sprite("tex/ui/icon/crown", { left: -4, top: -12, w: 50, h: 50, angle: 14 }),
      name: label("", "heading", { left: 102, right: 14, align: "left", fit: "shrink" }),
    },
  ),
};
const contender = (o: Place) => piece("Contender", { left: 0, right: 0, h: 88, ...o }, contenderKids);
export const matchCardKids = {
  _paper: box({ pic: "tex/ui/panel/card", w: "fill", h: "fill" }, {}),
  first: contender({ top: 5 }),
  second: contender({ bottom: 7 }),
  _between: sprite("tex/ui/panel/line", { left: 104, right: 64, h: 3 }),
  state: sprite("tex/ui/championship/again", { w: 60, h: 62, right: 4 }),
};

/** Middle of a match, by its number: the winners of two meet between them. */
const first = [0, 1, 2, 3].map((i) => TOP + i * PITCH + H / 2);
const [upper, lower] = [(first[0]! + first[1]!) / 2, (first[2]! + first[3]!) / 2];
const middle = (upper + lower) / 2;
const HIGH = TOP + 3 * PITCH + H + TOP;
const match = (round: number, y: number) =>
  piece("MatchCard", { left: LEFT + round * ROUND, top: y - H / 2, w: W, h: H }, matchCardKids);
/** From a match of the first round to the one between it and its neighbour. */
const strand = (y: number, up: boolean) =>
  sprite("tex/finals/strand", { left: LEFT + W - 8, top: up ? y - 84 : y - 12, flipX: up });

const BOWL = { x: 604, r: 100 };
export const treeKids = {
  all: scroll(
    { w: "fill", h: "fill" },
    {
      rounds: scroll(
        { dir: "row", w: "fill", h: HIGH },
        {
          _world: box(
            { w: 720 + ROUND, h: HIGH },
            {
              _s1: strand(first[0]!, false),
              _s2: strand(first[1]!, true),
              _s3: strand(first[2]!, false),
              _s4: strand(first[3]!, true),
              _loop: sprite("tex/finals/loop", { left: LEFT + ROUND + W - 50, top: upper - 12 }),
              toLast: sprite("tex/finals/thread", { left: BOWL.x + 20, top: middle - 12 }),
              m1: match(0, first[0]!),
              m2: match(0, first[1]!),
              m3: match(0, first[2]!),
              m4: match(0, first[3]!),
              m5: match(1, upper),
              m6: match(1, lower),
              m7: match(2, middle),
              soup: box(
                { left: BOWL.x - BOWL.r, top: middle - BOWL.r, w: 2 * BOWL.r, h: 2 * BOWL.r },
                {
                  _bowl: sprite("tex/finals/soup", { w: "fill", h: "fill" }),
                  _word: row(
                    { pic: "tex/ui/pill/label", y: -70, h: 42, pad: 16 },
                    { way: label("", "tinyLight", { fit: "shrink" }) },
                  ),
                },
              ),
              winner: box(
                { left: LEFT + 2 * ROUND, top: 10, w: W, h: 300 },
                {
                  _light: sprite("tex/finals/glow", { w: 300, h: 300, y: 14 }),
                  _who: col(
                    { y: 8, gap: 0 },
                    {
                      _crown: sprite("tex/ui/icon/crown", { w: 96, h: 96 }),
                      _face: box(
                        { w: 132, h: 132 },
                        { champion: playerHead({ w: 132, h: 132 }), open: label("?", "cooldown") },
                      ),
                      championName: label("", "heading", { w: W, fit: "shrink" }),
                    },
                  ),
                },
              ),
            },
          ),
        },
      ),
    },
  ),
};
export const tree = (o: Place = {}) => piece("Tree", o, treeKids);
