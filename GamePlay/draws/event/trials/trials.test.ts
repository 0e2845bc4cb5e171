/*
 * Tests trial stages from the team rules up to whole battles. The first table asks allows alone.
 * The later tests begin a new game each, and those that fight open the battle screen, skip the
 * battle and look at the dialog that follows. The last one runs through the stages of theme 1, so
 * a change in the stage tables can break it as well as a change in code.
 */
import { beforeEach, describe, expect, test } from "vitest";
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { ViewManager } from "#main/ViewManager";
import { ask } from "#net/ask";
import type { Team } from "#proto/gen/messages";
import { openScreen, tap, until } from "#testing";
import { type Play, play } from "../../../../server/testing/play";
import type { BattleFailDialog } from "../../../battle/screens/results/BattleFailDialog";
import type { BattleResultRecord } from "../../../battle/sim/types";
import { samplePlayer } from "../../../samplePlayer";
import { recordsOf } from "./DrawBattleView";
import { trialFight } from "./fightTrial";
import { allows, firstTeam, seatOrder, stagesOf, trialPlace } from "./trialRules";

/**
 * Keys are seats, and each hero gets the growth of the same number. Fields in more replace whole
 * ones, so an empty skills object leaves no skill at all.
 */
const team = (heroes: { [seat: number]: number }, more: Partial<Team> = {}): Team => ({
  grid: Object.fromEntries(Object.entries(heroes).map(([seat, id]) => [seat, trialPlace(id, Number(seat))])),
  gunId: 1000,
  skills: { 1: { id: 12 } },
  ...more,
});
/**
 * Stays on seat 3 of stage 101, which the teams below rely on.
 */
const FIXED = 112;

// The second row uses the same two heroes as the first with their seats swapped, so only the place
// can make it fail.
test.each<[string, Team, boolean]>([
  ["whoever stays, and one more", team({ 3: FIXED, 1: 101 }), true],
  ["another one in the fixed place", team({ 3: 101, 1: FIXED }), false],
  ["somebody twice", team({ 3: FIXED, 1: 101, 2: 101 }), false],
  ["somebody who is not lent", team({ 3: FIXED, 1: 151 }), false],
  ["a gun that is not lent", team({ 3: FIXED }, { gunId: 1001 }), false],
  ["without the skill that stays", team({ 3: FIXED }, { skills: {} }), false],
  ["a skill too many", team({ 3: FIXED }, { skills: { 1: { id: 12 }, 3: { id: 15 } } }), false],
])("a stage's team with %s", (_, wanted, allowed) => expect(allows(101, wanted)).toBe(allowed));

/** Skipped, and its result is there. */
async function ended({ ui }: View<"DrawBattleView">): Promise<BattleFailDialog> {
  tap(ui.skip);
  // Looked up anew at each try, because the dialog opens some time after the skip.
  const dialog = () => ViewManager.Instance().getCurDialog() as unknown as BattleFailDialog | undefined;
  await until(() => dialog()?.node);
  return dialog()!;
}

describe("after a fight", () => {
  const LAST = 106;
  let game: Play;
  beforeEach(() => {
    ViewManager.Instance().returnLogin();
    game = play(samplePlayer, 2);
  });
  // Merges at the top level only: a given ysg replaces the whole record, and fields not named
  // stay.
  const theme = (change: object) =>
    game.change(({ player }) => void Object.assign(player.act.timeLimitDraw[0]!.drawInfos[1]!, change));
  const won = (tick: number, hp: number): BattleResultRecord =>
    ({
      win: true,
      tick,
      stat: [{ hero: [{ hp }, { hp }], gun: [{ hp }], skill: [] }],
    }) as unknown as BattleResultRecord;
  const before = { ysg: { hasFinish: [101, LAST] }, bestTime: 9500, bestHp: 80 };

  // The report carries the better of old and new for each value. Against a best of 9500 and 80, a
  // win at 9000 with 70 hp reports 9000 and 80, and only the time is new. Stage 102 is not yet
  // won, so it can be sent without any record.
  test.each([
    ["of any stage", 102, won(9000, 50), { canSend: true }, undefined],
    ["of a stage won before", 101, won(9000, 50), { canSend: false }, undefined],
    ["faster than ever", LAST, won(9000, 70), { canSend: true, sendHP: 80, sendTime: 9000 }, [true, false]],
    ["no better than before", LAST, won(9900, 70), { canSend: false, sendHP: 80, sendTime: 9500 }, [false, false]],
  ])("a victory %s", (_, stage, result, report, marks) => {
    theme(before);
    const trials = getModel("DrawShowModel");
    const told = trials.checkSendMessage(1, 1, stage, result);
    expect(told).toEqual(report);
    if (marks) expect(recordsOf(told, trials.getBestHpTime(1, 1)).map(({ isNew }) => isNew)).toEqual(marks);
  });

  test("the first victory brings its reward and opens the next stage, with the team as it stood on the board", async () => {
    const heroes = { 1: 104, 2: 105, 3: FIXED, 4: 103, 5: 109, 6: 101 };
    // Seats 1 and 2 swap only their growth below. A battle that placed heroes by heroGridId would
    // put 104 on seat 2 and fail the comparison.
    const saved = team(heroes);
    // Dragged to another seat, a hero takes the own growth along.
    Object.assign(saved.grid[1]!, { heroGridId: 2 });
    Object.assign(saved.grid[2]!, { heroGridId: 1 });
    ask("TimeLimitDrawServer", "SaveFormation", { openId: 1, themeId: 1, stageId: 101, formation: { team: [saved] } });
    const screen = await openScreen("DrawBattleView", trialFight(1, 1, 101));
    const stands = screen.battleInstance!.GetBattleInfo().fighters[0]!.hero!.map(({ gridId, id }) => [gridId, id]);
    expect(Object.fromEntries(stands)).toEqual(heroes);
    expect((await ended(screen)).ui.rewards.visible).toBe(true);
    expect(getModel("DrawShowModel").getStageFight(1, 1, 102)).toBe(true);
  });

  test.each(stagesOf(1))("trial %i can be won with those whom it lends", async (stage) => {
    const begun = firstTeam(stage);
    const { bs1 = [], bs2 = [], zp, skill, ssjn } = tab.ysg[stage]!;
    const there = Object.values(begun.grid).map(({ heroId }) => heroId);
    // Required heroes come first, so they get the free seats before the rest. Whoever already
    // stands there is left out, since nobody may appear twice.
    const crew = [...new Set([...bs1, FIXED, 104, 103, 101, 108, 110])].filter((id) => !there.includes(id));
    for (const seat of seatOrder(stage)) begun.grid[seat] ??= trialPlace(crew.shift()!, seat);
    for (const id of skill) {
      // The first empty slot, counted from 1: if only slot 1 is taken, findIndex gives 1 and the
      // slot is 2. With none empty, -1 becomes 0 and the skill is left out.
      const slot = ssjn.findIndex((_, i) => !begun.skills[i + 1]) + 1;
      if (slot && !ssjn.includes(id)) begun.skills[slot] = { id };
    }
    const saved = { ...begun, gunId: bs2[0] ?? zp.at(-1)! };
    // The team goes straight into the record without a save request, so allows is asked separately
    // below.
    theme({ ysg: { hasFinish: stagesOf(1) }, formation: { [stage]: { team: [saved] } } });
    const { className } = await ended(await openScreen("DrawBattleView", trialFight(1, 1, stage)));
    expect([allows(stage, saved), className]).toEqual([true, "BattleWinDialog"]);
  });
});
