// What a message says: the service carries texts, here they become things to show.
import { tab } from "#content/tab";
import type { ChatSystem } from "#content/tables/social/chatsystem";
import type { Emoji } from "#content/tables/social/emoji";
import { log } from "#engine/log";
import { format, I18N, Lang } from "#main/text";
import type { MessageInfo, MessageInfoCommonPart } from "#proto/gen/messages";
import { playerName } from "#uikit/playerName";
import { ChatGameType } from "./channels";
import type { RecruitCard } from "./posts";

/**
 * `kind` decides which other fields exist, so whoever shows a saying has to branch on it first.
 * Table rows are carried whole; their texts are still to be translated, as `inShort` does.
 */
export type Saying =
  | { kind: "text"; text: string }
  | { kind: "news"; news: ChatSystem }
  | { kind: "sticker"; sticker: Emoji }
  /** `done`: thanks for it. */
  | { kind: "wish"; text: string; done: boolean }
  | { kind: "invitation"; card: RecruitCard }
  | { kind: "thanks"; text: string; name: string }
  | { kind: "bet"; who: string; on: string };

type Reader = (part: MessageInfoCommonPart) => Saying | undefined;
/**
 * A row that the tables lack gives undefined instead of a half-filled saying, and `sayingOf` then
 * treats the message as unknown.
 */
const known = <T, S>(row: T | undefined, say: (row: T) => S): S | undefined => row && say(row);
/** Typed on one line, read on several. */
const broken = (text: string): string => text.replace(/(?:\\n\s*)+/g, "\n");
/** All say it in the brackets of one language. */
const quoted = (text: string): string =>
  text.replace(/【([^】]*)】/g, (_, thing) => format(Lang("CHAT_QUOTED"), thing));
/**
 * Readers may throw on malformed JSON, because `sayingOf` catches it; they should be called
 * through it alone.
 */
const readers: { [gameType: number]: Reader } = {
  [ChatGameType.Text]: ({ content }) => ({ kind: "text", text: broken(content) }),
  [ChatGameType.System]: ({ content }) => known(tab.chatsystem[content as never], (news) => ({ kind: "news", news })),
  [ChatGameType.StaticExpression]: ({ content }) =>
    known(tab.emoji[JSON.parse(content).expressionId as never], (sticker) => ({ kind: "sticker", sticker })),
  [ChatGameType.UnionHelp]: ({ content }) => {
    const { content: text, comPlete } = JSON.parse(content);
    return { kind: "wish", text: quoted(String(text)), done: !!comPlete };
  },
  [ChatGameType.UnionRecruit]: ({ extra }) => ({ kind: "invitation", card: JSON.parse(extra) }),
  [ChatGameType.UnionRed]: ({ extra, content }) => ({ kind: "thanks", text: content, name: JSON.parse(extra).name }),
  [ChatGameType.WarRollBet]: ({ content }) => {
    const { playerName1, playerName2 } = JSON.parse(content);
    return { kind: "bet", who: playerName(String(playerName1)), on: playerName(String(playerName2)) };
  },
};

/**
 * Keyed by the message object itself, so an entry can go when its message does. A message altered
 * after its first reading keeps its first saying.
 */
const read = new WeakMap<MessageInfo, Saying | undefined>();
/** Nothing for what this version of the game can't read. */
export function sayingOf(message: MessageInfo): Saying | undefined {
  // Asks with `has`, since undefined is a stored result too: with `get` alone an unreadable
  // message would be parsed and logged again at every call.
  if (read.has(message)) return read.get(message);
  let saying: Saying | undefined;
  try {
    // A game type without a reader ends in undefined here and is logged, not thrown.
    saying = readers[message.commonPart!.gameType]?.(message.commonPart!);
    if (!saying) log("chat: nothing known is said:", message.commonPart?.gameType, message.commonPart?.content);
  } catch (e) {
    log("chat: unreadable:", e);
  }
  // Stands after the `catch`, so that failures are remembered as well.
  read.set(message, saying);
  return saying;
}

/** The same in a few words, for a line on the street. */
export function inShort(saying: Saying): string {
  switch (saying.kind) {
    case "news":
      return I18N(saying.news.contentetc);
    case "sticker":
      return `[${I18N(saying.sticker.name)}]`;
    case "invitation":
      return saying.card.content;
    case "thanks":
      return format(I18N("谢谢{0}的红包"), saying.name);
    case "bet":
      return format(I18N("押{0}"), saying.on);
    default:
      // Text and wish are what is left, and both have `text`. Line breaks become spaces to keep it
      // on one line. A new kind without a `text` fails to compile here until it gets its own case.
      return saying.text.replaceAll("\n", " ");
  }
}
