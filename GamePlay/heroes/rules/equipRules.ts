// What can be done about equipment: for one piece, and for all that a hero wears.
import { tab } from "#content/tab";
import type { HeroSeat } from "#proto/gen/messages";

type Equip = HeroSeat["equips"][number];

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

export function checkPiece({ id, level, quality }: Equip, lordLevel: number, have: number): PieceCheck {
  const { quLv = [], quCost = [] } = tab.weaponC[id] ?? {};
  if (!quLv.length) return [EquipCode.None, false, quality, 0];
  if (quality > quLv.length) return [EquipCode.Top, false, quality, 0];
  if (level === quLv[quality - 1]) {
    const cost = quCost[quality - 1]!;
    return [EquipCode.Quality, have >= cost, quality, cost];
  }
  const band = Object.values(tab.weaponL).find((row) => row!.lv[0] <= level && level <= row!.lv[1]);
  if (!band) return [EquipCode.None, false, quality, 0];
  const enough = have >= band.cost1;
  const levels = Math.max(0, Math.min(band.lv[1] + 1, lordLevel) - level);
  return [enough && level < lordLevel ? EquipCode.Level : EquipCode.None, enough, quality, band.cost1 * levels];
}

/** The piece that lags behind comes first: the others only add their costs. */
export function checkEquips(pieces: readonly PieceCheck[]): EquipCheck {
  const held: EquipCheck = { code: EquipCode.None, itemCost: 0 };
  for (const [i, [code, itemEnough, quality, cost]] of pieces.entries()) {
    const first = !i || quality < held.quality! || (quality === held.quality && code < held.code);
    const idle = held.code === EquipCode.None || held.code === EquipCode.Top;
    held.itemCost = first ? cost : held.itemCost + cost;
    if (first || idle) Object.assign(held, { code, itemEnough, quality });
  }
  return held;
}
