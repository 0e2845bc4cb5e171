export { UnionGetRedEnvelopeDialog } from "./UnionGetRedEnvelopeDialog";
export { UnionRedEnvelopeDialog } from "./UnionRedEnvelopeDialog";
