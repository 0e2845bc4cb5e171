// Shows what the player received: new heroes first, then the receipt, and the risen power.
import { log } from "#engine/log";
import type { AnyView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { showLaterDialog, showLaterView } from "../later/screens";
import { ConstUtils, type S_itemShowType } from "./ConstUtils";
import { getItemCfg, getItemType } from "./itemRows";
import type { CommonPowerChange } from "./popups/CommonPowerChange";
import type { GetReward } from "./popups/GetReward";
import { showRewardTips } from "./rewardTips";

export interface RewardEntry {
  id: number;
  count: number;
  showType?: S_itemShowType;
  /** The row that gave the bonus. */
  ext?: { id: number };
  /** What the player had already: `id` is what came in its place. */
  old?: { id: number };
  endTime?: number;
}
/** An answer of the server, or the rewards themselves. */
export type Rewards = readonly RewardEntry[] | { result?: { show?: readonly object[] } };

export interface RewardButtons {
  btnName1: string;
  /** Without it there is one button. */
  btnName2?: string;
  cllBack1?: () => void;
  cllBack2?: () => void;
  /** A tap beside them closes, too, and costs are shown. */
  showTouch?: boolean;
  btnCost?: ButtonCosts;
}
export interface ButtonCosts {
  btn1Cost1?: string | number;
  btn1Cost2?: string | number;
  btn2Cost1?: string | number;
  btn2Cost2?: string | number;
  item1Img?: string;
  item2Img?: string;
  /** The player can't pay. */
  short1?: boolean;
  short2?: boolean;
}

export interface RewardRecord {
  rewardData: Rewards;
  /** 1 the large pop-up, 3 the small one, 2 only lines that float by. */
  type?: 1 | 2 | 3;
  title?: string;
  titleDesc?: string;
  bottomText?: string;
  /** Vehicles of one kind each get a cell. */
  splitBook?: boolean;
  click?: 1 | 2;
  showBtn?: RewardButtons;
  callBack?: () => void;
  initCallBack?: (dialog: GetReward) => void;
  aniEndCallBack?: () => void;
}

export const rowsOf = (rewards: Rewards): readonly RewardEntry[] =>
  "result" in rewards ? ((rewards.result?.show ?? []) as RewardEntry[]) : (rewards as readonly RewardEntry[]);

const { commander, skin } = ConstUtils.itemType;
const MAIN_GUN = 2;

export function showRewardView(record: RewardRecord): void {
  const { type = 1, callBack } = record;
  const rows = rowsOf(record.rewardData).filter(({ id }) => {
    const known = !!getItemCfg(id);
    if (!known) log("no table has the reward", id);
    return known;
  });
  if (type === 2) {
    callBack?.();
    if (rows.length) showRewardTips(rows);
    return;
  }
  if (!rows.length) {
    log("nothing to show as a reward");
    return callBack?.();
  }
  const receipt = () => ViewManager.Instance().ShowDialog("common", "GetReward", { ...record, rewardData: rows });
  const { id } = rows[0]!;
  const kind = getItemType(id);
  if (kind === commander && getItemCfg(id)!.type === MAIN_GUN) {
    showPowerChange();
    showLaterDialog("heroesView", "gunMergeShowDialog", { param: { id } }, receipt);
  } else if (kind === commander) {
    showPowerChange();
    showLaterView("heroesView", "HeroesShowDialog", { id }, receipt);
  } else if (kind === skin)
    showLaterView("heroesView", "HeroesSkinShowView", { skinId: id }, () => {
      showPowerChange();
      receipt();
    });
  else receipt();
}

/** Plain rewards first, then those of bonuses. */
export function showRewardViewBySort(record: RewardRecord): void {
  const rewardData = [...rowsOf(record.rewardData)].sort((a, b) => (a.showType ?? 0) - (b.showType ?? 0));
  showRewardView({ ...record, rewardData });
}

const POWER = "CommonPowerChange";
/** Celebrates the last rise of the player's power, once. */
export function showPowerChange(onDone?: () => void, lock = false): void {
  const user = getModel("UserModel");
  const [oldPower, newPower] = user.getPowerData();
  const view = ViewManager.Instance().getCurView();
  if (newPower <= oldPower || !view) return onDone?.();
  user.clearPowerData();
  const record = { oldPower, newPower, callback: onDone, lock };
  const shown = view.layers.find((layer) => layer.className === POWER);
  if (shown) return (shown as CommonPowerChange).showNumber(record);
  ViewManager.Instance().CreatePanelLayer(
    "common",
    POWER,
    (layer: AnyView) => view.mountLayer(layer),
    record,
    (root) => view.rootNode.add(root, 999),
  );
}
