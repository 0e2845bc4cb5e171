import { tab } from "#content/tab";
import type { Pace } from "#content/tables/stages/pace";
import { enterBattle } from "../../GamePlay/battle/fighters/enterBattle";
import type { ServerBattleInfo } from "../../GamePlay/battle/fighters/server";
import { BattleMode } from "../../GamePlay/battle/sim/enums";
import type { BattleInfo, BattleResultRecord } from "../../GamePlay/battle/sim/types";
import { equipsAt } from "../../GamePlay/gear/equipment/equipRules";
import { Clock } from "../../server/Clock";
import { equip, furnish } from "../../server/company/growth";
import { staffAll } from "../../server/features/army";
import { fighterOf } from "../../server/features/battles/fighter";
import { join } from "../../server/features/heroes";
import { Game } from "../../server/Game";
import { wholeCrew } from "../../server/rich";
import { memoryStore } from "../../server/storage/Store";
import { type Player, playLive } from "./live";

export interface StageTry {
  stage: number;
  won: boolean;
  seconds: number;
  /** Hit points left in percent, of the main gun and of all heroes together; who fell counts 0. */
  gun: number;
  heroes: number;
}

export const automatic: Player = (battle) => {
  if (battle.tick === 0) battle.SetAutoBattle(true);
};
/** A finger that rests where most enemies come from, and casts nothing. */
export const aimsOnly: Player = (battle) => battle.OnTouchStart(19, 48);

export interface Growth extends Omit<Pace, "heroes" | "bench"> {
  /** How many heroes have come, when not all who could. */
  crew?: number;
  /** Only those of this camp go. */
  camp?: number;
  /** Who goes, by seat from 1, in place of the usual ones. */
  team?: number[];
  gun?: number;
}
/** Whoever does only what the guide asks, by the number of the stage: never again grows or opens a chest. */
export const guidedOnly = (n: number): Growth => ({
  lord: n > 1 ? 10 : 1,
  level: n > 3 ? 2 : 1,
  stage: 0,
  star: 1,
  gear: 1,
  treasures: [],
  treasureStar: 1,
  album: 0,
  science: 0,
  teachers: 0,
  streamers: 0,
  guns: 1,
  rides: [0, 1],
  ownItems: [0, 0],
  handbook: 0,
  kitchen: 0,
  crew: 2,
});
/** Their hands: the guide asks to aim, and shows the automatic battle on the fifth stage. */
export const guidedHands = (n: number): Player => (n < 5 ? aimsOnly : automatic);

const MAIN_GUN = 1000;
let game: Game | undefined;
/** A stage of the main line, as the server gives it to a player who has come there and has grown so far. */
export function stageRecord(
  stageId: number,
  { lord, level, stage, star, gear, crew = 6, camp, team = [], gun = MAIN_GUN, ...collected }: Growth,
): ServerBattleInfo {
  game ??= new Game(new Clock(), memoryStore());
  return game.look((world) => {
    const call = world.create("anybody");
    const { battle, heroes, forms } = call.player;
    battle.stageId = stageId;
    furnish(call.player, collected);
    wholeCrew(call);
    const [form] = forms.forms[0]!.team;
    const { grid } = form!;
    for (const id of [...team, gun]) join(call, id);
    form!.gunId = gun;
    for (const [i, heroId] of team.entries()) grid[i + 1]!.heroId = heroId;
    for (const seat of Object.keys(grid).slice(crew)) delete grid[Number(seat)];
    if (camp) {
      const own = Object.keys(heroes.hero)
        .map(Number)
        .filter((id) => tab.heroBase[id]!.lb2 === camp);
      for (const seat of Object.keys(grid).map(Number)) {
        if (own[seat - 1]) grid[seat]!.heroId = own[seat - 1]!;
        else delete grid[seat];
      }
    }
    // The guide also leads the lord to the first stage.
    Object.assign(heroes.laird, { level: lord, stage: Math.max(stage, Number(lord > 1)) });
    for (const seat of Object.values(heroes.grids)) Object.assign(seat, { level, stage, equips: equipsAt(gear) });
    equip(call.player, collected);
    for (const hero of [...Object.values(heroes.hero), ...Object.values(heroes.gun)]) hero.star = star;
    staffAll(call.player);
    const fighters = [fighterOf(call.player, call.now)];
    return structuredClone({ id: 1, seed: 1, typeId: BattleMode.Mainline, stageId, fighters }) as ServerBattleInfo;
  });
}

/** A stage, played with what a player has by then or with what somebody else has. */
export function tryStage(
  stageId: number,
  growth: Growth = tab.pace[stageId]!,
  player = automatic,
  seed = stageId,
): StageTry {
  const { result } = enterBattle({ ...stageRecord(stageId, growth), seed }, BattleMode.Mainline, {
    BattleBegin(info: BattleInfo): { result: BattleResultRecord } {
      const logic = playLive(info, player);
      return { result: logic.battleResult! };
    },
  });
  const { hero, gun } = result.stat![0]!;
  const left = hero.reduce((sum, { hp }) => sum + hp, 0) / hero.length;
  return { stage: stageId, won: result.win, seconds: result.battleTime, gun: gun[0]!.hp, heroes: Math.round(left) };
}

/** Whether somebody with this record wins a stage of another mode. */
export const winsElsewhere = (record: ServerBattleInfo, mode: BattleMode, stageId: number, seed: number): boolean =>
  enterBattle({ ...structuredClone(record), typeId: mode, stageId, seed }, mode, {
    BattleBegin: (info: BattleInfo) => playLive(info, automatic).battleResult!.win,
  });

export const tryAllStages = (): StageTry[] => Object.keys(tab.pace).map((stage) => tryStage(Number(stage)));
