// What fighters do: bars, motions, deaths, and who has vanished.
import { GOLD } from "#content/items";
import type { Pawn } from "#content/tables/stages/pawn";
import { BattleConst } from "../../sim/BattleConst";
import { BattleAgentType, BattleDieKind, BattleEvent, BattleMotion, BattleMoveType } from "../../sim/enums";
import type { BattleRender_Main } from "../BattleRender_Main";
import { inCells } from "../measures";
import { playEffect } from "../nodes/BattleEffectSFAnimation";
import type { BattleSFAnimation } from "../nodes/BattleSFAnimation";
import { burstTreasure } from "./treasure";

/**
 * An absent or an empty map counts as 0, so callers can pass an agent's shields and armours as
 * they come.
 */
const sum = (amounts: ReadonlyMap<number, number> | undefined) => {
  let all = 0;
  if (amounts?.size) for (const amount of amounts.values()) all += amount;
  return all;
};

/** Bars of all whose hit points changed. Who is hit through no shield shows it. */
export function showBars({ logic, renderAgents, show_hud_map }: BattleRender_Main): void {
  // Only ids in this set are visited, and one without a role is passed over.
  for (const id of logic.AgentHPSet) {
    const role = renderAgents.get(id);
    if (!role) continue;
    const { agent } = role;
    const { camp, shields, armors } = agent;
    const hp = Math.max(agent.hp, 0);
    // Keeps the division below from becoming 0 / 0 when maxhp is 0.
    const most = agent.maxhp || 1;
    if (shields?.size || armors?.size) {
      const armor = hp + sum(armors);
      const all = armor + sum(shields);
      // The shares pile up, each one holding those before it. With 300 hit points of 1000, 200
      // armour and 800 shield, all is 1300 and exceeds maxhp, so the bar stands for 1300 and the
      // shares are 0.231, 0.385 and 1. Without the shield the bar stands for 1000, and they are
      // 0.3, 0.5 and 0.5.
      const whole = Math.max(all, most);
      role.ShowHP(camp, hp / whole, armor / whole, all / whole);
    } else {
      role.ShowHP(camp, hp / most, 0, 0);
      role.Hit(camp === BattleConst.Camp_Enemy);
    }
    show_hud_map.set(id, role.hud!);
  }
}

/** True when somebody has left. */
export function updateMotions(render: BattleRender_Main, lerp: number): boolean {
  let left = false;
  for (const role of render.renderAgents.values()) {
    if (!role.visible) {
      // This deletes the present entry of the map being walked, which a Map iterator allows. The
      // continue keeps the destroyed role from being used further down.
      remove(render, role.agent.id, role);
      left = true;
      continue;
    }
    const { agent } = role;
    // takeMotion copies the motion to the role, so a motion starts once and then runs on until the
    // agent's motion changes or forceMotion asks for it again.
    if (agent.motion !== role.motion || agent.forceMotion) takeMotion(render, role);
    else if (agent.dir !== role.dir) role.SetDirection(agent.dir);
    // The dead play their fall to its end, whatever held them.
    if (role.motion !== BattleMotion.Die) {
      role.pause = agent.frozen > 0;
      // The bar of a frozen figure still moves on, by the seconds that have passed: a lerp of 0.5
      // with a TickFrame of 100 gives 0.05.
      if (role.pause) role.UpdateHp((lerp * render.logic.TickFrame) / 1000);
    }
  }
  return left;
}

/** Who was hit hard flies back a bit. */
export function throwBack({ logic, renderAgents, visible }: BattleRender_Main): void {
  const { beatBacks, TickFrame } = logic;
  if (visible) for (const { id } of beatBacks) renderAgents.get(id)?.BeatBack(TickFrame);
  // Emptied while hidden too, otherwise old blows would all be played once the battle is shown.
  beatBacks.length = 0;
}

/** A hero's platform stays away while a skill moves the hero. */
export function showPlatforms({ logic, renderAgents }: BattleRender_Main): void {
  const { bunkerStages } = logic;
  if (!bunkerStages.size) return;
  for (const [id, shown] of bunkerStages) {
    const role = renderAgents.get(id);
    if (role) role.effectsVisible = shown === 1;
  }
  bunkerStages.clear();
}

export function remove(render: BattleRender_Main, id: number, role: BattleSFAnimation): void {
  // The place has to be read before destroy.
  if (role.isAssist) render.callback?.(BattleEvent.ASSD, role.toWorld());
  role.destroy();
  render.renderAgents.delete(id);
  render.show_hud_map.delete(id);
}

