// Boss Street: rivals to beat one after the other, and the jar for what the beaten leave.
import { tab } from "#content/tab";
import { TaskCond } from "#content/tables/pve/taskContent";
import { RET } from "#proto/RET";
import { FormationType } from "#shared/FormationType";
import { BattleMode } from "../../GamePlay/battle/sim/enums";
import {
  beatenChapters,
  chapterOfTip,
  isOpenAt,
  jarAt,
  jarSize,
  NOBODY,
  nextRival,
  tipTime,
} from "../../GamePlay/pve/bosses/bossRules";
import { type Call, type Feature, type Keeps, Refusal } from "../Feature";
import { mustBeOpen } from "../unlocks";
import { beginBattle, endBattle } from "./battles";
import { lineUp } from "./battles/fighter";
import { keepRecord, recordsOf } from "./battles/records";
import { grant, take } from "./items";
import { did } from "./tasks";

/**
 * An `id` of 0 means that no kind of tip has been chosen yet, so there is no jar to empty.
 */
export const data = (): Keeps<"mainBoss"> => ({
  mainBoss: { stage: { stageId: NOBODY }, afk: { id: 0, time: -1 }, reward: { takenIds: [] } },
});

const DOOR = "mainBoss";
const beaten = ({ player }: Call): number => beatenChapters(player.mainBoss.stage.stageId);

/** Pays so many tips of a kind. */
function payTips(call: Call, tip: number, tips: number): void {
  // The row must exist: SetAfk checks an id against this table before it is stored or paid.
  const { item, num } = tab.mainBossAuto[tip]!;
  if (tips) grant(call, [[item, num * tips]]);
}

export default {
  /** A clock that was set back must not keep the jar empty until it has caught up. */
  login({ player: { mainBoss }, now }) {
    // With a stored time of 1000 and a clock now at 400, the jar counts from 400 on. The starting
    // -1 stays as it is.
    mainBoss.afk.time = Math.min(mainBoss.afk.time, now);
  },

  services: {
    MainBoss: {
      TakeChapterReward(call, { ids = [] }) {
        const { takenIds } = call.player.mainBoss.reward;
        // The lookup gives undefined for a chapter above the number beaten, so its award is never
        // handed over to `take`.
        take(call, takenIds, ids, (id) => (id <= beaten(call) ? tab.mainBossChapter[id]?.award : undefined));
      },

      /** What lies in the jar already is paid, as the new kind if that comes more often. */
      SetAfk(call, { id = 0 }) {
        const { mainBoss } = call.player;
        const old = mainBoss.afk;
        // A tip that belongs to no chapter counts as chapter 1, so at least one chapter must be
        // beaten before any jar is set up. Choosing the present kind again is refused too.
        if (!tab.mainBossAuto[id] || id === old.id || (chapterOfTip(id) ?? 1) > beaten(call))
          throw new Refusal(RET.Refused);
        if (old.id) {
          // The kind with the shorter time wins, and the jar is counted by that kind's time as
          // well. Going from 600 seconds to 300 pays as the new kind; going from 300 to 600, or
          // between equal times, pays as the old one.
          const paid = tipTime(id) < tipTime(old.id) ? id : old.id;
          payTips(call, paid, jarAt(old, call.now, paid).tips);
        }
        // Must come after the payment, which still needs the old id and time. The new clock starts
        // at zero, so a tip that was half done does not carry over.
        mainBoss.afk = { id, time: call.now };
      },
      /** One that has begun goes on, unless the jar was full. */
      TakeAfkReward(call) {
        const { afk } = call.player.mainBoss;
        if (!afk.id) throw new Refusal(RET.Refused);
        const { tips } = jarAt(afk, call.now);
        payTips(call, afk.id, tips);
        if (tips) did(call, TaskCond.TakeTips);
        // The clock moves on only by the tips paid. If 2 tips of 60 seconds are paid after 150, it
        // moves by 120 and the other 30 count towards the next. With a full jar the time beyond it
        // is dropped and counting starts now.
        afk.time = tips < jarSize() ? afk.time + tips * tipTime(afk.id) : call.now;
      },

      Begin(call) {
        mustBeOpen(call, DOOR);
        const { player } = call;
        const rival = nextRival(player.mainBoss.stage.stageId);
        // Refused when nobody is left to beat, or when the player's stage on the main street does
        // not open this rival yet.
        if (!rival || !isOpenAt(player.battle.stageId, rival)) throw new Refusal(RET.Refused);
        const fighters = [lineUp(call, FormationType.MainBoss)];
        return { info: beginBattle(call, BattleMode.MBoss, { stageId: rival.id, fighters }) };
      },
      End(call, report) {
        const battle = endBattle(call, BattleMode.MBoss, report);
        // A lost battle changes nothing here: `stageId` stays, so Begin offers the same rival
        // again.
        if (!battle.result.win) return;
        // The rival that Begin put into the battle, not one named by the report. Storing it moves
        // `nextRival` on and may raise the count of beaten chapters.
        const stageId = battle.info.stageId!;
        call.player.mainBoss.stage.stageId = stageId;
        grant(call, tab.mainBossStage[stageId]!.award);
        keepRecord(call, BattleMode.MBoss, battle);
        did(call, TaskCond.BeatBoss);
      },

      GetStage(call, { id = 0 }) {
        const rival = tab.mainBossStage[id];
        if (!rival) throw new Refusal(RET.Refused);
        const { power, time, first } = recordsOf(call, BattleMode.MBoss, id, rival.zhanli, FormationType.MainBoss);
        // The three records are shown together or not at all; without them the reply is empty.
        return power && time && first ? { stage: { power: power.id, time: time.id, first: first.id } } : {};
      },
    },
  },
} satisfies Feature;
