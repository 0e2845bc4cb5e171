import { tab } from "#content/tab";
import type { BattleLayout } from "../../GamePlay/battle/layouts/common/BattleLayout";

const watched = ["skillHero", "skillBuff", "skillObject", "skillPlayer", "bulletEffect", "mainGun"] as const;

/** Empties the renderer's queues and remembers which rows of the tables they came from. */
export class Seen {
  private readonly rows = new Set<object>();

  look = (logic: BattleLayout): void => {
    for (const shows of logic.addSkills.values()) for (const { D } of shows) this.rows.add(D);
    for (const { skillInfo } of logic.addPlayerSkills) this.rows.add(skillInfo.D);
    for (const { D } of [...logic.addBuffs, ...logic.addBullets, ...logic.totems.values()]) this.rows.add(D);
    if (logic.cannon?.mainGunId) this.rows.add(tab.mainGun[logic.cannon.mainGunId]!);
    logic.addSkills.clear();
    logic.addPlayerSkills = [];
    logic.addBuffs = [];
    logic.addBullets = [];
    logic.addPawns = [];
    logic.addHeros = [];
    logic.addBuildings = [];
    logic.beatBacks = [];
  };

  /** Rows that no battle has shown yet. */
  missing(): string[] {
    return watched.flatMap((name) =>
      Object.entries(tab[name]).flatMap(([id, row]) => (this.rows.has(row!) ? [] : [`${name} ${id}`])),
    );
  }
}
