// For which rewards there is a photo instead of a receipt.
import { getModel } from "#main/ModelManager";
import { ConstUtils } from "#shared/ConstUtils";
import { getItemCfg, getItemType, qualityOf } from "#shared/itemRows";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "../../playerStorage";
import type { RewardEntry, RewardRecord } from "../../rewards";

/** Kept on this device: of what there is one. */
const TAKEN = "rewardPhotos";
/** Red and rainbow. */
const RAREST = 6;
const { item, commander, skin, treasure, weaponY } = ConstUtils.itemType;
/** The receipt shows them one by one. */
const shown = new Set<number | undefined>([commander, skin, treasure, weaponY]);

const taken = (): readonly number[] => getLoaclDataWithUId(TAKEN) ?? [];

export const firstOfItsKind = (rows: readonly RewardEntry[]): RewardEntry | undefined =>
  rows.find(
    ({ id, count }) =>
      getItemType(id) === item &&
      qualityOf(getItemCfg(id)!) >= RAREST &&
      getModel("ItemModel").getCountByItemId(id) === count &&
      !taken().includes(id),
  );
export const keepPhoto = (id: number): void => setLoaclDataWithUId(TAKEN, [...taken(), id]);

/** Never while somebody draws again and again, or learns where to tap. */
export const isForPhoto = ({ type = 1, showBtn, initCallBack }: RewardRecord, rows: readonly RewardEntry[]): boolean =>
  type === 1 &&
  !showBtn &&
  !initCallBack &&
  !getModel("GuideModel").isGuiding() &&
  !rows.some(({ id, old }) => old || shown.has(getItemType(id))) &&
  !!firstOfItsKind(rows);
