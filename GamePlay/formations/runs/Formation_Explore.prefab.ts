/*
 * The shared run board, with 出发 as its label.
 */
import { runBoard } from "./parts";

export default runBoard("出发");
