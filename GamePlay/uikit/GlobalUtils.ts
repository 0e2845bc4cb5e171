// What many features call by one name; each part lives in the file of its subject.
import type { Node } from "#engine/Node";
import { ShowHintView, ShowView } from "#main/BaseView";
import { ViewManager } from "#main/ViewManager";
import { getItemCfg, getItemType } from "#shared/itemRows";
import { checkInputValid } from "#shared/names";
import { globalNetworkDialog } from "#shared/notice";
import { GameSdkManager, type VideoDone } from "../sdk/GameSdkManager";
import { GameConfig } from "../startup/GameConfig";
import * as entries from "./entries";
import * as explanations from "./icons/openItem";
import { itemName } from "./itemName";
import * as popups from "./openPopups";
import { battleViewTab } from "./overlays/savePower";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "./playerStorage";
import { showPowerChange, showRewardView, showRewardViewBySort } from "./rewards";
import * as small from "./smallHelpers";
import { getBattleBaseFighter, getBattleBaseInfo, showRoleUseBattle } from "./trialBattle";

/**
 * One object over functions from many modules, so callers need a single import. The spread modules
 * put all their exports in under their own names; if two share a name, the later one in this list
 * wins. Mind that when adding an export to one of them.
 */
export const GlobalUtils = {
  getItemType,
  getItemCfg,
  itemName,
  setLoaclDataWithUId,
  getLoaclDataWithUId,
  checkInputValid,
  ...small,
  battleViewTab,
  // A function and not a plain value, so the address is read from the config at each call.
  getServerUrl: (): string => GameConfig.SERVER_URL,

  showRewardView,
  showRewardViewBySort,
  showPowerChange,
  ...popups,
  globalNetworkDialog,
  // The manager is fetched when the call is made, not when this module loads.
  showRewardVideoAd: (scene: string, done: VideoDone): void => GameSdkManager.Instance().showRewardVideoAd(scene, done),

  getBattleBaseFighter,
  getBattleBaseInfo,
  showRoleUseBattle,

  ...entries,
  ...explanations,
  /** A skill that the player casts, beside its button; sides as for every hint. */
  globalShowSkillDetailHint: (anchor: Node, side: number, data: { id: number; skillLevel?: number }): void =>
    ShowHintView("common", "BattleSkillDetailHint", anchor, side, data),
  CloseHintView: (): void => ViewManager.Instance().CloseHintView(),
  // The dialog gets the caller's object as it is, with the optional `closeCall` in it.
  showHeroesDetailLayer: (data: { id: number; useListData?: boolean; closeCall?: () => void }): void =>
    ShowView("heroesView", "HeroDetailDialog", data),
  // Takes no `useListData`, unlike the dialog above, and opens a different one from the same
  // group.
  showOtherHeroesDetailLayer: (data: { id: number; closeCall?: () => void }): void =>
    ShowView("heroesView", "OtherHeroDetailDialog", data),
};
