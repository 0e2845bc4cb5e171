/*
 * Runs a real battle with its renderer and checks what skills, buffs and totems put on screen.
 * Each test begins its own battle into the shared `drawn`, puts buffs, shows, casts or totems
 * straight into the logic or calls the renderer, then advances time with `frames` or
 * `render.Update` and reads nodes, scales and sounds back. Times passed to `Update` are built on
 * `render.tick`, so successive steps add up.
 */
import { afterEach, expect, test, vi } from "vitest";
import type { CastEffects } from "#content/tables/skills/skillHero";
import { Node } from "#engine/Node";
import { errors } from "#testing";
import { BattleSkillState } from "../sim/enums";
import type { PlayerSkillShow } from "../sim/skill/types";
import { BattleEffectSFAnimation } from "./nodes/BattleEffectSFAnimation";
import { begin, type Drawn } from "./testing";

for (const to of ["log", "warn"] as const) vi.spyOn(console, to).mockImplementation(() => {});
let drawn: Drawn;
// Every test must assign `drawn`, since its battle is destroyed here. `splice(0)` empties the list
// while it is checked, so one test's errors do not fail the next one too.
afterEach(() => {
  drawn.battle.destroy();
  expect(errors.splice(0)).toEqual([]);
});
const slow = 11120;

test("who is slowed moves slower in every motion, until the buff ends", () => {
  drawn = begin();
  const { render, frames } = drawn;
  frames(10);
  const { logic } = render;
  const pawn = [...logic.pawns.values()][0]!;
  const role = render.renderAgents.get(pawn.id)!;
  const own = role.playSpeed;
  logic.CreateBuff(undefined, pawn, slow);
  frames(3);
  expect(role.playSpeed / own).toBeCloseTo(0.7);
  // A speed set during the buff is multiplied as well: 2 * 0.7 = 1.4. Once the buff is gone the
  // full 2 must come back, not the speed from before the buff.
  role.SetPlaySpeed(2);
  expect(role.playSpeed).toBeCloseTo(1.4);
  logic.RemoveBuffByID(pawn, slow);
  frames(3);
  expect(role.playSpeed).toBe(2);
});

test("several buffs of one fighter show in turn: a new one at once, then each for a second", () => {
  drawn = begin();
  const { render, frames } = drawn;
  frames(10);
  const { logic } = render;
  const pawn = [...logic.pawns.values()][0]!;
  const role = render.renderAgents.get(pawn.id)!;
  const own = role.sp.tint;
  // Moves battle time on by `later` ms, then gives the names of the visible effects on the body
  // and whether the figure's tint has changed.
  const shown = (later = 0) => {
    render.Update(render.tick + later, 1, 1);
    const effects = role.onBody().kids.filter(({ visible }) => visible);
    return [effects.map(({ name }) => name).join(), role.sp.tint !== own];
  };
  const [poison, dizzy] = [30120, 10420];
  logic.CreateBuff(undefined, pawn, poison);
  expect(shown()).toEqual(["poison", true]);
  logic.CreateBuff(undefined, pawn, dizzy);
  // The stun came last, so it shows at once and its second starts then. After 900 ms it still
  // shows, 100 ms later the second is over and the poison returns, and after 1000 more it is the
  // stun's turn again. The stun has no colour, hence `false`.
  expect([shown(), shown(900), shown(100), shown(1000)]).toEqual([
    ["stun", false],
    ["stun", false],
    ["poison", true],
    ["stun", false],
  ]);
  // Taking away the buff that shows passes the turn on at once; the one left then keeps showing,
  // however many seconds pass.
  logic.RemoveBuffByID(pawn, dizzy);
  expect([shown(), shown(1000)]).toEqual([
    ["poison", true],
    ["poison", true],
  ]);
});

test("a skill's strikes show one after the other, each at its place; what is due while nobody looks never does", () => {
  drawn = begin();
  const { render } = drawn;
  const { logic, scene } = render;
  // Each entry of `efu1` is a delay in ms and an offset in x and y. Strike 0 shows at once at (5,
  // 6); strike 1 waits 300 ms and lands at (5 + 1, 6). After 1 + 200 ms it is still due, after 401
  // ms it is there.
  const D = {
    id: 1,
    efu: "ring",
    efu1: [
      [0, 0, 0],
      [300, 1, 0],
    ],
  } as unknown as CastEffects;
  const strike = (dfId: number) =>
    logic.showSkill(render.tick, {
      id: 1,
      D,
      stage: BattleSkillState.SkillAttack,
      camp: 1,
      dfId,
      point: { x: 5, y: 6 },
    });
  const shown = () => scene.eff_up_node.kids.filter((e) => e.name === "ring").map(({ x, y }) => [x, y]);
  const update = (ms: number) => render.Update(render.tick + ms, 1, 1);
  strike(0);
  strike(1);
  update(1);
  expect(shown()).toEqual([[5, 6]]);
  update(200);
  expect(shown()).toHaveLength(1);
  update(200);
  expect(shown()).toEqual([
    [5, 6],
    [6, 6],
  ]);
  // The strike falls due while the renderer is hidden, so it must be dropped rather than kept for
  // when it is visible again: the count stays at two.
  render.visible = false;
  strike(0);
  update(1);
  render.visible = true;
  update(1);
  expect(shown()).toHaveLength(2);
});

