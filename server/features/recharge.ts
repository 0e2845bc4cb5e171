// What is paid for with money, or with vouchers. Each offer's own feature says what its products bring (`sells`).
import { DIAMONDS, VIP_POINTS, VOUCHER } from "#content/items";
import { FIRST_VISIT_ACTIVITY, FIRST_VISIT_GIFTS } from "#content/settings";
import { Setting, tab } from "#content/tab";
import { RET } from "#proto/RET";
import type { Price } from "../../GamePlay/shared/itemRules";
import { paidSign } from "../door/accounts";
import { type Call, type Feature, type Keeps, Refusal, type Sale } from "../Feature";
import { features } from "../player";
import { running } from "./activities";
import { countOf, credit, grant, pay } from "./items";
import { sendMail } from "./mail";

export const data = (): Keeps<"recharge"> => ({ recharge: { times: {} } });
/** Numbers of the orders whose payments have come. */
export const own = () => ({ orders: [] as string[] });

/** A row of mail: what was paid for and is no longer sold. */
const TOO_LATE = 23;

/** Twice as many the first time. */
const diamonds: Sale = {
  give: (call, { id, gem = 0 }) => grant(call, [[DIAMONDS, call.player.recharge.times[id]! > 1 ? gem : 2 * gem]]),
};
function saleOf(product: number): Sale | undefined {
  if (tab.recharge[product]?.gem) return diamonds;
  for (const [, feature] of features()) {
    const sale = feature.sells?.(product);
    if (sale) return sale;
  }
  return undefined;
}
/** In diamonds, what the money would have bought. */
const worth = (rmb: number): Price => [DIAMONDS, 10 * rmb];

/**
 * Counts a purchase and gives what was bought. `order`: the number of a payment that a platform has verified; it counts
 * once, whether or not the player is here, and brings something even if the offer is over.
 */
export function grantProduct(call: Call, product: number, order?: string): void {
  const { player, own } = call;
  const row = tab.recharge[product];
  if (!row) throw new Refusal(RET.Refused);
  const sale = saleOf(product);
  // Nobody sells it any more.
  const refused = sale ? sale.refusal?.(call, row) : RET.Refused;
  if (order === undefined) {
    if (refused) throw new Refusal(refused);
  } else {
    if (own.orders.includes(order)) return;
    own.orders.push(order);
    // The first message brings all that follows.
    call.push("Recharge.Notify", { rechargeId: product });
  }
  player.recharge.times[product] = (player.recharge.times[product] ?? 0) + 1;
  credit(call, VIP_POINTS, row.rmb);
  for (const [, feature] of features()) feature.paid?.(call, row);
  if (sale && !refused) sale.give(call, row);
  else sendMail(call, TOO_LATE, {}, sale?.instead?.(call, row) ?? [worth(row.rmb)]);
}

/** Points make the level. */
function rise(call: Call): void {
  const points = countOf(call, VIP_POINTS);
  const reached = Object.entries(tab.vip).flatMap(([level, { exp } = { exp: 0 }]) =>
    exp <= points ? Number(level) : [],
  );
  const { vip } = call.player;
  vip.level = Math.max(vip.level, ...reached);
}

export default {
  whole: ["recharge"],
  changed: rise,

  http: {
    /** A platform's pay service tells of a payment, as often as it likes. */
    "pay/order"({ world, query, sent }) {
      const { payKey } = world.site;
      const order = query.get("order");
      const [player, product] = [Number(query.get("player")), Number(query.get("recharge"))];
      if (!sent || !payKey || !order || query.get("sign") !== paidSign(order, player, product, payKey))
        throw new Error("a payment that nobody vouches for");
      const call = world.for(player);
      if (!call) throw new Error(`nobody ${player} has paid`);
      grantProduct(call, product, order);
      return {};
    },
  },

  services: {
    Player: {
      /** For whoever comes to the bar for the first time. */
      DiamondShopReward(call) {
        const { reward, act } = call.player;
        const run = act.open.find(({ actId }) => actId === Setting[FIRST_VISIT_ACTIVITY]);
        if (!run || reward.diamondShop) throw new Refusal(RET.Refused);
        running(call, run.openId);
        reward.diamondShop = true;
        grant(call, Setting[FIRST_VISIT_GIFTS]);
      },
    },
    Recharge: {
      CashBuy(call, { id }) {
        pay(call, VOUCHER, tab.recharge[id]?.rmb ?? 0);
        grantProduct(call, id);
        return { rechargeId: id };
      },
    },
  },
} satisfies Feature;
