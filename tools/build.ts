// Builds the client into dist/: "web" for browsers, "mini" for messaging apps. npm run build -- [web] [mini]
import { pathToFileURL } from "node:url";
import { build } from "vite";

const configs = { web: "vite.config.ts", mini: "vite.mini.config.ts" };
export type Client = keyof typeof configs;

/** Needs the built content. */
export async function buildClient(...clients: Client[]): Promise<void> {
  for (const client of clients) await build({ configFile: configs[client], logLevel: "warn" });
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? "").href) {
  const { buildContent } = await import("./content");
  const asked = process.argv.slice(2) as Client[];
  await buildContent();
  await buildClient(...(asked.length ? asked : (Object.keys(configs) as Client[])));
}
