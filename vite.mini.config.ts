// The mini-game: one classic script that needs neither a page nor eval.
import { defineConfig, type Plugin } from "vite";
import { bundles } from "./tools/bundles.ts";
import { prefabs } from "./tools/prefabs.ts";
import { slim } from "./tools/slim.ts";

/** What the runtime reads before the script. */
const settings = (): Plugin => ({
  name: "settings",
  generateBundle() {
    const source = JSON.stringify({ deviceOrientation: "portrait", showStatusBar: false });
    this.emitFile({ type: "asset", fileName: "game.json", source });
  },
});

/** The address of the large bundles. Without it the package holds them, too large for a store but ready to run. */
const remote = process.env.BUNDLES_URL ?? "";

export default defineConfig({
  define: { "import.meta.env.BUNDLES_URL": JSON.stringify(remote) },
  plugins: [slim(), settings(), prefabs(), bundles(remote ? ["res"] : [])],
  build: {
    target: "es2020",
    outDir: "dist/mini",
    chunkSizeWarningLimit: 2000,
    rolldownOptions: {
      transform: { define: { "import.meta": "{}" } },
      input: "GamePlay/startup/mini.ts",
      output: { format: "iife", entryFileNames: "game.js", codeSplitting: false },
    },
  },
});
