/*
 * Supplies the views of the schools with sample data and with players to show them for. The data
 * says what a view is opened with, and the players, under the same keys, prepare the game that it
 * reads from.
 */
import { WOOD } from "#content/items";
import { firstStage } from "#content/tables/stages/stage";
import type { Samples } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { Call } from "../../server/Feature";
import { staffAll } from "../../server/features/army";
import { grant } from "../../server/features/items";
import { employ } from "../../server/welcome";
import type { SamplePlayers } from "../sampleGame";

const crew = [101, 102, 106, 103, 105, 109, 111, 104, 110, 108, 120, 121];
const OLD_HANDS = 2;

/** Two schools are open, and some of the desks taken. */
function teach(call: Call): void {
  const { player } = call;
  player.battle.stageId = firstStage + 71;
  for (const id of crew) employ(call, id);
  // Spreads the stars from 4 to 8 by id, so that desks look different: 105 gets 4 and 104 gets 8.
  for (const hero of Object.values(player.heroes.hero)) hero.star = 4 + (hero.id % 5);
  player.guidBook.level = 22;
  grant(call, [[WOOD, 90]]);
  player.army.info.level = 4;
  // Comes last, because stage, heroes and stars must be set before desks can be filled with the
  // best.
  staffAll(player);
}
const schools = () => getModel("CampModel").getOpenCampList();
/**
 * Two of these make a before and an after: 5 and 6 give 40 and 48 for attr1, 400 and 480 for
 * attr2.
 */
const teachers = (on: number) => ({
  lv: 4,
  attr1: 8 * on,
  attr2: 80 * on,
  attr3: 8,
  attr4: 80,
  attrr3_add: 2,
  attrr4_add: 20,
  cost: null,
  needNum: 0,
  hasNum: 0,
  red: false,
});
const rise = { oldData: { armyAttr: 1.85, baseAttr: 0.6 }, newData: { armyAttr: 2.35, baseAttr: 0.72 } };

export default {
  CampMainView: undefined,
  // A function, since the list of schools can be read from the model only once the player is
  // there.
  CampInfo: () => ({ campId: OLD_HANDS, campList: schools() }),
  "CampInfo:empty": () => ({ campId: 1, campList: schools() }),
  "CampInfo:closed": () => ({ campId: 3, campList: schools() }),
  CampBonusView: undefined,
  CampHeroSelectDialog: { campId: OLD_HANDS, heroId: 109, gridId: 21 },
  CampHeroChangeDialog: { heroUseInfo: { campId: 1 }, heroId: 105, campId: OLD_HANDS, cb() {} },
  CampAttrChangeDialog: { campId: OLD_HANDS, ...rise, oldArmyData: teachers(5), newArmyData: teachers(6) },
  CampHeroAttrChangeDialog: { campId: OLD_HANDS, ...rise },
  CampBonusAttrChangeDialog: { campId: OLD_HANDS, oldArmyData: teachers(5), newArmyData: teachers(6) },
} satisfies Samples;

export const players: SamplePlayers = {
  CampMainView: teach,
  CampInfo: teach,
  "CampInfo:empty"(call) {
    // Fills all desks first, then sends everybody in school 1 home; its desks stay open.
    teach(call);
    for (const desk of Object.values(call.player.army.arms[1]!.grids)) desk.heroId = 0;
  },
  "CampInfo:closed": teach,
  CampBonusView: teach,
  CampHeroSelectDialog: teach,
  CampHeroChangeDialog: teach,
};
