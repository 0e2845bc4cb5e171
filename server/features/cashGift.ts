// Lunch packs on their pages and in the shop: free ones, and those for money, diamonds or a video.
import { DIAMONDS } from "#content/items";
import { tab } from "#content/tab";
import type { CashGift } from "#content/tables/offers/cashGift";
import { RET } from "#proto/RET";
import type { Price } from "../../GamePlay/shared/itemRules";
import { CashGiftStatus, capOf, isChoice, isFree, isSeen, PACKS, statusOf } from "../../GamePlay/shop/packs/packRules";
import { type Call, type Feature, type Keeps, Refusal } from "../Feature";
import type { Run, RunKeeper } from "../runs";
import { runningWith } from "./activities";
import { countVideo } from "./ads";
import { grant, pay } from "./items";

type PackRecord = Keeps<"act">["act"]["cashGift"][number];
/**
 * How often a pack was paid for and how often its content was handed out. For a choice the
 * difference is what may still be chosen.
 */
type Counts = PackRecord["items"][number];

/** Choices that were open when their pack was counted anew, by run and pack. */
export const own = () => ({ openPacks: {} as { [openId: number]: { [pack: number]: number } } });

/**
 * Makes the entry where there is none, so it is for those who are about to count. Whoever only
 * reads, as statusIn does, leaves the record alone.
 */
const countsOf = ({ items }: PackRecord, pack: number): Counts =>
  (items[pack] ??= { rechargeTimes: 0, rewardTimes: 0 });
const statusIn = ({ player }: Call, { items }: PackRecord, pack: number): CashGiftStatus =>
  statusOf(tab.cashGift[pack]!, items[pack] ?? {}, player.vip.level);

/**
 * A pack is offered when the activity of the run lists it and isSeen agrees, which gets the
 * player's progress from here. A hero that the player lacks has 0 stars, and a pool never drawn
 * from has 0 draws.
 */
function isOffered(call: Call, run: Run, record: PackRecord, row: CashGift): boolean {
  const { battle, heroes, vip, drawHeroes, drawTreasures, recharge } = call.player;
  const pools = { DrawModel: drawHeroes.heroes, DrawTreasureModel: drawTreasures.treasures };
  return (
    !!tab.activity[run.actId]!.task?.includes(row.id) &&
    isSeen(row, {
      stageId: battle.stageId,
      bossLevel: heroes.laird.level,
      vip: vip.level,
      starOf: (hero) => heroes.hero[hero]?.star ?? 0,
      // Asks for the status alone and not for isOffered, so packs that depend on each other can't
      // send this round in circles.
      isSoldOut: (other) => statusIn(call, record, other) === CashGiftStatus.SoldOut,
      draws: (model, pool) => pools[model].find(({ drawId }) => drawId === pool)?.times ?? 0,
      bought: (product) => recharge.times[product] ?? 0,
    })
  );
}

/** The run whose page sells it, and the player's record of that. */
function soldIn({ player: { act } }: Call, { id }: CashGift): { run: Run; record: PackRecord } | undefined {
  const types: number[] = Object.values(PACKS);
  const run = act.open.find(({ acType, actId }) => types.includes(acType) && tab.activity[actId]!.task?.includes(id));
  const record = act.cashGift.find(({ openId }) => openId === run?.openId);
  return run && record && { run, record };
}
/**
 * Why a pack can't be bought, or undefined when it can. The run is looked at first, then the
 * player's progress, and last how often it was bought.
 */
function refusal(call: Call, row: CashGift): number | undefined {
  const { player, now } = call;
  const offer = soldIn(call, row);
  // A run may still stand in the open list after its end, so the time is checked as well; at endT
  // itself one can still buy.
  if (!offer || now > offer.run.endT) return RET.ActivityOver;
  const { run, record } = offer;
  const isEarly = player.battle.stageId < run.stageLimit || player.vip.level < (row.vipLimit ?? 0);
  if (isEarly || !isOffered(call, run, record, row)) return RET.Refused;
  const paid = record.items[row.id]?.rechargeTimes ?? 0;
  return paid >= capOf(row, player.vip.level) ? RET.CashGiftBuyMax : undefined;
}

/**
 * Paid 3 times and chosen once leaves 2. Never below 0, for packs taken for diamonds or a video
 * raise rewardTimes alone.
 */
