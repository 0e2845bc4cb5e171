// What an adventure is when it begins.
import { tab } from "#content/tab";
import { FormationType } from "#shared/FormationType";
import { storiesPassed, storyEnds, whatRuns } from "../../../GamePlay/exploration/runRules";
import type { Call, Keeps } from "../../Feature";
import type { Player } from "../../player";
import { sendLeftBehind } from "../mail";

export type Rogue = Keeps<"rogue">["rogue"];
export type Stage = Rogue["stages"][number];

/** What the server alone remembers of the way. */
export const newWay = () => ({
  /** Kinds of stages still to come in this story; the large cards are the last. */
  deck: [] as number[],
  /** Victories of each kind. */
  won: [0, 0, 0],
  /** Number of the last card. */
  last: 0,
  /** The player's power when the team set off: enemies are measured by it. */
  power: 0,
  /** Stops that were entered, odd things that were seen. */
  entered: [] as number[],
  seen: [] as number[],
  /** After the next victory: choices more, cards less. And new offers that cost nothing. */
  more: 0,
  fewer: 0,
  free: 0,
  /** A stop that waits until people were woken up, and the script that allows it. */
  waking: { stage: 0, script: 0 },
  /** The stage that is fought for. */
  fight: 0,
});
export type Way = ReturnType<typeof newWay>;

/** A new run through the same chapter: nobody is hurt, nothing is owned. */
const newRun = () => ({
  progress: 0,
  prepare: false,
  stages: {},
  ownEntries: {},
  ownTreasures: {},
  treasureGrids: {},
  trade: { randEntries: [] },
  event: { TradeDiscount: 0 },
  treasureInfo: { selectTime: 0, ownSelectTimes: 0, randTreasures: [] },
  business: { passTime: 0, passed: false },
  blessEntryInfo: {
    initialSelectTimes: 0,
    selectTimes: 0,
    ownSelectTimes: 0,
    resetTimes: 0,
    randInitialEntries: [],
    randEntries: [],
  },
});
const newChapter = (seasonId: number, chapterId: number) => ({
  ...newRun(),
  seasonId,
  chapterId,
  storyId: storyAt(chapterId, 0),
  maxProgress: 0,
  takenProgress: {},
  resetStageTimes: 0,
  battleInfo: { candidate: {}, heroes: {}, normalRewardCount: 0, eliteRewardCount: 0, bossRewardCount: 0 },
});
const NOTHING = { seasonId: 0, chapterId: 0 };
export const newSeason = ({ seasonId, chapterId } = NOTHING): Rogue => ({
  ...newChapter(seasonId, chapterId),
  entered: 0,
  talent: { active: {} },
});

const PRIZES = 20;
/** What was won and never claimed comes by mail. */
function sendPrizes(call: Call): void {
  const { chapterId, maxProgress, takenProgress } = call.player.rogue;
  const won = (tab.rogueChapter[chapterId]?.story ?? []).slice(0, storiesPassed(storyEnds(chapterId), maxProgress));
  const left = won.filter((story) => !takenProgress[story]).map((story) => tab.rogueStory[story]!.schedule);
  sendLeftBehind(call, left, PRIZES);
}
/** Seasons and chapters follow the server's days. */
export function follow(call: Call): void {
  const { player, own, serverDay } = call;
  const now = whatRuns(serverDay) ?? NOTHING;
  const { seasonId, chapterId } = now;
  const { rogue } = player;
  if (rogue.seasonId === seasonId && rogue.chapterId === chapterId) return;
  sendPrizes(call);
  if (rogue.seasonId !== seasonId) player.rogue = newSeason(now);
  else Object.assign(rogue, newChapter(seasonId, chapterId));
  own.way = newWay();
}
/** Back to the first card. What was won on the way is kept, and so is how far the player once came. */
export function startAnew({ player: { rogue }, own }: Call): void {
  Object.assign(rogue, newRun(), { storyId: storyAt(rogue.chapterId, 0), resetStageTimes: rogue.resetStageTimes + 1 });
  rogue.battleInfo.heroes = {};
  own.way = newWay();
}

/** The story in which somebody is after so many stages; the last one when all are over. */
export function storyAt(chapterId: number, progress: number): number {
  const { story } = tab.rogueChapter[chapterId] ?? { story: [] };
  return story[Math.min(storiesPassed(storyEnds(chapterId), progress), story.length - 1)] ?? 0;
}

/** The team; until it has a place of its own the main line's. */
export function seatedIn({ forms }: Player): number[] {
  const form = forms.forms.find(({ type }) => type === FormationType.Rogue) ?? forms.forms[0]!;
  return Object.values(form.team[0]?.grid ?? {}).map(({ heroId }) => heroId);
}
/** All who came along: the team, and those on the bench. */
export const crewOf = (player: Player): number[] => [
  ...seatedIn(player),
  ...Object.values(player.rogue.battleInfo.candidate).filter(Boolean),
];
