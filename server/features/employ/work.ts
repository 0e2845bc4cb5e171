// Who works for whom. One record says it of players and of the company; what players keep of it follows from that.

import { tab } from "#content/tab";
import type { EmployeeInfo, EmployRecord, Init } from "#proto/gen/messages";
import { currency, earnedSince, isPlaceOpen, PLACES, shareOf, Told } from "../../../GamePlay/social/hire/hireRules";
import { cards } from "../../cards";
import { companion } from "../../company/company";
import { type Call, sharedMap, type Whole, type World } from "../../Feature";
import { grant } from "../items";

type Helper = Whole<EmployeeInfo>;

/** So many of them are kept. */
const KEPT = 50;

/** By who works: for whom. 0: nobody any more. */
const employers = sharedMap<number>("employer");
/** Every other one of the company works for a somewhat stronger one until a player comes between them. */
const firstEmployer = (worker: number): number => (worker % 2 && companion(worker + 4)?.user.id) || 0;
export const employerOf = (at: Call | World, worker: number): number =>
  employers(at).get(worker) ?? (companion(worker) ? firstEmployer(worker) : 0);

export const helperOf = ({ player }: Call, worker: number): Helper | undefined =>
  player.employ.employees.find(({ id }) => id === worker);
export function hasPlace(call: Call): boolean {
  const stage = tab.stage[call.player.battle.stageId]!.ib;
  const open = Array.from({ length: PLACES }, (_, i) => isPlaceOpen(i + 1, stage, call.serverDay));
  return call.player.employ.employees.length < open.filter((isOpen) => isOpen).length;
}

// ---- what players read
function tell(call: Call, rType: Told, employeeId: number, employerId: number, isNews = true): void {
  const { own, player, now } = call;
  const record: Init<EmployRecord> = { rType, employeeId, employerId, timestamp: now };
  own.hireRecords = [...own.hireRecords, record].slice(-KEPT);
  if (!isNews) return;
  own.hireNews = [...own.hireNews, record].slice(-KEPT);
  player.employ.noReadNum++;
}
function tellOfHelper(call: Call, change: 1 | 2 | 3, helper: Helper): void {
  const { noReadNum } = call.player.employ;
  call.push("Employ.NotifyEmployeeChange", { add: change, employeeInfo: { ...helper }, noReadNum });
}
function tellOfEmployer(call: Call): void {
  const { employerId, historyTotalCut, noReadNum } = call.player.employ;
  call.push("Employ.NotifyEmployerChange", { employerId, historyTotalCut, noReadNum });
}

// ---- what they earn
/** Up to this moment. */
export function countEarnings(call: Call): void {
  const { get } = cards(call);
  for (const helper of call.player.employ.employees)
    helper.curDonate = earnedSince(helper.takeDonateTime, call.now, get(helper.id)?.stage ?? 0);
}
/** Pays out what these have earned, but for the share of the own employer, where it waits. What came in. */
export function collect(call: Call, helpers: readonly Helper[]): number {
  countEarnings(call);
  const { employ } = call.player;
  const donated = helpers.reduce((sum, { curDonate }) => sum + curDonate, 0);
  const cut = helpers.reduce((sum, { curCut }) => sum + curCut, 0);
  for (const helper of helpers) {
    helper.historyTotalDonate += helper.curDonate;
    helper.historyTotalCut += helper.curCut;
    Object.assign(helper, { curDonate: 0, curCut: 0, takeDonateTime: call.now });
  }
  const share = employ.employerId ? shareOf(donated) : 0;
  if (share) {
    employ.historyTotalCut += share;
    const employer = call.for(employ.employerId);
    const own = employer && helperOf(employer, call.id);
    if (own) {
      own.curCut += share;
      tellOfHelper(employer, 3, own);
    }
  }
  if (donated + cut) grant(call, [[currency(), donated + cut - share]]);
  return donated + cut;
}

// ---- how work begins and ends
/** Whoever worked here is paid for first. */
function part(employer: Call, worker: number, why: Told, taker = 0): void {
  const helper = helperOf(employer, worker);
  if (!helper) return;
  collect(employer, [helper]);
  const { employ } = employer.player;
  employ.employees = employ.employees.filter(({ id }) => id !== worker);
  if (why !== Told.LetGo) tell(employer, why, worker, taker);
  tellOfHelper(employer, 2, helper);
}
function workFor(worker: Call, employer: number, why: Told, about: number): void {
  Object.assign(worker.player.employ, { employerId: employer, historyTotalCut: 0 });
  tell(worker, why, worker.id, about, why !== Told.BrokeFree);
  tellOfEmployer(worker);
}

export function hire(at: Call | World, worker: number, employer: number): void {
  const last = at.for(employerOf(at, worker));
  if (last) part(last, worker, Told.HelperWon, employer);
  employers(at).set(worker, employer);
  const own = at.for(worker);
  if (own) workFor(own, employer, Told.Hired, employer);
  const call = at.for(employer);
  if (!call) return;
  const nothing = { curDonate: 0, curCut: 0, historyTotalDonate: 0, historyTotalCut: 0 };
  const helper = { id: worker, ...nothing, takeDonateTime: call.now };
  call.player.employ.employees.push(helper);
  tellOfHelper(call, 1, helper);
}
/** The employer lets them go, or they have won their freedom. */
export function free(at: Call | World, worker: number, why: Told.LetGo | Told.BrokeFree): void {
  const employer = employerOf(at, worker);
  employers(at).delete(worker);
  const last = at.for(employer);
  if (last) part(last, worker, why === Told.LetGo ? why : Told.HelperLeft);
  const own = at.for(worker);
  if (own) workFor(own, 0, why, employer);
}

/** Somebody deletes their account: nobody works for them, and they for nobody. */
export function leaveAll(call: Call): void {
  if (call.player.employ.employerId) free(call, call.id, Told.BrokeFree);
  for (const { id } of [...call.player.employ.employees]) free(call, id, Told.LetGo);
}
