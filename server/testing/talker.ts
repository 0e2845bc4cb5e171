// A player in the chat without a screen: the real line, and what was heard on it.
import type { Socket } from "#engine/platform";
import { emChatChannel, guildId, worldId } from "../../GamePlay/chat/channels";
import { IMSdk } from "../../GamePlay/chat/im/IMSdk";
import type { ChatResult } from "../../GamePlay/chat/im/result";
import { chatTokenOf } from "../features/chat/token";
import type { Game } from "../Game";

export class TestTalker {
  readonly sdk: IMSdk;
  readonly results: ChatResult[] = [];

  constructor(
    readonly id: number,
    openSocket: (url: string) => Socket,
    now: () => number,
    token: () => string,
    readonly guild = 0,
    heard: (words: string) => void = () => {},
  ) {
    const { World, Guild } = emChatChannel;
    this.sdk = new IMSdk({
      openSocket,
      now,
      address: token,
      userId: () => id,
      serverTime: () => Math.floor(now() / 1000),
      about: () => ({}),
      channels: () => [
        { channelType: World, channelId: worldId(1) },
        ...(guild ? [{ channelType: Guild, channelId: guildId(guild) }] : []),
      ],
      few: () => 50,
      changed: (_, said) => said && heard(said.commonPart!.content),
    });
  }

  say(content: string, channelId = worldId(1), channelType: number = emChatChannel.World, gameType = 0): void {
    this.sdk.reqSendChatMsg({ channelType, channelId, content, gameType }, (result) => this.results.push(result));
  }
  /** What players have typed there, or the game has made for them. */
  read(channel = worldId(1), gameType = 0): string[] {
    const parts = this.sdk.data.getHistoryMsgList(channel).map(({ commonPart }) => commonPart!);
    return parts.filter((part) => part.gameType === gameType).map(({ content }) => content);
  }
}

/** What lets a player in who is logged in to the game. */
export const passOf = (game: Game, player: number, run = 1): string =>
  game.transact((world) => chatTokenOf(world.for(player)!, run));
