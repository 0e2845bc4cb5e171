/*
 * Runs the main line of stages: a battle is begun, its reported result goes through endBattle, and
 * a victory pays and moves battle.stageId on. The rest hangs on that stage number: the next
 * battle, the reward and the chapters that can be taken. Speed-up items are bought and used here,
 * too, and while one runs StageEnd pays more gold.
 */
import { Setting, tab } from "#content/tab";
import type { Chapter } from "#content/tables/chapter";
import { TaskCond } from "#content/tables/taskContent";
import { RET } from "#proto/RET";
import { BattleMode } from "../../GamePlay/battle/sim/enums";
import { purchaseCost } from "../../GamePlay/uikit/itemRules";
import { beginBattle, endBattle } from "../battles";
import { Refusal, type Service } from "../Call";
import { fighterOf } from "../fighter";
import { GOLD, grant, pay } from "../items";
import { did, reached } from "../tasks";
import { welcomeGifts } from "../welcome";

/** The row of reflashBuy for speed-ups. */
const SPEED_UPS = 2;
/** Stages whose battles can be looked at again. */
const REMEMBERED = 3;
/** What gold counts while one runs. */
const SPEED_UP_GOLD = 2;

export const Battle: Service<"BattleServer"> = {
  StageBegin(call) {
    const { player } = call;
    welcomeGifts(call);
    return {
      info: beginBattle(call, BattleMode.Mainline, {
        stageId: player.battle.stageId,
        fighters: [fighterOf(player)],
      }),
    };
  },

  StageEnd(call, { result, frames }) {
    const { battle } = call.player;
    const { stageId } = endBattle(call, BattleMode.Mainline, { result, frames });
    if (result.win) {
      // The newest stands first and the fourth falls out; where a stage was won twice, StageStat
      // finds the later victory.
      call.own.stageStats = [{ ...result, id: stageId }, ...(call.own.stageStats ?? [])].slice(0, REMEMBERED);
      const { reward, award = [] } = tab.stage[battle.stageId]!;
      const bonus = battle.auto.endTime > call.now ? SPEED_UP_GOLD : 1;
      grant(call, [[GOLD, reward * bonus], ...award]);
      // Only after the reward was read, which is that of the stage just won. Without a next row
      // the number stays, so the last stage can be fought again.
      if (tab.stage[battle.stageId + 1]) battle.stageId++;
      did(call, TaskCond.WinStage);
    }
    welcomeGifts(call);
  },

  /** What the battle that won a stage was like. */
  StageStat({ own }, { id }) {
    const stat = own.stageStats?.find((won) => won.id === id);
    if (!stat) throw new Refusal(RET.BattleStatEmpty);
    return { stat };
  },

  ClickSol(call, { times }) {
    reached(call, TaskCond.Tap, times);
  },

  /** One chapter brings all that are due before it, too: they are counted by the highest one taken. None named: all. */
  TakeChapter(call, { chapterId }) {
    const { battle } = call.player;
    const cleared = ({ stage2 }: Chapter) => battle.stageId > stage2;
    // With takeChapter 2 and chapterId 4 this pays 3 and then 4, and stops earlier at a chapter
    // that is not cleared or has no row. That stop is also what ends the loop when no chapter is
    // named.
    for (let next = battle.takeChapter + 1; next <= (chapterId || Infinity); next++) {
      const chapter = tab.chapter[next];
      if (!chapter || !cleared(chapter)) break;
      grant(call, chapter.Re);
      battle.takeChapter = next;
    }
    if (!call.show.length) throw new Refusal(RET.BattleStageNotEnough);
  },

  BuyAutoItem(call, { type }) {
    const { auto } = call.player.battle;
    const { time_free, time, cost } = tab.reflashBuy[SPEED_UPS]!;
    if (type === 0) {
      if (auto.free++ >= time_free) throw new Refusal(RET.BattleBuyTimesLimit);
    } else {
      if (auto.diamond >= time) throw new Refusal(RET.BattleBuyTimesLimit);
      const [price, currency] = purchaseCost(cost, auto.diamond++, 1);
      pay(call, currency, price);
    }
    grant(call, [[Setting[4112][0], 1]]);
  },

  UseAutoItem(call) {
    const [item, minutes] = Setting[4112] as [number, number];
    const { auto } = call.player.battle;
    pay(call, item, 1);
    // Time left is added to: with 5 minutes left, 30 more end in 35. One that ran out counts from
    // now, or the gap since then would eat into the new one.
    auto.endTime = Math.max(auto.endTime, call.now) + minutes * 60;
  },

  FirstFail({ player }) {
    player.clDBSave.firstBattleFail = true;
  },
  StageMorale: ({ player }) => ({ morale: player.battle.morale }),
  ViewMorale: ({ player }) => ({ str: `士气=${100 * player.battle.morale}% 加成=0% 减益=0%` }),
};
