/*
 * Plays the adventure through its screens against the fake server, and sends requests directly
 * where a screen would not offer them. A new game starts before each test; the view manager and
 * the models are shared, so the helpers look up the current view and model at each use. Most
 * journeys begin with setOff, which ends at the cards; lay then puts chosen cards there, and fight
 * plays one out. Server state is edited inside game.change, and time moves by wait or by shifting
 * the game's clock. A screen has to be awaited with opened before its parts are tapped.
 */
import { beforeEach, expect, test } from "vitest";
import { GOLDEN_STAMPS, NIGHT_COINS, STAMPS } from "#content/items";
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { RET } from "#proto/RET";
import { FormationType } from "#shared/FormationType";
import { openScreen, tap, until, wait } from "#testing";
import type { Call } from "../../server/Feature";
import { fought } from "../../server/features/battles/fight";
import { offer, offerTreasures } from "../../server/features/rogue/blessings";
import { crewOf } from "../../server/features/rogue/records";
import { deal } from "../../server/features/rogue/stages";
import { type Play, play } from "../../server/testing/play";
import { samplePlayer } from "../samplePlayer";
import { enterAdventure } from "./enterAdventure";
import { healthText } from "./health";
import { RogueStageTypeS, SLOTS } from "./runRules";

const { NormalBattle, EliteBattle, BossBattle, Bonfire, Event, Trade, Byroad, Shop } = RogueStageTypeS;
const views = ViewManager.Instance();
const model = () => getModel("ExplorationModel");
/**
 * Gives undefined unless the view on top has this name and its node exists, so it serves both as a
 * condition for until and as a way to the view.
 */
const top = (name: string): any => (views.top?.className === name && views.top.node ? views.top : undefined);
async function opened(name: string): Promise<any> {
  await until(() => top(name));
  return top(name);
}
const [COURIER, COOK] = [101, 102];

let game: Play;
// Going back to the login first clears the screens of the test before; only then does the new game
// open on the counter.
beforeEach(async () => {
  views.returnLogin();
  game = play(samplePlayer);
  await openScreen("CounterView");
});

/** Takes the first card of each offer until nothing waits. */
async function chooseBlessings(): Promise<void> {
  // The condition is read at once, without waiting. That is why time moves on by 1000 at the end
  // of each round: a further offer must be on top by then, or the loop stops.
  while (top("ExplorationChoseDialog")) {
    const { ui } = top("ExplorationChoseDialog");
    tap(ui.card1);
    tap(ui.take);
    tap((await opened("ExplorationGetDialog")).ui.close);
    wait(1000);
  }
}
/**
 * Walks the whole way in: door, first blessings, formation, the question after it, and the view
 * with the cards, which it returns. It needs a player who has not set off in this chapter yet,
 * since it waits for the blessing dialog.
 */
async function setOff(): Promise<any> {
  enterAdventure();
  tap((await opened("ExplorationView")).ui.go);
  await opened("ExplorationChoseDialog");
  await chooseBlessings();
  const board = await opened("FormationDialog");
  // The dialog is on top before its first layer has a ui, and the button to tap belongs to that
  // layer.
  await until(() => board.layers[0]?.ui);
  wait(400);
  tap(board.layers[0].ui.done);
  tap((await opened("Wd1_1")).ui.ok);
  return opened("ExplorationChooseView");
}
/** The cards on the table are these, and every family may be skipped. */
function lay(progress: number, cards: readonly number[], more?: (call: Call) => void): void {
  // Progress decides the story: 0 to 3 is story 1, 4 to 6 is story 2, and 7 onwards is story 3. So
  // lay(3) stands at the end of the first story and lay(4) at the start of the second.
  game.change((call) => {
    const { rogue } = call.player;
    rogue.progress = progress;
    rogue.storyId = progress < 4 ? 1 : progress < 7 ? 2 : 3;
    for (const row of Object.values(tab.rogueTalent)) if (row!.type === 6) rogue.talent.active[row!.id] = true;
    // Runs before the deal, so the cards are dealt to a player who already has these wounds or
    // coins.
    more?.(call);
    deal(call, [...cards]);
  });
  wait(2000);
}
/**
 * Looks the layer up anew at each call, and throws if the view does not have it.
 */
const cardsOf = (run: any) => run.layers.find(({ className }: any) => className === "ExplorationChooseStageLayer").ui;
/**
 * Goes past the screens straight to the server's answer. The casts switch off the type check, so
 * requests that no screen would send can be tried.
 */
