import { BattleConst } from "../sim/BattleConst";

/** What tables give in percent of a picture's own size, as a scale on a layer whose unit is a cell. */
export const inCells = (percent = 100): number => 0.01 * percent * BattleConst.ObjScale;

/** Where a way leads: 0 to the right, 90 up. */
export const degrees = (dy: number, dx: number): number => (Math.atan2(dy, dx) * 180) / Math.PI;
