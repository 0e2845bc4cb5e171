// Prefab sources -> the bundle "prefab". In the development server a saved source reaches the running game at once.
import { createHash } from "node:crypto";
import { readdirSync } from "node:fs";
import { join, relative, resolve } from "node:path";
import { type Plugin, runnerImport, type ViteDevServer } from "vite";
import type { BundleIndex } from "../engine/assets.ts";
import { type NodeData, prefabPath } from "../engine/data.ts";
import type { Prefab } from "../engine/prefab.ts";
import { inDemo, laterScreens, leftOut } from "./delivery.ts";
import { pack } from "./packPrefabs.ts";

/** Imports all of them; evaluated by vite, which knows our import names. */
const ALL = resolve(import.meta.dirname, "prefabSources.ts");
/**
 * Scanned on each request for the bundle in development, and the base from which error messages
 * shorten their paths.
 */
const folder = resolve(import.meta.dirname, "../GamePlay");
/**
 * "GamePlay/mail/MailDialog.prefab.ts" gives "MailDialog". Any other ending makes exec return null
 * and this throw, so callers filter by ".prefab.ts" first.
 */
const className = (file: string) => /(\w+)\.prefab\.ts$/.exec(file)![1]!;

/** A name stands for one node only; cells and pieces have names of their own. Edges mean nothing in rows and columns. */
export function check(path: string, d: NodeData): NodeData {
  // Each call of check has a set of its own, which is what lets a cell or a scope use a name again
  // that stands outside it.
  const seen = new Set<string>();
  const walk = (n: NodeData) => {
    if (n.dir || n.columns)
      for (const k of n.k ?? [])
        for (const edge of ["left", "right", "top", "bottom"])
          if (edge in k)
            throw new Error(
              `${path}: "${edge}" of ${k.n} does nothing, for ${n.n || "its parent"} is a row, column or grid`,
            );
    // Nodes without a name, and those whose name begins with "_", may occur any number of times.
    if (n.n && !n.n.startsWith("_")) {
      if (seen.has(n.n)) throw new Error(`${path}: two nodes are named "${n.n}"`);
      seen.add(n.n);
    }
    // The longer path goes into the error message, so it tells in which cell the fault lies.
    if (n.cell) check(`${path} cell of ${n.n}`, n.cell);
    // The node's own name already counts in the outer set. Its children go into a bare box, so
    // they start with an empty set; their edges were compared with the real node above.
    if (n.scope) check(`${path} ${n.n}`, { t: "box", k: n.k });
    else n.k?.forEach(walk);
  };
  walk(d);
  return d;
}

function dataOf(file: string, p: Prefab): [path: string, data: NodeData] {
  const path = prefabPath(p.group, className(file));
  return [path, check(path, p.d)];
}

/** The bundle "prefab": its list has the prefabs of the first minutes and the names of all others, which come in one file. */
function bundleOf(prefabs: [path: string, data: NodeData][]): { list: (laterFile: string) => string; later: string } {
  // These names also travel in the list itself, as laterScreens.
  const names = laterScreens();
  // Only the last part of the path counts: "mail/MailDialog" is looked up as "MailDialog".
  const isLater = ([path]: (typeof prefabs)[number]) => names.includes(path.slice(path.lastIndexOf("/") + 1));
  const packed = (some: typeof prefabs) => pack(Object.fromEntries(some));
  return {
    // A function, because the build names the later file after a hash of its content, which is
    // known only once `later` is packed.
    list: (file) =>
      JSON.stringify({
        pages: [],
        pictures: {},
        atlases: {},
        files: { later: { type: "prefabs", file } },
        json: { laterScreens: names },
        prefabs: packed(prefabs.filter((p) => !isLater(p))),
      } satisfies BundleIndex),
    later: JSON.stringify(packed(prefabs.filter(isLater))),
  };
}

