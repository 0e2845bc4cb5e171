export { UnionDonateDialog } from "./UnionDonateDialog";
