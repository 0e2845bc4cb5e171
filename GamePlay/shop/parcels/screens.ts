export { ActTiggerGiftDialog } from "./ActTiggerGiftDialog";
