/*
 * Builds the dialog's layout entirely through the shared stageDone helper.
 */
import { stageDone } from "../../heroes/stages/parts";

export default stageDone("");
