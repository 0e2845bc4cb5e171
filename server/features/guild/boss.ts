// The guild's bosses: their wounds stay from fight to fight, whoever dealt them.

import { tab } from "#content/tab";
import { TalentType } from "#content/talents";
import { RET } from "#proto/RET";
import { FormationType } from "#shared/FormationType";
import { BattleMode } from "../../../GamePlay/battle/sim/enums";
import { S_itemShowType } from "../../../GamePlay/shared/ConstUtils";
import { talentSum } from "../../../GamePlay/treasures/rules/talentRules";
import { mostOf, prizeFor, TRIES, triesOf } from "../../../GamePlay/unionwars/boss/chain";
import { type Call, type Feature, type Keeps, Refusal } from "../../Feature";
import { wholeCount } from "../../limits";
import { mustBeOpen } from "../../unlocks";
import { beginBattle, ended } from "../battles";
import type { Fought } from "../battles/fight";
import { lineUp } from "../battles/fighter";
import { grant } from "../items";
import { sendMail } from "../mail";
import {
  bossNow,
  type Chain,
  chainOf,
  forgetChain,
  forgetHits,
  guildPage,
  hitPage,
  isDone,
  type Place,
  recordOf,
  stateOf,
  strike,
  tellOfNext,
} from "./bossChain";
import { strikeForAnHour } from "./bossCompany";
import { ownUnion, type Union } from "./unions";

export const data = (): Keeps<"guildBoss"> => ({ guildBoss: { stageId: 0, maxHp: 0 } });

const { UBoss: MODE } = BattleMode;
/** A row of mail. */
const PLACE = 36;
/** Of a board at once. */
const MOST = 50;

/**
 * The chain is fetched anew for each call, since chainOf may begin a new one when the week has
 * changed. Being in a union and having the boss unlocked are both needed.
 */
function fightOf(call: Call): { union: Union; chain: Chain } {
  const union = ownUnion(call);
  mustBeOpen(call, "unionBoss");
  return { union, chain: chainOf(call, union) };
}
function triesNow({ player }: Call) {
  return triesOf(player.refresh.items[TRIES], talentSum(player, TalentType.BossTries));
}
/** With a try left, and somebody to hit. */
function mustBeOn(call: Call, chain: Chain): void {
  if (isDone(chain)) throw new Refusal(RET.GuildBossStageMax);
  if (triesNow(call).left <= 0) throw new Refusal(RET.BattleBuyTimesLimit);
}

/** A try is over. The prizes are shown with the answer, that for the last blow by itself. */
function hit(call: Call, union: Union, damage: number) {
  const { player } = call;
  // Read before strike, which moves the chain on: after the last blow on boss 1, bossNow would
  // already give the row of boss 2.
  const { reward, jsjl } = tab.ghboss[bossNow(chainOf(call, union))]!;
  const { times = 0, buyTimes = 0 } = player.refresh.items[TRIES] ?? {};
  player.refresh.items[TRIES] = { times: times + 1, buyTimes };
  grant(call, reward);
  if (strike(call, union, call.id, damage)) {
    // The length before the second grant marks where its prizes begin, so those of the plain
    // reward keep their showType.
    const shown = call.show.length;
    grant(call, jsjl);
    for (const prize of call.show.slice(shown)) prize.showType = S_itemShowType.GuildBossKill;
    tellOfNext(call, union, call.id);
  }
  // Taken after the strike, so a new best is in it; a weaker hit leaves the old best standing.
  player.guildBoss = recordOf(chainOf(call, union), call.id);
  return stateOf(call, union, call.id);
}
function book(call: Call, { info, result }: Fought) {
  const { union, chain } = fightOf(call);
  // Every fight is a victory, and only of victories is known that they are true.
  if (!result.win) throw new Refusal(RET.BattleVerifyFailed);
  // The others were faster: that costs no try.
  if (isDone(chain) || info.stageId !== bossNow(chain)) throw new Refusal(RET.GuildBossStageNotMatch);
  mustBeOn(call, chain);
  // A missing figure counts as no damage, and still costs the try.
  const reply = hit(call, union, result.stat?.[0]?.dhp ?? 0);
  // The reply is kept under the fight's id, so an end told again can be answered without a second
  // hit.
  call.own.booked[MODE] = { id: info.id!, reply };
  return reply;
}

export default {
  whole: ["guildBoss"],
  guild: {
    follow(member, union) {
      member.player.guildBoss = recordOf(chainOf(member, union), member.id);
    },
    anHour: strikeForAnHour,
    left(call, union, player) {
      forgetHits(call, union, player);
      // The hits are gone by now even if this finds nobody; only a member has a record and a
      // running fight to clear.
      const member = call.for(player);
      if (!member) return;
      member.player.guildBoss = data().guildBoss;
      // Otherwise a fight begun here could be booked in the next guild, if its boss has the same
      // number.
      delete member.own.battles[MODE];
    },
    closed: forgetChain,
  },
  errands: {
    pay(call, { boss, place }: Place) {
      sendMail(call, PLACE, { param: [String(boss), String(place)] }, prizeFor(boss, place));
    },
  },
  services: {
    GuildBoss: {
      Enter(call) {
        const { union } = fightOf(call);
        return stateOf(call, union, call.id);
      },
      Begin(call) {
        const { chain } = fightOf(call);
        mustBeOn(call, chain);
        const stageId = bossNow(chain);
        // The fight takes over what the boss has lost so far, but others may strike meanwhile;
        // strike cuts the damage to what is left then.
        const boss = { guildBossDhp: chain.hp, guildBossUpHp: mostOf(stageId, chain.hp) };
        const fighters = [lineUp(call, FormationType.GuildBoss), boss];
        return { info: beginBattle(call, MODE, { stageId, fighters }) };
      },
      End: (call, report) => ended(call, MODE, report, book),
      Sweep(call) {
        const { union, chain } = fightOf(call);
        mustBeOn(call, chain);
        const { stageId, maxHp } = recordOf(chain, call.id);
        // A best hit counts only for the boss it was made on: one on boss 1 can't be swept against
        // boss 2, and without any hit there is nothing to repeat.
        if (stageId !== bossNow(chain) || !maxHp) throw new Refusal(RET.GuildBossMaxHpZero);
        return hit(call, union, maxHp);
      },
      GetRank(call, { begin, count }) {
        if (wholeCount(count) > MOST) throw new Refusal(RET.Refused);
        return { rank: guildPage(call, ownUnion(call), wholeCount(begin), count) };
      },
      GetStageRank(call, { begin, count, type = 0 }) {
        // Here type is the number of a boss.
        if (!tab.ghboss[type]) throw new Refusal(RET.GuildBossStageNotExist);
        if (wholeCount(count) > MOST) throw new Refusal(RET.Refused);
        return { rank: hitPage(call, chainOf(call, ownUnion(call)), call.id, type, wholeCount(begin), count) };
      },
      Leave: () => undefined,
    },
  },
} satisfies Feature;
