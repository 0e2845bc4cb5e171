import { tab } from "#content/tab";
import { paidSign } from "../../door/accounts";
import type { Asked } from "./WebServices";
import type { WxRuntime } from "./WxRuntime";

interface Order {
  player: number;
  recharge: number;
  account: string;
}

/** Takes orders, believes only the runtime that somebody has paid, and tells the game server. */
export class PayService {
  private readonly orders: Order[] = [];

  /** `players`: by their accounts. `tell` asks the game server, and throws when that refuses. */
  constructor(
    private readonly address: string,
    private readonly runtime: WxRuntime,
    private readonly players: Record<string, number>,
    private readonly key: string,
    private readonly tell: (query: URLSearchParams) => void,
  ) {}

  /** By their addresses, for `WebServices`. */
  readonly services = (): Record<string, (asked: Asked) => unknown> => ({
    [`${this.address}open/v4/pay/order`]: ({ fields }) => this.order(fields),
    [`${this.address}open/v4/pay/cancelorder`]: () => ({ result: { code: 0 } }),
    [`${this.address}notify`]: ({ fields }) => this.confirm(fields),
  });

  /** Product and price are those of the game's row, whatever else the client says. */
  private order({ userId: account = "", appInfo = "{}" }: Record<string, string>): unknown {
    const { playerId, rechargeId } = JSON.parse(appInfo);
    const row = tab.recharge[rechargeId];
    if (!row || this.players[account] !== playerId) return { result: { code: 403, info: "not yours" } };
    const platformOrderId = String(this.orders.push({ player: playerId, recharge: rechargeId, account }));
    const virtual = { mode: "game", env: 0, offerId: platformOrderId, platform: "android", zoneId: "1" };
    const chargeData = { ...virtual, mustcharge: 1, platformOrderId, notifyUrl: `${this.address}notify` };
    return { result: { code: 0, chargeInfo: { chargeCoin: 10 * row.rmb, chargeTotal: row.rmb, chargeData } } };
  }
  private confirm({ userId: account, platformOrderId: order = "" }: Record<string, string>): unknown {
    const known = this.orders[Number(order) - 1];
    if (!known || known.account !== account || !this.runtime.paid.includes(order)) return { result: { code: 402 } };
    const { player, recharge } = known;
    const sign = paidSign(order, player, recharge, this.key);
    this.tell(new URLSearchParams({ order, player: String(player), recharge: String(recharge), sign }));
    return { result: { code: 0 } };
  }
}
