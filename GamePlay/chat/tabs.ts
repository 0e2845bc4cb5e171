// The chat's window has a tin for each kind of talk.
import { emChatChannel } from "./channels";

export const ChatType = { WarRoll: -4, System: 0, World: 1, Private: 2, Union: 3, Partition: 4 } as const;
export type ChatType = (typeof ChatType)[keyof typeof ChatType];

const channels: { [type in ChatType]?: emChatChannel } = {
  [ChatType.WarRoll]: emChatChannel.WarRoll,
  [ChatType.World]: emChatChannel.World,
  [ChatType.Private]: emChatChannel.private,
  [ChatType.Union]: emChatChannel.Guild,
  [ChatType.Partition]: emChatChannel.Cross,
};
/** News have no channel of their own: they come with the world's. */
export const convertChatTypeToChatChannel = (type: ChatType): emChatChannel | undefined => channels[type];
export const tabOf = (channel: number): ChatType =>
  (Number(Object.entries(channels).find(([, of]) => of === channel)?.[0]) as ChatType) || ChatType.World;

/** As they stand in the window, and in a line on the street. */
export const tabLooks = {
  [ChatType.System]: { name: "新鲜事", tin: "news", pill: "red" },
  [ChatType.World]: { name: "世界", tin: "world", pill: "blue" },
  [ChatType.Private]: { name: "私聊", tin: "private", pill: "red" },
  [ChatType.Union]: { name: "商会", tin: "guild", pill: "purple" },
  [ChatType.Partition]: { name: "跨街", tin: "streets", pill: "green" },
} as const;
export type WindowTab = keyof typeof tabLooks;
