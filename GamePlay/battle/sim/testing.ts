// Two small sides on an empty field, for tests of single rules.
import { fillTab, type TableData } from "#content/tab";
import type { BattleAgent, BattleKiller } from "./BattleAgent";
import { BattleBullet } from "./BattleBullet";
import { BattleLogic_Cannon } from "./BattleLogic_Cannon";
import { BattleAttr, BattleMode, BattleMotion } from "./enums";
import type { BattleInfo } from "./types";

/** Nothing happens here but what a test does; who died and which skills were asked is kept. */
export class TestBattle extends BattleLogic_Cannon {
  readonly died: [agent: BattleAgent, killer: BattleKiller | undefined][] = [];
  readonly asked: [code: number, agent: number | undefined, ...args: unknown[]][] = [];
  /** Every bullet as it was fired: the records themselves are used again. */
  readonly fired: BattleBullet[] = [];
  /** How many combat draws were made. */
  draws = 0;

  Update(tick: number): boolean {
    this.tick = tick;
    this.UpdateBullet(tick);
    this.UpdateCannon(tick);
    this.fired.push(...this.addBullets.splice(0).map((bullet) => Object.assign(new BattleBullet(bullet.id), bullet)));
    return false;
  }

  /** Runs ticks of 34 ms up to and including the one at `to`. */
  run(to: number): void {
    while (this.tick < to) this.Update(this.tick + this.TickFrame);
  }

  OnRoleDie(agent: BattleAgent, killer?: BattleKiller): void {
    this.died.push([agent, killer]);
    agent.motion = BattleMotion.Die;
    this.agentsCamp[agent.camp]!.delete(agent.id);
    this.leaveCell(agent, agent.x | 0, agent.y | 0);
  }

  CannonFindAutoTarget(): BattleAgent | undefined {
    return this.agentsCamp[2].values().next().value;
  }

  override invokeSkill(...args: Parameters<BattleLogic_Cannon["invokeSkill"]>): boolean {
    const [code, agent, ...rest] = args;
    this.asked.push([code, agent && !agent.isPlayer ? agent.id : undefined, ...rest]);
    return super.invokeSkill(...args);
  }

  override randomN(n: number): number {
    this.draws++;
    return super.randomN(n);
  }
}

const hero = {
  id: 1,
  name: "",
  type: 1,
  lb1: 1,
  lb2: 1,
  qu: 1,
  art: 1,
  aa: 5,
  as: 100,
  sM: 100,
  aE: [],
  dE: [],
  hE: [],
};
const pawn = { name: "", atk: 10, hp: 100, def: 0, cza: 1, cah: 10, as: 100, sM: 100, heroA: 1, aa: 1, type: 1, fT: 1 };

const rows: { [table: string]: TableData["rows"] } = {
  bSetting: {
    REBOUND_AREA: [10, 10, 30, 50],
    REBOUND_AREABOSS: [12, 11, 28, 40],
    POS_ZHUTA_1: [19, 32],
    POS_ZHUTA_3: [19, 32],
  },
  stage: { 1: {} },
  heroStage: {},
  heroStar: { 1: { ac: 0 } },
  heroNpc: {},
  skillBase: {},
  skillBuff: {},
  skillPlayer: {},
  role_fc: { missing: { fc: [0, 0, 0, 20] } },
  heroArt: { 1: { art: "", df: 10, aT: 2, fs: 10, fe: [1] } },
  heroBase: {
    1: { ...hero, atk: 100, def: 0, hp: 1000, aG: 0, dG: 0, hG: 0 },
    9: { ...hero, id: 9, type: 2, atk: 100, def: 0, hp: 1000, aG: 0, dG: 0, hG: 0 },
  },
  pawn: { 1: pawn },
  bulletEffect: { 1: { type: 1 } },
};

export interface TestTables {
  [table: string]: TableData["rows"];
}

/** The small tables above, and more rows. */
export function fillSmallTab(tables: TestTables = {}): void {
  const all: Record<string, TableData> = {};
  for (const name of new Set([...Object.keys(rows), ...Object.keys(tables)]))
    all[name] = { rows: { ...structuredClone(rows[name]), ...tables[name] } };
  fillTab(all);
}

/** A started battle; `tables` adds rows to those above. */
export function testBattle(tables: TestTables = {}, info: Partial<BattleInfo> = {}): TestBattle {
  fillSmallTab(tables);
  const mode = info.mode ?? BattleMode.Mainline;
  const logic = new TestBattle(mode);
  logic.Init({ mode, stageID: 1, seed: 1, fighters: [{}], ...info });
  return logic;
}

type Attributes = { [Key in keyof typeof BattleAttr]?: number };

/** A hero with 100 attack and 1000 hit points, and what the test gives it. */
export function addHero(
  logic: TestBattle,
  camp: number,
  x: number,
  y: number,
  { attr = {}, ...rest }: { attr?: Attributes } & Partial<Omit<BattleAgent, "attr">> = {},
): BattleAgent {
  return change(logic.CreateHero(camp, 1, 0, x, y), attr, rest);
}

/** A pawn with 10 attack and 100 hit points. */
export function addPawn(
  logic: TestBattle,
  x: number,
  y: number,
  { attr = {}, ...rest }: { attr?: Attributes } & Partial<Omit<BattleAgent, "attr">> = {},
): BattleAgent {
  return change(logic.CreatePawnAlpha(1, 0, 0, x, y), attr, rest);
}

function change(agent: BattleAgent, attr: Attributes, rest: object): BattleAgent {
  for (const key in attr) agent.attr[BattleAttr[key as keyof typeof BattleAttr]] = attr[key as keyof Attributes]!;
  return Object.assign(agent, rest);
}
