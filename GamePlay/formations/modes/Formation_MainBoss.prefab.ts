/*
 * Uses the common layout for one team with nothing added.
 */
import { modeBoard } from "./parts";

export default modeBoard();
