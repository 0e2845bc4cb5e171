// Chests: what the stages drop is opened here, and the score pays for more.
import { GOLD } from "#content/items";
import { tab } from "#content/tab";
import { RET } from "#proto/RET";
import { batchOf, drawn, nextStep, poured } from "../../GamePlay/chests/chestRules";
import { summed } from "../../GamePlay/shared/itemRules";
import { type Feature, type Keeps, Refusal } from "../Feature";
import { mustBeOpen } from "../unlocks";
import { employ, isDue, missingHero } from "../welcome";
import { countOf, grant, pay } from "./items";

/**
 * Opens chests from the bag and pays out the steps that their points fill. Open pays the chests,
 * employs a hero whose time has come, grants the drawn contents with gold, and passes the points
 * through poured into the player's chest record. TakeReward then moves that record on by one step
 * for one reward.
 */
export const data = (): Keeps<"chest"> => ({ chest: { box: [], score: 0, progress: 1, level: 1, exp: 0 } });

/** Ten chests with the same thing show it once. */
const contents = (kind: number, count: number) =>
  summed(Array.from({ length: count }, () => drawn(kind, Math.random())));

export default {
  whole: ["chest"],

  services: {
    Chest: {
      Open(call, { id, count }) {
        mustBeOpen(call, "chest");
        const { chest, battle } = call.player;
        const row = tab.chest[id];
        // Checked before anything is paid: a known kind and a whole number from 1 up to the batch
        // that batchOf allows.
        if (!row || !Number.isInteger(count) || count < 1 || count > batchOf(countOf(call, id), battle.stageId))
          throw new Refusal(RET.Refused);
        pay(call, id, count);
        // Who is due at work by now has slept in it.
        const hero = missingHero(call);
        if (hero) employ(call, hero);
        const { boughtEarly } = call.own;
        if (boughtEarly && isDue(call, boughtEarly)) {
          call.own.boughtEarly = 0;
          employ(call, boughtEarly);
        }
        // Gold goes by the level held before these chests count, because poured changes the record
        // only afterwards. At 30 gold a chest, ten bring 300.
        grant(call, [...contents(id, count), [GOLD, count * tab.chestLv[chest.level]!.gold]]);
        chest.score += count * row.point;
        Object.assign(chest, poured(chest, count * row.point));
      },

      TakeReward(call) {
        mustBeOpen(call, "chest");
        const { chest } = call.player;
        const next = nextStep(chest);
        if (!next) throw new Refusal(RET.Refused);
        // The reward is looked up by the present progress, so it must be granted before the next
        // step overwrites the record.
        grant(call, [[tab.chestObtain[chest.progress]!.ob, 1]]);
        Object.assign(chest, next);
      },
    },
  },
} satisfies Feature;
