import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import type { TeamSkill } from "#proto/gen/messages";
import { FormationType } from "./FormationType";
import { SystemUtils } from "./SystemUtils";

/** The same under the name by which battles ask for it. */
export { FormationType, FormationType as FormationType1 };

/** The board on which a formation is edited, a layer's class. */
const FM_TO_VIEW: Readonly<Record<FormationType, string>> = {
  [FormationType.PVE]: "Formation_Main",
  [FormationType.ArenaAttack]: "Formation_Arena",
  [FormationType.ArenaDefense]: "Formation_Arena",
  [FormationType.StageResCoin]: "Formation_StageRes",
  [FormationType.StageResKpi]: "Formation_StageRes",
  [FormationType.ArenaPeakAttack]: "Formation_ArenaPeak",
  [FormationType.ArenaPeakDefense]: "Formation_ArenaPeak",
  [FormationType.Rogue]: "Formation_Explore",
  [FormationType.Tower]: "Formation_Tower",
  [FormationType.MainBoss]: "Formation_MainBoss",
  [FormationType.CampTower1]: "Formation_TowerCamp",
  [FormationType.CampTower2]: "Formation_TowerCamp",
  [FormationType.CampTower3]: "Formation_TowerCamp",
  [FormationType.CampTower4]: "Formation_TowerCamp",
  [FormationType.GuildBoss]: "Formation_UnionBoss",
  [FormationType.ClashAttack]: "Formation_Clash",
  [FormationType.ClashDefense]: "Formation_Clash",
  [FormationType.DuelAttack]: "Formation_RoleArena",
  [FormationType.DuelDefense]: "Formation_RoleArena",
  [FormationType.WarRoll]: "Formation_RoleArenaWar",
  [FormationType.Employ]: "Formation_Employ",
  [FormationType.Draw]: "Formation_Draw",
};

/** Seats in the order in which a team is searched; by seat - 1 also the place of its hero in lists. */
const posSort = [5, 6, 1, 2, 3, 4] as const;
export const SEATS = [1, 2, 3, 4, 5, 6] as const;
const SLOTS = [1, 2, 3, 4];
type Skills = { [slot: number]: TeamSkill };

export const isSeatOpen = (seat: number): boolean => SystemUtils.isOpen(`Position${seat}`);
export const isSkillSlotOpen = (slot: number): boolean => SystemUtils.isOpen(`skill${slot}`);

/** All that can be put into a team now. */
export const castableSkills = (): number[] =>
  getModel("TreasureModel")
    .getTreasureSuitIdByMainSkill()
    .map(({ treasureSkillId }) => treasureSkillId);
function knownSkills(skills: Skills): [slot: string, skill: TeamSkill][] {
  const usable = new Set(castableSkills());
  return Object.entries(skills).filter(([, { id }]) => usable.has(id) && tab.treasureSkill[id]);
}
/** Without those that can't be used any more; the others close up. */
export function usableSkills(skills: Skills): Skills {
  const kept = knownSkills(skills).filter(([slot]) => SLOTS.includes(Number(slot)) && isSkillSlotOpen(Number(slot)));
  return Object.fromEntries(kept.map(([, { id }], i) => [i + 1, { id }]));
}

export const FormationUtils = {
  TYPE: FormationType,
  FM_TO_VIEW,
  maxPositionCount: 6,
  posSort,
  /** How heroes fight: by hand, from afar. */
  HERO_AT_TYPE: { AT_JIN: 1, AT_YUAN: 2 },
  /** By seat, who may sit there: who fights by hand, who fights from afar. */
  POS_TYPE: { PVE: Object.fromEntries(SEATS.map((seat) => [seat, [null, true, true]])) },
  /** The bench of the exploration. */
  StandByNum: 4,
  ROGUE_POS_TYPE: Object.fromEntries(SLOTS.map((place) => [place, [false, true, true]])),

  /** Tells which skills can still be used, and with `needCallserver` that the saved formation has others. */
  checkSkillFormation({
    type,
    callback,
  }: {
    type: FormationType;
    callback: (tidy: { needCallserver?: boolean; treasureGrids?: Skills }) => void;
  }): void {
    const [team] = getModel("FormationModel").getDataByType(type, true) ?? [];
    if (!team) return callback({});
    callback({
      needCallserver: knownSkills(team.skills).length < Object.keys(team.skills).length,
      treasureGrids: usableSkills(team.skills),
    });
  },
};
