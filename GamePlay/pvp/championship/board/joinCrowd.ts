import { ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { lookAtDuelist } from "#uikit/players";
import { inShort } from "../../../chat/sayings";
import { sendTyped } from "../../../chat/sendTyped";
import { ChatType } from "../../../chat/tabs";
import { nameOf } from "../../arena/playerNames";
import type { RollWarLayer2 } from "../RollWarLayer2";

/** ms for which a shout is remembered. */
const ECHO = 10 * 60_000;
/** Seconds in which the bubbles move on. */
const MOVE = 0.25;

/** The player hears the crowd, and can shout along. */
export function joinCrowd(view: RollWarLayer2): void {
  const { shouts, line, send } = view.ui;
  const chat = getModel("ChatModel");
  shouts.visible = line.visible = send.visible = chat.isThere();
  if (!chat.isThere()) return;
  chat.reqJoinRollWarChannel();
  const shout = () => sendTyped(view, line, ChatType.WarRoll, ShowTips);
  send.onTap(shout);
  line.onEnter(shout);
  let last = 0;
  const draw = () => {
    const from = 1000 * getModel("UserModel").getServerTime() - ECHO;
    const lines = chat.getChatData(ChatType.WarRoll).filter(({ time }) => time > from);
    const newest = lines.at(-1)?.id ?? 0;
    if (newest === last) return;
    last = newest;
    const isEnd = shouts.scrollController.percentage > 0.99 || lines.length < 4;
    shouts.show(
      lines,
      (cell, { sender, said }) => {
        const isBet = said.kind === "bet";
        cell.by.text = isBet ? said.who : nameOf(chat.getSenderInfo(sender));
        cell.words.text = isBet ? format(I18N("押{0}"), said.on) : inShort(said);
        cell.token.visible = isBet;
      },
      { shout: ({ sender }) => lookAtDuelist(sender) },
    );
    if (isEnd) shouts.scrollController.scrollToFooter(MOVE);
  };
  view.keepDrawn(draw, "ChatModel");
}
