// How tickets come back for a player. Whatever makes it faster, or more of them, is a function here.
import { LIVE_CARD, MINING_DRILL } from "#content/items";
import { tab } from "#content/tab";
import { TalentType } from "#content/talents";
import type { PlayerData } from "#main/playerData";
import { cardEnd, MINE_CARD } from "../shop/cards/cardRules";

export interface Recovery {
  /** As many as come back by themselves, and seconds for one. */
  most: number;
  wait: number;
  /** So many more up to a time; what has come back until then stays. */
  more: number;
  until: number;
}
type Boost = (row: Recovery, player: PlayerData) => Recovery;

const [FASTER, MORE] = [1, 2];
const science: Boost = (row, { miningAdventure }) => {
  const effects = Object.entries(miningAdventure?.scienceInfo ?? {}).flatMap(([group, { level }]) => {
    const effect = tab.minerScience[Number(group) * 100 + level]?.effect;
    return effect ? [effect] : [];
  });
  const sum = (kind: number) => effects.reduce((all, [of, value]) => (of === kind ? all + value : all), 0);
  const wait = row.wait * (1 - sum(FASTER) / 1000);
  return { ...row, wait: wait > 0 ? wait : row.wait, most: row.most + sum(MORE) };
};

const mineCard: Boost = (row, { sub }) => {
  const card = sub?.cards.find(({ id }) => id === MINE_CARD);
  return card
    ? { ...row, more: tab.monthCard[MINE_CARD]?.mine ?? 0, until: Math.min(cardEnd(card), Number.MAX_SAFE_INTEGER) }
    : row;
};

/** Breakthroughs that only raise what the streamer gives. */
const RAISES = 1;
const streamers: Boost = (row, { live }) => {
  const steps = Object.entries(live?.vtubers ?? {}).flatMap(([id, { lastBreakPoint }]) =>
    (tab.vtuber[id]?.bre ?? []).filter((step) => step <= lastBreakPoint),
  );
  const faster = steps.filter((step) => {
    const { type, para } = tab.vtuberBreak[step]!;
    return type !== RAISES && tab.Talent[para[0] ?? 0]?.type === TalentType.LiveCards;
  });
  return { ...row, wait: Math.ceil(row.wait / (1 + (100 * faster.length) / 1000)) };
};

const boosts: { readonly [ticket: number]: readonly Boost[] } = {
  [MINING_DRILL]: [science, mineCard],
  [LIVE_CARD]: [streamers],
};

export function recoveryOf(ticket: number, player: PlayerData): Recovery {
  const { cc, tm } = tab.itemTime[ticket]!;
  const plain: Recovery = { most: cc, wait: 60 * tm, more: 0, until: 0 };
  return (boosts[ticket] ?? []).reduce((row, boost) => boost(row, player), plain);
}
export const mostAt = ({ most, more, until }: Recovery, time: number): number => most + (time <= until ? more : 0);
