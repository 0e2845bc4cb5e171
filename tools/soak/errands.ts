// What opens only for somebody to whom it can happen just then.
import { HONEY, RESUMES, VOUCHER } from "#content/items";
import { GIFT_CREDITS, WISH_HELPS } from "#content/settings";
import { Setting, tab } from "#content/tab";
import type { SampleName } from "#main/show";
import mining from "../../GamePlay/mining/samples";
import type { Call } from "../../server/Feature";
import { unionOf } from "../../server/features/guild/unions";
import { grant } from "../../server/features/items";
import { makeRich } from "../../server/rich";

/** The player of a sample stands at a screen, and touches what is there until the others have been seen. */
export interface Errand {
  /**
   * The same sample may stand in several errands, so this is no key: `MineDigView` has three, one
   * as the sample is and two with a different `player` that changes the mine first.
   */
  who: SampleName;
  /** Another sample's screen than their own. */
  at?: SampleName;
  /** What else they need for it. */
  player?(call: Call): void;
  /** The player has been there, and comes back so many days later. */
  back?: number;
  /**
   * Plain strings, where `who` and `at` are checked against the samples: a misspelt name compiles
   * here. They carry no variant either, so the sample `HeroBookLevelDialog:award` is listed as
   * `HeroBookLevelDialog`.
   */
  sees: readonly string[];
}

/**
 * In days, because `back` counts days: `4 * WEEK` brings the player back after 28.
 */
const WEEK = 7;
/**
 * `grant` takes a list of pairs, item first and amount second, so one call can hand out many
 * kinds, as `fragments` does with 500 for each hero that has an `fr`.
 */
const vouchers = (call: Call): void => grant(call, [[VOUCHER, 100]]);
/** Of everything that makes heroes rise. */
const fragments = (call: Call): void =>
  grant(
    call,
    Object.values(tab.heroBase).flatMap((hero) => (hero!.fr ? [[hero!.fr, 500] as const] : [])),
  );

/** The coffee machine has only this, a row of roguescript. */
const drinks =
  (script: number) =>
  ({ player }: Call): void =>
    void (player.rogue.stages[1]!.ext.ids = [script]);

/**
 * What needs a different state gets an entry of its own, even for the same screen. The three for
 * `ExplorationBonfireLayer` differ in the script given to `drinks` (802, 1001, 1501): it replaces
 * the whole `ids` list, so a second script in the same errand would push out the first. A `player`
 * function works by changing the call's data in place; what it returns is of no use, hence the
 * `void` in the short ones.
 */
