/*
 * Drives the drawn parts of a battle one by one and compares what they show with worked values.
 * Layers, figures, bullets and numbers are mostly built by hand with just the fields they need,
 * while the numbers and the last test start a whole battle through `begin`. `wait` lets
 * milliseconds pass, so a change that takes effect in a later frame is read only after it. Figures
 * are reused after `destroy`, so state left on one can reach a later test.
 */
import { afterAll, afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { tab } from "#content/tab";
import { BulletAnimation, Motion } from "#engine/animation";
import { Node } from "#engine/Node";
import type { RenderList } from "#engine/RenderList";
import { AudioManager } from "#main/AudioManager";
import { wait } from "#testing";
import type { BattleAgent } from "../sim/BattleAgent";
import { BattleBulletKind, BattleBulletPath, BattleDieKind, DAMAGE_FNT_CHAR } from "../sim/enums";
import { BattleBullet } from "../sim/types";
import { Flight } from "./bullets/Flight";
import { DamageNumbers } from "./gizmos/DamageNumbers";
import { BattleSFAnimation } from "./nodes/BattleSFAnimation";
import { BattleSortingNode } from "./nodes/BattleSortingNode";
import { Sounds } from "./Sounds";
import { begin, type Drawn } from "./testing";

vi.spyOn(console, "log").mockImplementation(() => {});
/**
 * The agent is a cast stub with three fields; code that reads more of it gets undefined here, so
 * extend the stub along with the code.
 */
const figure = (id = 1) => {
  const role = BattleSFAnimation.Create("courier", id);
  role.agent = { artD: { art: "courier" }, D: { name: "" } } as BattleAgent;
  return role;
};
// Spread into a new array first, so that the loop does not depend on what `destroy` does to the
// two collections.
afterAll(() => {
  for (const made of [...BattleSFAnimation.animations, ...BulletAnimation.animations]) made.destroy();
});

test("figures are drawn from the back to the front, above all shadows; who lies on the ground is behind all", () => {
  const layer = new BattleSortingNode("layer");
  const [far, near, fallen] = [30, 10, 5].map((y, i) => {
    const role = figure(i);
    role.y = y;
    return layer.add(role) as BattleSFAnimation;
  });
  // 20 ms is more than one frame at 60 a second, so the late update has sorted before the list is
  // read.
  const shown = () => {
    wait(20);
    return (layer.comp as RenderList).nodes;
  };
  expect(shown()).toEqual(
    [far, near, fallen].flatMap((r) => r!.shadow).concat([far, near, fallen].map((r) => r!.role)),
  );
  // Heights are now 5 + 200 = 205, 40 and 30, and the greatest is drawn first. Changing `y` or
  // `depth` does not mark the layer, hence the call of `Sort`.
  fallen!.depth = 200;
  near!.y = 40;
  layer.Sort();
  expect(shown().slice(3)).toEqual([fallen, near, far].map((r) => r!.role));
  // A destroyed figure drops out at the next sorting because its parent is no longer the layer.
  // Two shadows are left, so the figures begin at index 2.
  far!.destroy();
  layer.Sort();
  expect(shown().slice(2)).toEqual([fallen, near].map((r) => r!.role));
});

/**
 * A numeric enum also holds its names as values; the filter keeps the numbers, and a new kind of
 * death is tested without being listed.
 */
const kinds = Object.values(BattleDieKind).filter((kind) => typeof kind === "number");
test.each(kinds)("a figure that is used again shows nothing of how the last one died (%i)", (kind) => {
  // Copies plain values rather than nodes: both lives are the same object, so a kept reference
  // would equal itself whatever had changed.
  const look = (role: BattleSFAnimation) => {
    const { root, sp, shadow, depth, dieDisappearTime, curMotion, pause } = role;
    const places = [role, root, role.role, shadow].map((n) => [n.x, n.y, n.scaleX, n.angle, n.opacity, n.visible]);
    return { places, tint: sp.tint, depth, dieDisappearTime, curMotion, pause, bar: role.hud?.visible ?? false };
  };
  const begun = () => {
    const role = new Node().add(figure()) as BattleSFAnimation;
    role.SetRoleScale(1);
    return role;
  };
  const first = begun();
  const fresh = look(first);
  first.ShowHP(1, 0.5, 0, 0);
  first.SetMotion(Motion.Die);
  first.Die(() => {}, kind, { x: 5, y: 5, killerX: 0, killerY: 0 });
  // Short enough to cut a death off midway: the fall into a gully takes 0.3 seconds. The 3000 ms
  // further down then show that no tween of the first life still moves the second.
  wait(200);
  first.destroy();
  const second = begun();
  // Without this the comparison could pass on a figure that was never used before.
  expect(second).toBe(first);
  const now = look(second);
  wait(3000);
  expect([now, look(second)]).toEqual([fresh, fresh]);
  second.destroy();
});

test("a cast repeats its window, then ends with it", () => {
  const role = figure();
  role.SetMotion(Motion.Skill, [2, 3, 1]);
  const seen: number[][] = [];
  // The limit of 20 makes a cast that never ends fail the test instead of hanging it.
  for (let i = 0; i < 20 && role.curMotion === Motion.Skill; i++) {
    seen.push([role.frame]);
    wait((1000 / 60) * BattleSFAnimation.frameInterval);
  }
  expect([seen.flat(), role.curMotion]).toEqual([[2, 3, 2, 3], Motion.Idle]);
});

test("a sound is heard again once its interval has passed since it was heard, however late that was", () => {
  const play = vi.spyOn(AudioManager, "playSound").mockImplementation(() => {});
  const [name, row] = Object.entries(tab.sound).find(([, row]) => row!.interval)!;
  const sounds = new Sounds();
  // The late start matters: a due time moved on from zero by one interval a call would still lag
  // behind, and the second call would be heard too.
  const heardAt = [90_000, 90_000 + row!.interval! - 1, 90_000 + row!.interval!].map((tick) => {
    sounds.playSound(name, tick);
    sounds.UpdateSound(true);
    return play.mock.calls.length;
  });
  expect(heardAt).toEqual([1, 1, 2]);
  play.mockRestore();
});

describe("of buffs that change the same of a figure one shows, and the next when it ends", () => {
  // Shared by the tests of this group. `clear` empties the records but does not touch the figure,
  // so each test has to take its buffs off again to leave it with its own look.
  const role = figure();
  const { buffLooks: looks } = role;
  beforeEach(() => looks.clear());

  test("colours: the latest, but nothing on who is hidden", () => {
    const own = role.sp.tint;
    looks.addColor(1, [1, 0, 0, 255]);
    looks.addColor(2, [0, 2, 0, 0]);
    // Only recorded: buff 2 has opacity 0 and hides the figure, and showing this colour would
    // bring it back.
    looks.addColor(3, [0, 0, 3, 255]);
    expect([role.role.opacity, looks.isHide]).toEqual([0, true]);
    // The next colour is the first in the map's insertion order, so buff 1 shows and not buff 3.
    looks.removeColor(2);
    expect([role.role.opacity, looks.isHide, role.sp.tint]).toEqual([255, false, 0x010000]);
    looks.removeColor(1);
    expect(role.sp.tint).toBe(3);
    looks.removeColor(3);
    expect(role.sp.tint).toBe(own);
  });

  test("sizes: the largest", () => {
    const size = () => Math.round(role.root.scaleX * 100);
    const seen = [() => looks.addScale(1, 1.2), () => looks.addScale(2, 1.5), () => looks.addScale(3, 1.1)].map(
      (add) => {
        add();
        return size();
      },
    );
    // The largest of those left is 1.2, hence 120 after 150; with none left the size goes back to
    // 1.
    looks.removeScale(2);
    seen.push(size());
    looks.removeScale(1);
    looks.removeScale(3);
    expect([...seen, size()]).toEqual([120, 150, 150, 120, 100]);
  });
});

test.each([
  ["straight", BattleBulletPath.Line, 10, 0],
  ["in an arc", BattleBulletPath.Parabola, 10, 4],
  ["in an arc straight up", BattleBulletPath.Parabola, 0, 10],
  ["as a beam", BattleBulletPath.Linked, 10, 0],
  ["at itself", BattleBulletPath.Flash, 0, 0],
])("a bullet flies %s from who fired it to who is meant", (_, type, x, y) => {
  const bullet = Object.assign(new BattleBullet(1), {
    D: { type, res: "parcel" },
    kind: BattleBulletKind.Role2Role,
    caster: { id: 1, x: 0, y: 0 },
    target: { id: 2, x, y },
    bt: 0,
    et: 100,
  }) as BattleBullet;
  // Pins whatever chance plays a part in the flight, so that each run gives the same way.
  const random = vi.spyOn(Math, "random").mockReturnValue(0.5);
  const flight = new Flight();
  flight.start(bullet, new Node(), new Map());
  const way = [0, 50, 100].map((tick) => {
    flight.follow(tick, new Map());
    flight.place(1);
    const { x, y, angle, scaleX } = flight.node;
    // Guards the cases with no distance, or none sideways, where a division by zero would give NaN
    // or Infinity.
    expect([x, y, angle, scaleX].every(Number.isFinite)).toBe(true);
    return Math.hypot(x, y);
  });
  random.mockRestore();
  const all = Math.hypot(x, y);
  const beam = type === BattleBulletPath.Linked || type === BattleBulletPath.Flash;
  // A beam's node lies halfway, at 5 of 10 units; other bullets end at the target, at 10.
  expect(way[2]).toBeCloseTo(beam ? all / 2 : all);
  if (type === BattleBulletPath.Line) expect(way[0]).toBeCloseTo(Math.min(2, 0.3 * all), 0);
});

test("shots leave the muzzle of the way their shooter faces; what flies by itself then takes its own course", () => {
  const role = figure();
  role.SetRoleScale(2);
  role.setPositionXY(10, 20);
  const [down, left] = [1, 3];
  // One offset a direction, found at `dir` - 1 and multiplied by the figure's scale of 2: facing
  // left from (10, 20) gives 10 - 4 = 6 and 20 + 1 = 21.
  const py = [[0, -1], [], [-2, 0.5]];
  const seen = (dir: number, ms: number, kind = BattleBulletKind.FlightProps) => {
    Object.assign(role.agent, { artD: { py }, dir });
    const bullet = { D: { type: BattleBulletPath.Line, res: "parcel" }, kind, caster: { id: 1 }, x: 10, y: 21, bt: 0 };
    const flight = new Flight();
    flight.start(
      Object.assign(new BattleBullet(1), bullet, { ex: 10, ey: 90, et: 1000 }),
      new Node(),
      new Map([[1, role]]),
    );
    flight.follow(ms, new Map());
    // At the start the shooter's `h2` is part of the height and is taken off to compare places on
    // the field; later it no longer counts.
    return [flight.nx, flight.ny - (ms ? 0 : role.h2)];
  };
  expect([seen(down, 0), seen(left, 0), seen(left, 0, BattleBulletKind.Role2Point)]).toEqual([
    [10, 18],
    [6, 21],
    [6, 21],
  ]);
  // The place is the bullet's own `x` and `y`, not a point three tenths of the way to (10, 90).
  expect(seen(left, 300)).toEqual([10, 21]);
});

describe("numbers", () => {
  const layer = new Node("damage");
  const numbers = new DamageNumbers(layer);
  const shown = () => layer.kids.filter((n) => n.visible);
  const textOf = (number: Node) => (number.kids[1]!.comp as unknown as { text: string }).text;
  let drawn: Drawn;
  beforeEach(() => {
    drawn = begin();
    numbers.Init(drawn.render.logic);
    wait(1000);
  });
  afterEach(() => drawn.battle.destroy());

  test("are as short as a glance", () => {
    // Units cut off the rest: 1234567 / 10000 gives 123万. 1_000_000_000 still counts in 万,
    // 2_500_000_000 in 亿. The numbers stand 1000 apart so that none pushes another away.
    const texts = [
      [950, 1],
      [1234567, 3],
      [123456, 2],
      [1_000_000_000, 1],
      [2_500_000_000, 6],
      [7, 8],
    ].map(([value, kind], i) => {
      numbers.showDamage(value!, 1000 * i, 0, kind!);
      return textOf(shown().at(-1)!);
    });
    expect(texts).toEqual(["950", "b123万", "+12万", "100000万", "25亿", "7"]);
  });

  test("never cover each other, however many come; and begin over the head again", () => {
    numbers.showDamage(1234, 0, 0, 1);
    const first = shown()[0]!.y;
    for (let i = 0; i < 60; i++) {
      numbers.showDamage(1234, 30 * (i % 3), 12 * (i % 2), 1);
      if (i % 4 === 0) wait(17);
      const all = shown();
      // Texts are wider than high, so sideways distance counts a third: at the same height two
      // need 54 units between them. `m < n` looks at each pair once.
      const clash = all.filter((a, n) => all.some((b, m) => m < n && Math.hypot((a.x - b.x) / 3, a.y - b.y) < 18));
      expect(clash).toEqual([]);
      expect(all.length).toBeLessThan(40);
    }
    expect(shown().length).toBeGreaterThan(8);
    wait(1000);
    expect(shown()).toEqual([]);
    numbers.showDamage(1234, 0, 0, 1);
    expect(shown()[0]!.y).toBe(first);
  });

  test("of critical hits take the place of others", () => {
    for (let i = 0; i < 20; i++) numbers.showDamage(i, 0, 0, 1);
    numbers.showDamage(99, 0, 0, 3);
    const critical = shown().find((n) => textOf(n) === "b99")!;
    expect(Math.abs(critical.x) < 10).toBe(true);
  });

  test("say once what a whole team gets", () => {
    for (const side of [1, 1, 2, 1])
      numbers.showDamage("盾" as unknown as number, 300 * side, 0, DAMAGE_FNT_CHAR, side);
    expect(shown().map(textOf)).toEqual(["盾", "盾"]);
  });

  test("each side has one critical hit at a time, the greatest", () => {
    // 99 replaces 50 and 7 does not show; the 20 stays, though smaller, because it belongs to the
    // other side.
    for (const [i, value] of [50, 99, 7].entries()) numbers.showDamage(value, 300 * i, 0, 3, 1);
    numbers.showDamage(20, 0, 900, 3, 2);
    expect(shown().map(textOf).sort()).toEqual(["b20", "b99"]);
  });

  test("stay on the screen", () => {
    numbers.sides = { left: 0, right: 720, top: 1000 };
    numbers.showDamage(99, -50, 0, 3, 1);
    numbers.showDamage(99, 730, 1100, 3, 2);
    expect(shown().filter(({ x, y }) => x > 50 && x < 670 && y < 980)).toHaveLength(2);
  });
});

test("small enemies go around large ones, always on the side that they chose", () => {
  const { render, frames, battle } = begin();
  frames(10);
  const { logic } = render;
  const [small, large] = [...logic.pawns.values()];
  const role = render.renderAgents.get(small!.id)!;
  Object.assign(large!, { x: 20, y: 40, area: 6, target: { x: 20, y: 30 } });
  logic.collisions!.set(large!.id, large!);
  const showAt = (x: number, y: number) => {
    // Has to come before the new `x` and `y` are assigned, since it is given the cell that the
    // pawn leaves as well as the one it enters.
    logic.ChangeCell(small!, small!.x | 0, small!.y | 0, x | 0, y | 0);
    Object.assign(small!, { x, y, moving: true, area: undefined });
    render.Update(render.tick, 1, 1);
    return [role.x, role.y].map((v) => Math.round(v * 10) / 10);
  };
  // Its way leads down, so others pass it at the same height, to the left and right.
  expect(showAt(21, 40)).toEqual([23, 40]);
  // 19.5 is left of the large one's middle at 20, yet it is still drawn at 23, because it passed
  // on the right before.
  expect(showAt(19.5, 40)).toEqual([23, 40]);
  // Far enough away it is drawn where the rules have it.
  expect(showAt(25, 45)).toEqual([25, 45]);
  battle.destroy();
});
