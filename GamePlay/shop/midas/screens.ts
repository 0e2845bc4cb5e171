export { MidasDialog } from "./MidasDialog";
