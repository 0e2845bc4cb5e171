/*
 * Hands on the feast of the streamers, unchanged, as default export.
 */
import { feast } from "../streamers/feast";

export default feast;
