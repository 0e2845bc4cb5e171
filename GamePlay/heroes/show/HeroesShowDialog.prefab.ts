/*
 * Fills the shared entrance frame with stars, camp and job, and a row of skill icons below the
 * name.
 */
import { box, label, row } from "#engine/prefab";
import { several, skillIcon, stars } from "#uikit/pieces";
import { campMark } from "../parts";
import { entrance } from "./parts";

export default entrance(
  "新伙伴到店",
  {
    stars: stars({ size: "L" }),
    _job: row({ gap: 8 }, { _camp: campMark(36), job: label("", "side") }),
    skills: several({ gap: 12 }, box({}, { icon: skillIcon() })),
  },
  "太好了！",
);
