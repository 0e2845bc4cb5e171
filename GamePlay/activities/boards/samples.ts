/*
 * Gives each small event a sample page, along with the player and the day it needs. The three
 * tables share their keys, and a name after the colon is another sample of the same view. A sample
 * that needs no special player or day is missing from that table.
 */
import type { Samples } from "#main/BaseView";
import type { Call } from "../../../server/Feature";
import calendar from "../../../server/features/activities";
import type { SampleDays, SamplePlayers } from "../../sampleGame";
import { samplePage } from "../samplePage";

export default {
  ActAdBoardLayer: samplePage(21),
  "ActAdBoardLayer:tips": samplePage(22),
  ActAdditionLayer: samplePage(14),
  "ActAdditionLayer:arena": samplePage(15),
  "ActAdditionLayer:inspection": samplePage(16),
  "ActAdditionLayer:adventure": samplePage(18),
  ActExtraDropsLayer: samplePage(19),
  "ActExtraDropsLayer:vault": samplePage(20),
  ActLinkageLayer: samplePage(23),
  ActAddMiniProgramLayer: samplePage(49),
  "DungeonView:bonus": { dungeon: "gold" },
  "DungeonView:drops": { dungeon: "gold" },
} satisfies Samples;
/**
 * Passed gold stages give the dungeon some tiers to show.
 */
const climber = ({ player }: Call): void => {
  player.stageRes.coin.passStage = 3;
};
export const players: SamplePlayers = {
  "DungeonView:bonus": climber,
  "DungeonView:drops": climber,
  // The platform comes before the login, which brings the event in.
  ActAddMiniProgramLayer(call) {
    call.own.platform = "wechat";
    calendar.login(call);
  },
};
/**
 * Days on which the event runs. The two dungeon samples differ in nothing else: on day 11 more is
 * paid, on day 27 something drops besides.
 */
export const days: SampleDays = {
  ActAdBoardLayer: 8,
  "ActAdBoardLayer:tips": 22,
  ActAdditionLayer: 11,
  "ActAdditionLayer:arena": 18,
  "ActAdditionLayer:inspection": 25,
  "ActAdditionLayer:adventure": 32,
  ActExtraDropsLayer: 13,
  "ActExtraDropsLayer:vault": 27,
  ActLinkageLayer: 36,
  "DungeonView:bonus": 11,
  "DungeonView:drops": 27,
};
