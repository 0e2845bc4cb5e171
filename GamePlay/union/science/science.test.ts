/*
 * Plays the kitchen through its real screens against a game server run in the test, and checks the
 * rules for dots and jars directly. kitchen starts a fresh game, lets the test change the player,
 * enters through the house and returns the layer once its ui exists. From there tests tap, wait
 * for dialogs and compare ui, model and server data. The game and the views are shared, so each
 * test has to start a game before it touches either, and beforeEach takes the views back to the
 * login.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { GUILD_COINS, HERBS, HONEY } from "#content/items";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { jumpTo } from "#shared/jumps";
import { openScreen, tap, until, wait } from "#testing";
import { playerName } from "#uikit/playerName";
import type { Call } from "../../../server/Feature";
import { leave } from "../../../server/features/guild/members";
import { countOf, credit } from "../../../server/features/items";
import { type Play, play } from "../../../server/testing/play";
import { samplePlayer } from "../../samplePlayer";
import type { RankListView } from "../../social/ranks/RankListView";
import type { Wd1_3 } from "../../uikit/popups/questions/Wd1_3";
import { inGuild } from "../sampleMember";
import { houseAt, numberOf } from "../village/houses";
import { cooks } from "./samples";
import { isShelfFull, jarsOf, litJars } from "./shelf";
import type { UnionBigUpgradeDialog } from "./UnionBigUpgradeDialog";
import type { UnionForGingLayer } from "./UnionForGingLayer";
import type { UnionSceneView } from "./UnionSceneView";
import type { UnionUpgradeDialog } from "./UnionUpgradeDialog";
import type { UnionUpgradeLayer } from "./UnionUpgradeLayer";

const views = ViewManager.Instance();
const tips = vi.spyOn(views, "ShowTips");
const model = () => getModel("UnionSceneModel");
/**
 * Waits until the dialog of this name is the current one; the cast to D is the caller's word and
 * is not checked.
 */
const dialog = <D>(name: string) =>
  until(() => views.getCurDialogName() === name).then(() => views.getCurDialog() as unknown as D);
let game: Play;

beforeEach(() => {
  views.returnLogin();
  // The spy outlives the tests, so calls of an earlier one would otherwise be found by the next.
  tips.mockClear();
});
async function kitchen<L>(layer: string, prepare: (call: Call) => void): Promise<{ view: UnionSceneView; layer: L }> {
  game = play(samplePlayer);
  // The player is changed before any screen opens, so the first draw already shows the prepared
  // state.
  game.change(prepare);
  await openScreen("CounterView");
  houseAt(numberOf("kitchen"))!.enter();
  await until(() => views.getCurViewName() === "UnionSceneView");
  const view = views.getCurView() as unknown as UnionSceneView;
  const shown = () => view.layers.find(({ className }) => className === layer) as (L & { ui: unknown }) | undefined;
  // The layer can be in the list before its ui is there, and the tests read ui at once.
  await until(() => shown()?.ui);
  return { view, layer: shown()! };
}