const ask = (method: string, request: object = {}): any =>
  net.answer("RogueServer" as never, method as never, request as never);
/**
 * The request is really carried out; a call that succeeds changes the game, it does not merely ask
 * whether it would.
 */
const codeOf = (method: string, request: object = {}): number => ask(method, request).result.code;

/** Fights what the main button offers, unseen, and goes back to the cards. */
async function fight(run: any): Promise<void> {
  tap(run.ui.go);
  const battle = await opened("ExplorationBattleView");
  await until(() => battle.battleInstance?.running);
  if (battle.ui.skip.visible) tap(battle.ui.skip);
  // Each round gives waiting promises a real turn and then moves time by 500. After 300 rounds, or
  // 150,000, it gives up, and the wait for the win dialog below decides.
  for (let i = 0; i < 300 && views.top === battle; i++) {
    await new Promise((done) => setTimeout(done));
    wait(500);
  }
  // fightStage asks this when somebody fell in a won battle against anyone but the boss. It may
  // not come up, so it is looked for without waiting.
  if (top("Wd1_1")) tap(top("Wd1_1").ui.ok);
  tap((await opened("BattleWinDialog")).ui.back);
  // Either a blessing or the cards may follow a victory; chooseBlessings does nothing in the
  // second case.
  await until(() => top("ExplorationChoseDialog") || top("ExplorationChooseView"));
  await chooseBlessings();
}

test("from the door to the first cards; whoever comes back finds the same offer", async () => {
  const run = await setOff();
  // The second choice may raise the first.
  const levels = Object.values(model().getData().ownEntries ?? {}).map(({ num }) => num);
  // Two blessings at level 1 or a single one at level 2: the levels add up to 2 either way, while
  // the number of entries may differ.
  expect([model().getInitialSelectTimes(), levels.reduce((sum, level) => sum + level)]).toEqual([2, 2]);
  // A copy, so that later updates to the model cannot change what the offer is compared with.
  const offer = structuredClone(model().getStages());
  expect([Object.keys(offer), run.ui.go.visible]).toEqual([["1", "2", "3"], false]);
  run.close();
  game.change(() => {});
  // This time the same button leads straight to the cards, with no blessings or formation in
  // between.
  tap((await opened("ExplorationView")).ui.go);
  await opened("ExplorationChooseView");
  expect(model().getStages()).toEqual(offer);
});

test("a story ends with an elite: wounds stay, a blessing is served, and the enemies get angry", async () => {
  const run = await setOff();
  // A single card at progress 3, the last step of story 1, so winning it has to move both progress
  // and story.
  lay(3, [EliteBattle]);
  expect(cardsOf(run).large.visible).toBe(true);
  await fight(run);
  const notice = await opened("ExplorationEnemyUpDialog");
  expect(notice.ui.gains.cells.map(({ more }: any) => more.text)).toEqual(["+5%", "+5%", "+5%"]);
  wait(4500);
  const { progress, storyId, battleInfo } = model().getData();
  expect([progress, storyId, battleInfo!.eliteRewardCount]).toEqual([4, 2, 1]);
  // The server keeps health in hundredths, 0 to 100, whereas getHeroHpByHeroId gives 0 to 1.
  expect(Object.values(battleInfo!.heroes).some((hp) => hp < 100)).toBe(true);
  expect(model().getStages()[1]!.id).toBe(cardsOf(run).card1.id);
});

test("the boss ends the way, and his prize can be claimed once", async () => {
  const run = await setOff();
  lay(11, [BossBattle]);
  await fight(run);
  expect([cardsOf(run).cleared.visible, run.ui.go.visible, model().isClearance()]).toEqual([true, false, true]);
  // Cells count from 0 and prizes from 1: the third cell is the prize with id 3 that is claimed
  // again below.
  const prize = run.ui.ends.cells[2].item;
  const stamps = () => getModel("ItemModel").getItemNumById(GOLDEN_STAMPS);
  const before = stamps();
  tap(prize);
  // The first claim goes through the screen and has to arrive before the second is sent, otherwise
  // the refusal would prove nothing.
  await until(() => stamps() > before);
  expect(codeOf("TakeProgress", { id: 3 })).toBe(RET.RogueProgressTaken);
  tap(cardsOf(run).back);
  expect(await opened("ExplorationView")).toBeTruthy();
});

