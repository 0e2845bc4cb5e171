import "./board/pieces";
import "./textStyles";

export { FormationCommonDialog } from "./exchange/FormationCommonDialog";
export { FormationListDialog } from "./exchange/FormationListDialog";
export { Formation_Main } from "./Formation_Main";
