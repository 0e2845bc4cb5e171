import type { Table } from "#content/tab";
import type { SkillBuff } from "#content/tables/skills/skillBuff";

const checked = new WeakSet<Table<SkillBuff>>();

/** Refuses buffs that would become each other for ever: a round of upgrades that one stack each is enough for. */
export function checkUpgrades(table: Table<SkillBuff>): void {
  if (checked.has(table)) return;
  for (const id in table) {
    const seen = new Set<number>();
    for (let row = table[id]; row?.buc && row.buc[0] <= 1; row = table[row.buc[1]]) {
      if (seen.has(row.id)) throw new Error(`skillBuff: ${[...seen, row.id].join(" -> ")} never ends`);
      seen.add(row.id);
    }
  }
  checked.add(table);
}
