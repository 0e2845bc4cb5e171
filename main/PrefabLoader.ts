import { build } from "#engine/build";
import { Node } from "#engine/Node";
import { PrefabResManager } from "./PrefabResManager";

/** A node that holds a prefab as soon as it is loaded: node.add(new PrefabLoader("eff/shine")). */
export class PrefabLoader extends Node {
  private onLoaded: ((made: Node) => void) | undefined;
  private made: Node | undefined;

  constructor(path: string) {
    super(path);
    PrefabResManager.load(path, (prefab) => {
      if (!prefab || this.isDestroying()) return;
      this.made = this.add(build(prefab, {}));
      this.onLoaded?.(this.made);
    });
  }
  /** Runs f with what was built, at once when it is there. */
  LoadCallback(f: (made: Node) => void): void {
    if (this.made) f(this.made);
    else this.onLoaded = f;
  }
}
