/*
 * Provides sample players and opening data for the item's screens, both keyed by screen name with
 * an optional variant after a colon. The players set up heroes and items, and the data then picks
 * the hero whose record fits the variant, so the two have to be changed together.
 */
import { CLAIM_SLIP, GOLDEN_THREAD, THREAD_SCRAPS } from "#content/items";
import type { Samples } from "#main/BaseView";
import type { Call } from "../../../server/Feature";
import { grant } from "../../../server/features/items";
import type { SamplePlayers } from "../../sampleGame";
import { itemChange } from "./itemChange";

const [COOK, FIXER, BOXER, GRANNY] = [102, 103, 105, 109];
/** One item sleeps, one is half way, one can't go further, one needs scraps put together. */
function owner(call: Call): void {
  // FIXER is left untouched, which makes him the sleeping case. COOK at level 5 is the case for
  // scraps, and GRANNY at level 10 can go no further.
  const { hero } = call.player.heroes;
  Object.assign(hero[BOXER]!, { isActiveExclusiveWeapon: true, exclusiveWeaponLevel: 4 });
  Object.assign(hero[GRANNY]!, { isActiveExclusiveWeapon: true, exclusiveWeaponLevel: 10 });
  Object.assign(hero[COOK]!, { isActiveExclusiveWeapon: true, exclusiveWeaponLevel: 5 });
  grant(call, [
    [CLAIM_SLIP, 6],
    [GOLDEN_THREAD, 1],
    [THREAD_SCRAPS, 12],
  ]);
}
const players: SamplePlayers = Object.fromEntries(
  [
    "ExclusiveUpView",
    "ExclusiveUpView:asleep",
    "ExclusiveUpView:scraps",
    "ExclusiveUpView:top",
    "ExclusiveDetailDialog",
    "ExclusiveDetailDialog:top",
    "ExclusiveShowDialog",
    "OwnItemCardLayer",
    "EquipMainLayer:own",
    "HeroDetailDialog:own",
  ].map((name) => [name, owner]),
);
// This variant needs a player of its own, because under owner FIXER's item still sleeps. Just the
// flag is set, to go with an upLevel of 0.
players["ExclusiveShowDialog:awake"] = ({ player }) => {
  player.heroes.hero[FIXER]!.isActiveExclusiveWeapon = true;
};

export { players };

/**
 * Returns a function, so that itemChange() reads the model when the sample is opened and not on
 * import. It takes the level from there, so upLevel has to match the record: 5 for COOK, as owner
 * sets it.
 */
const risen = (heroId: number, upLevel: number) => () => ({ heroId, upLevel, change: itemChange(heroId) });
export default {
  ExclusiveUpView: { selectHeroId: BOXER },
  "ExclusiveUpView:asleep": { selectHeroId: FIXER },
  "ExclusiveUpView:scraps": { selectHeroId: COOK },
  "ExclusiveUpView:top": { selectHeroId: GRANNY },
  ExclusiveDetailDialog: { selectHeroId: BOXER },
  "ExclusiveDetailDialog:top": { selectHeroId: GRANNY },
  ExclusiveShowDialog: risen(COOK, 5),
  "ExclusiveShowDialog:awake": risen(FIXER, 0),
  OwnItemCardLayer: { view: { heroId: GRANNY } },
  "HeroDetailDialog:own": { id: BOXER },
} satisfies Samples;
