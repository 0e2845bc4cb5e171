/*
 * The notice page without a queue, its table beginning at 640.
 */
import { notice } from "./notice";

export default notice();
