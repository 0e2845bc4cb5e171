// Four pieces of equipment belong to each seat of the team: what raises them, what that costs, and how far it goes.
import { PRAISE } from "#content/items";
import { tab } from "#content/tab";
import type { HeroSeat } from "#proto/gen/messages";

export type Equip = HeroSeat["equips"][number];
/** What equipment is paid with. */
export const EQUIP_ITEM = PRAISE;
/** Kinds of pieces, in the order in which a seat has them. */
const KINDS = [1, 2, 3, 4];

export const newEquips = (): Equip[] => KINDS.map((id) => ({ id, level: 1, quality: 1 }));

/** All four at a level, of the quality that it takes to come there. */
export const equipsAt = (level: number): Equip[] =>
  KINDS.map((id) => ({ id, level, quality: 1 + tab.weaponC[id]!.quLv.filter((last) => last < level).length }));

export enum EquipCode {
  None,
  Level,
  /** The next quality comes first. */
  Quality,
  /** The best there is. */
  Top,
}
export type PieceCheck = [code: EquipCode, enough: boolean, quality: number, cost: number];
export interface EquipCheck {
  code: EquipCode;
  quality?: number;
  itemEnough?: boolean;
  itemCost: number;
}

const kindOf = ({ id }: Equip) => tab.weaponC[id] ?? { quLv: [], quCost: [] };
export const isTop = (piece: Equip): boolean => piece.quality > kindOf(piece).quLv.length;
/** What the next quality costs, for a piece at the level where it must be taken. */
export function qualityCost(piece: Equip): number | undefined {
  const { quLv, quCost } = kindOf(piece);
  return piece.level === quLv[piece.quality - 1] ? quCost[piece.quality - 1] : undefined;
}
/** The level at which the next quality must be taken; at the top, the last one. */
export const nextQualityLevel = (piece: Equip): number => kindOf(piece).quLv[piece.quality - 1] ?? piece.level;
/** Levels that can be taken now: up to the next quality, and never above the lord. */
export const levelRoom = (piece: Equip, lordLevel: number): number =>
  Math.max(0, Math.min(nextQualityLevel(piece), lordLevel) - piece.level);
const levelCost = (level: number): number =>
  Object.values(tab.weaponL).find((row) => row!.lv[0] <= level && level <= row!.lv[1])?.cost1 ?? 0;
export function levelsCost(level: number, levels: number): number {
  let cost = 0;
  for (let n = level; n < level + levels; n++) cost += levelCost(n);
  return cost;
}
/** What a piece has cost so far. */
export const spentOn = ({ id, level, quality }: Equip): number =>
  levelsCost(1, level - 1) + (tab.weaponC[id]?.quCost ?? []).slice(0, quality - 1).reduce((sum, cost) => sum + cost, 0);

export function checkPiece(piece: Equip, lordLevel: number, have: number): PieceCheck {
  const { level, quality } = piece;
  if (isTop(piece)) return [EquipCode.Top, false, quality, 0];
  const next = qualityCost(piece);
  if (next !== undefined) return [EquipCode.Quality, have >= next, quality, next];
  const levels = levelRoom(piece, lordLevel);
  // Where only the lord is in the way, nothing is missing.
  const enough = !levels || have >= levelCost(level);
  return [enough && levels ? EquipCode.Level : EquipCode.None, enough, quality, levelsCost(level, levels)];
}

/**
 * What one tap does for a whole seat. The piece that lags behind decides, the cheaper step first; it costs what this
 * step costs for all pieces that can take it.
 */
export function checkEquips(pieces: readonly PieceCheck[]): EquipCheck {
  const ready = pieces.filter(([code]) => code === EquipCode.Level || code === EquipCode.Quality);
  const open = ready.length ? ready : pieces.filter(([code]) => code === EquipCode.None);
  const [first] = [...(open.length ? open : pieces)].sort(
    (a, b) => a[2] - b[2] || a[0] - b[0] || Number(a[1]) - Number(b[1]),
  );
  if (!first) return { code: EquipCode.None, itemCost: 0 };
  const [code, itemEnough, quality] = first;
  const itemCost = pieces.reduce((sum, [same, , , cost]) => sum + (same === code ? cost : 0), 0);
  return { code, quality, itemEnough, itemCost };
}

const BATCHES = [50, 10, 5, 1];
/** So many levels at once for one piece, the most that can be paid; one when none can. */
export function levelBatch(piece: Equip, lordLevel: number, have: number): { levels: number; cost: number } {
  const room = levelRoom(piece, lordLevel);
  const fits = (levels: number) => levels <= room && levelsCost(piece.level, levels) <= have;
  const levels = BATCHES.find(fits) ?? 1;
  return { levels, cost: levelsCost(piece.level, levels) };
}

/** Raises the lowest quality first, in it the lowest level, step by step while the items last; returns what it cost. */
function raiseAll(
  equips: Equip[],
  have: number,
  costOf: (piece: Equip) => number | undefined,
  step: "level" | "quality",
) {
  let spent = 0;
  for (;;) {
    const [next] = equips
      .map((piece) => ({ piece, cost: costOf(piece) }))
      .filter(({ cost }) => cost !== undefined && cost <= have - spent)
      .sort(({ piece: a }, { piece: b }) => a.quality - b.quality || a.level - b.level);
    if (!next) return spent;
    next.piece[step]++;
    spent += next.cost!;
  }
}
export const raiseLevels = (equips: Equip[], lordLevel: number, have: number): number =>
  raiseAll(equips, have, (piece) => (levelRoom(piece, lordLevel) ? levelCost(piece.level) : undefined), "level");
export const raiseQualities = (equips: Equip[], have: number): number => raiseAll(equips, have, qualityCost, "quality");

/** What one tap for the whole seat takes now; when nothing can be paid, what the next step asks for. */
export function seatCost(equips: readonly Equip[], quality: boolean, lordLevel: number, have: number): number {
  const copy = equips.map((piece) => ({ ...piece }));
  const spent = quality ? raiseQualities(copy, have) : raiseLevels(copy, lordLevel, have);
  const step = (piece: Equip) => (quality ? qualityCost(piece) : levelRoom(piece, lordLevel) && levelCost(piece.level));
  return spent || Math.min(...equips.map((piece) => step(piece) || Number.POSITIVE_INFINITY));
}
