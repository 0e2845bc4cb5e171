// Wishes: each member has one at most, and the others help until it comes true.
import { GUILD_COINS } from "#content/items";
import { HELPS_FOR_ONE, HELPS_GIVEN, HELPS_GOT, HELPS_LISTED } from "#content/settings";
import { Setting, tab } from "#content/tab";
import type { GuildNeedHelpInfo } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { sum } from "../../../GamePlay/heroes/power/sum";
import { HelpTaskState, helpTasks, isFull } from "../../../GamePlay/union/helpBoard";
import { cards } from "../../cards";
import { companion } from "../../company/company";
import { shuffled } from "../../company/steady";
import { type Call, daily, type Feature, Refusal, sharedMap, type Whole, type World } from "../../Feature";
import { grant } from "../items";
import { ownUnion, tellUnion, type Union, unions } from "./unions";

type Wish = Whole<GuildNeedHelpInfo>;

interface Help {
  /**
   * The id and not the name: GetHelpHistory looks up name and picture when asked.
   */
  helper: number;
  time: number;
}
/** Who helped each member, the last ones. */
const histories = sharedMap<{ [player: number]: Help[] }>("guildHelps");
/** What a help brings to whoever gives it. */
const thanks = [[GUILD_COINS, 2]] as const;

/**
 * The message wraps its map in an object with a field of the same name. These two give the map
 * itself, not a copy, so writing to it changes the union.
 */
const wishesOf = ({ needHelpInfo }: Union): { [player: number]: Wish } => needHelpInfo.needHelpInfo;
const gotBy = ({ hasBeHelpedNum }: Union): { [player: number]: number } => hasBeHelpedNum.hasBeHelpedNum;

function wishFor(at: World | Call, union: Union, player: number, taskId: number, time = at.now): void {
  const { name = "" } = cards(at).get(player) ?? {};
  // Replaces whatever wish the player had, with no helpers yet. Callers make sure that there is
  // none or that it is done with.
  wishesOf(union)[player] = { needHelpPlayerId: player, playerName: name, taskId, time, hasHelpInfo: {} };
}
function help(at: World | Call, union: Union, wish: Wish, helper: number, time = at.now): void {
  const owner = wish.needHelpPlayerId;
  const { name = "", avatarInfo } = cards(at).get(helper) ?? {};
  // One entry for each helper: a second help writes over the first with helpNum 2 and the newer
  // time.
  const helpNum = (wish.hasHelpInfo[helper]?.helpNum ?? 0) + 1;
  wish.hasHelpInfo[helper] = {
    helpPlayerName: name,
    helpNum,
    avatarInfo,
    helpTime: time,
  } as Wish["hasHelpInfo"][number];
  // Counted for the owner and not for the wish, so the day's limit in hadEnough holds across
  // several wishes.
  const got = gotBy(union);
  got[owner] = (got[owner] ?? 0) + 1;
  // The company asks for no history, so none is kept for it.
  if (companion(owner)) return;
  const all = histories(at).get(union.guildId) ?? {};
  // The newest stand at the end and the oldest drop out: with a limit of 3, [a, b, c] and d become
  // [b, c, d].
  all[owner] = [...(all[owner] ?? []), { helper, time }].slice(-Setting[HELPS_LISTED]);
  // Needed for a union's first help, when `all` is a new object that the map doesn't know yet.
  histories(at).set(union.guildId, all);
}
const hadEnough = (union: Union, player: number): boolean => (gotBy(union)[player] ?? 0) >= Setting[HELPS_GOT];

/** Each help counts for all tasks of the day. */
function countHelp({ player: { guildP } }: Call): void {
  const { jobs } = guildP.task;
  for (const id of Object.keys(tab.unionHT).map(Number)) {
    let job = jobs.find((one) => one.id === id);
    // A task whose reward was taken has an empty progs, so without this the line that counts would
    // fail on progs[0].
    if (job?.hasTake) continue;
    if (!job) {
      // Jobs are made at the first help of the day, as the new day leaves the list empty.
      job = { id, progs: [{ type: 0, prog: 0, hasTake: false }], hasTake: false, exTimes: 0 };
      jobs.push(job);
    }
    job.progs[0]!.prog++;
  }
}

