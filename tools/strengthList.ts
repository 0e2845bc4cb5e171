// Writes GamePlay/strengths.gen.ts, the list of all that makes heroes stronger, from the features' strength.ts.
import { existsSync, readdirSync, readFileSync, writeFileSync } from "node:fs";
import { fileURLToPath } from "node:url";

const game = fileURLToPath(new URL("../GamePlay", import.meta.url));

export function listStrengths(): void {
  const features = readdirSync(game).filter((feature) => existsSync(`${game}/${feature}/strength.ts`));
  const text = `// Made by tools/strengthList.ts.
${features.map((feature) => `import ${feature} from "./${feature}/strength";\n`).join("")}
export const strengths = { ${features.map((feature) => `...${feature}`).join(", ")} };\n`;
  const list = `${game}/strengths.gen.ts`;
  if (!existsSync(list) || readFileSync(list, "utf8") !== text) writeFileSync(list, text);
}
