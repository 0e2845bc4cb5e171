import { tab } from "#content/tab";
import type { StageInfo } from "#content/tables/stages/stageInfo";
import type { BattleAgent } from "../../sim/BattleAgent";
import { BattleAttr } from "../../sim/enums";
import { log } from "../../sim/log";
import type { BattleLayout } from "./BattleLayout";
import { GridSpots, ScatterSpots, type Spots, sorted } from "./spots";

/** A wave, or a part of one, that is still to come. */
export interface PendingWave {
  /** ms of battle time. */
  time: number;
  /** Number of its wave, from 1. */
  wave: number;
  D: StageInfo;
}

/** Makes each row a wave of its own. A row that is listed twice comes once. */
export function planWaves(logic: BattleLayout, ids: readonly number[]): void {
  logic.spawnPawnInfo.clear();
  for (const [i, id] of ids.entries()) {
    const D = tab.stageInfo[id]!;
    logic.spawnPawnInfo.set(D.id, { time: D.time, wave: i + 1, D });
  }
}

/** stageInfo rows by time, those of the same time by id. */
export function byTime(ids: readonly number[]): number[] {
  return [...ids].sort((a, b) => tab.stageInfo[a]!.time - tab.stageInfo[b]!.time || a - b);
}

/** The hit points that a pawn of the stage will have, morale aside. */
export function estimateHp(logic: BattleLayout, pawnId: number): number {
  const { all, byPawn } = logic.patches;
  const { hp, cah } = tab.pawn[pawnId]!;
  const added = (all?.[BattleAttr._hp_] ?? 0) + (byPawn.get(pawnId)?.[BattleAttr._hp_] ?? 0);
  return Math.max(hp + (logic.stageLevel - 1) * cah + added, 0) || 1;
}

/** Pawns and their numbers in a list of a wave, its groups taken apart. */
export function pawnsOf({ if_G }: StageInfo, list: StageInfo["npc"]): [pawn: number, count: number][] {
  if (!list || !if_G) return list ?? [];
  return list.flatMap(([group, copies]) =>
    tab.group[group]!.npc.map(([, , , , pawn, count]): [number, number] => [pawn, count * copies]),
  );
}

/** Estimated hit points of all pawns still to come. */
export function pendingHp(logic: BattleLayout): number {
  let sum = 0;
  for (const { D } of logic.spawnPawnInfo.values())
    for (const [pawn, count] of pawnsOf(D, D.npc)) sum += estimateHp(logic, pawn) * count;
  return Math.floor(sum * (logic.battleInfo.morale || 1));
}

/**
 * Brings every wave whose time has come. Groups scatter over a spread that the waves before them in the same tick leave
 * behind: the sides of a scattered wave's area, or the cell after a filling wave's last pawn. A group that comes alone
 * stands on one cell. Other rows of an unknown rank bring nobody.
 */
export function spawnDueWaves(logic: BattleLayout, tick: number): void {
  let spreadX = 0;
  let spreadY = 0;
  for (const wave of logic.spawnPawnInfo.values()) {
    if (wave.time > tick) continue;
    const { D } = wave;
    const { npc = [] } = D;
    const [left, low, right, high] = sorted(D.area);
    if (D.if_G) {
      const spots = new ScatterSpots(logic, left, low, spreadX, spreadY);
      for (const [group, lines] of npc)
        for (const [, , , , pawnId, count] of tab.group[group]!.npc.slice(0, lines)) spawn(logic, pawnId, count, spots);
    } else if (D.rank === 1) {
      const spots = new GridSpots(left, low, right, high);
      for (const [pawnId, count] of npc) if (count > 0) spawn(logic, pawnId, count, spots);
      spreadX = spots.nextX;
      spreadY = spots.nextY;
    } else if (D.rank === 2) {
      spreadX = right - left;
      spreadY = high - low;
      const spots = new ScatterSpots(logic, left, low, spreadX, spreadY);
      for (const [pawnId, count] of npc) if (count > 0) spawn(logic, pawnId, count, spots);
    }
    logic.spawnPawnInfo.delete(D.id);
  }
}

/** Where the field is empty the next wave comes at once, and the later ones as much sooner. */
export function bringForward(logic: BattleLayout, tick: number): void {
  if (tick < 1000 || logic.pawns.size) return;
  const waves = [...logic.spawnPawnInfo.values()];
  const early = Math.min(...waves.map(({ time }) => time)) - tick;
  if (early <= 0 || !waves.length) return;
  log(`刷怪时间提前${early}ms`);
  for (const wave of waves) wave.time -= early;
}

/** A leader and its copies. */
function spawn(logic: BattleLayout, pawnId: number, count: number, spots: Spots): void {
  spots.take();
  const leader = logic.CreatePawnAlpha(pawnId, logic.stageLevel - 1, 0, spots.x, spots.y);
  come(logic, leader);
  for (let i = 1; i < count; i++) {
    spots.take();
    come(logic, logic.CreatePawn(spots.x, spots.y, leader));
  }
}

function come(logic: BattleLayout, pawn: BattleAgent): void {
  logic.bornPawnHp += pawn.hp;
  if (logic.replayShow) logic.addPawns.push(pawn);
}
