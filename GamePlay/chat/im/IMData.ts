import type { MessageInfo, SenderInfo } from "#proto/gen/messages";
import { KEPT } from "../channels";

export const idOf = ({ serverPart }: MessageInfo): number => serverPart?.messageId ?? 0;

/** What has been said, by channel, and who said it. Each message is there once and in the order of the service, however it came. */
export class IMData {
  private readonly channels = new Map<string, MessageInfo[]>();
  private readonly senders = new Map<number, SenderInfo>();

  /** The newest, oldest first. It is another list after each change. */
  getHistoryMsgList(channel: string): readonly MessageInfo[] {
    return this.channels.get(channel) ?? [];
  }
  /** Gives those that are new here. */
  add(channel: string, messages: readonly MessageInfo[]): MessageInfo[] {
    const held = this.getHistoryMsgList(channel);
    const known = new Set(held.map(idOf));
    const news = messages.filter((message) => {
      const id = idOf(message);
      return id && !known.has(id) && known.add(id);
    });
    if (!news.length) return [];
    const all = [...held, ...news].sort((a, b) => idOf(a) - idOf(b));
    this.channels.set(channel, all.slice(-KEPT));
    return news;
  }
  /** Of the newest ids in a channel those to ask for: the last few, and whatever came since the first one that is here. */
  missing(channel: string, ids: readonly number[], few: number): number[] {
    const held = this.getHistoryMsgList(channel);
    const known = new Set(held.map(idOf));
    const first = held.length ? idOf(held[0]!) : Infinity;
    return [...ids]
      .sort((a, b) => b - a)
      .filter((id, i) => !known.has(id) && (i < few || id > first))
      .slice(0, KEPT);
  }
  levelChannel(channel: string): void {
    this.channels.delete(channel);
  }

  recordSenderInfo(senders: { readonly [id: string]: SenderInfo }): void {
    for (const sender of Object.values(senders)) this.senders.set(sender.userId, sender);
  }
  getUserInfo(id: number): SenderInfo | undefined {
    return this.senders.get(id);
  }
}
