/*
 * Checks the choice of a main gun by tapping through the real views against a fake server, both on
 * the formation board and in the dialog. Each test starts with a fresh sample player to whom a
 * second gun is added, and then compares what the rows show with what the models hold.
 */
import { beforeEach, expect, test, vi } from "vitest";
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

const { PVE, Tower } = FormationType;
const [POP, SODA, TOAST, CONE] = [1000, 1001, 1002, 1003];
const views = () => ViewManager.Instance();
const tips = vi.spyOn(views(), "ShowTips");
const gunOf = (type = PVE) => getModel("FormationModel").getDataByType(type)?.[0]?.gunId;
let game: Play;

beforeEach(() => {
  views().returnLogin();
  game = play((call) => {
    samplePlayer(call);
    join(call, SODA);
  });
  // The spy lives as long as the file, so its calls are cleared here to keep the last tip of one
  // test out of the next.
  tips.mockClear();
});

type Board = View<"Formation_Main">;
async function openGuns(type = PVE): Promise<Board> {
  const board = await openScreen("Formation_Main", { fmType: type });
  tap(board.ui.heroes.ui.tabs.cells.at(-1)!.tile);
  wait(100);
  return board;
}
/**
 * The rows in the order shown: the gun in use, then the owned ones, then the rest.
 */
const rows = ({ guns }: Board["ui"]) => guns.ui.rows.cells.map(({ ui }) => ui);
const names = (ui: Board["ui"]) => rows(ui).map(({ name }) => name.text);

test("the board's last tab changes the gun; a battle without an own team gets one with it", async () => {
  getModel("HeroesModel").formationPveNewGun = true;
  const { ui } = await openGuns(Tower);
  expect([names(ui), getModel("HeroesModel").formationPveNewGun]).toEqual([
    ["爆米花炮·老爆", "汽水炮·小滋", "吐司炮·弹弹"],
    false,
  ]);
  // The first gun is in use and the third is neither owned nor ready to be made, so only the
  // second has a button.
  expect(rows(ui).map(({ use }) => use.visible)).toEqual([false, true, false]);
  const { grid } = getModel("FormationModel").getDataByType(PVE)![0]!;
  tap(rows(ui)[1]!.use);
  // Only the tower's team changes. Its new gun moves to the first row because the team's own gun
  // ranks highest.
  expect([gunOf(PVE), gunOf(Tower), names(ui)[0]]).toEqual([POP, SODA, "汽水炮·小滋"]);
  // The tower had no saved team, so the save carries the main line's seats along with the new gun.
  expect(getModel("FormationModel").getDataByType(Tower)![0]!.grid).toEqual(grid);
});

test("a gun that is still a secret shows as soon as its parts are complete", async () => {
  expect(names((await openGuns()).ui)).not.toContain("甜筒炮·阿凉");
  // Parts are items numbered by gun: 113000 + 1003 = 114003. Thirty of them are enough for this
  // gun.
  game.change(({ player }) => void player.bag.items.push({ id: 113_000 + CONE, count: 30 }));
  const { ui } = await openGuns();
  tap(rows(ui).find(({ name }) => name.text === "甜筒炮·阿凉")!.use);
  expect(getModel("HeroesModel").getGunDataById(CONE).star).toBe(1);
});

test("the choice stays open until the team has another gun", async () => {
  const choice = await openScreen("FormationChangeDialog", { formationType: PVE });
  const { guns, take } = choice.ui;
  // Finds a card by its place in the first order. The dialog doesn't sort by what is merely
  // chosen, so the places hold until a save succeeds.
  const card = (gun: number) => guns.ui.rows.cells[[POP, SODA, TOAST].indexOf(gun)]!.ui.card;
  const sent = net.sent.length;
  // A gun that is not owned can't be chosen, and the one in use is there already.
  tap(card(TOAST));
  // The tap on the gun that isn't owned left the choice at the one in use, so this shows a tip and
  // sends nothing.
  tap(take);
  expect([tips.mock.lastCall?.[0], net.sent.length]).toEqual(["所选主炮正在被使用", sent]);
  tap(card(SODA));
  const { answer } = net;
  net.answer = () => ({ result: { code: RET.Refused } });
  tap(take);
  // A refusal neither changes the gun nor closes the dialog, as closing waits for the save to
  // succeed.
  expect([gunOf(), choice.node.isDestroying()]).toEqual([POP, false]);
  net.answer = answer;
  // The choice outlived the refusal, so the same button sends it again without another pick.
  tap(take);
  wait(500);
  expect([gunOf(), choice.node.isDestroying()]).toEqual([SODA, true]);
});
