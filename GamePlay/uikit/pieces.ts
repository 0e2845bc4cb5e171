// Finished pieces for prefabs: every screen is put together from these. What they do is in their classes (pieces/).
export { grid } from "#engine/prefab";
export * from "./parts/badges";
export * from "./parts/buttons";
export * from "./parts/cells";
export { emptyList } from "./parts/empty";
export * from "./parts/fighterCard";
export * from "./parts/frames";
export * from "./parts/hints";
export { type Home, type HostName, heap, wares } from "./parts/hosts";
export * from "./parts/lines";
export * from "./parts/lineUp";
export * from "./parts/marks";
export * from "./parts/menu";
export * from "./parts/numbers";
export * from "./parts/rewards";
export * from "./parts/surfaces";
export * from "./parts/tabs";
export * from "./parts/things";
