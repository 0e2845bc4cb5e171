// What the growth sheet says about a hero, or about the lord and the main gun.
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import type { SkillIconData } from "#uikit/IconUtils";
import { setPowerNumberShow, written } from "#uikit/numbers";
import type { GrowthStep } from "../models/HeroChecks";
import type { HeroRecord } from "../models/records";
import type { SheetLook } from "../pieces/GrowthSheet";
import type { Stat } from "../pieces/StatCard";
import type { Panel } from "../rules/heroPanel";
import { slotStage, slots } from "../rules/heroSkills";
import { heroGift, lordGift, type StageGift } from "../stages/stageChange";

/**
 * Each figure is written by one function that runs on both panels, so the value now and the value
 * after the step share their format. Without a second panel, `next` stays undefined.
 */
export function statsOf(now: Panel, next?: Panel): Stat[] {
  const stat = (icon: string, name: string, text: (panel: Panel) => string): Stat => ({
    icon: `tex/ui/icon/${icon}`,
    name: I18N(name),
    value: text(now),
    next: next && text(next),
  });
  return [
    stat("fight", "攻击", ({ atk }) => setPowerNumberShow(atk)),
    stat("heart", "生命", ({ hp }) => setPowerNumberShow(hp)),
    stat("shield", "防御", ({ def }) => String(def)),
    stat("speed", "攻速", ({ as }) => `${written(as)} ${Lang("HERO_20")}`),
  ];
}
/**
 * No gift gives an empty string. A gift of two lines is joined into one with a dot, as only the
 * first line break is replaced.
 */
const giftText = (gift: StageGift | undefined): string =>
  gift ? `${I18N("下阶获得：")}${gift.text.replace("\n", " · ")}` : "";

/**
 * Both sheets share these fields. `toStage` is true only when the next step is a stage, so a step
 * by levels and a finished hero both give false.
 */
const common = ({ kind, level, stageLevel }: GrowthStep, stage: number) => ({
  stage,
  level,
  stageLevel,
  toStage: kind === "stage",
});

/** A hero's skills, with what opens those that are still locked. */
export const skillsOf = (hero: HeroRecord): SkillIconData[] =>
  slots.flatMap((slot) => {
    // A slot without a skill returns an empty array, which flatMap drops, so the icons close up
    // without a gap.
    const skill = hero.skills[slot];
    if (!skill) return [];
    const { skillId, level, lock, index } = skill;
    // Only a locked skill gets a title. Its level is also passed as 0 below, whatever the record
    // holds.
    const title = lock ? format(I18N("+{0}阶解锁"), slotStage(tab.heroBase[hero.id]!.lb1, slot)) : undefined;
    const skillData = { heroData: hero, skillIndex: slot };
    const awake = { awake: index > 0, notShowAwakeLab: true };
    return { skillId, level: lock ? 0 : level, lock, title, eventType: 1, skillData, ...awake };
  });

/**
 * The hero must have a record, since the result of the lookup is used without a check.
 */
export function heroSheet(id: number): SheetLook {
  const heroes = getModel("HeroesModel");
  const hero = heroes.getDataById(id)!;
  // The comparison is with null and not by truth, so a grid id of 0 would count as seated too.
  const seated = getModel("FormationModel").getPVEGridIdByHeroId(id) !== null;
  const step = heroes.getGrowthStep(id);
  const { level, stage } = hero;
  // These are functions so that only the panel for the chosen kind is computed, and only when
  // asked for. At level 40 with a step of 10 levels, `level` gives the panel of level 50 at the
  // same stage.
  const next = {
    level: () => heroes.getHeroBaseAttr(hero, level + step.levels),
    stage: () => heroes.getHeroBaseAttr(hero, level, stage + 1),
    full: () => undefined,
  }[step.kind];
  // A hero without a seat in the formation shows the present values alone, though step and gift
  // are still told.
  return {
    ...common(step, stage),
    stats: statsOf(heroes.getHeroBaseAttr(hero), seated ? next() : undefined),
    skillTitle: I18N("技能"),
    skills: skillsOf(hero),
    gift: giftText(heroGift(id, stage + 1)),
  };
}

/** The skills of a main gun come with its stars. */
function gunSkills(gunId: number, star: number): SheetLook["skills"] {
  // Maps a skill to the first tier that lists it. One named at tier 1 and again at tier 3 keeps 1,
  // so the order of the `mainGun` rows matters.
  const from = new Map<number, number>();
  for (const [tier, row] of tab.heroBase[gunId]?.mainGun ?? [])
    for (const id of tab.mainGun[row]!.skill) if (!from.has(id)) from.set(id, tier);
  return [...from].map(([skillId, tier]) => {
    // The star that equals the tier already opens the skill: at tier 3, two stars leave it locked
    // and three do not.
    const lock = star < tier;
    return { skillId, level: 0, lock, title: lock ? format(I18N("{0}星解锁"), tier) : undefined, eventType: 1 };
  });
}
/**
 * Null asks for the growth step of the lord instead of a hero. Unlike a hero, the lord needs no
 * seat to see the next values.
 */
export function lordSheet(): SheetLook {
  const heroes = getModel("HeroesModel");
  const gun = heroes.lordGun;
  const step = heroes.getGrowthStep(null);
  const next = {
    level: () => heroes.getGunBaseAttr(gun, gun.level + step.levels),
    stage: () => heroes.getGunBaseAttr(gun, gun.level, gun.stage + 1),
    full: () => undefined,
  }[step.kind];
  return {
    ...common(step, gun.stage),
    stats: statsOf(heroes.getGunBaseAttr(gun), next()),
    skillTitle: I18N("主炮绝活"),
    skills: gunSkills(gun.id, gun.star),
    gift: giftText(lordGift(gun.stage + 1)),
  };
}
