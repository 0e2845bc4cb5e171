/*
 * Pairs each sample of the friends' screen with the page it opens on and with a function that
 * fills in the player data it shows. The two tables belong together by their keys, so a sample
 * renamed in one has to be renamed in the other.
 */
import type { Samples } from "#main/BaseView";
import { company } from "../../../server/company/company";
import type { Call } from "../../../server/Feature";
import type { SamplePlayers } from "../../sampleGame";
import { FriendType } from "./friendTypes";

const near = (from: number, to: number) =>
  company()
    .slice(from, to)
    .map(({ user }) => user.id);
/** Some with lunch, some who have theirs, and more behind the hedge. */
const picnic = ({ player: { friend } }: Call) => {
  // `slice` leaves out its end, so this takes up to twelve people. The indexes below reach 4, so
  // at least five are needed.
  const friends = near(150, 162);
  friend.friends = friends;
  friend.apply = near(200, 203);
  friend.sends = { [friends[2]!]: true, [friends[4]!]: true };
  friend.receives = { [friends[0]!]: false, [friends[4]!]: true };
};
const alone = ({ own }: Call) => void (own.hasBeenAsked = true);

export default {
  FriendView: {},
  "FriendView:alone": {},
  "FriendView:asking": { page: FriendType.TIANJIAHAOYOU },
  "FriendView:meeting": { page: FriendType.TIANJIAHAOYOU },
  "FriendView:leaving": { page: FriendType.SHANCHUHAOYOU },
  "FriendView:blocked": { page: FriendType.HEIMINGDAN },
} satisfies Samples;

export const players: SamplePlayers = {
  FriendView: picnic,
  "FriendView:alone": alone,
  "FriendView:asking": picnic,
  "FriendView:meeting": alone,
  "FriendView:leaving": picnic,
  "FriendView:blocked": ({ player }) => void (player.blacklist.blacklist = { [near(120, 121)[0]!]: true }),
};
