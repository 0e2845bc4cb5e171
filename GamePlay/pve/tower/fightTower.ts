import { ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, Lang } from "#main/text";
import { sendInTurn } from "#net/ask";
import { send } from "#net/ServerManager";
import type { Init, ServerBattleInfo } from "#proto/gen/messages";
import { ConstUtils } from "#shared/ConstUtils";
import { dialogWd2_5 } from "#uikit/openPopups";
import { beginFight, fighting, ifGranted } from "../../battle/screens/fights";
import type { TowerBattleParams } from "./TowerBattleView";
import { firstOf, floorRow, isLast, placeOf, TOWER_MAIN } from "./towerRules";

const { towerTicket } = ConstUtils.itemTimeID;
export const buyTickets = (): void => dialogWd2_5({ itemId: towerTicket });

/** A floor in words. */
export function floorName(towerId: number, floor: number): string {
  const { lou, ceng } = placeOf(floor);
  return towerId === TOWER_MAIN
    ? format(Lang("TOWER_MAIN_PROGRESS"), lou, ceng)
    : format(Lang("TOWER_CAMP_PROGRESS"), floor - firstOf(towerId) + 1);
}

/** Whether the player has a ticket or a try; otherwise the way to one, or why there is none. */
export function mayClimb(towerId: number): boolean {
  if (towerId === TOWER_MAIN) {
    const ready = getModel("ItemModel").getRecoverCountByItemId(towerTicket) > 0;
    if (!ready) buyTickets();
    return ready;
  }
  const camps = getModel("TowerCampModel");
  if (camps.backToTowerTypeView(towerId)) return false;
  const ready = camps.getTowerCampChallengeTime() > 0;
  if (!ready) ShowTips(Lang("NS_33"));
  return ready;
}

/** The player's next floor of a tower; floor follows floor on the same screen. */
export function fightTower(towerId = TOWER_MAIN): void {
  const begun = beginFight("tower", "TowerBattleView", (info) => floorFight(info, towerId));
  if (towerId === TOWER_MAIN) sendInTurn(fighting(), "TowerServer", "BeginBattle", {}, begun);
  else sendInTurn(fighting(), "TowerServer", "BeginCampBattle", { id: towerId }, begun);
}

export function floorFight(battleData: Init<ServerBattleInfo>, towerId = TOWER_MAIN): TowerBattleParams {
  const floor = floorRow(towerId, battleData.stageId!)!;
  const end = towerId === TOWER_MAIN ? "EndBattle" : "EndCampBattle";
  return {
    battleData,
    towerId,
    floor,
    isComplete: isLast(towerId, floor.id),
    titleDesc: floorName(towerId, floor.id),
    sendBattleEndMsg: (result, answered) => send("TowerServer", end, result, ifGranted(answered)),
    next: () => fightTower(towerId),
  };
}
