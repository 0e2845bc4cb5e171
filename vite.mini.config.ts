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

export default defineConfig({
  plugins: [slim(), settings(), prefabs(), bundles()],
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
