/*
 * Plays one visit to the rogue run: it enters if needed, settles the waiting choices, sends a team
 * when none is prepared, then moves through the offered stages until the run is cleared or none of
 * them lets the team pass. Prizes and talents come last, so they count what this visit reached.
 * The functions share no variables; each reads ExplorationModel anew. The loops therefore need the
 * model to be up to date by the time ask returns.
 */
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { FormationType } from "#shared/FormationType";
import { heroesOf } from "#shared/teams";
import { type ExplorationModel, ExplorationRState } from "../../GamePlay/exploration/ExplorationModel";
import { BENCH, isFight, RogueStageTypeS } from "../../GamePlay/exploration/runRules";
import type { Habit } from "./playing/Habit";
import { sideFight } from "./playing/sideFight";

const { Shop } = RogueStageTypeS;
type Stage = ReturnType<ExplorationModel["getStages"]>[number];
const model = () => getModel("ExplorationModel");

/** Whatever waits to be chosen: the first will do. */
function choose(): void {
  // Each call sends at most one request and passes itself on as the callback, so the next choice
  // is looked up only after the reply. The chain ends when nothing is offered or the limits for
  // starting blessings and treasures are reached.
  const { randInitialEntries = [], randEntries = [], initialSelectTimes = 0 } = model().getData().blessEntryInfo ?? {};
  const [start, after, treasure] = [randInitialEntries[0], randEntries[0], model().treasuresOffered[0]];
  if (after) ask("RogueServer", "SelectBlessEntry", { id: after, init: false }, choose);
  else if (start && initialSelectTimes < model().getInitialMaxSelectTimes())
    ask("RogueServer", "SelectBlessEntry", { id: start, init: true }, choose);
  else if (treasure && model().getTreasureSelectTimes() < model().getTreasureMaxSelectTimes())
    ask("RogueServer", "SelectTreasure", { id: treasure }, choose);
}
/** The main line's team, and the strongest of the others beside it. */
function setOff(): void {
  const team = getModel("FormationModel").getDataByType(FormationType.PVE)!;
  // Heroes already in the team are left out, so nobody stands both in it and on the bench.
  const others = Object.values(getModel("HeroesModel").getHeroData())
    .filter(({ id }) => !heroesOf(team[0]).includes(id))
    .sort((a, b) => b.power - a.power);
  // With one hero left over, the first bench place gets that id and any later ones get 0, which
  // keeps an entry for each place.
  const candidates = BENCH.map((pos, i) => ({ pos, heroId: others[i]?.id ?? 0 }));
  ask("RogueServer", "Save", { form: { type: FormationType.Rogue, team: structuredClone(team) }, candidates });
  ask("RogueServer", "SavePrepare", { monsterAttr: 0 });
}
/** Somebody of the team does. */
function stands(): boolean {
  // Only a recorded 0 rules a hero out. One without an entry counts as standing, so a fresh team
  // may fight before any battle is noted; an empty team may not.
  const { heroes = {} } = model().getData().battleInfo ?? {};
  return heroesOf(getModel("FormationModel").getDataByType(FormationType.Rogue)?.[0]).some((id) => heroes[id] !== 0);
}
/** Past what only talks or sells; into every fight that the tired team can still win. */
function goesOn(stage: Stage): boolean {
  // A tired team is weighed by raising the enemy's power: 1000 against a team at 0.5 counts as
  // 2000. The floor of 0.01 avoids dividing by zero and limits the factor to 100.
  if (isFight(stage.rType))
    return (
      stands() &&
      sideFight(
        stage.ext!.monsterPower / Math.max(model().getAllHeroPercent(), 0.01),
        (begun) => ask("RogueServer", "BeginBattle", { id: stage.id }, begun),
        (report) => ask("RogueServer", "EndBattle", report),
      )
    );
  // A shop is entered and passed at once, with nothing bought.
  if (stage.rType === Shop) {
    ask("RogueServer", "EnterStage", { id: stage.id });
    ask("RogueServer", "BusinessStagePass", { id: stage.id });
  } else ask("RogueServer", "SkipStage", { id: stage.id });
  return true;
}

/** As far as the team comes this week; takes home the prizes, and learns what the stamps pay for. */
export default {
  door: "rogue",
  visit() {
    if (!model().getData().entered) ask("RogueServer", "Enter", {});
    if (!model().chapter) return;
    choose();
    if (!model().getData().prepare) setOff();
    // The search stops at the first stage that goes on, since the list may then be out of date;
    // choices are settled before it is read again.
    while (!model().isClearance() && Object.values(model().getStages()).some((stage) => goesOn(stage!))) choose();
    // Progress is counted from 1 and the entries from 0, so the first one asks for state 1.
    for (const [i, id] of model().chapter!.story.entries())
      if (model().getProgressRewardState(i + 1) === ExplorationRState.Available)
        ask("RogueServer", "TakeProgress", { id });
    for (let next = model().getRogueCanUnlockTalent(); next; next = model().getRogueCanUnlockTalent())
      ask("RogueServer", "ActiveTalent", { id: next[0] });
    model().setRogueEnterRcord(true);
  },
  news: () => (model().chapter ? [`adventure: ${model().chapter!.name}`] : []),
} satisfies Habit;
