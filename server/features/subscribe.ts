// Cards that bring something every day, for a month or for ever.
import { tab } from "#content/tab";
import type { MonthCard } from "#content/tables/offers/monthCard";
import { RET } from "#proto/RET";
import { type Price, summed } from "../../GamePlay/shared/itemRules";
import {
  cardState,
  claimable,
  DIVIDEND,
  doublePeriod,
  isInForce,
  isSeen,
  lastTimeAfter,
  MINE_CARD,
  MonthState,
  nextDividend,
  unclaimed,
} from "../../GamePlay/shop/cards/cardRules";
import { type Call, type Feature, type Keeps, Refusal } from "../Feature";
import { grant } from "./items";
import { sendLeftBehind } from "./mail";

/**
 * Sells or activates cards, pays their daily items and mails what was left unclaimed. The state of
 * a card is not stored but worked out by cardState from its record and the time, and lastTime
 * marks how far it has been paid. Purchases and ActiveByCond both go through addPeriod, while
 * TakeRwd and sendWhatIsLeft both get their items from payout. Leftovers are sent at login, on a
 * new day and before a period is added.
 */
type Card = Keeps<"sub">["sub"]["cards"][number];

export const data = (): Keeps<"sub"> => ({
  sub: { cards: [], dividendId: 0, dvdIdSecondDay: 0, didDiamondTotal: 0 },
});

/** A row of mail: days that were paid for and not claimed. */
const LEFT_OVER = 24;

const cardOf = ({ player }: Call, id: number): Card | undefined => player.sub.cards.find((card) => card.id === id);
const stateOf = (call: Call, id: number): MonthState => cardState(cardOf(call, id), call.now);

/**
 * Whether the card is shown hangs on the player's progress, the server's day, the mine card and
 * the card's own state.
 */
function isOffered(call: Call, row: MonthCard): boolean {
  const { battle, heroes, vip } = call.player;
  return isSeen(row, {
    stageId: battle.stageId,
    bossLevel: heroes.laird.level,
    vip: vip.level,
    serverDay: call.serverDay,
    hasMineCard: isInForce(stateOf(call, MINE_CARD)),
    state: stateOf(call, row.id),
  });
}

const times = (gifts: readonly Price[], days: number): Price[] => gifts.map(([item, count]) => [item, days * count]);
/** What so many days bring; of the dividend card, the next payouts. */
function payout({ player: { sub } }: Call, id: number, days: number): Price[] {
  // Other cards bring the same items each day: 3 days of 100 make 300.
  if (id !== DIVIDEND) return times(tab.monthCard[id]!.item, days);
  const paid: Price[] = [];
  // Each day takes one row of the dividend table and moves on to the next. This changes sub, so
  // call payout only when the items are really handed out; a call just to look would use up
  // payouts.
  for (let day = 0; day < days; day++) {
    const { gift, value } = tab.dividend[sub.dividendId]!;
    paid.push(...gift);
    sub.didDiamondTotal += value;
    sub.dividendId = sub.dvdIdSecondDay = nextDividend(sub.dividendId);
  }
  // Several days may bring the same item, so the prices are summed up.
  return summed(paid);
}

/** Days that were paid for and not claimed are not lost when the card ends. */
function sendWhatIsLeft(call: Call): void {
  for (const card of call.player.sub.cards) {
    const days = unclaimed(card, call.now);
    // Cards still in force are left alone, as their days can be claimed with TakeRwd. This check
    // must stand before payout, which moves the dividends on.
    if (stateOf(call, card.id) !== MonthState.outTime || !days) continue;
    sendLeftBehind(call, payout(call, card.id, days), LEFT_OVER);
    // Marks the days as paid; without it the next login would find them again.
    card.lastTime = call.now;
  }
}

function addPeriod(call: Call, id: number): void {
  const { player, now, clock } = call;
  // Must come first: renewing an ended card sets count and lastTime back to 0, and the unclaimed
  // days could no longer be worked out.
  sendWhatIsLeft(call);
  const old = cardOf(call, id);
  // Asked with the old record, before this purchase changes it.
  const double = doublePeriod(id, old, now, clock.timeZone);
  const bought = double ? 2 : 1;
  const card = old ?? { id, buyTime: now, count: 0, lastTime: 0, doubleId: 0, doubleTimes: 0 };
  // A card still in force keeps buyTime and lastTime and merely grows in count. With a count of 3,
  // a double purchase makes 5; had the card ended, it would start again and have 2.
  if (!old) player.sub.cards.push(card);
  else if (stateOf(call, id) === MonthState.outTime) Object.assign(card, { buyTime: now, count: 0, lastTime: 0 });
  card.count += bought;
  if (double) {
    // Counts purchases within one double period; another period's id starts again from 1.
    card.doubleTimes = card.doubleId === double.id ? card.doubleTimes + 1 : 1;
    card.doubleId = double.id;
  }
}

/** The type of the activity that shows the cards. */
const CARDS = 4;
const STAGE = 1;
export default {
  whole: ["sub"],
  activities: { [CARDS]: { part: "sub", first: ({ openId }) => ({ openId }) } },
  newDay: sendWhatIsLeft,
  login: sendWhatIsLeft,

  sells(product) {
    // A product that belongs to no card gives undefined.
    const row = Object.values(tab.monthCard).find((card) => card!.payId === product);
    return (
      row && {
        refusal: (call) => {
          // A row without a time does not run out, so it can be had just once. Cards with a time
          // may be bought again while they are offered.
          const isOwned = !row.time && cardOf(call, row.id);
          return isOwned || !isOffered(call, row) ? RET.Refused : undefined;
        },
        give: (call) => addPeriod(call, row.id),
      }
    );
  },

  services: {
    Subscribe: {
      // Ids are handled one after the other, and lastTime is written before the next, so a
      // repeated id is judged by the new state.
      TakeRwd(call, { ids = [] }) {
        for (const id of ids) {
          const card = cardOf(call, id);
          const state = stateOf(call, id);
          if (!card) throw new Refusal(RET.SubscribeWithoutActivate);
          if (state === MonthState.outTime) throw new Refusal(RET.SubscribeExpires);
          if (state === MonthState.Received) throw new Refusal(RET.SubscribeRewardTaken);
          const days = claimable(card, call.now);
          grant(call, payout(call, id, days));
          card.lastTime = lastTimeAfter(card, days, call.now);
        }
      },
      /** A card without a price comes to whoever has done what it asks for. */
      ActiveByCond(call, { cardId }) {
        const { battle, sub } = call.player;
        const { active } = tab.monthCard[cardId] ?? {};
        const ordinal = tab.stage[battle.stageId]!.ib;
        // All conditions must be of the stage kind and passed: for a value of 10, ordinal 11 will
        // do and 10 will not. An unknown card has no conditions to meet and is refused.
        const isReached = active?.every(([kind, value]) => kind === STAGE && ordinal > value);
        if (!isReached || cardOf(call, cardId)) throw new Refusal(RET.Refused);
        addPeriod(call, cardId);
        // The dividend card starts on row 1, where payout will read its first day; data() leaves
        // the number at 0 until then.
        if (cardId === DIVIDEND) sub.dividendId = sub.dvdIdSecondDay = 1;
      },
    },
  },
} satisfies Feature;
