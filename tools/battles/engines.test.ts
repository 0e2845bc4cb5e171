/*
 * Builds the entry script with Vite, runs it in Node first and then in each listed JavaScript
 * engine found on the machine, and compares what they print line by line. The lines from Node are
 * the standard, so a difference shows which battle an engine computes otherwise. Engines that are
 * not installed are skipped, not failed.
 */
import { execFileSync } from "node:child_process";
import { mkdtempSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { runInNewContext } from "node:vm";
import { build } from "vite";
import { beforeAll, describe, expect, test } from "vitest";

// iOS players run JavaScriptCore.
const engines = [
  { name: "JavaScriptCore", program: "jsc", from: "libjavascriptcoregtk-4.0-bin" },
  { name: "SpiderMonkey", program: "js102", from: "libmozjs-102-dev" },
];
const installed = (program: string) => {
  try {
    execFileSync("which", [program]);
    return true;
  } catch {
    return false;
  }
};

describe("battles have the same check strings in every engine", () => {
  let script = "";
  const expected: string[] = [];

  beforeAll(async () => {
    const output = await build({
      configFile: false,
      logLevel: "error",
      build: {
        write: false,
        minify: false,
        lib: { entry: join(__dirname, "engines.entry.ts"), formats: ["iife"], name: "battles" },
      },
    });
    const code = (output as { output: { code: string }[] }[])[0]!.output[0]!.code;
    script = join(mkdtempSync(join(tmpdir(), "battles-")), "battles.js");
    writeFileSync(script, code);
    runInNewContext(code, { print: (line: string) => void expected.push(line) });
    // A script that prints 30 lines or fewer fails here, before any other engine is asked: 18
    // cases with 2 seeds each make 36.
    expect(expected.length).toBeGreaterThan(30);
  }, 60_000);

  for (const { name, program, from } of engines)
    if (!installed(program)) test.skip(`${name}: not installed (apt-get install ${from})`, () => {});
    else
      test(name, { timeout: 120_000 }, () => {
        const lines = execFileSync(program, [script], { encoding: "utf8" }).trimEnd().split("\n");
        // Check strings end with a blank.
        expect(lines.map((line) => line.trimEnd())).toEqual(expected.map((line) => line.trimEnd()));
      });
});
