// The street outside the shop: one stage after the other.
import { GOLD } from "#content/items";
import { SPEED_UP } from "#content/settings";
import { Setting, tab } from "#content/tab";
import { TaskCond } from "#content/tables/pve/taskContent";
import type { Chapter } from "#content/tables/stages/chapter";
import { TalentType } from "#content/talents";
import type { BattleFrames, BattleResultRecord, Init } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { BattleMode } from "../../GamePlay/battle/sim/enums";
import { type Price, purchaseCost, summed } from "../../GamePlay/shared/itemRules";
import { highestSpeed } from "../../GamePlay/shell/hud/speedRules";
import { talentSum } from "../../GamePlay/treasures/rules/talentRules";
import { type Call, type Feature, type Keeps, Refusal } from "../Feature";
import { mustBeOpen } from "../unlocks";
import { welcomeGifts } from "../welcome";
import { beginBattle, endBattle } from "./battles";
import { fighterOf } from "./battles/fighter";
import { grant, pay } from "./items";
import { did, reached } from "./tasks";

const FIRST_STAGE = 70101;
export const data = (): Keeps<"battle"> => ({
  battle: {
    stageId: FIRST_STAGE,
    help: { using: { id: 0, level: 0, star: 0, stage: 0, name: "", endTime: 0 }, usingBegin: 0 },
    auto: { endTime: 0, free: 0, diamond: 0 },
    arenaJump: false,
    takeChapter: 0,
    morale: 1,
    nextMorale: 1,
  },
});
/** The last battles that were won, the newest first; their ids are the stages'. */
export const own = () => ({ stageStats: [] as Init<BattleResultRecord>[] });

/** What the treasure chest leaves where a stage names nothing else. */
const PAPER_CHEST = 11001;
/** The row of reflashBuy for speed-ups. */
const SPEED_UPS = 2;
/** Stages whose battles can be looked at again. */
const REMEMBERED = 3;
/** What gold counts while one runs. */
const SPEED_UP_GOLD = 2;
/** Seconds for which a battle may still begin at the speed of the one before. */
const AS_IT_ENDS = 60;
/** The part of a stage's gold that a beaten shop keeps for each minute, up to one, that it held out: never stuck for long. */
const KEPT_GOLD = 0.3;

/** Pays the chapters up to this one that are cleared and not yet paid: they are counted by the highest. */
function payChapters(call: Call, last: number, cleared: (chapter: Chapter) => boolean): void {
  const { battle } = call.player;
  const rewards: Price[] = [];
  for (let next = battle.takeChapter + 1; next <= last; next++) {
    const chapter = tab.chapter[next];
    if (!chapter || !cleared(chapter)) break;
    rewards.push(...chapter.Re);
    battle.takeChapter = next;
  }
  grant(call, summed(rewards));
}

/** Whether the battle that ends ran only at speeds that the player could choose. */
function couldChoose({ player, own }: Call, { speed = {} }: Init<BattleFrames> = {}): boolean {
  const { beginTime = 0 } = own.battles[BattleMode.Mainline] ?? {};
  const speedUp = player.battle.auto.endTime > beginTime - AS_IT_ENDS;
  const highest = speedUp ? highestSpeed(talentSum(player, TalentType.Speed)) : 1;
  return Object.values(speed).every((chosen = 0) => chosen >= 1 && chosen <= highest);
}

export default {
  newDay: ({ player }) => void Object.assign(player.battle.auto, { free: 0, diamond: 0 }),

  services: {
    Battle: {
      StageBegin(call) {
        const { player } = call;
        welcomeGifts(call);
        return {
          info: beginBattle(call, BattleMode.Mainline, {
            stageId: player.battle.stageId,
            fighters: [fighterOf(player, call.now)],
          }),
        };
      },

      StageEnd(call, { result, frames }) {
        const { battle } = call.player;
        if (result?.win && !couldChoose(call, frames)) throw new Refusal(RET.BattleVerifyFailed);
        const { stageId, beginTime } = endBattle(call, BattleMode.Mainline, { result, frames }).info;
        const { reward: coins, award = [], ak, adl = PAPER_CHEST } = tab.stage[battle.stageId]!;
        if (result.win) {
          const won = call.own.stageStats;
          call.own.stageStats = [{ ...result, id: stageId }, ...won].slice(0, REMEMBERED);
          const bonus = battle.auto.endTime > call.now ? SPEED_UP_GOLD : 1;
          grant(call, [[GOLD, coins * bonus]]);
          // The one that fell on the street.
          if (ak !== 0) grant(call, [[adl, 1]]);
          // Who has won the last stage stays there: only coins and chests come again.
          if (won[0]?.id !== stageId) grant(call, award);
          if (tab.stage[battle.stageId + 1]) battle.stageId++;
          // No later stage will show that the last chapter is cleared.
          else payChapters(call, Infinity, () => true);
          did(call, TaskCond.WinStage);
        } else {
          const minutes = Math.min((call.now - beginTime!) / 60, 1);
          const kept = Math.floor(coins * KEPT_GOLD * minutes);
          if (kept > 0) grant(call, [[GOLD, kept]]);
        }
        welcomeGifts(call);
      },

      /** What the battle that won a stage was like. */
      StageStat({ own }, { id }) {
        const stat = own.stageStats.find((won) => won.id === id);
        if (!stat) throw new Refusal(RET.BattleStatEmpty);
        return { stat };
      },

      ClickSol(call, { times }) {
        reached(call, TaskCond.Tap, times);
      },

      /** None named: all that are due. */
      TakeChapter(call, { chapterId }) {
        payChapters(call, chapterId || Infinity, ({ stage2 }) => call.player.battle.stageId > stage2);
        if (!call.show.length) throw new Refusal(RET.BattleStageNotEnough);
      },

      BuyAutoItem(call, { type }) {
        mustBeOpen(call, "auto");
        const { auto } = call.player.battle;
        const { time_free, time, cost } = tab.reflashBuy[SPEED_UPS]!;
        if (type === 0) {
          if (auto.free++ >= time_free) throw new Refusal(RET.BattleBuyTimesLimit);
        } else {
          if (auto.diamond >= time + talentSum(call.player, TalentType.SpeedUps))
            throw new Refusal(RET.BattleBuyTimesLimit);
          const [price, currency] = purchaseCost(cost, auto.diamond++, 1);
          pay(call, currency, price);
        }
        grant(call, [[Setting[SPEED_UP][0], 1]]);
      },

      UseAutoItem(call) {
        mustBeOpen(call, "auto");
        const [item, minutes] = Setting[SPEED_UP];
        const { auto } = call.player.battle;
        pay(call, item, 1);
        auto.endTime = Math.max(auto.endTime, call.now) + minutes * 60;
      },

      FirstFail({ player }) {
        player.clDBSave.firstBattleFail = true;
      },
      StageMorale: ({ player }) => ({ morale: player.battle.morale }),
      ViewMorale: ({ player }) => ({ str: `mood=${Math.round(100 * player.battle.morale)}% bonus=0% loss=0%` }),
    },
  },
} satisfies Feature;