test("stops: coffee heals, odd people are answered, Granny sells", async () => {
  const run = await setOff();
  lay(4, [Bonfire, Event, Trade], ({ player }) => {
    player.rogue.battleInfo.heroes = { [COURIER]: 40, [COOK]: 20 };
    player.bag.items.push({ id: NIGHT_COINS, count: 500 });
  });
  // Picks a card and enters it, then waits until the layer is there and has its ui, because the
  // layer can be listed earlier than that.
  const enter = async (slot: 1 | 2 | 3, layer: string) => {
    tap(cardsOf(run)[`card${slot}`]);
    tap(run.ui.go);
    await until(() => run.layers.some(({ className, ui }: any) => className === layer && ui));
    return run.layers.find(({ className }: any) => className === layer).ui;
  };
  const coffee = await enter(1, "ExplorationBonfireLayer");
  expect(coffee.drinks.cells).toHaveLength(3);
  tap(run.ui.go);
  tap((await opened("ExplorationAddHpDialog")).ui.close);
  await until(() => model().getData().progress === 5);
  // The courier came with 40, so coffee gave 50 hundredths. Compared loosely because the result is
  // a fraction.
  expect(model().getHeroHpByHeroId(COURIER)).toBeCloseTo(0.9);

  // "Everybody squeeze in": it does them good.
  game.change(({ player }) => void (player.rogue.stages[2]!.tbId = 6));
  const odd = await enter(2, "ExplorationEventLayer");
  tap(odd.more);
  tap(odd.answers.cells[0].ui.answer);
  tap((await opened("ExplorationAddHpDialog")).ui.close);
  tap(run.ui.go);
  // An answered stop leaves its slot empty, which shows that the server has finished with it.
  await until(() => !model().getStages()[2]);
  // From 0.9 the courier ends at exactly 1: health stops at full.
  expect(model().getHeroHpByHeroId(COURIER)).toBe(1);

  const stall = await enter(3, "ExplorationTradeLayer");
  // The goods on the stall stand in the order of getTrade, so its first entry is what cell 0
  // sells.
  const [first] = model().getTrade();
  tap(stall.goods.cells[0].ui.buy);
  tap((await opened("ExplorationGetDialog")).ui.close);
  // Matched as a part, so the blessing's entry may hold more than its level.
  expect([model().blessings[first!], getModel("ItemModel").getItemNumById(NIGHT_COINS) < 500]).toMatchObject([
    { num: 1 },
    true,
  ]);
  tap(run.ui.go);
  // The last stop was also the last ordinary card of its story.
  await until(() => model().getData().storyId === 3);
});

// Nobody has set off here, so there is no team for the way and the main line's stands in for it.
// Both lists are sorted, as the order of the heroes does not matter.
test("until the way has a team, a blessing names whom of the main line's it helps", () => {
  const [team] = getModel("FormationModel").getDataByType(FormationType.PVE)!;
  const [forAll] = Object.entries(tab.rogueBless).find(
    ([, { people }]: any) => people[0] !== 3 && people[1].length === 4,
  )!;
  const helped = model().getChoseHeros(Number(forAll));
  expect(helped.map(({ id }) => id).sort()).toEqual(
    Object.values(team!.grid)
      .map(({ heroId }) => heroId)
      .sort(),
  );
});

test("the blessing that completes a menu stands out from the start, but only a tap takes a card", async () => {
  const [menu] = Object.values(tab.rogueBlessSuit);
  // Despite its name, `last` is the first id of the menu; it is the one still lacking once the
  // others are owned.
  const [last, ...others] = menu!.condition;
  const alone = Object.keys(tab.rogueBless)
    .map(Number)
    .filter((id) => !tab.rogueBless[id]!.group);
  // The lacking blessing lies in the middle, between two that belong to no group, so only card 2
  // can complete the menu.
  game.change(({ player: { rogue } }) => {
    rogue.ownEntries = Object.fromEntries(others.map((id) => [id, { num: 1 }]));
    const randEntries = [alone[0]!, last!, alone[1]!];
    Object.assign(rogue.blessEntryInfo, { initialSelectTimes: 2, randEntries, selectTimes: 0, ownSelectTimes: 1 });
  });
  const { ui } = await openScreen("ExplorationChoseDialog", undefined);
  // The index of the ringed card, or -1 for none, then whether who, combo and take are visible.
  const seen = () => [
    [ui.card1, ui.card2, ui.card3].findIndex((card) => card.ui.ring.visible),
    ...[ui.who, ui.combo, ui.take].map(({ visible }) => visible),
  ];
  // The middle card is ringed and the combo shown, yet there is nothing to take with until a card
  // is tapped. Tapping the third moves the ring to index 2, hides the combo and brings the button.
  expect(seen()).toEqual([1, true, true, false]);
  tap(ui.card3);
  expect(seen()).toEqual([2, true, false, true]);
});

