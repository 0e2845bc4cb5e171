// A line to the chat: who is on it, and what they ask.
import { error, log } from "#engine/log";
import { decode, isMessage } from "#proto/codec";
import type { ChannelEntry, Init, Messages } from "#proto/gen/messages";
import { emChatChannel, KEPT, peerOf, privateId } from "../../../GamePlay/chat/channels";
import type { Answer, Request } from "../../../GamePlay/chat/im/IMClient";
import { CommonOpCode } from "../../../GamePlay/chat/im/result";
import { type Call, type Line, type Listener, Refusal } from "../../Feature";
import type { Game } from "../../Game";
import { mustBeSound } from "../../limits";
import { hallOf, packed, sendersOf, tell } from "./hall";
import { idsIn, messageOf } from "./messages";
import { limits, say, Unheard } from "./posts";
import { belongs } from "./rooms";
import { answerSoon, breakSilence } from "./street";

const done = { success: true, opCode: 0 };
const resultOf = (allowed: boolean) =>
  allowed ? done : { success: false, opCode: CommonOpCode.CommonPermissionDenied };

/**
 * Every request must have its handler here, or this does not compile. The result is left out
 * because ChatLine.answer adds it to all of them.
 */
type Answers = {
  [Q in Request]: (call: Call, request: Messages[Q], line: ChatLine) => Init<Omit<Answer<Q>, "result">>;
};
const answers: Answers = {
  WSPingReq(call) {
    breakSilence(call);
    return {};
  },
  ConfigReq: () => ({ config: JSON.stringify({ globalConfig: { chatLimit: limits() } }) }),
  JoinChannelReq: (call, { joinReqList }, { joined }) => ({
    joinResultList: joinReqList.map((room) => {
      const mayJoin = belongs(call, room);
      // A private channel is not noted: its id names both players, and HistoryMsgIdReq finds that
      // out with peerOf. A room that is refused still gets its entry in the answer.
      if (mayJoin && room.channelType !== emChatChannel.private) joined.add(room.channelId);
      return { result: resultOf(mayJoin), channelId: room.channelId, channelType: room.channelType };
    }),
  }),
  ExitChannelReq: (_, { channelList }, { joined }) => ({
    channelList: channelList.map(({ channelId, channelType }) => {
      // Leaving succeeds also where the player never was.
      joined.delete(channelId);
      return { result: done, channelId, channelType };
    }),
  }),
  HistoryMsgIdReq: ({ world, id }, { channelMsgIdMap }, { joined }) => ({
    channelMsgList: Object.keys(channelMsgIdMap).map((channelId) => {
      const isIn = joined.has(channelId) || !!peerOf(channelId, id);
      return { result: resultOf(isIn), channelId, msgIdList: isIn ? [...idsIn(world, channelId)] : [] };
    }),
  }),
  HistoryMsgReq(call, { msgIdList }) {
    // The client names the messages, so at most KEPT are looked up, and those that are no longer
    // there drop out.
    const asked = msgIdList.slice(0, KEPT).flatMap((id) => messageOf(call.world, id) ?? []);
    // Checked for each message, since an id alone says nothing about whether the player belongs
    // where it was written.
    const msgList = asked.filter(({ commonPart }) => belongs(call, commonPart));
    const senders = msgList.map(({ commonPart }) => commonPart.senderUserId);
    return { msgList, sendUserMap: sendersOf(call.world, senders) };
  },
  SendMessageReq(call, { commonPart, postId }) {
    if (!commonPart) throw new Unheard(CommonOpCode.CommonInvalidArgs);
    const { message, answer } = say(call, commonPart, postId);
    // Without a message nobody else hears anything, and the sender still gets the answer.
    if (message) {
      const peer = message.commonPart.receiverId;
      if (peer) meet(call, peer);
      tell(call.world, message);
      answerSoon(call, peer);
    }
    return { serverPart: answer };
  },
};

