/*
 * A screen-wide area for taps, with the shared speech pieces built after it.
 */
import { box, prefab } from "#engine/prefab";
import { speechKids } from "./speech";

export default prefab(
  "guide",
  { w: "fill", h: "fill" },
  {
    tap: box({ w: "fill", h: "fill" }, {}),
    speech: box({ w: "fill", h: "fill", safe: true }, speechKids),
  },
);
