// The mine under the shop: what was dug there, what was found, and who lives there.
import {
  BOLTS,
  BOMB,
  DIAMONDS,
  FAIR_TICKET,
  GOLD_DRILL,
  LASER,
  MINING_DRILL,
  STAR_TICKET,
  TEST_TUBES,
} from "#content/items";
import { tab } from "#content/tab";
import { TaskCond } from "#content/tables/pve/taskContent";
import { RET } from "#proto/RET";
import { creditsGoal, nextPrice, opensOf } from "../../GamePlay/mining/dig/boxRules";
import { eventsIn, use } from "../../GamePlay/mining/dig/chambers";
import { creditsFor, DigMode, keyOf, lightOf, refusal, settle, strike } from "../../GamePlay/mining/dig/shaft";
import { S_itemShowType } from "../../GamePlay/shared/ConstUtils";
import type { Price } from "../../GamePlay/shared/itemRules";
import { cardState, isInForce, MINE_CARD } from "../../GamePlay/shop/cards/cardRules";
import { someOf } from "../draws";
import { type Call, type Feature, type Keeps, Refusal } from "../Feature";
import { mustBeOpen } from "../unlocks";
import { credit, grant, pay } from "./items";
import { did } from "./tasks";

/**
 * A player's mine is dug, its events are used up, and what they leave behind is handed out. A dig
 * pays with a tool, changes the map, and brings score and finds; an event brings an errand, a box
 * or a plain award. Score is later traded for one gift out of a few that are drawn once and kept.
 * Requests reach the record through mineOf, which refuses while the mine is closed. Numbers for
 * errands and boxes, and the waiting gifts, live in the server's own part of the record.
 */
export const data = (): Keeps<"miningAdventure"> => ({
  miningAdventure: {
    lowestY: 0,
    score: 0,
    researchEndTime: 0,
    researchingId: 0,
    initReward: false,
    mapInfo: {},
    tasks: {},
    boxes: {},
    scienceInfo: {},
  },
});
/** Errands and boxes are numbered on and on; the gifts among which the player may choose wait until one is taken. */
export const own = () => ({ mine: { lastId: 0, gifts: [] as Price[] } });

/** The player's mine, which must be open. */
export function mineOf(call: Call): Call["player"]["miningAdventure"] {
  mustBeOpen(call, "miner");
  return call.player.miningAdventure;
}
export function hasMineCard({ player, now }: Call): boolean {
  // Without such a card this is undefined, and it is passed on as it is for cardState to judge.
  const card = player.sub.cards.find(({ id }) => id === MINE_CARD);
  return isInForce(cardState(card, now));
}

/** What a dig is paid with, by the number that the request names it by. */
const tools: { [choice: number]: readonly [mode: DigMode, item: number] } = {
  0: [DigMode.Drill, MINING_DRILL],
  1: [DigMode.Drill, GOLD_DRILL],
  2: [DigMode.Bomb, BOMB],
  3: [DigMode.Laser, LASER],
};
/** With the mine card one cell in so many brings a gold drill more. */
const LUCKY = 20;

const welcome: Price[] = [
  [GOLD_DRILL, 5],
  [BOMB, 2],
  [LASER, 1],
];
const gifts: Price[] = [
  [GOLD_DRILL, 8],
  [BOMB, 1],
  [LASER, 1],
  [TEST_TUBES, 15],
  [BOLTS, 15],
  [DIAMONDS, 10],
  [FAIR_TICKET, 1],
  [STAR_TICKET, 1],
];
const CHOICES = 3;
const item = ([id, count]: Price) => ({ id, count });

