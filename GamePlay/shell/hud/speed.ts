import { getModel } from "#main/ModelManager";
import { offers } from "../../later/offers";

/** The talent that allows higher speeds. */
const FASTER = 21;

/** The highest speed that this player may choose. */
export const maxBattleSpeed = (): number => Math.max(offers.talentValue(FASTER), 2);

/** Seconds that the speed-up still runs. */
export const speedUpLeft = (): number =>
  Math.max((getModel("BattleModel").getAutoBattle().endTime ?? 0) - getModel("UserModel").getServerTime(), 0);

/** At which speed the main line should run now. */
export const wantedSpeed = (): number =>
  speedUpLeft() ? Math.min(getModel("BattleModel").getBattleSpeed(), maxBattleSpeed()) : 1;
