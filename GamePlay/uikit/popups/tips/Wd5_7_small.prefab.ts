/*
 * Uses the shared text bubble as it is, without settings of its own.
 */
import { textBubble } from "../../pieces";

export default textBubble();
