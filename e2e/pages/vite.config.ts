/*
 * Builds the pages `draw` and `crowd` into `dist/pages`. That lies outside the root, where Vite
 * empties a folder only when told to.
 */
import { resolve } from "node:path";
import { defineConfig } from "vite";
import { bundles } from "../../tools/bundles.ts";

const here = import.meta.dirname;
export default defineConfig({
  root: here,
  base: "/pages/",
  plugins: [bundles()],
  build: {
    target: "es2022",
    outDir: resolve(here, "../../dist/pages"),
    emptyOutDir: true,
    chunkSizeWarningLimit: 2000,
    rolldownOptions: { input: ["draw", "crowd"].map((name) => resolve(here, `${name}.html`)) },
  },
});
