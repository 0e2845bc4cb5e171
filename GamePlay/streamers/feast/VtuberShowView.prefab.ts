/*
 * Lays out the joining feast: what somebody brings, then their steps.
 */
import { several } from "#uikit/pieces";
import { brings, step } from "../page/parts";
import { feast } from "./parts";

export default feast("VTUBER_JOINED", {
  brings: brings(),
  steps: several({ dir: "col", gap: 6 }, step()),
});
