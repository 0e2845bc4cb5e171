// For samples: what somebody has said.
import { company } from "../../server/company/company";
import type { Call } from "../../server/Feature";
import { keep } from "../../server/features/chat/messages";
import { spoken } from "../sampleTexts";
import { emChatChannel, privateId, rollWarId, worldId } from "./channels";

const MINUTE = 60_000;
/**
 * Functions rather than ids, so `company()` is asked at each call and not while this module loads.
 * 3, 8 and 40 are indexes into it, so it has to hold at least 41 entries.
 */
export const [anybody, somebody, friend] = [3, 8, 40].map((n) => () => company()[n]!.user.id);
export interface Word {
  /** Nothing: the player. */
  from?: () => number;
  says: string;
  type?: number;
  extra?: object;
}

/** To the world, alone with a peer, or (-1) at the championship. */
export function say(call: Call, words: readonly Word[], peer = 0): void {
  const { id, world, player } = call;
  const room =
    peer < 0
      ? { channelId: rollWarId(player.serverInfo.crossServerId), channelType: emChatChannel.WarRoll }
      : peer
        ? { channelId: privateId(id, peer), channelType: emChatChannel.private }
        : { channelId: worldId(player.user.serverId), channelType: emChatChannel.World };
  for (const [i, { from, says, type = 0, extra }] of words.entries()) {
    const { serverPart } = keep(world, {
      ...room,
      content: spoken(says),
      type: 1,
      sendLocalTime: world.now,
      senderUserId: from?.() ?? id,
      gameType: type,
      serverId: 1,
      extra: extra ? JSON.stringify(spoken(extra)) : "",
      receiverId: 0,
    });
    // Moves each line into the past by its distance from the end, which keeps their order: of
    // three words the first goes back 3 minutes, the second 2 and the last 1.
    serverPart.serverTime -= (words.length - i) * MINUTE;
  }
}
