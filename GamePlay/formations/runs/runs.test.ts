/*
 * Plays the boards of an adventure and of a trial through their real screens: a test opens a
 * board, picks and taps, then compares the models, the tips and the last call to the fake server
 * with what should have come of it. The tests share one game and one spy, and both are set afresh
 * before each test, so no test builds on another. Dialogs come up some time after a tap, so they
 * are awaited by name before anything in them is tapped.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { RET } from "#proto/RET";
import { FormationType } from "#shared/FormationType";
import { openScreen, tap, wait } from "#testing";
import { join } from "../../../server/features/heroes";
import { type Play, play } from "../../../server/testing/play";
import { samplePlayer } from "../../samplePlayer";
import { TeamSkills } from "../../treasures/skills/TeamSkills";
import type { HeroPicker } from "../board/HeroPicker";

const { PVE, Rogue, Draw } = FormationType;
const views = ViewManager.Instance();
/**
 * The spy only listens, and the real method still runs.
 */
const tips = vi.spyOn(views, "ShowTips");
/**
 * Reads the model at each call, so it tells the state after the last tap; undefined while the type
 * has no team.
 */
const team = (type = Rogue) => getModel("FormationModel").getDataByType(type)?.[0];
const bench = () => getModel("ExplorationModel").getStandByHeroData();
/** However far down the list. */
const pick = ({ heroes }: { heroes: HeroPicker }, hero: number) => heroes.picked!(hero);
/**
 * The comparison throws while another view is on top or the node isn't there yet, and `vi.waitFor`
 * then tries again. Only the matching name justifies the cast at the end.
 */
async function opened<K extends "FormationCommonDialog" | "Wd1_1">(name: K): Promise<View<K>> {
  await vi.waitFor(() => {
    wait(100);
    expect([views.top?.className, !!views.top?.node]).toEqual([name, true]);
  });
  return views.top as unknown as View<K>;
}
/** The cook is on seat 3, the others are free. */
const [COOK, UMBRELLA, BALLOONS, STUDENT, BARBER, FISH] = [102, 106, 107, 108, 110, 111];
let game: Play;

// The old views go before the new game is built, and the spy is emptied last, so tips from the
// preparation don't count in a test.
beforeEach(() => {
  views.returnLogin();
  game = play((call) => {
    samplePlayer(call);
    call.player.rogue.entered = 1;
    for (const id of [STUDENT, BARBER, FISH]) join(call, id);
  }, 2);
  tips.mockClear();
});

test("an adventure begins with the main line's team; whoever finds no seat waits on the bench", async () => {
  const board = await openScreen("Formation_Explore", { fmType: Rogue });
  expect(team()).toEqual(team(PVE));
  // Three of the four places are taken after this, which is why being done first leads to a
  // question; cancelling it leaves the adventure unprepared.
  for (const hero of [UMBRELLA, BALLOONS, STUDENT]) pick(board.ui, hero);
  tap(board.ui.done);
  const question = await opened("Wd1_1");
  wait(600);
  tap(question.ui.cancel);
  expect(getModel("ExplorationModel").getData().prepare).toBe(false);
  pick(board.ui, BARBER);
  expect(bench()).toEqual({ 1: UMBRELLA, 2: BALLOONS, 3: STUDENT, 4: BARBER });
  // With a full bench somebody has to give up the place.
  pick(board.ui, FISH);
  // Cells count from 0 and places from 1: `cells[1]` is place 2, so the fish replaces the balloons
  // there.
  tap(board.ui.bench.cells[1]!.ui.face);
  expect(net.sent.at(-1)![2]).toMatchObject({ candidates: [{ pos: 2, heroId: FISH }] });
  expect(bench()).toEqual({ 1: UMBRELLA, 2: FISH, 3: STUDENT, 4: BARBER });
  tap(board.ui.done);
  expect(getModel("ExplorationModel").getData().prepare).toBe(true);
});

