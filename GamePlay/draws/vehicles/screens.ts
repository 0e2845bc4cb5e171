export { DrawBookView } from "./DrawBookView";