export const errands: readonly Errand[] = [
  // Events, each on its own days.
  { who: "ActAdBoardLayer", at: "NormalActView", sees: ["ActAdBoardLayer"] },
  { who: "ActAdditionLayer", at: "NormalActView", sees: ["ActAdditionLayer"] },
  { who: "ActCampSignLayer", at: "NormalActView", sees: ["ActCampSignLayer"] },
  { who: "ActLinkageLayer", at: "NormalActView", sees: ["ActLinkageLayer"] },
  { who: "NormalActView:bargains", sees: ["DailyDiscountLayer"] },
  { who: "DailyRechargeLayer", at: "ActivityWelfareView", sees: ["DailyRechargeLayer"] },
  { who: "ActKaiFuJiJinLayer", player: vouchers, sees: ["ActJiJinGetDialog"] },
  // What some platforms have.
  { who: "DiamondShopView:videos", player: vouchers, sees: ["DiamondShopView_Ad", "GetAdCardView"] },
  { who: "WechatClubDialog", sees: ["OfficialGroupDialog"] },
  // Heroes who can grow, and those who teach.
  { who: "HeroesView", sees: ["HeroesStageDialog", "HeroesStage2Dialog"] },
  { who: "SingleEquipUpDialog:quality", sees: ["EquipUpQuConfirmDialog", "EquipUpQuSucessDialog"] },
  {
    who: "CampMainView",
    at: "HeroesUpSatrPreDialog",
    player: fragments,
    sees: ["HeroesStarUpInfoLayer", "HeroesCampUpDialog"],
  },
  { who: "HeroDetailDialog:greater", sees: ["HeroesStarUpDialog"] },
  { who: "HeroesListLayer:everybody", sees: ["HeroesUpSatrPreDialog"] },
  { who: "HeroBookLevelDialog:award", at: "HeroesListLayer", sees: ["HeroBookLevelDialog"] },
  { who: "LairdDetailDialog_Gun", at: "LairdDetailMainDialog:gun", sees: ["gunUpShowDialog"] },
  { who: "BookUpStarDialog", sees: ["BookUpStarSucessDialog"] },
  { who: "TreasureMainView", sees: ["TreasureOptLayer4", "TreasureGetView"] },
  { who: "TreasureOptLayer4", sees: ["TreasureActiveDialog"] },
  { who: "HeroDetailDialog:awake", sees: ["ComHeroHangHint"] },
  {
    who: "HeroDetailDialog:awake",
    // The errand above takes this sample as it is; here two fields of hero 102 are changed and the
    // rest of that hero stays. The hero must already be in the sample, since `Object.assign`
    // throws on undefined and the `!` checks nothing at run time.
    player: ({ player }) => void Object.assign(player.heroes.hero[102]!, { HeroAwakenId: 6, HeroAwakenProgress: 4 }),
    sees: ["HeroesStageHangDialog"],
  },
  { who: "CampMainView", at: "HeroDetailDialog", player: fragments, sees: ["CampHeroAttrChangeDialog"] },
  {
    who: "TreasureOptLayer2",
    // Sets one number deep in the sample's data. `Treasures`, `album` and `info` have to be there
    // already, as the assignment creates none of them.
    player: ({ player }) => void (player.Treasures.album.info.takenId = 1),
    sees: ["TreasureSkillUnlockDialog"],
  },
  {
    who: "BagView",
    // Replaces the whole list instead of adding to it: these seven are all that is left in
    // `bag.items`, so nothing else there draws touches away from them.
    player: ({ player }) => void (player.bag.items = [{ id: RESUMES, count: 7 }]),
    sees: ["BagBoxUseDialog"],
  },
  // What waits in the mine, in the city and on air.
  { who: "MineDigView", sees: ["MineEmployeeDialog", "MinePreviewDialog", "MineScienceView"] },
  { who: "MineDigView:new", sees: ["TalkDialog"] },
  { who: "CityBuildView", at: "EntranceView:own", sees: ["CityBuildView"] },
  {
    who: "MineEmployeeDialog",
    sees: ["MineEmployeeSendDialog", "MineEmployeeAdWd", "MineEmployeeGetRewardDialog", "MineEmployeeRewardDialog"],
  },
  {
    who: "MineDigView",
    // Read from the settings, so the score follows when the content changes. It is set and not
    // added to, so it is exactly this value whatever the sample had before.
    player: (call) => void (call.player.miningAdventure.score = Setting[GIFT_CREDITS]),
    sees: ["MineCreditsDialog"],
  },
  {
    who: "MineDigView",
    // Slot 9 takes the box that the mining samples already describe, which keeps its shape in one
    // place. The other slots stay as this sample has them.
    player: ({ player }) => void (player.miningAdventure.boxes[9] = mining.MineBlindBoxDialog),
    sees: ["MineBlindBoxDialog"],
  },
  {
    who: "MineScienceView:busy",
    player({ player, own, now }) {
      // The end is kept twice, in `own` and in the player's mine, and both must agree; the chained
      // assignment gives them one value. With `now` at 1000 both become 1020, so the research is
      // still running when the errand is prepared and its end lies just ahead.
      own.research = player.miningAdventure.researchEndTime = now + 20;
    },
    sees: ["MineScienceUpSucess"],
  },
  {
    who: "CityHeroSelectDialog",
    // Puts all the player's heroes into region 2, so whichever of them is picked for another
    // region already has a place here. `Object.keys` gives strings, and `Number` turns them back
    // into ids: "102" becomes 102.
    player: ({ player }) => void (player.street.regions[2]!.hero = Object.keys(player.heroes.hero).map(Number)),
    sees: ["CityHeroChangeDialog"],
  },
  { who: "CityRegionUpDialog", at: "CityBuildView:street", sees: ["CityRegionUpDialog", "CityHeroSelectDialog"] },
  {
    who: "CityBuildView",
    sees: ["CityAchieveRewardDialog", "CityStreetDialog", "PeopleLvRewardLayer", "StreetInfoDialog"],
  },
  { who: "CityBuildView", sees: ["EventGameDialog"] },
  { who: "CityStreetDialog", sees: ["PeopleLvSuccessDialog"] },
  { who: "VtuberMainView:surprise", sees: ["VtuberLiveRewardDialog", "VtuberLiveSpecialEventDialog"] },
  { who: "VtuberDetailView:breaks", sees: ["VtuberBreakView"] },
  // On the way of an adventure.
  { who: "ExplorationChooseView", sees: ["ExplorationBlessBagDialog", "Formation_Explore2"] },
  { who: "ExpShopLayer", at: "ExplorationChooseView", sees: ["ExpShopLayer"] },
  { who: "ExplorationEventLayer", at: "ExplorationChooseView", sees: ["ExplorationEventLayer"] },
  { who: "ExplorationTradeLayer", at: "ExplorationChooseView", sees: ["ExplorationTradeLayer"] },
  {
    who: "ExplorationBonfireLayer",
    at: "ExplorationChooseView",
    player: drinks(802),
    sees: ["ExplorationBonfireLayer", "ExplorationAddHpDialog"],
  },
  {
    who: "ExplorationBonfireLayer",
    at: "ExplorationChooseView",
    player: drinks(1001),
    sees: ["ExplorationGetTreasureDialog"],
  },
  {
    who: "ExplorationBonfireLayer",
    at: "ExplorationChooseView",
    player: drinks(1501),
    sees: ["ExplorationFuhuoDialog"],
  },
  { who: "ExplorationChooseView:elite", sees: ["ExplorationEnemyUpDialog"] },
  { who: "ExpShopDialog", at: "ExplorationChooseView", sees: ["ExpShopDialog"] },
  { who: "ExplorationTreasureChoseDialog", at: "ExplorationView", sees: ["ExplorationTreasureChoseDialog"] },
  { who: "ExplorationView", back: 4 * WEEK, sees: ["ExpShowTipDialog"] },
  // What a guild does together.
  { who: "UnionCreateTabView:own", sees: ["UnionCSView"] },
  {
    who: "UnionBigUpgradeDialog",
    player(call) {
      // Handed out through `grant`, which needs the whole call, while the entry in `careerInfo` is
      // written straight into the player. Only place 3 of `attrUp` changes; the other places keep
      // what the sample gave them.
      grant(call, [[HONEY, 500]]);
      // The third of the five that a recipe needs.
      call.player.guildTech.careerInfo[1]!.attrUp[3] = 13_015;
    },
    sees: ["UnionUnlockSkillDialog"],
  },
  { who: "UnionSceneView:research", sees: ["UnionForGingLayer", "ComUnionSceneHint"] },
  { who: "UnionGvgView:fighting", at: "UnionMainView", sees: ["UnionGvgView"] },
  { who: "UnionGvgView:office", sees: ["UGvgDisplayRDialog", "UnionGuildRank", "UnionRankRewardDialog"] },
  { who: "UnionGvgFightView", sees: ["OtherPlayerGvGDialog", "UGvgBattleView"] },
  { who: "UnionGvgView:over", sees: ["UGvgSettlementRDialog"] },
  { who: "UnionGvgSpyDialog", sees: ["UnionGvgSpyTVDialog"] },
  { who: "UnionBossView", sees: ["Wd1_21"] },
  {
    who: "UnionHelpView",
    player(call) {
      const { id, now, player } = call;
      // The sample's player must be in a guild and must already have an entry under their own id,
      // or this line throws. Destructuring copies no object, so `hasHelpInfo` is still the one
      // inside that entry, and the assignment below changes the entry itself.
      const { hasHelpInfo } = unionOf(call)!.needHelpInfo.needHelpInfo[id]!;
      // One finished record instead of many single helps: `helpNum` gets the whole number from the
      // settings at once. Anything already under 1060 is replaced. The helper borrows the player's
      // own avatar, so no second player has to exist for it.
      hasHelpInfo[1060] = {
        helpPlayerName: "Bao",
        avatarInfo: player.avatarInfo,
        helpNum: Setting[WISH_HELPS],
        helpTime: now,
      };
    },
    sees: ["UnionHelpRewardDialog"],
  },
  // Draws that have their count, and all that has to be won first.
  { who: "DrawCardDialog:camp", sees: ["DrawChooseDrawIdDialog"] },
  { who: "LimitTimeDrawView", sees: ["LimitDrawRewardDialog"] },
  { who: "DrawTreasureCollectView", sees: ["DrawTreasureCollectDialog"] },
  { who: "TowerView:box", sees: ["TowerTaskDialog"] },
  { who: "TowerView", sees: ["TowerBoxHint"] },
  { who: "MainBossView", sees: ["MainBossHint"] },
  { who: "MainBossView:boss", at: "MainBossChapterDialog", player: makeRich, sees: ["MainBossUnlockDialog"] },
  { who: "DungeonView", sees: ["Wd2_7"] },
  { who: "EmployLayer", sees: ["Wd5_8_small"] },
  // Against others.
  { who: "RollWarMainView:finals", sees: ["RollWarLayer4"] },
  { who: "RollWarYugaoDialog", at: "MainView", sees: ["RollWarYugaoDialog"] },
  { who: "RollArenaView", sees: ["JWDuelBattleView", "RollArenaLogDetailDialog"] },
  {
    who: "RollArenaView",
    // Changes just these two fields of `duel` and keeps the others. The plain sample is used for
    // different dialogs in the errand above, so this state must not move into the sample itself.
    player: ({ player }) => void Object.assign(player.duel, { score: 1055, winTimes: 3 }),
    sees: ["RollShowTipDialog", "RollShowLevelUpDialog"],
  },
  { who: "ArenaView:city", sees: ["Wd2_61"] },
  { who: "ArenaView", back: WEEK, sees: ["ArenaNewSeasonDialog"] },
  {
    who: "ArenaView:new",
    player(call) {
      // Comes first, so that the arena values below have the last word whatever this sets. `stage`
      // and `maxStage` are both 2 there: the next league is then one that the player has not
      // reached before.
      makeRich(call);
      // A victory lifts them into the next league.
      Object.assign(call.player.arena, { score: 1085, stage: 2, maxStage: 2, hasSignUp: false });
    },
    sees: ["ArenaNewStageDialog"],
  },
  { who: "ArenaPeakTop3Dialog", at: "ArenaView", sees: ["ArenaPeakTop3Dialog"] },
  {
    who: "ArenaPeakTop3Dialog",
    at: "ArenaView",
    // The `id` is the player's own, so the list has them as its single entry and whoever the
    // sample had in it is gone. The errand above opens the same screen with the list left alone.
    player: ({ player, id }) => void (player.arena.top3 = [{ id }]),
    sees: ["Wd2_11_1"],
  },
];