test("a seat and the bench change places, and the seat keeps its growth", async () => {
  // Places 2 and 4 stay empty, so the balloons must be found by place, in `cells[2]`, and not as
  // the second in a row.
  game.change(({ player }) => void (player.rogue.battleInfo.candidate = { 1: UMBRELLA, 3: BALLOONS }));
  const board = await openScreen("Formation_Explore", { fmType: Rogue });
  tap(board.ui.bench.cells[2]!.ui.face);
  tap(board.ui.stage.ui.seat3);
  tap((await opened("FormationCommonDialog")).ui.right);
  expect([team()!.grid[3], bench()]).toMatchObject([
    { heroId: BALLOONS, heroGridId: 3 },
    { 1: UMBRELLA, 3: COOK },
  ]);
  // Put on the team from elsewhere, nobody stays on the bench.
  game.game.change(game.id, ({ player }) => {
    player.forms.forms.find(({ type }) => type === Rogue)!.team[0]!.grid[3]!.heroId = UMBRELLA;
  });
  // The place keeps its key and holds 0, while the cook in place 3 is left alone.
  expect(game.game.read(game.id).data.rogue!.battleInfo!.candidate).toMatchObject({ 1: 0, 3: COOK });
});

const trial = (ysgId: number, showChangeBtn = true) => ({
  fmType: Draw,
  extendParam: { openId: 1, themeId: 1, ysgId, showChangeBtn },
});
const tried = (stage: number) => getModel("LimitTimeDrawModel").getFormationData(1, 1, stage)?.[0];

test("a trial begins with whoever stays, and nobody takes that place", async () => {
  const [FIXED] = tab.ysg[101]!.ssyx!;
  const board = await openScreen("Formation_Draw", trial(101));
  expect([tried(101), tips.mock.calls]).toMatchObject([{ grid: { 3: { heroId: FIXED } }, gunId: 1000 }, []]);
  // Five picks and the one who stays make the six of the next line.
  for (const hero of [101, 102, 103, 104, 106]) pick(board.ui, hero);
  expect(Object.keys(tried(101)!.grid)).toHaveLength(6);
  // Each skill that is lent has a card.
  expect(new TeamSkills({ type: Draw, ...trial(101) }).choices().map(({ id }) => !!tab.skillPlayer[id])).toEqual([
    true,
    true,
  ]);
  // Somebody waits for a place, but not for this one.
  pick(board.ui, 105);
  // Picking the fixed hero doesn't end the waiting of 105, who still lands on seat 4 below.
  pick(board.ui, FIXED!);
  tap(board.ui.stage.ui.seat3);
  wait(500);
  expect(views.getCurDialogName()).toBe("");
  tap(board.ui.stage.ui.seat4);
  tap((await opened("FormationCommonDialog")).ui.right);
  expect([tried(101)!.grid[4]!.heroId, tried(101)!.grid[3]!.heroId]).toEqual([105, FIXED]);
  // Nor is whoever stays among those who could take over.
  tap(board.ui.stage.ui.seat4);
  // With nobody waiting for the seat, the same button leads to the list instead of an exchange.
  tap((await opened("FormationCommonDialog")).ui.right);
  await vi.waitFor(() => {
    wait(100);
    expect(views.getCurViewName()).toBe("FormationListDialog");
  });
  const list = views.getCurView() as unknown as { inData: { heroes: number[] } };
  expect([list.inData.heroes.includes(101), list.inData.heroes.includes(FIXED!)]).toEqual([true, false]);
});

test("a trial names what it can't do without, and closes when its first team is refused", async () => {
  game.change(({ player }) => void player.act.timeLimitDraw[0]!.drawInfos[1]!.ysg.hasFinish.push(101, 102));
  const [okCallback, callback] = [vi.fn(), vi.fn()];
  const second = await openScreen("Formation_Draw", { ...trial(102), okCallback });
  tap(second.ui.start);
  expect(tips.mock.lastCall?.[0]).toBe("这关少不了他：霓小虹");
  pick(second.ui, 104);
  tap(second.ui.start);
  // Exactly once: the start that ended in a tip must not have called it.
  expect(okCallback).toHaveBeenCalledOnce();
  // Has to be set before the board opens, because the refusal meets the team sent at the opening.
  net.answer = () => ({ result: { code: RET.Refused } });
  await openScreen("Formation_Draw", { ...trial(103), callback });
  expect(callback).toHaveBeenCalledOnce();
});
