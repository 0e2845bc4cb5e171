/*
 * Drives formation boards through play: each test starts from a fresh sample game, opens a board,
 * taps what a player would tap, then compares what the board shows with the teams in the model and
 * the requests in `net.sent`. The helpers at the top read the hero list through loosely typed
 * boards, so that one set serves several modes. `game`, `net.sent` and the spy on tips are shared,
 * and are renewed before each test. Changes to the player's data go in through `game.change`, not
 * through the models.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import type { Team } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { FormationType } from "#shared/FormationUtils";
import { inPlaceOfOthers } from "#shared/teamChanges";
import { openScreen, tap, wait } from "#testing";
import { gotoFormation } from "#uikit/entries";
import { join } from "../../../server/features/heroes";
import { type Play, play } from "../../../server/testing/play";
import { samplePlayer } from "../../samplePlayer";

const { PVE, ArenaAttack, ArenaDefense, StageResCoin, MainBoss, CampTower2, GuildBoss } = FormationType;
/**
 * Ids of heroes, as `tab.heroBase` has them.
 */
const [COURIER, COOK, BALLOONS, DRIZZLE] = [101, 102, 107, 106];
const views = () => ViewManager.Instance();
const tips = vi.spyOn(views(), "ShowTips");
const teams = (type: FormationType) => getModel("FormationModel").getDataByType(type);
/**
 * Looks at the first team only, and throws while a type has no team: `teams` gives null until
 * something has been saved for it.
 */
const heroesOf = (type: FormationType) => Object.values(teams(type)![0]!.grid).map(({ heroId }) => heroId);
let game: Play;

// Views of the last test go before the new game begins. The log of requests is emptied after that,
// so whatever the start itself sends isn't counted.
beforeEach(() => {
  views().returnLogin();
  game = play(samplePlayer);
  net.sent.length = 0;
  tips.mockClear();
});

type Board = View<"Formation_Main">;
const nameOf = (hero: number) => tab.heroBase[hero]!.name;
const cells = (board: unknown) => (board as Board).ui.heroes.ui.lines.cells;
const listed = (board: unknown) => cells(board).map(({ ui }) => ui.name.text);
/**
 * Compares the beginning of the text, so more text behind the name does no harm. A hero who isn't
 * listed makes it throw.
 */
const pick = (board: unknown, hero: number) =>
  tap(cells(board).find(({ ui }) => ui.name.text.startsWith(nameOf(hero)))!.ui.face);
/**
 * A hidden mark counts as none, even if an old text is still in its label.
 */
const marksOf = (board: unknown, hero: number) => {
  const { mark, markText } = cells(board).find(({ ui }) => ui.name.text.startsWith(nameOf(hero)))!.ui;
  return mark.visible ? markText.text : "";
};
/** The board that the opener's call leads to. */
async function boardOf<K extends "Formation_MainBoss">(_name: K): Promise<View<K>> {
  // Boards arrive later than the call that opens them, so each try lets 100 pass and looks again
  // until there is a node.
  return vi.waitFor(() => {
    wait(100);
    const board = views().getCurView()?.layers[0];
    expect(board?.node).toBeDefined();
    return board as unknown as View<K>;
  });
}

test("the way to a battle: its board, the button that begins it, and whoever opened it hears that the board has gone", async () => {
  // One list for both callbacks, since their order matters as much as their number.
  const said: string[] = [];
  const go = (more: { isCheckFmData?: boolean } = {}) =>
    gotoFormation(
      MainBoss,
      more,
      () => said.push("starts"),
      () => said.push("closed"),
    );
  // The main boss has no team yet, so the check for one still leads to the board.
  go({ isCheckFmData: true });
  const board = await boardOf("Formation_MainBoss");
  // The second tap of a double tap.
  tap(board.ui.start);
  expect(said).toEqual([]);
  // The same button, tapped again after 400, counts: the battle starts first, then the opener
  // hears that the board is gone.
  wait(400);
  tap(board.ui.start);
  expect(said).toEqual(["starts", "closed"]);

  // From the first change on there is a team: the board can be left out.
  game.change(({ player }) => void player.forms.forms.push({ ...player.forms.forms[0]!, type: MainBoss }));
  // Two entries were there already. The third comes before `go` returns, and no view has opened.
  go({ isCheckFmData: true });
  expect([said.length, views().getCurView()?.className]).toEqual([3, undefined]);

  // From here on the server refuses. The opener must still hear the end, or it would wait for a
  // board that never comes.
  net.answer = () => ({ result: { code: RET.Refused } });
  go();
  await vi.waitFor(() => {
    wait(100);
    expect(said.at(-1)).toBe("closed");
  });
});

