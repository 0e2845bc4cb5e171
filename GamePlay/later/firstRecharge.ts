/** The pack for a player's first purchase. */
export const firstRecharge = {
  canBuy: (): boolean => false,
  bought: (): boolean => false,
};
