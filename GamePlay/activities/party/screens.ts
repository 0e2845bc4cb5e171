export { ActCarnivalLayer } from "./ActCarnivalLayer";
