// Who belongs to a channel. It is asked for every message: whoever has left a guild hears nothing more of it.
import type { ChannelEntry } from "#proto/gen/messages";
import {
  crossId,
  emChatChannel,
  guildId,
  peerOf,
  privateId,
  rollWarId,
  worldId,
} from "../../../GamePlay/chat/channels";
import { somebody } from "../../company/company";
import type { Call, World } from "../../Feature";
import { unions } from "../guild/unions";

type Room = Pick<ChannelEntry, "channelId" | "channelType">;

const own: { [type: number]: ((call: Call) => string) | undefined } = {
  [emChatChannel.World]: ({ player }) => worldId(player.user.serverId),
  [emChatChannel.Guild]: ({ player }) => (player.guildP.base.guildId ? guildId(player.guildP.base.guildId) : ""),
  [emChatChannel.Cross]: ({ player }) => crossId(player.serverInfo.crossServerId),
  [emChatChannel.WarRoll]: ({ player }) => rollWarId(player.serverInfo.crossServerId),
};
/** Where many talk. */
export const roomsOf = (call: Call): string[] => Object.values(own).flatMap((idOf) => idOf!(call) || []);
export function belongs(call: Call, { channelId, channelType }: Room): boolean {
  if (channelType !== emChatChannel.private) return !!channelId && own[channelType]?.(call) === channelId;
  const peer = peerOf(channelId, call.id);
  return !!peer && channelId === privateId(call.id, peer) && !!somebody(call, peer);
}

/** Tells of each player who has joined a channel whether they may hear what is said there now. */
export function hearers(world: World, { channelId, channelType }: Room): (player: number) => boolean {
  if (channelType !== emChatChannel.Guild) return () => true;
  const members = unions(world).get(Number(channelId.split("_").at(-1)))?.members ?? {};
  return (player) => player in members;
}
