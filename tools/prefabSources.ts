import type { Prefab } from "../engine/prefab";

/**
 * Loads all prefabs at once: their default exports by path.
 */
export default import.meta.glob<Prefab>("../GamePlay/**/*.prefab.ts", { eager: true, import: "default" });
