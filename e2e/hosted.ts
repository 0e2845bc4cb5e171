import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { preview } from "vite";
import { type RunningServer, type ServerOptions, startServer } from "../server/start";
import { throughPage } from "../tools/dev";
import { startBrowser } from "./browser";

/** The built game with a server that knows nobody yet, and a browser. */
export interface Hosted {
  address: string;
  browser: Awaited<ReturnType<typeof startBrowser>>;
  server: RunningServer;
  /** The server goes, and after a while comes back with its players. */
  restart(pause: () => Promise<void>): Promise<void>;
  end(): Promise<void>;
}

/** One a test file. */
export async function startHosted(options: ServerOptions = {}): Promise<Hosted> {
  const folder = mkdtempSync(join(tmpdir(), "hosted-"));
  const players = { ...options, dataFile: join(folder, "players.mdb") };
  const server = await startServer(players);
  const site = await preview({ preview: { port: 0, proxy: throughPage(server.port) }, logLevel: "silent" });
  const hosted: Hosted = {
    address: site.resolvedUrls!.local[0]!,
    browser: await startBrowser(),
    server,
    async restart(pause) {
      const { port } = hosted.server;
      await hosted.server.close();
      await pause();
      hosted.server = await startServer({ ...players, port });
    },
    async end() {
      await hosted.browser.end();
      await site.close();
      await hosted.server.close();
      rmSync(folder, { recursive: true });
    },
  };
  return hosted;
}
