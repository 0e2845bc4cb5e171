// What important customers can buy once for each of their levels.
import { DIAMONDS } from "#content/items";
import { tab } from "#content/tab";
import { packRefusal } from "../../GamePlay/shop/vip/vipRules";
import { type Feature, Refusal } from "../Feature";
import { grant, pay } from "./items";

/**
 * Sells the pack of a VIP level: packRefusal decides first and its code goes back to the player,
 * then diamonds are paid, the level is marked in vip.buy, and the award is granted.
 */
export default {
  services: {
    Recharge: {
      BuyVipGift(call, { id }) {
        const { vip } = call.player;
        const refused = packRefusal(id, vip);
        if (refused) throw new Refusal(refused);
        const { cost, award } = tab.vip[id]!;
        pay(call, DIAMONDS, cost);
        vip.buy[id] = true;
        grant(call, award);
      },
    },
  },
} satisfies Feature;
