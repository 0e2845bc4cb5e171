import { expect, test } from "vitest";
import { errors, openScreen } from "#testing";
import { play } from "../../../server/testing/play";
import { samplePlayer } from "../../samplePlayer";

test("x", async () => {
  play(samplePlayer);
  const { ui } = await openScreen("HeroesListLayer", {});
  console.log(errors, ui.lines.cells.length);
  expect(1).toBe(1);
});
