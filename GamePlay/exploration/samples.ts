/*
 * Prepares the states in which the adventure's screens can be shown without playing up to them.
 * The players record changes a player on the server side, mostly through `under`, which puts the
 * run a given number of stages in and deals the cards. The default export gives the data a screen
 * is opened with. Both go by screen name, with a variant after a colon. Entries that depend on the
 * prepared player are functions, so they read the model when called and not when this module
 * loads.
 */
import { GOLDEN_STAMPS, NIGHT_COINS, STAMPS } from "#content/items";
import { tab } from "#content/tab";
import type { Samples } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { FormationType } from "#shared/FormationType";
import { readShops } from "#uikit/enterShop";
import type { Call } from "../../server/Feature";
import { offer, offerTreasures } from "../../server/features/rogue/blessings";
import { deal } from "../../server/features/rogue/stages";
import { sampleFight } from "../battle/screens/sampleFight";
import battles from "../battle/screens/samples";
import type { SamplePlayers } from "../sampleGame";
import { stageFight } from "./fightStage";
import { RogueStageTypeS, storyEnds } from "./runRules";

const { Bonfire, Trade, Event, EliteBattle, BossBattle, NormalBattle, Shop, Byroad } = RogueStageTypeS;
type Change = (call: Call) => void;

/** On the way, so many stages in; with these cards on the table. */
const under =
  (progress: number, cards?: readonly number[], then?: Change): Change =>
  (call) => {
    // The order matters: the run is filled in first, then the cards are dealt for it, and `then`
    // comes last so that it can change anything set before, the dealt stages included.
    const { player, own } = call;
    const { rogue, forms } = player;
    // A copy, so that changes to the adventure's team do not reach the team it was taken from.
    forms.forms.push({ type: FormationType.Rogue, team: structuredClone(forms.forms[0]!.team) });
    const [seasonId, chapterId] = [1, 1];
    const ends = storyEnds(chapterId);
    Object.assign(rogue, { seasonId, chapterId, entered: 1, prepare: true, progress });
    // The best so far is never below the present progress: 3 stages in gives 5, 11 stages in gives
    // 11.
    rogue.maxProgress = Math.max(progress, 5);
    // Stories are counted from 1 and capped at 3. If the ends were 4, 8 and 12, progress 5 would
    // give 1 + 1 = 2, and progress 12 would give 3 instead of 4.
    rogue.storyId = 1 + Math.min(ends.filter((end) => end <= progress).length, 2);
    rogue.takenProgress = { 1: true };
    rogue.blessEntryInfo.initialSelectTimes = 2;
    rogue.ownEntries = Object.fromEntries([21, 22, 11, 13, 31, 1, 82].map((id) => [id, { num: 1 }]));
    rogue.battleInfo.candidate = { 1: 106, 2: 107 };
    // Health in whole percent by hero id: 103 is out, the others are hurt to different degrees.
    rogue.battleInfo.heroes = { 101: 72, 102: 64, 103: 0, 104: 28, 105: 95, 109: 48 };
    player.bag.items.push({ id: NIGHT_COINS, count: 340 }, { id: STAMPS, count: 120 }, { id: GOLDEN_STAMPS, count: 4 });
    // Falls back to a fixed power when the player's own is 0 or not set.
    own.way.power = player.user.power || 50_000;
    // The cards are copied because the parameter is readonly; without cards `deal` gets undefined.
    deal(call, cards && [...cards]);
    then?.(call);
  };
/** At a stop whose door is open. */
const stop = (rType: number): Change =>
  under(5, [rType], (call) => {
    // One card was dealt, so the first stage is the one to enter. Noting its id as entered is what
    // opens the door.
    const [stage] = Object.values(call.player.rogue.stages);
    call.own.way.entered.push(stage!.id);
    call.player.rogue.trade.randEntries = [23, 12, 44, 61, 102, 2, 131, 152];
  });
const blessings = (...ids: number[]): Change =>
  under(5, undefined, (call) => {
    // The offer is made first and its entries are then replaced, so the dialog shows the same
    // blessings each time.
    offer(call, 1);
    call.player.rogue.blessEntryInfo.randEntries = ids;
  });

const fight =
  (rType = NormalBattle) =>
  async () => {
    // Read inside the function, because the stage exists only once the player has been prepared.
    const [stage] = Object.values(getModel("ExplorationModel").getStages());
    return stageFight(await sampleFight("RogueServer", "BeginBattle", { id: stage!.id }), { rType, showSkip: true });
  };
