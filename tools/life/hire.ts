/*
 * Collects what the hired people have earned and fights for new ones while there is room. The
 * record is fetched first, then the reward is taken, and findPeople brings the candidates, each of
 * whom is fought with a battle of its own.
 */
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { findPeople, ListKind } from "../../GamePlay/social/hire/findPeople";
import { HireBattle } from "../../GamePlay/social/hire/HireBattle";
import { fightsADay, PLACES } from "../../GamePlay/social/hire/hireRules";
import type { Habit } from "./playing/Habit";
import { sideFight } from "./playing/sideFight";

const model = () => getModel("EmployModel");
/**
 * Place ids start at 1, so the index is moved up by one.
 */
const places = (): number =>
  Array.from({ length: PLACES }, (_, i) => model().checkIsOpenById(i + 1)).filter(({ isOpen }) => isOpen).length;
/**
 * Needs both an open place without an employee and a battle left for the day; a missing count of
 * battles means none fought yet.
 */
const hasPlace = (): boolean =>
  model().getEmployeeArr().length < places() && (model().getData().battleTimes ?? 0) < fightsADay();

/** Empties the cup, and fills the free places with whoever can be beaten. */
export default {
  door: "hire",
  glows: () => model().getMainRed() > 0 || model().checkIsTanhao(),
  visit() {
    ask("EmployServer", "GetRecord", { count: 1, rType: 1 }, () => model().hasCome());
    if (model().getCanGetScore().score) ask("EmployServer", "TakeReward", { uid: 0 });
    if (!hasPlace()) return;
    // Room is checked before every candidate, since each battle can fill a place or use up the
    // day's last fight.
    findPeople(({ arr, info }) => {
      for (const { id } of arr)
        if (hasPlace())
          sideFight(
            info[id]!.power,
            (begun) => ask("EmployServer", "BeginBattle", { uid: id, bType: HireBattle.Hire }, begun),
            (report) => ask("EmployServer", "EndBattle", report),
          );
    }, ListKind.Free);
  },
} satisfies Habit;
