// A figure for everybody who comes.

import type { Pawn } from "#content/tables/stages/pawn";
import type { Node } from "#engine/Node";
import { tween } from "#engine/tween";
import type { BattleAgent } from "../../sim/BattleAgent";
import { BattleConst } from "../../sim/BattleConst";
import { BattleDirection, BattleEvent, BattleMode, BattleMotion, BattleMoveType } from "../../sim/enums";
import type { BattleRender_Main } from "../BattleRender_Main";
import { feetOf } from "../bullets/places";
import { inCells } from "../measures";
import { keepEffect, playEffect } from "../nodes/BattleEffectSFAnimation";
import { BattleSFAnimation, type RoleKind } from "../nodes/BattleSFAnimation";
import type { BattleSortingNode } from "../nodes/BattleSortingNode";
import { welcomeTreasure } from "./treasure";
import { remove } from "./update";

/**
 * Tables give sizes in percent: 150 becomes 1.5, and a missing value counts as 100.
 */
const percent = (p: number | undefined) => 0.01 * (p ?? 100);
/** The platform of somebody who stands alone: units below the feet, and its size by the size of who stands there. */
const PLATFORM_Y = -8;
const PLATFORM = 1.1;
const BOSS_PLATFORM = 1.7;
/** Percent. */
const BOSS_SMOKE = 300;
/** A boss jumps onto the street: from so many units above it, in seconds. */
const [JUMP, JUMP_TIME] = [900, 0.35];

/**
 * The common way for pawns, heroes and buildings, which differ in layer, kind, size and direction.
 * The figure is entered under the agent's id and would silently displace an older one there, so
 * that one has to be removed first.
 */
function figure(
  render: BattleRender_Main,
  layer: Node,
  agent: BattleAgent,
  kind: RoleKind,
  size: number,
  direction: BattleDirection,
): BattleSFAnimation {
  const { id, artD } = agent;
  const role = BattleSFAnimation.Create(artD.art, id, kind, agent.isAssist);
  role.agent = agent;
  role.setPositionXY(agent.x, agent.y);
  role.scale = inCells();
  // With an sc of 120 and a size of 1.5 this is 1.8. The shadow has its own percentage but shares
  // the size.
  role.modelBaseScale = percent(artD.sc) * size;
  role.shadowBaseScale = percent(artD.sd) * size;
  role.SetRoleScale(role.modelBaseScale, role.shadowBaseScale);
  role.SetMotionAndDirction(BattleMotion.Idle, direction);
  layer.add(role);
  render.renderAgents.set(id, role);
  return role;
}

export function CreatePawnRender(render: BattleRender_Main, agent: BattleAgent): BattleSFAnimation {
  // The pawn's own percentage comes on top of the one of its art: 200 here and 50 there give 1.
  const size = percent((agent.D as Pawn).sc);
  return figure(render, render.scene.role_node, agent, agent.boss ? 3 : 1, size, BattleDirection.Down);
}

export function CreateHeroRender(render: BattleRender_Main, agent: BattleAgent): BattleSFAnimation {
  return figure(render, heroLayer(render, agent), agent, 2, 1, BattleDirection.Up);
}

export function CreateBuildingRender(render: BattleRender_Main, agent: BattleAgent): BattleSFAnimation {
  return figure(render, render.scene.role_node, agent, 1, 1, BattleDirection.Down);
}

/** On bunkers heroes stand behind and in front of the gun, which came before them. */
function heroLayer({ mode, scene, cannon, cannon2 }: BattleRender_Main, hero: BattleAgent): BattleSortingNode {
  // In the other modes the gun plays no part in the order, only whether the hero is a boss.
  if (mode !== BattleMode.Mainline && mode !== BattleMode.Arena)
    return hero.boss ? scene.role_node : scene.role_up_node;
  if (hero.cannon) return scene.role_bunker_node;
  // In the arena each camp is compared with its own gun.
  const gun = mode === BattleMode.Arena && hero.camp === BattleConst.Camp_Enemy ? cannon2 : cannon;
  // Chosen once, when the figure is made. A hero level with the gun, or one who comes while there
  // is none, goes to role_up_2_node.
  return gun && hero.y > gun.agent.y ? scene.role_up_node : scene.role_up_2_node;
}

