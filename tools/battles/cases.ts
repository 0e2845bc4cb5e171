import { tab } from "#content/tab";
import type { ServerBattleInfo } from "../../GamePlay/battle/fighters/server";
import { BattleMode } from "../../GamePlay/battle/sim/enums";
import { anybody, playerAt } from "./fighters";
import { Random } from "./random";

interface Case {
  mode: BattleMode;
  /** Table of its stages, any of them will do. */
  stages?: "stage" | "tower" | "stageResjb" | "stageResjx" | "rogueMonster" | "mainBossStage" | "ghboss";
  /** Against somebody: a team, or several for a match. */
  against?: "team" | "match";
  /** Speeds that players can choose. */
  speeds?: number[];
  more?: (random: Random) => Partial<ServerBattleInfo>;
}

/** A battle of every mode, by the name that `npm run battle` takes. */
export const cases: { [name: string]: Case } = {
  main: { mode: BattleMode.Mainline, stages: "stage", speeds: [1, 2, 3, 4] },
  // Anybody brings this one near his end: what bosses do only then is seen, too.
  boss: { mode: BattleMode.Mainline, speeds: [1, 2, 3, 4], more: () => ({ stageId: 70140 }) },
  arena: { mode: BattleMode.Arena, against: "team" },
  tower: { mode: BattleMode.Tower, stages: "tower" },
  gold: { mode: BattleMode.DungeonCoin, stages: "stageResjb" },
  kpi: { mode: BattleMode.DungeonKpi, stages: "stageResjx" },
  peak: { mode: BattleMode.ArenaPeak, against: "team" },
  preview: { mode: BattleMode.PkPreview, against: "team" },
  exploration: { mode: BattleMode.Rogue, stages: "rogueMonster", against: "team" },
  chapter: { mode: BattleMode.MBoss, stages: "mainBossStage" },
  guildBoss: {
    mode: BattleMode.UBoss,
    stages: "ghboss",
    more: (random) => ({ fighters: [anybody(random), { hero: {}, guildBossDhp: 1000, guildBossUpHp: 500_000 }] }),
  },
  unionWar: { mode: BattleMode.UGvg, against: "team" },
  duel: { mode: BattleMode.JWDuel, against: "match" },
  oldDuel: { mode: BattleMode.JWKOF, against: "match" },
  trial: { mode: BattleMode.CustomCenter, more: () => ({ stageId: 70111, jssyId: 1 }) },
  teamTrial: { mode: BattleMode.CustomDiagonal, against: "team", more: () => ({ stageId: 70111, jssyId: 2 }) },
  hiring: { mode: BattleMode.Employ, against: "team" },
  drawShow: { mode: BattleMode.DrawShow, against: "team", more: () => ({ stageId: 70101 }) },
};

/** The server's record of a battle: a case, and whatever the seed makes of it. */
export function record(name: string, seed: number): ServerBattleInfo {
  const { mode, stages, against, more } = cases[name]!;
  const random = new Random(seed);
  const stageId = stages && Number(random.pick(Object.keys(tab[stages])));
  const people = (count: number) => Array.from({ length: count }, () => anybody(random));
  return {
    id: seed,
    seed,
    typeId: mode,
    stageId,
    ...(against === "match" ? { owner: people(3), target: people(3) } : { fighters: people(against ? 2 : 1) }),
    ...more?.(random),
  };
}

/** A stage of the main line, with what a player has by then or had at another stage. */
export function mainLine(stageId: number, at = stageId, seed = stageId): ServerBattleInfo {
  return { id: seed, seed, typeId: BattleMode.Mainline, stageId, fighters: [playerAt(at)] };
}