test("a shortcut deals all other cards anew, and a shop stays open behind the player", async () => {
  const run = await setOff();
  lay(4, [Byroad, NormalBattle, Shop]);
  const before = Object.values(model().getStages()).map(({ id }) => id);
  tap(cardsOf(run).card1);
  tap(run.ui.go);
  wait(1000);
  const cards = Object.values(model().getStages());
  // The shortcut itself costs a step, from 4 to 5, and is gone; the other two kinds come back
  // under new ids. Sorted, because their slots may change.
  expect([model().getData().progress, cards.map(({ rType }) => rType).sort()]).toEqual([5, [NormalBattle, Shop]]);
  expect(cards.some(({ id }) => before.includes(id))).toBe(false);
  // Since the shop may now lie in either slot, the first card's kind tells which to tap.
  tap(cardsOf(run)[cards[0]!.rType === Shop ? "card1" : "card2"]);
  tap(run.ui.go);
  // The main button's words change to those for travelling on once the player is inside. The way
  // back to the shop shows only after leaving.
  await until(() => run.ui.go.ui.text.text === "继续赶路");
  expect([run.ui.shopPlace.visible, run.ui.coins.icon]).toEqual([false, "tex/ui/item/gold"]);
  tap(run.ui.go);
  await until(() => run.ui.shopPlace.visible);
  tap(run.ui.shop);
  expect((await opened("ExpShopDialog")).ui.goods.cells.length).toBeGreaterThan(0);
  const buy = () => net.answer("MarketServer", "BuyItem", { id: 6003, count: 1 } as never) as any;
  expect(buy().result.code).toBe(RET.Success);
  // The purchase that just succeeded is refused 31 minutes later, so the shop's time has run out
  // by then.
  game.game.clock.shift(31 * 60_000);
  expect(buy().result.code).toBe(RET.Refused);
});

test("what was not offered is refused", async () => {
  await setOff();
  lay(4, [Bonfire, Event, NormalBattle]);
  const [fire, odd, foe] = SLOTS.map((slot) => model().getStages()[slot]!);
  // Sent in this order while no card has been entered. Some rows name an id that does not exist,
  // others a real card of the wrong kind or one not yet entered.
  const refused: [method: string, request: object, code: number][] = [
    ["BeginBattle", { id: 999 }, RET.RogueStageNotExist],
    ["BeginBattle", { id: fire!.id }, RET.RogueStageWrongType],
    ["SkipStage", { id: foe!.id }, RET.RogueStageWrongType],
    ["SelectBonFire", { stageId: fire!.id, scriptId: 802 }, RET.RogueStageNotEntered],
    ["SelectEvent", { id: 999 }, RET.RogueEventSelected],
    ["SelectBlessEntry", { id: 21, init: true }, RET.RogueNoInitBless],
    ["SelectBlessEntry", { id: 21, init: false }, RET.RogueNoBless],
    ["SelectTreasure", { id: 1 }, RET.RogueNoTreasure],
    ["ReviveHero", { id: 1502, heroes: [COURIER] }, RET.RogueStageNotEntered],
    ["TakeProgress", { id: 3 }, RET.RogueProgressNotEnough],
    ["ActiveTalent", { id: 301 }, RET.RoguePreTalentNotActive],
    ["SavePrepare", {}, RET.Refused],
  ];
  // The method stays beside its code in both lists, so a failure shows which request got the wrong
  // answer.
  expect(refused.map(([method, request]) => [method, codeOf(method, request)])).toEqual(
    refused.map(([method, , code]) => [method, code]),
  );
  // Once the stage is entered, the missing entry can no longer be the reason: a script it does not
  // offer is refused for its own sake.
  ask("EnterStage", { id: fire!.id });
  expect(codeOf("SelectBonFire", { stageId: fire!.id, scriptId: 1601 })).toBe(RET.Refused);
  ask("EnterStage", { id: odd!.id });
  // The next event in the table, going round at the end: of 10 events, 3 gives 4 and 10 gives 1.
  // With more than one event it differs from the one on the card.
  const other = (odd!.tbId % Object.keys(tab.rogueEvent).length) + 1;
  // A talk's id divided by 100 gives its event, so 402 would belong to event 4.
  const end = Object.values(tab.rogueTalk).find((row) => row!.result[0] === 3 && Math.floor(row!.id / 100) === other)!;
  expect(codeOf("SelectEvent", { id: end.id })).toBe(RET.RogueEventSelected);
});

