// npm test: everything that must hold, in the order that finds mistakes soonest.
import { spawnSync } from "node:child_process";
import { checkAll } from "./rules";
import { program, step } from "./steps";

try {
  await Promise.all([
    step("types", program("tsc", "--noEmit")),
    step("format and lint", program("biome", "check", "--error-on-warnings", ".")),
    step("import rules", () => {
      const found = checkAll(".");
      if (found.length) throw new Error(found.join("\n"));
    }),
  ]);
} catch (e) {
  console.error((e as Error).message);
  process.exit(1);
}
const tests = spawnSync("node_modules/.bin/vitest", ["run", ...process.argv.slice(2)], { stdio: "inherit" });
process.exit(tests.status ?? 1);
