// Events whose tasks bring points, and whose points bring gifts.
import type { ScoreGift } from "#content/tables/activities/carnivalG";
import type { Tasks } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { reached } from "../GamePlay/activities/scoreRules";
import type { Price } from "../GamePlay/shared/itemRules";
import { type Call, Refusal, type Whole } from "./Feature";
import { rewardsDue } from "./features/activityTasks";
import { countOf, credit, grant } from "./features/items";

interface Scored {
  task: Whole<Tasks>;
  /** Gifts. */
  hasTaken: number[];
}

export function takeGift(call: Call, { hasTaken }: Scored, gifts: readonly ScoreGift[], id: number): void {
  const gift = gifts.find((one) => one.id === id);
  if (!gift || !reached([gift], countOf(call, gift.score[0]), hasTaken).length) throw new Refusal(RET.Refused);
  hasTaken.push(id);
  grant(call, [gift.award]);
}

/** What is done and not claimed: its points count at once, and all else is left for a letter. */
export function countDone(call: Call, { task }: Scored, points: number): Price[] {
  const due = rewardsDue(call, task);
  const scored = due.filter(([item]) => item === points).reduce((sum, [, count]) => sum + count, 0);
  if (scored) credit(call, points, scored);
  return due.filter(([item]) => item !== points);
}

/** It is over: what was earned comes by letter, and the next one begins without points. */
export function settle(call: Call, record: Scored, gifts: readonly ScoreGift[]): Price[] {
  const [points] = gifts[0]!.score;
  const left = countDone(call, record, points);
  const score = countOf(call, points);
  if (score) credit(call, points, -score);
  return [...left, ...reached(gifts, score, record.hasTaken).map(({ award }) => award)];
}
