// Writes server/features.gen.ts, the list of the server's features, from the files and folders in server/features/.
import { existsSync, readdirSync, readFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { writeChanged } from "./writeChanged";

const server = fileURLToPath(new URL("../server", import.meta.url));
const folder = `${server}/features`;

const isTest = (file: string) => file.endsWith(".test.ts");
const capital = (name: string) => name[0]!.toUpperCase() + name.slice(1);

/** A file or a folder with an index.ts is a feature; beside that index.ts others may stand that describe one of their own. */
function within(entry: string): [name: string, path: string][] {
  if (entry.endsWith(".ts")) return isTest(entry) ? [] : [[entry.slice(0, -3), entry.slice(0, -3)]];
  if (!existsSync(`${folder}/${entry}/index.ts`)) return [];
  const parts = readdirSync(`${folder}/${entry}`)
    .filter((file) => file.endsWith(".ts") && !isTest(file) && file !== "index.ts")
    .filter((file) => readFileSync(`${folder}/${entry}/${file}`, "utf8").includes("} satisfies Feature;"))
    .map((file): [string, string] => [entry + capital(file.slice(0, -3)), `${entry}/${file.slice(0, -3)}`]);
  return [[entry, entry], ...parts];
}

export function listServerFeatures(): void {
  const features = readdirSync(folder)
    .flatMap(within)
    .sort(([a], [b]) => (a < b ? -1 : 1));
  const text = `// Made by tools/serverList.ts.
${features.map(([name, path]) => `export * as ${name} from "./features/${path}";\n`).join("")}`;
  writeChanged(`${server}/features.gen.ts`, text);
}
