// The adventure's rules that need no player: what a stage is, how far a way goes, and who gains from what.
import { Setting, tab } from "#content/tab";
import type { SeasonHeroes } from "#content/tables/exploration/rogueAddition";
import type { RogueTalent } from "#content/tables/exploration/rogueTalent";

/** What waits at a stage. */
export enum RogueStageTypeS {
  None,
  Bonfire,
  Byroad,
  Trade,
  Event,
  NormalBattle,
  EliteBattle,
  BossBattle,
  Shop,
}
export const isFight = (rType: number): boolean =>
  rType >= RogueStageTypeS.NormalBattle && rType <= RogueStageTypeS.BossBattle;
/** Takes the place of all four cards. */
export const isLarge = (rType: number): boolean =>
  rType === RogueStageTypeS.EliteBattle || rType === RogueStageTypeS.BossBattle;

/** Places for those who wait beside the team, and for stages on offer. */
export const BENCH = [1, 2, 3, 4] as const;
export const SLOTS = BENCH;

// ---- how far it goes
const sum = (counts: readonly number[]): number => counts.reduce((all, count) => all + count, 0);
export const stagesOf = (story: number): number => sum(tab.rogueStory[story]?.stage ?? []);
/** After how many stages each story of a chapter is over. */
export function storyEnds(chapter: number): number[] {
  let end = 0;
  return (tab.rogueChapter[chapter]?.story ?? []).map((story) => (end += stagesOf(story)));
}
/** How many stories are over: each of them has made the enemies stronger. */
export const storiesPassed = (ends: readonly number[], progress: number): number =>
  ends.filter((end) => end <= progress).length;
export const chapterDays = (until: number): number =>
  sum(Array.from({ length: until }, (_, i) => tab.rogueChapter[i + 1]?.time ?? 0));

/** What runs on a day of the server, the first being 1; nothing when nothing does. */
export function whatRuns(day: number): { seasonId: number; chapterId: number } | undefined {
  const found = Object.entries(tab.rogueSeason).find(([, row]) => row!.open <= day && day <= row!.close);
  if (!found) return undefined;
  const since = day - found[1]!.open;
  const chapters = Object.keys(tab.rogueChapter).map(Number);
  return { seasonId: Number(found[0]), chapterId: chapters.find((id) => since < chapterDays(id)) ?? chapters.at(-1)! };
}

// ---- who gains
/** Heroes who gain much from a season, and those who gain a little. */
export type Favoured = readonly [much: ReadonlySet<number>, little: ReadonlySet<number>];
export function favouredBy(rows: readonly SeasonHeroes[]): Favoured {
  const listed = (i: 0 | 1) => new Set(rows.flatMap(({ hero }) => hero[i]));
  return [listed(0), listed(1)];
}

/** Whether a blessing works for a hero. */
export function blesses(blessing: number, heroId: number): boolean {
  const { people } = tab.rogueBless[blessing] ?? {};
  const { lb1, lb2 } = tab.heroBase[heroId]!;
  return !!people?.[1].includes({ 1: lb1, 2: lb2, 3: heroId }[people[0]]);
}
type Owned = { readonly [blessing: number]: { num: number } };
/** Who has one once may take it again, if it can be raised. */
export const mayRaise = (owned: Owned, id: number): boolean => owned[id]?.num === 1 && !!tab.rogueBless[id]?.upgrade;
/** Those of a menu that are here. */
export const membersOf = (owned: Owned, suit: number): number[] =>
  (tab.rogueBlessSuit[suit]?.condition ?? []).filter((id) => owned[id]);
/** Of each complete menu one more comes along. */
export const desserts = (owned: Owned): number[] =>
  Object.values(tab.rogueBlessSuit)
    .filter((suit) => membersOf(owned, suit!.id).length === suit!.condition.length)
    .map((suit) => suit!.blessid);

/** The star at which the adventure lends a treasure. */
export const lentStar = (treasure: number): number =>
  Object.values(tab.rogueTreasure)
    .filter((row) => row!.treid === treasure)
    .at(-1)?.star ?? 1;

type Active = { readonly [talent: number]: boolean };
/** What all active talents of a kind give together. */
export const talentsGive = (active: Active, type: RogueTalent["type"]): number =>
  sum(
    Object.keys(active).map((id) => {
      const row = tab.rogueTalent[id]!;
      return row.type === type ? row.para1! : 0;
    }),
  );
const [START, MORE_AT_START] = [21002, 5] as const;
/** How many blessings may be chosen before the way begins. */
export const startPicks = (active: Active): number => Setting[START] + talentsGive(active, MORE_AT_START);
export const talentReady = ({ cond1, cond2 }: RogueTalent, active: Active): boolean =>
  (!cond1 || !!active[cond1]) && (!cond2 || !!active[cond2]);

/** A blessing at the market: whole coins, never too few. `left`: of the price, in per mille; 0 all of it. */
export const priceOf = (blessing: number, left = 0): number =>
  Math.ceil(((tab.rogueBless[blessing]?.price ?? 0) * (left || 1000)) / 1000);
