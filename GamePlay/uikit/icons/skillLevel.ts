import { skillBonus } from "../../heroes/rules/awakening";

/** A skill's level with what the hero's awakening adds, in the awakening's colour. 0 says that no level is shown. */
export function awakenedLevel(
  level: number,
  hero: Parameters<typeof skillBonus>[0] | undefined,
): { level: number; levelColor?: string } {
  const bonus = hero && skillBonus(hero);
  return level && bonus?.levels ? { level: level + bonus.levels, levelColor: bonus.color } : { level };
}
