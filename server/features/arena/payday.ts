// Every evening the places are worth something, and on Sunday the season's do.

import type { RankReward } from "#content/ranges";
import { tab } from "#content/tab";
import { type Call, everybody, type World } from "../../Feature";
import { sendMail } from "../mail";
import * as city from "./city";
import { arenaOf, seasonTime } from "./seasons";
import * as street from "./street";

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

export function payday(world: World): void {
  const calls = everybody(world);
  for (const call of calls) {
    street.leave(call);
    city.leave(call);
  }
  const some = calls[0];
  if (!some) return;
  const isOver = world.now >= seasonTime(some, "ft");
  for (const [i, { player }] of street.standing(some).entries()) {
    const call = world.for(player.user.id);
    if (!call) continue;
    reward(call, STREET_DAY, tab.arenaDayRank, i + 1);
    if (isOver) reward(call, STREET_SEASON, tab.arenaSeasonRank, i + 1);
  }
  const inCity = calls.filter((call) => arenaOf(call).hasSignUp);
  for (const call of inCity) {
    const place = city.placeIn(call);
    reward(call, CITY_DAY, tab.arenaNDayRank, place);
    if (isOver) reward(call, CITY_SEASON, tab.arenaNRank, place);
  }
  if (isOver && inCity.length) crown(calls, city.orderOf(some).slice(0, 3));
}

/** The champion alone hears of it: treating the street is up to them. */
function crown(calls: readonly Call[], ids: readonly number[]): void {
  const top3 = ids.map((id) => ({ id }));
  for (const call of calls) {
    Object.assign(call.player.arena, { top3, hasSend: false });
    if (call.id === ids[0]) call.push("Arena.NotifyTop3", { top3 });
  }
}
