import { FIRST_PACK_ABOVE } from "#content/settings";
import { Setting } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ServerManager, send } from "#net/ServerManager";

/** Reports the player's first lost battle, once there is a line. True when the pack for a first purchase should be offered now. */
export function showFirstFailCharge(): boolean {
  if (!ServerManager.Instance()?.isOpen || getModel("UserModel").getCLDBData()?.firstBattleFail) return false;
  send("BattleServer", "FirstFail", {});
  const canBuy = getModel("ActivityFirstRcgModel").checkFirCanBuy();
  return canBuy && getModel("BattleModel").getStageId() > Setting[FIRST_PACK_ABOVE];
}
