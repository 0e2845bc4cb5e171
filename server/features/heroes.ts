// Heroes, main guns and the lord: who is there, and how they grow.
import { GOLD, MEDALS } from "#content/items";
import { tab } from "#content/tab";
import { TaskCond } from "#content/tables/pve/taskContent";
import type { Hero } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { newEquips } from "../../GamePlay/gear/equipment/equipRules";
import { nextStep as nextItemStep } from "../../GamePlay/gear/exclusive/itemRules";
import { dueAward, grown, isTopLevel } from "../../GamePlay/heroes/handbook/bookRules";
import { workOutPowers } from "../../GamePlay/heroes/power/powers";
import { awakeningRow, mayPass, nextStep } from "../../GamePlay/heroes/rules/awakening";
import {
  type Grower,
  levelCap,
  levelCost,
  lordItems,
  stageCost,
  teamReady,
  topStar,
} from "../../GamePlay/heroes/rules/growthRules";
import { starsAhead } from "../../GamePlay/heroes/rules/starRules";
import { type Call, type Feature, type Keeps, Refusal, type Whole } from "../Feature";
import { wholeCount } from "../limits";
import { countOf, grant, pay } from "./items";
import { did } from "./tasks";

/**
 * Raises the lord, the seats, the heroes and the main guns, and pays for each step out of the
 * player's items. The requests under services pick a record out of call.player and hand it to a
 * shared helper, which checks it, pays and then changes it in place. Levels and stages belong to
 * the seats, stars to the heroes and guns themselves. Stars also feed the handbook: guidBookCount
 * says how many of them it has counted already. Powers are worked out anew when something they
 * depend on has changed.
 */
export const FIRST_GUN = 1000;
/**
 * Each seat has its own level, stage and equipment, so whoever sits down in it takes them over.
 */
export const SEATS = [1, 2, 3, 4, 5, 6];

/** The boss on the first day: a main gun, and nobody to help. */
export const data = (): Keeps<"heroes" | "heroPowers" | "skin" | "guidBook"> => ({
  heroes: {
    hero: {},
    laird: { id: 1, level: 1, stage: 0, mainGunId: FIRST_GUN, star: 1 },
    grids: Object.fromEntries(SEATS.map((seat) => [seat, { level: 1, stage: 0, equips: newEquips() }])),
    gun: { [FIRST_GUN]: { id: FIRST_GUN, star: 1, stage: 0, skills: [], guidBookCount: 0 } },
    gunPower: {},
  },
  heroPowers: { powers: {} },
  skin: { items: {} },
  guidBook: { level: 0, exp: 0, takenId: 0 },
});

/** A new hero or main gun; false when there is one already. */
export function join({ player: { heroes } }: Pick<Call, "player">, id: number): boolean {
  const { hero, gun } = heroes;
  // Ids of heroes and guns come from one table, so an id may be in only one of the two maps;
  // TakeExp relies on that.
  if (hero[id] || gun[id]) return false;
  const { type, ss } = tab.heroBase[id]!;
  if (type === 2) gun[id] = { id, star: ss!, stage: 0, skills: [], guidBookCount: 0 };
  else
    hero[id] = {
      id,
      star: ss!,
      guidBookCount: 0,
      HeroAwakenId: 0,
      HeroAwakenProgress: 0,
      bookId: "",
      exclusiveWeaponLevel: 0,
      isActiveExclusiveWeapon: false,
      skinId: 0,
    };
  return true;
}

/**
 * What the lord and the seats have in common, so that levelUp and advance serve both.
 */
interface Grows {
  level: number;
  stage: number;
}

function levelUp(call: Call, who: Grower, grows: Grows | undefined, levels: number): void {
  const lordLevel = call.player.heroes.laird.level;
  // Reaching the cap is allowed: from level 10, 5 more need a cap of at least 15. A seat that does
  // not exist arrives as undefined and is refused here too.
  if (!grows || grows.level + wholeCount(levels) > levelCap(who, grows.stage, lordLevel))
    throw new Refusal(RET.Refused);
  // The price depends on the level before the rise, so it is paid before the level changes.
  pay(call, GOLD, levelCost(who, grows.level, levels));
  grows.level += levels;
  did(call, TaskCond.LevelUp, levels);
}

