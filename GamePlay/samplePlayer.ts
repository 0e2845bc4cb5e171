// A boss halfway down the main line, who stands behind the screens in photographs and in the test of all screens.
import { DIAMONDS, GOLD, MEDALS, PRAISE } from "#content/items";
import { tab } from "#content/tab";
import type { Call } from "../server/Feature";
import { join } from "../server/features/heroes";
import { equipsAt } from "./gear/equipment/equipRules";

const lord = { level: 78, stage: 12 };
/** By seat: hero, star, level and stage of growth. Some can take a level, one the next stage, one waits for the lord. */
const team: [hero: number, star: number, level: number, stage: number][] = [
  [105, 12, 70, 10],
  [101, 5, 64, 9],
  [102, 4, 76, 11],
  [103, 8, 55, 8],
  [104, 3, 78, 12],
  [109, 15, 40, 5],
];
const bench: [hero: number, star: number][] = [
  [106, 2],
  [107, 1],
];
const bag: [item: number, count: number][] = [
  [GOLD, 123_456_789],
  [DIAMONDS, 99_999],
  [PRAISE, 3680],
  [MEDALS, 130],
  [103105, 40],
];

const chests: [kind: number, count: number][] = [
  [11001, 36],
  [11002, 8],
  [11003, 3],
  [11004, 12],
];

export function samplePlayer(call: Call): void {
  const { player, now } = call;
  const { heroes, battle, clDBSave, afk } = player;
  player.user.name = "百年老字号面馆传人";
  player.bag.items = bag.map(([id, count]) => ({ id, count }));
  battle.stageId = 70136;
  Object.assign(player.chest, {
    box: chests.map(([id, count]) => ({ id, count })),
    score: 95,
    progress: 3,
    level: 12,
    exp: 120,
  });
  afk.takeTime = now - 5 * 3600;
  for (const starter of player.act.first) Object.assign(starter, { activeTime: 1, ids: [1, 2, 3] });
  // Nothing is news to this boss; a task waits for its reward.
  for (const id of Object.keys(tab.systemOpen).map(Number)) clDBSave.systemOpen[id] = true;
  Object.assign(player.day.day, { dayAct: 50, weekAct: 130, dayIds: [1] });
  const done = (id: number, type: number, prog: number) => ({
    id,
    progs: [{ type, prog, hasTake: false }],
    hasTake: false,
    exTimes: 0,
  });
  player.day.tasks.jobs.push(done(1001, 7, 5));
  player.major.jobs.push(done(3001, 17, 3));
  Object.assign(player.arena, {
    score: 1268,
    stage: 5,
    maxStage: 5,
    stageIds: [1, 2],
    battleTimes: 3,
    hasSignUp: true,
  });
  player.achieve.jobs.push(done(2001, 1, 36));

  Object.assign(heroes.laird, lord);
  Object.assign(heroes.gun[heroes.laird.mainGunId]!, { star: 3, guidBookCount: 3 });
  for (const [id, star] of [...team, ...bench]) {
    join(call, id);
    Object.assign(heroes.hero[id]!, { star, guidBookCount: star });
  }
  const { grid } = player.forms.forms[0]!.team[0]!;
  for (const [i, [heroId, , level, stage]] of team.entries()) {
    const seat = i + 1;
    Object.assign(heroes.grids[seat]!, { level, stage, equips: equipsAt(Math.floor(level / 2)) });
    grid[seat] = { heroId, power: 0, heroGridId: seat, heroEquipId: seat };
  }
}
