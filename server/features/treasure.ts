// Treasures: made whole from fragments, starred up, refined, and written into the album. And the talents that grow with them.
import { SKILL_SLOT } from "#content/items";
import { tab } from "#content/tab";
import { counted } from "#content/talents";
import { RET } from "#proto/RET";
import { albumState, filled, rewardsDue } from "../../GamePlay/treasures/rules/albumRules";
import {
  levelCost,
  lordLevelFor,
  powerOf,
  starCost,
  starOf,
  suitPower,
} from "../../GamePlay/treasures/rules/treasureRules";
import { type Call, type Feature, type Keeps, Refusal } from "../Feature";
import type { Player } from "../player";
import { mustBeOpen } from "../unlocks";
import { fillSlots } from "../welcome";
import { grant, pay } from "./items";

/**
 * Changes a player's treasures, suits and album, which share player.Treasures. The services check
 * that the feature is open and the request allowed, take the payment if there is one, and only
 * then change the record. After a star or level goes up valued has to run, because power is stored
 * and not worked out on reading. Merge writes no record itself but grants the item. Stars bring
 * album experience, and takeReward hands out what that has earned.
 */
export const data = (): Keeps<"Treasures" | "privilege"> => ({
  Treasures: { treasure: {}, suit: {}, album: { info: { id: 1, exp: 0, takenId: 0 }, progress: {} } },
  privilege: { progress: {} },
});
export const own = () => ({ filledSlots: 0 });

/** It was done so many times: talents that grow with it hear of that. */
export function countForTalents({ player }: Call, kind: number, times: number): void {
  const { progress } = player.privilege;
  for (const method of Object.keys(counted).map(Number))
    if (counted[method] === kind) progress[method] = (progress[method] ?? 0) + times;
}

/** Writes down what a treasure and its suit are worth now. */
export function valued({ Treasures }: Player, id: number): void {
  const { treasure, suit } = Treasures;
  treasure[id]!.power = powerOf(id, treasure[id]);
  const whole = tab.treasure[id]!.suit;
  // A treasure without a suit skips the sum, and a power of 0 writes nothing, so a suit has no
  // entry before it is worth something.
  const power = whole && suitPower(whole, treasure);
  if (power) suit[whole] = { power };
}
/** A new treasure; false when it is there already. */
export function collect({ player }: Pick<Call, "player">, id: number): boolean {
  const { treasure } = player.Treasures;
  if (treasure[id]) return false;
  // The power of 0 lasts only until valued, on the next line, works out the real one from this
  // record.
  treasure[id] = { star: 1, level: 0, power: 0, career: {} };
  valued(player, id);
  return true;
}

/**
 * Hands back the stored record, not a copy, so star++ and level++ in the services change the
 * player directly.
 */
function ownedBy(call: Call, id: number) {
  mustBeOpen(call, "treasure");
  const treasure = call.player.Treasures.treasure[id];
  if (!treasure) throw new Refusal(RET.Refused);
  return treasure;
}

/** The album's next one. */
export function takeReward(call: Call): void {
  // Moves on before it reads: with takenId 0 this takes row 1. Nothing here checks that a reward
  // is due, so callers do that first, as TakeAlbumReward does.
  const { award } = tab.treasureBook[++call.player.Treasures.album.info.takenId]!;
  for (const [id, count] of award.filter(([item]) => item === SKILL_SLOT)) call.show.push({ id, count });
  grant(
    call,
    award.filter(([item]) => item !== SKILL_SLOT),
  );
  fillSlots(call);
}

export default {
  services: {
    Treasure: {
      Merge(call, { id }) {
        mustBeOpen(call, "treasure");
        const row = tab.treasure[id];
        if (!row?.hide || call.player.Treasures.treasure[id]) throw new Refusal(RET.Refused);
        pay(call, row.fr, row.cn3);
        grant(call, [[id, 1]]);
      },
      UpStar(call, { id }) {
        const treasure = ownedBy(call, id);
        // The cost depends on the star it has now, so it is read before star++.
        const cost = starCost(id, treasure);
        if (!cost) throw new Refusal(RET.Refused);
        pay(call, tab.treasure[id]!.fr, cost);
        treasure.star++;
        valued(call.player, id);
      },
      /** One level at a time. */
      Upgrade(call, { id, count }) {
        const treasure = ownedBy(call, id);
        const cost = levelCost(id, treasure);
        if (count !== 1 || !cost || !tab.treasure[id]!.lvSwitch) throw new Refusal(RET.Refused);
        if (call.player.heroes.laird.level < lordLevelFor(treasure)) throw new Refusal(RET.Refused);
        for (const price of cost) pay(call, ...price);
        treasure.level++;
        valued(call.player, id);
      },

      /** One star at a time. */
      TakeAlbumExp(call, { id, count }) {
        const treasure = ownedBy(call, id);
        const { album } = call.player.Treasures;
        const seen = album.progress[id] ?? 0;
        // With 3 stars and 1 already counted, two more requests pass; then seen is 3 and the next
        // is refused.
        if (count !== 1 || seen >= starOf(treasure)) throw new Refusal(RET.Refused);
        album.progress[id] = seen + 1;
        Object.assign(album.info, filled(albumState(album), tab.treasure[id]!.bookExp));
      },
      TakeAlbumReward(call) {
        mustBeOpen(call, "treasure");
        const { album } = call.player.Treasures;
        if (!rewardsDue(albumState(album))) throw new Refusal(RET.Refused);
        takeReward(call);
      },
    },
  },
} satisfies Feature;
