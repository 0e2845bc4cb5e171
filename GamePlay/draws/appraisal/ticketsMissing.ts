import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";

const TEN = 10;

/** Tickets that are offered first: those that ten tries still need, as far as the money goes. */
export function ticketsMissing(ticket: number): number {
  const held = (item: number) => getModel("ItemModel").getItemNumById(item);
  const missing = TEN - held(ticket);
  if (missing <= 0) return 1;
  const [currency, price] = tab.itemBuy[ticket]!.prN[0]!;
  return Math.max(price * missing <= held(currency) ? missing : Math.ceil(held(currency) / price), 1);
}
