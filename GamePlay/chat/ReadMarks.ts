import type { MessageInfo } from "#proto/gen/messages";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { emChatChannel } from "./channels";
import { idOf } from "./im/IMData";

/** Kept on this device: how far each conversation was read. */
const KEPT = "PrivateChatMsgIdRecords";
const MOST = 10;
interface Mark {
  channelId: string;
  msgId: number;
}

/** Up to which message the player has read. What was said in public before the player came counts as read. */
export class ReadMarks {
  private readonly marks = new Map<string, number>();

  of(key: string): number {
    return this.marks.get(key) ?? 0;
  }
  private get kept(): Mark[] {
    const kept = getLoaclDataWithUId(KEPT);
    return Array.isArray(kept) ? kept.filter((mark) => typeof mark?.msgId === "number") : [];
  }

  /** A channel has other messages; the first ones tell where reading begins. */
  meet(channelId: string, messages: readonly MessageInfo[], player: number, said?: MessageInfo): void {
    if (this.marks.has(channelId) || !messages.length) return;
    const { channelType } = messages[0]!.commonPart!;
    const before = said ? idOf(said) - 1 : idOf(messages.at(-1)!);
    if (channelType !== emChatChannel.private) {
      this.marks.set(channelId, before);
      if (channelType === emChatChannel.World) this.marks.set("news", before);
      return;
    }
    // Whoever has answered has read what came before.
    const answers = messages.filter(({ commonPart }) => commonPart!.senderUserId === player);
    const mark = this.kept.find((mark) => mark.channelId === channelId)?.msgId ?? 0;
    this.marks.set(channelId, Math.max(mark, ...answers.map(idOf)));
  }
  /** True when something there was new. */
  read(key: string, id: number): boolean {
    if (id <= this.of(key)) return false;
    this.marks.set(key, id);
    if (key.startsWith("P")) {
      const others = this.kept.filter(({ channelId }) => channelId !== key);
      setLoaclDataWithUId(KEPT, [{ channelId: key, msgId: id }, ...others].slice(0, MOST));
    }
    return true;
  }
}