export default {
  happenings: {
    /** Everybody can be helped anew. */
    newDay: {
      when: daily("00:00"),
      run(world) {
        for (const id of unions(world).keys()) {
          const union = unions(world).get(Number(id))!;
          // Where nobody was helped there is nothing to clear, and the members needn't be told.
          if (!Object.keys(gotBy(union)).length) continue;
          union.hasBeHelpedNum = { hasBeHelpedNum: {} };
          tellUnion(world, union);
        }
      },
    },
  },
  guild: {
    /** Whoever is here helps one other, players first, and wishes for something new when the last wish came true. */
    anHour(at, union, here, now) {
      const wishes = wishesOf(union);
      const open = Object.keys(tab.unionHG)
        .map(Number)
        .filter((id) => tab.unionHG[id]!.unionLv <= union.level);
      for (const member of here) {
        const own = wishes[member];
        // Deleted first, so that the next line finds no wish and makes a new one. One that isn't
        // full stays.
        if (own && isFull(own)) delete wishes[member];
        // The choice depends on the member and the number of the hour: 7,200 and 10,799 both give
        // 2, 10,800 gives 3.
        if (!wishes[member]) wishFor(at, union, member, shuffled(open, member, Math.floor(now / 3600))[0]!, now);
        // Leaves out their own wish, full ones, owners who had enough today, and wishes they have
        // helped as often as allowed. Players sort before the company (0 before 1), and among
        // equals the oldest wish comes first.
        const needy = Object.values(wishes)
          .filter(
            (wish) => wish.needHelpPlayerId !== member && !isFull(wish) && !hadEnough(union, wish.needHelpPlayerId),
          )
          .filter((wish) => (wish.hasHelpInfo[member]?.helpNum ?? 0) < Setting[HELPS_FOR_ONE])
          .sort(
            (a, b) =>
              Number(!!companion(a.needHelpPlayerId)) - Number(!!companion(b.needHelpPlayerId)) || a.time - b.time,
          );
        // Written at once, so the next member in the loop sees this help and can't overfill the
        // wish.
        if (needy[0]) help(at, union, needy[0], member, now);
      }
      // Once for all of them, after the last change.
      tellUnion(at, union);
    },
    owed(member, union) {
      const wish = wishesOf(union)[member.id];
      // Only a wish that came true is owed; one still open brings nothing.
      return wish && isFull(wish) ? [tab.unionHG[wish.taskId]!.reward] : [];
    },
    left(call, union, player) {
      const all = histories(call).get(union.guildId);
      if (all) delete all[player];
      // What they gave still counts; their name goes with them.
      for (const { hasHelpInfo } of Object.values(wishesOf(union)))
        if (hasHelpInfo[player]) Object.assign(hasHelpInfo[player], { helpPlayerName: "", avatarInfo: undefined });
    },
    closed: (call, { guildId }) => histories(call).delete(guildId),
  },
  services: {
    Guild: {
      GetGuildHelpTaskInfo(call) {
        // The board goes out through tellUnion to the asker alone; the call itself answers with
        // nothing.
        tellUnion(call, ownUnion(call), [call.id]);
        return undefined;
      },
      AcceptBeHelpedTask(call, { taskId }) {
        const union = ownUnion(call);
        const row = tab.unionHG[taskId];
        if (!row) throw new Refusal(RET.Refused);
        if (row.unionLv > union.level) throw new Refusal(RET.GuildLevelNotEnough);
        // A wish that came true blocks a new one as well, until its reward is fetched.
        if (wishesOf(union)[call.id]) throw new Refusal(RET.GuildTaskExist);
        wishFor(call, union, call.id, taskId);
        tellUnion(call, union);
        return undefined;
      },
      HelpTask(call, { otherPlayerId: other }) {
        const union = ownUnion(call);
        const { hasHelp } = call.player.guildP;
        const wish = wishesOf(union)[other];
        if (other === call.id) throw new Refusal(RET.GuildHelpCanNotHelpSelf);
        if (!wish) throw new Refusal(RET.GuildNoHelperTask);
        if (isFull(wish)) throw new Refusal(RET.GuildTaskDontNeedHelp);
        if (hadEnough(union, other)) throw new Refusal(RET.GuildBeHelpedPassive);
        // Counted in the player's own day and not in the wish, so a new wish of the same member
        // doesn't allow more helps.
        if ((hasHelp[other] ?? 0) >= Setting[HELPS_FOR_ONE]) throw new Refusal(RET.GuildTaskHasHelped);
        // The limit over all members together: { 7: 2, 9: 1 } makes 3.
        if (sum(Object.values(hasHelp)) >= Setting[HELPS_GIVEN]) throw new Refusal(RET.GuildHelpTaskNumNotEnough);
        // All refusals stand above; from here on the player's counts, the wish, the tasks and the
        // coins change together.
        hasHelp[other] = (hasHelp[other] ?? 0) + 1;
        help(call, union, wish, call.id);
        countHelp(call);
        grant(call, thanks);
        tellUnion(call, union);
        return undefined;
      },
      BeHelpedTaskGetReward(call) {
        const union = ownUnion(call);
        const { [call.id]: wish, ...others } = wishesOf(union);
        if (!wish) throw new Refusal(RET.GuildNoHelperTask);
        if (!isFull(wish)) throw new Refusal(RET.GuildHelpTaskNumNotEnough);
        // The wish leaves the board before the reward is given, so it can't be fetched twice. It
        // is still at hand here for its task and its helpers.
        union.needHelpInfo = { needHelpInfo: others };
        grant(call, [tab.unionHG[wish.taskId]!.reward]);
        tellUnion(call, union);
        return { info: { hasHelpInfo: wish.hasHelpInfo } };
      },
      TaskHelpCommonTaskReward(call, { taskId }) {
        const { guildP } = call.player;
        const task = helpTasks(guildP).find(({ id }) => id === taskId);
        if (task?.canGet !== HelpTaskState.Done) throw new Refusal(RET.Refused);
        // A task that is done has been counted, and countHelp makes the job at the first count, so
        // it is there.
        const job = guildP.task.jobs.find(({ id }) => id === taskId)!;
        // The job stays in the list with hasTake set; if it were removed, the next help would
        // begin it anew on the same day.
        Object.assign(job, { progs: [], hasTake: true });
        grant(call, tab.unionHT[taskId]!.reward);
        return undefined;
      },
      GetHelpHistory(call) {
        const { get } = cards(call);
        const all = histories(call).get(ownUnion(call).guildId)?.[call.id] ?? [];
        return {
          info: {
            helperInfos: all.map(({ helper, time }) => {
              // A helper whose card is gone keeps the line with its time, but without name and
              // picture.
              const { name, avatarInfo } = get(helper) ?? {};
              return { helpPlayerName: name, avatarInfo, helpTime: time };
            }),
          },
        };
      },
    },
  },
} satisfies Feature;
