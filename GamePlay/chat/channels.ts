// Who talks where, as the client and the chat's service both name it.

/** This game, among those that a chat's service may have. */
export const APP = 1;

/** The kinds of channels. */
export const emChatChannel = { WarRoll: -4, Cross: -3, private: -1, World: 1, Guild: 2 } as const;
export type emChatChannel = (typeof emChatChannel)[keyof typeof emChatChannel];

export const worldId = (server: number): string => `C${APP}_serverId_${server}`;
export const guildId = (guild: number): string => `C${APP}_guildId_${guild}`;
export const crossId = (group: number): string => `C${APP}_Cross_${group}`;
/** Around the championship's board. */
export const rollWarId = (group: number): string => `C${APP}_RollWar_${group}`;
/** Both players name it alike. */
export const privateId = (one: number, other: number): string =>
  `P${APP}_${Math.min(one, other)}_${Math.max(one, other)}`;
/** Who talks with this player there; 0 where they have no business. */
export function peerOf(channel: string, player: number): number {
  const [, one, other] = /^P\d+_(\d+)_(\d+)$/.exec(channel)?.map(Number) ?? [];
  return one === player ? other! : other === player ? one! : 0;
}

/** What a message is; above 0 the game has made it. */
export const ChatGameType = {
  Text: 0,
  System: 1,
  UnionRecruit: 2,
  UnionHelp: 3,
  WarRollBet: 4,
  UnionDec: 6,
  UnionRed: 7,
  StaticExpression: 8,
} as const;
export type ChatGameType = (typeof ChatGameType)[keyof typeof ChatGameType];

/** The newest of a channel that are kept, here and there. */
export const KEPT = 200;
/** Letters of a message that the game has made. */
export const MADE_LETTERS = 1000;
