// Each guild has its own chain of bosses. Who hit them how hard stands beside it, and is paid when they fall.
import type { Init, RankEntry, RankPage, SC_GuildBoss } from "#proto/gen/messages";
import { sum } from "../../../GamePlay/heroes/power/sum";
import { bossAfter, bossIds, isLast, lifeOf, prizeFor, triesOf } from "../../../GamePlay/unionwars/boss/chain";
import { type Board, cards, cardsOf } from "../../cards";
import { companion } from "../../company/company";
import { sendOut } from "../../errands";
import { type Call, sharedMap, type World } from "../../Feature";
import { rankEntry } from "../others";
import { memberIds, type Union, unionCards } from "./unions";

/** A member's best one on a boss. */
interface Hit {
  player: number;
  damage: number;
}
export interface Chain {
  /** The last one beaten, and what the next one has lost. */
  stageId: number;
  hp: number;
  /** By boss, of equals whoever was first comes first. Those whom nobody can look at any more are forgotten. */
  hits: { [boss: number]: Hit[] };
  /** The week in which the last of all fell: the next one starts anew. */
  doneIn: number;
  /** How many have fallen, in all rounds, and how strong the guild was then. */
  beaten: number;
  power: number;
  /** Tries that the company has made today. */
  day: number;
  tried: { [companion: number]: number };
}
const chains = sharedMap<Chain>("guildChain");
const untouched = () => ({ stageId: 0, hp: 0, hits: {}, doneIn: 0 });
const weekOf = ({ clock, now }: World | Call): number => clock.week(clock.day(now));

export function chainOf(at: World | Call, union: Union): Chain {
  const { guildId } = union;
  const chain = chains(at).get(guildId);
  if (chain && !(chain.doneIn && chain.doneIn < weekOf(at))) return chain;
  const before = beatenBefore(union);
  const first = { ...untouched(), stageId: before, beaten: before, power: 0, day: 0, tried: {} };
  chains(at).set(guildId, chain ? { ...chain, ...untouched() } : first);
  return chains(at).get(guildId)!;
}
/** What somebody of the company does in a fight: as their teams really do, more or less. */
export const damageOf = (id: number): number => 0.16 * (companion(id)?.user.power ?? 0) ** 1.5;
/** Whoever was here before anybody came has got as far as takes longer than a day now. */
function beatenBefore(union: Union): number {
  if (!union.builtIn) return 0;
  const aDay = triesOf().free * sum(memberIds(union).map(damageOf));
  return (
    bossIds()
      .filter((boss) => lifeOf(boss) < aDay)
      .at(-1) ?? 0
  );
}
export const forgetChain = (at: World | Call, { guildId }: Union): void => chains(at).delete(guildId);

export const isDone = ({ stageId }: Chain): boolean => isLast(stageId);
export const bossNow = ({ stageId }: Chain): number => bossAfter(stageId);

// ---- a hit
/** So many bosses can be looked at: the present one and those before it. */
const SEEN = 3;
/** Somebody takes it as much of its life as it has. True when it falls: that happens to each once. */
export function strike(at: World | Call, union: Union, player: number, most: number): boolean {
  const chain = chainOf(at, union);
  const boss = bossNow(chain);
  const damage = Math.min(most, lifeOf(boss) - chain.hp);
  const hits = (chain.hits[boss] ??= []);
  const best = hits.find((hit) => hit.player === player);
  if (!best || damage > best.damage) chain.hits[boss] = [...hits.filter((hit) => hit !== best), { player, damage }];
  chain.hp += damage;
  if (chain.hp < lifeOf(boss)) return false;

  Object.assign(chain, { stageId: boss, hp: 0, beaten: chain.beaten + 1 });
  chain.power = unionCards(at).get(union.guildId)?.power ?? 0;
  if (isLast(boss)) chain.doneIn = weekOf(at);
  payPlaces(at, chain, boss);
  for (const old of Object.keys(chain.hits).map(Number)) if (old <= bossNow(chain) - SEEN) delete chain.hits[old];
  return true;
}
/** What comes by letter when a boss has fallen. */
export interface Place {
  boss: number;
  place: number;
}
function payPlaces(at: World | Call, chain: Chain, boss: number): void {
  const shares: { [player: number]: Place } = {};
  for (const [i, { player }] of placed(chain, boss).entries())
    if (!companion(player) && prizeFor(boss, i + 1)) shares[player] = { boss, place: i + 1 };
  sendOut(at, "guildBoss.pay", shares);
}

