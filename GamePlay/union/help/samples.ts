/*
 * Sets up each guild help screen for display, under keys made of the view's name and sometimes a
 * suffix such as ":empty". The default export gives the data a view opens with, at once or through
 * a promise; `players` uses the same keys to put the calling player's guild into a fitting state.
 */
import { TEA } from "#content/items";
import type { Samples } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import type { GuildHelper } from "#proto/gen/messages";
import type { Call } from "../../../server/Feature";
import { unionOf } from "../../../server/features/guild/unions";
import type { SamplePlayers } from "../../sampleGame";
import { inGuild } from "../sampleMember";

/**
 * Resolves when the answer's callback runs; until then whoever awaits it waits too.
 */
const board = () => new Promise<object>((done) => ask("GuildServer", "GetGuildHelpTaskInfo", {}, () => done({})));
/**
 * At most four members, none while the guild has no `show`. The times lie 0, 30014, 60028 and
 * 90033 before now, so the newest help comes first.
 */
const helpers = (): GuildHelper[] =>
  (getModel("UnionModel").guild.show ?? []).slice(0, 4).map(({ name, avatarInfo }, i) => ({
    helpPlayerName: name,
    avatarInfo,
    helpNum: 1 + (i % 2),
    helpTime: getModel("UserModel").getServerTime() - i * 30_011 - 3 * (i % 3),
  }));

export default {
  UnionHelpView: undefined,
  "UnionHelpView:new": undefined,
  UnionHelpChooseDialog: undefined,
  UnionHelpConfirmDialog: { itemId: TEA, count: 2, callBack() {} },
  UnionHelpRecordDialog: async () => {
    await board();
    return { helperInfos: helpers() };
  },
  "UnionHelpRecordDialog:empty": { helperInfos: [] },
  UnionHelpRewardDialog: async () => {
    await board();
    // Turns the array into a record keyed by position, "0" to "3".
    return { reward: { id: TEA, count: 2 }, hasHelpInfo: Object.fromEntries(Object.entries(helpers())) };
  },
  UnionHelpTaskDialog: undefined,
} satisfies Samples;

const member = (call: Call) => void inGuild(call);
/** Some helps today, and a wish on its way. */
const busy = (call: Call) => {
  const union = inGuild(call);
  const { needHelpInfo } = union.needHelpInfo;
  // Collected before the player's own wish is written, so writing it adds nothing here.
  const others = Object.values(needHelpInfo);
  // The player's wish will share this very object with the first wish: a change to one shows in
  // both.
  const hasHelpInfo = others[0]?.hasHelpInfo ?? {};
  needHelpInfo[call.id] = {
    needHelpPlayerId: call.id,
    playerName: call.player.user.name,
    taskId: 5,
    time: call.now,
    hasHelpInfo,
  };
  const { guildP } = call.player;
  guildP.hasHelp = Object.fromEntries(others.slice(0, 2).map((wish) => [wish.needHelpPlayerId, 2]));
  // Job 1 counts as taken before its empty `progs` matter; the others stand at 4, and the task's
  // own row decides whether that is enough.
  guildP.task.jobs = [1, 2, 3, 4, 5, 6].map((id) =>
    id === 1
      ? { id, progs: [], hasTake: true, exTimes: 0 }
      : { id, progs: [{ type: 0, prog: 4, hasTake: false }], hasTake: false, exTimes: 0 },
  );
};
export const players: SamplePlayers = {
  UnionHelpView: busy,
  "UnionHelpView:new": member,
  /** Only the player still wishes for something. */
  "UnionHelpView:alone"(call) {
    // This must come first, as it writes the wish that is then kept alone. The helps it noted in
    // `hasHelp` stay.
    busy(call);
    const union = unionOf(call)!;
    const { [call.id]: own } = union.needHelpInfo.needHelpInfo;
    union.needHelpInfo = { needHelpInfo: { [call.id]: own! } };
  },
  UnionHelpChooseDialog: member,
  UnionHelpConfirmDialog: member,
  UnionHelpRecordDialog: member,
  "UnionHelpRecordDialog:empty": member,
  UnionHelpRewardDialog: member,
  UnionHelpTaskDialog: busy,
};
