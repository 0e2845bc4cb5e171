import { beforeEach, expect, test } from "vitest";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { FormationType } from "#shared/FormationType";
import { openScreen, tap, until } from "#testing";
import { playerName } from "#uikit/playerName";
import { company } from "../../server/company/company";
import { hire } from "../../server/features/employ/work";
import { hearPushes } from "../../server/testing/hearPushes";
import { type Play, play } from "../../server/testing/play";
import type { BattleWinDialog } from "../battle/screens/results/BattleWinDialog";
import { samplePlayer } from "../samplePlayer";
import type { EmployBattleView } from "./hire/EmployBattleView";
import { fightToHire } from "./hire/fightToHire";
import { HireBattle } from "./hire/HireBattle";
import { spar } from "./spar/spar";

const views = ViewManager.Instance();
let game: Play;

beforeEach(async () => {
  views.returnLogin();
  game = play(samplePlayer);
  await openScreen("CounterView");
});
/** Skips the battle that begins now; what is told of it. */
async function told(): Promise<string> {
  const screen = () => views.getCurView() as unknown as EmployBattleView;
  await until(() => views.getCurViewName() !== "CounterView" && screen().battleInstance?.inited);
  tap(screen().ui.skip);
  const result = () =>
    views.getCurView()?.dialogArr.find(({ className }) => /^Battle(Win|Fail)Dialog$/.test(className));
  await until(result);
  const { ui } = result() as unknown as BattleWinDialog;
  const { text } = ui.note;
  // Whoever loses may be offered something first.
  while (views.getCurDialog() !== result()) views.getCurDialog()!.close();
  tap(ui.back);
  await until(() => views.getCurViewName() === "CounterView");
  return text;
}
const work = () => {
  const model = getModel("EmployModel");
  return [model.getData().employerId, model.getEmployeeArr()];
};
/** By strength: every other one works for somebody four places up. */
const [first, weak, strong] = [0, 1, 299].map((place) => company()[place]!.user) as [User, User, User];
type User = ReturnType<typeof company>[number]["user"];

test("whoever wins decides who works for whom, and the result says it", async () => {
  hearPushes(game);
  game.change((call) => hire(call, call.id, weak.id));
  fightToHire(weak.id, HireBattle.Free);
  expect(await told()).toBe(`您不用再给${playerName(weak.name)}干活了`);
  fightToHire(weak.id, HireBattle.Hire);
  expect(await told()).toBe(`${playerName(weak.name)}现在给您干活`);
  fightToHire(first.id, HireBattle.Poach);
  expect(await told()).toBe(`${playerName(company()[4]!.user.name)}的帮手，现在给您干活`);
  fightToHire(strong.id, HireBattle.Hire);
  expect(await told()).toBe(`${playerName(strong.name)}还是自己当家`);
  expect(work()).toEqual([0, [weak.id, first.id]]);
});

test("a spar is for fun: nothing changes but the day", async () => {
  const before = game.game.read(game.id).data;
  spar(weak.id, FormationType.PVE);
  expect(await told()).toBe("切磋只为开心，谁也不掉分");
  expect(game.game.read(game.id).data).toEqual(before);
});
