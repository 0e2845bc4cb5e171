import { resolve } from "node:path";
import type { Rolldown } from "vite";
import { game, laterLists } from "./delivery.ts";

type Graph = Pick<Rolldown.PluginContext, "getModuleInfo">;

/**
 * Tells of each module in which file of the code it belongs: the first of "start", "game" and "screens" that needs it, or
 * none of them.
 */
export function codeFiles(): (module: string, graph: Graph) => string | null {
  const files = new Map<string, string>();
  const find = (graph: Graph) => {
    const roots = {
      start: ["startup/web.ts", "startup/mini.ts", "demo/web.ts", "demo/mini.ts"],
      game: ["startup/GameMain.ts"],
      screens: laterLists(),
    };
    for (const [file, modules] of Object.entries(roots)) {
      const next = modules.map((m) => resolve(game, m));
      for (let m = next.pop(); m; m = next.pop()) {
        if (files.has(m)) continue;
        files.set(m, file);
        next.push(...(graph.getModuleInfo(m)?.importedIds ?? []));
      }
    }
  };
  return (module, graph) => {
    if (!files.size) find(graph);
    return files.get(module) ?? null;
  };
}
