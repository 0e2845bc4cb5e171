// The lunch that friends bring each other: what its button shows and does.
import type { Picture } from "#content/pictures.gen";
import { ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { LangWithParam } from "#main/text";
import { ask } from "#net/ask";
import type { PlayerCard } from "#net/HttpUtils";
import { SendType } from "./friendTypes";

/**
 * The look of one lunch button: its words, picture and colour, and what a tap sends. A look
 * without `run` has nothing to do, and those are the ones coloured "off".
 */
interface Look {
  text: string;
  box: Picture;
  color: "good" | "second" | "off";
  /** `eaten`: whose lunch it was. */
  run?(uid: number, eaten: (uids: readonly number[]) => void): void;
}
const model = () => getModel("FriendModel");
type Shown = { show?: readonly { count?: number }[] };
const tellAmount = ({ show }: Shown): void => {
  // A missing `show`, an empty one or a count of 0 brings no tip.
  if (show?.[0]?.count) ShowTips(LangWithParam("HY_34", [show[0].count]));
};

const sent: Look = { text: "HY_2", box: "tex/friends/lunchTied", color: "off" };
/**
 * Being a Record over SendType, this stops compiling when a new state is added without a look.
 */
const looks: Record<SendType, Look> = {
  [SendType.None]: { text: "HY_3", box: "tex/friends/lunchEmpty", color: "off" },
  [SendType.YIZENGSONG]: sent,
  [SendType.YILINGQU]: { text: "HY_3", box: "tex/friends/lunchEmpty", color: "off" },
  [SendType.KEZENGSONG]: {
    text: "送便当",
    box: "tex/friends/lunchTied",
    color: "second",
    run: (id) => ask("FriendServer", "Send", { id }, () => model().exchanged([id], [])),
  },
  [SendType.KELINGQU]: {
    text: "开吃",
    box: "tex/friends/lunchOpen",
    color: "good",
    run: (id, eaten) =>
      ask("FriendServer", "Receive", { id }, (reply) => {
        eaten([id]);
        // The first list holds those who get a lunch, the second those whose lunch was eaten.
        // Receiving names the friend in both, sending only in the first.
        model().exchanged([id], [id]);
        tellAmount(reply);
      }),
  },
};
export const gift = ({ uid }: PlayerCard): Look => looks[model().getSendType(uid)];

/** All that waits is eaten, and everybody has something. */
export function sendAndClaimAll(eaten: (uids: readonly number[]) => void): void {
  ask("FriendServer", "SendAndReceiveAll", {}, (reply) => {
    const receives = reply.result?.data?.friend?.receives ?? {};
    // Object keys are strings, so they become numbers again, and ids marked false drop out: { 7:
    // true, 9: false } leaves [7].
    const claimed = Object.keys(receives)
      .map(Number)
      .filter((uid) => receives[uid]);
    eaten(claimed);
    model().exchanged(model().getAllFriendData().friends, claimed);
    tellAmount(reply);
  });
}
