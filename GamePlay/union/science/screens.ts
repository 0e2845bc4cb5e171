export { ComUnionSceneHint } from "./ComUnionSceneHint";
export { UnionAddEffectDialog } from "./UnionAddEffectDialog";
export { UnionBigUpgradeDialog } from "./UnionBigUpgradeDialog";
export { UnionForGingLayer } from "./UnionForGingLayer";
export { UnionSceneView } from "./UnionSceneView";
export { UnionUnlockSkillDialog } from "./UnionUnlockSkillDialog";
export { UnionUpgradeDialog } from "./UnionUpgradeDialog";
export { UnionUpgradeLayer } from "./UnionUpgradeLayer";
