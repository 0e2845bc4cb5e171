// How fast battles are skipped, measured against a physics library in the same process: the ratio holds on any machine.
import { setFlagsFromString } from "node:v8";
import { runInNewContext } from "node:vm";
import { Box, Circle, Edge, World } from "planck";
import { fillTab } from "#content/tab";
import { tables } from "#content/tables.gen";
import "../GamePlay/battle/layouts/modes";
import type { BattleLayout } from "../GamePlay/battle/layouts/common/BattleLayout";
import { beginReplay, runOn } from "../GamePlay/battle/replay/runReplay";
import { battle as crowd, length, pawns, rows } from "./battles/crowd";

// The flag puts `gc` only into contexts made after it is set. This one exists already, so the
// function is fetched from a new one.
setFlagsFromString("--expose_gc");
const collect = runInNewContext("gc") as () => void;

/** Fights it, and answers how many ticks that took. */
function battle(look?: (logic: BattleLayout) => void): number {
  const replay = beginReplay(crowd())!;
  const { logic } = replay;
  look?.(logic);
  runOn(replay);
  // With fewer pawns there is less to compute, and the battle would seem faster than it is; such a
  // run must not count.
  if (logic.pawns.size < pawns) throw new Error(`only ${logic.pawns.size} pawns are left`);
  return Math.ceil(length / logic.TickFrame);
}

/** More of them make a battle slower, whatever the code. */
function countBlows(): number {
  let blows = 0;
  battle((logic) => {
    // The originals are taken before they are replaced, and called with `logic` as `this`, so the
    // battle goes on as before while each call is counted.
    const { BeAttacked, playerAttackTarget } = logic;
    logic.BeAttacked = (...blow) => {
      blows++;
      return BeAttacked.apply(logic, blow);
    };
    logic.playerAttackTarget = (...blow) => {
      blows++;
      playerAttackTarget.apply(logic, blow);
    };
  });
  return blows;
}

function physics(): number {
  const steps = 3000;
  // Bodies at rest would otherwise fall asleep and cost next to nothing, which would make the
  // later steps too cheap to compare with.
  const world = new World({ gravity: { x: 0, y: -10 }, allowSleep: false });
  const ground = world.createBody();
  for (const [x1, y1, x2, y2] of [
    [-20, 0, 20, 0],
    [-20, 0, -20, 60],
    [20, 0, 20, 60],
  ] as const)
    ground.createFixture(new Edge({ x: x1, y: y1 }, { x: x2, y: y2 }));
  // Ten rows of 20, circles and boxes in turn: x runs from -17 to 17.2 and y from 2 to 20, so all
  // start between the walls at -20 and 20.
  for (let i = 0; i < 200; i++)
    world
      .createDynamicBody({ x: (i % 20) * 1.8 - 17, y: 2 + Math.floor(i / 20) * 2 })
      .createFixture(i % 2 ? new Circle(0.5) : new Box(0.5, 0.5), { density: 1, friction: 0.3, restitution: 0.2 });
  for (let i = 0; i < steps; i++) world.step(1 / 60);
  return steps;
}

/** Best of several runs, since other work on the machine only makes them slower. */
function measure(run: () => number, times: number): { ms: number; perSecond: number } {
  let best = Number.POSITIVE_INFINITY;
  let ticks = 0;
  for (let i = 0; i < times; i++) {
    // Processor time in microseconds, not time on the clock: waiting for other programs does not
    // count. Dividing by 1000 gives milliseconds.
    const start = process.cpuUsage();
    ticks = run();
    const { user, system } = process.cpuUsage(start);
    best = Math.min(best, (user + system) / 1000);
  }
  // `ticks` comes from the last run and `best` from the fastest, so `run` must do the same number
  // of ticks each time.
  return { ms: best, perSecond: (ticks / best) * 1000 };
}

/**
 * Garbage is collected first, so that only what is still held counts, in units of 2 ** 20 bytes.
 */
const heap = (): number => {
  collect();
  return process.memoryUsage().heapUsed / 2 ** 20;
};

// Must come before the first battle. Tables in `rows` replace those of the same name.
fillTab({ ...tables, ...rows });
// The first of them are slower: the engine still learns.
const skipped = measure(() => battle(), 40);
/**
 * The 40 measured battles have run by now. If 100 more raise the figure clearly, battles leave
 * something behind.
 */
const before = heap();
for (let i = 0; i < 100; i++) battle();
const after = heap();
const planck = measure(physics, 3);
/**
 * Two battles are fought here: one counts blows, the other only gives the number of ticks to
 * divide by.
 */
const blows = countBlows() / battle();

const round = (n: number) => Math.round(n).toLocaleString("en");
console.log(
  `a battle of ${length / 1000} s, ${pawns} pawns: ${round(skipped.ms)} ms, ${round(skipped.perSecond)} ticks a CPU second`,
);
console.log(`planck, 200 bodies:           ${round(planck.ms)} ms, ${round(planck.perSecond)} steps a CPU second`);
console.log(`ratio: ${(skipped.perSecond / planck.perSecond).toFixed(1)}, at ${blows.toFixed(1)} blows a tick`);
console.log(`memory after 40 and 140 battles: ${before.toFixed(1)} MB, ${after.toFixed(1)} MB`);
