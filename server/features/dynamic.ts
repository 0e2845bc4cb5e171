// Parcels after great moments. None comes after a defeat, and at most one a day.
import { tab } from "#content/tab";
import type { Moment, MomentGift } from "#content/tables/offers/dnmGift";
import { firstStage } from "#content/tables/stages/stage";
import { RET } from "#proto/RET";
import { oneOf } from "../../GamePlay/draws/chance";
import { floorsPassed, TOWER_MAIN } from "../../GamePlay/pve/tower/towerRules";
import { FOR_SALE, GONE, isAgain, isOver, isWaiting, PAID } from "../../GamePlay/shop/parcels/parcelRules";
import { type Call, type Feature, type Keeps, Refusal } from "../Feature";
import { grant } from "./items";

export const data = (): Keeps<"dynamic"> => ({ dynamic: { gifts: {}, revive: { lastReviveTime: 0 } } });

type Reached = { [moment in Moment]: number };
/** How far the player was when that was last looked at, the day of the last parcel, and how often each has come. */
export const own = () => ({
  moments: { reached: {} as Partial<Reached>, day: 0, times: {} as { [gift: number]: number } },
});

/** Nobody is offered anything before the first streets are quiet. */
const FROM = firstStage + 15;
const BEST = 5;
/** Stages of a street, floors of a tower's block. */
const [STREET, BLOCK] = [10, 10];
const moments: { [moment in Moment]: (player: Call["player"]) => number } = {
  league: ({ arena }) => Math.max(arena.maxStage, 1),
  hero: ({ heroes }) => Number(Object.keys(heroes.hero).some((id) => tab.heroBase[id]!.qu >= BEST)),
  street: ({ battle }) => Math.floor((battle.stageId - firstStage) / STREET),
  tower: ({ tower }) => Math.floor(floorsPassed(TOWER_MAIN, tower.passStageId) / BLOCK),
};
const names = Object.keys(moments) as Moment[];

const rows = (): MomentGift[] => Object.values(tab.dnmGift).map((row) => row!);
/** It is told once that a parcel has gone. */
function remove(call: Call, id: number): void {
  delete call.player.dynamic.gifts[id];
  call.tell({ dynamic: { gifts: { [id]: { state: GONE } } } });
}
function tidy(call: Call): void {
  for (const [id, gift] of Object.entries(call.player.dynamic.gifts))
    if (isOver(Number(id), gift, call.now)) remove(call, Number(id));
}

/** Puts a parcel at the player's door. */
export function offer({ player, own, now }: Call, id: number): void {
  const { gift, giftN } = tab.dnmGift[id]!;
  const triggerTimes = (own.moments.times[id] ?? 0) + 1;
  own.moments.times[id] = triggerTimes;
  player.dynamic.gifts[id] = {
    state: FOR_SALE,
    triggerTimes,
    activeTime: isAgain({ triggerTimes }) ? 0 : now,
    isRevive: false,
    reward: (giftN ?? gift).map(([item, count]) => ({ id: item, count })),
  };
}
/** The one that has come least often. */
function celebrate(call: Call, moment: Moment): void {
  const { player, own } = call;
  const able = rows().filter((row) => row.moment === moment && !player.dynamic.gifts[row.id]);
  const timesOf = ({ id }: MomentGift) => own.moments.times[id] ?? 0;
  const least = Math.min(...able.map(timesOf));
  const fitting = able.filter((row) => timesOf(row) === least);
  if (!fitting.length) return;
  own.moments.day = call.clock.day();
  offer(call, oneOf(fitting, Math.random).id);
  call.push("Dynamic.NotifyGift", {});
}

/** A parcel of which one thing can still be chosen, or which can be bought. */
const held = ({ player }: Call, id: number, state: number) => {
  const gift = player.dynamic.gifts[id];
  if (gift?.state !== state) throw new Refusal(RET.Refused);
  return gift;
};

export default {
  login: tidy,
  newDay: tidy,

  changed(call) {
    const { player, own, clock } = call;
    const { reached, day } = own.moments;
    const risen = names.filter((name) => {
      const [before, now] = [reached[name], moments[name](player)];
      reached[name] = Math.max(before ?? 0, now);
      // Whatever was reached before anybody looked is no news.
      return before !== undefined && now > before;
    });
    if (risen.length && day !== clock.day() && player.battle.stageId >= FROM) celebrate(call, risen[0]!);
  },

  sells(product) {
    const row = rows().find(({ recharge }) => recharge === product);
    return (
      row && {
        refusal({ player, now }) {
          const gift = player.dynamic.gifts[row.id];
          const isSold = gift?.state === FOR_SALE && !isOver(row.id, gift, now);
          return isSold ? undefined : RET.Refused;
        },
        give(call) {
          if (row.giftN) call.player.dynamic.gifts[row.id]!.state = PAID;
          else {
            remove(call, row.id);
            grant(call, row.gift);
          }
        },
        instead: () => (row.giftN ? row.giftN.slice(0, 1) : row.gift),
      }
    );
  },

  services: {
    Dynamic: {
      TakeReward(call, { id, index }) {
        held(call, id, PAID);
        const chosen = tab.dnmGift[id]!.giftN?.[index];
        if (!chosen) throw new Refusal(RET.Refused);
        remove(call, id);
        grant(call, [chosen]);
      },
      /** Its time begins now. */
      Revive(call, { id }) {
        const gift = held(call, id ?? 0, FOR_SALE);
        if (!isWaiting(gift)) throw new Refusal(RET.Refused);
        Object.assign(gift, { isRevive: true, activeTime: call.now });
        call.player.dynamic.revive.lastReviveTime = call.now;
      },
    },
  },
} satisfies Feature;
