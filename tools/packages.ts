// The mini-game as its store takes it: a first package, and others that load when something in them is asked for.
import { mkdirSync, readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from "node:fs";
import { dirname } from "node:path";
import type { Plugin } from "vite";
import { packageOf, packages } from "./delivery.ts";

/** What the store takes of all packages together, in MB. */
export const STORE_LIMIT = 20;
/** All files below a folder, in MB. */
export const sizeOf = (folder: string): number =>
  readdirSync(folder, { recursive: true, withFileTypes: true }).reduce(
    (sum, file) => sum + (file.isFile() ? statSync(`${file.parentPath}/${file.name}`).size : 0),
    0,
  ) / 1e6;

/** Moves the bundles' files to their packages, those of `others` to a folder that is served from the address `remote`. */
export const packed = (remote: string): Plugin => ({
  name: "packages",
  enforce: "post",
  generateBundle() {
    const names = Object.keys(packages);
    const subpackages = names.map((name) => ({ name, root: `packages/${name}/` }));
    const settings = { deviceOrientation: "portrait", showStatusBar: false, subpackages };
    this.emitFile({ type: "asset", fileName: "game.json", source: JSON.stringify(settings) });
    // Each package must have a script; only one has something to say.
    for (const name of names.filter((name) => name !== "screens"))
      this.emitFile({ type: "asset", fileName: `packages/${name}/game.js`, source: "" });
  },
  writeBundle: {
    order: "post",
    sequential: true,
    handler({ dir }) {
      rmSync(`${dir}-remote`, { recursive: true, force: true });
      for (const bundle of readdirSync(`${dir}/bundles`)) {
        const folder = `${dir}/bundles/${bundle}`;
        let list = readFileSync(`${folder}/index.json`, "utf8");
        for (const file of readdirSync(folder)) {
          const name = packageOf(`${bundle}/${file}`);
          if (!name) continue;
          const away = remote && name === "others";
          const to = away ? `${dir}-remote/${bundle}/${file}` : `${dir}/packages/${name}/${bundle}/${file}`;
          mkdirSync(dirname(to), { recursive: true });
          renameSync(`${folder}/${file}`, to);
          list = list.replaceAll(
            `"${file}"`,
            `"${away ? `${remote}${bundle}` : `/packages/${name}/${bundle}`}/${file}"`,
          );
        }
        writeFileSync(`${folder}/index.json`, list);
      }
      if (sizeOf(dir!) > STORE_LIMIT)
        this.warn(`above the store's ${STORE_LIMIT} MB: let BUNDLES_URL name an address for the package "others"`);
    },
  },
});