export function forgetHits(at: World | Call, union: Union, player: number): void {
  const { hits } = chainOf(at, union);
  for (const boss of Object.keys(hits).map(Number)) hits[boss] = hits[boss]!.filter((hit) => hit.player !== player);
}

// ---- what members see
const placed = ({ hits }: Chain, boss: number): Hit[] => [...(hits[boss] ?? [])].sort((a, b) => b.damage - a.damage);
/** The player's best hit on the last boss that they fought. Once all have fallen it is the last of all for everybody. */
export function recordOf(chain: Chain, player: number): { stageId: number; maxHp: number } {
  const { hits, stageId } = chain;
  const damageTo = (boss: number) => hits[boss]?.find((hit) => hit.player === player)?.damage ?? 0;
  if (isDone(chain)) return { stageId, maxHp: damageTo(stageId) };
  for (const boss of Object.keys(hits).map(Number).reverse()) {
    const maxHp = damageTo(boss);
    if (maxHp) return { stageId: boss, maxHp };
  }
  return { stageId: 0, maxHp: 0 };
}
const BEST = 3;
const PAGE = 20;
function pageOf(entries: Init<RankEntry>[], me: Init<RankEntry> | undefined): Init<RankPage> {
  const top = entries.filter(({ rank = 0 }) => rank <= BEST);
  return { top, ranks: entries.slice(top.length), me };
}
/** Those who hit a boss hardest, as `viewer` sees them. */
export function hitPage(at: World | Call, chain: Chain, viewer: number, boss = bossNow(chain), from = 1, count = PAGE) {
  const { get } = cards(at);
  const all = placed(chain, boss).flatMap(({ player, damage }, i) => {
    const card = get(player);
    return card ? rankEntry(card, i + 1, damage) : [];
  });
  return pageOf(
    all.slice(from - 1, from - 1 + count),
    all.find(({ id }) => id === viewer),
  );
}
/** The state of the fight. */
export function stateOf(at: World | Call, union: Union, viewer: number): Pick<Init<SC_GuildBoss>, "rank" | "stage"> {
  const chain = chainOf(at, union);
  const { stageId, hp } = chain;
  return { rank: hitPage(at, chain, viewer), stage: { stageId, hp } };
}
/** The next boss comes: all who are here see it, but for whoever brought it down and hears it by the answer. */
export function tellOfNext(at: World | Call, union: Union, striker: number): void {
  const here = at.here();
  const chain = chainOf(at, union);
  for (const id of memberIds(union)) {
    const member = id !== striker && here.has(id) ? at.for(id) : undefined;
    if (!member) continue;
    member.push("GuildBoss.Notify", stateOf(at, union, id));
    if (isDone(chain)) member.player.guildBoss = recordOf(chain, id);
  }
}

// ---- all guilds
const chainCards = cardsOf(chains, ({ beaten, power }, id) => ({ id, name: "", power, beaten }));
type ChainCard = NonNullable<ReturnType<ReturnType<typeof chainCards>["get"]>>;
const BY_BEATEN: Board<ChainCard> = { score: ({ beaten }) => beaten || undefined };
/** Guilds by the bosses that they have beaten. */
export function guildPage(at: World | Call, own: Union, from: number, count: number): Init<RankPage> {
  const ranks = chainCards(at);
  const page = (first: number, many: number) =>
    ranks.page(BY_BEATEN, first, many).map(({ card: { id }, place, score }): Init<RankEntry> => {
      const { name, avatar, flag } = unionCards(at).get(id) ?? {};
      return { id, rank: place, name, avatar, flag, common: { score } };
    });
  const place = ranks.place(BY_BEATEN, own.guildId);
  return pageOf(page(from, count), place ? page(place, 1)[0] : undefined);
}
