// npm test: everything that must hold, in the order that finds mistakes soonest.
import { spawnSync } from "node:child_process";
import { buildClient } from "./build";
import { ensureChromium } from "./chromium";
import { buildContent } from "./content";
import { generateMessages } from "./protoGen";
import { checkAll } from "./rules";
import { program, step } from "./steps";

function vitest(project: string): void {
  const run = spawnSync("node_modules/.bin/vitest", ["run", "--project", project], { stdio: "inherit" });
  if (run.status !== 0) throw new Error(`${project} tests failed`);
}

try {
  await step("messages", generateMessages);
  await step("content", buildContent);
  await Promise.all([
    step("types", program("tsc", "--noEmit")),
    step("format and lint", program("biome", "check", "--error-on-warnings", ".")),
    step("import rules", () => {
      const found = checkAll(".");
      if (found.length) throw new Error(found.join("\n"));
    }),
  ]);
  await step("unit tests", () => vitest("unit"));
  await step("client builds", () => buildClient("web", "mini"));
  await step("browser", ensureChromium);
  await step("browser tests", () => vitest("browser"));
} catch (e) {
  console.error((e as Error).message);
  process.exit(1);
}
