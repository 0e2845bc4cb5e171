// npm test: everything that must hold, in the order that finds mistakes soonest. Ends with the number of tests.
import { spawnSync } from "node:child_process";
import { mkdirSync, readFileSync, rmSync } from "node:fs";
import { buildClient } from "./build";
import { ensureChromium } from "./chromium";
import { buildContent } from "./content";
import { generateMessages } from "./protoGen";
import { checkAll } from "./rules";
import { program, step } from "./steps";

const tests = { passed: 0, failed: 0 };
const broken: string[] = [];

/** What comes after it still has something to say when it fails. */
const check = (title: string, run: () => unknown): Promise<void> =>
  step(title, run).catch((e: Error) => {
    console.error(e.message);
    broken.push(title);
  });

function vitest(project: string): void {
  const counts = `built/tests/${project}.json`;
  mkdirSync("built/tests", { recursive: true });
  rmSync(counts, { force: true });
  const options = ["--silent=passed-only", "--reporter=default", "--reporter=json", `--outputFile.json=${counts}`];
  const run = spawnSync("node_modules/.bin/vitest", ["run", "--project", project, ...options], { stdio: "inherit" });
  const { numPassedTests, numFailedTests } = JSON.parse(readFileSync(counts, "utf8"));
  tests.passed += numPassedTests;
  tests.failed += numFailedTests;
  if (run.status !== 0) throw new Error(`${project} tests failed`);
}

try {
  await step("messages", generateMessages);
  await step("content", buildContent);
  await Promise.all([
    check("types", program("tsc", "--noEmit")),
    check("format and lint", program("biome", "check", "--error-on-warnings", ".")),
    check("import rules", () => {
      const found = checkAll(".");
      if (found.length) throw new Error(found.join("\n"));
    }),
  ]);
  await check("unit tests", () => vitest("unit"));
  await step("client builds", () => buildClient("web", "mini"));
  await step("browser", ensureChromium);
  await check("browser tests", () => vitest("browser"));
} catch (e) {
  console.error((e as Error).message);
  broken.push("a step that the others need");
}
if (broken.length) console.error(`\nNot in order: ${broken.join(", ")}`);
console.log(`\n${tests.passed} passed, ${tests.failed} failed`);
process.exitCode = broken.length ? 1 : 0;
