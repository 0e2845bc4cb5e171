import { expect, test, vi } from "vitest";
import { STORE_LIMIT, sizeOf } from "../tools/packages";
import { runBare } from "./bareHost";

const folder = "dist/mini";

test("the mini-game starts and draws without a page and without eval, and gets its screens from their package", async () => {
  const { counts, log, tap, loadPackage } = runBare(folder);
  await vi.waitFor(() => expect(counts.drawn).toBeGreaterThan(100), 10_000);
  tap(200, 400);
  expect(log.filter((line) => /start|before its package|TypeError|ReferenceError/.test(line))).toEqual([]);
  expect(Object.keys(loadPackage("screens")).length).toBeGreaterThan(0);
});

test("the packages of the mini-game are as small as its store wants them", () => {
  const all = sizeOf(folder);
  const first = all - sizeOf(`${folder}/packages`);
  console.log(`mini-game: first package ${first.toFixed(2)} MB, all packages ${all.toFixed(2)} MB`);
  expect(first).toBeLessThan(4);
  expect(all).toBeLessThan(STORE_LIMIT);
});
