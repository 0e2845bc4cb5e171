import { Setting } from "#content/tab";
import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import type { ChatType } from "../../chat/tabs";
import type { tickerKids } from "./parts";

/** Setting: seconds for which a line stands, however much is said. */
const READING = 32008;

/** Whoever shows it refreshes it with each change of the chat, and every second. */
export class Ticker extends Piece<Names<typeof tickerKids>> {
  /** Where a tap opens the chat, unless the line itself says so. */
  opens: ChatType | undefined;
  private shown = "";
  private since = 0;

  override ready(): void {
    const chat = getModel("ChatModel");
    this.onTap(() => chat.show(this.opens ?? chat.getCurrentChatChannel()));
  }
  refresh(): void {
    const { slip, channel, words, unread } = this.ui;
    const chat = getModel("ChatModel");
    unread.show(chat.getChatEntranceRed());
    const now = getModel("UserModel").getServerTime();
    if (now < this.since + Setting[READING]) return;
    const {
      content = I18N("街坊们在聊什么？"),
      channelName = I18N("聊天"),
      picName = "blue" as const,
    } = chat.getCurrentChatEntranceData() ?? {};
    if (content !== this.shown) this.since = now;
    this.shown = content;
    slip.pic = `tex/ui/pill/${picName}`;
    channel.text = channelName;
    words.text = content;
  }
}
