import { expect, test } from "vitest";
import { startFirefox } from "./firefox";
import { startHosted } from "./hosted";

/** The button that opens the shop, in a window of a third of the canvas. */
const START = [120, 482] as const;

test("a new player reaches the street in Firefox", { timeout: 120_000 }, async () => {
  const hosted = await startHosted();
  const firefox = await startFirefox();
  try {
    await firefox.open(hosted.address, 240, 520);
    await expect
      .poll(
        async () => {
          if (!hosted.server.game.sessions.size) await firefox.click(...START);
          return firefox.said.join("\n");
        },
        { timeout: 40_000, interval: 300 },
      )
      .toContain("the first battle has its pictures");
  } finally {
    await firefox.end();
    await hosted.end();
  }
});
