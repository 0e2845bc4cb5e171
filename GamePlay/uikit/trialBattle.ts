// Battles in which a player tries heroes and skills: both sides come from a table.
import { tab } from "#content/tab";
import { log } from "#engine/log";
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { FighterHero, FighterSkill, Laird } from "#proto/gen/messages";

/** One side of a battle that this device makes up. */
export interface BaseFighter {
  hero: { [seat: number]: Partial<FighterHero> };
  laird: Pick<Laird, "level" | "stage">;
  skill: FighterSkill[];
  skills: [];
  addPlayerSkills: [];
  id: number | null;
  avatar: number;
  /** As screens show it. */
  avatarInfo?: { avatar: number };
  name: string;
  ftPower: number;
  mainGunId: number;
  guns: { [gun: number]: { star: number } };
  attrs: { hero?: { [hero: number]: { attr: { id: number; value: number }[] } } };
}
export interface BaseBattle {
  id: number;
  typeId: number;
  stageId: number;
  beginTime: number;
  seed: number;
  fighters: BaseFighter[];
  ver: string;
  jssyId?: number;
}

/** Who and how strong, by seat: 0 is the main gun. Levels, or else stages that stand for them. */
interface Team {
  who: readonly number[];
  level?: readonly number[];
  stage?: readonly number[];
  star?: readonly number[];
  /** The star and the stage by which all heroes know their skills; otherwise each one's own. */
  skillStar?: number;
  skillStage?: number;
}
const FIRST_STAGE = 70_111;
const FIRST_GUN = 1000;
const [WAVES, TEAMS] = [14, 15];
/** Skills of this kind lie behind the player's own. */
const FURTHER_SKILLS = 5;

export function getBattleBaseFighter(): BaseFighter {
  const user = getModel("UserModel");
  return {
    hero: {},
    laird: { level: 1, stage: 0 },
    skill: [],
    skills: [],
    addPlayerSkills: [],
    id: user.getUserId(),
    avatar: user.getUserAvatarId(),
    name: user.getUserName(),
    ftPower: user.getServerPower(),
    mainGunId: FIRST_GUN,
    guns: {},
    attrs: {},
  };
}
export const getBattleBaseInfo = (typeId: number, id: number): BaseBattle => ({
  id,
  typeId,
  stageId: FIRST_STAGE,
  beginTime: id,
  seed: id,
  fighters: [getBattleBaseFighter()],
  ver: "1.0.0",
});

export function fill(side: BaseFighter, { who, level, stage = [], star = [], skillStar, skillStage }: Team): void {
  const strength = (seat: number): { level: number; stage: number } => {
    if (level) return { level: level[seat] ?? 1, stage: 0 };
    const at = stage[seat] ?? 0;
    return { level: tab.heroStage[at]?.[seat ? "cL" : "cL2"] ?? 1, stage: at };
  };
  for (const [seat, id] of who.entries()) {
    if (!id) continue;
    if (!seat) {
      side.mainGunId = id;
      side.guns[id] = { star: star[0] ?? 1 };
      side.laird = strength(0);
      continue;
    }
    const hero = getModel("HeroesModel").getNotHaveHeroDataById(id, skillStage ?? stage[seat], skillStar ?? star[seat]);
    const skills = Object.values(hero?.skills ?? {}).map(({ Id, lock }) => ({ Id, lock }));
    const equips = [1, 2, 3, 4].map((n) => ({ id: n, level: 1, quality: 1 }));
    side.hero[seat] = { id, ...strength(seat), star: star[seat], skills, equips } as Partial<FighterHero>;
  }
}
/** Those that there are; without a level each has the first. */
export const skillsOf = (ids: readonly number[] = [], levels: readonly number[] = []): FighterSkill[] =>
  ids.flatMap((id, i) => (tab.skillPlayer[id] ? { id, lock: false, level: levels[i] || 1 } : []));

/** Nothing when the row has no team. */
export function trialBattle(trialId: number): BaseBattle | undefined {
  const row = tab.jssy[trialId];
  if (!row?.pzy || (row.bt === 2 && !row.epzy)) return undefined;
  const battle = { ...getBattleBaseInfo(WAVES, FIRST_STAGE), jssyId: trialId };
  const own = battle.fighters[0]!;
  own.skill = skillsOf(row.skill, row.sLv);
  for (const [i, skill] of skillsOf(row.bskill, row.bsLv).entries()) own.skill[FURTHER_SKILLS + i] = skill;
  for (const [hero, id, value] of row.tssx ?? []) {
    own.attrs.hero ??= {};
    (own.attrs.hero[hero] ??= { attr: [] }).attr.push({ id, value });
  }
  fill(own, { who: row.pzy, level: row.dengji, stage: row.dj, star: row.xj });
  if (row.bt === 2) {
    const other = getBattleBaseFighter();
    const star = [1, ...(row.exj?.slice(1) ?? [])];
    fill(other, { who: row.epzy!, level: row.dfdengji, stage: row.edj, star, skillStar: 1 });
    battle.fighters.push(other);
    battle.typeId = TEAMS;
  }
  return battle;
}
export function showRoleUseBattle(trialId: number): void {
  const battleData = trialBattle(trialId);
  if (battleData) ShowDialog("battleView", "CustomCenterBattleDialog", { battleData, jssyId: trialId });
  else log("no trial battle", trialId);
}
