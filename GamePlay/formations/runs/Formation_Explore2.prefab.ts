/*
 * The shared run board, with 确定 as its label.
 */
import { runBoard } from "./parts";

export default runBoard("确定");