/** Everybody who came since the last look. */
export function welcome(render: BattleRender_Main): void {
  const { logic } = render;
  // Passes over empty places and pawns whose x is missing or 0; they leave the list below all the
  // same.
  for (const pawn of logic.addPawns) if (pawn?.x) welcomePawn(render, pawn);
  for (const hero of logic.addHeros) welcomeHero(render, hero);
  for (const building of logic.addBuildings) CreateBuildingRender(render, building);
  // Emptied in place, since the logic owns these arrays; anybody left in them would get a second
  // figure at the next look.
  logic.addPawns.length = logic.addHeros.length = logic.addBuildings.length = 0;
}

function welcomePawn(render: BattleRender_Main, pawn: BattleAgent): void {
  // Through the render, not the function above, so that a render class can supply its own figure.
  const role = render.CreatePawnRender(pawn);
  if (pawn.boss) {
    render.callback?.(BattleEvent.BOSS, pawn);
    render.playSound("stage_boss_comming");
    jumpIn(render, role);
    const mainline = render.mode === BattleMode.Mainline;
    if (mainline) render.camera.DoCameraMove();
    if (mainline || render.mode === BattleMode.Tower) standOn(role, "bossBunker", BOSS_PLATFORM);
    // A boss shows from the start how much there is to do.
    role.ShowHP(pawn.camp, 1, 0, 0);
    // Needs ShowHP before it, because the bar is taken here as already made.
    render.show_hud_map.set(pawn.id, role.hud!);
  }
  if (pawn.moveType === BattleMoveType.Atm) welcomeTreasure(render, role);
}

/** The street shakes under him. */
function jumpIn(render: BattleRender_Main, role: BattleSFAnimation): void {
  // Only the inner node is lifted. The figure itself keeps its place on the street, so it can be
  // moved as usual during the fall.
  role.role.y = JUMP;
  tween(role.role)
    .to(JUMP_TIME, { y: 0 }, "quadIn")
    .call(() => {
      // Runs on landing and reads the position only then, so the smoke rises where the boss has
      // got to.
      render.Shake();
      playEffect(render.scene.eff_up_node, "chuxian", role.x, feetOf(role), inCells(BOSS_SMOKE));
    })
    .start();
}

function welcomeHero(render: BattleRender_Main, hero: BattleAgent): void {
  // Who comes back to life gets up from where he lay.
  const fallen = render.renderAgents.get(hero.id);
  // Before the new figure is made, as both go by the same id in renderAgents.
  if (fallen) remove(render, hero.id, fallen);
  const role = CreateHeroRender(render, hero);
  // Remembered for heroLayer, which compares the heroes after it with this figure.
  if (hero.cannon) {
    if (hero.camp === BattleConst.Camp_Self) render.cannon = role;
    else render.cannon2 = role;
  }
  if (hero.showBunker) standOn(role, hero.showBunker, PLATFORM);
  // An assist goes on even when hidden: its event is sent from the end of the effect, and without
  // the effect nobody would hear of it.
  if (!hero.isAssist && !render.visible) return;
  const onEnd = hero.isAssist ? () => render.callback?.(BattleEvent.ASS) : undefined;
  playEffect(render.scene.eff_up_node, hero.artD.cx ?? "chuxian", hero.x, hero.y, inCells(), onEnd);
}

/** A platform with its shadow under somebody's feet. */
function standOn(role: BattleSFAnimation, name: string, size: number): void {
  // Shadow and platform lie at the same spot with the same size; z alone keeps the platform on
  // top.
  const shadow = keepEffect(role.atFeet(), "bbs", 0, PLATFORM_Y, size);
  shadow.opacity = 120;
  shadow.z = 0;
  keepEffect(role.atFeet(), name, 0, PLATFORM_Y, size).z = 1;
}
