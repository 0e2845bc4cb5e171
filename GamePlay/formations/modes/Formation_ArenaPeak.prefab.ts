/*
 * Uses the common layout of two sides with nothing added.
 */
import { boardOfSides } from "./parts";

export default boardOfSides();
