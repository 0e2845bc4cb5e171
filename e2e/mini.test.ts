import { expect, test, vi } from "vitest";
import { runBare } from "./bareHost";

test("the mini-game starts and draws without a page and without eval", async () => {
  const { counts, log, tap } = runBare("dist/mini");
  await vi.waitFor(() => expect(counts.drawn).toBeGreaterThan(100), 10_000);
  tap(200, 400);
  expect(log.filter((line) => /start|TypeError|ReferenceError/.test(line))).toEqual([]);
});
