// A bracket: eight players, seven matches, one winner.
import type { Place } from "#engine/data";
import { box, col, label, piece, row, sprite } from "#engine/prefab";
import { named, playerHead } from "#uikit/pieces";

const [CARD, WAY] = [204, 34];
const line = { w: CARD - 12, h: 52, gap: 6 } as const;
const head = () => playerHead({ w: 44, h: 44 });
const name = () => label("", "tiny", { w: "fill", align: "left", fit: "shrink" });
export const matchCardKids = {
  _paper: box({ pic: "tex/ui/panel/card", w: "fill", h: "fill" }, {}),
  _players: col(
    { w: "fill", h: "fill", gap: 2 },
    { line1: row(line, { head1: head(), name1: name() }), line2: row(line, { head2: head(), name2: name() }) },
  ),
  // Where it can be seen again, or is still to come.
  state: sprite("tex/ui/icon/camera", { w: 36, h: 36, right: -10, top: -16 }),
};
const card = () => piece("MatchCard", { w: CARD, h: 118 }, matchCardKids);
/** Equal shares of the height. */
const share = <N extends string>(name: N) => box({ w: CARD, h: "fill" }, named(name, card()));
const fork = () =>
  col(
    { w: WAY, h: "fill" },
    {
      _a: box({ w: 1, h: "fill" }, {}),
      _down: box({ pic: "tex/ui/championship/down", w: WAY, h: "fill" }, {}),
      _up: box({ pic: "tex/ui/championship/up", w: WAY, h: "fill" }, {}),
      _b: box({ w: 1, h: "fill" }, {}),
    },
  );

export const tree = (o: Place = {}) =>
  row(
    { w: 3 * CARD + 2 * WAY, ...o },
    {
      _first: col({ h: "fill" }, { _1: share("m1"), _2: share("m2"), _3: share("m3"), _4: share("m4") }),
      _ways: col({ w: WAY, h: "fill" }, { _a: fork(), _b: fork() }),
      _second: col({ h: "fill" }, { _5: share("m5"), _6: share("m6") }),
      _way: fork(),
      _last: box(
        { w: CARD, h: "fill" },
        {
          m7: card(),
          winner: col(
            { y: 158, gap: 4 },
            {
              _cup: sprite("tex/ui/icon/crown", { w: 56, h: 56 }),
              champion: playerHead({ w: 92, h: 92 }),
            },
          ),
          winnerName: label("", "body", { w: CARD, y: 76, fit: "shrink" }),
        },
      ),
    },
  );
