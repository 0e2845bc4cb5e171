/*
 * Plays whole battles through the renderer and checks what is on the screen against what the rules
 * say. Each test begins a stage, moves it on with frames or a direct render.Update, and then reads
 * nodes, opacities or spied calls. Many of them write straight into an agent, since the renderer
 * takes its state from there. The battle is kept in one shared variable, so that the hook after
 * each test can destroy it and check that no errors were collected.
 */
import { afterEach, expect, test, vi } from "vitest";
import { tab } from "#content/tab";
import type { SkillHero } from "#content/tables/skills/skillHero";
import { Motion } from "#engine/animation";
import { Node } from "#engine/Node";
import { errors, wait } from "#testing";
import { BattleConst } from "../sim/BattleConst";
import { BattleAgentType, BattleDieKind, BattleEvent, BattleMotion } from "../sim/enums";
import { revive } from "../sim/skill/actions/revive";
import { BattleSkill, type BattleSkillCast } from "../sim/skill/types";
import { feetOf } from "./bullets/places";
import { BattleEffectSFAnimation } from "./nodes/BattleEffectSFAnimation";
import { BattleSFAnimation } from "./nodes/BattleSFAnimation";
import { begin, type Drawn } from "./testing";

for (const to of ["log", "warn"] as const) vi.spyOn(console, to).mockImplementation(() => {});
let drawn: Drawn | undefined;
const start = (stage?: number) => (drawn = begin(stage));
// The battle is destroyed first, so errors raised by that count as well. splice empties the shared
// list, which keeps one test's errors out of the next.
afterEach(() => {
  drawn?.battle.destroy();
  drawn = undefined;
  expect(errors.splice(0)).toEqual([]);
});

test("a stage plays to its end: all its gold arrives, and everything returns to its pool", { timeout: 30_000 }, () => {
  const { battle, frames } = start(70101);
  const ui = new Node("ui");
  // Coins sends its coins off only when there is a coin icon, so without a counter the gold would
  // stay on the street.
  const counter = ui.add(new Node());
  battle.SetUINode(ui);
  battle.SetGoldIcon(counter);
  battle.SetAutoBattle(true);
  let gold = 0;
  let over = false;
  battle.SetBattleCallback(BattleEvent.COIN, (amount) => (gold += amount));
  battle.SetBattleCallback(BattleEvent.END, (win) => {
    over = win;
  });
  // The limit makes a stage that never ends fail at the next line instead of running on for good.
  for (let i = 0; i < 10_000 && !over; i++) frames(1);
  expect(over).toBe(true);
  // Time for the last coins to fall, wait for the next collection and reach the counter, as a
  // visible battle reports gold only on arrival.
  frames(500);
  expect(gold).toBe(tab.stage[70101]!.reward);
  battle.Clear();
  expect(BattleSFAnimation.animations.size).toBe(0);
  const { bg_node } = drawn!.render.scene;
  // Effects two levels below bg_node belong to the street itself and may outlive the battle.
  expect([...BattleEffectSFAnimation.animations].filter((e) => e.parent?.parent !== bg_node)).toEqual([]);
});

test("a skipped battle leaves the street empty, and it goes on", () => {
  const { battle, render, frames } = start(70130);
  battle.SetAutoBattle(true);
  frames(200);
  battle.Skip();
  frames(60);
  const { scene } = render;
  expect([battle.over, ...scene.standing.map(({ kids }) => kids.length)]).toEqual([true, 0, 0, 0, 0, 0]);
  expect(scene.bg_node.getChildByName("drift")!.kids.length).toBeGreaterThan(10);
});

test("a hidden battle draws nothing, still hands over its gold, and stands right when it is shown", () => {
  const { battle, render, frames } = start(70102);
  battle.SetAutoBattle(true);
  frames(60);
  battle.SetRenderVisible(false);
  const coin = vi.fn();
  battle.SetBattleCallback(BattleEvent.COIN, coin);
  // Runs only until the first gold is reported. Hidden battles report it from CoinAppear at once,
  // without a flight.
  for (let i = 0; i < 3000 && !coin.mock.calls.length; i++) frames(1);
  expect(coin).toHaveBeenCalled();
  expect(render.scene.drop_2_node.kids.length + render.scene.damage_node.kids.length).toBe(0);
  battle.SetRenderVisible(true);
  // The jump to the right places may take several frames, so positions are compared only after
  // forceUpdate has gone out.
  while (render.forceUpdate) frames(1);
  const away = [...render.renderAgents.values()].filter(
    ({ agent, x, y }) => agent.hp > 0 && (agent.x !== x || agent.y !== y),
  );
  expect(away).toEqual([]);
});

