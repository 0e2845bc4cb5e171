/*
 * Lays out the breakthrough feast: growth first, then what was learned.
 */
import { several } from "#uikit/pieces";
import { growth, step } from "../page/parts";
import { feast } from "./parts";

export default feast("VTUBER_FEAST", { growth: growth(), learned: several({ dir: "col" }, step()) });