test("a defeat hurts, an unreported fight does not, and nothing is won twice by starting over", async () => {
  await setOff();
  lay(0, [NormalBattle, NormalBattle]);
  // Read anew each time, because a victory or a new deal replaces the stages.
  const stage = () => Object.values(model().getStages())[0]!;
  const begin = () => ask("BeginBattle", { id: stage().id }).info;
  const coins = () => getModel("ItemModel").getItemNumById(NIGHT_COINS);
  // Begun and left without a report: no wounds are recorded, and the same stage can be begun
  // again.
  begin();
  expect(model().getData().battleInfo!.heroes).toEqual({});
  const result = fought(begin())!;
  // A real result turned into a defeat, with health chosen so that 0 and 30 must come back as 0
  // and 0.3.
  const lost = {
    ...result,
    win: false,
    stat: [
      {
        ...result.stat![0],
        hero: [
          { id: COURIER, hp: 0 },
          { id: COOK, hp: 30 },
        ],
      },
    ],
  };
  expect(codeOf("EndBattle", { result: lost })).toBe(RET.Success);
  game.change(() => {});
  expect([COURIER, COOK].map((id) => model().getHeroHpByHeroId(id))).toEqual([0, 0.3]);
  expect([model().getData().progress, coins()]).toEqual([0, 0]);

  game.change(({ player }) => void (player.rogue.battleInfo.heroes = {}));
  // This report says only that the battle was lost, without any health. The wounds expected are
  // those of the same fight played out by fought, so leaving them out spares nobody.
  const { hero: wounded } = fought(begin())!.stat![0]!;
  expect(codeOf("EndBattle", { result: { id: begin().id, win: false } })).toBe(RET.Success);
  game.change(() => {});
  expect(model().getData().battleInfo!.heroes).toEqual(Object.fromEntries(wounded!.map(({ id, hp }) => [id, hp])));

  game.change(({ player }) => void (player.rogue.battleInfo.heroes = {}));
  const win = () => {
    expect(codeOf("EndBattle", { result: fought(begin())!, frames: {} })).toBe(RET.Success);
    game.change(() => {});
  };
  win();
  expect([coins() > 0, model().getData().battleInfo!.normalRewardCount]).toEqual([true, 1]);
  const earned = coins();
  // Starting over is refused here; it is asked for again only after the whole crew has been set to
  // 0.
  expect(codeOf("ResetStage")).toBe(RET.Refused);
  game.change(({ player }) => {
    for (const id of crewOf(player)) player.rogue.battleInfo.heroes[id] = 0;
  });
  ask("ResetStage");
  // Counts the two first choices as made, so that SavePrepare can follow without the dialogs.
  game.change(({ player }) => void (player.rogue.blessEntryInfo.initialSelectTimes = 2));
  ask("SavePrepare");
  lay(0, [NormalBattle, NormalBattle]);
  expect(stage().ext!.awarded).toBe(true);
  win();
  // The stage marked as awarded is won again and adds no coins. The stage read afterwards is the
  // next one, whose prize is still open.
  expect([coins(), stage().ext!.awarded]).toEqual([earned, false]);
});

