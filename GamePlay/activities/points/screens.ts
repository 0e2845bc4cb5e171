export { ActScoreLayer } from "./ActScoreLayer";
