// What has been said: each message has a key of its own, and a channel knows the ids of its newest ones.
import type { MessageInfo } from "#proto/gen/messages";
import { KEPT } from "../../../GamePlay/chat/channels";
import { isNamed } from "../../answers";
import { type Gone, shared, sharedMap, type Whole, type World } from "../../Feature";

export type Message = Whole<MessageInfo>;
type At = Pick<World, "shared">;

const last = shared("lastChat", () => ({ id: 0 }));
const messages = sharedMap<Message>("chat");
const newest = sharedMap<number[], string>("chatIds");

/** Oldest first. */
export const idsIn = (world: At, channel: string): readonly number[] => newest(world).get(channel) ?? [];
export const messageOf = (world: At, id: number): Message | undefined => messages(world).get(id);

/** Ids grow for ever, over all channels. */
export function keep(world: World, commonPart: Message["commonPart"]): Message {
  const messageId = ++last(world).id;
  const message = { commonPart, serverPart: { messageId, serverTime: Math.floor(world.clock.ms) } };
  const ids = [...idsIn(world, commonPart.channelId), messageId];
  messages(world).set(messageId, message);
  newest(world).set(commonPart.channelId, ids.slice(-KEPT));
  for (const old of ids.slice(0, -KEPT)) messages(world).delete(old);
  return message;
}
/** What somebody said there goes, and what the game made others say of them; without anybody, all of it. */
export const forget = (world: At, channel: string, who?: Gone): void =>
  dropFrom(world, channel, (message) => !who || isAbout(message, who));
export function dropFrom(world: At, channel: string, isGone: (message: Message) => boolean): void {
  const gone = idsIn(world, channel).filter((id) => {
    const message = messageOf(world, id);
    return !message || isGone(message);
  });
  if (!gone.length) return;
  for (const id of gone) messages(world).delete(id);
  const left = idsIn(world, channel).filter((id) => !gone.includes(id));
  if (left.length) newest(world).set(channel, left);
  else newest(world).delete(channel);
}
function isAbout({ commonPart }: Message, { id, name }: Gone): boolean {
  const { senderUserId, gameType, content, extra } = commonPart;
  return senderUserId === id || (gameType > 0 && (isNamed(name, content) || isNamed(name, extra)));
}
