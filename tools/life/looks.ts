/*
 * Activates titles and rides that are owned but not yet active, and marks such frames as seen
 * through the user model instead of a request. Titles and frames go by their showId, rides by
 * their id.
 */
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { Kind } from "../../GamePlay/player/looks/kind";
import type { Habit } from "./playing/Habit";

const user = () => getModel("UserModel");

/** Tries on new frames, titles and rides: titles make everybody stronger. */
export default {
  door: "phone",
  glows: () => user().getUnActivateRed(),
  visit() {
    for (const { own, active, showId } of user().getTitleList())
      if (own && !active) ask("DecorationServer", "Active", { id: showId!, iType: Kind.Title });
    for (const { own, active, id } of user().getBookList())
      if (own && !active) ask("DecorationServer", "Active", { id, iType: Kind.Ride });
    for (const { own, active, showId } of user().getHaedFrameList())
      if (own && !active) user().setCheckedFrame(showId!);
  },
} satisfies Habit;
