import { beforeEach, expect, test } from "vitest";
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { openScreen, tap, wait } from "#testing";
import { type Play, play } from "../../server/testing/play";
import type { BattleFailDialog } from "../battle/screens/results/BattleFailDialog";
import { FormationType } from "../formations/FormationType";
import { samplePlayer } from "../samplePlayer";
import type { Wd1_1 } from "../uikit/popups/questions/Wd1_1";
import type { ExplorationBattleView } from "./ExplorationBattleView";
import { fightStage, type StageFight } from "./fightStage";
import { RogueStageTypeS } from "./runRules";

const views = ViewManager.Instance();
const screen = () => views.getCurView() as unknown as ExplorationBattleView;
const run = () => getModel("ExplorationModel");
let game: Play;

beforeEach(async () => {
  views.returnLogin();
  game = play(samplePlayer);
  await openScreen("CounterView");
});
async function until(there: () => boolean): Promise<void> {
  for (let i = 0; i < 100 && !there(); i++) {
    await new Promise((done) => setTimeout(done));
    wait(50);
  }
  expect([there(), views.getCurViewName(), views.getCurDialogName()]).toEqual([
    true,
    expect.anything(),
    expect.anything(),
  ]);
}
/** Fights the stage on offer to its end, unseen. */
async function fight(): Promise<void> {
  fightStage({ ...run().getData().stages![1]!, showSkip: true } as StageFight);
  await until(() => views.getCurViewName() === "ExplorationBattleView" && !!screen().battleInstance?.running);
  tap(screen().ui.skip);
  await until(() => !!views.getCurDialogName());
  wait(600);
}
const hurt = (heroes: { [hero: number]: number }) =>
  game.change(({ player }) => void (player.rogue.battleInfo.heroes = heroes));
const [SHOOTER, COOK] = [101, 102];

test("a victory leaves its wounds, says so, and opens the next place", async () => {
  await fight();
  const { ui } = views.getCurDialog() as unknown as BattleFailDialog;
  const { progress, battleInfo } = run().getData();
  const left = ui.crew.cells.map(({ hp }) => Math.round(100 * hp.progress));
  expect(left.sort()).toEqual(Object.values(battleInfo!.heroes).sort());
  expect([progress, ui.note.text]).toEqual([1, "路通了，下一家：对街奶茶店"]);
  tap(ui.back);
  await until(() => views.getCurViewName() === "CounterView");
});

test("a victory that somebody fell for may be forgotten", async () => {
  const before = { [SHOOTER]: 1, [COOK]: 1 };
  const asked = async () => {
    hurt(before);
    await fight();
    const { ui } = views.getCurDialog() as unknown as Wd1_1;
    return ui;
  };
  tap((await asked()).cancel);
  await until(() => views.getCurViewName() === "CounterView");
  expect([run().getData().progress, run().getHeroHpByHeroId(COOK)]).toEqual([0, 0.01]);
  tap((await asked()).ok);
  await until(() => views.getCurDialogName() === "BattleWinDialog");
  expect([run().getData().progress, run().getHeroHpByHeroId(SHOOTER)]).toEqual([1, 0]);
  // Whoever has fallen stays behind from now on.
  views.getCurView()!.close();
  await fight();
  const { stat } = screen().battleInstance!.GetBattleResult()!;
  expect(stat![0]!.hero.some(({ id }) => id === SHOOTER)).toBe(false);
});

test("without anybody who can stand there is no battle, and a refused end leaves no empty street", async () => {
  await fight();
  screen().close();
  const everybody = Object.values(getModel("FormationModel").getDataByType(0)![0]!.grid).map(({ heroId }) => heroId);
  hurt(Object.fromEntries(everybody.map((id) => [id, 0])));
  fightStage({ id: 2, rType: RogueStageTypeS.NormalBattle });
  wait(500);
  expect(views.getCurViewName()).toBe("CounterView");
  hurt({});
  fightStage({ id: 2, rType: RogueStageTypeS.BossBattle, showSkip: true });
  await until(() => views.getCurViewName() === "ExplorationBattleView" && !!screen().battleInstance?.running);
  game.game.change(game.id, ({ own }) => void (own.battles = {}));
  tap(screen().ui.skip);
  await until(() => views.getCurViewName() === "CounterView");
});

test("power on the way counts the season and each blessing that is meant for somebody", () => {
  game.change(({ player: { forms, rogue } }) => {
    forms.forms.push({ type: FormationType.Rogue, team: structuredClone(forms.forms[0]!.team) });
    rogue.ownEntries = { 1: { num: 1 } };
  });
  const [team] = getModel("FormationModel").getDataByType(FormationType.Rogue)!;
  const { hero, upbuff } = tab.rogueAddition[1]!;
  const season = (id: number) => [0, 1].find((i) => hero[i]!.includes(id));
  const wanted = Object.values(team!.grid).map(({ heroId, power }) => {
    const gain = season(heroId);
    return power * (gain === undefined ? 1 : 1 + upbuff[gain]![1] / 1000) * (1 + tab.rogueBless[1]!.zhanli / 1000);
  });
  expect(run().getAllPower()).toBeCloseTo(wanted.reduce((a, b) => a + b));
});
