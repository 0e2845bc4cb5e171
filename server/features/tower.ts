// The towers: floor after floor, each fought once it is the next. One is for everybody, and one a day for a camp.
import { tab } from "#content/tab";
import { TaskCond } from "#content/tables/pve/taskContent";
import type { BattleResultRecord, BattleSideStat } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { BattleMode } from "../../GamePlay/battle/sim/enums";
import {
  CAMP_TOWERS,
  dailyReward,
  dueGoals,
  floorAward,
  floorRow,
  floorsPassed,
  formationOf,
  isBoxDue,
  milestones,
  nextFloor,
  TOWER_MAIN,
  towerOf,
  towerOfDay,
  triesLeft,
} from "../../GamePlay/pve/tower/towerRules";
import { ConstUtils } from "../../GamePlay/shared/ConstUtils";
import { Rank_Type } from "../../GamePlay/social/ranks/rankTypes";
import { companion } from "../company/company";
import { type Call, type Feature, type Keeps, Refusal, type Start } from "../Feature";
import type { Player } from "../player";
import { mustBeOpen } from "../unlocks";
import { beginBattle, endBattle } from "./battles";
import type { Report } from "./battles/fight";
import { lineUp } from "./battles/fighter";
import { keepRecord, recordsOf } from "./battles/records";
import { battleOf } from "./battles/replays";
import { grant, pay } from "./items";
import { placeOn } from "./rank";
import { did, reached } from "./tasks";

/**
 * Lets players climb one main tower and a set of camp towers, of which one is open each day. A
 * shared begin finds the next floor and takes its price, and a shared end closes the battle and
 * pays the floor; the handlers around them then write the progress. The last passed floor is what
 * is stored, and counts of floors are worked out from it. Boxes and milestones are paid from the
 * same progress, and paidFloors remembers prices that were taken for battles not yet ended.
 */
const DAY = 86_400;
/**
 * The day is counted in local time: with now at 60,000 and a timeZone of 28,800, 88,800 / 86,400
 * gives day 1, where now alone would give day 0.
 */
export const data = ({ now, timeZone }: Start): Keeps<"tower" | "campTower"> => ({
  tower: { passStageId: 0, takenStageId: 0, rank: 0 },
  campTower: {
    curTowerId: towerOfDay(Math.floor((now + timeZone) / DAY)),
    info: Object.fromEntries(CAMP_TOWERS.map((id) => [id, { rank: 0, passStageId: 0, takenId: 0 }])),
    battleTimes: 0,
    takenDayReward: false,
    takenMinStageId: 0,
    totalLayer: 0,
    firstOpen: false,
  },
});
/** Floors whose ticket or try was taken and whose battle has not ended. */
export const own = () => ({ paidFloors: [] as number[] });

/**
 * Gives the id of the last passed floor, not a number of floors; climbed turns it into one.
 */
const passedIn = ({ tower, campTower }: Player, towerId: number): number =>
  towerId === TOWER_MAIN ? tower.passStageId : campTower.info[towerId]!.passStageId;
const climbed = (player: Player, towerId: number): number => floorsPassed(towerId, passedIn(player, towerId));
const allClimbed = (player: Player): number => CAMP_TOWERS.reduce((sum, id) => sum + climbed(player, id), 0);

// ---- places
/** Those of the company have come as far as their power reaches. */
const reachOf = (towerId: number, power: number): number => {
  const { gq } = tab.towerZ[towerId]!;
  let floor = gq[0];
  // The bound is tested first, so no row past the last floor is read. If floors run from 101 to
  // 110 and the power is enough up to 103, the loop stops at 104 and 3 is returned; enough for all
  // of them gives 111 - 101 = 10.
  while (floor <= gq[1] && floorRow(towerId, floor)!.power <= power) floor++;
  return floor - gq[0];
};
/**
 * Companions have their floors worked out from their power instead of from stored progress.
 */
export const floorsOf = (player: Player, towerId: number): number =>
  companion(player.user.id) ? reachOf(towerId, player.user.power) : climbed(player, towerId);
