// Screens around the street that come after the first minutes.
import "./hub/pieces";

export { EntranceView } from "./hub/EntranceView";
export { ImproveMainView } from "./improve/ImproveMainView";
