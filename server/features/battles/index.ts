// One desk for the battles of all modes: what begins here ends here, once, and as its replay ends.
import { isDeepStrictEqual } from "node:util";
import type { Init, ServerBattleInfo } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { BattleConst } from "../../../GamePlay/battle/sim/BattleConst";
import type { BattleMode } from "../../../GamePlay/battle/sim/enums";
import { isNamed } from "../../answers";
import { somebody } from "../../company/company";
import { type Call, type Feature, type Gone, Refusal } from "../../Feature";
import { guildCard } from "../others";
import { endOf } from "./ends";
import { type Fought, newBattle, type Report, type Setting } from "./fight";
import { fighterOf } from "./fighter";
import { goOnFighting } from "./ordered";
import { forgetRecords } from "./records";
import { forgetReplaysOf, replayOf, sidesOf } from "./replays";

export const own = () => ({
  /** Battles that have begun and not ended, by mode, and the number of the last one. */
  battles: {} as { [mode: number]: Init<ServerBattleInfo> },
  /** By mode, the battle whose end was booked last, and what that was answered: for modes that end left battles. */
  booked: {} as { [mode: number]: { id: number; reply: object } },
  lastBattle: 0,
});

/**
 * The record of a new battle, or again that of the one not yet ended while sides and stage are the same. The sides come
 * from fighterOf: `fighters` for one team each, `owner` and `target` for matches of several.
 */
export function beginBattle(call: Call, mode: BattleMode, setting: Setting): Init<ServerBattleInfo> {
  const { own, now } = call;
  return runningBattle(call, mode, setting) ?? (own.battles[mode] = newBattle(++own.lastBattle, mode, setting, now));
}
/** The battle that would go on, for modes in which a new one costs something. */
export function runningBattle({ own }: Call, mode: BattleMode, setting: Setting): Init<ServerBattleInfo> | undefined {
  const running = own.battles[mode];
  if (!running) return undefined;
  const { id, seed, typeId, beginTime, ...same } = running;
  return isDeepStrictEqual(same, JSON.parse(JSON.stringify(setting))) ? running : undefined;
}
/** Ends a battle that somebody left, once it is so many seconds old: as it would have ended. */
export function endLeftBattle(call: Call, mode: BattleMode, age = 0): Fought | undefined {
  const { own, now } = call;
  const info = own.battles[mode];
  if (!info || now < info.beginTime! + age) return undefined;
  delete own.battles[mode];
  return { info, result: endOf(call, { info }) ?? { id: info.id, win: false } };
}

/**
 * Ends it. A victory counts when the same comes out here; a defeat counts anyway. Between players the result is always
 * the one found here, for others will see it.
 */
export function endBattle(call: Call, mode: BattleMode, { result, frames }: Report): Fought {
  const { own } = call;
  const info = own.battles[mode];
  if (!result) throw new Refusal(RET.BattleResultEmpty);
  if (!info) throw new Refusal(RET.BattleNotExist);
  if (result.id !== info.id) throw new Refusal(RET.BattleIdNotMatch);
  const real = result.win || BattleConst.PVP.has(mode) ? endOf(call, { info, result, frames }) : result;
  if (!real || real.win !== result.win) throw new Refusal(RET.BattleVerifyFailed);
  if (real.win && real.check !== result.check) throw new Refusal(RET.BattleResultNotSame);
  delete own.battles[mode];
  return { info, result: real, frames };
}

/** The same for modes that end left battles: what was booked meanwhile is the answer to a late report. */
export function ended<R extends object>(
  call: Call,
  mode: BattleMode,
  report: Report,
  book: (call: Call, battle: Fought) => R,
): R {
  const booked = call.own.booked[mode];
  if (booked && booked.id === report.result?.id) return booked.reply as R;
  return book(call, endBattle(call, mode, report));
}

/** Whoever fights this player just now goes on, against somebody without a name. */
function forget({ own }: Call, { id, name }: Gone): void {
  for (const side of Object.values(own.battles).flatMap(sidesOf))
    if (side.id === id) Object.assign(side, { name: "", avatarInfo: {} });
  for (const mode of Object.keys(own.booked).map(Number))
    if (isNamed(name, JSON.stringify(own.booked[mode]))) delete own.booked[mode];
}

export default {
  // Those that the end of the server interrupted.
  login: (call) => call.afterwards(goOnFighting),
  deleted: (call) => forgetRecords(call, forgetReplaysOf(call)),
  forget,
  http: { "battle/replay": ({ world, id }) => ({ data: replayOf(world, id) }) },
  services: {
    Player: {
      /** Somebody's teams, to look at. */
      GetOtherBattleInfo(call, { uid, fType, ftNums = [0] }) {
        const player = somebody(call, uid);
        if (!player) throw new Refusal(RET.PlayerGone);
        const guildInfo = guildCard(call, player);
        return {
          infos: ftNums.slice(0, 2).map((team) => ({ ...fighterOf(player, call.now, fType, team), guildInfo })),
        };
      },
    },
  },
} satisfies Feature;
