import { readdirSync, readFileSync } from "node:fs";
import type { Plugin } from "vite";
import { defineConfig } from "vitest/config";
import { BaseSequencer, type TestSpecification } from "vitest/node";

const folders = ["engine", "main", "proto", "GamePlay", "content", "server", "tools"];
const files = folders.flatMap((folder) =>
  readdirSync(folder, { recursive: true, encoding: "utf8" })
    .filter((f) => f.endsWith(".test.ts"))
    .map((f) => `${folder}/${f}`),
);
/** These load the whole game. It is loaded once for all files of a worker; none may replace a part of it. */
const playing = files.filter((f) => {
  const code = readFileSync(f, "utf8");
  return /["'](#testing|.*testing\/(play|screens))["']/.test(code) && !code.includes("vi.mock(");
});

/** The screens take longest, so they begin. By itself vitest knows that only from the second run on. */
class ScreensFirst extends BaseSequencer {
  override async sort(files: TestSpecification[]): Promise<TestSpecification[]> {
    const later = ({ moduleId }: TestSpecification) => Number(!moduleId.includes("/GamePlay/screens."));
    return (await super.sort(files)).sort((a, b) => later(a) - later(b));
  }
}

/** What lists files must see new ones. By itself vitest overlooks lists with a type: `import.meta.glob<File>(…)`. */
const listsAnew: Plugin = {
  name: "lists-anew",
  configureVitest: ({ experimental_defineCacheKeyGenerator: keyBy }) =>
    keyBy(({ sourceCode }) => (sourceCode.includes("import.meta.glob") ? false : undefined)),
};

export default defineConfig({
  plugins: [listsAnew],
  test: {
    experimental: { fsModuleCache: true },
    testTimeout: 30_000,
    // The first game of a process takes its time on a busy machine.
    hookTimeout: 30_000,
    silent: "passed-only",
    sequence: { sequencer: ScreensFirst },
    projects: [
      {
        extends: true,
        test: { name: "game", include: playing, isolate: false, setupFiles: ["GamePlay/testing/eachFile.ts"] },
      },
      { extends: true, test: { name: "unit", include: files.filter((f) => !playing.includes(f)) } },
      {
        extends: true,
        test: { name: "browser", include: ["e2e/**/*.test.ts"], testTimeout: 60_000, hookTimeout: 60_000 },
      },
    ],
  },
});
