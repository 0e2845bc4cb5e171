// After a war each of those who were signed up opens a box.
import { WAR_BOXES_AFTER } from "#content/settings";
import { Setting, tab } from "#content/tab";
import type { Init, SettleBox } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { startOf, UnionGvgPeriod } from "../../../../GamePlay/unionwars/war/phases";
import { type Call, Refusal, type World } from "../../../Feature";
import { grant } from "../../items";
import { clashOf, mustBeIn } from "./player";
import { drawPrize, hasWon, type Meeting, peopleOn, type Side } from "./state";
import { tellOfBox } from "./telling";

/**
 * Lets each person who was signed up open one box once the settlement is far enough along. Boxes
 * are numbered from 1, one for each of the side's people, and `own.boxes` keeps the opened ones by
 * player. Players come through `takeBox`, which checks and grants, while the company calls
 * `openBox` directly and gets no items from it.
 */
const isTaken = ({ boxes }: Side, gridId: number): boolean => Object.values(boxes).some((box) => box.gridId === gridId);

/**
 * The setting is in minutes, counted from the start of the settlement.
 */
export const areOpen = (at: World | Call, { war }: Meeting): boolean =>
  at.now >= startOf(war.openTime, UnionGvgPeriod.Settlement) + 60 * Setting[WAR_BOXES_AFTER];

/** Somebody opens a box, the first one that is closed if it is all the same to them. */
export function openBox(at: World | Call, meeting: Meeting, player: number, wanted?: number): Init<SettleBox> {
  const { own } = meeting;
  // With three people and box 1 taken, this gives 2 and 3.
  const closed = peopleOn(own).flatMap((_, i) => (isTaken(own, i + 1) ? [] : [i + 1]));
  const box = { gridId: wanted ?? closed[0]!, tbId: drawPrize(hasWon(meeting), Math.random()) };
  own.boxes[player] = box;
  tellOfBox(at, own, player, box);
  return box;
}

export function takeBox(call: Call, gridId: number) {
  const meeting = mustBeIn(call, UnionGvgPeriod.Settlement);
  const { own } = meeting;
  if (!areOpen(call, meeting)) throw new Refusal(RET.ClashStageSettleNotStart);
  if (own.boxes[call.id]) throw new Refusal(RET.ClashGuildAlreadyTakeReward);
  // Box `gridId` exists if the side has that many people, so 0 finds nobody.
  if (!peopleOn(own)[gridId - 1]) throw new Refusal(RET.ClashGridNotExist);
  // Checked here because `openBox` takes a wanted number as it is.
  if (isTaken(own, gridId)) throw new Refusal(RET.ClashGuildGridAlreadyTakeReward);
  const box = openBox(call, meeting, call.id, gridId);
  const { item, num } = tab.unionPvpResult[box.tbId!]!;
  grant(call, [[item, num]]);
  clashOf(call).hasTaken = true;
  return { info: { takenInfos: { [call.id]: box } } };
}
