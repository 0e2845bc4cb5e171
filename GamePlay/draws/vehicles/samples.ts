import { GOLDEN_RIDE_TICKET, RIDE_TICKET } from "#content/items";
import type { Samples } from "#main/BaseView";
import { grant } from "../../../server/features/items";
import type { SamplePlayers } from "../../sampleGame";

export default {
  DrawBookView: {},
  "DrawBookView:new": {},
  "DrawShowPercentDialog:rides": async () => {
    const { wheelOdds } = await import("./wheelOdds");
    return wheelOdds();
  },
} satisfies Samples;

export const players: SamplePlayers = {
  DrawBookView(call) {
    const counts = { free: 1, one: 4, ten: 1 };
    call.player.drawBooks.books.push(
      { drawId: 1, ...counts, times: 47, exgTimes: 12, exgIds: [] },
      { drawId: 2, ...counts, free: 0, times: 34, exgTimes: 34, exgIds: [1] },
    );
    grant(call, [
      [RIDE_TICKET, 7],
      [GOLDEN_RIDE_TICKET, 14],
    ]);
  },
};
