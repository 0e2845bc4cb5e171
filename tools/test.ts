// npm test: everything that must hold, in the order that finds mistakes soonest. Ends with the number of tests.
import { spawnSync } from "node:child_process";
import { mkdirSync, readFileSync, rmSync } from "node:fs";
import { buildClient } from "./build";
import { buildContent } from "./content";
import { DEMO } from "./demoPage";
import { ensureChromium, ensureFirefox, ensureScreen } from "./installed";
import { checkAll } from "./rules";
import { program, step } from "./steps";
import { checkTexts, report } from "./texts";

const tests = { passed: 0, failed: 0 };
const broken: string[] = [];

/** What comes after it still has something to say when it fails. */
const check = (title: string, run: () => unknown): Promise<void> =>
  step(title, run).catch((e: Error) => {
    console.error(e.message);
    broken.push(title);
  });

interface Counts {
  numPassedTests: number;
  numFailedTests: number;
  testResults: { status: string; assertionResults: { status: string }[] }[];
}

function vitest(projects: string[], ...more: string[]): void {
  const file = `built/tests/${projects[0]}.json`;
  mkdirSync("built/tests", { recursive: true });
  rmSync(file, { force: true });
  const shown = ["--reporter=default", "--reporter=json", `--outputFile.json=${file}`];
  const run = spawnSync(
    "node_modules/.bin/vitest",
    ["run", ...projects.flatMap((name) => ["--project", name]), ...shown, ...more],
    {
      stdio: "inherit",
      env: { ...process.env, NODE_ENV: "test" }, // a build leaves "production" behind
    },
  );
  const { numPassedTests, numFailedTests, testResults }: Counts = JSON.parse(readFileSync(file, "utf8"));
  // A file that fails before its first test counts as one.
  const unbegun = testResults.filter(
    (f) => f.status === "failed" && !f.assertionResults.some((test) => test.status === "failed"),
  );
  tests.passed += numPassedTests;
  tests.failed += numFailedTests + unbegun.length;
  if (run.status !== 0) throw new Error(`${projects.join(" and ")} tests failed`);
}

try {
  await step("content", buildContent);
  await Promise.all([
    check("types", program("tsc", "--noEmit")),
    check("format and lint", program("biome", "check", "--error-on-warnings", ".")),
    check("texts in all languages", async () => {
      const found = report(await checkTexts());
      if (found) throw new Error(found);
    }),
    check("import rules", () => {
      const found = checkAll(".");
      if (found.length) throw new Error(found.join("\n"));
    }),
  ]);
  await check("unit tests", () => vitest(["unit", "game"]));
  // As it is released: most pictures lie at an address, for the store takes only so much.
  process.env.BUNDLES_URL ??= "https://cdn.invalid/";
  await step("client builds", async () => {
    await buildClient(["web", "mini"]);
    await buildClient(["web", "mini"], DEMO);
  });
  await step("browsers", () => [ensureChromium(), ensureFirefox(), ensureScreen()]);
  // One browser at a time: some tests measure.
  await check("browser tests", () => vitest(["browser"], "--no-file-parallelism"));
} catch (e) {
  console.error((e as Error).message);
  broken.push("a step that the others need");
}
if (broken.length) console.error(`\nNot in order: ${broken.join(", ")}`);
console.log(`\n${tests.passed} passed, ${tests.failed} failed`);
process.exitCode = broken.length ? 1 : 0;