test("each hit of a skill has its own effect on whom it strikes", () => {
  drawn = begin();
  const { render, frames } = drawn;
  frames(10);
  const { logic, scene } = render;
  const target = [...logic.pawns.values()][0]!;
  const D = { id: 1, hitE1: "slash", hitE2: "burst" } as unknown as CastEffects;
  // The third hit has no `hitE3`, so three hits leave two effects.
  for (const index of [1, 2, 3])
    logic.showSkill(render.tick, { id: 1, D, stage: BattleSkillState.SkillAttack, camp: 1, index, target });
  render.Update(render.tick + 1, 1, 1);
  expect(scene.eff_up_node.kids.map(({ name }) => name).filter((name) => /slash|burst/.test(name))).toEqual([
    "slash",
    "burst",
  ]);
});

test("effects of the other side are turned over, but not what points somewhere", () => {
  drawn = begin();
  const { render } = drawn;
  const made = vi.spyOn(BattleEffectSFAnimation, "Create");
  const flip = (camp: number, sAngle?: number) => {
    const show = { id: 1, D: { id: 1 } as CastEffects, stage: 0, camp, sAngle };
    render.CreateSkillRender("anything", show, 1, 0, 0, sAngle);
    // The spy still calls the real `Create`, so its last result is the effect that was just made.
    return (made.mock.results.at(-1)!.value as BattleEffectSFAnimation).scaleY;
  };
  expect([flip(1), flip(2), flip(2, 90)]).toEqual([1, -1, 1]);
  made.mockRestore();
});

test("what the player casts is called out one skill at a time; enemies and later strikes are not", () => {
  drawn = begin();
  const { render } = drawn;
  const { addPlayerSkills } = render.logic;
  const screen = new Node();
  render.SetUINode(screen);
  const cast = (camp: number, dfId: number) =>
    addPlayerSkills.push({
      skillInfo: { id: 4001, index: 0, lv: 1, D: { name: "skill" } },
      camp,
      dfId,
    } as unknown as PlayerSkillShow);
  const shownAfter = (ms: number) => {
    render.Update(render.tick + ms, 1, 1);
    return screen.kids.filter(({ name }) => name === "skillBanner").length;
  };
  cast(1, 0);
  cast(1, 0);
  // Both casts arrive together: the second banner is not there after 401 ms but is after 501 ms.
  expect([shownAfter(1), shownAfter(400), shownAfter(100)]).toEqual([1, 1, 2]);
  cast(2, 0);
  cast(1, 1);
  // Two more updates of 500 ms would leave time for further banners, so a steady count means that
  // neither cast was queued.
  expect([shownAfter(500), shownAfter(500)]).toEqual([2, 2]);
});

test("a circle fills up until it strikes, and is heard each time it begins", () => {
  drawn = begin();
  const { render, frames } = drawn;
  frames(10);
  const { logic, scene } = render;
  const heard = vi.spyOn(render, "playSound");
  // Other sounds go through `playSound` too, so just the circles' own are kept.
  const sounds = () => heard.mock.calls.flatMap(([name]) => (name.startsWith("circle_") ? [name] : []));
  const inside = () => scene.eff_down_node.kids.find(({ name }) => name === "circleFull")?.scaleX ?? 0;
  const [boss] = logic.pawns.values();
  logic.createTotem(30240, 19, 29, 1, boss, 2, undefined, 0, 0, undefined);
  const sizes: number[] = [];
  for (let i = 0; i < 6; i++) {
    render.Update(render.tick + 300, 1, 1);
    sizes.push(inside());
  }
  // All six updates fall before the first strike: the inside never shrinks, and the filling is
  // heard once, at its beginning.
  expect(sizes).toEqual([...sizes].sort((a, b) => a - b));
  expect(sizes.at(-1)).toBeGreaterThan(3 * sizes[0]!);
  expect(sounds()).toEqual(["circle_fills"]);
  const [totem] = logic.totems.values();
  // Moving the totem's next strike on by one interval is how the renderer learns that a strike has
  // happened. The circle then starts over, smaller than at the third update, with both sounds.
  // They are sorted because their order does not matter here.
  totem!.tick += totem!.D.int;
  render.Update(render.tick + 300, 1, 1);
  expect([inside() < sizes[2]!, sounds().slice(1).sort()]).toEqual([true, ["circle_fills", "circle_strikes"]]);
});
