/*
 * Lays out a purchase dialog with the remaining count, a large button and the gift's contents on
 * the counter; title and button start without text.
 */
import { label } from "#engine/prefab";
import { button, dialog, rewardStrip } from "../../pieces";

export default dialog(
  "common",
  "",
  { left: label("", "body"), buy: button("", { size: "L" }) },
  { stall: "counter", goods: { gift: rewardStrip({ size: 100, most: 2.4, left: 270, top: 80 }) } },
);
