import { DIAMONDS, GOLD, MEDALS } from "#content/items";
import { getModel } from "#main/ModelManager";
import { net } from "#net/fakeServer";
import { RET } from "#proto/RET";

const counted = { gold: GOLD, medals: MEDALS, diamonds: DIAMONDS };
type Money = keyof typeof counted;
const kinds = Object.keys(counted) as Money[];
/** Nobody asks so often for what they can't have. */
const ENDLESS = 5000;
/** By money, what each request has brought or taken. */
export type Amounts = { [money in Money]: { [request: string]: number } };

/** Writes down what comes in and what goes, and where. */
export class Ledger {
  readonly amounts: Amounts = { gold: {}, medals: {}, diamonds: {} };
  /** How often the server has said no, by request and code. */
  readonly refused: { [request: string]: number } = {};
  private held = this.count();
  private last = "";

  constructor() {
    const { answer } = net;
    net.answer = (service, method, request) => {
      this.write();
      this.last = `${service.replace(/Server$/, "")}.${method}`;
      const reply = answer(service, method, request);
      const { code = RET.Success } = reply.result ?? {};
      if (code !== RET.Success) this.refuse(`${this.last} ${code}`);
      return reply;
    };
  }
  /** Habits that go on until nothing is left to do would never end. */
  private refuse(request: string): void {
    this.refused[request] = (this.refused[request] ?? 0) + 1;
    if (this.refused[request]! > ENDLESS) throw new Error(`asked again and again: ${request}`);
  }
  /** What has changed since the last request was its work. */
  write(): void {
    const now = this.count();
    for (const money of kinds) {
      const change = now[money] - this.held[money];
      if (change) this.amounts[money][this.last] = (this.amounts[money][this.last] ?? 0) + change;
    }
    this.held = now;
  }
  private count(): { [money in Money]: number } {
    const count = (money: Money) => getModel("ItemModel").getItemNumById(counted[money]);
    return { gold: count("gold"), medals: count("medals"), diamonds: count("diamonds") };
  }
}

const SHOWN = 8;
const sum = (amounts: readonly [string, number][]): number => amounts.reduce((all, [, amount]) => all + amount, 0);

/** A line for each money: how much came and went, and through what most of it. */
export function ledgerLines(amounts: Amounts): string[] {
  return kinds.map((money) => {
    const all = Object.entries(amounts[money]).sort(([, a], [, b]) => Math.abs(b) - Math.abs(a));
    const [came, went] = [all.filter(([, amount]) => amount > 0), all.filter(([, amount]) => amount < 0)];
    const most = all.slice(0, SHOWN).map(([request, amount]) => `${request} ${amount}`);
    return `  ${money}: ${sum(came)} came, ${-sum(went)} went: ${most.join(", ")}`;
  });
}
