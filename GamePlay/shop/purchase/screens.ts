export { MacOsPayDialog } from "./MacOsPayDialog";
