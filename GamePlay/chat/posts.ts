// What other features say in the chat.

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

/** Thanks to the sender of an envelope, whose name it is. */
export interface EnvelopeThanks {
  content: string;
  name: string;
}
