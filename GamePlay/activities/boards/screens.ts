export { ActAdBoardLayer } from "./ActAdBoardLayer";
export { ActAdditionLayer } from "./ActAdditionLayer";
export { ActAddMiniProgramLayer } from "./ActAddMiniProgramLayer";
export { ActExtraDropsLayer } from "./ActExtraDropsLayer";
export { ActLinkageLayer } from "./ActLinkageLayer";