const openChoices = ({ rechargeTimes, rewardTimes }: Counts): number => Math.max(rechargeTimes - rewardTimes, 0);
const pages: RunKeeper = {
  part: "cashGift",
  first: ({ openId }) => ({ openId, items: {} }),
  /** Whoever has paid and not chosen gets the first thing. */
  due: ({ items }) =>
    Object.entries(items).flatMap(([pack, counts]) => {
      const row = tab.cashGift[Number(pack)];
      const [item, count] = row?.gift[0] ?? [0, 0];
      const open = row && isChoice(row) ? openChoices(counts) : 0;
      // With [item, 10] as the first thing and two choices open this gives [item, 20]. A pack that
      // has gone from the table gives nothing.
      return open ? [[item, open * count] as Price] : [];
    }),
};

export default {
  activities: { [PACKS.page]: pages, [PACKS.daily]: pages },

  /** A choice that is open stays open, and is none of the new day's or week's purchases. */
  newDay({ player: { act }, own }, newWeek) {
    // Built anew from the runs that still have a record, so the counts of others drop out. Packs
    // that are not reset today keep theirs through the copy.
    const before = own.openPacks;
    own.openPacks = {};
    for (const { openId, items } of act.cashGift) {
      const open = (own.openPacks[openId] = { ...before[openId] });
      for (const [key, counts] of Object.entries(items)) {
        const pack = Number(key);
        const { reset } = tab.cashGift[pack] ?? {};
        // 1 is reset every day and 2 with a new week; all others keep their counts.
        if (reset !== 1 && !(reset === 2 && newWeek)) continue;
        // After 3 payments and 1 choice, 2 stay open, and the entry becomes 2 paid and 0 taken.
        // What was carried over earlier is still in rechargeTimes, so it is carried on.
        open[pack] = openChoices(counts);
        items[pack] = { rechargeTimes: open[pack], rewardTimes: 0 };
      }
    }
  },

  sells(product) {
    const row = Object.values(tab.cashGift).find((one) => one!.rechargeId === product);
    return (
      row && {
        refusal: (call) => refusal(call, row),
        give(call) {
          // Needs a run and a record that soldIn can find; where there are none, refusal says
          // ActivityOver.
          const counts = countsOf(soldIn(call, row)!.record, row.id);
          counts.rechargeTimes++;
          // A choice stays one payment ahead until TakeReward hands out what was chosen.
          // Everything else is handed out at once, so both counts rise together.
          if (isChoice(row)) return;
          counts.rewardTimes++;
          grant(call, row.gift);
        },
        instead: () => (isChoice(row) ? row.gift.slice(0, 1) : row.gift),
      }
    );
  },

  services: {
    ActCashGift: {
      CanBuy(call, { openId, id }) {
        const row = tab.cashGift[id];
        // The pack must be sold by the very run that the client names, else it is refused without
        // a look at the rest.
        const refused = row && soldIn(call, row)?.run.openId === openId ? refusal(call, row) : RET.Refused;
        if (refused) throw new Refusal(refused);
      },
      TakeReward(call, { openId, id, index = [] }) {
        const { run, record } = runningWith(call, "cashGift", openId);
        const row = tab.cashGift[id];
        if (!row || !isOffered(call, run, record, row)) throw new Refusal(RET.Refused);
        if (statusIn(call, record, id) === CashGiftStatus.SoldOut) throw new Refusal(RET.CashGiftBuyMax);
        const counts = countsOf(record, id);
        if (isChoice(row)) {
          if (!openChoices(counts)) throw new Refusal(RET.CashGiftNotRecharge);
          // Only the first index counts. Without one, -1 finds nothing, just as an index beyond
          // the list does.
          const chosen = row.gift[index[0] ?? -1];
          if (!chosen) throw new Refusal(RET.CashGiftNeedReward);
          const open = call.own.openPacks[openId];
          // Choices carried over go first. Both counts fall, from 2 open and 2 paid to 1 and 1, so
          // the new period keeps no trace of them; one paid for since then raises rewardTimes
          // instead.
          if (open?.[id]) {
            open[id]--;
            counts.rechargeTimes--;
          } else counts.rewardTimes++;
          return void grant(call, [chosen]);
        }
        // One way to pay applies, in this order. A pack for money that is no choice fits none and
        // is refused before anything is counted: it was handed out with the payment.
        if (row.adBuy) countVideo(call, row.adBuy);
        else if (row.diamond) pay(call, DIAMONDS, row.diamond);
        else if (isFree(row)) counts.rechargeTimes++;
        else throw new Refusal(RET.CashGiftNoReward);
        counts.rewardTimes++;
        grant(call, row.gift);
      },
    },
  },
} satisfies Feature;
