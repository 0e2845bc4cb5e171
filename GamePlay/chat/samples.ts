/*
 * Supplies the chat's samples with something to open and something to read. The default export
 * starts the chat model and names the tab to open with, while `players` prepares the server's side
 * by letting people meet and talk. The empty and the lonely dialog have no entry in `players`, so
 * nothing is said for them here.
 */
import type { Samples } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { meet } from "../../server/features/chat/ChatLine";
import type { SamplePlayers } from "../sampleGame";
import { ChatGameType } from "./channels";
import { anybody, friend, say, somebody, type Word } from "./sampleTalk";
import { ChatType } from "./tabs";

const sticker = (expressionId: number) => ({
  says: JSON.stringify({ expressionId: String(expressionId) }),
  type: ChatGameType.StaticExpression,
});
const card = {
  content: "还有两个空位，自带勺子",
  guildId: 1,
  name: "Soup Squad",
  level: 12,
  areaCode: 1,
  avart: 1,
  flag: 101,
  typeIndex: false,
  power: 0,
};
const talk: Word[] = [
  { from: anybody, says: "榴莲老大怎么打？有没有高手教教我" },
  { says: "夹个鼻夹。" },
  { from: somebody, ...sticker(7) },
  { from: friend, says: "1", type: ChatGameType.UnionRecruit, extra: card },
  { says: "我有两把勺子！" },
];

/**
 * A sender of 0 survives the `??` in `say`, so these lines are not taken for the player's own. The
 * content is a row's id in the chatsystem table, not a text.
 */
const news: Word[] = [2, 3, 4].map((row) => ({ from: () => 0, says: String(row), type: ChatGameType.System }));

/** What was said comes a moment after the player. */
const at = (chatType: ChatType) => () => {
  getModel("ChatModel").InitChat();
  return { chatType };
};
export default {
  ChatDialog: at(ChatType.World),
  "ChatDialog:private": at(ChatType.Private),
  "ChatDialog:news": at(ChatType.System),
  "ChatDialog:empty": at(ChatType.World),
  "ChatDialog:alone": at(ChatType.Private),
} satisfies Samples;

export const players: SamplePlayers = {
  /** The street hears the chat. */
  "MainView:talk"(call) {
    call.player.battle.stageId = 70108;
    say(call, talk.slice(0, 1));
  },
  ChatDialog: (call) => say(call, [...news.slice(0, 1), ...talk]),
  "ChatDialog:news": (call) => say(call, news),
  "ChatDialog:private"(call) {
    // Each peer's id also names the room, so the three talks stay apart.
    for (const who of [anybody!, somebody!, friend!]) {
      meet(call, who());
      say(call, [{ from: who, ...sticker(8) }, { says: "今晚一起打首领？" }, { from: who, ...sticker(17) }], who());
    }
  },
};
