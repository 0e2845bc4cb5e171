// What many features call by one name; each part lives in the file of its subject.
import { platformOffers } from "../later/platform";
import { showLaterDialog, showLaterView } from "../later/screens";
import { GameConfig } from "../startup/GameConfig";
import { globalNetworkDialog } from "../startup/notice";
import * as entries from "./entries";
import { globalShowItemDetailHint } from "./icons/openItem";
import { getItemCfg, getItemType } from "./itemRows";
import { checkInputValid } from "./names";
import * as popups from "./openPopups";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "./playerStorage";
import { showPowerChange, showRewardView, showRewardViewBySort } from "./rewards";
import * as small from "./smallHelpers";
import { getBattleBaseFighter, getBattleBaseInfo, showRoleUseBattle } from "./trialBattle";

export const GlobalUtils = {
  getItemType,
  getItemCfg,
  setLoaclDataWithUId,
  getLoaclDataWithUId,
  checkInputValid,
  ...small,
  getServerUrl: (): string => GameConfig.SERVER_URL,

  showRewardView,
  showRewardViewBySort,
  showPowerChange,
  ...popups,
  globalNetworkDialog,
  showRewardVideoAd: platformOffers.showRewardVideoAd,

  getBattleBaseFighter,
  getBattleBaseInfo,
  showRoleUseBattle,

  ...entries,
  globalShowItemDetailHint,
  showHeroesDetailLayer: (data: object): void => showLaterView("heroesView", "HeroDetailDialog", data),
  showOtherHeroesDetailLayer: (data: object): void => showLaterView("heroesView", "OtherHeroDetailDialog", data),
  CheckShowBagBoxUseDialog: (data: object): void => showLaterDialog("bagView", "BagBoxUseDialog", data),
};
