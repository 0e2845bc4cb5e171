import type { BattleResultRecord } from "./types";

/** Sums up who dealt what on the player's side and who took what on the other: equal battles give equal texts. */
export function resultString({ win, tick, stat }: BattleResultRecord): string {
  const [self, enemy] = stat!;
  let text = `win: ${win} tick: ${tick}`;
  if (self!.gun[0]) text += ` ${self!.gun[0].damage} `;
  for (const hero of self!.hero) text += `${hero.damage} `;
  if (enemy?.gun[0]) text += `| ${enemy.gun[0].hurt} `;
  for (const hero of enemy?.hero ?? []) text += `${hero.hurt} `;
  return text;
}
