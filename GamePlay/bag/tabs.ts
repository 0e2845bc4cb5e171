import { ConstUtils } from "#shared/ConstUtils";

const { bagDaoJu, bagCaiLiao, bagYingXiong, bagShenQi, zhuanShuWuQi } = ConstUtils.bagTabType;

/** The bag's tabs. The last two show once there is something in them. */
export const bagTabs = [
  { name: "道具", label: bagDaoJu },
  { name: "材料", label: bagCaiLiao },
  { name: "英雄碎片", label: bagYingXiong },
  { name: "座驾", label: bagShenQi, onlyFull: true },
  { name: "专属", label: zhuanShuWuQi, onlyFull: true },
] as const;

/** The grid of things. */
export const COLUMNS = 5;
export const CELL = 122;
export const GAP = 16;
export const PAD = 14;
