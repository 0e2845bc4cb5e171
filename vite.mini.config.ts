// The mini-game: classic scripts that need neither a page nor eval.
import { defineConfig } from "vite";
import { bundles } from "./tools/bundles.ts";
import { codeFiles } from "./tools/codeFiles.ts";
import { notInDemo } from "./tools/delivery.ts";
import { DEMO } from "./tools/demoPage.ts";
import { packed } from "./tools/packages.ts";
import { prefabs } from "./tools/prefabs.ts";
import { RELEASE } from "./tools/settings.ts";
import { slim } from "./tools/slim.ts";

const fileOf = codeFiles();

export default defineConfig(({ mode }) => ({
  // With an address for them, the package "others" is served from there: all packages together must stay below 20 MB.
  // The trial version has all it needs.
  plugins: [
    slim(),
    prefabs(mode === DEMO),
    bundles(mode === DEMO ? notInDemo : undefined, mode === RELEASE),
    packed(mode === DEMO ? "" : (process.env.BUNDLES_URL ?? "")),
  ],
  build: {
    target: "es2020",
    outDir: mode === DEMO ? "dist/trial-mini" : "dist/mini",
    chunkSizeWarningLimit: 2000,
    modulePreload: false,
    rolldownOptions: {
      preserveEntrySignatures: false,
      transform: { define: { "import.meta": "{}" } },
      input: `GamePlay/${mode === DEMO ? "demo" : "startup"}/mini.ts`,
      output: {
        format: "cjs",
        entryFileNames: "game.js",
        chunkFileNames: "packages/[name]/game.js",
        codeSplitting: {
          includeDependenciesRecursively: false,
          groups: [
            {
              name: (module, graph) => (fileOf(module, graph) === "screens" ? "screens" : "main"),
              debugName: "packages",
            },
          ],
        },
      },
    },
  },
}));
