import type { RewardRecord } from "../uikit/rewards";

/** Packs for real money, rows of cashGift; they come with the shop. */
export const packs = {
  /** Of each group the first that can still be bought, or else its last one with 0 left. */
  offered: (_groups: readonly (readonly number[])[]): { cashId: number; count: number }[] => [],
  left: (_pack: number): number => 0,
  /** Lets the player pay; `bought` gets what came, once it has come. */
  buy: (_pack: number, _bought: (rewards: RewardRecord["rewardData"]) => void): void => {},
};
