// What opens only for somebody to whom it can happen just then.
import type { SampleName } from "#main/show";

/** The player of this sample goes to that screen, and stays until the others have been seen. */
export type Errand = readonly [who: SampleName, where: string, ...sees: string[]];

export const errands: readonly Errand[] = [
  // Each on its own days.
  ["ActAdBoardLayer", "NormalActView", "ActAdBoardLayer"],
  ["ActAdditionLayer", "NormalActView", "ActAdditionLayer"],
  ["ActCampSignLayer", "NormalActView", "ActCampSignLayer"],
  ["ActLinkageLayer", "NormalActView", "ActLinkageLayer"],
  ["NormalActView:bargains", "NormalActView", "DailyDiscountLayer"],
  ["DailyRechargeLayer", "ActivityWelfareView", "DailyRechargeLayer"],
  // Somebody can grow.
  ["HeroesView", "HeroesView", "HeroesStageDialog", "HeroesStage2Dialog"],
  ["EquipMainLayer", "EquipMainLayer", "EquipUpQuConfirmDialog", "EquipUpQuSucessDialog"],
  // What waits in the mine, in the city and on air.
  ["MineEmployeeDialog", "MineDigView", "MineEmployeeAdWd", "MineEmployeeGetRewardDialog", "MineEmployeeRewardDialog"],
  ["CityBuildView", "CityBuildView", "CityHeroSelectDialog", "CityHeroChangeDialog", "CityAchieveRewardDialog"],
  ["CityBuildView", "CityBuildView", "CityStreetDialog", "PeopleLvRewardLayer", "StreetInfoDialog", "EventGameDialog"],
  ["VtuberMainView:surprise", "VtuberMainView", "VtuberLiveRewardDialog", "VtuberLiveSpecialEventDialog"],
  // On the way of an adventure.
  ["ExplorationChooseView", "ExplorationChooseView", "ExplorationBlessBagDialog", "Formation_Explore2"],
  ["ExplorationTreasureChoseDialog", "ExplorationView", "ExplorationTreasureChoseDialog"],
  // What a guild does together.
  ["UnionSceneView:research", "UnionMainView", "UnionForGingLayer", "ComUnionSceneHint"],
  ["UnionGvgView:fighting", "UnionGvgView", "UGvgDisplayRDialog", "UnionGuildRank", "UnionRankRewardDialog"],
  // Draws that have their count, and all that has to be won first.
  ["DrawCardDialog:camp", "DrawCardDialog", "DrawChooseDrawIdDialog"],
  ["DrawTreasureCollectView", "DrawTreasureCollectView", "DrawTreasureCollectDialog"],
  ["TowerView:box", "TowerView", "TowerTaskDialog"],
  ["MainBossView", "MainBossView", "MainBossHint"],
  ["RollWarMainView:finals", "RollWarMainView", "RollWarLayer4"],
  ["ArenaView:city", "ArenaView", "Wd2_61"],
];
