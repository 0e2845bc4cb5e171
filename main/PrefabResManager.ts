import { hasFile, loadedFile, loadFile, setJson } from "#engine/assets";
import type { NodeData } from "#engine/data";
import { error } from "#engine/log";

/** The node trees of screens and effects, by path: "ui/<group>/<class>", "eff/<name>". */
export const PrefabResManager = {
  get: (path: string): NodeData | undefined => (hasFile(path) ? (loadedFile("json", path) as NodeData) : undefined),
  /** Calls back at once when it is there; with nothing when it can't be had. */
  load(path: string, done: (prefab: NodeData | undefined) => void): void {
    const prefab = this.get(path);
    if (prefab) return done(prefab);
    loadFile("json", path).then(
      (data) => done(data as NodeData),
      (e) => {
        error("prefab", path, e);
        done(undefined);
      },
    );
  },
  set: (path: string, prefab: NodeData): void => setJson(path, prefab),
};
