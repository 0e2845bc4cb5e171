// The page of the trial version: the game's own, with another script.
import type { Plugin } from "vite";

/** The mode in which vite builds it. */
export const DEMO = "demo";

export const demoPage = (): Plugin => ({
  name: "demo page",
  transformIndexHtml: {
    order: "pre",
    handler: (html) => html.replace("/GamePlay/startup/web.ts", "/GamePlay/demo/web.ts"),
  },
});
