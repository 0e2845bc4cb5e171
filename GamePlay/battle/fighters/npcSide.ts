import { tab } from "#content/tab";
import type { MainBossStage } from "#content/tables/stages/mainBossStage";
import type { FighterHeroInfo } from "../sim/types";
import { countCampAddMap } from "./camps";
import type { ServerFighterInfo, SkillSlot } from "./server";
import { type CampSkills, copied, getMainGunId, keep, type Side } from "./sides";
import { getExtendSkill } from "./skillLists";

/** A chapter boss's team fights with the skills of full-grown heroes but without what stages and stars add. */
const bossStage = 15;
const bossStar = 30;

/** A team that the computer plays: the main gun, then heroNpc ids. Without a stage row the side is empty. */
export function generateNpcHeroInfo(
  source: ServerFighterInfo | undefined,
  row: MainBossStage | undefined,
  degree: number,
  campCounts: readonly number[],
  campAddCount: number,
): Side {
  const fighter = copied(source);
  const campSkills: CampSkills = [[], []];
  if (!row) return { fighter, campSkills };
  const [gunId, ...team] = row.wave;
  const level = row.lv + degree;
  const shown = { showLevel: row.level[1], showStar: row.star[1] };
  fighter.avatarEx = row.icon;

  const mainGunId = getMainGunId(gunId, bossStar);
  const gun = getExtendSkill({ mainGunId });
  fighter.cannon = {
    ...shown,
    ID: gunId,
    lv: level,
    stage: 0,
    lairdStage: 0,
    mainGunId,
    showStage: 0,
    addSkill: [gun.activeSkill, gun.attrSkills],
  };
  fighter.hero = team.map((id, i): FighterHeroInfo => {
    const skills = getExtendSkill({ id, star: bossStar, skills: getNpcSkills(id, bossStage) });
    keep(campSkills, skills.campSkills);
    return {
      ...shown,
      id,
      gridId: i + 1,
      level,
      stage: 0,
      star: 0,
      lairdStage: 0,
      hp: 100,
      showStage: bossStage,
      addAttrInfo: countCampAddMap(campCounts, campAddCount),
      addSkill: [skills.activeSkill, skills.attrSkills],
    };
  });
  return { fighter, campSkills };
}

/** The skill slots that a hero of the computer has opened by a stage. */
export function getNpcSkills(npcId: number, stage: number): SkillSlot[] {
  const slots = [1, 2, 3, 4].map((Id) => ({ Id, lock: Id > 1 }));
  const column = `c${tab.heroNpc[npcId]!.lb1 as 1 | 2 | 3 | 4 | 5}` as const;
  for (let s = 1; s <= stage; s++) {
    const gift = tab.heroStage[s]?.[column];
    if (gift?.[0] === 1) slots[gift[1] - 1]!.lock = false;
  }
  return slots;
}
