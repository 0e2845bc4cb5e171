/*
 * Plays the way from the stars into the awakening by tapping the dialogs and then reading the
 * hero's record from the model. Each test gets a fresh game; `become` puts the hero at the wanted
 * point, `shown` waits for the dialog that a tap should bring up, and `at` and `power` read what
 * the taps have led to. The short waits let a tap take effect before the record is read.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { openScreen, tap, wait } from "#testing";
import { wholeCrew } from "../../../server/rich";
import { type Play, play } from "../../../server/testing/play";
import { raisedSkills } from "../stars/starChange";

const HERO = 101;
let game: Play;
const hero = () => getModel("HeroesModel").getDataById(HERO)!;
const at = () => [hero().HeroAwakenId, hero().HeroAwakenProgress];
const power = () => getModel("HeroesModel").getHeroPower(hero());
const become = (HeroAwakenId: number, HeroAwakenProgress: number, fragments: number, star = 30) =>
  game.change(({ player }) => {
    Object.assign(player.heroes.hero[HERO]!, { star, HeroAwakenId, HeroAwakenProgress });
    // Replaces the whole bag, so a test has exactly these fragments to pay with, whatever the crew
    // came with.
    player.bag.items = [{ id: tab.heroBase[HERO]!.fr!, count: fragments }];
  });
/** The screen on top, once it has opened. */
async function shown(name: string): Promise<any> {
  const view = await vi.waitFor(() => {
    const views = ViewManager.Instance();
    const top = [views.getCurDialog(), views.getCurView()].find((on) => on?.className === name);
    // Throwing makes `waitFor` try again until the dialog is on top and has its `ui`.
    if (!top?.ui) throw new Error(`${name} is not there`);
    return top;
  });
  wait(600);
  return view;
}
const tabOf = (page: any, name: string) => page.layers.find((layer: any) => layer.className === name);

beforeEach(() => {
  game = play((call) => {
    call.player.battle.stageId = 70140;
    wholeCrew(call);
  });
});

test("a star that turns a skill into a better one shows the star, then the skill", async () => {
  // Finds the first star whose successor changes a skill. If stars 8 and 9 are the first such
  // pair, `n` is 7 and the hero starts at 8, one tap before the change.
  const star = [...Array(29).keys()].find((n) => raisedSkills(HERO, n + 1, n + 2).some(({ changed }) => changed))! + 1;
  become(0, 0, 1000, star);
  const page = await openScreen("HeroDetailDialog", { id: HERO });
  tap(tabOf(page, "HeroDetailDialog_Star").ui.action);
  tap((await shown("HeroesStarDialog")).ui.outside);
  const { ui } = await shown("HeroesStarUpDialog");
  expect([hero().star, ui.name.text]).toEqual([star + 1, Lang(tab.skillBase[hero().skills[1]!.skillId]!.name)]);
  tap(ui.outside);
  page.close();
});

test("the last star is not the end: the awakening begins and takes the place of the stars", async () => {
  // No fragments at all: the awakening has to begin without costing any.
  become(0, 0, 0);
  const page = await openScreen("HeroDetailDialog", { id: HERO });
  tap(tabOf(page, "HeroDetailDialog_Star").ui.action);
  wait(50);
  expect(at()).toEqual([1, 0]);
  tap((await shown("HeroStartHangDialog")).ui.close);
  wait(50);
  expect(tabOf(page, "HeroDetailDialog_Hang").rootNode.shown).toBe(true);
  page.close();
});

test("a step costs fragments and strengthens; the last of a stage is celebrated, and the next stage begins for free", async () => {
  // A stage has six awakenings, five dishes and the pot, so 6 is the pot of the first stage; with
  // 4 steps taken, one more completes it.
  become(6, 4, 10);
  const page = await openScreen("HeroDetailDialog", { id: HERO });
  const { ui } = tabOf(page, "HeroDetailDialog_Hang");
  const before = power();
  tap(ui.action);
  wait(50);
  expect(at()).toEqual([6, 5]);
  expect(power()).toBeGreaterThan(before);
  tap((await shown("HeroesStageHangDialog")).ui.close);
  wait(50);
  tap(ui.action);
  // Read without a wait: right after the tap the record still stands at the end of the first
  // stage. Only once the announcement has been closed does the test expect 7 with no steps.
  expect(at()).toEqual([6, 5]);
  tap((await shown("HeroStartHangDialog")).ui.close);
  wait(50);
  expect(at()).toEqual([7, 0]);

  // The second stage costs more than there is: where more is found, and nothing is asked for.
  tap(ui.action);
  const missing = await shown("ItemDetailDialog");
  expect([missing.inData.id, at()]).toEqual([tab.heroBase[HERO]!.fr, [7, 0]]);
  missing.close();
  page.close();
});
