// The chat: a line of its own beside the game's, for whoever is logged in there.
import { privateId } from "../../../GamePlay/chat/channels";
import type { Feature } from "../../Feature";
import { ChatLine } from "./ChatLine";
import { hallOf } from "./hall";
import { forget } from "./messages";
import { forgetLastPost } from "./posts";
import { roomsOf } from "./rooms";
import { happenings } from "./street";
import { holderOf } from "./token";

export const own = () => ({
  /** Lets the run of the game into the chat that was last logged in. */
  chatPass: { run: 0, word: "" },
  /** Whom the player talks with, the last one first. */
  talks: [] as number[],
});

/** In seconds; whoever says nothing sends a sign of life each minute. */
const SILENCE = 150;

export default {
  happenings,
  lines: {
    chat: {
      silence: SILENCE,
      open(game, line, query) {
        const who = game.look((world) => holderOf(world, query.get("token") ?? ""));
        if (who) return new ChatLine(game, line, who.player, who.run);
        line.close();
        return { receive() {}, left() {} };
      },
    },
  },
  /** What they said goes with them. */
  deleted(call) {
    const { own, id, player } = call;
    for (const room of roomsOf(call)) forget(call, room, { id, name: player.user.name });
    for (const peer of own.talks) forget(call, privateId(id, peer));
    forgetLastPost(call);
    call.afterwards((game) => hallOf(game).get(id)?.close());
  },
  forget({ own }, gone) {
    own.talks = own.talks.filter((id) => id !== gone.id);
  },
} satisfies Feature;