test("a chapter changes at midnight, and with it the way; talents last as long as the season", async () => {
  await setOff();
  // Progress 7 with only the first prize taken leaves something unclaimed for the mail at the
  // chapter's end.
  game.change(({ player: { rogue } }) => {
    rogue.talent.active[101] = true;
    rogue.maxProgress = 7;
    rogue.takenProgress = { 1: true };
  });
  // Shifts the clock by whole days in milliseconds, then makes an empty change before reading the
  // model. Returns season, chapter, whether the way is prepared, and the number of active talents.
  const midnight = async (days: number) => {
    game.game.clock.shift(days * 86_400_000);
    game.change(() => {});
    const { seasonId, chapterId, prepare, talent } = model().getData();
    return [seasonId, chapterId, prepare, Object.keys(talent?.active ?? {}).length];
  };
  // Kept from before the change, to see afterwards that this very view was closed.
  const started = top("ExplorationChooseView");
  expect(await midnight(7)).toEqual([1, 2, false, 1]);
  // Whoever is on the way then comes home, where the new chapter is.
  const home = await opened("ExplorationView");
  wait(100);
  expect([started._closeFlag, home.ui.chapter.text, home.ui.left.text]).toEqual([
    ...[true, Lang(tab.rogueChapter[2]!.name)],
    `剩余${model().story.left}关`,
  ]);
  // A prize that nobody claimed comes by mail.
  game.change(({ own }) => expect(own.mails.at(-1)!.attach).toEqual([{ id: STAMPS, count: 60 }]));
  // Now 28 days in all: a new season begins at chapter 1, and the talent that outlived the chapter
  // is gone.
  expect(await midnight(21)).toEqual([2, 1, false, 0]);
});

test("whoever still has a blessing or a treasure to choose when the chapter ends comes home, too", async () => {
  for (const offered of [offer, offerTreasures]) {
    const run = await setOff();
    game.change((call) => offered(call, 1));
    // The view's own method, not the helper above; it brings up whatever waits to be chosen.
    run.setOff();
    await until(() => top("ExplorationChoseDialog") || top("ExplorationTreasureChoseDialog"));
    game.game.clock.shift(7 * 86_400_000);
    game.change(() => {});
    await opened("ExplorationView");
    // The preparation before each test does not run between rounds, so the screens are reset here.
    // The game goes on, and the second round starts in the next chapter.
    views.returnLogin();
    await openScreen("CounterView");
  }
});

test("nobody feels a hundredth better than they do", () => {
  // 100 * 0.07 comes out slightly above 7 and would round up to 8 without the tiny deduction in
  // healthPercent. A real part counts: 0.281 gives 29.
  expect([0.07, 0.14, 0.28, 0.281, 1].map(healthText)).toEqual(["7%", "14%", "28%", "29%", "100%"]);
});

test("a blessing says what it gives now, and on offer what it will give", async () => {
  const id = 91;
  const { des, des1 } = tab.rogueBless[id]!;
  const { card } = (await openScreen("ExplorationGetDialog", { id })).ui as any;
  const said = (num: number, offered: boolean) => {
    model().updateData({ ownEntries: { [id]: { num } } } as never);
    card.show({ id, offered });
    return card.ui.does.text;
  };
  // Level 1 owned reads des; the same level on offer reads des1, as level 2 does once owned.
  expect([said(1, false), said(1, true), said(2, false)]).toEqual([des, des1, des1].map((key) => Lang(key)));
});

test("power on the way counts the season and each blessing that is meant for somebody", () => {
  game.change(({ player: { forms, rogue } }) => {
    forms.forms.push({ type: FormationType.Rogue, team: structuredClone(forms.forms[0]!.team) });
    rogue.ownEntries = { 1: { num: 1 } };
  });
  const [team] = getModel("FormationModel").getDataByType(FormationType.Rogue)!;
  const { hero, upbuff } = tab.rogueAddition[1]!;
  // Finds which of the two lists names the hero. The result may be 0, so below it is compared with
  // undefined and not tested for truth.
  const season = (id: number) => [0, 1].find((i) => hero[i]!.includes(id));
  const wanted = Object.values(team!.grid).map(({ heroId, power }) => {
    const gain = season(heroId);
    // The gains multiply, in thousandths: power 1000 with 200 from the season and 100 from the
    // blessing would give 1000 * 1.2 * 1.1 = 1320.
    return power * (gain === undefined ? 1 : 1 + upbuff[gain]![1] / 1000) * (1 + tab.rogueBless[1]!.zhanli / 1000);
  });
  expect(model().getAllPower()).toBeCloseTo(wanted.reduce((a, b) => a + b));
});

test("the adventure calls once a day until the player has looked, also whoever was away at midnight", async () => {
  enterAdventure();
  (await opened("ExplorationView")).close();
  expect(model().getMainRed()).toBe(false);
  const { clock } = getModel("UserModel");
  // The clock reads in seconds but is set in milliseconds, hence a day of 86,400 and the factor
  // 1000.
  clock.sync((clock.now + 86_400) * 1000);
  expect(model().getMainRed()).toBe(true);
  model().setRogueEnterRcord(true);
  expect(model().getMainRed()).toBe(false);
});