test("the last lemon fills the jar, and everybody drinks the new recipe", async () => {
  const { layer } = await kitchen<UnionUpgradeLayer>("UnionUpgradeLayer", cooks);
  const { ui } = layer;
  const dots = () => ui.ingredients.cells.map(({ red }) => red.visible);
  // The levels add up to 74, a mean of 14.8. With ten levels behind it and five in this tier, that
  // is (14.8 - 10) / 5, or 96 percent. Just the third ingredient can rise; the others are at 15
  // and wait for the recipe.
  expect([model().getProgress(1), dots()]).toEqual([96, [false, false, true, false, false]]);

  tap(ui.ingredients.cells[0]!.whole);
  const crunch = await dialog<UnionUpgradeDialog>("UnionUpgradeDialog");
  // An ingredient at 15 is held by the recipe, so the button gives way to the condition.
  expect([crunch.ui.raise.visible, crunch.ui.held.text]).toEqual([false, "配方先到3级"]);
  crunch.close();
  wait(500);
  tap(ui.ingredients.cells[2]!.whole);
  const lemon = await dialog<UnionUpgradeDialog>("UnionUpgradeDialog");
  tap(lemon.ui.raise);
  wait(500);
  // Now the lemon is held as well, which hides its button. All five are good enough, yet the
  // recipe's dot stays dark because the honey does not suffice.
  expect([lemon.ui.title.text, lemon.ui.raise.visible, ui.red.visible]).toEqual(["酸爽 Lv.15", false, false]);
  lemon.close();
  wait(500);

  // Nothing but the stock changes here, so the dot proves that the layer listens to ItemModel.
  game.change((call) => credit(call, HONEY, 15));
  wait(200);
  expect(ui.red.visible).toBe(true);
  tap(ui.recipe);
  const recipe = await dialog<UnionBigUpgradeDialog>("UnionBigUpgradeDialog");
  expect([recipe.ui.does.text, recipe.ui.nextDoes.text]).toEqual([
    "全队受到的伤害减少1%。",
    "全队受到的伤害减少1.5%。",
  ]);
  // Read from the server's data and not from a model, since power is worked out there.
  const power = () => game.game.read(game.id).data.user!.power!;
  const before = power();
  tap(recipe.ui.raise);
  await dialog("UnionUnlockSkillDialog");
  views.getCurView()!.closeAllDialog();
  wait(500);
  // Recipe 3 begins a new tier: the same levels of 15 are now its starting point, so the jar is
  // empty and all five ingredients may rise again.
  expect([model().getRecipeLevel(1), model().getProgress(1), dots()]).toEqual([3, 0, [true, true, true, true, true]]);
  expect(power()).toBeGreaterThan(before);

  // Sent away, the player does not stay behind the stove.
  game.change(leave);
  await until(() => views.getCurViewName() !== "UnionSceneView");
});

test("starting over asks first, gives everything back, and then takes a day's rest", async () => {
  const { layer } = await kitchen<UnionUpgradeLayer>("UnionUpgradeLayer", cooks);
  const { ui } = layer;
  // Counted beforehand, so the check is on what comes back and not on what the player already had.
  const herbs = getModel("ItemModel").getCountByItemId(HERBS);
  tap(ui.reset);
  const question = await dialog<Wd1_3>("Wd1_3");
  tap(question.ui.ok);
  await until(() => !model().getCurCareerAllLevel(1));
  // Four ingredients at level 15, one at 14.
  expect(getModel("ItemModel").getCountByItemId(HERBS) - herbs).toBe(4 * 270 + 238);
  views.getCurView()!.closeAllDialog();
  // Longer than the layer's delay of 1000, so its own call of showRest has come by as well.
  wait(1500);
  tap(ui.reset);
  wait(200);
  // The second tap gets the tip about the rest and no question, as the rest is checked first.
  expect(tips.mock.calls.at(-1)![0]).toContain("后才能重做");
});

test("the dot of all recipes waits for all four jobs, and stays away without herbs", () => {
  game = play(samplePlayer);
  game.change((call) => {
    inGuild(call);
    credit(call, HERBS, 4 * 5 - 1);
  });
  // From narrow to wide: one job, all jobs together, the whole kitchen. The house shows the last
  // one.
  const dots = () => [model().checkCareerRedPoint(1), model().checkUpgradeRedPoint(), model().getTechRedPoint()];
  expect(dots()).toEqual([true, true, true]);
  game.change((call) => {
    // Each id ends in level 5, as 41005 is 10000 * 4 + 1000 * 1 + 5. The fourth job can then raise
    // no ingredient, and its being stuck puts out the shared dots although job 1 keeps its own.
    call.player.guildTech.careerInfo[4]!.attrUp = { 1: 41005, 2: 42005, 3: 43005, 4: 44005, 5: 45005 };
  });
  // Honey is missing for the fourth, and its herbs can do nothing more.
  expect(dots()).toEqual([true, false, false]);
  // Credits the negative of the whole stock, which leaves exactly zero.
  game.change((call) => credit(call, HERBS, -countOf(call, HERBS)));
  expect(dots()).toEqual([false, false, false]);
});

