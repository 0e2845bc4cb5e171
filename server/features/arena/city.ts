// The city's cup: one ladder of places. Whoever beats somebody above changes places with them.
import { CUP_COINS, GOLD } from "#content/items";
import { Pays } from "#content/tables/activities/actAddition";
import type { Init, RankPage } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { FormationType } from "#shared/FormationType";
import { BattleMode } from "../../../GamePlay/battle/sim/enums";
import { grantRaised } from "../../bonuses";
import { type Card, cards } from "../../cards";
import { company, somebody } from "../../company/company";
import { shuffled } from "../../company/steady";
import { type Call, Refusal, shared, type World } from "../../Feature";
import { beginBattle, endLeftBattle, runningBattle } from "../battles";
import type { Fought } from "../battles/fight";
import { fighterOf, lineUp } from "../battles/fighter";
import { rankEntry } from "../others";
import { report } from "./reports";
import { arenaOf, mustBeInCity, seasonNow, signUp } from "./seasons";
import { FAR_ENOUGH } from "./standing";

const { ArenaPeak: MODE } = BattleMode;

interface Cup {
  season: number;
  /** Ids, the best first. */
  order: number[];
}
const cups = shared("cityCup", (): Cup & { last: Cup } => ({ season: -1, order: [], last: { season: -1, order: [] } }));
/** That of the season. The last one still counts for what was due in it. */
function cupOf(call: Call | World): Cup {
  const kept = cups(call);
  const season = seasonNow(call);
  if (kept.season === season) return kept;
  if (kept.last.season === season) return kept.last;
  const last = { season: kept.season, order: kept.order };
  const ids = company().map(({ user }) => user.id);
  return Object.assign(kept, { season, order: ids.reverse(), last });
}
/** Those who are in it. The company comes first, then each player by strength. */
export const orderOf = (call: Call | World): number[] => cupOf(call).order;
/** Each comes in above the first who is weaker. */
function letIn(call: Call | World, cardsOfNew: readonly Card[]): void {
  const order = orderOf(call);
  const { get } = cards(call);
  const known = new Set(order);
  const coming = cardsOfNew.filter(({ id }) => !known.has(id)).sort((a, b) => b.power - a.power);
  const all = order.flatMap((id) => {
    const power = get(id)?.power ?? 0;
    const weaker = coming.findIndex((one) => one.power <= power);
    return [...coming.splice(0, weaker < 0 ? coming.length : weaker).map((one) => one.id), id];
  });
  cupOf(call).order = [...all, ...coming.map(({ id }) => id)];
}
/** The cup begins: whoever has come far enough is in it, here or away. */
export const open = (world: World): void =>
  letIn(
    world,
    cards(world)
      .page(FAR_ENOUGH)
      .map(({ card }) => card),
  );
/** The same for one who comes, or gets so far later on. */
export function enter(call: Call): void {
  signUp(call);
  if (arenaOf(call).hasSignUp) placeIn(call);
}
/** Whoever stood behind moves up. */
export function leaveCup(call: Call): void {
  const cup = cupOf(call);
  cup.order = cup.order.filter((id) => id !== call.id);
}
/** The player's place, from 1. Others may have come in above. */
export function placeIn(call: Call): number {
  mustBeInCity(call);
  if (!orderOf(call).includes(call.id)) letIn(call, [cards(call).get(call.id)!]);
  const place = orderOf(call).indexOf(call.id) + 1;
  const { peakArena } = call.player;
  if (peakArena.newRank !== place) call.player.peakArena = { oldRank: peakArena.oldRank || place, newRank: place };
  return place;
}

/** A page of the ranking, from place `begin` on; whoever is not in it has place 0. */
export function cityRanks(call: Call, begin = 1, count = 3): Init<RankPage> {
  const own = arenaOf(call).hasSignUp ? placeIn(call) : 0;
  const first = Math.max(begin, 1);
  const page = orderOf(call).slice(first - 1, first - 1 + count);
  const { get } = cards(call);
  return {
    me: rankEntry(get(call.id)!, own),
    ranks: page.flatMap((id) => get(id) ?? []).map((card, i) => rankEntry(card, first + i)),
  };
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
function spendFights(call: Call, count: number): void {
  const arena = arenaOf(call);
  if (arena.peakChapTimes + count > arena.peakMaxTimes) throw new Refusal(RET.BattleBuyTimesLimit);
  arena.peakChapTimes += count;
}
const prize = (call: Call, win: boolean, count = 1): void =>
  grantRaised(call, Pays.Arena, [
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
