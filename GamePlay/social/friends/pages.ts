// The pages of the friends' screen: whom each lists, and what can be done with them.
import { escapeText } from "#engine/text";
import { ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang, LangWithParam } from "#main/text";
import { ask } from "#net/ask";
import type { PlayerCard } from "#net/HttpUtils";
import { dialogWd1_3 } from "#uikit/openPopups";
import { playerName } from "#uikit/playerName";
import { gift, sendAndClaimAll } from "./lunch";

/** What one can be done with somebody: a button's words, and what it does. */
export interface Deed {
  text: string;
  run(card: PlayerCard): void;
}
interface Foot {
  text: string;
  run(): void;
}
export interface Page {
  /** Whom it lists, by their ids. */
  uids(): readonly number[];
  /** Brings them into the order in which they are seen. */
  sort?(cards: PlayerCard[]): PlayerCard[];
  /** Says when they were last here. */
  seen?: true;
  lunch?: typeof gift;
  yes?: Deed;
  no?: Deed;
  act?: Deed;
  /** In place of the button once it is done. */
  done?(card: PlayerCard): string;
  empty: string;
  /** The way on when nobody is there; the buttons at the foot go then. */
  way?: Foot;
  main?: Foot;
  other?: Foot;
}

const model = () => getModel("FriendModel");
/** Nobody is asked or taken in beyond the limit. */
const ifRoom = (run: () => void): void => (model().isFull ? ShowTips(Lang("HY_39")) : run());

function remove({ uid }: PlayerCard): void {
  const gone = () =>
    ask("FriendServer", "Delete", { id: uid }, () => {
      ShowTips(Lang("HY_32"));
      model().leaveOut([uid], "friends");
    });
  if (model().refreshFlag) return gone();
  dialogWd1_3({
    title: Lang("HY_5"),
    rxdesc: Lang("HY_22"),
    select: model().refreshFlag,
    callback1: gone,
    callback3: () => {
      model().refreshFlag = !model().refreshFlag;
    },
  });
}
function unblock({ uid }: PlayerCard, then: () => void): void {
  ask("BlacklistServer", "Remove", { uid }, () => {
    getModel("BlackListModel").removeFromList(uid);
    ShowTips(Lang("HY_45"));
    then();
  });
}

/** `load`: the list has others now. `back`: to the friends. `meet`: to those whom one may know. `eaten`: whose lunch was claimed. */
export function friendPages(
  load: () => void,
  back: () => void,
  meet: () => void,
  eaten: (uids: readonly number[]) => void,
) {
  let recommended: readonly number[] = [];
  const asked = new Set<number>();
  const recommend = () =>
    ask("FriendServer", "Recommend", {}, ({ friendIds = [] }) => {
      recommended = friendIds;
      load();
    });
  const apply = (ids: readonly number[], text: string) =>
    ask("FriendServer", "Apply", { ids: [...ids] }, () => {
      for (const id of ids) asked.add(id);
      ShowTips(Lang(text));
      load();
    });
  const answerAll = (method: "AgreeAll" | "RefuseAll", text: string) => {
    if (model().getApplyRed()) ask("FriendServer", method, {}, () => ShowTips(Lang(text)));
  };

  const friends: Page = {
    uids: () => model().getAllFriendData().friends,
    sort: (cards) => model().sortFriends(cards),
    seen: true,
    lunch: gift,
    empty: "HY_21",
    way: { text: "结识", run: meet },
    main: { text: "HY_6", run: () => sendAndClaimAll(eaten) },
  };
  const asking: Page = {
    uids: () => model().getAllFriendData().apply,
    yes: {
      text: "HY_17",
      run: ({ uid, name }) =>
        ifRoom(() =>
          ask("FriendServer", "Agree", { id: uid }, () => {
            ShowTips(LangWithParam("HY_40", [escapeText(playerName(name))]));
            model().leaveOut([uid], "apply");
          }),
        ),
    },
    no: {
      text: "HY_16",
      run: ({ uid }) => ask("FriendServer", "Refuse", { id: uid }, () => model().leaveOut([uid], "apply")),
    },
    empty: "HY_37",
    way: { text: "结识", run: meet },
    other: { text: "HY_18", run: () => answerAll("RefuseAll", "HY_42") },
    main: { text: "HY_19", run: () => ifRoom(() => answerAll("AgreeAll", "HY_41")) },
  };
  const meeting: Page = {
    uids: () => recommended,
    act: { text: "HY_9", run: ({ uid }) => ifRoom(() => apply([uid], "HY_30")) },
    done: ({ uid }) => (asked.has(uid) || model().isFriend(uid) ? I18N("已经问过了") : ""),
    empty: "HY_50",
    way: { text: "再找找", run: recommend },
    other: { text: "HY_10", run: recommend },
    main: {
      text: "HY_11",
      run: () => {
        const left = recommended.filter((uid) => !asked.has(uid) && !model().isFriend(uid));
        if (left.length) apply(left, "HY_44");
      },
    },
  };
  const leaving: Page = {
    uids: friends.uids,
    sort: (cards) => model().sortDeleteFriends(cards),
    seen: true,
    act: { text: "HY_24", run: remove },
    empty: "HY_21",
    main: { text: "HY_20", run: back },
  };
  const blocked: Page = {
    uids() {
      const list = getModel("BlackListModel").getBlacklist();
      return Object.keys(list)
        .map(Number)
        .filter((uid) => list[uid]);
    },
    sort: (cards) => model().sortBlackFriends(cards),
    seen: true,
    act: { text: "HY_23", run: (card) => unblock(card, load) },
    empty: "HY_49",
    main: { text: "HY_47", run: back },
  };
  return { friends, asking, meeting, leaving, blocked, recommend };
}
