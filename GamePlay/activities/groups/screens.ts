export { ActCampSignLayer } from "./ActCampSignLayer";
