// Shows what the player received: new heroes first, then the receipt, and the risen power.

import { log } from "#engine/log";
import { type AnyView, ShowDialog, ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { ConstUtils, type S_itemShowType } from "#shared/ConstUtils";
import { getItemCfg, getItemType } from "#shared/itemRows";
import { MAIN_GUN } from "../heroes/rules/mainGun";
import type { CommonPowerChange, PowerChange } from "./popups/rewards/CommonPowerChange";
import type { GetReward } from "./popups/rewards/GetReward";
import { isForPhoto } from "./popups/rewards/photos";
import { ShowRewardTips } from "./rewardTips";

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
/** Over each button: a picture, what the player has, and behind it what it takes, such as "/10". */
export interface ButtonCosts {
  item1Img?: string;
  btn1Cost1?: string | number;
  btn1Cost2?: string | number;
  item2Img?: string;
  btn2Cost1?: string | number;
  btn2Cost2?: string | number;
  /** DC4, red: the player can't pay. */
  item1Color?: "DC2" | "DC4";
  item2Color?: "DC2" | "DC4";
}

export interface RewardRecord {
  rewardData: Rewards;
  /** 1 the large pop-up, 3 the small one, 2 only lines that float by. */
  type?: 1 | 2 | 3;
  title?: string;
  titleDesc?: string;
  bottomText?: string;
  /** New heroes are greeted, and there is no receipt after them. */
  greetsOnly?: boolean;
  /** Opens another receipt in place of the usual one. */
  receipt?: (record: RewardRecord) => void;
  /** Vehicles of one kind each get a cell. */
  splitBook?: boolean;
  click?: 1 | 2;
  showBtn?: RewardButtons;
  callBack?: () => void;
  /** Gets the pop-up, which can be filled again for the next draw. */
  initCallBack?: (dialog: GetReward) => void;
  /** All cells are there: the first time, and after every further draw. */
  midAniEndCallBack?: () => void;
  /** The buttons are there. */
  aniEndCallBack?: () => void;
}

export const rowsOf = (rewards: Rewards): readonly RewardEntry[] =>
  "result" in rewards ? ((rewards.result?.show ?? []) as RewardEntry[]) : (rewards as readonly RewardEntry[]);

const { commander, skin } = ConstUtils.itemType;

/**
 * Shows what the player has got; `claim` does it by itself.
 * @example
 * ask("MainBossServer", "TakeAfkReward", {}, ({ show }) => showRewardView({ rewardData: show }));
 * showRewardView({ rewardData: [{ id: GOLD, count: 100 }], type: 2, callBack: () => this.refresh() });
 */
export function showRewardView(record: RewardRecord): void {
  const { type = 1, callBack } = record;
  const rows = rowsOf(record.rewardData).filter(({ id }) => {
    const known = !!getItemCfg(id);
    if (!known) log("no table has the reward", id);
    return known;
  });
  if (type === 2) {
    callBack?.();
    if (rows.length) ShowRewardTips(rows);
    return;
  }
  if (!rows.length) {
    log("nothing to show as a reward");
    return callBack?.();
  }
  const open =
    record.receipt ??
    ((filled: RewardRecord) => ShowDialog("common", isForPhoto(filled, rows) ? "RewardPhoto" : "GetReward", filled));
  const bare = () => open({ ...record, rewardData: rows });
  const receipt = () => (record.greetsOnly ? callBack?.() : bare());
  const { id } = rows[0]!;
  const kind = getItemType(id);
  if (kind === commander && getItemCfg(id)!.type === MAIN_GUN) {
    showPowerChange();
    ShowView("heroesView", "gunMergeShowDialog", { param: { id } }, undefined, receipt);
  } else if (kind === commander) {
    showPowerChange();
    ShowView("heroesView", "HeroesShowDialog", { id }, undefined, receipt);
  } else if (kind === skin)
    ShowView("heroesView", "HeroesSkinShowView", { skinId: id }, undefined, () => {
      showPowerChange();
      receipt();
    });
  else bare();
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
  if (newPower <= oldPower || !ViewManager.Instance().getCurView()) return onDone?.();
  user.clearPowerData();
  showPowerRise({ oldPower, newPower, callback: onDone, lock });
}
/** A number that counts up over the screen on top. */
export function showPowerRise(record: PowerChange): void {
  const view = ViewManager.Instance().getCurView()!;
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