/** From 1; 0 for whoever has not begun. */
const towerRank = (call: Call, towerId: number): number =>
  placeOn(call, towerId === TOWER_MAIN ? Rank_Type.tower : Rank_Type.campTower1 + towerId - 1);

// ---- climbing
function begin(call: Call, towerId: number, price: () => void) {
  const floor = nextFloor(towerId, passedIn(call.player, towerId));
  // A floor with a type is a box: it cannot be fought and has to be taken before the climb goes
  // on. Having no next floor is refused as well.
  if (!floor || floor.type) throw new Refusal(RET.Refused);
  const { id: stageId } = floor;
  // Lined up before the price is taken, so a team that is refused costs nothing.
  const fighters = [lineUp(call, formationOf(towerId))];
  const { paidFloors } = call.own;
  // A floor that was paid for and whose battle has not ended can be begun again without paying
  // twice.
  if (!paidFloors.includes(stageId)) {
    price();
    paidFloors.push(stageId);
  }
  return { info: beginBattle(call, BattleMode.Tower, { stageId, fighters }) };
}
/** The floor that was won, of a tower of this kind. */
function end(call: Call, ofCamp: boolean, report: Report): { towerId: number; floor: number } | undefined {
  const battle = endBattle(call, BattleMode.Tower, report);
  const floor = battle.info.stageId!;
  const towerId = towerOf(floor)!;
  // Keeps a main battle from being ended as a camp one and the other way round, since each handler
  // writes the progress of its own kind.
  if (ofCamp !== (towerId !== TOWER_MAIN)) throw new Refusal(RET.Refused);
  // Won or lost, the price is used up now, and the next try at this floor costs again.
  call.own.paidFloors = call.own.paidFloors.filter((id) => id !== floor);
  // Counts battles, not wins, so it stands before the question of who won.
  did(call, ofCamp ? TaskCond.CampTower : TaskCond.Tower);
  if (!battle.result.win) return undefined;
  keepRecord(call, BattleMode.Tower, battle);
  grant(call, floorAward(towerId, floor));
  return { towerId, floor };
}
function mustBeToday(call: Call, towerId: number): void {
  // This one unlock stands for all camp towers.
  mustBeOpen(call, "tower1");
  if (towerId !== call.player.campTower.curTowerId) throw new Refusal(RET.Refused);
}
export default {
  whole: ["tower", "campTower"],
  newDay(call) {
    const { campTower } = call.player;
    // totalLayer is a picture of the floors at the turn of the day: those climbed today count for
    // tomorrow's reward. Progress and taken milestones are not touched.
    Object.assign(campTower, {
      curTowerId: towerOfDay(call.clock.day()),
      battleTimes: 0,
      takenDayReward: false,
      totalLayer: allClimbed(call.player),
    });
  },

  services: {
    Tower: {
      BeginBattle(call) {
        mustBeOpen(call, "tower");
        const { passStageId, takenStageId } = call.player.tower;
        // A box that is due blocks the way: the next floor can be fought once StageReward has been
        // taken.
        if (isBoxDue(passStageId, takenStageId)) throw new Refusal(RET.Refused);
        // Given as a function, because begin pays just when the floor has not been paid for yet.
        return begin(call, TOWER_MAIN, () => pay(call, ConstUtils.itemTimeID.towerTicket, 1));
      },
      EndBattle(call, report) {
        const won = end(call, false, report);
        if (!won) return;
        const { tower } = call.player;
        tower.passStageId = won.floor;
        // climbed reads passStageId, so this has to come after the line that sets it.
        reached(call, TaskCond.Floor, climbed(call.player, TOWER_MAIN));
        tower.rank = towerRank(call, TOWER_MAIN);
      },
      /** The box above a block. */
      StageReward(call) {
        const { tower } = call.player;
        if (!isBoxDue(tower.passStageId, tower.takenStageId)) throw new Refusal(RET.Refused);
        // Moves the mark up to the present floor, so the same box is not due a second time.
        tower.takenStageId = tower.passStageId;
        grant(call, tab.towerZ[TOWER_MAIN]!.sA!);
      },
      /** Who got past a floor of the tower for everybody. */
      PassPlayer(call, { stage }) {
        const floor = floorRow(TOWER_MAIN, stage);
        if (!floor) throw new Refusal(RET.Refused);
        const best = Object.values(recordsOf(call, BattleMode.Tower, stage, floor.power, formationOf(TOWER_MAIN)));
        // One battle can hold several records, so its id is made unique first. Battles that are no
        // longer found are left out.
        const battles = [...new Set(best.map(({ id }) => id))].flatMap((id) => battleOf(call, id) ?? []);
        return {
          passed: battles.map(({ info, result }) => {
            // The climber is the first fighter, as begin passes no other.
            const { name: playerName, ftPower: power } = info!.fighters[0]!;
            return { playerName, power, win: true, stat: (result as BattleResultRecord).stat as BattleSideStat[] };
          }),
        };
      },

      BeginCampBattle(call, { id = 0 }) {
        // Without an id, 0 is asked for, and it is refused like any other tower that is not
        // today's.
        mustBeToday(call, id);
        const { campTower } = call.player;
        return begin(call, id, () => {
          // Runs just for a floor that is not paid for yet, so beginning the same floor again
          // neither needs nor uses a try.
          if (!triesLeft(campTower.battleTimes)) throw new Refusal(RET.Refused);
          campTower.battleTimes++;
        });
      },
      EndCampBattle(call, report) {
        const won = end(call, true, report);
        // The tower comes from the battle itself, and today's tower is not asked for here.
        if (won) pass(call, won.towerId, won.floor);
      },
      /** A box among the floors: taken, it counts as one. */
      TakeCampStageReward(call, { id = 0 }) {
        mustBeToday(call, id);
        const box = nextFloor(id, passedIn(call.player, id));
        if (!box?.type) throw new Refusal(RET.Refused);
        grant(call, box.reward!);
        // Sets the box as the last passed floor, which makes the floor above it the next one.
        pass(call, id, box.id);
      },
      /** Every milestone of a tower that is due. */
      TakeCampReward(call, { id = 0 }) {
        const item = call.player.campTower.info[id];
        // climbed needs a record of the tower, so it is asked only when there is one. An unknown
        // id ends in a refusal.
        const due = item ? dueGoals(milestones(id), climbed(call.player, id), item.takenId) : [];
        if (!item || !due.length) throw new Refusal(RET.Refused);
        // One id stands for all milestones up to it, so the last of those due must be the highest.
        item.takenId = due.at(-1)!.id;
        grant(
          call,
          due.flatMap(({ jl }) => jl),
        );
      },
      TakeCampMinReward(call) {
        const { campTower } = call.player;
        // The tower with the fewest floors decides: with 12, 7 and 9 floors, goals up to 7 are
        // due.
        const lowest = Math.min(...CAMP_TOWERS.map((id) => climbed(call.player, id)));
        const goals = Object.values(tab.towerJD).map((row) => row!);
        const due = dueGoals(goals, lowest, campTower.takenMinStageId);
        if (!due.length) throw new Refusal(RET.Refused);
        campTower.takenMinStageId = due.at(-1)!.id;
        grant(
          call,
          due.flatMap(({ jd }) => jd),
        );
      },
      /** For all floors passed until yesterday. */
      TakeCampDayReward(call) {
        const { campTower } = call.player;
        // Refused as well when no floor had been climbed by the turn of the day, even if some have
        // been since.
        if (campTower.takenDayReward || !campTower.totalLayer) throw new Refusal(RET.Refused);
        campTower.takenDayReward = true;
        grant(call, dailyReward(campTower.totalLayer));
      },
    },
  },
} satisfies Feature;

/**
 * Writes progress in a camp tower, for a won battle and a taken box alike. The floor is set before
 * the rank is asked for, as floorsOf counts from the stored floor.
 */
function pass(call: Call, towerId: number, floor: number): void {
  const item = call.player.campTower.info[towerId]!;
  item.passStageId = floor;
  item.rank = towerRank(call, towerId);
}
