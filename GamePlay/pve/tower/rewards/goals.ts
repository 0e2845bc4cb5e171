// Rewards for floors as they are listed: those to claim, those just claimed, and the next ones out of reach.
import { Setting } from "#content/tab";
import type { CellOf } from "#engine/list/TableView";
import type { View } from "#main/registry";
import { I18N } from "#main/text";
import type { Price } from "#shared/itemRules";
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

type Cell = CellOf<View<"TowerJinDuRewardDialog">["ui"]["goals"]>;
export function fillGoal(cell: Cell, goal: ListedGoal, title: string): void {
  const { state, reached, tg, rewards } = goal;
  cell.card.pic = `tex/ui/panel/${state === GoalState.Due ? "lord" : "card"}`;
  cell.name.text = title;
  cell.progress.show(reached, tg);
  cell.rewards.show(rewards);
  cell.take.visible = state === GoalState.Due;
  cell.state.visible = state !== GoalState.Due;
  cell.state.text = I18N(state === GoalState.Taken ? "已领取" : "还没到");
}
