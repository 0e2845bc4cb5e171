// The mini-game: one classic script that needs neither a page nor eval.
import { defineConfig, type Plugin } from "vite";
import { bundles } from "./tools/bundles.ts";
import { prefabs } from "./tools/prefabs.ts";

/** Leaves out what can't run there: Lua's way to files and to the system, pixi's search for its surroundings. */
const slim = (): Plugin => ({
  name: "slim",
  enforce: "pre",
  resolveId(id, from = "") {
    if (/fengari\/src/.test(from) && /^\.\/(loadlib|liolib|loslib)\.js$|^readline-sync$/.test(id)) return "\0slim:lua";
    if (/pixi\.js\/lib\/index\.mjs$/.test(from) && /environment-(browser|webworker)\/\w+Ext\.mjs$/.test(id))
      return "\0slim:pixi";
    return null;
  },
  load(id) {
    if (id === "\0slim:lua")
      return "const none = () => 0; export { none as luaopen_package, none as luaopen_io, none as luaopen_os };";
    if (id === "\0slim:pixi")
      return "const none = { extension: { type: 'environment', name: 'none', priority: -1 }, test: () => true, load: async () => {} }; export { none as browserExt, none as webworkerExt };";
    return null;
  },
});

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