function advance(call: Call, who: Grower, grows: Grows | undefined): void {
  const cost = grows && stageCost(who, grows.stage, grows.level);
  // An undefined cost means that there is no step to pay for from this stage and level; a cost of
  // 0 would still pass.
  if (!grows || cost === undefined || !mayAdvance(call, who, grows.stage)) throw new Refusal(RET.Refused);
  pay(call, MEDALS, cost);
  grows.stage++;
}

/** Heroes stay behind the lord, and the lord waits for them. */
function mayAdvance({ player: { heroes, forms } }: Call, who: Grower, stage: number): boolean {
  // With the lord at stage 3 a seat may go from 2 to 3, but not from 3 to 4.
  if (who === "hero") return stage < heroes.laird.stage;
  // Only the first team of the formation of type 0 counts; without one the grid is empty. A seat
  // without a record counts as level 1.
  const { grid = {} } = forms.forms.find(({ type }) => type === 0)?.team[0] ?? {};
  const seated = Object.values(grid).map(({ heroGridId }) => heroes.grids[heroGridId]?.level ?? 1);
  return teamReady(stage, seated, Object.keys(heroes.hero).length);
}

/**
 * The price stands in the row of the star that is there now. No row, or no cost in it, ends the
 * climb with a refusal. Payment is in the hero's or gun's own fragments.
 */
function starUp(call: Call, owned: { id: number; star: number } | undefined): void {
  const cost = owned && tab.heroStar[owned.star]?.cost;
  if (!cost) throw new Refusal(RET.Refused);
  pay(call, tab.heroBase[owned.id]!.fr!, cost);
  owned.star++;
}

function merge(call: Call, id: number, type: 1 | 2): void {
  const row = tab.heroBase[id];
  const { hero, gun } = call.player.heroes;
  // Somebody who is here already must be refused before the payment, because grant would only turn
  // the newcomer back into fragments.
  if (row?.type !== type || !row.is || hero[id] || gun[id]) throw new Refusal(RET.Refused);
  pay(call, row.fr!, row.cn!);
  grant(call, [[id, 1]]);
}

/** The first step comes with the last star, and new stages begin by themselves; each further step costs fragments. */
function awaken(call: Call, hero: Whole<Hero> | undefined): void {
  // Works in two ways: a stage whose steps are done passes to the next one free of charge with
  // progress 0, otherwise one step is paid for.
  if (!hero || hero.star < topStar()) throw new Refusal(RET.Refused);
  const { id, HeroAwakenId: now, HeroAwakenProgress: steps } = hero;
  const row = awakeningRow(id, now);
  if (!row || mayPass(row, steps)) return void Object.assign(hero, { HeroAwakenId: now + 1, HeroAwakenProgress: 0 });
  const next = nextStep(id, now, steps);
  if (!next) throw new Refusal(RET.Refused);
  for (const [item, count] of next.cost) pay(call, item, count);
  // The next step may belong to the following stage, which shows in its being another row than the
  // present one; the rows are compared as objects, not by content. In stage 2 after 4 steps, the
  // same row gives stage 2 with 5 steps, another one gives stage 3 with 1.
  const begins = next !== row;
  Object.assign(hero, begins ? { HeroAwakenId: now + 1, HeroAwakenProgress: 1 } : { HeroAwakenProgress: steps + 1 });
}

/** What a hero's or main gun's next stars bring the handbook. */
function record({ player }: Call, grows: { id: number; star: number; guidBookCount: number }, stars: number): void {
  // The stars are marked as counted together with the experience they bring, so none brings it
  // twice: 2 stars at 10 each add 20.
  grows.guidBookCount += stars;
  Object.assign(player.guidBook, grown(player.guidBook, stars * tab.heroBase[grows.id]!.bookexp!));
}

/** What powers are worked out from; titles run out with a day. */
export const STRENGTHENING = [
  "heroes",
  "forms",
  "book",
  "guidBook",
  "skin",
  "decorations",
  "Treasures",
  "miningAdventure",
  "army",
  "live",
  "guildTech",
  "day",
] as const;

