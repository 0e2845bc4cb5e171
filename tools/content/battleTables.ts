// The battle turns everything by tables: library sines differ in the last bits between JavaScript engines.
import { writeFileSync } from "node:fs";
import { fileURLToPath, pathToFileURL } from "node:url";

/** Sines of 0 to 90 whole degrees, to 8 decimals. */
export const sines = (): number[] => Array.from({ length: 91 }, (_, k) => +Math.sin((k * Math.PI) / 180).toFixed(8));

const file = fileURLToPath(new URL("../../GamePlay/battle/sim/data/sines.gen.ts", import.meta.url));
if (import.meta.url === pathToFileURL(process.argv[1] ?? "").href)
  writeFileSync(
    file,
    `// Made by tools/content/battleTables.ts.\n\n/** Sines of 0 to 90 whole degrees. */\nexport const sines = [\n${sines()
      .join(", ")
      .replace(/(.{1,110})(, |$)/g, "  $1,\n")}];\n`,
  );