test("bars: hit points, armour and shield as one, and no shiver behind a shield", () => {
  const { render, frames } = start();
  frames(10);
  const [id, role] = [...render.renderAgents].find(([, r]) => r.agent.type === BattleAgentType.Pawn)!;
  const show = vi.spyOn(role, "ShowHP");
  const hit = vi.spyOn(role, "Hit");
  const { agent } = role;
  // Gives the agent these amounts, has its bar drawn and returns the three shares, without the
  // camp and rounded to three digits.
  const look = (hp: number, armor: number, shield: number) => {
    Object.assign(agent, {
      hp,
      maxhp: 1000,
      armors: new Map(armor ? [[1, armor]] : []),
      shields: new Map(shield ? [[1, shield]] : []),
    });
    // showBars visits only the ids in this set, so a changed agent alone would not redraw its bar.
    render.logic.AgentHPSet.add(id);
    render.Update(render.tick, 1, 1);
    return show.mock.lastCall!.slice(1).map((share) => Math.round((share as number) * 1000) / 1000);
  };
  expect(look(300, 0, 0)).toEqual([0.3, 0, 0]);
  expect(hit).toHaveBeenCalledTimes(1);
  expect(look(300, 200, 0)).toEqual([0.3, 0.5, 0.5]);
  // The whole is 300 + 200 + 800 = 1300, more than maxhp: 300 / 1300 is 0.231 and 500 / 1300 is
  // 0.385.
  expect(look(300, 200, 800)).toEqual([0.231, 0.385, 1]);
  // Still the one call from the first look, as the two with armour or shield must not add any.
  expect(hit).toHaveBeenCalledTimes(1);
  // With maxhp at 0 the shares would be 0 / 0, were it not for the 1 that showBars puts in its
  // place.
  Object.assign(agent, { hp: 0, maxhp: 0, armors: undefined, shields: undefined });
  render.logic.AgentHPSet.add(id);
  render.Update(render.tick, 1, 1);
  expect(show.mock.lastCall!.every(Number.isFinite)).toBe(true);
});

test("nobody looks out behind the bars at the top of the screen, and a boss's name is always below them", () => {
  const { render, frames } = start();
  frames(10);
  const { scene } = render;
  const role = [...render.renderAgents.values()].find((r) => r.agent.type === BattleAgentType.Pawn)!;
  const { agent } = role;
  const showAt = (units: number) => {
    Object.assign(agent, { y: scene.heightBelowTop(units), moving: true });
    render.Update(render.tick, 1, 1);
    return role.opacity;
  };
  expect([showAt(100), showAt(300)]).toEqual([0, 255]);
  agent.boss = true;
  role.ShowHP(agent.camp, 1, 0, 0);
  showAt(180);
  // The bar hangs on the role, so its height is scaled with the role before it can be compared
  // with places on the field.
  const bar = role.y + role.hud!.y * role.scaleY;
  const head = feetOf(role) + role.h1;
  // Lists whichever of the two is too high, so a failure shows the height that broke the limit.
  expect([bar, head].filter((height) => height > scene.heightBelowTop(200))).toEqual([]);
});

test("crowds behind the street's buttons are faint, and come out from behind them", () => {
  const { render, frames } = start();
  frames(10);
  const { render_node, node, logicNodeScale } = render.scene;
  const role = [...render.renderAgents.values()].find((r) => r.agent.type === BattleAgentType.Pawn)!;
  render.SetCovered([{ top: 500, bottom: 0 }], []);
  /** In units from the middle of the screen. */
  const showAt = (x: number, y: number) => {
    // Turns units of the screen into the cells in which agents are placed, undoing the scale and
    // the offsets of both nodes.
    const unit = BattleConst.CellSize * logicNodeScale;
    Object.assign(role.agent, {
      x: (x - render_node.x - node.x) / unit,
      y: (y - render_node.y - node.y) / unit,
      moving: true,
    });
    render.Update(render.tick, 1, 1);
    return Math.round(role.opacity);
  };
  expect(showAt(-300, 200)).toBeLessThan(100);
  // One step out of the covered place each time: nearer the middle, below it, at its upper edge,
  // and on the other side.
  const clear = [showAt(-130, 200), showAt(-300, -100), showAt(-300, 500), showAt(300, 200)];
  expect(clear).toEqual([255, 255, 255, 255]);
});

