// What can be chosen on the way, and what comes of it: blessings and treasures.
import { NEW_OFFERS } from "#content/settings";
import { Setting, tab } from "#content/tab";
import { RET } from "#proto/RET";
import { mayRaise, startPicks, talentsGive } from "../../../GamePlay/exploration/runRules";
import { ItemEnum } from "../../../GamePlay/shared/ConstUtils";
import { type Call, Refusal } from "../../Feature";
import { grant, pay } from "../items";
import { mixed } from "./stages";

const CARDS = 3;
const [RESET_PRICES, QUIT] = [21006, 21007] as const;
const MORE_RESETS = 7;

/** Blessings that the player could take, new ones or to raise. Desserts come by themselves. */
export function takeable({ player: { rogue } }: Call, fits: (id: number) => boolean = () => true): number[] {
  const { ownEntries } = rogue;
  const ids = Object.keys(tab.rogueBless).map(Number);
  return ids.filter((id) => tab.rogueBless[id]!.price && (!ownEntries[id] || mayRaise(ownEntries, id)) && fits(id));
}
/** Menus of which something is here already. */
export const begun =
  ({ player: { rogue } }: Call) =>
  (id: number): boolean => {
    const { group } = tab.rogueBless[id]!;
    return !!group && Object.keys(rogue.ownEntries).some((own) => tab.rogueBless[own]!.group === group);
  };
export function own({ player: { rogue } }: Call, id: number): void {
  rogue.ownEntries[id] = { num: (rogue.ownEntries[id]?.num ?? 0) + 1 };
}

// ---- at the start
/** Whoever may still choose finds cards there. */
export function offerStart(call: Call): void {
  const { blessEntryInfo: info, entered } = call.player.rogue;
  if (
    !entered ||
    info.randInitialEntries.length ||
    info.initialSelectTimes >= startPicks(call.player.rogue.talent.active)
  )
    return;
  info.randInitialEntries = mixed(takeable(call)).slice(0, CARDS);
}
// ---- later
/** Lays out cards to choose so many from; they wait until the player has. */
export function offer(call: Call, times: number, pool = takeable(call), fewer = 0): void {
  const { blessEntryInfo: info } = call.player.rogue;
  const randEntries = mixed(pool).slice(0, Math.max(CARDS - fewer, 1));
  // Whoever has not chosen yet chooses once more.
  if (info.randEntries.length) info.ownSelectTimes += times;
  else if (randEntries.length) Object.assign(info, { randEntries, selectTimes: 0, ownSelectTimes: times });
}

/** One choice less. The next cards are new ones. */
function chosen(call: Call, init: boolean): void {
  const { blessEntryInfo: info } = call.player.rogue;
  if (init) {
    info.initialSelectTimes++;
    info.randInitialEntries = [];
    return offerStart(call);
  }
  info.selectTimes++;
  info.randEntries = info.selectTimes < info.ownSelectTimes ? mixed(takeable(call)).slice(0, CARDS) : [];
}
const cardsOf = ({ player: { rogue } }: Call, init: boolean): number[] =>
  init ? rogue.blessEntryInfo.randInitialEntries : rogue.blessEntryInfo.randEntries;

export function select(call: Call, id: number, init: boolean): void {
  if (!cardsOf(call, init).includes(id)) throw new Refusal(init ? RET.RogueNoInitBless : RET.RogueNoBless);
  own(call, id);
  chosen(call, init);
}
export function quit(call: Call, init: boolean): void {
  if (!cardsOf(call, init).length) throw new Refusal(init ? RET.RogueNoInitBless : RET.RogueNoBless);
  grant(call, [[ItemEnum.RogueCoin, Setting[QUIT]]]);
  chosen(call, init);
}
/** Other cards in place of those after a fight. */
export function reset(call: Call): void {
  const { rogue } = call.player;
  const { way } = call.own;
  const { blessEntryInfo: info } = rogue;
  if (!info.randEntries.length) throw new Refusal(RET.RogueNoBless);
  if (way.free) way.free--;
  else {
    if (info.resetTimes >= Setting[NEW_OFFERS] + talentsGive(rogue.talent.active, MORE_RESETS))
      throw new Refusal(RET.RogueNoEnoughResetBlessTimes);
    pay(call, ItemEnum.RogueCoin, Setting[RESET_PRICES].at(info.resetTimes) ?? Setting[RESET_PRICES].at(-1)!);
    info.resetTimes++;
  }
  info.randEntries = mixed(takeable(call)).slice(0, info.randEntries.length);
}

// ---- treasures
const lendable = ({ player: { rogue } }: Call): number[] =>
  Object.keys(tab.rogueTreasure)
    .map(Number)
    .filter((id) => !rogue.ownTreasures[id]);
export function offerTreasures(call: Call, times: number): void {
  const randTreasures = mixed(lendable(call)).slice(0, CARDS);
  if (randTreasures.length) call.player.rogue.treasureInfo = { selectTime: 0, ownSelectTimes: times, randTreasures };
}
export function lend(call: Call, count: number): void {
  for (const id of mixed(lendable(call)).slice(0, count)) call.player.rogue.ownTreasures[id] = { id };
}
/** Takes one, or goes on without. */
export function chooseTreasure(call: Call, id?: number): void {
  const { treasureInfo: info, ownTreasures } = call.player.rogue;
  if (!info.randTreasures.length || (id && !info.randTreasures.includes(id))) throw new Refusal(RET.RogueNoTreasure);
  if (id) ownTreasures[id] = { id };
  else grant(call, [[ItemEnum.RogueCoin, Setting[QUIT]]]);
  info.selectTime++;
  info.randTreasures = info.selectTime < info.ownSelectTimes ? mixed(lendable(call)).slice(0, CARDS) : [];
}
