// The adventure: a way of cards with a boss at its end. Wounds stay, blessings help, and all of it waits for whoever leaves.
import { tab } from "#content/tab";
import type { Init, RogueCandidate } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { FormationType } from "#shared/FormationType";
import {
  BENCH,
  isFight,
  priceOf,
  RogueStageTypeS,
  storyEnds,
  talentReady,
  whatRuns,
} from "../../../GamePlay/exploration/runRules";
import { ItemEnum } from "../../../GamePlay/shared/ConstUtils";
import { type Call, type Feature, type Keeps, Refusal, type Start } from "../../Feature";
import { mustBeOpen } from "../../unlocks";
import { saveForm } from "../formations";
import { countOf, grant, pay } from "../items";
import { chooseTreasure, offerStart, quit, reset, select, own as take, takeable } from "./blessings";
import { begin, end } from "./fights";
import { crewOf, follow, newSeason, newWay, seatedIn, startAnew } from "./records";
import { run, wake } from "./scripts";
import { deal, entered, goRound, mixed, offered, pass } from "./stages";

const { Rogue } = FormationType;
const { Bonfire, Byroad, Trade, Event, Shop } = RogueStageTypeS;
/** Blessings on the market's table. */
const GOODS = 8;
const BLESSING = 1;
/** The last line of a talk. */
const END = 3;

const DAY = 86_400;
export const data = ({ now, openTime, timeZone }: Start): Keeps<"rogue"> => {
  // Days are counted by the local calendar and not by 24 hours since the opening, and the opening
  // day is day 1. With no shift, an opening at second 82800 and a start at 90000 lie two hours
  // apart but give days 0 and 1, hence 1 - 0 + 1 = 2.
  const dayOf = (seconds: number) => Math.floor((seconds + timeZone) / DAY);
  return { rogue: newSeason(whatRuns(dayOf(now) - dayOf(openTime) + 1)) };
};
export const own = () => ({ way: newWay() });

/** The slots that are named get somebody else, or nobody; each hero is owned and sits in one place. */
function bench({ player }: Call, named: readonly Init<RogueCandidate>[]): void {
  const { candidate } = player.rogue.battleInfo;
  for (const { pos = 0, heroId = 0 } of named) {
    // A hero id of 0 empties the slot and needs no owner. A missing position becomes 0 and has to
    // be a bench slot like any other.
    if (!BENCH.includes(pos as 1) || (heroId && !player.heroes.hero[heroId])) throw new Refusal(RET.Refused);
    candidate[pos] = heroId;
  }
  // Checked only after all the named slots are filled: when two heroes swap slots, one of them
  // sits in both for a moment.
  const everybody = crewOf(player);
  if (new Set(everybody).size < everybody.length) throw new Refusal(RET.Refused);
}

/** Whether a line can be the end of a talk that begins with another one. */
function endsAt(first: number, last: number): boolean {
  // A last line answers only for itself. Its second result is the script that `SelectEvent` runs
  // and not another line, so the search must not follow it.
  const row = tab.rogueTalk[first]!;
  if (row.result[0] === END) return first === last;
  // Follows every column whose name begins with "select", and the line's own successor; empty ones
  // are skipped. Visited lines are not remembered, so the talks in the table must not lead back to
  // themselves.
  const next = Object.keys(row).flatMap((key) => (key.startsWith("select") ? row[key as "select1"]! : []));
  return [...next, row.result[1]].some((id) => !!id && endsAt(id, last));
}

/** What is open until its door closes. */
function enter(call: Call, id: number): void {
  const { rogue } = call.player;
  const { way } = call.own;
  // Fights have their own way in through `BeginBattle`, so only other kinds of stages are
  // accepted.
  const { rType } = offered(call, id, (one) => !isFight(one));
  // A byroad has no door to keep open: it takes effect and is passed in the same call, without
  // being noted as entered.
  if (rType === Byroad) {
    goRound(call, id);
    return pass(call, id);
  }
  if (rType === Shop) rogue.business.passTime = call.now;
  // Coming back to an open stage changes nothing more. Without this the market would lay out new
  // goods at each visit.
  if (way.entered.includes(id)) return;
  way.entered.push(id);
  // Only blessings not owned yet are put on the table; those that could merely be raised are
  // filtered out. There may be fewer than eight.
  if (rType === Trade) rogue.trade.randEntries = mixed(takeable(call, (one) => !rogue.ownEntries[one])).slice(0, GOODS);
}

