/*
 * Supplies the star's screens with sample parameters and with players to show them to. The default
 * export holds what each screen is opened with, while players prepares the server's data under the
 * same keys, so a key must match in both. Keys with a suffix show the same screen in another
 * state.
 */
import { CAMP_TICKET, FAIR_TICKET, LUNCH, MEDALS, PURSE, STAR_TICKET, TEA, TREASURE_TICKET } from "#content/items";
import type { Samples } from "#main/BaseView";
import type { Call } from "../../../server/Feature";
import { grant } from "../../../server/features/items";
import type { SamplePlayers } from "../../sampleGame";

const [STAR, PIECES] = [112, 103112];

/** Has drawn for so many points, and others have, too. */
function guest(call: Call, score: number, taken: number[] = []): void {
  // Needs an opening with theme 1 in the player's data; without one the assignment below throws.
  const [event] = call.player.act.timeLimitDraw;
  const time = call.now;
  Object.assign(event!.drawInfos[1]!, {
    score,
    hasTaken: Object.fromEntries(taken.map((id) => [id, true])),
    cardInfos: [{ time, name: "汤小宝", itemId: STAR, itemNum: 1 }],
    piecesInfos: [{ time: time - 9, name: "百年老字号面馆传人", itemId: PIECES, itemNum: 20 }],
  });
  // The first five tasks get progress, and the fifth is also marked as taken, so the list shows
  // both states. Fewer than five tasks would throw.
  for (const job of event!.task.jobs.slice(0, 5)) job.progs[0]!.prog = 10;
  event!.task.jobs[4]!.hasTake = true;
  grant(call, [
    [STAR_TICKET, 27],
    [PIECES, 34],
  ]);
}
const regular = (call: Call): void => guest(call, 230, [1]);

const event = { openId: 1, actId: 6001, themeId: 1 };
const thing = (id: number, count = 1) => ({ id, count });
const rewardData = [
  ...[thing(PIECES, 20), thing(FAIR_TICKET), thing(LUNCH), thing(MEDALS), thing(PIECES, 20)],
  ...[thing(CAMP_TICKET), thing(PURSE), thing(TEA), thing(LUNCH), thing(TREASURE_TICKET)],
];
const showBtn = { btnName1: "确认", btnName2: "再抽10次", showTouch: true };

export default {
  LimitTimeDrawView: undefined,
  "LimitTimeDrawView:new": undefined,
  "LimitTimeDrawView:late": undefined,
  LimitTimeDrawTaskDialog: event,
  LimitDrawBuyDialog: { cost: STAR_TICKET, themeId: 1 },
  LimitDrawRewardDialog: { rewardData, showBtn },
  DrawShowView: { acId: 1, openId: 1 },
  "DrawShowView:new": { acId: 1, openId: 1 },
} satisfies Samples;

export const players: SamplePlayers = {
  LimitTimeDrawView: regular,
  "LimitTimeDrawView:late": (call) => guest(call, 760, [1, 2, 3, 4, 5, 6]),
  LimitTimeDrawTaskDialog: regular,
  LimitDrawRewardDialog: regular,
  DrawShowView({ player: { act } }) {
    const hasFinish = [101, 102, 103, 104, 105, 106];
    // All six trials are won, with a best of 42,000 ms, or 42 seconds, and 78% health left.
    Object.assign(act.timeLimitDraw[0]!.drawInfos[1]!, { ysg: { hasFinish }, bestTime: 42_000, bestHp: 78 });
  },
};