export default {
  services: {
    MiningAdventure: {
      Dig(call, { columnId: column, lineId: row, digChoice }) {
        const mine = mineOf(call);
        // An unknown choice gives an empty pair and is refused below. The test there is for truth,
        // so a DigMode with the value 0 could never be dug with.
        const [mode, tool] = tools[digChoice] ?? [];
        if (!mode || !tool || refusal(mine, mode, { row, column })) throw new Refusal(RET.Refused);
        // The tool is paid for only after the dig was found to be allowed, and before the map
        // changes.
        pay(call, tool, 1);
        const dug = strike(mine, mode, { row, column });
        settle(mine);
        mine.score += creditsFor(dug);
        if (mode === DigMode.Drill) did(call, TaskCond.Dig);
        // Cells without an award drop out. What remains of a cell besides its land is kept as its
        // place, from which the answer's keys are made.
        const found = dug.flatMap(({ land: { award }, ...at }) => (award ? [{ at, award }] : []));
        for (const { award } of found) credit(call, ...award);
        // One roll for the whole dig, however many cells fell: 20 times a random number is below 1
        // in 5 of 100 cases. The extra drill is shown through call.show and is not part of
        // mapReward.
        if (mode === DigMode.Drill && dug.length && hasMineCard(call) && Math.random() * LUCKY < 1) {
          credit(call, GOLD_DRILL, 1);
          call.show.push({ id: GOLD_DRILL, count: 1, showType: S_itemShowType.MinerCard });
        }
        return { mapReward: Object.fromEntries(found.map(({ at, award }) => [keyOf(at), { items: [item(award)] }])) };
      },

      TriggerEvent(call, { columnId: column, lineId: row, eventId, pos }) {
        const mine = mineOf(call);
        // Both the event's id and its slot must match, so that two events of one kind in the same
        // place are told apart.
        const event = eventsIn(mine, { row, column }).find(({ id, slot }) => id === eventId && slot === pos);
        const { lit } = lightOf(mine);
        // One lit cell of the event is enough. An event that was not found fails the same test.
        if (!event?.cells.some((cell) => lit.has(keyOf(cell)))) throw new Refusal(RET.Refused);
        use(mine, event);
        const { tasks, prizes, award = [] } = tab.minerMapEvent[eventId]!;
        const { own, now } = call;
        if (tasks) {
          // Errands and boxes draw on one counter: if an errand gets 7, the next box gets 8, so no
          // number is shared between them.
          const Id = ++own.mine.lastId;
          mine.tasks[Id] = { Id, taskId: someOf(tasks, 1)[0]!, startTime: 0, getTaskTime: now, heroes: [] };
          return { tasks: { [Id]: mine.tasks[Id] } };
        }
        if (prizes) {
          const id = ++own.mine.lastId;
          // The order in the table matters: the first two are ordinary prizes, the third is the
          // grand one.
          const [one, other, grand] = prizes;
          mine.boxes[id] = {
            id,
            normalIndex: 0,
            getSuper: false,
            normal: [item(one), item(other)],
            superRe: item(grand),
          };
          return { boxes: { [id]: mine.boxes[id] } };
        }
        grant(call, award);
        return undefined;
      },

      GetInitItem(call) {
        const mine = mineOf(call);
        if (mine.initReward) throw new Refusal(RET.Refused);
        // This mark is what makes a second request fail.
        mine.initReward = true;
        grant(call, welcome);
      },

      /** Each prize that is left has the same chance. */
      OpenBox(call, { boxId, isEnd }) {
        const { boxes } = mineOf(call);
        const box = boxes[boxId];
        if (!box) throw new Refusal(RET.Refused);
        // Closing a box costs nothing, and the prizes still in it are gone.
        if (isEnd) return void delete boxes[boxId];
        const price = nextPrice(opensOf(box));
        if (price === undefined) throw new Refusal(RET.Refused);
        pay(call, DIAMONDS, price);
        const normals = box.normal.length - box.normalIndex;
        // With two ordinary prizes left the grand one has a chance of 1 in 3, with one left 1 in
        // 2, and with none left it is certain, as a random number is below 1. Once taken, it is
        // out of the draw.
        const isGrand = !box.getSuper && Math.random() * (normals + 1) < 1;
        const { id, count } = isGrand ? box.superRe : box.normal[box.normalIndex]!;
        if (isGrand) box.getSuper = true;
        else box.normalIndex++;
        grant(call, [[id, count]]);
      },

      AddScoreReward(call) {
        const { score } = mineOf(call);
        if (score < creditsGoal()) throw new Refusal(RET.Refused);
        const { mine } = call.own;
        // Drawn only when none are waiting, so asking again shows the same gifts instead of new
        // ones.
        if (!mine.gifts.length) mine.gifts = someOf(gifts, CHOICES);
        return { items: mine.gifts.map(item) };
      },
      GetScoreReward(call, { idx }) {
        const mine = mineOf(call);
        // The index points into the kept gifts. Before AddScoreReward has drawn any, there is
        // nothing at any index and the request is refused.
        const gift = call.own.mine.gifts[idx];
        if (!gift || mine.score < creditsGoal()) throw new Refusal(RET.Refused);
        // Only the goal is taken off: with a goal of 100, a score of 130 leaves 30 towards the
        // next gift.
        mine.score -= creditsGoal();
        // Emptying the list lets the next AddScoreReward draw anew.
        call.own.mine.gifts = [];
        grant(call, [gift]);
      },
    },
  },
} satisfies Feature;
