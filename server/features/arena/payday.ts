// Every evening the places are worth something, and on Sunday the season's do.
import type { RankReward } from "#content/ranges";
import { tab } from "#content/tab";
import { cards } from "../../cards";
import { companion } from "../../company/company";
import { type Call, type Shares, shared, toThoseHere, type World } from "../../Feature";
import { sendMail } from "../mail";
import * as city from "./city";
import { seasonNow, seasonTime } from "./seasons";
import { STREET_CUP } from "./standing";

/** Rows of the table "mail". */
const [STREET_DAY, STREET_SEASON, CITY_DAY, CITY_SEASON] = [11, 12, 13, 14];

export function reward(
  call: Call,
  letter: number,
  ranks: { [id: number]: RankReward | undefined },
  rank: number,
): void {
  const row = Object.values(ranks).find((row) => row!.range[0] <= rank && rank <= row!.range[1]);
  if (row) sendMail(call, letter, { param: [String(rank)] }, row.reward);
}

interface Evening {
  /** Places; 0 for whoever is not in that cup. */
  street: number;
  city: number;
  /** The season has ended, too. */
  isOver: boolean;
}
const isOver = (world: World): boolean => world.now >= seasonTime(world, "ft");

/** Places are taken once: what happens until the last letter is there changes nothing. */
export function evening(world: World): { [id: number]: Evening } {
  const over = isOver(world);
  const inCity = new Map(city.orderOf(world).map((id, i) => [id, i + 1]));
  const evenings: { [id: number]: Evening } = {};
  for (const { card, place } of cards(world).page(STREET_CUP))
    if (!companion(card.id)) evenings[card.id] = { street: place, city: inCity.get(card.id) ?? 0, isOver: over };
  return evenings;
}
export function pay(call: Call, { street, city, isOver }: Evening): void {
  reward(call, STREET_DAY, tab.arenaDayRank, street);
  if (isOver) reward(call, STREET_SEASON, tab.arenaSeasonRank, street);
  if (!city) return;
  reward(call, CITY_DAY, tab.arenaNDayRank, city);
  if (isOver) reward(call, CITY_SEASON, tab.arenaNRank, city);
}

/** The best of the last cup that had players in it. */
const best = shared("cityChampions", () => ({ season: 0, ids: [] as number[] }));
export function champions(world: World): Shares {
  const order = city.orderOf(world);
  if (!isOver(world) || order.every((id) => companion(id))) return {};
  Object.assign(best(world), { season: seasonNow(world), ids: order.slice(0, 3) });
  return toThoseHere(world);
}
/** The champion alone hears of it: treating the street is up to them. Whoever is away learns it when they come. */
export function crown(call: Call): void {
  const { season, ids } = best(call);
  if (call.own.crowned === season) return;
  call.own.crowned = season;
  const top3 = ids.map((id) => ({ id }));
  Object.assign(call.player.arena, { top3, hasSend: false });
  if (call.id === ids[0]) call.push("Arena.NotifyTop3", { top3 });
}
