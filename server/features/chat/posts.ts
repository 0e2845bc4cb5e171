// What a player may say, and how it is kept. Nothing in it is taken from the player that the server knows better.
import { CHAT_LINE } from "#content/settings";
import { Setting, tab } from "#content/tab";
import type { MessageInfoCommonPart } from "#proto/gen/messages";
import { ChatGameType, emChatChannel, MADE_LETTERS, peerOf } from "../../../GamePlay/chat/channels";
import { CommonOpCode } from "../../../GamePlay/chat/im/result";
import { checkInputValid } from "../../../GamePlay/shared/names";
import { type Call, sharedMap } from "../../Feature";
import { unionOf } from "../guild/unions";
import { hasBadWords } from "./badWords";
import { dropFrom, keep, type Message } from "./messages";
import { belongs } from "./rooms";

/** Ends a request with a code of the chat. */
export class Unheard extends Error {
  constructor(readonly code: number) {
    super(`refused with code ${code}`);
  }
}

/**
 * Every channel type gets the same limit except private, whose frequency of 0 agrees with
 * mustNotRush letting private lines through.
 */
export const limits = (): object => {
  const [characterCount, frequency] = Setting[CHAT_LINE];
  const { private: alone, ...all } = emChatChannel;
  const limit = { lordLevel: 1, characterCount, frequency };
  return {
    ...Object.fromEntries(Object.values(all).map((type) => [type, limit])),
    [alone]: { ...limit, frequency: 0 },
  };
};

/**
 * What is remembered of a player between posts: enough to answer a repeated one and to hold back
 * one that comes too early.
 */
interface Last {
  postId: number;
  serverPart: Message["serverPart"];
  /** When the player may say more, by channel type; in ms. */
  next: { [channelType: number]: number };
}
const lastPosts = sharedMap<Last>("lastPost");
export const forgetLastPost = (call: Call): void => lastPosts(call).delete(call.id);

type Said = Pick<MessageInfoCommonPart, "content" | "extra">;
type Made = {
  channels: readonly number[];
  /** Of each player only the newest stays. */
  isOnlyOne?: boolean;
  /**
   * Turns what the player sent into what is kept, or throws. The object in extra becomes JSON only
   * in say.
   */
  said(call: Call, said: Said): { content: string; extra?: object };
};
const { World, Guild, WarRoll, Cross, private: Private } = emChatChannel;

/**
 * Returns never, so it can stand wherever a value is expected, as in "unionOf(call) ?? refuse()".
 */
const refuse = (): never => {
  throw new Unheard(CommonOpCode.CommonInvalidArgs);
};
const words = (text: string): string => (checkInputValid(text) ? text : refuse());

/** JSON of the player's, field by field. */
function read<T extends { [name: string]: string | number | boolean }>(text: string, like: T): T {
  let given: any;
  try {
    given = JSON.parse(text);
  } catch {
    // Broken JSON then fails at the first field asked for and is refused like a wrong type.
    given = undefined;
  }
  for (const [name, value] of Object.entries(like)) {
    // The example value sets the type: for { count: 0 } a count of "3" or none at all is refused.
    // Fields that are not in the example are dropped below.
    if (typeof given?.[name] !== typeof value) refuse();
    if (typeof value === "string") words(given[name]);
  }
  return Object.fromEntries(Object.keys(like).map((name) => [name, given[name]])) as T;
}

