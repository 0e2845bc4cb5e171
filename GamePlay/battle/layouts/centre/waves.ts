// The waves of the centre field: pawns in groups, and buildings. One entry comes a tick, in the order of the schedule.
import { tab } from "#content/tab";
import type { Group } from "#content/tables/stages/group";
import type { StageInfo } from "#content/tables/stages/stageInfo";
import { BattleAttackPriority } from "../../sim/enums";
import { GridSpots, ScatterSpots, type Spots, sorted } from "../common/spots";
import { estimateHp, pawnsOf } from "../common/waves";
import { addGroup } from "./groups";
import type { Scrolling_Center } from "./Scrolling_Center";

/** Estimates what the schedule will bring; the enemy's hit-point bar starts from it. */
export function countWaves(logic: Scrolling_Center): void {
  let hp = 0;
  let ordinaryHp = 0;
  logic.pawnCount = 0;
  const count = (wave: StageInfo, list: StageInfo["npc"], ordinary: (type: number) => boolean) => {
    for (const [listed, number] of pawnsOf(wave, list)) {
      const pawn = logic.checkPawnReplay(listed);
      const sum = estimateHp(logic, pawn) * number;
      hp += sum;
      if (ordinary(tab.pawn[pawn]!.type)) ordinaryHp += sum;
      logic.pawnCount += number;
    }
  };
  for (const { D } of logic.spawnPawnInfo.values()) {
    count(D, D.npc, (type) => type === 1 || type === 2);
    count(D, D.building, (type) => type === 5);
  }
  const morale = logic.battleInfo.morale || 1;
  logic.pawnMaxHp = logic.pawnHp = Math.floor(hp * morale);
  logic.pawnMaxHpWithOutBoss = Math.floor(ordinaryHp * morale);
}

export function spawnNextWave(logic: Scrolling_Center, tick: number): void {
  const next = logic.spawnPawnInfo.values().next().value;
  if (!next || next.time > tick) return;
  if (logic.levelNextType === 2 && next.wave !== logic.stageWave) {
    // A new wave waits for a field without pawns, then comes at once, and the later ones as much sooner.
    if (logic.pawns.size) return;
    if (next.wave > 1) startFrom(logic, tick);
  }
  logic.stageWave = next.wave;
  placeWave(logic, next.D);
  logic.spawnPawnInfo.delete(next.D.id);
}

function startFrom(logic: Scrolling_Center, tick: number): void {
  let first = Number.POSITIVE_INFINITY;
  for (const { time } of logic.spawnPawnInfo.values()) first = Math.min(first, time);
  for (const wave of logic.spawnPawnInfo.values()) wave.time += tick - first;
}

function placeWave(logic: Scrolling_Center, D: StageInfo): void {
  const area = sorted(D.area);
  const [left, low, right, high] = area;
  const { npc = [], building = [] } = D;
  if (D.if_G) {
    eachLine(npc, (line, rank, copies) => {
      spawnGroup(logic, line[4], line[5], copies, lineSpots(logic, line, rank, left, low, area));
    });
    eachLine(building, (line, rank) => {
      spawnBuildings(logic, line[4], line[5], lineSpots(logic, line, rank, left, low));
    });
    return;
  }
  if (!placed(D.rank)) return;
  const spots =
    D.rank === 1 ? new GridSpots(left, low, right, high) : new ScatterSpots(logic, left, low, right - left, high - low);
  for (const [pawn, count] of npc) if (count > 0) spawnGroup(logic, pawn, count, count, spots);
  for (const [pawn, count] of building) spawnBuildings(logic, pawn, count, spots);
}

/** In rows or scattered; rows of any other rank bring nobody. */
const placed = (rank: number) => rank === 1 || rank === 2;

type Line = Group["npc"][number];

/** Every line of every group of a list, as often as the list says. */
function eachLine(
  groups: [group: number, copies: number][],
  visit: (line: Line, rank: number, copies: number) => void,
) {
  for (const [group, copies] of groups) {
    const { npc, rank } = tab.group[group]!;
    if (!placed(rank)) continue;
    for (let i = 0; i < copies; i++) for (const line of npc) visit(line, rank, copies);
  }
}

/** A line's rectangle is relative to a corner of the wave's area. Rows that run out of `bounds` start over. */
function lineSpots(
  logic: Scrolling_Center,
  [x1, y1, x2, y2]: Line,
  rank: number,
  x: number,
  y: number,
  bounds?: [number, number, number, number],
): Spots {
  if (rank === 2) return new ScatterSpots(logic, x + x1, y + y1, x2 - x1, y2 - y1);
  const line = sorted([x + x1, y + y1, x + x2, y + y2]);
  return new GridSpots(...(bounds ?? line), line[0], line[1]);
}

/** A leader and its followers; `listed` is the number that the wave's list gives, which sets when they close in. */
function spawnGroup(logic: Scrolling_Center, pawnId: number, count: number, listed: number, spots: Spots): void {
  spots.take();
  const leader = logic.CreatePawnAlpha(logic.checkPawnReplay(pawnId), logic.stageLevel - 1, 0, spots.x, spots.y);
  if (leader.boss) {
    leader.atkPriority = BattleAttackPriority.MainlineBoss;
    logic.ChangeReboundAreaToBoss();
  }
  const { members } = addGroup(logic, leader, Math.floor(listed * logic.pawnGroupThreshold));
  for (let i = 1; i < count; i++) {
    spots.take();
    const follower = logic.CreatePawn(spots.x, spots.y, leader);
    members.set(follower.id, follower);
  }
  for (const pawn of members.values()) {
    logic.OnSpawn(pawn);
    if (logic.replayShow) logic.addPawns.push(pawn);
  }
}

function spawnBuildings(logic: Scrolling_Center, pawnId: number, count: number, spots: Spots): void {
  for (let i = 0; i < count; i++) {
    spots.take();
    const id = logic.checkPawnReplay(pawnId);
    const building = logic.CreateBuildingAlpha(2, logic.stageLevel - 1, 0, id, spots.x, spots.y);
    logic.OnSpawn(building);
    if (logic.replayShow) logic.addBuildings.push(building);
  }
}
