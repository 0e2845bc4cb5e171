import { tab } from "#content/tab";
import { BattleConst } from "../sim/constants";
import { BattleMode } from "../sim/enums";
import type { BattleFrames, BattleInfo, ServerBattleInfo as Match } from "../sim/types";
import { countBattleInfo } from "./camps";
import { generateNpcHeroInfo } from "./npcSide";
import type { ServerBattleInfo, ServerFighterInfo } from "./server";
import { generateHeroInfo, type Side } from "./sides";

/** What modes change in the record of a battle. */
interface ModeRules {
  /** The row of fbjm. */
  rules?: number | ((stageID: number) => number);
  /** Modes without stages use the first one's ground. */
  ground?: number;
  /** Before the record is made. */
  before?: (server: ServerBattleInfo) => void;
  after?: (info: BattleInfo, server: ServerBattleInfo) => void;
}

const street = 70101;
const team: ModeRules = { ground: street };

/** Every round takes the next line-ups of the same record. */
const nextRound = (server: ServerBattleInfo) => {
  server.battleRound = (server.battleRound ?? 0) + 1;
  server.ownerIndex ??= 0;
  server.targetIndex ??= 0;
};
const trial: ModeRules = {
  after(info, server) {
    info.jssyId = server.jssyId;
    info.time = tab.jssy[server.jssyId!]!.sj;
  },
};
const bossRules: { [type: number]: number } = { 2: 601, 3: 602 };

const modes: { [mode: number]: ModeRules } = {
  [BattleMode.Mainline]: { after: (info) => void (info.cycleId = getStageTypeById(info.stageID!).cycleId) },
  [BattleMode.Arena]: { ...team, rules: 4 },
  [BattleMode.Tower]: { rules: 2, after: (info) => void Object.assign(info, getStageTypeById(info.stageID!)) },
  [BattleMode.DungeonCoin]: { rules: 1 },
  [BattleMode.DungeonKpi]: { rules: 101 },
  [BattleMode.ArenaPeak]: { ...team, rules: 4 },
  [BattleMode.PkPreview]: { ...team, rules: 11 },
  [BattleMode.Rogue]: { rules: 5 },
  [BattleMode.MBoss]: { rules: (stageID) => bossRules[tab.mainBossStage[stageID]!.type] ?? 6 },
  [BattleMode.UBoss]: { rules: 3 },
  [BattleMode.UGvg]: { ...team, rules: 7 },
  [BattleMode.JWDuel]: { ...team, rules: 8, before: nextRound },
  [BattleMode.JWKOF]: { ...team, rules: 801, before: nextRound },
  [BattleMode.CustomCenter]: trial,
  [BattleMode.CustomDiagonal]: trial,
  [BattleMode.Employ]: { ...team, rules: 12 },
  [BattleMode.DrawShow]: { rules: 13 },
  [BattleMode.Tishen]: { rules: 101, ground: 160101 },
};

/** Makes the record of a battle from the server's and hands it to the host that runs it. */
export function enterBattle<Result>(
  server: ServerBattleInfo,
  mode: BattleMode,
  host: { BattleBegin(info: BattleInfo): Result },
  frames?: Partial<BattleFrames>,
): Result {
  const rules = modes[mode];
  if (!rules) throw new Error(`no battle can be made for mode ${mode}`);
  rules.before?.(server);
  const info = getBattleInfo(server, frames);
  info.stageID = rules.ground ?? info.stageID;
  rules.after?.(info, server);
  return host.BattleBegin(info);
}

/** What all modes have in common. */
export function getBattleInfo(server: ServerBattleInfo, frames?: Partial<BattleFrames>): BattleInfo {
  const mode: BattleMode = server.typeId;
  const info: BattleInfo = {
    id: server.id,
    seed: server.seed,
    mode,
    stageID: server.stageId,
    fighters: [],
    addSkills: [[], []],
    campAddCount: 3,
    morale: server.Morale || 1,
    serverInfo: server as Match,
    frames,
  };
  const rules = modes[mode]?.rules;
  const fbjmId = typeof rules === "function" ? rules(info.stageID!) : rules;
  if (fbjmId) {
    const row = tab.fbjm[fbjmId]!;
    Object.assign(info, { fbjmId, campAddCount: row.ca, time: row.sc * 1000, mrzd: row.mrzd === 1 && row.djzd === 0 });
  }
  const counts = countBattleInfo(server);
  for (const side of [0, 1] as const) {
    const made = getFighterInfo(info, server, counts, side);
    if (!made) continue;
    info.fighters.push(made.fighter);
    info.addSkills![side]!.push(...made.campSkills[0]);
    info.addSkills![1 - side]!.push(...made.campSkills[1]);
  }
  return info;
}

/** One side of a battle; battles against waves have no second. */
function getFighterInfo(
  info: BattleInfo,
  server: ServerBattleInfo,
  counts: [number[], number[]],
  side: 0 | 1,
): Side | undefined {
  const lineUps = side === 0 ? server.owner : server.target;
  const index = (side === 0 ? server.ownerIndex : server.targetIndex) ?? 0;
  const source: ServerFighterInfo | undefined = lineUps?.[index] ?? server.fighters?.[side];
  const { mode, stageID, campAddCount = 3 } = info;
  if (side === 0 || BattleConst.PVP.has(mode) || mode === BattleMode.Rogue)
    return generateHeroInfo(source ?? { hero: {} }, counts[side], { mode, stageID, campAddCount });
  if (mode === BattleMode.MBoss)
    return generateNpcHeroInfo(source, tab.mainBossStage[stageID!], server.degree ?? 0, counts[1], campAddCount);
  // The union's boss comes with the battle.
  if (mode === BattleMode.UBoss) return generateNpcHeroInfo(source, undefined, 0, counts[1], campAddCount);
  return undefined;
}

/** The table of a stage and the set of waves that it uses; stages go through their sets again and again. */
export function getStageTypeById(stageId: number): { stageName: string; cycleId?: number } {
  const row = Object.values(tab.cycleConfig).find((r) => r!.cStart <= stageId && stageId <= r!.cEnd);
  if (!row) return { stageName: "stage" };
  const [first, last] = row.cycle;
  return { stageName: row.name, cycleId: first + ((stageId - row.cStart) % (last - first + 1)) };
}