const casts = new Set([BattleMotion.Skill, BattleMotion.Skill2, BattleMotion.Skill3]);

function takeMotion(render: BattleRender_Main, role: BattleSFAnimation): void {
  const { agent } = role;
  const { motion, repeatMotion } = agent;
  // Both orders hold for one time and are cleared on the agent itself. If forceMotion stayed set,
  // updateMotions would start the motion anew on each call.
  agent.forceMotion = false;
  agent.repeatMotion = undefined;
  role.motion = motion;
  const attacks = motion === BattleMotion.Attack;
  // Fits the picture to the length of the attack: an atkMotionDur of 600 with an atkDur of 300
  // plays at speed 2. Other motions, and those with an atkDur of 0, play at 1.
  role.SetPlaySpeed((attacks || casts.has(motion)) && agent.atkDur > 0 ? role.atkMotionDur / agent.atkDur : 1);
  if (attacks) render.playSound(`${agent.artD.art}_attack`);
  if (motion === BattleMotion.Die) {
    // updateMotions leaves pause alone once the motion is Die, so a frozen fighter has to be
    // released here or it would stay stuck before its fall.
    role.pause = false;
    role.SetMotionAndDirction(motion, agent.dir);
    die(render, role);
  } else if (role.dir !== agent.dir) role.SetMotionAndDirction(motion, agent.dir, repeatMotion);
  else role.SetMotion(motion, repeatMotion, false);
}

function die(render: BattleRender_Main, role: BattleSFAnimation): void {
  const { killer, x, y } = role.agent;
  // A killer need not have a place; without one, only the spot of the fallen is passed on.
  const place = killer && "x" in killer ? { x, y, killerX: killer.x, killerY: killer.y } : { x, y };
  // Goes before Die, because for a boss it sets the dieDisappearTime of the role.
  if (render.visible) celebrate(render, role);
  role.Die(() => dropLoot(render, role), kindOfDeath(render, role), place);
}

/**
 * The first match wins: a pawn with coinE disappears, then the killer's own DieKind counts, then a
 * hidden look, and only then chance. While the battle is not visible, just the hidden look and the
 * common death remain.
 */
function kindOfDeath(
  { visible, dieFlyPro }: BattleRender_Main,
  { agent, buffLooks }: BattleSFAnimation,
): BattleDieKind {
  const { killer, type, boss, D } = agent;
  if (visible && (D as Pawn).coinE) return BattleDieKind.DieDisappear;
  if (visible && killer && "DieKind" in killer) return killer.DieKind;
  if (buffLooks.isHide) return BattleDieKind.DieDisappear;
  const canFly = visible && killer && type === BattleAgentType.Pawn && !boss;
  return canFly && Math.random() < dieFlyPro ? BattleDieKind.DieFly : BattleDieKind.DieCommon;
}

/** Percent, and the seconds that he lies there. */
const BOSS_BURST = 280;
const BOSS_LIES = 1.6;
/** Some burst into what they carried, and the whole street feels a boss fall. */
function celebrate(render: BattleRender_Main, role: BattleSFAnimation): void {
  const { agent, h2 } = role;
  const { x, y, boss, D, moveType } = agent;
  const { hit_node } = render.scene;
  const { coinE } = D as Pawn;
  if (coinE) playEffect(hit_node, coinE[0], x, y + h2, inCells(coinE[1]));
  if (moveType === BattleMoveType.Atm) burstTreasure(render, role);
  render.playSound(boss ? "boss_falls" : "somebody_falls");
  if (!boss) return;
  playEffect(hit_node, "burst", x, y + h2, inCells(BOSS_BURST));
  playEffect(hit_node, "smoke", x, y, inCells(BOSS_BURST));
  role.dieDisappearTime = BOSS_LIES;
  render.Shake();
}

function dropLoot(render: BattleRender_Main, role: BattleSFAnimation): void {
  const { loot, D } = role.agent;
  for (const entry of loot ?? [])
    if (entry[0] === GOLD) {
      // Without a coin entry the gold falls as one piece, and spread stays undefined; Coins uses
      // it only for more than one.
      const [pieces, spread] = (D as Pawn).coin ?? [1];
      render.CoinAppear(role, entry[1], pieces, spread);
    } else render.BoxAppear(role, entry);
}
