// What streamers have for the player: gifts by level, letters that want an answer, and something every day.
import { tab } from "#content/tab";
import type { VtuberAward } from "#content/tables/streamers/vtuberAward";
import { TalentType } from "#content/talents";
import type { VtuberData } from "#proto/gen/messages";
import type { Price } from "../../shared/itemRules";
import { lendsTalent, stepRow, stepsDone } from "./growth";

export const [GIFT, LETTER] = [1, 2];

/** In their order. */
export function awardsOf(id: number): VtuberAward[] {
  const [first, last] = tab.vtuber[id]!.award;
  return Array.from({ length: last - first + 1 }, (_, i) => tab.vtuberAward[first + i]!);
}
/** Gifts that wait to be taken. */
export const giftsDue = (id: number, { level, levelReward }: Pick<VtuberData, "level" | "levelReward">) =>
  awardsOf(id).filter(({ type, cond }) => type !== LETTER && cond <= level && (cond > levelReward || !levelReward));
/** Letters without an answer. */
export const lettersDue = (id: number, { level, chatRewards }: Pick<VtuberData, "level" | "chatRewards">) =>
  awardsOf(id).filter(({ type, cond, id }) => type !== GIFT && cond <= level && !chatRewards.includes(id));

/** Something for the player every day, if that is what a breakthrough brings. */
export function dailyGift(step: number): Price | undefined {
  const talent = lendsTalent(step) ? tab.Talent[stepRow(step).para[0]!] : undefined;
  return talent?.type === TalentType.DailyGift ? [talent.para1[0]!, talent.para1[1]!] : undefined;
}
export const dailyGifts = ({ id, lastBreakPoint }: Pick<VtuberData, "id" | "lastBreakPoint">): Price[] =>
  stepsDone(id, lastBreakPoint).flatMap((step) => {
    const gift = dailyGift(step);
    return gift ? [gift] : [];
  });

/** Talents that streamers lend; none while the gift of the day is taken. */
export const lentByStreamers = (vtubers: { [id: number]: VtuberData } = {}): number[] =>
  Object.values(vtubers)
    .filter(({ dailyPrivilege }) => !dailyPrivilege)
    .flatMap(({ id, lastBreakPoint }) => stepsDone(id, lastBreakPoint))
    .filter(lendsTalent)
    .map((step) => stepRow(step).para[0]!);
