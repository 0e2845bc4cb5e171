// Frame animations: characters, effects and bullets. Pictures: "tex/role/<art>/<motion>_<direction>_<n>",
// "tex/sf/<name>/<n>", "tex/bullet/bullet/<name>_<n>"; n counts from 1, the middle of a picture lies on the node.
export { BulletAnimation } from "./animation/BulletAnimation";
export { type Counts, type RoleCounts, setFrameCounts } from "./animation/counts";
export { EffectSFAnimation } from "./animation/EffectSFAnimation";
export { LooperSFAnimation } from "./animation/LooperSFAnimation";
export { Motion, RoleSFAnimation } from "./animation/RoleSFAnimation";
export { SFAnimation } from "./animation/SFAnimation";
export { SpriteFrameResManager } from "./animation/SpriteFrameResManager";
