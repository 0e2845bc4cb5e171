// What there is to wear: faces, frames, titles and rides, each with its questions and answers.
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import type { Look } from "../../startup/player/UserLooks";
import { Kind } from "./kind";

export interface Rail {
  /** Faces go their own way to the server. */
  kind?: Kind;
  looks(): Look[];
  /** A row of "show", or 0. */
  worn(): number;
  /** Something here is new. */
  red(): boolean;
  /** When nothing is chosen, and when it is not the player's. */
  none: string;
  missing: string;
  takeOff?(): void;
}

/** The picture of the player's account in the messaging app stands among the faces under this number. */
export const OWN_PICTURE = -1;

const user = () => getModel("UserModel");
const rowOf = (item: number): number => tab.showitem[item]?.titleID ?? 0;

export const rails: readonly Rail[] = [
  {
    looks: () => [
      ...(user().getWechatAvatar() ? [{ id: OWN_PICTURE, own: true, rank: 0 }] : []),
      ...user().getHaedPicList(),
    ],
    worn() {
      const { avatar, avatarUrl } = user().getHeadPicInfo();
      return avatarUrl ? OWN_PICTURE : avatar;
    },
    red: () => false,
    none: "暂未选择头像",
    missing: "暂未获得该头像",
  },
  {
    kind: Kind.Frame,
    looks: () => user().getHaedFrameList(),
    worn: () => rowOf(user().getCurrentHeadFrameId().showId),
    red: () => user().ifHaveUnActivateFrame(),
    none: "暂未选择头像框",
    missing: "暂未获得该头像框",
    takeOff: () => user().unLoadAvatarFrame(),
  },
  {
    kind: Kind.Title,
    looks: () => user().getTitleList(),
    worn: () => rowOf(user().getCurrentTitleId().showId),
    red: () => user().getTitleUnActivateRed(),
    none: "暂未选择称号",
    missing: "暂未获得该称号",
    takeOff: () => user().unLoadTitle(),
  },
  {
    kind: Kind.Ride,
    looks: () => user().getBookList(),
    worn: () => user().getCurrentBookId(),
    red: () => user().ifHaveUnActivateBook(),
    none: "暂未选择座驾",
    missing: "暂未获得该座驾",
    takeOff: () => user().unLoadBook(),
  },
];

/** Titles and rides are unpacked before they can be worn. */
export const waits = ({ kind }: Rail, { own, active }: Look): boolean =>
  own && !active && !!kind && kind !== Kind.Frame;
/** Frames shine until somebody has looked at them. */
export const isNew = (rail: Rail, look: Look): boolean =>
  waits(rail, look) || (rail.kind === Kind.Frame && look.own && !look.active);