/** Conversations that are remembered. */
const TALKS = 30;
/** Both have each other on top of those whom they talk with. */
export function meet(call: Call, peer: number): void {
  // The other side may have no account any more and is then passed over. Whoever is on top already
  // stays there without a write; otherwise [5, 8, 3] becomes [3, 5, 8] when 3 is met, and what
  // goes beyond TALKS falls off the end.
  for (const [who, other] of [
    [call, peer],
    [call.for(peer), call.id],
  ] as const)
    if (who && who.own.talks[0] !== other)
      who.own.talks = [other, ...who.own.talks.filter((id) => id !== other)].slice(0, TALKS);
}

/**
 * One connection of a player. The hall holds one line for each player, and a new line takes the
 * place of the one before. What comes in goes from receive through answer into a transaction of
 * the game, and the reply leaves through hear. The rooms in `joined` belong to the line, so a new
 * one starts with none.
 */
export class ChatLine implements Listener {
  readonly joined = new Set<string>();

  constructor(
    private readonly game: Game,
    private readonly line: Line,
    readonly player: number,
    readonly run: number,
  ) {
    const hall = hallOf(game);
    const before = hall.get(player);
    // Entered before the old line is closed: its left() removes only itself from the hall, and so
    // finds the new one there and leaves it.
    hall.set(player, this);
    // The same run of the game on its next line needs no word.
    if (before && before.run !== run) before.hear(packed("AnotherLoginPush", { uid: player }));
    before?.close();
    this.hear(packed("LoginResultPush", { uid: player, clientId: String(run) }));
    // Private talks are listed from what is remembered, the latest first, so that the client has
    // them before it asks for anything.
    const init = game.look((world) => {
      const peers = world.for(player)?.own.talks ?? [];
      const channelType = emChatChannel.private;
      const channelList: Init<ChannelEntry>[] = peers.map((peer) => ({
        channelId: privateId(player, peer),
        channelType,
      }));
      return { channelList, sendUserMap: sendersOf(world, peers) };
    });
    this.hear(packed("InitPush", init));
  }

  hear(bytes: Uint8Array): void {
    this.line.send(bytes);
  }
  /**
   * An unknown request is logged and dropped, and the line stays open. Bytes that can't be decoded
   * close it.
   */
  receive(bytes: Uint8Array): void {
    try {
      const { msgId, msgData, reqId } = decode("NetMsg", bytes);
      // Object.hasOwn keeps out names that every object inherits, such as toString.
      if (!isMessage(msgId) || !Object.hasOwn(answers, msgId)) return log(`chat: ${msgId} dropped: no such request`);
      const name = msgId as Request;
      const request = decode(name, msgData);
      // SendMessageReq is answered by SendMessageRet, and so on. The type names one of them for
      // all.
      const reply = `${name.slice(0, -3)}Ret` as "WSPingRet";
      this.hear(packed(reply, this.answer(name, request), reqId));
    } catch (e) {
      log("chat: connection closed:", (e as Error).message);
      this.close();
    }
  }
  /**
   * Whatever goes wrong in a handler becomes a result with a code, so a refused request does not
   * cost the player the connection.
   */
  private answer(name: Request, request: object): object {
    try {
      mustBeSound(request);
      const answer = answers[name] as (call: Call, request: object, line: ChatLine) => object;
      const reply = this.game.transact((world) => {
        const call = world.for(this.player);
        // The account has just been deleted.
        if (!call) throw new Unheard(CommonOpCode.CommonPermissionDenied);
        return answer(call, request, this);
      });
      // This says that the request as a whole was dealt with; single rooms may still be refused in
      // their own results.
      return { ...reply, result: done };
    } catch (e) {
      // Unheard and Refusal are ordinary answers to a player; only other faults go to the error
      // log.
      if (!(e instanceof Unheard || e instanceof Refusal)) error(`chat: ${name} of player ${this.player}`, e);
      const opCode = e instanceof Unheard ? e.code : CommonOpCode.CommonInvalidArgs;
      return { result: { success: false, opCode } };
    }
  }

  close(): void {
    this.left();
    this.line.close();
  }
  left(): void {
    const hall = hallOf(this.game);
    // By now a newer line may stand here for the same player, and that one must stay.
    if (hall.get(this.player) === this) hall.delete(this.player);
  }
}