/**
 * Stands in for the view that the layers of a stop talk to. It has the current stage, and its
 * methods do nothing: `offer` drops the callback it is given, so the button's action never runs
 * and the layer stays open.
 */
const run = () => ({
  run: {
    stage: Object.values(getModel("ExplorationModel").getStages())[0],
    offer() {},
    remark() {},
    exitCurLayer() {},
  } as never,
});

export const players: SamplePlayers = {
  ExplorationBattleView: under(0, [NormalBattle]),
  "ExplorationBattleView:boss": under(11, [BossBattle]),
  ExplorationView: under(5),
  ExplorationRewardDialog: under(5),
  ExpShowTipDialog: under(5),
  ExplorationTalentView: under(5, undefined, ({ player }) => {
    // Some talents are active, so that the screen shows more than one state.
    player.rogue.talent.active = { 101: true, 102: true, 201: true };
  }),
  ExplorationChooseView: under(5, [NormalBattle, Event, Shop, Bonfire]),
  "ExplorationChooseView:others": under(5, [Trade, Byroad, NormalBattle]),
  "ExplorationChooseView:elite": under(3, [EliteBattle]),
  "ExplorationChooseView:boss": under(11, [BossBattle]),
  "ExplorationChooseView:over": under(12),
  ExplorationChooseStageLayer: under(5, [NormalBattle, Event, Shop, Bonfire]),
  ExplorationBonfireLayer: stop(Bonfire),
  ExplorationEventLayer: stop(Event),
  ExplorationTradeLayer: stop(Trade),
  ExpShopLayer: (call) => {
    // The shop is entered like any other stop; the time is then set to now, as if it had just been
    // passed.
    stop(Shop)(call);
    call.player.rogue.business.passTime = call.now;
  },
  ExpShopDialog: under(5, undefined, ({ player, now }) => {
    // Passed 600 before now, so part of the opening time is already gone.
    player.rogue.business = { passTime: now - 600, passed: true };
  }),
  ExplorationChoseDialog: blessings(23, 41, 1),
  "ExplorationChoseDialog:first": under(0, undefined, ({ player: { rogue } }) => {
    // Undoes what `under` has set: nothing is owned and no first pick is made yet, so that the
    // choice before the way can be shown. The other fields of blessEntryInfo are kept.
    rogue.ownEntries = {};
    rogue.blessEntryInfo = { ...rogue.blessEntryInfo, initialSelectTimes: 0, randInitialEntries: [102, 2, 83] };
  }),
  ExplorationGetDialog: under(5),
  ExplorationBlessBagDialog: under(5),
  ExplorationAddHpDialog: under(5),
  ExplorationFuhuoDialog: under(5),
  ExplorationEnemyUpDialog: under(7),
  ExplorationTreasureChoseDialog: under(5, undefined, (call) => offerTreasures(call, 1)),
  ExplorationGetTreasureDialog: under(5, undefined, ({ player: { rogue } }) => {
    rogue.treasureGrids = { 1: { treasureId: 108007, temp: true } };
  }),
};

/**
 * Gives heroes 101 to 106 their health as fractions: 61 becomes 0.61, and the third, at 0, is out.
 */
const crew = [61, 100, 0, 32, 54, 18].map((hp, i) => ({ id: 101 + i, hp: hp / 100 }));

export default {
  "BattleWinDialog:adventure": () => ({
    ...battles.BattleWinDialog,
    about: "隔壁面馆",
    again: undefined,
    crew,
    note: format(I18N("路通了，下一家：{0}"), I18N("对街奶茶店")),
  }),
  ExplorationBattleView: fight(),
  "ExplorationBattleView:boss": fight(BossBattle),
  ExplorationChooseStageLayer: run,
  ExplorationBonfireLayer: run,
  ExplorationEventLayer: run,
  ExplorationTradeLayer: run,
  ExpShopLayer: run,
  // Waits until the shops have been read and then resolves to undefined, since the dialog needs no
  // data of its own but does need goods to draw.
  ExpShopDialog: () => new Promise<undefined>((done) => readShops(() => done(undefined))),
  ExplorationGetDialog: { id: 22 },
  // Pretends that the heroes who are hurt now were at 0.2 before, so the dialog has a rise to
  // show.
  ExplorationAddHpDialog: () => ({
    showStr: tab.roguescript[802]!.des,
    oldData: getModel("ExplorationModel")
      .getAllHpNotFullHero(2)[0]
      .map(({ heroId }) => ({ heroId, leftHpPer: 0.2 })),
  }),
  ExplorationFuhuoDialog: { roguescriptId: 1502 },
  ExplorationGetTreasureDialog: { id: 3 },
} satisfies Samples;
