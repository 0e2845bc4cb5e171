/*
 * Supplies example states and parameters for showing the screens of Boss Street one by one.
 * `players` sets the progress and the jar, while the default export gives what a screen is opened
 * with; matching keys, with a variant after the colon, bring the two together.
 */
import type { Samples } from "#main/BaseView";
import { ask } from "#net/ask";
import type { MainBossRecord } from "#proto/gen/messages";
import { hint } from "#uikit/sampleHint";
import { sampleFight } from "../../battle/screens/sampleFight";
import type { SamplePlayers } from "../../sampleGame";
import { rivalFight } from "./fightRival";

const fight = async () => rivalFight(await sampleFight("MainBossServer", "Begin", {}));
/** The best victories over a rival, as the server has them. */
const records = () =>
  new Promise<{ stage: MainBossRecord; rival: number }>((done) =>
    ask("MainBossServer", "GetStage", { id: 1001 }, ({ stage }) => done({ stage: stage!, rival: 1001 })),
  );
/** This one was the last; tips of this kind fall into the jar since so many hours. */
const beaten =
  (rival: number, tip = 0, hours = 0): SamplePlayers[string & keyof SamplePlayers] =>
  ({ player, now }) =>
    void (player.mainBoss = {
      stage: { stageId: rival },
      afk: { id: tip, time: tip ? now - 3600 * hours : -1 },
      reward: { takenIds: [1] },
    });

/**
 * 3004 stands in the middle of the third chapter, 3009 right before its boss and 6010 at the end
 * of the street. Kind 1 takes an hour a tip, so 7.4 hours show seven tips and 36 minutes to the
 * next.
 */
export const players: SamplePlayers = {
  "MBossBattleView:boss": beaten(3009),
  MainBossView: beaten(3004, 1, 7.4),
  "MainBossView:boss": beaten(3009),
  "MainBossView:end": beaten(6010, 4, 99),
  MainBossChapterDialog: beaten(3004),
  MainBossHint: beaten(3004, 1, 7.4),
  MainBossPieceDialog: beaten(3004, 1, 7.4),
};

export default {
  MBossBattleView: fight,
  "MBossBattleView:boss": fight,
  "MainBossView:new": undefined,
  "MainBossView:end": undefined,
  MainBossChapterDialog: { id: 3 },
  MainBossHint: hint({}),
  MainBossTeamDialog: records,
  MainBossUnlockDialog: { id: 4 },
} satisfies Samples;
