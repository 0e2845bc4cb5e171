/*
 * Plays one account and checks that it leaves the list of who is here once its session ends.
 */
import { expect, test } from "vitest";
import { play } from "./testing/play";

test("who plays without a line is here, until the account goes", () => {
  const { game, id } = play();
  const here = () => game.look((world) => [...world.here()]);
  expect(here()).toEqual([id]);
  game.sessions.get(id)!.end(0);
  expect(here()).toEqual([]);
});