// The columns are the ids by place, the number of lit jars and the count on the jar in work. With
// researchId 13 the shelf starts after 10: places 1 to 3 hold 11 to 13, and 14 is still shown as
// 4. A full shelf moves on to 11 with one jar lit, but at 40 no row follows, so the last shelf
// stays.
test.each([
  ["nothing tried yet", {}, [1, 2, 3, 4, 5, 6, 7, 8, 9, 10], 1, "0/5"],
  ["in the second shelf", { researchId: 13, researchTimes: 2 }, [11, 12, 13, 4, 5, 6, 7, 8, 9, 10], 3, "2/5"],
  ["on the tenth jar", { researchId: 10, researchTimes: 4 }, [1, 2, 3, 4, 5, 6, 7, 8, 9, 10], 10, "4/5"],
  ["the shelf is full", { researchId: 10, researchTimes: 5 }, [11, 2, 3, 4, 5, 6, 7, 8, 9, 10], 1, "0/5"],
  ["the end", { researchId: 40, researchTimes: 1 }, [31, 32, 33, 34, 35, 36, 37, 38, 39, 40], 10, "1/1"],
])("jars on the shelf: %s", (_, tech, ids, lit, tries) => {
  const jars = jarsOf(tech);
  expect([jars.map(({ id }) => id), litJars(tech)]).toEqual([ids, lit]);
  // Jars without a count have an empty string and drop out, so this also proves that exactly one
  // jar carries it.
  expect(jars.flatMap((jar) => jar.tries || [])).toEqual([tries]);
});

test("the try that fills a shelf clears it, and nobody pays twice meanwhile", async () => {
  const { layer } = await kitchen<UnionForGingLayer>("UnionForGingLayer", (call) => {
    inGuild(call);
    call.player.battle.stageId = 70190;
    credit(call, HONEY, 20);
    // One try short of filling the first shelf.
    Object.assign(call.player.guildTech, { researchId: 10, researchTimes: 4 });
  });
  const { ui } = layer;
  const lit = () => ui.spices.cells.filter(({ jar }) => jar.pic.endsWith("Lit")).length;
  expect(lit()).toBe(10);
  tap(ui.research);
  wait(200);
  // Tapped again while the full shelf is still on show. Honey goes from 20 to 16 once, and
  // isShelfFull would be false if a second try had gone through to jar 11.
  tap(ui.research);
  wait(200);
  const left = () => getModel("ItemModel").getCountByItemId(HONEY);
  expect([isShelfFull(model().getBaseData()), lit(), left()]).toEqual([true, 10, 16]);
  wait(3000);
  // Clearing is a matter of the screen: the model still stands at jar 10, and the next try is what
  // moves it to 11, for 6 honey.
  expect([lit(), ui.spices.cells[0]!.tries.text]).toEqual([1, "0/5"]);
  tap(ui.research);
  wait(200);
  expect([model().getResearchId(), model().getResearchTimes(), left()]).toEqual([11, 1, 10]);
});

test("guild coins buy herbs, and the guild's leaderboard opens any hall", async () => {
  game = play(samplePlayer);
  game.change((call) => {
    inGuild(call);
    credit(call, GUILD_COINS, 20);
  });
  await openScreen("CounterView");
  houseAt(numberOf("ranks"))!.enter();
  await until(() => views.getCurViewName() === "RankListView");
  const { ui } = views.getCurView() as unknown as RankListView;
  const { name = "", level } = getModel("UnionModel").getUnionGuildData();
  // The row at the player's own place shows the guild here: its name and level, with a badge in
  // place of a head.
  expect([ui.ownName.text, ui.ownBadge.visible, ui.ownHead.visible]).toEqual([
    `${playerName(name!)} Lv.${level}`,
    true,
    false,
  ]);
  tap(ui.scoop1);
  await dialog("UnionHallDialog");

  views.returnMain();
  jumpTo("unionStore", undefined, HONEY);
  await until(() => views.getCurViewName() === "ShopView");
  const market = getModel("MarketModel");
  // Twenty guild coins light both the tab inside the shop and the house that leads to it.
  expect([market.shopTabRed(4), houseAt(numberOf("shop"))!.red!()]).toEqual([true, true]);
  expect(market.getMarketDataBytype(4).map(({ id }) => id)).toContain(4003);
});
