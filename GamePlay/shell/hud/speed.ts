import { getModel } from "#main/ModelManager";
import { DateTool } from "#shared/DateTool";
import { talentValue } from "#shared/talentValue";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { highestSpeed, LOWEST } from "./speedRules";

/** The talent that allows higher speeds. */
const FASTER = 21;

/** The highest speed that this player may choose. */
export const maxBattleSpeed = (): number => highestSpeed(talentValue(FASTER));

/** Kept on this device for each highest speed: the player has seen where it is chosen. */
const key = (speed: number): string => `battleSpeedTips${speed}`;
/** A speed that is news to the player; 0 without one. */
export function newSpeed(): number {
  const speed = maxBattleSpeed();
  return speed > LOWEST && !getLoaclDataWithUId(key(speed)) ? speed : 0;
}
export const saveNewSpeed = (): void => setLoaclDataWithUId(key(maxBattleSpeed()), true);

/** Seconds that the speed-up still runs. */
export const speedUpLeft = (): number => DateTool.secondsTo(getModel("BattleModel").getAutoBattle().endTime ?? 0);

/** At which speed the main line should run now. */
export const wantedSpeed = (): number =>
  speedUpLeft() ? Math.min(getModel("BattleModel").getBattleSpeed(), maxBattleSpeed()) : 1;
