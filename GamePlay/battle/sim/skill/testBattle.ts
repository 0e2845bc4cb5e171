import { fillTab } from "#content/tab";
import type { SkillBuff } from "#content/tables/skills/skillBuff";
import type { SkillHero } from "#content/tables/skills/skillHero";
import type { SkillObject } from "#content/tables/skills/skillObject";
import type { SkillPlayer } from "#content/tables/skills/skillPlayer";
import { tables } from "#content/tables.gen";
import { BattleConst } from "../BattleConst";
import { BattleLogic_Cannon } from "../BattleLogic_Cannon";
import { BattleAgentType, BattleAttr, BattleMode, BattleMotion, BattleMoveType } from "../enums";
import { BattleAgent, type BattleInfo } from "../types";

/** Rows by id, each with only what its test is about. */
export interface TestRows {
  skills?: { [id: number]: Partial<SkillHero> };
  buffs?: { [id: number]: Partial<SkillBuff> };
  totems?: { [id: number]: Partial<SkillObject> };
  playerSkills?: { [id: number]: Partial<SkillPlayer> };
  bullets?: { [id: number]: object };
}

function rows(of: { [id: number]: object } = {}, defaults: object) {
  return { rows: Object.fromEntries(Object.entries(of).map(([id, row]) => [id, { id: +id, ...defaults, ...row }])) };
}

/** A field without waves and line-ups, for tests that bring their own agents and rows. Nobody moves or attacks on it. */
export class TestBattle extends BattleLogic_Cannon {
  constructor(of: TestRows, info: Partial<BattleInfo> = {}) {
    super(BattleMode.Arena);
    fillTab({
      ...tables,
      bSetting: { rows: { ...tables.bSetting!.rows, POS_ZHUTA_3: [19, 37] } },
      skillHero: rows(of.skills, { type: 1, cond: [1], poss: [100, 0], cdL: [100000, 0], pk: [2], rt1: 0, tg1: 0 }),
      skillBuff: rows(of.buffs, { la: 1, kind: 1, time: [0, 0], str: 1 }),
      skillObject: rows(of.totems, { time: [10000, 0], int: 1000, rt1: 1, r1: 3, tg1: 6 }),
      skillPlayer: rows(of.playerSkills, { cd: [10000], cdPre: [0], auto: 1, pz: 1, rt1: 0, tg1: 0 }),
      bulletEffect: rows(of.bullets, {}),
    });
    BattleConst.Init();
    this.Init({ mode: BattleMode.Arena, seed: 1, fighters: [{}, {}], ...info });
  }

  override CannonFindAutoTarget(): undefined {}
  override CannonFindAutoTarget2(): undefined {}

  OnRoleDie(agent: BattleAgent): void {
    agent.motion = BattleMotion.Die;
    this.ClearBuffs(agent);
    this.heros.delete(agent.id);
    this.enemyHeros.delete(agent.id);
    this.pawns.delete(agent.id);
    this.agentsCamp[agent.camp]!.delete(agent.id);
    this.leaveCell(agent, agent.x | 0, agent.y | 0);
    if (agent.type === BattleAgentType.Hero)
      (agent.camp === 1 ? this.deadHeros : this.deadEnemyHeros).set(agent.id, agent);
  }

  Update(tick: number): boolean {
    this.tick = tick;
    this.UpdateBullet(tick);
    this.UpdateSkill(tick);
    return false;
  }

  /** Runs ticks up to, and with, the first that reaches this time. */
  runTo(time: number): this {
    while (this.tick < time) this.Update(this.tick + this.TickFrame);
    return this;
  }

  hero(camp: number, x: number, y: number, skills: number[] = []): BattleAgent {
    return this.add(BattleAgentType.Hero, camp, x, y, skills);
  }

  pawn(x: number, y: number, skills: number[] = []): BattleAgent {
    return this.add(BattleAgentType.Pawn, 2, x, y, skills);
  }

  /** 1000 hit points, attack 100, one attack a second, nothing else. */
  private add(type: BattleAgentType, camp: number, x: number, y: number, skills: number[]): BattleAgent {
    const agent = new BattleAgent();
    Object.assign(agent, { id: this.GenID(), type, camp, x, y, hp: 1000, maxhp: 1000, atkDur: 1000 });
    agent.moveType = BattleMoveType.Army;
    agent.hitPro = [0.5];
    agent.hitDur = [500];
    const { attr } = agent;
    attr[BattleAttr._hp_] = 1000;
    attr[BattleAttr._atk_] = attr[BattleAttr._final_atk_] = 100;
    attr[BattleAttr._atkSpeed_base_] = 100;
    attr[BattleAttr._final_critDamage_] = 2;
    for (const factor of [
      BattleAttr._final_atkDemageInc_,
      BattleAttr._final_atkDemageDec_,
      BattleAttr._final_skillDemageInc_,
      BattleAttr._final_skillDemageDec_,
    ])
      attr[factor] = 1;
    Object.assign(
      agent,
      this.initSkill(
        skills.map((id) => [id, 1]),
        agent,
      ),
    );
    this.agents.set(agent.id, agent);
    this.agentsCamp[camp]!.set(agent.id, agent);
    this.enterCell(agent, x | 0, y | 0);
    (type === BattleAgentType.Pawn ? this.pawns : camp === 1 ? this.heros : this.enemyHeros).set(agent.id, agent);
    return agent;
  }
}
