// Rewards for floors as they are listed: those to claim, those just claimed, and the next ones out of reach.
import { Setting } from "#content/tab";
import { ShowTips } from "#main/BaseView";
import type { View } from "#main/registry";
import { I18N } from "#main/text";
import type { Price } from "#uikit/itemRules";
import { isReached } from "../towerRules";

/** Setting: so many out of reach are listed. */
const AHEAD = 7013;
export enum GoalState {
  Due = 1,
  Taken,
  Ahead,
}
export interface Goal {
  id: number;
  tg: number;
  rewards: readonly Price[];
}
export interface ListedGoal extends Goal {
  state: GoalState;
  reached: number;
}

/** `since`: what had been claimed when the list was last shown; without it nothing claimed is listed. */
export function listGoals(goals: readonly Goal[], reached: number, taken: number, since = taken): ListedGoal[] {
  const all = goals.map((goal): ListedGoal => {
    const state = !isReached(goal, reached) ? GoalState.Ahead : goal.id > taken ? GoalState.Due : GoalState.Taken;
    return { ...goal, state, reached: Math.min(reached, goal.tg) };
  });
  const of = (state: GoalState) => all.filter((goal) => goal.state === state);
  return [
    ...of(GoalState.Due),
    ...of(GoalState.Taken).filter(({ id }) => id > since),
    ...of(GoalState.Ahead).slice(0, Setting[AHEAD]),
  ];
}

type Dialog = View<"TowerJinDuRewardDialog" | "TowerStageRewardDialog">["ui"];
type Cell = Parameters<Parameters<Dialog["goals"]["show"]>[1]>[0];
/** `take` brings all that are due at once: the button does it, and so does a tap on one of them. */
export function showGoals(
  { goals, all }: Dialog,
  listed: readonly ListedGoal[],
  name: (tg: number) => string,
  take: () => void,
): void {
  const isDue = ({ state }: ListedGoal) => state === GoalState.Due;
  const waits = listed.some(isDue);
  all.color = waits ? "main" : "off";
  all.text = waits ? I18N("一键领取") : I18N("暂无奖励可领取");
  all.onTap(() => (waits ? take() : ShowTips(I18N("暂无奖励可领取"))));
  goals.show(listed, (cell, goal) => {
    fillGoal(cell, goal, name(goal.tg));
    cell.card.onTap(isDue(goal) ? take : undefined);
  });
}
function fillGoal(cell: Cell, goal: ListedGoal, title: string): void {
  const { state, reached, tg, rewards } = goal;
  cell.card.pic = `tex/ui/panel/${state === GoalState.Due ? "lord" : "card"}`;
  cell.name.text = title;
  cell.progress.show(reached, tg);
  cell.rewards.show(rewards);
  cell.state.visible = state !== GoalState.Due;
  cell.state.text = I18N(state === GoalState.Taken ? "已领取" : "还没到");
}
