// Writes GamePlay/strengths.gen.ts, the list of all that makes heroes stronger, from the features' strength.ts.
import { existsSync, readdirSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { writeChanged } from "./writeChanged";

const game = fileURLToPath(new URL("../GamePlay", import.meta.url));

export function listStrengths(): void {
  const features = readdirSync(game).filter((feature) => existsSync(`${game}/${feature}/strength.ts`));
  const text = `// Made by tools/strengthList.ts.
${features.map((feature) => `import ${feature} from "./${feature}/strength";\n`).join("")}
export const strengths = { ${features.map((feature) => `...${feature}`).join(", ")} };\n`;
  writeChanged(`${game}/strengths.gen.ts`, text);
}
