// Builds the client into dist/: "web" for browsers, "mini" for messaging apps. npm run build -- [web] [mini] [--trial]
import { pathToFileURL } from "node:url";
import { parseArgs } from "node:util";
import { build } from "vite";
import { DEMO } from "./demoPage";
import { RELEASE } from "./settings";

const configs = { web: "vite.config.ts", mini: "vite.mini.config.ts" };
export type Client = keyof typeof configs;

/** Needs the built content. `mode`: for players, or the small version that anybody may try. */
export async function buildClient(clients: readonly Client[], mode?: typeof RELEASE | typeof DEMO): Promise<void> {
  for (const client of clients) await build({ configFile: configs[client], logLevel: "warn", ...(mode && { mode }) });
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? "").href) {
  const { buildContent } = await import("./content");
  const { values, positionals } = parseArgs({ allowPositionals: true, options: { trial: { type: "boolean" } } });
  await buildContent();
  await buildClient(
    positionals.length ? (positionals as Client[]) : (Object.keys(configs) as Client[]),
    values.trial ? DEMO : RELEASE,
  );
}
