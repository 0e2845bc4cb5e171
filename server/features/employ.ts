// Hiring: whoever wins decides who works for whom.
import { GOLD } from "#content/items";
import { RET } from "#proto/RET";
import { FormationType } from "#shared/FormationType";
import { BattleMode } from "../../GamePlay/battle/sim/enums";
import { HireBattle } from "../../GamePlay/social/hire/HireBattle";
import { companion, somebody } from "../company/company";
import { type Call, type Feature, type Keeps, Refusal } from "../Feature";
import { beginBattle, endBattle } from "./battles";
import { fighterOf, lineUp } from "./battles/fighter";
import { grant } from "./items";

export const data = (): Keeps<"employ"> => ({
  employ: { battleTimes: 0, refreshCD: 0, employerId: 0, historyTotalCut: 0, noReadNum: 0, employees: [] },
});
/** What the running battle is about, and the worker in question. */
export const own = () => ({ hiring: { about: HireBattle.Hire, worker: 0 } });

/** Every other one of the company works for a somewhat stronger one. */
const employerOf = (worker: number): number => (worker % 2 && companion(worker + 4)?.user.id) || 0;

/**
 * Gives the id of whoever has to be beaten, or 0 when the request doesn't fit; BeginBattle refuses
 * when it finds no rival for the answer. For Hire that is the worker, for Poach the employer: uid
 * 7 leads to companion(11), if there is one.
 */
function rivalFor({ player }: Call, uid: number, about: number): number {
  const { employerId, employees } = player.employ;
  if (about === HireBattle.Free) return uid === employerId ? uid : 0;
  // EndBattle adds a helper without looking for the id in the list, so somebody who works here
  // already has to be turned down before the fight.
  if (employees.some(({ id }) => id === uid)) return 0;
  return about === HireBattle.Poach ? employerOf(uid) : uid;
}

const REWARD = 1000;

export default {
  /** Whoever worked for this player is free, and whoever had them at work has a place again. */
  forget({ player: { employ } }, gone) {
    if (employ.employerId === gone.id) employ.employerId = 0;
    employ.employees = employ.employees.filter(({ id }) => id !== gone.id);
  },
  services: {
    Employ: {
      BeginBattle(call, { uid, bType }) {
        const rival = somebody(call, rivalFor(call, uid, bType));
        // Asked about their own id, rivalFor can hand the players themselves back, hence the
        // second condition.
        if (!rival || rival.user.id === call.player.user.id) throw new Refusal(RET.Refused);
        const fighters = [lineUp(call, FormationType.Employ), fighterOf(rival, call.now, FormationType.Employ)];
        // Set after the refusals, so a refused request leaves the earlier entry as it was. For
        // Free the worker is really the employer's id, which EndBattle doesn't read in that case.
        call.own.hiring = { about: bType, worker: uid };
        return { info: beginBattle(call, BattleMode.Employ, { fighters }) };
      },
      EndBattle(call, report) {
        const { result } = endBattle(call, BattleMode.Employ, report);
        if (!result.win) return undefined;
        const { employ } = call.player;
        const { about, worker } = call.own.hiring;
        // What a win means comes from what BeginBattle noted, not from the report.
        if (about === HireBattle.Free) employ.employerId = 0;
        else if (somebody(call, worker)) {
          const nothing = { curDonate: 0, curCut: 0, historyTotalDonate: 0, historyTotalCut: 0 };
          employ.employees.push({ id: worker, ...nothing, takeDonateTime: call.now });
        }
        // Paid for a won freedom too, and even if the worker has gone meanwhile.
        grant(call, [[GOLD, REWARD]]);
        return undefined;
      },
    },
  },
} satisfies Feature;