export default {
  whole: ["rogue.stages", "rogue.takenProgress", "rogue.treasureGrids"],

  /** Seasons and chapters change at midnight only: until the player's data comes anew, nothing can be taken away. */
  newDay: follow,
  /** Also when the team was changed elsewhere, nobody is in two places. And whoever may choose finds cards. */
  changed(call) {
    const { player } = call;
    const { candidate } = player.rogue.battleInfo;
    // The team goes before the bench: a hero who sits in both loses the bench slot. Without a team
    // saved for the adventure nobody counts as seated and the bench stays as it is.
    const seated = player.forms.forms.some(({ type }) => type === Rogue) ? seatedIn(player) : [];
    for (const slot of BENCH) if (seated.includes(candidate[slot] ?? 0)) candidate[slot] = 0;
    offerStart(call);
  },

  services: {
    Formation: {
      /** Lent treasures, and the player's own, in the place of skills; for as long as the adventure lasts. */
      SaveTreasureGrid(call, { fType, treasureGrids = {} }) {
        const { rogue, Treasures } = call.player;
        // Lent treasures are kept under the ids of their own table; `treid` turns them into the
        // ids that the slots use.
        const lent = new Set(Object.keys(rogue.ownTreasures).map((id) => tab.rogueTreasure[id]!.treid));
        const all = Object.entries(treasureGrids).map(([slot, one]) => {
          const { treasureId = 0, temp = false } = one ?? {};
          // Each slot has to be unlocked by itself, even if what is put there is lent.
          mustBeOpen(call, `skill${slot}`);
          if (!tab.treasure[treasureId]?.skill || !(temp ? lent.has(treasureId) : Treasures.treasure[treasureId]))
            throw new Refusal(RET.RogueNoTreasure);
          return [slot, { treasureId, temp }] as const;
        });
        // Only the ids are compared, so the same treasure cannot fill two slots, not even once
        // lent and once owned.
        const ids = new Set(all.map(([, { treasureId }]) => treasureId));
        if (fType !== Rogue || ids.size < all.length) throw new Refusal(RET.Refused);
        // Replaces all slots at once: those not named become empty, and a request without any
        // clears them all.
        rogue.treasureGrids = Object.fromEntries(all);
      },
    },
    Rogue: {
      Enter(call) {
        mustBeOpen(call, "rogue");
        // Goes before the test of the season, which has to see the state that `follow` leaves
        // behind.
        follow(call);
        const { rogue } = call.player;
        if (!rogue.seasonId) throw new Refusal(RET.RogueNotOpen);
        // Setting off and learning talents are refused until this is set, and `offerStart` lays
        // out no cards without it.
        rogue.entered = 1;
        offerStart(call);
        return { rogue };
      },
      Save(call, { form, candidates = [] }) {
        if (form?.type !== Rogue) throw new Refusal(RET.Refused);
        // Has to be read before the form is saved, since it is what the new crew is compared with
        // once the team is on its way.
        const before = crewOf(call.player);
        saveForm(call, form);
        bench(call, candidates);
        // On the way nobody joins who did not set off.
        if (call.player.rogue.prepare && crewOf(call.player).some((id) => !before.includes(id)))
          throw new Refusal(RET.Refused);
      },
      /** The team sets off: now the cards are dealt. */
      SavePrepare(call) {
        const { rogue, user } = call.player;
        // A second call is refused while the team is on its way, so the cards are not dealt anew.
        if (!rogue.entered || rogue.prepare || !seatedIn(call.player).length) throw new Refusal(RET.Refused);
        rogue.prepare = true;
        // Keeps the power of the moment of setting off.
        call.own.way.power = user.power;
        deal(call);
      },
      /** Only when nobody can go on: else stops would pay again and again. */
      ResetStage(call) {
        const { heroes } = call.player.rogue.battleInfo;
        // A hero without an entry is unhurt, hence the strict comparison: undefined is not 0, and
        // one such hero is enough to refuse.
        if (crewOf(call.player).some((id) => heroes[id] !== 0)) throw new Refusal(RET.Refused);
        startAnew(call);
        offerStart(call);
        return { rogue: call.player.rogue };
      },

      BeginBattle: (call, { id = 0 }) => begin(call, id),
      EndBattle: (call, report) => void end(call, report),

      EnterStage: (call, { id = 0 }) => void enter(call, id),
      SkipStage(call, { id = 0 }) {
        // Neither fights nor the shop can be skipped; the shop is left through
        // `BusinessStagePass`.
        offered(call, id, (rType) => !isFight(rType) && rType !== Shop);
        pass(call, id);
      },
      SelectBonFire(call, { stageId, scriptId }) {
        const { ext } = entered(call, stageId, Bonfire);
        // Only the scripts that this very fire has laid out can be chosen.
        if (!ext.ids.includes(scriptId)) throw new Refusal(RET.Refused);
        return run(call, scriptId, stageId);
      },
      /** `id`: the line with which the talk ended. */
      SelectEvent(call, { id = 0 }) {
        // The request names no stage, only a line, so the event is the first one on offer whose
        // talk can lead there from its opening line.
        const odd = Object.values(call.player.rogue.stages).find(
          ({ rType, tbId }) => rType === Event && endsAt(tab.rogueEvent[tbId]!.des, id),
        );
        if (!odd) throw new Refusal(RET.RogueEventSelected);
        entered(call, odd.id, Event);
        // The line has been proven to be an end of this event's talk, so its second result is a
        // script.
        return run(call, tab.rogueTalk[id]!.result[1], odd.id);
      },
      TradeStagePass(call, { id = 0 }) {
        entered(call, id, Trade);
        pass(call, id);
      },
      BusinessStagePass(call, { id = 0 }) {
        entered(call, id, Shop);
        call.player.rogue.business = { passTime: call.now, passed: true };
        pass(call, id);
      },
      Buy(call, { bType, id }) {
        const { rogue } = call.player;
        const market = Object.values(rogue.stages).find(({ rType }) => rType === Trade);
        if (!market || bType !== BLESSING) throw new Refusal(RET.RogueStageWrongType);
        entered(call, market.id, Trade);
        // Sold goods stay in the list; that the blessing is now owned is what stops a second
        // purchase.
        if (!rogue.trade.randEntries.includes(id) || rogue.ownEntries[id]) throw new Refusal(RET.RogueNoBless);
        // Paying comes first, so the blessing is handed over only after the price has been dealt
        // with.
        pay(call, ItemEnum.RogueCoin, priceOf(id, rogue.event.TradeDiscount));
        take(call, id);
      },

      // `init` tells the cards of the start from those after a fight; the two have separate lists
      // and counts.
      SelectBlessEntry: (call, { id, init = false }) => void select(call, id, init),
      QuitBlessEntry: (call, { init = false }) => void quit(call, init),
      ResetBlessEntry: (call) => void reset(call),
      ReviveHero: (call, { id, heroes = [] }) => void wake(call, id, heroes),
      // An id of 0 means going on without a treasure, the same as `QuitTreasure`.
      SelectTreasure: (call, { id = 0 }) => void chooseTreasure(call, id),
      QuitTreasure: (call) => void chooseTreasure(call),

      TakeProgress(call, { id = 0 }) {
        const { rogue } = call.player;
        // The place of the story in the chapter also picks its end from `storyEnds`. If the ends
        // were 10, 20 and 30, the second story would need a progress of 20. Stories of other
        // chapters give -1 and are refused.
        const at = tab.rogueChapter[rogue.chapterId]?.story.indexOf(id) ?? -1;
        // The furthest point ever reached counts and not the current progress, so a new start does
        // not take the claim away.
        if (at < 0 || rogue.maxProgress < storyEnds(rogue.chapterId)[at]!)
          throw new Refusal(RET.RogueProgressNotEnough);
        if (rogue.takenProgress[id]) throw new Refusal(RET.RogueProgressTaken);
        rogue.takenProgress[id] = true;
        grant(call, [tab.rogueStory[id]!.schedule]);
      },
      ActiveTalent(call, { id = 0 }) {
        const { active } = call.player.rogue.talent;
        const row = tab.rogueTalent[id];
        // Rows without a cost cannot be bought.
        if (!row?.cost || !call.player.rogue.entered) throw new Refusal(RET.Refused);
        if (active[id]) throw new Refusal(RET.RogueTalentRepeatedActive);
        if (!talentReady(row, active)) throw new Refusal(RET.RoguePreTalentNotActive);
        // Asked before paying, so that a lack of items gets the talent's own refusal.
        if (countOf(call, row.cost[0]) < row.cost[1]) throw new Refusal(RET.RogueTalentItemNotEnough);
        pay(call, ...row.cost);
        active[id] = true;
      },
    },
  },
} satisfies Feature;
