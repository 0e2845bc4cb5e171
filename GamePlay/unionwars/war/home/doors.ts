// What the three doors of the clash lead to, by its hour and by the player's part in it.
import { ShowDialog, ShowTips, ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { UnionGvgPeriod } from "../phases";
import { WarTaskState } from "../tasks";
import { WarStanding } from "../UnionGvgModel";
import { openBoxes, openPrizes, openTeam, showWarLog, showWarRanks } from "../ways";
import type { Behind } from "./ClashDoor";

/**
 * The model is looked up at each use, not once while the module loads.
 */
const model = () => getModel("UnionGvgModel");
/**
 * Every list of doors here keeps this order, and the tuple type rejects one with a door too many
 * or too few.
 */
type Doors = readonly [score: Behind, help: Behind, fight: Behind];

export const toStreet = (): void => ShowView("unionGvg", "UnionGvgFightView");
const best = (): Behind => ({ scene: "best", name: I18N("比分"), note: I18N("最强商会"), go: showWarRanks });
/**
 * A player without a score yet reads as 0 points, so the door always has a number to show.
 */
const today = (): Behind => ({
  scene: "today",
  name: I18N("比分"),
  gain: model().getEnterData().player?.score?.score ?? 0,
  note: I18N("您拿的"),
  go: showWarLog,
});
const team = (): Behind => ({ scene: "team", name: I18N("帮忙"), note: I18N("您的阵容"), go: openTeam });
/**
 * A door without a way in: a tap only shows `why` as a tip and opens nothing.
 */
const shut = (note: string, why: string): Behind => ({
  scene: "shut",
  name: I18N("开打"),
  note,
  go: () => ShowTips(why),
});

/**
 * None and Matching have no entry, so a lookup with them gives undefined and `doorsNow` falls back
 * to `without`.
 */
const byPhase: { [phase: number]: () => Doors } = {
  [UnionGvgPeriod.Prepare]: () => [
    best(),
    {
      scene: "spies",
      name: I18N("帮忙"),
      note: I18N("派间谍"),
      isNext: true,
      red: model().getSpyRed(),
      go: () => ShowDialog("unionGvg", "UnionGvgSpyDialog"),
    },
    { scene: "look", name: I18N("开打"), note: I18N("先去看看"), go: toStreet },
  ],
  // With no attacks left the door still leads to the street; it shows 0 and is no longer marked as
  // next.
  [UnionGvgPeriod.Battle]: () => {
    const { attacksLeft, ownPost } = model();
    return [
      today(),
      { ...team(), post: ownPost },
      {
        scene: "fight",
        name: I18N("开打"),
        gain: attacksLeft,
        note: I18N("次可打"),
        isNext: attacksLeft > 0,
        go: toStreet,
      },
    ];
  },
  [UnionGvgPeriod.Settlement]: () => {
    // Tasks that can be claimed now. A count of 0 becomes undefined as `gain`, so the prize door
    // then has only its note.
    const ready = model().tasks.filter(({ state }) => state === WarTaskState.Ready).length;
    const isLeft = !model().getData().hasTaken;
    const isWrapped = getModel("UserModel").getServerTime() >= model().settlementTime;
    // The present comes first: with 2 prizes ready and a present waiting, only the present is
    // `isNext`, while the prizes keep their red dot. Before `settlementTime` an untaken present
    // does not wait yet, so ready prizes are next.
    const waits = isLeft && isWrapped;
    return [
      today(),
      {
        scene: "prizes",
        name: I18N("奖品"),
        gain: ready || undefined,
        note: ready ? I18N("份可领") : I18N("都领了"),
        isNext: !waits && ready > 0,
        red: ready > 0,
        go: openPrizes,
      },
      {
        scene: "present",
        name: I18N("礼物"),
        note: waits ? I18N("挑一个！") : isLeft ? I18N("还在包") : I18N("看看大家的"),
        isNext: waits,
        red: model().getSettlementRed(),
        go: openBoxes,
      },
    ];
  },
};
/** Whoever has no part in it finds the best guilds, their team, and why nobody fights. */
function without(phase: UnionGvgPeriod): Doors {
  if (phase === UnionGvgPeriod.Settlement)
    return [best(), team(), { scene: "present", name: I18N("礼物"), note: I18N("里面有什么"), go: openBoxes }];
  // This covers None as well as Matching, since None is 0 and Matching is 1.
  if (phase <= UnionGvgPeriod.Matching) return [best(), team(), shut(I18N("还没有对手"), I18N("{05:00}公布对手"))];
  // Only Prepare and Battle get this far. Off means a day without an opponent; any other standing
  // is told to come back tomorrow.
  return model().getSignUpState() === WarStanding.Off
    ? [best(), team(), shut(I18N("今天轮空"), I18N("今天没有对手，明天再抽签"))]
    : [best(), team(), shut(I18N("明天再来"), I18N("您来得晚了点，明天算您一个"))];
}
export function doorsNow(): Doors {
  const [phase] = model().getPeriod();
  // A player who is In still gets the doors of `without` when the phase has no entry, for example
  // during Matching.
  return (model().getSignUpState() === WarStanding.In && byPhase[phase]?.()) || without(phase);
}
