// Writes content/tables.gen.ts, the list of all tables, from the files below content/tables/.
import { readdirSync } from "node:fs";
import { basename, sep } from "node:path";
import { fileURLToPath } from "node:url";
import { writeChanged } from "./writeChanged";

const content = fileURLToPath(new URL("../content", import.meta.url));

export function listTables(): void {
  // From a table's name to its path below tables/, without the ending.
  const rooms = new Map<string, string>();
  // Sorted, so that the same files give the same text whatever order the file system lists them
  // in.
  for (const file of readdirSync(`${content}/tables`, { recursive: true, encoding: "utf8" }).sort()) {
    if (!file.endsWith(".ts")) continue;
    // "stages/stage.ts" gives the name "stage" and the path "stages/stage"; import paths need
    // slashes, whatever the system's separator is.
    const [name, path] = [basename(file, ".ts"), file.slice(0, -3).split(sep).join("/")];
    // The bare name becomes both the import and the key in `tables`, so different folders do not
    // keep two equal names apart.
    if (rooms.has(name)) throw new Error(`two tables are called ${name}: ${rooms.get(name)} and ${path}`);
    rooms.set(name, path);
  }
  const imports = [...rooms].map(([name, path]) => `import ${name} from "#content/tables/${path}";\n`).join("");
  const text = `// Made by tools/tableList.ts.
import type { TableData } from "#content/tab";
${imports}
/** All tables, for fillTab. */
export const tables: { [name: string]: TableData } = {\n  ${[...rooms.keys()].join(",\n  ")},\n};\n`;
  writeChanged(`${content}/tables.gen.ts`, text);
}
