// What the guild's boss says, and when.
import type { BossLine } from "#content/tables/stages/ghboss";

export interface Said {
  line: string;
  /** Without them it stands until something else is said. */
  seconds: number;
}
/** `left`: of its life, in percent. `best`: of its life in one fight, for whoever was here before and after it. */
export function lineNow(lines: readonly BossLine[] = [], left: number, best?: number): Said | undefined {
  const aboutLeft = lines.filter((line) => line[0] === 2 && left < line[1]).at(-1);
  const aboutHit = best && lines.find((line) => line[0] === 1 && best >= line[1]);
  const found = aboutLeft || aboutHit || undefined;
  return found && { line: String(found[2]), seconds: found[3] ?? 0 };
}
export function lineForBuyer(lines: readonly BossLine[] = []): Said | undefined {
  const found = lines.filter((line) => line[0] === 3).at(-1);
  return found?.[0] === 3 ? { line: found[1], seconds: found[2] ?? 0 } : undefined;
}
