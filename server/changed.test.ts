/*
 * Checks that a player's powers are recalculated when something they depend on changes, and left
 * alone otherwise. One test records what the calculation reads and compares it with STRENGTHENING;
 * the other watches the resulting power. Both share one rich player in a game kept in memory, and
 * the power planted at the end stays there for whatever runs afterwards.
 */
import { expect, test } from "vitest";
import { fillTab } from "#content/tab";
import { tables } from "#content/tables.gen";
import { workOutPowers } from "../GamePlay/heroes/power/powers";
import { Clock } from "./Clock";
import type { Call } from "./Feature";
import { STRENGTHENING } from "./features/heroes";
import { sendMail } from "./features/mail";
import { Game } from "./Game";
import type { Player } from "./player";
import { makeRich } from "./rich";
import { memoryStore } from "./storage/Store";

fillTab(tables);
const game = new Game(new Clock(() => 1.8e12), memoryStore());
const id = game.enter("a");
game.change(id, makeRich);

test("powers are worked out from nothing but what they follow", () => {
  const read = new Set<string>();
  game.look((world) => {
    const { player, now } = world.for(id)!;
    // Only top-level keys are noted: reading player.heroes.laird adds "heroes", and nothing deeper
    // is seen.
    const watched = new Proxy(player, {
      get(of, key: keyof Player) {
        read.add(key);
        return of[key];
      },
    });
    workOutPowers(watched, now);
  });
  // Where they are written down.
  for (const key of ["user", "heroPowers"]) read.delete(key);
  expect([...read].filter((key) => !STRENGTHENING.some((one) => one === key))).toEqual([]);
});

test("powers follow what strengthens, and a letter leaves them alone", () => {
  const power = () => game.read(id).data.user.power;
  const change = (by: (call: Call) => void) => {
    const before = power();
    game.change(id, by);
    return power() - before;
  };
  expect(change(({ player }) => void player.heroes.laird.level++)).toBeGreaterThan(0);
  // Nobody's is so high: whoever works it out again finds another one.
  game.change(id, ({ player }) => void (player.user.power = 1e12));
  // Entries are evaluated left to right, so the first reads 1e12 before the letter goes out.
  expect([power(), change((call) => sendMail(call, 11))]).toEqual([1e12, 0]);
});
