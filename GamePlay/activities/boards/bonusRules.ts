import { CUP_COINS, GOLD, NIGHT_COINS, PRAISE } from "#content/items";
import { Pays } from "#content/tables/activities/actAddition";

/** What there is more of, by where it is paid. */
export const bonusItem: { [where: number]: number } = {
  [Pays.Vault]: GOLD,
  [Pays.Inspection]: PRAISE,
  [Pays.Adventure]: NIGHT_COINS,
  [Pays.Arena]: CUP_COINS,
};
