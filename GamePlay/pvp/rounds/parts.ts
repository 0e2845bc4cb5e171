// Matches over several rounds: which teams are left, and the banner that opens each round.
import type { Clip, Moment } from "#engine/clip";
import type { Place } from "#engine/data";
import { box, label, piece, row, sprite } from "#engine/prefab";

// ---- the teams of both sides, on a tray below the clock
export const teamBunKids = { bun: sprite("tex/ui/fight/next") };
const team = () => piece("TeamBun", { w: 44, h: 44 }, teamBunKids);

// ---- the banner: two pigeons bring it, it waves, and they carry it off. Seconds.
const [THERE, GOES, GONE] = [0.3, 1.3, 1.75] as const;
const beats = 6;
const flaps = Array.from({ length: 2 * beats + 1 }, (_, i): Moment => [(i * GONE) / 2 / beats, i % 2 ? 8 : -6]);
const flies: Clip = {
  tracks: {
    banner: {
      x: [
        [GOES, 0],
        [GONE, 620, "quadIn"],
      ],
      y: [
        [0, 900],
        [THERE, 0, "backOut"],
        [GOES, 0],
        [GONE, 700, "quadIn"],
      ],
    },
    bang: {
      scale: [
        [THERE - 0.1, 0],
        [THERE + 0.15, 1, "backOut"],
      ],
      opacity: [
        [GOES, 255],
        [GOES + 0.12, 0],
      ],
    },
    cloth: {
      scaleY: [
        [THERE, 1],
        [0.5, 1.07, "sineInOut"],
        [0.7, 0.96, "sineInOut"],
        [0.9, 1.05, "sineInOut"],
        [1.1, 0.98, "sineInOut"],
        [GOES, 1, "sineInOut"],
      ],
    },
    left: { angle: flaps },
    right: { angle: flaps.map(([time, angle]): Moment => [time, -angle]) },
  },
};
/** At the head of whom the viewer has bet on. */
const bet = (side: Place) =>
  box(
    { pic: "tex/ui/pill/purple", top: 96, w: 112, h: 38, hidden: true, ...side },
    { _word: label("我押的", "tinyLight", { left: 8, right: 8, fit: "shrink" }) },
  );

/** It crosses the street against its slant, and so parts the teams. */
const TILT = -6;

export const matchRoundsKids = {
  _teams: box(
    { pic: "tex/ui/fight/tray", top: 112, w: 204, h: 46 },
    {
      _line: row(
        { y: 2, gap: 0 },
        { own1: team(), own2: team(), _between: box({ w: 8, h: 1 }, {}), enemy2: team(), enemy1: team() },
      ),
    },
  ),
  // What the buns stand for.
  _left: row({ pic: "tex/ui/pill/label", top: 160, h: 34, pad: 12 }, { teamsLeft: label("", "tinyLight") }),
  ownBet: bet({ left: 2 }),
  enemyBet: bet({ right: 2 }),
  opening: box(
    { w: 600, h: 300, y: 20, angle: TILT, hidden: true, clips: { flies } },
    {
      bang: sprite("tex/ui/duel/burst"),
      banner: box(
        { w: 600, h: 300 },
        {
          cloth: sprite("tex/ui/duel/cloth"),
          left: sprite("tex/ui/duel/pigeon", { x: -206, y: 118 }),
          right: sprite("tex/ui/duel/pigeon", { x: 206, y: 118, flipX: true }),
          round: label("", "round", { w: 390, y: 4, fit: "shrink" }),
          _tag: row({ pic: "tex/ui/pill/yellow", y: -72, h: 50, pad: 20 }, { course: label("", "body") }),
        },
      ),
    },
  ),
};
/** Over the screen of a battle. */
export const matchRounds = () => piece("MatchRounds", { w: "fill", h: "fill", safe: true }, matchRoundsKids);