/** What the game says in a player's name. */
const made: { [gameType: number]: Made } = {
  [ChatGameType.System]: {
    channels: [World],
    said({ player }, { content }) {
      // The content is the key of a row. An unknown key gives an empty row, which is not open and
      // so is refused.
      const { open, rechargeId = 0 } = tab.chatsystem[content] ?? {};
      return open && player.recharge.times[rechargeId] ? { content } : refuse();
    },
  },
  [ChatGameType.UnionRecruit]: {
    channels: [World],
    isOnlyOne: true,
    // Only the text comes from the player; name, level, limits and the rest are read from the
    // guild, and without one there is nothing to advertise.
    said(call, { extra }) {
      const union = unionOf(call) ?? refuse();
      const { area: areaCode, name, guildId, limit, flag, avatar: avart, level } = union;
      const { content } = read(extra, { content: "" });
      const { confirm: typeIndex, powerLimit: power } = limit;
      return { content: "1", extra: { content, areaCode, name, guildId, typeIndex, power, flag, avart, level } };
    },
  },
  [ChatGameType.UnionHelp]: {
    channels: [Guild],
    said(call, { content }) {
      const help = read(content, { itemId: 0, count: 0, comPlete: false, content: "" });
      // The id comes from the call, so nobody can ask for help as somebody else.
      return { content: JSON.stringify({ ...help, otherPlayerId: call.id }) };
    },
  },
  [ChatGameType.WarRollBet]: {
    channels: [WarRoll],
    said({ player }, { content }) {
      const { playerName2 } = read(content, { playerName2: "" });
      return { content: JSON.stringify({ playerName1: player.user.name, playerName2 }) };
    },
  },
  [ChatGameType.UnionRed]: {
    channels: [Guild],
    said: (_, { content, extra }) => ({ content: words(content), extra: read(extra, { content: "", name: "" }) }),
  },
  [ChatGameType.StaticExpression]: {
    channels: [World, Guild, Cross, WarRoll, Private],
    said(_, { content }) {
      const { expressionId } = read(content, { expressionId: "" });
      // hasOwn keeps inherited names such as "__proto__" from passing as stickers, and the content
      // is built anew with the one field.
      return Object.hasOwn(tab.emoji, expressionId) ? { content: JSON.stringify({ expressionId }) } : refuse();
    },
  },
};

/** What players type. */
function typed({ content }: Said): { content: string; extra?: object } {
  // Spaces alone count as empty, but a line with other letters keeps its spaces.
  if (!content.trim()) throw new Unheard(CommonOpCode.ContentEmpty);
  return content.length <= Setting[CHAT_LINE][0] ? { content: words(content) } : refuse();
}

/**
 * Each channel type has its own pace. With a frequency of 5, a line at 20,000 ms sets next to
 * 25,000: one at 24,999 is refused, one at 25,000 passes.
 */
function mustNotRush({ next }: Last, channelType: number, now: number): void {
  if (channelType === Private) return;
  if (now < (next[channelType] ?? 0)) throw new Unheard(CommonOpCode.ExceedRateLimit);
  next[channelType] = now + 1000 * Setting[CHAT_LINE][1];
}

/** Nothing when it had been said before: only the answer was lost. */
export function say(
  call: Call,
  part: MessageInfoCommonPart,
  postId: number,
): { message?: Message; answer: Message["serverPart"] } {
  const { world } = call;
  const last = lastPosts(call).get(call.id) ?? { postId: 0, serverPart: { messageId: 0, serverTime: 0 }, next: {} };
  // Comes before all checks: a repeated post gets its first answer even if the player has since
  // left the channel or would be too early. Only the latest kept post is known.
  if (postId === last.postId) return { answer: last.serverPart };
  const { channelId, channelType, gameType, type, sendLocalTime } = part;
  if (!belongs(call, part)) throw new Unheard(CommonOpCode.NotInChannel);
  const kind = made[gameType];
  // A gameType of 0 is typed text. One that is not in the table has no channels and is refused
  // here, too.
  if (gameType && !kind?.channels.includes(channelType)) throw new Unheard(CommonOpCode.CommonPermissionDenied);
  mustNotRush(last, channelType, world.clock.ms);
  const { content, extra } = kind ? kind.said(call, part) : typed(part);
  const aside = extra ? JSON.stringify(extra) : "";
  // Counted after the game has added its own fields, for content and extra together.
  if (content.length + aside.length > MADE_LETTERS) refuse();
  if (hasBadWords(content) || hasBadWords(aside)) throw new Unheard(CommonOpCode.YiDunDetectSpam);

  const receiverId = peerOf(channelId, call.id);
  if (receiverId && call.for(receiverId)?.player.blacklist.blacklist[call.id])
    throw new Unheard(CommonOpCode.BlockedByOther);
  // Only after the last check, so a refused advertisement leaves the older one standing.
  if (kind?.isOnlyOne)
    dropFrom(world, channelId, ({ commonPart: old }) => old.senderUserId === call.id && old.gameType === gameType);
  const message = keep(world, {
    channelId,
    channelType,
    content,
    type,
    sendLocalTime,
    senderUserId: call.id,
    gameType,
    serverId: call.player.user.serverId,
    extra: aside,
    receiverId,
  });
  // Only a kept message sets postId; a refused post that is sent again goes through the checks
  // again.
  lastPosts(call).set(call.id, { ...last, postId, serverPart: message.serverPart });
  return { message, answer: message.serverPart };
}
