/*
 * Puts a skill's owner beside each target just before the hit, leaves the blow to the shared
 * damage action, and brings the owner home after the last strike or when a cast has no targets.
 * The state lies on the skill: originalPosx is set while the owner is away, and maxDfId is the
 * index of the strike that ends the series. A kill can raise maxDfId and queue one more strike.
 */
import { directionTo } from "../../directions";
import type { BattleAgent } from "../../types";
import type { BattleLogic_Skill } from "../BattleLogic_Skill";
import { addCastHeroSkill, removeCasts } from "../castQueue";
import type { BattleSkill } from "../types";
import type { SkillAction } from "./action";
import { damage } from "./damage";

type DashRow = [buff: number, chain: number, interval: number, offsets?: [dx: number, dy: number][]];
const rowOf = (skill: BattleSkill) => skill.D.dkEx1 as DashRow;

const frame0 = [0];
const framesOf = (skill: BattleSkill) => skill.D.dF ?? frame0;

/** The owner jumps from target to target, strikes each, and returns home after the last strike. */
export const dash: SkillAction = {
  act: damage.act,

  init(skill) {
    skill.targetX = skill.owner.x;
    skill.targetY = skill.owner.y;
  },

  setUp(logic, { skill, targets, dfId }) {
    // Once the owner is away, later strikes leave maxDfId alone, so those added by kills still
    // count.
    if (!targets.length || skill.originalPosx !== undefined) return;
    if (dfId === 0) logic.CreateBuff(skill.owner, skill.owner, rowOf(skill)[0], 1, undefined, skill.lv);
    skill.maxDfId ??= framesOf(skill).length - 1;
  },

  fail(logic, { skill }) {
    removeCasts(logic, skill);
    if (rowOf(skill)[3] && skill.originalPosx !== undefined) goHome(logic, skill);
  },

  beforeHit(logic, { skill, dfId }, target) {
    const offsets = rowOf(skill)[3];
    if (target.hp <= 0 || !offsets) return;
    const { owner } = skill;
    if (skill.originalPosx === undefined) {
      skill.originalPosx = skill.targetX;
      skill.originalPosy = skill.targetY;
      skill.originalDir = owner.dir;
      showBunker(logic, owner, 0);
    }
    const turn = dfId % offsets.length;
    // With several offsets the first serves strike 0 alone: of three, strikes 0 to 4 take 0, 1, 2,
    // 2, 1.
    const [dx, dy] = offsets[dfId === 0 ? 0 : turn === 0 ? offsets.length - 1 : turn]!;
    place(logic, owner, target.x + dx, target.y + dy);
    owner.dir = directionTo(owner.x, owner.y, target.x, target.y);
    owner.forceMoveTick = 0;
  },

  afterHit(logic, cast, target, killed, last) {
    const { skill, dfId } = cast;
    const [buffId, chain, interval, offsets] = rowOf(skill);
    if (killed && chain && interval) {
      const strike = (skill.maxDfId = (skill.maxDfId ?? 0) + 1);
      const frames = framesOf(skill);
      const end = frames.length - 1;
      let wait = frames[end]! - frames[Math.min(dfId, end)]!;
      if (strike > frames.length && dfId > frames.length) wait -= (dfId - frames.length) * interval;
      // With frames 0, 200, 400 and interval 300, a kill by strike 1 adds strike 3, due 200 + 300
      // = 500 later.
      const attackTick = logic.tick + wait + interval * (strike - frames.length + 1);
      const next = addCastHeroSkill(logic, skill, target, attackTick, cast.param, cast.param2, strike);
      const until = next.calculTime + logic.TickFrame;
      const buff = skill.owner.buffs?.get(buffId);
      if (buff?.et) buff.et = until;
      skill.owner.forceMoveTick = until;
    }
    // Must follow the kill above: a last strike that kills has raised maxDfId by now, so the owner
    // stays out for the added one.
    if (last && offsets && dfId === skill.maxDfId) goHome(logic, skill);
  },
};

function goHome(logic: BattleLogic_Skill, skill: BattleSkill): void {
  const { owner } = skill;
  place(logic, owner, skill.originalPosx ?? skill.targetX, skill.originalPosy ?? skill.targetY);
  owner.dir = skill.originalDir ?? 1;
  owner.forceMoveTick = logic.tick + logic.TickFrame;
  // Left set, originalPosx would make the next setUp return early, without the buff and a new
  // maxDfId.
  skill.maxDfId = skill.originalPosx = skill.originalPosy = skill.originalDir = undefined;
  showBunker(logic, owner, 1);
}

/** The dead are in no cell, but come back where they were put. */
export function place(logic: BattleLogic_Skill, agent: BattleAgent, x: number, y: number): void {
  // The old cell has to be read before the position is overwritten, since ChangeCell needs both.
  const fromX = agent.x | 0;
  const fromY = agent.y | 0;
  agent.x = x;
  agent.y = y;
  if (agent.hp > 0 && (fromX !== (x | 0) || fromY !== (y | 0))) logic.ChangeCell(agent, fromX, fromY, x | 0, y | 0);
}

function showBunker(logic: BattleLogic_Skill, agent: BattleAgent, show: 0 | 1): void {
  if (logic.replayShow) logic.bunkerStages.set(agent.id, show);
}
