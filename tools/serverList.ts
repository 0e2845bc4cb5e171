// Writes server/features.gen.ts, the list of the server's features, from the files and folders in server/features/.
import { existsSync, readdirSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { writeChanged } from "./writeChanged";

const server = fileURLToPath(new URL("../server", import.meta.url));

export function listServerFeatures(): void {
  const features = readdirSync(`${server}/features`)
    .filter((file) =>
      file.endsWith(".ts") ? !file.endsWith(".test.ts") : existsSync(`${server}/features/${file}/index.ts`),
    )
    .map((file) => file.replace(/\.ts$/, ""))
    .sort();
  const text = `// Made by tools/serverList.ts.
${features.map((feature) => `export * as ${feature} from "./features/${feature}";\n`).join("")}`;
  writeChanged(`${server}/features.gen.ts`, text);
}