export default {
  whole: ["guidBook"],
  // A single changed key of the list is enough to work out all powers again, so whatever newly
  // adds to power has to be named in STRENGTHENING.
  changedFirst({ player, now }, keys) {
    if (STRENGTHENING.some((key) => keys.has(key))) workOutPowers(player, now);
  },

  services: {
    Heroes: {
      LairdUp: (call, { count }) => void levelUp(call, "lord", call.player.heroes.laird, count),
      LairdAdv(call) {
        const { laird } = call.player.heroes;
        advance(call, "lord", laird);
        // The stage has risen by now, so these are the items of the new stage: the first advance,
        // from 0, grants those of stage 1.
        grant(call, lordItems(laird.stage));
      },
      HeroUp: (call, { count, gridId }) => void levelUp(call, "hero", call.player.heroes.grids[gridId], count),
      HeroAdv: (call, { gridId }) => void advance(call, "hero", call.player.heroes.grids[gridId]),
      HeroUpStar: (call, { id }) => void starUp(call, call.player.heroes.hero[id]),
      GunUpStar(call, { id }) {
        starUp(call, call.player.heroes.gun[id]);
        did(call, TaskCond.GunStar);
      },
      Merge: (call, { id }) => void merge(call, id, 1),
      GunMerge: (call, { id }) => void merge(call, id, 2),
      /** Wakes up the item that only this hero can have, and then raises it. */
      HeroExclusive(call, { id }) {
        // A hero the player does not have gives no step and is refused like one whose item can go
        // no further.
        const hero = call.player.heroes.hero[id];
        const step = hero && nextItemStep(id, hero);
        if (!step) throw new Refusal(RET.Refused);
        pay(call, ...step.cost);
        // This must come before the item is marked active: the first payment only wakes it and
        // leaves its level at 0, the second one raises it to 1.
        if (hero.isActiveExclusiveWeapon) hero.exclusiveWeaponLevel++;
        hero.isActiveExclusiveWeapon = true;
        did(call, TaskCond.OwnItemUp);
      },
      HeroAwaken: (call, { id }) => void awaken(call, call.player.heroes.hero[id]),

      /** As many stars for everybody as their fragments pay. */
      HeroOneKeyUpStar(call) {
        for (const hero of Object.values(call.player.heroes.hero)) {
          // The fragments are counted afresh for each hero, and only as many stars are tried as
          // they pay for; starUp would refuse one too many.
          const { times } = starsAhead(hero.star, countOf(call, tab.heroBase[hero.id]!.fr!));
          for (let n = 0; n < times; n++) starUp(call, hero);
        }
      },

      /** All stars that the handbook has not heard of. */
      HeroOneKeyReceive(call) {
        const { hero, gun } = call.player.heroes;
        for (const grows of [...Object.values(hero), ...Object.values(gun)]) {
          // A hero with 5 stars of which 3 are counted brings 2.
          const stars = grows.star - grows.guidBookCount;
          // The handbook's level is looked at for each one because the record before may have
          // raised it to the top. Whoever comes after that keeps the stars uncounted.
          if (stars > 0 && !isTopLevel(call.player.guidBook.level)) record(call, grows, stars);
        }
      },

      ActiveSkin({ player: { skin } }, { skinId }) {
        // False means owned but not yet active. A skin that is missing (undefined) and one already
        // active (true) are both refused.
        if (skin.items[skinId] !== false) throw new Refusal(RET.Refused);
        skin.items[skinId] = true;
      },
      /** 0 is the hero's own look. */
      BindSkin({ player: { heroes, skin } }, { heroId, skinId }) {
        const hero = heroes.hero[heroId];
        // Another skin than 0 must be active and made for this very hero.
        const fits = !skinId || (skin.items[skinId] && tab.skin[skinId]?.heroID === heroId);
        if (!hero || !fits) throw new Refusal(RET.Refused);
        hero.skinId = skinId;
      },
    },

    GuidBook: {
      TakeExp(call, { id }) {
        const { hero, gun } = call.player.heroes;
        const grows = hero[id] ?? gun[id];
        // One request counts one star, and not more than the hero or gun has.
        if (!grows || grows.guidBookCount >= grows.star || isTopLevel(call.player.guidBook.level))
          throw new Refusal(RET.Refused);
        record(call, grows, 1);
      },
      TakeReward(call) {
        const { guidBook } = call.player;
        const due = dueAward(guidBook.level, guidBook.takenId);
        if (!due) throw new Refusal(RET.Refused);
        // Awards are taken one by one in their order, so the number taken is all that has to be
        // remembered.
        guidBook.takenId++;
        grant(call, due.award);
      },
    },
  },
} satisfies Feature;
