/*
 * The notice page with a queue, its table beginning at 830.
 */
import { notice } from "./notice";

export default notice("tex/event/line");
