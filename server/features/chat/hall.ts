// Who is in the chat now, and hears what is said.
import { encode } from "#proto/codec";
import type { Init, Messages } from "#proto/gen/messages";
import { emChatChannel } from "../../../GamePlay/chat/channels";
import { cards } from "../../cards";
import type { World } from "../../Feature";
import type { Game } from "../../Game";
import type { Message } from "./messages";
import { hearers } from "./rooms";

/** A player's line to the chat. */
interface Hearer {
  readonly run: number;
  readonly joined: ReadonlySet<string>;
  hear(bytes: Uint8Array): void;
  close(): void;
}
const halls = new WeakMap<Game, Map<number, Hearer>>();
/** Who is in the chat now, by player. */
export function hallOf(game: Game): Map<number, Hearer> {
  const hall = halls.get(game) ?? new Map<number, Hearer>();
  halls.set(game, hall);
  return hall;
}

/** How others see whoever speaks: as they are now. */
function senderOf(world: World, userId: number): Init<Messages["SenderInfo"]> {
  const card = cards(world).get(userId);
  if (!card) return { userId };
  const { name: userName, serverId, serverName, avatarInfo } = card;
  const { avatar, avatarUrl, frame, title } = avatarInfo;
  const userExtra = JSON.stringify({ serverName, avatarUrl, frame, title });
  return { userId, userInfo: { userId, userName, serverId, headPic: String(avatar), userExtra } };
}
export const sendersOf = (world: World, ids: readonly number[]): { [id: string]: Init<Messages["SenderInfo"]> } =>
  Object.fromEntries([...new Set(ids)].map((id) => [id, senderOf(world, id)]));

/** Whoever is in the channel hears it once it is kept; whoever wrote it has an answer, and hears it only among strangers. */
export function tell(world: World, message: Message): void {
  const { channelType, channelId, senderUserId, receiverId } = message.commonPart;
  const push = { senderInfo: senderOf(world, senderUserId), messageInfo: message };
  const bytes = packed("NewMessagePush", push);
  const isAlone = channelType === emChatChannel.private;
  const mayHear = hearers(world, message.commonPart);
  const hearsOwn = channelType < emChatChannel.private;
  world.afterwards((game) => {
    const hall = hallOf(game);
    if (isAlone) return hall.get(receiverId)?.hear(bytes);
    for (const [player, line] of hall)
      if (line.joined.has(channelId) && mayHear(player) && (hearsOwn || player !== senderUserId)) line.hear(bytes);
  });
}

/** A frame. */
export function packed<N extends keyof Messages>(name: N, body: Init<Messages[N]>, reqId = 0): Uint8Array {
  return encode("NetMsg", { msgId: name, msgData: encode(name, body), reqId });
}
