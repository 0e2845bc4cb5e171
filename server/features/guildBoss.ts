// The guild's bosses: their wounds stay from fight to fight, whoever dealt them.
import { tab } from "#content/tab";
import { RET } from "#proto/RET";
import { FormationType } from "#shared/FormationType";
import { BattleMode } from "../../GamePlay/battle/sim/enums";
import { S_itemShowType } from "../../GamePlay/uikit/ConstUtils";
import { type Feature, type Keeps, Refusal, shared } from "../Feature";
import { beginBattle, endBattle } from "./battles";
import { lineUp } from "./battles/fighter";
import { grant } from "./items";

export const data = (): Keeps<"guildBoss"> => ({ guildBoss: { stageId: 0, maxHp: 0 } });

/** The last boss beaten, and the hit points that the next one has lost. Until there are guilds, all players are one. */
const chain = shared("guildBoss", () => ({ stageId: 0, hp: 0 }));
/** A single fight takes at most this part of a boss. */
const MOST = 0.2;

export default {
  services: {
    GuildBoss: {
      Enter: (call) => ({ stage: { ...chain(call) } }),

      Begin(call) {
        const { stageId: beaten, hp } = chain(call);
        const stageId = beaten + 1;
        const row = tab.ghboss[stageId];
        if (!row) throw new Refusal(RET.GuildBossStageMax);
        const total = row.xt * row.w;
        const boss = { guildBossDhp: hp, guildBossUpHp: Math.min(total * MOST, total - hp) };
        const fighters = [lineUp(call, FormationType.GuildBoss), boss];
        return { info: beginBattle(call, BattleMode.UBoss, { stageId, fighters }) };
      },

      End(call, report) {
        const { info, result } = endBattle(call, BattleMode.UBoss, report);
        // Every fight is a victory, and only of victories is known that they are true.
        if (!result.win) throw new Refusal(RET.BattleVerifyFailed);
        const stageId = info.stageId!;
        const stage = chain(call);
        // The others were faster.
        if (stageId !== stage.stageId + 1) throw new Refusal(RET.GuildBossStageNotMatch);
        const damage = result.stat?.[0]?.dhp ?? 0;
        const { guildBoss } = call.player;
        if (stageId !== guildBoss.stageId || damage > guildBoss.maxHp)
          Object.assign(guildBoss, { stageId, maxHp: damage });

        const { xt, w, reward, jsjl } = tab.ghboss[stageId]!;
        grant(call, reward);
        stage.hp += damage;
        if (stage.hp >= xt * w) {
          Object.assign(stage, { stageId, hp: 0 });
          const shown = call.show.length;
          grant(call, jsjl);
          for (const prize of call.show.slice(shown)) prize.showType = S_itemShowType.GuildBossKill;
        }
        return { stage: { ...stage } };
      },
    },
  },
} satisfies Feature;
