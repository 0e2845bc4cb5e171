import { defineConfig } from "vite";
import { bundles } from "./tools/bundles.ts";
import { codeFiles } from "./tools/codeFiles.ts";
import { notInDemo } from "./tools/delivery.ts";
import { DEMO, demoPage } from "./tools/demoPage.ts";
import { nodeInPages } from "./tools/nodeInPages.ts";
import { prefabs } from "./tools/prefabs.ts";
import { RELEASE } from "./tools/settings.ts";
import { slim } from "./tools/slim.ts";

export default defineConfig(({ mode }) => ({
  appType: "mpa",
  base: "./", // a site may keep the game in any folder
  plugins: [
    slim(),
    nodeInPages(),
    prefabs(mode === DEMO),
    bundles(mode === DEMO ? notInDemo : undefined, mode === RELEASE),
    ...(mode === DEMO ? [demoPage()] : []),
  ],
  // The road into the game is ready before the first page asks for it.
  server: {
    port: 5173,
    host: true,
    warmup: { clientFiles: ["GamePlay/startup/web.ts", "GamePlay/startup/GameMain.ts"] },
  },
  // Found at once, not when the page first asks for them: that would load it twice.
  optimizeDeps: {
    include: [
      "pixi.js",
      "pixi.js/filters",
      "pixi.js/unsafe-eval",
      "@esotericsoftware/spine-pixi-v8",
      "howler",
      "@bufbuild/protobuf/wire",
      "@noble/hashes/legacy.js",
      "@noble/hashes/utils.js",
      "@noble/curves/ed25519.js",
      "fengari",
      "fengari-interop",
    ],
  },
  build: {
    target: "es2020",
    outDir: mode === DEMO ? "dist/trial-web" : "dist/web",
    modulePreload: { polyfill: false },
    assetsInlineLimit: 0,
    chunkSizeWarningLimit: 2000,
    rolldownOptions: {
      preserveEntrySignatures: false,
      output: {
        codeSplitting: {
          includeDependenciesRecursively: false,
          groups: [
            // One file for all packages: pixi alone would become some thirty. Without what only patches need.
            { name: "vendor", test: /node_modules(?!.*(fengari|@noble.curves))|^\0/ },
            { name: codeFiles(), debugName: "own code" },
          ],
        },
      },
    },
  },
}));
