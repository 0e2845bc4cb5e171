/*
 * Opens a letter of MAX that `producer` leaves unanswered, so its talk can be played.
 */
import { MAX, stepOf } from "#content/streamers";
import type { Samples } from "#main/BaseView";
import type { SamplePlayers } from "../../sampleGame";
import { producer } from "../samples";

export default { VtuberChatDialog: { vtuberId: MAX, awardId: stepOf(MAX, 6) } } satisfies Samples;
export const players: SamplePlayers = { VtuberChatDialog: producer };
