/*
 * Gives each bag screen its sample input and a player whose bag fits it. The two exports are tied
 * by their keys, and the counts agree: the dialog for RESUMES is told 7, and 7 go into the bag.
 */
import { FEAST, GROCERIES, LUNCH, MEDALS, PURSE, RESUMES, TEA } from "#content/items";
import type { Samples } from "#main/BaseView";
import { garage } from "../gear/vehicles/samples";
import type { SamplePlayers } from "../sampleGame";

export default {
  BagView: {},
  BagBoxUseDialog: { itemId: RESUMES, count: 7 },
  "BagBoxUseDialog:all": { itemId: GROCERIES, count: 31 },
  BagItemUseDialog: { itemId: FEAST, count: 20 },
} satisfies Samples;

export const players: SamplePlayers = {
  BagView(call) {
    const { player } = call;
    garage(call);
    // Counts belong to ids by position, so PURSE gets 9,999,999 and LUNCH 88.
    const boxes = [PURSE, GROCERIES, FEAST, RESUMES, LUNCH].map((id, i) => ({
      id,
      count: [9_999_999, 31, 20, 7, 88][i]!,
    }));
    player.bag.items.push(...boxes, { id: MEDALS, count: 600 }, { id: TEA, count: 6 }, { id: 113001, count: 30 });
  },
  BagBoxUseDialog: ({ player }) => void player.bag.items.push({ id: RESUMES, count: 7 }),
  "BagBoxUseDialog:all": ({ player }) => void player.bag.items.push({ id: GROCERIES, count: 31 }),
  BagItemUseDialog: ({ player }) => void player.bag.items.push({ id: FEAST, count: 20 }),
};
