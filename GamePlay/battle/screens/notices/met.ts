import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";

/** Kept for each player and enemy, a row of prompt: they have met. */
const MET = "newEnemyShow";
export const meet = (prompt: number): void => setLoaclDataWithUId(`${MET}${prompt}`, "1");
export const hasMet = (prompt: number): boolean => !!getLoaclDataWithUId(`${MET}${prompt}`);
