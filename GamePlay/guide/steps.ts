// The first five stages, step by step: one sentence, one finger, one success, then the next.
//
// Which step it is and what is still to be done follow from the player's data. So a lost stage, a lost line or a new start
// of the game change nothing: the same is asked again.
import { GUIDED_UNTIL } from "#content/settings";
import { Setting, tab } from "#content/tab";
import { firstStage } from "#content/tables/stages/stage";
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { send } from "#net/ServerManager";
import { finger, HELPER, inStreet, known, playsItself, seconds, street } from "#shared/guideNow";
import { HeroesUtils } from "#shared/HeroesUtils";
import { SystemUtils } from "#shared/SystemUtils";
import { readySkill } from "../shell/hud/pointed";
import { type ButtonName, buttonNamed, speakers } from "./buttons";

/** The first that is due counts. */
export interface Ask {
  /** Always, when left out. */
  due?: () => boolean;
  /** Where to tap: the first of these that can be reached. The battle runs only while that is the street. */
  at: readonly ButtonName[];
  /** A row of talk, said beside the first of them. */
  say?: number;
  /** In the street, the finger is here and not on an enemy; nothing is forced. */
  shows?: ButtonName;
  /** Only to whoever has not aimed for a while. */
  whenIdle?: true;
  /** Once it has been read, at the next touch or when something else is asked, it is over for good. */
  brief?: true;
  /** Said in a dialogue instead, once, as soon as the player looks at the street. */
  talk?: number;
  /** Or behind whichever tab of the main screen they are. */
  anywhere?: true;
  /** For the makers, who count how far players come. */
  tag?: string;
}
export interface Step {
  /** By the player's data, this is where they are. */
  fits(): boolean;
  /** Nothing is forced: what is asked only lets the battle wait. */
  free?: true;
  /** Nobody can be late: once enemies are in sight, the fight runs only while the player fires or casts. */
  patient?: true;
  /** `played`: the player has come from the step before, not just through the door. */
  begins?(played: boolean): void;
  asks: readonly Ask[];
}

const at = (n: number) => getModel("BattleModel").getStageId() === firstStage + n - 1;
const lord = () => getModel("HeroesModel").getGrowthStep(null);
const hasHeroes = () => getModel("HeroesModel").getHeroNum() > 0;
const chests = () => Object.keys(tab.chest).some((id) => getModel("ItemModel").getItemNumById(Number(id)) > 0);
/** Nobody has been hired at the fair yet, and the first one is free. */
const firstHire = () => SystemUtils.isOpen("card") && !getModel("DrawModel").getDrawCardNumById(1);
/** The n-th of those who speak is on the team, stands at the first level and can take the next. */
function canBegin(n: number): boolean {
  const hero = speakers()[n - 1]!;
  if (!HeroesUtils.seated().includes(hero)) return false;
  const step = getModel("HeroesModel").getGrowthStep(hero);
  return step.level === 1 && step.possible;
}

const play: Ask = { at: ["street", "fight"], say: 2, whenIdle: true };
/** First the player sees who comes: so long, by a row of Setting. */
const opening = (setting: 303 | 307 | 308): Ask => ({ at: play.at, due: () => seconds() < Setting[setting] });
const hear = (talk: number, more: Partial<Ask> = {}): Ask => ({
  at: ["fight"],
  talk,
  due: () => !known.talks.has(talk),
  ...more,
});

/** Seconds until the first pigeon is to be seen. */
const ARRIVAL = 3;