test("attack and defense are two teams; to look at the other one sends nothing", async () => {
  const board = await openScreen("Formation_Arena", { fmType: ArenaDefense });
  // 0 is attack, 1 is defense.
  const turn = (i: number) => board.ui.sides.choose(i);
  pick(board, BALLOONS);
  tap((board as unknown as Board).ui.stage.ui.seat1);
  await vi.waitFor(() => {
    wait(100);
    expect(views().getCurDialog()?.node).toBeDefined();
  });
  tap((views().getCurDialog() as unknown as View<"FormationCommonDialog">).ui.right);
  // The board was opened for defense, yet the change went to the attack team. Defense still has
  // none.
  expect([heroesOf(ArenaAttack).includes(BALLOONS), teams(ArenaDefense)]).toEqual([true, null]);
  // Counted after the change was saved, so only the two turns are measured.
  const sent = net.sent.length;
  turn(1);
  expect(board.ui.stage.ui.seat1.ui.name.text.startsWith(nameOf(BALLOONS))).toBe(false);
  turn(0);
  expect(board.ui.stage.ui.seat1.ui.name.text.startsWith(nameOf(BALLOONS))).toBe(true);
  expect(net.sent).toHaveLength(sent);
});

test("only one camp may climb its tower; one tap puts its heroes in the places of the others", async () => {
  const board = await openScreen("Formation_TowerCamp", { fmType: CampTower2, extendParam: { towerId: 2 } });
  // Neither belongs to the tower's camp: a tap brings the tip, and the mark in the list says the
  // same.
  for (const outsider of [DRIZZLE, COURIER]) {
    pick(board, outsider);
    expect([tips.mock.lastCall?.[0], marksOf(board, outsider)]).toEqual(["这里只让江湖阵营的英雄上楼", "门口等"]);
  }
  expect([net.sent, views().getCurDialog()]).toEqual([[], undefined]);

  // Hero 111 is a copy of 105 under its own id. The main line's team doesn't have this hero, which
  // the last check relies on.
  game.change(({ player }) => {
    const { 105: guard } = player.heroes.hero;
    player.heroes.hero[111] = { ...guard!, id: 111 };
  });
  board.refreshData();
  tap(board.ui.auto);
  // Four of the camp stand there after the one tap, and the main line's team has stayed as it was.
  expect(heroesOf(CampTower2).filter((id) => tab.heroBase[id]!.lb2 === 2)).toHaveLength(4);
  expect(heroesOf(PVE)).not.toContain(111);
});

test("places change hands in walk order, only between those who fight alike, and free ones stay free", () => {
  const [BARBER, FISH] = [110, 111];
  // Both ids get the same number, which shows afterwards whether a place kept its growth when its
  // hero changed.
  const place = (heroId: number, growth: number) => ({ heroId, power: 0, heroGridId: growth, heroEquipId: growth });
  const grid = { 1: place(COOK, 1), 2: place(COURIER, 3), 5: place(BARBER, 2) };
  const team: Team = { gunId: 0, skills: {}, grid };
  // All but the courier fight by hand.
  const after = inPlaceOfOthers(team, (id) => id === FISH, [FISH]);
  expect(after.grid).toEqual({ ...grid, 5: place(FISH, 2) });
});

test("boards point at whoever shines there", async () => {
  const stars = tab.stageResjb[getModel("StageModel").getCoinStageId()]!.hs;
  // Only heroes who weren't owned before: they can't be on the team already, so their places in
  // the list are known.
  const newcomers = stars.filter((id) => !getModel("HeroesModel").ifHaveHero(id));
  game.change((call) => {
    for (const id of newcomers) join(call, id);
  });
  const vault = await openScreen("Formation_StageRes", { fmType: StageResCoin });
  // After the team of six they come before everybody, in the order of the tier's list.
  expect(listed(vault).slice(6, 6 + newcomers.length)).toEqual(newcomers.map(nameOf));
  expect([marksOf(vault, newcomers[0]!), marksOf(vault, COOK), vault.ui.start.visible]).toEqual(["推荐", "", false]);

  const { lb1, lb2 } = tab.ghboss[getModel("UnionBossModel").getCurBossId()]!;
  const boss = await openScreen("Formation_UnionBoss", { fmType: GuildBoss, extendParam: { showChangeBtn: true } });
  // Gives 0, 1 or 2: one point for the job and one for the camp that the boss favours.
  const matches = (id: number) =>
    Number(tab.heroBase[id]!.lb1 === lb1[0]![0]) + Number(tab.heroBase[id]!.lb2 === lb2[0]![0]);
  const owned = Object.keys(getModel("HeroesModel").getData().hero).map(Number);
  // Makes sure that the sample player owns heroes with 0, 1 and 2 points. Otherwise the next line
  // could pass without trying every case.
  expect(new Set(owned.map(matches)).size).toBe(3);
  // The mark has one character for each point, so its length is the number of points.
  expect(owned.map((id) => marksOf(boss, id).length)).toEqual(owned.map(matches));
  expect([boss.ui.start.visible, boss.ui.campBonus.text]).toEqual([true, expect.stringMatching(/^街坊：.*60%$/)]);
});
