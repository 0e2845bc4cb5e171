// The buttons that raise all four pieces of a seat: the same on the gear tab and on the hero's own page.

import { type AnyView, ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import { itemPicture } from "#uikit/icons/itemLook";
import type { Offer } from "#uikit/pieces/CostButton";
import { showMissing } from "#uikit/popups/items/showMissing";
import { showPowerChange, showRewardView } from "#uikit/rewards";
import type { EquipMaster } from "../../heroes/models/HeroGear";
import { EQUIP_ITEM, EquipCode, seatCost } from "./equipRules";

/** In ms: the badge takes its light and jumps before anything lies over it. */
const BADGE = 1300;

const heroes = () => getModel("HeroesModel");
/** Requests name the seat whose pieces the hero wears. */
const seatOf = (heroId: number) => ({ gridId: getModel("FormationModel").getPVEEquipIdByHeroId(heroId)! });
const masterOf = (heroId: number) => heroes().getEquipMasterData(heroes().getDataById(heroId)!);

export function seatOffer(heroId: number): Offer {
  const { equips } = heroes().getDataById(heroId)!;
  const { code, itemEnough: enough = false } = heroes().getHeroEquipCanUp({ equips });
  if (code === EquipCode.Top) return { text: I18N("已满级"), color: "off" };
  const quality = code === EquipCode.Quality;
  const text = I18N(quality ? "全部升品" : "全部升级");
  if (code === EquipCode.None && enough) return { text, why: I18N("店长先升级"), color: "off" };
  const have = getModel("ItemModel").getCountByItemId(EQUIP_ITEM);
  const cost = seatCost(equips, quality, heroes().getData().laird.level, have);
  const color = !enough ? "off" : quality ? "second" : "main";
  return { text, icon: itemPicture(EQUIP_ITEM), cost, enough, color, red: enough };
}

/** Levels first, a quality where it is due. `atLord`: what is said when only the lord's level is in the way. */
export function raiseSeat(view: AnyView, heroId: number, atLord: string): void {
  const { code, itemEnough } = heroes().getHeroEquipCanUp(heroes().getDataById(heroId)!);
  if (code === EquipCode.Top) return ShowTips(I18N("等级已满"));
  if (!itemEnough) return showMissing(EQUIP_ITEM);
  if (code === EquipCode.None) return ShowTips(Lang(atLord));
  if (code === EquipCode.Level) return ask("EquipServer", "DisLevel", seatOf(heroId), () => showPowerChange());
  const before = masterOf(heroId);
  ask("EquipServer", "DisQuality", seatOf(heroId), () => {
    const after = masterOf(heroId);
    const risen = after.masterLev > before.masterLev;
    view.delayCall(risen ? BADGE : 0, () => tellOfMaster(before, after), 1);
  });
}

/** Everything that was spent on the seat comes back. */
export function beginAgain(heroId: number): void {
  ask("EquipServer", "Rebirth", seatOf(heroId), (rewardData) => showRewardView({ rewardData }));
}

/** Celebrates a badge that has risen, then the power. */
export function tellOfMaster(oldData: EquipMaster, newData: EquipMaster): void {
  if (newData.masterLev <= oldData.masterLev) return showPowerChange();
  const change = { masterLev: newData.masterLev, oldData, newData, masterData: newData };
  ShowDialog("equipView", "EquipUpQuSucessDialog", change, undefined, () => showPowerChange());
}
