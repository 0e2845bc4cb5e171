/*
 * Adds a note each for the favoured camp and job.
 */
import { modeBoard, note } from "./parts";

export default modeBoard({
  _camp: note("campIcon", "campBonus"),
  _job: note("jobIcon", "jobBonus"),
});
