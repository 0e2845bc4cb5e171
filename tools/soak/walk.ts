// npm run soak -- --walk: the real screens and the real server in one process, without a browser; time passes as fast as it can.
import { appendFileSync, writeFileSync } from "node:fs";
import { createServer, createServerModuleRunner } from "vite";
import type * as walks from "./walks";

/** Every touch, for whoever asks how the player came to a fault. */
const TRACE = "built/walk.txt";

/** `minutes`: the most that a player stays. `only`: for these screens alone. True when nothing went wrong. */
export async function walk(minutes: number, only: readonly string[]): Promise<boolean> {
  const server = await createServer({
    server: { middlewareMode: true, hmr: false, ws: false, watch: null },
    optimizeDeps: { noDiscovery: true, include: [] },
    logLevel: "warn",
  });
  const runner = createServerModuleRunner(server.environments.ssr, { hmr: false });
  const { walk } = await runner.import<typeof walks>("/tools/soak/walks.ts");
  writeFileSync(TRACE, "");
  const own = { ...console };
  // The game's own lines: errors come at the end, each once.
  Object.assign(console, { log() {}, warn() {}, error() {} });
  const { errors, unseen } = await walk(minutes, only, own.log, (line) => appendFileSync(TRACE, `${line}\n`));
  Object.assign(console, own);
  console.log(`\nNobody saw ${unseen.length} screens:\n${unseen.sort().join(" ")}\n`);
  for (const error of errors) console.error(`✗ ${error}`);
  console.log(`Every touch stands in ${TRACE}`);
  await server.close();
  return !errors.length;
}
