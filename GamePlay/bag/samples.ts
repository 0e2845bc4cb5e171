import type { Samples } from "#main/BaseView";
import { garage } from "../gear/vehicles/samples";
import type { SamplePlayers } from "../sampleGame";

export default {
  BagView: {},
  BagBoxUseDialog: { itemId: 102004, count: 7 },
  "BagBoxUseDialog:all": { itemId: 102002, count: 31 },
  BagItemUseDialog: { itemId: 102003, count: 20 },
} satisfies Samples;

export const players: SamplePlayers = {
  BagView(call) {
    const { player } = call;
    garage(call);
    const boxes = [102001, 102002, 102003, 102004, 102005].map((id, i) => ({
      id,
      count: [9_999_999, 31, 20, 7, 88][i]!,
    }));
    player.bag.items.push(...boxes, { id: 100004, count: 1 }, { id: 100005, count: 6 }, { id: 113001, count: 30 });
  },
  BagBoxUseDialog: ({ player }) => void player.bag.items.push({ id: 102004, count: 7 }),
  "BagBoxUseDialog:all": ({ player }) => void player.bag.items.push({ id: 102002, count: 31 }),
  BagItemUseDialog: ({ player }) => void player.bag.items.push({ id: 102003, count: 20 }),
};