test("a beaten hero lies where he fell, under stars, and gets up when he is called back", () => {
  const { render, frames } = start(70110);
  frames(10);
  const { logic } = render;
  const hero = [...logic.heros.values()].find(({ cannon }) => !cannon)!;
  const fallen = render.renderAgents.get(hero.id)!;
  hero.hp = 0;
  logic.OnRoleDie(hero);
  frames(300);
  expect([fallen.visible, fallen.curMotion, fallen.onBody().kids.map(({ name }) => name)]).toEqual([
    true,
    Motion.Die,
    ["stun"],
  ]);
  // Made from the prototype without running the constructor, with just the owner and the row that
  // this call needs.
  const call = Object.assign(Object.create(BattleSkill.prototype) as BattleSkill, {
    owner: hero,
    D: { dkEx1: [1] } as SkillHero,
  });
  revive.act!(logic, {} as BattleSkillCast, call);
  frames(60);
  // Looked up again, so the checks hold for whichever role stands for the hero now.
  const risen = render.renderAgents.get(hero.id)!;
  expect([hero.hp > 0, risen.visible, risen.curMotion === Motion.Die, risen.onBody().kids.length]).toEqual([
    true,
    true,
    false,
    0,
  ]);
});

// The rows follow the choices in kindOfDeath. Without a killer nobody flies, even at a chance of
// 1. With a killer, 1 makes it certain, since Math.random() stays below 1, and 0 rules it out. A
// killer with a DieKind of its own decides before chance is asked.
test.each([
  ["by nobody", undefined, 1, false],
  ["thrown off the field", { x: 0, y: 0 }, 1, true],
  ["at a stage where nobody flies", { x: 0, y: 0 }, 0, false],
  ["under the roller", { DieKind: BattleDieKind.DieCrush }, 1, false],
])("beaten %s: drops its loot once, and goes", (_, killer, chance, flies) => {
  const { render, frames } = start();
  frames(10);
  render.dieFlyPro = chance;
  const role = [...render.renderAgents.values()].find((r) => r.agent.type === BattleAgentType.Pawn)!;
  const { agent } = role;
  const coins = vi.spyOn(render, "CoinAppear").mockImplementation(() => {});
  Object.assign(agent, { hp: 0, motion: BattleMotion.Die, killer, loot: [[1, 7]] });
  render.logic.pawns.delete(agent.id);
  frames(4);
  // One who is thrown still has his loot at this point, while the others have dropped theirs.
  expect(coins).toHaveBeenCalledTimes(flies ? 0 : 1);
  let farthest = 0;
  for (let i = 0; i < 60; i++) {
    frames(1);
    // The flight moves root within the role, so the distance is measured there and not on the
    // role's own place.
    farthest = Math.max(farthest, Math.hypot(role.root.x, role.root.y));
  }
  expect(farthest > 80).toBe(flies);
  expect(coins).toHaveBeenCalledTimes(1);
  // Ends as soon as the id no longer leads to this role; the limit is for one that never leaves.
  for (let i = 0; i < 1500 && render.renderAgents.get(agent.id) === role; i++) frames(1);
  expect(render.renderAgents.get(agent.id)).toBeUndefined();
});

test("a paused battle stands still, and those who stood still before go on doing so", () => {
  const { battle, frames } = start();
  frames(20);
  const [one, other] = [...BattleSFAnimation.animations];
  one!.pause = true;
  battle.SetPauseBattle(true);
  // Pausing twice is on purpose: the second call must not take those stopped by the first for ones
  // that stood still before.
  battle.SetPauseBattle(true);
  const before = other!.sp.pic;
  wait(1000);
  expect(other!.sp.pic).toBe(before);
  battle.SetPauseBattle(false);
  expect([one!.pause, other!.pause]).toEqual([true, false]);
});

test("the tower's door opens before the battle goes on", () => {
  const { battle, render } = start();
  const { bg_node } = render.scene;
  const opened = vi.fn();
  battle.ShowTowerDoorAnim(opened);
  // The door is there at once as the last child of bg_node, and the callback has not run yet.
  expect([bg_node.kids.at(-1)!.name, opened.mock.calls.length]).toEqual(["TowerDoorAnim", 0]);
  wait(2000);
  expect([bg_node.getChildByName("TowerDoorAnim"), opened.mock.calls.length]).toEqual([undefined, 1]);
});
