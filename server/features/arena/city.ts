// The city's cup: one ladder of places. Whoever beats somebody above changes places with them.
import { CUP_COINS, GOLD } from "#content/items";
import type { Init, RankEntry, RankPage } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { FormationType } from "#shared/FormationType";
import { BattleMode } from "../../../GamePlay/battle/sim/enums";
import { company, peopleOf, somebody } from "../../company/company";
import { shuffled } from "../../company/steady";
import { type Call, Refusal, shared } from "../../Feature";
import type { Player } from "../../player";
import { beginBattle, endLeftBattle, runningBattle } from "../battles";
import type { Fought } from "../battles/fight";
import { fighterOf, lineUp } from "../battles/fighter";
import { grant } from "../items";
import { strongestOf } from "../others";
import { report } from "./reports";
import { arenaOf, mustBeInCity, seasonNow } from "./seasons";

const { ArenaPeak: MODE } = BattleMode;

/** Ids, the best first. */
const ladder = shared("cityCup", () => ({ season: -1, order: [] as number[] }));
const powerOf = (call: Call, id: number): number => somebody(call, id)?.user.power ?? 0;
/** Those who are in it. The company comes first, then each player by strength. */
export function orderOf(call: Call): number[] {
  const kept = ladder(call);
  const season = seasonNow(call);
  if (kept.season !== season) {
    const ids = company().map(({ user }) => user.id);
    Object.assign(kept, { season, order: ids.reverse() });
  }
  return kept.order;
}
/** Whoever stood behind moves up. */
export function leaveCup(call: Call): void {
  const kept = ladder(call);
  kept.order = kept.order.filter((id) => id !== call.id);
}
/** The player's place, from 1. */
export function placeIn(call: Call): number {
  mustBeInCity(call);
  const order = orderOf(call);
  const known = order.indexOf(call.id);
  if (known >= 0) return known + 1;
  const weaker = order.findIndex((id) => powerOf(call, id) < call.player.user.power);
  const at = weaker < 0 ? order.length : weaker;
  order.splice(at, 0, call.id);
  call.player.peakArena = { oldRank: at + 1, newRank: at + 1 };
  return at + 1;
}

const entry = ({ user, avatarInfo, forms }: Player, rank: number): Init<RankEntry> => {
  const common = { power: user.power, heroId: strongestOf(forms.forms[0]!) || undefined };
  return { id: user.id, rank, name: user.name, serverName: user.serverName, avatarInfo, common };
};
/** A page of the ranking, from place `begin` on; whoever is not in it has place 0. */
export function cityRanks(call: Call, begin = 1, count = 3): Init<RankPage> {
  const own = arenaOf(call).hasSignUp ? placeIn(call) : 0;
  const first = Math.max(begin, 1);
  const page = orderOf(call).slice(first - 1, first - 1 + count);
  return { me: entry(call.player, own), ranks: peopleOf(call, page).map((player, i) => entry(player, first + i)) };
}

// ---- five places
const SHOWN = 5;
/** How far above, as a part of the own place: near the top the very next ones. */
const leaps = [0.24, 0.18, 0.13, 0.09, 0.05];
function placesAround(call: Call, own: number): number[] {
  const { peakRfTimes, peakChapTimes } = arenaOf(call);
  const last = orderOf(call).length;
  const above = shuffled(leaps, call.id, peakRfTimes, peakChapTimes)
    .slice(0, 3)
    .map((part) => own - Math.ceil(part * own));
  const places = new Set([...above, own, own + 1].filter((place) => place >= 1 && place <= last));
  for (let far = 1; places.size < SHOWN; far++)
    for (const place of [own - far, own + far])
      if (place >= 1 && place <= last && places.size < SHOWN) places.add(place);
  return [...places].sort((a, b) => a - b);
}
/** The same until the player has another place, or asks for others. */
function offered(call: Call, anew = false): number[] {
  const own = placeIn(call);
  const offer = call.own.cityOffer;
  const isThere = offer.places.length > 0 && offer.places.at(-1)! <= orderOf(call).length;
  if (anew || offer.own !== own || !isThere) Object.assign(offer, { own, places: placesAround(call, own) });
  return offer.places;
}
export const chaps = (call: Call, anew = false) =>
  offered(call, anew).map((rank) => ({ uid: orderOf(call)[rank - 1]!, rank }));
export const city = (call: Call, anew = false) => ({ ranks: cityRanks(call), chaps: chaps(call, anew) });

// ---- battles
export function spendFights(call: Call, count: number): void {
  const arena = arenaOf(call);
  if (arena.peakChapTimes + count > arena.peakMaxTimes) throw new Refusal(RET.BattleBuyTimesLimit);
  arena.peakChapTimes += count;
}
const prize = (call: Call, win: boolean, count = 1): void =>
  grant(call, [
    [CUP_COINS, (win ? 20 : 8) * count],
    [GOLD, (win ? 3000 : 1000) * count],
  ]);

export function begin(call: Call, rank: number) {
  const own = placeIn(call);
  const id = orderOf(call)[rank - 1];
  const rival = id && rank < own ? somebody(call, id) : undefined;
  if (!rival) throw new Refusal(RET.Refused);
  const fighters = [
    lineUp(call, FormationType.ArenaPeakAttack),
    fighterOf(rival, call.now, FormationType.ArenaPeakDefense),
  ];
  const running = runningBattle(call, MODE, { fighters });
  if (running) return { info: running };
  const isOffered = offered(call).includes(rank);
  leave(call);
  if (!isOffered) throw new Refusal(RET.Refused);
  spendFights(call, 1);
  return { info: beginBattle(call, MODE, { fighters }) };
}

export function book(call: Call, battle: Fought) {
  const { info, result } = battle;
  const win = !!result.win;
  const enemyId = info.fighters![1]!.id!;
  const order = orderOf(call);
  const own = placeIn(call);
  const there = order.indexOf(enemyId) + 1;
  // Somebody may have been faster.
  const climbed = win && there && there < own ? own - there : 0;
  if (climbed) {
    order[there - 1] = call.id;
    order[own - 1] = enemyId;
    call.player.peakArena = { oldRank: there, newRank: there };
  }
  report(call, call.own.arenaReports.city, { enemyId, win, rank: 0 - climbed }, battle);
  const beaten = call.for(enemyId);
  if (beaten) {
    report(beaten, beaten.own.arenaReports.city, { enemyId: call.id, win: !win, rank: climbed }, battle);
    if (climbed) {
      beaten.player.peakArena.newRank = own;
      beaten.push("Arena.NotifyPeakRank", { rank: own });
    }
  }
  prize(call, win);
  const reply = { ...city(call), changes: [{ rank: 0 - climbed }, { rank: climbed }] };
  call.own.booked[MODE] = { id: info.id!, reply };
  return reply;
}
export function leave(call: Call, age?: number): void {
  const left = endLeftBattle(call, MODE, age);
  if (left && arenaOf(call).hasSignUp) book(call, left);
}
/** Against somebody who was left behind: no need to fight. */
export function sweep(call: Call, count: number): void {
  const own = placeIn(call);
  if (!offered(call).some((rank) => rank > own)) throw new Refusal(RET.Refused);
  spendFights(call, count);
  prize(call, true, count);
}
