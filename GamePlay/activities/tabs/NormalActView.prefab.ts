/*
 * The shared tab layout, in its default `activity` group.
 */
import { tabbed } from "./tabbed";

export default tabbed();
