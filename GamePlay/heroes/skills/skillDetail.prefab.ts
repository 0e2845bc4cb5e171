/*
 * Supplies the layout of the plain skill hint, taking the shared skill bubble as it is.
 */
import { skillBubble } from "./parts";

export default skillBubble();
