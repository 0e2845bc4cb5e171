// The chat, as other features use it. `ChatModel` will have these methods and replace this file; until then nobody hears
// anything.

/** What a union says of itself to the whole world. */
export interface RecruitCard {
  content: string;
  guildId: number;
  name: string;
  level: number;
  areaCode: number;
  avart: number;
  flag: number;
  /** Whoever wants to join has to be accepted; and the power that it takes. */
  typeIndex: boolean;
  power: number;
}
/** A member's wish, or thanks for it. */
export interface HelpMessage {
  itemId: number;
  count: number;
  /** The member's own id. */
  otherPlayerId: number;
  comPlete: boolean;
}

export const chat = {
  /** Whatever only leads to the chat hides without it. */
  isThere: (): boolean => false,
  /** Opens the window: 1 at the world's part, 3 at the union's. */
  show(_chatType: 1 | 3): void {},
  /** The newest line, for a ticker; nothing once it is old. */
  getCurrentChatEntranceData: ():
    | { picName: string; channelName: string; currentChatType: number; content: string }
    | undefined => undefined,
  /** Others see the player's new name, looks or union. */
  updateUserInfo(): void {},

  reqExitGuildChannel(_guildId: number): void {},
  sendUnionRecruitment(_card: RecruitCard): void {},
  sendUnionHelp(_help: HelpMessage): void {},
  /** Thanks to the sender of an envelope, whose name it is. */
  sendUnionRedEnvelope(_thanks: { content: string; name: string }): void {},

  /** Tells the world of a purchase. `id`: a row of the table "chatsystem". */
  sendSystemItem(_id: string): void {},

  reqJoinRollWarChannel(): void {},
  reqExitRollWarChannel(): void {},
  getRollWarChatChannelId: (): string => "",
  sendWarRollBetMsg(_content: string, _gameType: number, _channelId: string): void {},
};
