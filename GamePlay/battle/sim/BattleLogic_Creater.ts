import type { HeroBase } from "#content/tables/heroes/heroBase";
import type { SkillAttr } from "#content/tables/skills/skillAttr";
import type { StageRow } from "#content/tables/stages/stage";
import type { BattleAgent } from "./BattleAgent";
import { BattleConst } from "./BattleConst";
import { BattleLogic_Main } from "./BattleLogic_Main";
import { BattleRandom } from "./BattleRandom";
import { createBuilding } from "./creation/building";
import { createHero, createMainGun, createOffGrid, type HeroTable } from "./creation/hero";
import { LineUpCounts } from "./creation/lineUpCounts";
import { copyPawn, createPawn } from "./creation/pawn";
import { type StagePatches, stagePatches } from "./creation/stagePatches";
import {
  type AttrRatios,
  cloneAgent,
  copySummon,
  createSummon,
  type Summoner,
  type SummonKind,
} from "./creation/summon";
import { AttrLength, BattleAttr } from "./enums";
import type { AgentSkills } from "./skill/skillTab";
import type { BattleSkill } from "./skill/types";
import type { BattleInfo, FighterCannonInfo, FighterHeroInfo, SkillEntry } from "./types";

/**
 * Makes every agent and files it where the battle looks for it. The caller shows it (addPawns, addHeros, ...) and
 * adds heroes to heros or enemyHeros. Levels count from 0.
 */
export abstract class BattleLogic_Creater extends BattleLogic_Main {
  stageLevel = 0;
  /** Draws attack ranges and the places of summons, so that combat draws do not depend on them. */
  createrRandom = new BattleRandom();
  patches: StagePatches = stagePatches({});
  /** Main guns' offsets from where their bunker's gun usually stands. */
  readonly shieldOffset: [none: undefined, self: [dx: number, dy: number], enemy: [dx: number, dy: number]] = [
    undefined,
    [0, 0],
    [0, 0],
  ];
  /** Set when an agent comes onto the field: the renderer then sorts anew. */
  agentsDirty = true;
  PVE = false;
  PVP = false;
  private lineUps = new LineUpCounts();
  /** By camp: attributes that stand for a side where nobody in particular acts. */
  readonly totalAttr: [none: undefined, self: Float64Array, enemy: Float64Array] = [
    undefined,
    new Float64Array(AttrLength),
    new Float64Array(AttrLength),
  ];

  abstract initSkill(entries: Iterable<SkillEntry>, agent: BattleAgent): AgentSkills;
  abstract cloneSkill(skills: Map<number, BattleSkill>, clone: BattleAgent, excluded: ReadonlySet<number>): AgentSkills;

  override Init(info: BattleInfo): void {
    super.Init(info);
    this.patches = stagePatches({});
    this.lineUps = new LineUpCounts(info.fighters);
    this.createrRandom = new BattleRandom(info.seed);
    this.PVE = BattleConst.PVE.has(this.mode);
    this.PVP = BattleConst.PVP.has(this.mode);
  }

  override Clear(): void {
    this.agents.clear();
    super.Clear();
    this.totalAttr[1] = new Float64Array(AttrLength);
    this.totalAttr[2] = new Float64Array(AttrLength);
  }

  crandom(): number {
    return this.createrRandom.random();
  }

  crandomN(n: number): number {
    return this.createrRandom.randomN(n);
  }

  /** How often an attribute skill counts for a hero, by the line-ups at the start. */
  countSkillAttrFunc(row: SkillAttr, camp: number, heroRow: HeroBase, entry: SkillEntry): number {
    return this.lineUps.timesOf(row, camp, heroRow, entry[4]);
  }

  /** The average of a side's heroes, each value cut to a whole number. */
  getTotalAttr(camp: number): Float64Array {
    const heros = camp === 1 ? this.heros : this.enemyHeros;
    const total = new Float64Array(AttrLength);
    for (const { attr } of heros.values()) for (let i = 1; i < AttrLength; i++) total[i]! += attr[i]!;
    for (let i = 1; i < AttrLength; i++) total[i] = Math.floor(total[i]! / (heros.size || 1));
    total[BattleAttr._hp_] ||= 1;
    total[BattleAttr._final_atk_] ||= 1;
    return total;
  }

  /** Takes a new pawn, summon or clone among the pawns. */
  AddPawn(pawn: BattleAgent): void {
    this.pawns.set(pawn.id, pawn);
  }

  /** Takes over what the stage adds to its pawns and buildings. */
  InitPatch(stage: StageRow): void {
    this.patches = stagePatches(stage);
  }

  CreatePawnAlpha(pawnId: number, level: number, addDef: number, x: number, y: number): BattleAgent {
    return createPawn(this, pawnId, level, addDef, x, y);
  }

  /** One more pawn like the first of its spawn entry. */
  CreatePawn(x: number, y: number, template: BattleAgent): BattleAgent {
    return copyPawn(this, x, y, template);
  }

  CreateHero(
    camp: number,
    heroId: number,
    level: number,
    x: number,
    y: number,
    isAssist = false,
    info?: FighterHeroInfo,
    table: HeroTable = 0,
  ): BattleAgent {
    return createHero(this, camp, heroId, level, x, y, isAssist, info, table);
  }

  CreateHeroCannon(
    camp: number,
    heroId: number,
    level: number,
    x: number,
    y: number,
    info: FighterCannonInfo,
    table: HeroTable = 0,
  ): BattleAgent {
    return createMainGun(this, camp, heroId, level, x, y, info, table);
  }

  CreateBuildingAlpha(camp: number, level: number, addDef: number, pawnId: number, x: number, y: number): BattleAgent {
    return createBuilding(this, camp, level, addDef, pawnId, x, y);
  }

  /** A role that stands beside the field. */
  CreateOther(camp: number, npcId: number, level: number, x: number, y: number): BattleAgent {
    return createOffGrid(this, camp, npcId, level, x, y);
  }

  createSummonAlpha(
    camp: number,
    id: number,
    ratios: AttrRatios,
    x: number,
    y: number,
    summoner: Summoner,
    kind: SummonKind,
  ): BattleAgent {
    return createSummon(this, camp, id, ratios, x, y, summoner, kind);
  }

  /** One more of the units that a summon brings. */
  createSummon(x: number, y: number, template: BattleAgent): BattleAgent {
    return copySummon(this, x, y, template);
  }

  createCloneAgent(
    x: number,
    y: number,
    source: BattleAgent,
    ratios: AttrRatios,
    excludedSkills: readonly number[] = [],
    showBunker = false,
  ): BattleAgent {
    return cloneAgent(this, x, y, source, ratios, excludedSkills, showBunker);
  }
}