/** `isDemo`: for the trial version. */
export const prefabs = (isDemo = false): Plugin => {
  const load = async (s: ViteDevServer, file: string) => dataOf(file, (await s.ssrLoadModule(file)).default);
  const failure = (file: string, e: unknown) => `${relative(folder, file)}: ${(e as Error).message}`;
  return {
    name: "prefabs",
    // Here an error from check ends the build, whereas the development server logs it and goes on.
    async generateBundle() {
      const { module } = await runnerImport<{ default: Record<string, Prefab> }>(ALL);
      const { list, later } = bundleOf(
        Object.entries(module.default)
          .filter(([file]) => (isDemo ? inDemo(file) : !leftOut(file)))
          .map(([file, p]) => dataOf(file, p)),
      );
      // The same content keeps its name, and changed content gets a new one, so an old cached copy
      // is not mistaken for it.
      const name = `later-${createHash("sha1").update(later).digest("hex").slice(0, 10)}.json`;
      this.emitFile({ type: "asset", fileName: `bundles/prefab/${name}`, source: later });
      this.emitFile({ type: "asset", fileName: "bundles/prefab/index.json", source: list(name) });
    },
    // The last class registered under a name counts, so a feature needs no reload.
    transform(code, id) {
      // At least one folder must lie between: "/GamePlay/mail/index.ts" gives "index", but
      // "/GamePlay/index.ts" gives nothing and falls through to null.
      const [, file] = /\/GamePlay\/(?:\w+\/)+(index|screens)\.ts$/.exec(id) ?? [];
      if (file === "index") return `${code}\nimport.meta.hot?.accept();`;
      // Vite hands the newly evaluated module to register.
      if (file === "screens")
        return `${code}\nimport { register } from "#main/registry";\nimport.meta.hot?.accept(register);`;
      return null;
    },
    configureServer(s) {
      // Sources are gathered anew for every request, for the list as for the later file. Connect
      // cuts the prefix off the url, hence the short "/index.json" below.
      s.middlewares.use("/bundles/prefab/", async ({ url }, reply) => {
        const all: [path: string, data: NodeData][] = [];
        for (const f of readdirSync(folder, { recursive: true, encoding: "utf8" }))
          if (f.endsWith(".prefab.ts"))
            try {
              all.push(await load(s, join(folder, f)));
            } catch (e) {
              s.config.logger.error(failure(join(folder, f), e)); // the other screens work meanwhile
            }
        reply.setHeader("Content-Type", "application/json");
        const { list, later } = bundleOf(all);
        reply.end(url === "/index.json" ? list("later.json") : later);
      });
    },
    hotUpdate: {
      order: "pre",
      async handler({ modules, server, file }) {
        // Vite calls this once per environment. For the browser an empty list keeps a saved prefab
        // from causing a reload, and undefined leaves other files to vite; the work below is done
        // for "ssr" alone.
        if (this.environment.name !== "ssr") return file.endsWith(".prefab.ts") ? [] : undefined;
        const changed = new Set<string>();
        const seen = new Set<unknown>();
        // Climbs from the saved module to all that import it, so saving a helper sends every
        // prefab built on it. `seen` ends the climb where imports form a circle.
        const up = (m: (typeof modules)[number]) => {
          if (seen.has(m)) return;
          seen.add(m);
          // Without this, ssrLoadModule would return the module as evaluated before the save.
          this.environment.moduleGraph.invalidateModule(m);
          if (m.file?.endsWith(".prefab.ts")) changed.add(m.file);
          m.importers.forEach(up);
        };
        modules.forEach(up);
        // The prefabs are evaluated on the server side, but the news must go to the browser.
        const { hot } = server.environments.client;
        for (const prefab of changed)
          try {
            // Each prefab has its own try, so a broken one shows its error while the rest still
            // arrive.
            const [path, data] = await load(server, prefab);
            hot.send("prefab", { path, data });
          } catch (e) {
            hot.send({ type: "error", err: { message: failure(prefab, e), stack: "" } });
          }
        return [];
      },
    },
  };
};
