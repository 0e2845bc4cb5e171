import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import type { TeamSkill } from "#proto/gen/messages";
import { treasures } from "../later/treasures";
import { SystemUtils } from "../shell/SystemUtils";

/** Every kind of battle has a formation of its own; until it is saved, the main line's stands in. */
export enum FormationType {
  PVE = 0,
  ArenaAttack,
  ArenaDefense,
  StageResCoin,
  StageResKpi,
  ArenaPeakAttack,
  ArenaPeakDefense,
  Rogue,
  Tower,
  MainBoss,
  CampTower1,
  CampTower2,
  CampTower3,
  CampTower4,
  GuildBoss,
  ClashAttack,
  ClashDefense,
  DuelAttack,
  DuelDefense,
  WarRoll,
  Employ,
  /** The trial stage of a limited draw, which keeps its formation itself. */
  Draw = 1000,
}

/** Seats in the order in which a team is searched; by seat - 1 also the place of its hero in lists. */
const posSort = [5, 6, 1, 2, 3, 4] as const;
const SEATS = [1, 2, 3, 4, 5, 6] as const;
const SLOTS = [1, 2, 3, 4];
type Skills = { [slot: number]: TeamSkill };

export const isSeatOpen = (seat: number): boolean => SystemUtils.checkSystemOpen(`Position${seat}`)[0];
export const isSkillSlotOpen = (slot: number): boolean => SystemUtils.checkSystemOpen(`skill${slot}`)[0];

export const FormationUtils = {
  TYPE: FormationType,
  maxPositionCount: 6,
  posSort,
  /** How heroes fight: by hand, from afar. */
  HERO_AT_TYPE: { AT_JIN: 1, AT_YUAN: 2 },
  /** By seat, who may sit there: who fights by hand, who fights from afar. */
  POS_TYPE: { PVE: Object.fromEntries(SEATS.map((seat) => [seat, [null, true, true]])) },
  /** The bench of the exploration. */
  StandByNum: 4,

  /** Takes out skills that can't be used any more; `needCallserver` when the saved formation has such. */
  checkSkillFormation({
    type,
    callback,
  }: {
    type: FormationType;
    callback: (tidy: { needCallserver?: boolean; treasureGrids?: Skills }) => void;
  }): void {
    const [team] = getModel("FormationModel").getDataByType(type, true) ?? [];
    if (!team) return callback({});
    const usable = new Set(treasures.usableSkills());
    const known = Object.entries(team.skills).filter(([, { id }]) => usable.has(id) && tab.treasureSkill[id]);
    const kept = known.filter(([slot]) => SLOTS.includes(Number(slot)) && isSkillSlotOpen(Number(slot)));
    callback({
      needCallserver: known.length < Object.keys(team.skills).length,
      treasureGrids: Object.fromEntries(kept.map(([, { id }], i) => [i + 1, { id }])),
    });
  },
};
