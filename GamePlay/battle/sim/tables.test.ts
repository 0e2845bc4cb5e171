import { createHash } from "node:crypto";
import { expect, test } from "vitest";
import { sines as made } from "../../../tools/content/battleTables";
import { BattleConst } from "./BattleConst";
import { BattleRandom } from "./BattleRandom";
import { sines } from "./data/sines.gen";
import { DegreeLut, DirectorLut } from "./directions";
import { PawnFindEnemy2Lut, PawnFindEnemy3Lut } from "./pawnFindEnemy";
import { randomSeed } from "./randomSeed";

test("the sines are those that the generator makes, and turn a full circle", () => {
  expect(sines).toEqual(made());
  for (let k = 0; k <= 360; k++) {
    expect(BattleConst.sin[k]).toBeCloseTo(Math.sin((k * Math.PI) / 180), 7);
    expect(BattleConst.cos[k]).toBeCloseTo(Math.cos((k * Math.PI) / 180), 7);
  }
});

test("every facing and angle is that of the arc tangent", () => {
  const degrees = (dx: number, dy: number) => (Math.atan2(dy, dx) * 180) / Math.PI;
  const wrong: string[] = [];
  DegreeLut.lut.forEach((column, r) => {
    column.forEach((angle, c) => {
      if (angle !== Math.trunc((degrees(r / 2 - 38, c / 2 - 59) + 360) % 360)) wrong.push(`angle ${r} ${c}`);
    });
  });
  // From the left through down, right and up, each facing reaching 22.5 degrees to both sides.
  const facings = [3, 2, 1, 8, 7, 6, 5, 4, 3];
  DirectorLut.lut.forEach((column, r) => {
    column.forEach((facing, c) => {
      if (facing !== facings[Math.floor((degrees(r / 5 - 38, c / 5 - 59) + 202.5) / 45)])
        wrong.push(`facing ${r} ${c}`);
    });
  });
  expect(wrong).toEqual([]);
});

test.each([
  ["on the field", [10, 10, 10, 10], 0],
  ["up", [19, 30, 19, 40], 90],
  ["on its edge, which is looked up around the centre", [19, 29, 38, 48], 45],
  ["beyond it, straight down", [5, 5, 5, -3], 270],
])("the angle to a point %s", (_, [x0, y0, x1, y1], angle) => {
  expect(BattleConst.GetPointAngle(x0!, y0!, x1!, y1!)).toBe(angle);
});

test("turning a point rounds or cuts its offset", () => {
  expect(BattleConst.RotateCoordinate(10, 10, 14, 10, 90)).toEqual([10, 14]);
  expect(BattleConst.RotateCoordinate(10, 10, 14, 10, -150, 1)).toEqual([6.5, 8]);
  expect(BattleConst.RotateCoordinate(10, 10, 14, 10, -150)).toEqual([6, 8]);
});

test("search orders of the fixed battlefield", () => {
  const order = (column: number) => BattleConst.PawnFindOrders[column]!.slice(10, 28).join();
  expect(order(19)).toBe("19,18,20,17,21,16,22,15,23,14,24,13,25,12,26,11,27,10");
  expect(order(14)).toBe(order(13));
  expect(order(27)).toBe("27,26,25,24,23,22,21,20,19,18,17,16,15,14,13,12,11,10");
  expect(order(28)).toMatch(/^17,26,25/);
  expect(BattleConst.FindPawnOrderX5.slice(10, 28).join()).toBe(
    "18,19,17,20,16,21,15,22,14,23,13,24,12,25,11,26,10,27",
  );
  expect(BattleConst.Shields).toHaveLength(157);
});

test("pawns choose by the cell they stand in", () => {
  const runs = (lut: readonly (readonly (readonly number[])[])[], x: number) => {
    const found: string[] = [];
    lut[x]!.forEach((order, y) => {
      if (order !== lut[x]![y - 1]) found.push(`${y}: ${order.join("/")}`);
    });
    return found;
  };
  expect(runs(PawnFindEnemy2Lut.lut, 20)).toEqual([
    "0: 3/2/1/5/4",
    "30: 3/1/2/5/4",
    "31: 3/1/5/2/4",
    "32: 1/3/5/2/4",
    "33: 1/5/3/4/2",
    "34: 5/1/4/3/2",
    "37: 5/4/1/3/2",
  ]);
  expect(runs(PawnFindEnemy3Lut.lut, 19)).toEqual([
    "0: 3/7/2/5/1/6/4",
    "29: 3/7/1/2/5/6/4",
    "30: 3/7/1/2/5/4/6",
    "31: 1/3/7/2/5/4/6",
    "32: 1/7/3/5/2/4/6",
    "33: 1/4/7/3/5/6/2",
    "34: 1/4/6/5/7/3/2",
    "35: 4/1/6/5/2/7/3",
    "39: 4/6/1/5/2/7/3",
  ]);
});

test("the random table is the one that all devices share", () => {
  const text = [...randomSeed].map((k) => k.toFixed(10)).join();
  const hash = "bc112ce08accdaec62132032959a5f5e3e1630e73aee4c02b56d05d233c3eae6";
  expect(createHash("sha256").update(text).digest("hex")).toBe(hash);
});

test("a generator repeats itself for the same seed and goes round the table", () => {
  const draws = (seed: number) => {
    const random = new BattleRandom(seed);
    return [random.random(), random.randomN(1000), random.randomN(1), random.randomN(0), random.random()];
  };
  expect(draws(7)).toEqual(draws(7 + randomSeed.length));
  expect(draws(7)).toEqual([randomSeed[8], Math.floor(1 + randomSeed[9]! * 1000), 1, 1, randomSeed[12]]);
  expect(new BattleRandom(randomSeed.length - 1).random()).toBe(randomSeed[0]);
});
