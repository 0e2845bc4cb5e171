// What players own: counting, paying and granting.
import { tab } from "#content/tab";
import { RET } from "#proto/RET";
import { paidOut } from "../GamePlay/pve/incomeRules";
import { getItemType } from "../GamePlay/uikit/itemRows";
import { type Price, recovered, recoveringAfter } from "../GamePlay/uikit/itemRules";
import { type Call, Refusal } from "./Call";

export const GOLD = 1;
export const STAGE_MATERIAL = 100001;

const HERO = 2;

export function countOf({ player, now }: Call, item: number): number {
  const row = tab.itemTime[item];
  const of = (items: { id: number; count: number }[]) => items.find(({ id }) => id === item);
  return row ? recovered(of(player.recover.items) ?? {}, row, now).count : (of(player.bag.items)?.count ?? 0);
}

/** Takes it away, or refuses the whole request. */
export function pay(call: Call, item: number, count: number): void {
  if (!(count >= 0)) throw new Refusal(RET.Refused);
  if (countOf(call, item) < count) throw new Refusal(RET.ItemNotEnough);
  change(call, item, -count);
}

/** Gives it, and has the reply show it. */
export function grant(call: Call, rewards: readonly Price[]): void {
  for (const [id, count] of rewards) {
    call.show.push({ id, count });
    if (getItemType(id) === HERO) for (let n = 0; n < count; n++) welcome(call, id);
    else change(call, id, count);
  }
}

/** The same for rewards that may hold hours of work: those are paid out at once. */
export function reward(call: Call, rewards: readonly Price[]): void {
  grant(call, paidOut(rewards, call.player.battle.stageId, call.own.begun));
}

function change({ player, now }: Call, id: number, by: number): void {
  const row = tab.itemTime[id];
  if (row) {
    const { items } = player.recover;
    const entry = items.find((item) => item.id === id);
    if (entry) Object.assign(entry, recoveringAfter(entry, row, now, by));
    else items.push({ id, ...recoveringAfter({}, row, now, by) });
    return;
  }
  const entry = player.bag.items.find((item) => item.id === id);
  if (entry) entry.count += by;
  else player.bag.items.push({ id, count: by });
}

/** A hero or main gun comes once; after that it brings the fragments that would have made it. */
function welcome(call: Call, id: number): void {
  const row = tab.heroBase[id]!;
  const { hero, gun } = call.player.heroes;
  if (hero[id] || gun[id]) change(call, row.fr!, row.cn!);
  else if (row.type === 2) gun[id] = { id, star: row.ss!, stage: 0, skills: [], guidBookCount: 0 };
  else
    hero[id] = {
      id,
      star: row.ss!,
      guidBookCount: 0,
      HeroAwakenId: 0,
      HeroAwakenProgress: 0,
      bookId: "",
      exclusiveWeaponLevel: 0,
      isActiveExclusiveWeapon: false,
      skinId: 0,
    };
}