/** Steps 1 to 8; after them the guide is over. */
export const steps: readonly Step[] = [
  {
    fits: () => at(1),
    patient: true,
    asks: [
      { due: () => !finger.up && seconds() < ARRIVAL, at: ["street"] },
      { due: () => !finger.up && !finger.hasHeld(), at: ["street"], say: 20, tag: "1-1" },
      { due: () => !finger.hasHeld(), at: ["street"], say: 19 },
      play,
    ],
  },
  {
    fits: () => at(2) && getModel("HeroesModel").getLairdData().stage < 1 && lord().possible,
    asks: [
      opening(303),
      hear(3, { tag: "1-3" }),
      { due: () => lord().kind === "level", at: ["lord", "player"], say: 14, tag: "1-5" },
      { at: ["lord", "player"], say: 15, tag: "1-6" },
    ],
  },
  {
    fits: () => at(2),
    patient: true,
    asks: [{ due: hasFreshSkill, at: ["street"], say: 25, shows: "skill", tag: "1-7" }, play],
  },
  {
    fits: () => at(3) && !hasHeroes() && chests(),
    asks: [opening(307), hear(5, { tag: "2-2" }), { at: ["openChest", "chest"], say: 26, tag: "5-2" }],
  },
  {
    fits: () => at(3) || (at(4) && firstHire()),
    asks: [
      { ...hear(6, { tag: "3-1" }), due: () => at(3) && hasHeroes() && !known.talks.has(6) },
      { ...play, due: () => at(3) },
      opening(308),
      hear(7, { tag: "3-2" }),
      { at: ["hire", "card", "chest"], say: 13, tag: "6-3" },
    ],
  },
  {
    // Whoever has grown them still wants to know the way back.
    fits: () => at(4) && (canBegin(1) || canBegin(2) || !inStreet()),
    asks: [
      // The newcomer says hello where they were hired.
      { ...hear(12, { tag: "6-6" }), anywhere: true, due: () => !!buttonNamed("hire") && !known.talks.has(12) },
      { ...opening(308), due: () => inStreet() && seconds() < Setting[308] },
      { due: () => canBegin(1), at: ["hero1", "player"], say: 8, tag: "6-7" },
      { due: () => canBegin(2), at: ["hero2", "player"], say: 9, tag: "6-8" },
      { at: ["fight"], say: 10, tag: "6-9" },
    ],
  },
  {
    // The great wave waits for whoever is elsewhere.
    fits: () => at(4) || (atLast() && !inStreet()),
    free: true,
    begins: freePlay,
    asks: [
      { due: atLast, at: [] },
      // Nobody fights while they read.
      { due: () => ViewManager.Instance().getCurDialogName() === "TalkDialog", at: [] },
    ],
  },
  {
    fits: atLast,
    // Not again to whoever lost the line in the middle of it.
    begins: () => void (seconds() < ARRIVAL && ShowDialog("mainView", "BigWaveDialog")),
    asks: [
      { ...hear(HELPER, { tag: "7-3" }), due: () => isHelped() && !known.talks.has(HELPER) },
      { due: () => isHelped() && !knowsAuto(), at: ["auto", "fight"], say: 23, tag: "7-4" },
      { ...play, due: playsItself, say: 24, brief: true, tag: "7-5" },
      play,
    ],
  },
];
/** The first skill is ready, and the player has never cast it. */
function hasFreshSkill(): boolean {
  const battle = street()?.battleInstance;
  return !!battle?.running && readySkill(battle) === 0 && battle.getPlayerSkills()[0]!.castT === 0;
}
function atLast(): boolean {
  return getModel("BattleModel").getStageId() === Setting[GUIDED_UNTIL];
}
/** Whoever has switched it on may switch it off again. */
const knowsAuto = (): boolean => (known.auto ||= playsItself());
function isHelped(): boolean {
  const battle = street()?.battleInstance;
  return !!battle && known.helped === battle;
}

/** What opened meanwhile is told after these words, save for what the guide itself shows. */
function freePlay(played: boolean): void {
  if (!played) return;
  const ids = ["player", "chest", "card", "double"].map((key) => SystemUtils.getSystemCfg(key)!.id);
  send("PlayerServer", "SaveSystemOpen", { ids });
  ShowDialog("guide", "TalkDialog", { talks: [11] });
}
