// The street's cup: points for whoever wins, and three rivals to choose from.
import { CUP_COINS, GOLD } from "#content/items";
import { ARENA_FREE_FIGHTS, ARENA_TICKET } from "#content/settings";
import { Setting } from "#content/tab";
import { Pays } from "#content/tables/activities/actAddition";
import type { ArenaOpponent, Init, RankPage } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { FormationType } from "#shared/FormationType";
import { BattleMode } from "../../../GamePlay/battle/sim/enums";
import { stageAt } from "../../../GamePlay/pvp/arena/arenaRules";
import { grantRaised } from "../../bonuses";
import { cards } from "../../cards";
import { companion, company, nearPower } from "../../company/company";
import { pointsOf, pointsWon } from "../../company/ladder";
import { shuffled } from "../../company/steady";
import { type Call, Refusal } from "../../Feature";
import type { Player } from "../../player";
import { beginBattle, endLeftBattle, runningBattle } from "../battles";
import type { Fought } from "../battles/fight";
import { fighterOf, lineUp } from "../battles/fighter";
import { pay } from "../items";
import { rankEntry } from "../others";
import { enter } from "./city";
import { report } from "./reports";
import { arenaOf } from "./seasons";
import { STREET_CUP } from "./standing";

/**
 * Runs the street's cup, where players fight companions for points. Three rivals are drawn by
 * power and kept as an offer; a fight may begin only against one of them, and costs a free fight
 * or a ticket. Its end, reported or left, goes through `book`, which moves the points, pays, finds
 * the new league and draws the next three. The league found there also decides whether the player
 * enters the city's cup.
 */
const { Arena: MODE } = BattleMode;

// ---- places
/** A page of the ranking, from place `begin` on. */
export function streetRanks(call: Call, begin?: number, count = 3): Init<RankPage> {
  // Places in the page come from the board itself, so nothing is counted from `begin`. The
  // player's own entry is there whichever page is asked for.
  const { get, page, place } = cards(call);
  return {
    me: rankEntry(get(call.id)!, place(STREET_CUP, call.id), arenaOf(call).score),
    ranks: page(STREET_CUP, begin, count).map(({ card, place, score }) => rankEntry(card, place, score)),
  };
}

/** The league that points and place stand for, once the player has come. */
export function climb(call: Call): number {
  // The order matters: without a league the board gives the player no score, so 1 is set before
  // the place is asked for. The real league then follows from points and place.
  const arena = arenaOf(call);
  arena.stage ||= 1;
  const rank = cards(call).place(STREET_CUP, call.id);
  arena.stage = stageAt(arena.score, rank);
  arena.maxStage = Math.max(arena.maxStage, arena.stage);
  arena.peakScore = arena.score;
  // After the league is set, since signing up for the city compares it with the league needed
  // there.
  enter(call);
  return rank;
}

// ---- rivals
/** One who is weaker, one who is equal, one who is stronger. */
const strengths = [0.75, 1, 1.3];
/**
 * Has to stay above 2: the third draw may meet two rivals already chosen and still needs one more.
 */
const NEAR = 5;
/**
 * With a power of 1000 it looks around 750, 1000 and 1300. Battles fought and refreshes go into
 * the shuffle, so either one changes what the draw is made from.
 */
function chooseRivals({ player }: Call): Player[] {
  const { user, arena } = player;
  const chosen: Player[] = [];
  for (const strength of strengths) {
    const near = shuffled(nearPower(strength * user.power, NEAR), user.id, arena.totalBTimes, arena.rfTimes);
    const isNew = (rival: Player) => !chosen.includes(rival);
    const looksNew = ({ avatarInfo }: Player) => !chosen.some((other) => other.avatarInfo.avatar === avatarInfo.avatar);
    // A face not yet among the chosen is preferred; if all look alike, anyone not chosen yet will
    // do.
    chosen.push((near.find(looksNew) ?? near.find(isNew))!);
  }
  return chosen;
}
/** They wait until one has been fought, or the player asks for others. */
export function rivals(call: Call, anew = false): Init<ArenaOpponent>[] {
  const { own } = call;
  // Only ids are kept, so name, power and points are read afresh each time the offer is shown.
  if (anew || !own.streetOffer.length) own.streetOffer = chooseRivals(call).map(({ user }) => user.id);
  return own.streetOffer.map((id) => {
    const rival = companion(id)!;
    const { user, avatarInfo } = rival;
    const score = pointsOf(rival);
    // The company stands weakest first, so the last has rank 1: of 100, the one at index 97 is
    // third. Players are not counted in it.
    const rank = company().length - company().indexOf(rival);
    return { uid: id, name: user.name, score, power: user.power, stage: stageAt(score, rank), avatarInfo };
  });
}

// ---- battles
export function begin(call: Call, id: number) {
  // Only companions can be fought here; the id of a player is refused.
  const rival = companion(id);
  if (!rival) throw new Refusal(RET.Refused);
  const fighters = [lineUp(call, FormationType.ArenaAttack), fighterOf(rival, call.now, FormationType.ArenaDefense)];
  // A battle that still runs is handed back before offer and cost are looked at, so asking again
  // costs nothing.
  const running = runningBattle(call, MODE, { fighters });
  if (running) return { info: running };
  // Must be read before `leave`: booking the old battle draws new rivals and replaces the offer.
  const isOffered = call.own.streetOffer.includes(id);
  leave(call);
  if (!isOffered) throw new Refusal(RET.Refused);
  const arena = arenaOf(call);
  // With 5 free fights, counts 0 to 4 are free and each later fight takes a ticket. The count
  // stops at the limit.
  if (arena.chapTimes < Setting[ARENA_FREE_FIGHTS]) arena.chapTimes++;
  else pay(call, Setting[ARENA_TICKET], 1);
  return { info: beginBattle(call, MODE, { fighters }) };
}

/** What a battle changes. */
export function book(call: Call, battle: Fought) {
  const { info, result } = battle;
  const win = !!result.win;
  // A battle booked after the season has changed counts for the new one, because the record is
  // renewed first.
  const arena = arenaOf(call);
  const rival = companion(info.fighters![1]!.id!)!;
  // Worked out from the points both had before the battle, so it comes before the player's are
  // changed.
  const score = pointsWon(win, arena.score, pointsOf(rival));
  arena.score += score;
  arena.totalBTimes++;
  arena.battleTimes++;
  report(call, call.own.arenaReports.street, { enemyId: rival.user.id, win, score }, battle);
  grantRaised(call, Pays.Arena, [
    [CUP_COINS, win ? 12 : 5],
    [GOLD, win ? 2000 : 500],
  ]);
  // `climb` needs the new points, so it runs after they are added. The rival's change is the
  // mirror image, 18 against -18, and is only shown: nothing is stored for the companion.
  const changes = [{ rank: climb(call), score }, { score: -score }];
  // After `totalBTimes` has risen, as the new draw depends on it.
  const reply = { changes, chaps: rivals(call, true) };
  call.own.booked[MODE] = { id: info.id!, reply };
  return reply;
}
/** Whoever leaves a battle finds its end in the reports. */
export function leave(call: Call, age?: number): void {
  // Gives nothing if there is no battle to end, and then nothing is booked. `begin` sets no age,
  // while entering the arena and reading the logs do.
  const left = endLeftBattle(call, MODE, age);
  if (left) book(call, left);
}
