/*
 * Runs the built mini-game in a bare host instead of a browser and checks that it starts, reaches
 * the first battle and stays small enough. The tests need the finished build in its folder. They
 * judge by the log, by what is drawn and by the sessions on the server.
 */
import { expect, test, vi } from "vitest";
import { startServer } from "../server/start";
import { STORE_LIMIT, sizeOf } from "../tools/packages";
import { runBare } from "./bareHost";
import { online } from "./bareNetwork";

const folder = "dist/mini";
/** Where the door's button stands. */
const START = [195, 783] as const;

test("the mini-game starts and draws without a page and without eval, and gets its screens from their package", async () => {
  const { counts, log, tap, loadPackage } = runBare(folder);
  await vi.waitFor(() => expect(counts.drawn).toBeGreaterThan(100), 10_000);
  tap(200, 400);
  expect(log.filter((line) => /start|before its package|TypeError|ReferenceError/.test(line))).toEqual([]);
  expect(Object.keys(loadPackage("screens")).length).toBeGreaterThan(0);
});

test("a new player taps at the door of the mini-game, comes to the street, and the first battle begins", async () => {
  const server = await startServer();
  const { log, tap, end } = runBare(folder, online(server.http));
  const said = (text: string) => log.some((line) => line.includes(text));
  try {
    await vi.waitFor(
      () => {
        // Taps again every 200 ms until the server has a session, and then no more, so that no tap
        // lands on the street.
        if (!server.game.sessions.size) tap(...START);
        expect(said("the first battle has its pictures"), log.join("\n")).toBe(true);
      },
      { timeout: 20_000, interval: 200 },
    );
    expect(log.filter((line) => /Error|failed/.test(line))).toEqual([]);
  } finally {
    end();
    await server.close();
  }
});

test("the packages of the mini-game are as small as its store wants them", () => {
  const all = sizeOf(folder);
  // Whatever lies outside the packages folder: with 10 MB in all and 7 MB in there, the first
  // package has 3.
  const first = all - sizeOf(`${folder}/packages`);
  console.log(`mini-game: first package ${first.toFixed(2)} MB, all packages ${all.toFixed(2)} MB`);
  expect(first).toBeLessThan(4);
  expect(all).toBeLessThan(STORE_LIMIT);
});
