// Fights about work. Whoever somebody fights about can't be fought about by others until that is over.
import type { Init, ServerBattleInfo } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { FormationType } from "#shared/FormationType";
import { BattleMode } from "../../../GamePlay/battle/sim/enums";
import { HireBattle } from "../../../GamePlay/social/hire/HireBattle";
import { fightsADay, Told } from "../../../GamePlay/social/hire/hireRules";
import { somebody } from "../../company/company";
import { type Call, Refusal, sharedMap, type World } from "../../Feature";
import { beginBattle, endLeftBattle, runningBattle } from "../battles";
import type { Fought } from "../battles/fight";
import { fighterOf, lineUp } from "../battles/fighter";
import { employerOf, free, hasPlace, helperOf, hire } from "./work";

const MODE = BattleMode.Employ;
/** Seconds after which nobody can still be watching a battle. */
const LONGEST = 300;

/** By who it is about: who fights. */
const fighting = sharedMap<number>("hireFight");

/** Nobody else fights about them now. What somebody left is booked when it is old enough. */
export function isLeftAlone(at: Call | World, worker: number, by = 0): boolean {
  const other = fighting(at).get(worker);
  if (!other || other === by) return true;
  const call = at.for(other);
  if (call) leaveOld(call);
  return !call || !isFightingAbout(call, worker);
}
const isFightingAbout = ({ own }: Call, worker: number): boolean => !!own.battles[MODE] && own.hiring.worker === worker;

/** Whom the player has to beat. */
function rivalFor(call: Call, uid: number, about: HireBattle): number {
  const { employerId } = call.player.employ;
  if (about === HireBattle.Free) {
    if (!employerId || uid !== employerId) throw new Refusal(RET.EmployIsFree);
    return employerId;
  }
  if (uid === call.id) throw new Refusal(RET.Refused);
  if (uid === employerId) throw new Refusal(RET.EmployOwnEmployer);
  if (helperOf(call, uid)) throw new Refusal(RET.EmployOwnHelper);
  if (!hasPlace(call)) throw new Refusal(RET.EmployNoPlace);
  const employer = employerOf(call, uid);
  if (about === HireBattle.Hire && employer) throw new Refusal(RET.EmployHasEmployer);
  if (about === HireBattle.Poach && !employer) throw new Refusal(RET.EmployIsFree);
  return employer || uid;
}

export function begin(call: Call, uid: number, about: HireBattle): Init<ServerBattleInfo> {
  const { own, player } = call;
  const worker = about === HireBattle.Free ? call.id : uid;
  const fighters = (rival: number) => {
    const other = somebody(call, rival);
    if (!other) throw new Refusal(RET.PlayerGone);
    return [lineUp(call, FormationType.Employ), fighterOf(other, call.now, FormationType.Employ)];
  };
  if (own.hiring.worker === worker && own.hiring.about === about && own.battles[MODE]) {
    const running = runningBattle(call, MODE, { fighters: fighters(rivalFor(call, uid, about)) });
    if (running) return running;
  }
  leave(call);
  if (!isLeftAlone(call, worker, call.id)) throw new Refusal(RET.EmployBusy);
  const rival = rivalFor(call, uid, about);
  if (player.employ.battleTimes >= fightsADay()) throw new Refusal(RET.EmployNoTimes);
  player.employ.battleTimes++;
  own.hiring = { about, worker };
  fighting(call).set(worker, call.id);
  return beginBattle(call, MODE, { fighters: fighters(rival) });
}

/** What a battle changes. Meanwhile the employer may have let them go, and whoever was fought about may be gone. */
export function book(call: Call, { info, result }: Fought): object {
  const { about, worker } = call.own.hiring;
  fighting(call).delete(worker);
  if (result.win) {
    if (about !== HireBattle.Free) {
      if (somebody(call, worker) && hasPlace(call) && !helperOf(call, worker)) hire(call, worker, call.id);
    } else if (call.player.employ.employerId) free(call, call.id, Told.BrokeFree);
  }
  call.own.booked[MODE] = { id: info.id!, reply: {} };
  return {};
}
/** Books what the player has left so long ago that nobody is watching it any more. */
export const leaveOld = (call: Call): void => leave(call, LONGEST);
function leave(call: Call, age?: number): void {
  const left = endLeftBattle(call, MODE, age);
  if (left) book(call, left);
}
/** The account is deleted. */
export function giveUp(call: Call): void {
  if (isFightingAbout(call, call.own.hiring.worker)) fighting(call).delete(call.own.hiring.worker);
}
