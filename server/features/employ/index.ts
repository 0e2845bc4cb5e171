// Hiring: whoever wins decides who works for whom, and what everybody earns fills a cup.
import type { EmployRecord, Init } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { BattleMode } from "../../../GamePlay/battle/sim/enums";
import { HireBattle } from "../../../GamePlay/social/hire/HireBattle";
import { Told } from "../../../GamePlay/social/hire/hireRules";
import { type Card, cards, toThoseOn } from "../../cards";
import { companion } from "../../company/company";
import { shuffled } from "../../company/steady";
import { type Call, daily, type Feature, type Keeps, Refusal, type Somebody } from "../../Feature";
import { isOpen, mustBeOpen } from "../../unlocks";
import { ended } from "../battles";
import { type Attempt, decide, evening, FOR_HIRE } from "./company";
import { begin, book, giveUp, leaveOld } from "./fights";
import { collect, countEarnings, employerOf, free, helperOf, leaveAll } from "./work";

export const data = (): Keeps<"employ"> => ({
  employ: { battleTimes: 0, refreshCD: 0, employerId: 0, historyTotalCut: 0, noReadNum: 0, employees: [] },
});
export const own = () => ({
  /** What the running battle is about, and the worker in question. */
  hiring: { about: HireBattle.Hire, worker: 0 },
  /** The newest, and those of them that were not told as news yet. */
  hireRecords: [] as Init<EmployRecord>[],
  hireNews: [] as Init<EmployRecord>[],
});
/**
 * FOR_HIRE and the lists below go by this flag, so players who haven't opened hiring aren't
 * offered to others.
 */
export const card = (who: Somebody) => ({ hire: isOpen(who, "hire") });

// ---- whom somebody could hire
/** So many at once, out of so many who are near in power; others after so many seconds. */
const [SHOWN, NEAR, PAUSE] = [10, 30, 30];
const NEWS = 1;
enum List {
  Near = 1,
  Free,
  Friends,
}

/** Players stand before the company. */
function near(call: Call, fits: (card: Card) => boolean): Card[] {
  const { user, employ } = call.player;
  // The player, their employer and their helpers are no candidates, since a fight to hire them
  // would be refused.
  const known = new Set([call.id, employ.employerId, ...employ.employees.map(({ id }) => id)]);
  const all = cards(call).near(user.power, NEAR, (card) => card.hire && !known.has(card.id) && fits(card));
  const isPlayer = ({ id }: Card) => (companion(id) ? 0 : 1);
  // The order depends on the player and refreshCD, so it stays the same until that changes.
  // Sorting is stable: players move to the front, and within both groups the shuffled order holds.
  return shuffled(all, call.id, employ.refreshCD).sort((a, b) => isPlayer(b) - isPlayer(a));
}
const lists: { [kind: number]: (call: Call) => Card[] } = {
  [List.Near]: (call) => near(call, () => true),
  [List.Free]: (call) => near(call, ({ id }) => !employerOf(call, id)),
  // Friends are listed whatever their power, and also if they work here already. Those without a
  // card drop out.
  [List.Friends]: (call) =>
    shuffled(call.player.friend.friends, call.id, call.player.employ.refreshCD)
      .flatMap((id) => cards(call).get(id) ?? [])
      .filter(({ hire }) => hire),
};
const relations = (call: Call, found: readonly Card[]) => ({
  recommends: found.slice(0, SHOWN).map(({ id }) => ({ id, employerId: employerOf(call, id) })),
});

export default {
  newDay({ player }) {
    player.employ.battleTimes = 0;
  },
  login: countEarnings,
  deleted(call) {
    // The running battle is given up, not booked, so the one it was about is released without a
    // winner. Then leaveAll pays and tells those on the other side.
    giveUp(call);
    leaveAll(call);
  },
  forget({ own, player }, gone) {
    const others = (records: Init<EmployRecord>[]) =>
      records.filter(({ employeeId, employerId }) => employeeId !== gone.id && employerId !== gone.id);
    own.hireRecords = others(own.hireRecords);
    own.hireNews = others(own.hireNews);
    // The unread number can't exceed the records left: 3 unread with 2 remaining become 2.
    player.employ.noReadNum = Math.min(player.employ.noReadNum, own.hireRecords.length);
  },
  happenings: {
    evening: { when: daily("19:00"), run: (world) => toThoseOn(world, FOR_HIRE), each: evening },
  },
  // Comes after an evening fight, with the attempt that was handed over when it was ordered. A win
  // alone isn't enough, as decide looks again at who works for whom by then.
  fought: (world, { result }, attempt: Attempt) => decide(world, attempt, !!result.win),

  services: {
    Employ: {
      Recommend(call, { rType }) {
        mustBeOpen(call, "hire");
        const { employ } = call.player;
        // Asked at 1000, the list holds until 1029; at 1030 a new order begins and lasts until
        // 1059.
        if (call.now >= employ.refreshCD) employ.refreshCD = call.now + PAUSE;
        return relations(call, lists[rType]?.(call) ?? []);
      },
      Search(call, { name }) {
        mustBeOpen(call, "hire");
        const found = cards(call).named(name.trim());
        return relations(
          call,
          found.filter(({ id, hire }) => hire && id !== call.id),
        );
      },
      Dismiss(call, { uid }) {
        // free would end anybody's work, whoever the employer is, so it must be the caller's own
        // helper.
        if (!helperOf(call, uid)) throw new Refusal(RET.Refused);
        free(call, uid, Told.LetGo);
      },
      TakeReward(call, { uid }) {
        const { employees } = call.player.employ;
        // A uid of 0 collects from all helpers. The sum counts before the employer's share is
        // taken off, and a uid that isn't a helper gives an empty list, thus 0 and the refusal.
        if (!collect(call, uid ? employees.filter(({ id }) => id === uid) : employees))
          throw new Refusal(RET.EmployNothing);
      },
      BeginBattle(call, { uid, bType }) {
        mustBeOpen(call, "hire");
        // A numeric enum also maps values back to names, so an unknown number finds nothing here.
        if (!HireBattle[bType]) throw new Refusal(RET.Refused);
        return { info: begin(call, uid, bType) };
      },
      EndBattle: (call, report) => ended(call, BattleMode.Employ, report, book),
      /** News come once; the list of all is read then. */
      GetRecord(call, { count, rType }) {
        // Booking comes first, so that the record of a battle left long ago is already in this
        // answer.
        leaveOld(call);
        countEarnings(call);
        const { own, player } = call;
        // Picked before the news is replaced by a new list, so the old one can still be returned.
        const records = rType === NEWS ? own.hireNews : own.hireRecords;
        if (rType === NEWS) own.hireNews = [];
        else player.employ.noReadNum = 0;
        // slice(-0) would return the whole list, so a count of 0 needs its own case.
        return { records: count > 0 ? records.slice(-count) : [] };
      },
    },
  },
} satisfies Feature;
