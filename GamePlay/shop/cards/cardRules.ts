// What follows from a card's record: for screens and for the server. Times are the server's, in seconds.
import { tab } from "#content/tab";
import type { MonthCard } from "#content/tables/offers/monthCard";
import type { SubCard } from "#proto/gen/messages";
import { DAY_SECS } from "#shared/dates/days";
import { timeAt } from "../../pvp/seasons";

export type Card = Pick<SubCard, "id" | "buyTime" | "count" | "lastTime" | "doubleId" | "doubleTimes">;

export enum MonthState {
  No,
  /** Today's reward waits. */
  Available,
  Received,
  outTime,
}

/** Days that were paid for; a card without an end has no last one. */
const daysBought = ({ id, count }: Card): number => (tab.monthCard[id]?.time ?? 0) * count || Infinity;
/** The last moment in which it is in force. */
export const cardEnd = (card: Card): number => card.buyTime + DAY_SECS * daysBought(card);

/** The card's own days begin at the hour of its purchase. Counted from 0; -1 before the first claim. */
function dayOf(card: Card, time: number): number {
  if (!time) return -1;
  return Math.min(Math.floor((time - card.buyTime) / DAY_SECS), daysBought(card) - 1);
}
/** Days that have begun and were not claimed. */
export const unclaimed = (card: Card, now: number): number => dayOf(card, now) - dayOf(card, card.lastTime);

export function cardState(card: Card | undefined, now: number): MonthState {
  if (!card) return MonthState.No;
  if (now > cardEnd(card)) return MonthState.outTime;
  return unclaimed(card, now) > 0 ? MonthState.Available : MonthState.Received;
}
/** Days that one claim pays. */
export const claimable = (card: Card, now: number): number =>
  Math.min(unclaimed(card, now), tab.monthCard[card.id]!.retain + 1);
/** When it was last claimed, once so many days have been: what is left of a card with an end still waits. */
export function lastTimeAfter(card: Card, days: number, now: number): number {
  const isLeft = Number.isFinite(daysBought(card)) && days < unclaimed(card, now);
  return isLeft ? card.buyTime + DAY_SECS * (dayOf(card, card.lastTime) + days) + 1 : now;
}

/** Days until it ends, today among them; 0 for a card without an end. */
export function daysLeft(card: Card, now: number): number {
  const end = cardEnd(card);
  return Number.isFinite(end) ? Math.max(Math.ceil((end - now) / DAY_SECS), 0) : 0;
}
export const isInForce = (state: MonthState): boolean =>
  state === MonthState.Available || state === MonthState.Received;

/** The week in which this card, or the next one, lasts twice as long; `zone` is what the server's clocks are ahead of UTC. */
export function doublePeriod(id: number, card: Card | undefined, now: number, zone: number) {
  for (const [key, row] of Object.entries(tab.mcDouble)) {
    const { startT, endT, limit, monthCard } = row!;
    const end = timeAt(endT, zone);
    const used = card?.doubleId === Number(key) ? card.doubleTimes : 0;
    if (timeAt(startT, zone) < now && now < end && used < limit && monthCard.includes(id))
      return { id: Number(key), end };
  }
  return undefined;
}

/** What cards in force add to idle work: seconds, and free quick shifts a day. */
export function workPerks(cards: readonly Card[], now: number): { seconds: number; shifts: number } {
  const rows = cards.flatMap((card) => (isInForce(cardState(card, now)) ? (tab.monthCard[card.id] ?? []) : []));
  const sum = (field: "afkTime" | "afkCount") => rows.reduce((all, row) => all + (row[field] ?? 0), 0);
  return { seconds: sum("afkTime"), shifts: sum("afkCount") };
}

/** What decides whether a card is shown at all. */
export interface Seer {
  stageId: number;
  bossLevel: number;
  vip: number;
  serverDay: number;
  hasMineCard: boolean;
  state: MonthState;
}
export function isSeen({ id, stageVis, levelVis, vipVis, serVis }: MonthCard, who: Seer): boolean {
  const above = (most: number | undefined, value: number) => most !== undefined && value > most;
  if (who.stageId < (stageVis ?? 0) || above(levelVis, who.bossLevel) || above(vipVis, who.vip)) return false;
  if (serVis !== undefined && who.serverDay <= serVis) return who.hasMineCard;
  return id !== DIVIDEND || who.state !== MonthState.No;
}

export const [MONTH_PASS, NO_VIDEOS, DIVIDEND, MINE_CARD] = [2, 5, 6, 7];
/** What the dividend card pays after this one. */
export const nextDividend = (id: number): number => (tab.dividend[id + 1] ? id + 1 : 1);
