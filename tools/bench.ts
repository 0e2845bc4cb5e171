// How fast battles are skipped, measured against a physics library in the same process: the ratio holds on any machine.
import { setFlagsFromString } from "node:v8";
import { runInNewContext } from "node:vm";
import { Box, Circle, Edge, World } from "planck";
import { attr } from "#content/attr";
import { fillTab } from "#content/tab";
import { tables } from "#content/tables.gen";
import "../GamePlay/battle/layouts/modes";
import { enterBattle } from "../GamePlay/battle/fighters/enterBattle";
import { beginReplay, runOn } from "../GamePlay/battle/replay/runReplay";
import { BattleMode } from "../GamePlay/battle/sim/enums";
import { playerAt } from "./battles/fighters";

setFlagsFromString("--expose_gc");
const collect = runInNewContext("gc") as () => void;

const trial = 99;
const pawns = 150;
const length = 180_000;

/** Six heroes against a crowd that neither kills nor dies; the few that the street carries off are replaced. */
function prepareCrowd(): void {
  const kinds = [201, 202, 205, 206, 208];
  const waves: number[] = [];
  const add = (kind: number, time: number, count: number) => {
    const id = 1000 + waves.length;
    const x = 11 + 3 * kinds.indexOf(kind);
    tables.stageInfo!.rows[id] = { id, time, npc: [[kind, count]], rank: 2, area: [x, 12, x + 3, 47] };
    waves.push(id);
  };
  for (const kind of kinds) {
    add(kind, 0, pawns / kinds.length);
    for (let time = 15_000; time < length; time += 15_000) add(kind, time, 1);
  }
  const unkillable = kinds.flatMap((kind) => [
    [kind, attr.hp, 1e12],
    [kind, attr.atk, -1e6],
  ]);
  tables.jssy!.rows[trial] = { zp: 1, wave: waves, gwdj: 10, sj: length, gwtssx: unkillable };
  fillTab(tables);
}

function battle(): number {
  const server = {
    seed: 7,
    typeId: BattleMode.CustomCenter,
    stageId: 70111,
    jssyId: trial,
    fighters: [playerAt(70160)],
  };
  return enterBattle(server, server.typeId, {
    BattleBegin(info) {
      const replay = beginReplay({ ...info, mrzd: true })!;
      const { logic } = replay;
      runOn(replay);
      if (logic.pawns.size < pawns) throw new Error(`only ${logic.pawns.size} pawns are left`);
      return Math.ceil(length / logic.TickFrame);
    },
  });
}

function physics(): number {
  const steps = 3000;
  const world = new World({ gravity: { x: 0, y: -10 }, allowSleep: false });
  const ground = world.createBody();
  for (const [x1, y1, x2, y2] of [
    [-20, 0, 20, 0],
    [-20, 0, -20, 60],
    [20, 0, 20, 60],
  ] as const)
    ground.createFixture(new Edge({ x: x1, y: y1 }, { x: x2, y: y2 }));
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
    const start = process.cpuUsage();
    ticks = run();
    const { user, system } = process.cpuUsage(start);
    best = Math.min(best, (user + system) / 1000);
  }
  return { ms: best, perSecond: (ticks / best) * 1000 };
}

const heap = (): number => {
  collect();
  return process.memoryUsage().heapUsed / 2 ** 20;
};

prepareCrowd();
const skipped = measure(battle, 5);
const before = heap();
for (let i = 0; i < 100; i++) battle();
const after = heap();
const planck = measure(physics, 3);

const round = (n: number) => Math.round(n).toLocaleString("en");
console.log(
  `a battle of ${length / 1000} s, ${pawns} pawns: ${round(skipped.ms)} ms, ${round(skipped.perSecond)} ticks a CPU second`,
);
console.log(`planck, 200 bodies:           ${round(planck.ms)} ms, ${round(planck.perSecond)} steps a CPU second`);
console.log(`ratio: ${(skipped.perSecond / planck.perSecond).toFixed(1)}`);
console.log(`memory after 5 and 105 battles: ${before.toFixed(1)} MB, ${after.toFixed(1)} MB`);
