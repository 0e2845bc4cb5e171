// The cards on the table: which lie there, and what comes when one is done.
import { tab } from "#content/tab";
import { RET } from "#proto/RET";
import { oneOf } from "../../../GamePlay/draws/chance";
import { isFight, isLarge, RogueStageTypeS, SLOTS, storyEnds } from "../../../GamePlay/exploration/runRules";
import { type Call, Refusal } from "../../Feature";
import { type Stage, storyAt } from "./records";

const { Bonfire, Byroad, Trade, Event, NormalBattle, EliteBattle, BossBattle, Shop } = RogueStageTypeS;
const chance = () => Math.random();
/** In another order each time. */
export function mixed<T>(things: readonly T[]): T[] {
  const rest = [...things];
  return things.map(() => rest.splice(Math.floor(chance() * rest.length), 1)[0]!);
}

/** Of the player's power when the team set off: the first rival's, and by how much each further stage is stronger. */
const [EASY, HARDER] = [0.2, 0.025];
/** How much stronger than others elites and bosses are. */
const ranks = { [NormalBattle]: 1, [EliteBattle]: 1.1, [BossBattle]: 1.15 } as { [rType: number]: number };
export const rankOf = (rType: number) => rType - NormalBattle + 1;
const counters = ["normalRewardCount", "eliteRewardCount", "bossRewardCount"] as const;
export const counterOf = (rType: number) => counters[rankOf(rType) - 1]!;

/** A story's cards: first the ordinary ones, then each large one alone. No kind of stop comes twice before all others came. */
function deckOf(story: number): number[] {
  const [fights, elites, bosses, others] = tab.rogueStory[story]!.stage;
  const stops = mixed([Bonfire, Byroad, Trade, Event, Shop]);
  const some = Array.from({ length: others }, (_, i) => stops[i % stops.length]!);
  return [
    ...mixed([...Array(fights).fill(NormalBattle), ...some]),
    ...Array(elites).fill(EliteBattle),
    ...Array(bosses).fill(BossBattle),
  ];
}

function fightAt({ player: { rogue }, own: { way } }: Call, rType: number) {
  const taken = Object.values(rogue.stages).map(({ tbId }) => tbId);
  const rank = rankOf(rType);
  const places = Object.entries(tab.rogueMonster).filter(([, row]) => row!.rank === rank);
  // Each chapter has a boss of its own.
  const own = rType === BossBattle ? [places[(rogue.chapterId - 1) % places.length]!] : places;
  const tbId = Number(
    oneOf(
      own.filter(([id]) => !taken.includes(Number(id))),
      chance,
    )[0],
  );
  const monsterPower = Math.round(way.power * ranks[rType]! * (EASY + HARDER * rogue.progress));
  return { tbId, monsterPower };
}
/** A coffee machine heals, and has something else for whoever is well. */
function drinks({ player: { rogue } }: Call): number[] {
  const anybodyOut = Object.values(rogue.battleInfo.heroes).some((hp) => hp <= 0);
  return [802, oneOf([101, 301, 201], chance), anybodyOut ? 1502 : oneOf([1401, 1602, 701], chance)];
}
function stopAt(call: Call, rType: number) {
  const { way } = call.own;
  const rows = Object.entries(tab.rogueLevel).filter(([, { type }]: any) => type === rType);
  const levelId = Number(oneOf(rows, chance)[0]);
  if (rType !== Event) return { levelId, ids: rType === Bonfire ? drinks(call) : [] };
  const all = Object.keys(tab.rogueEvent).map(Number);
  const fresh = all.filter((id) => !way.seen.includes(id));
  const tbId = oneOf(fresh.length ? fresh : all, chance);
  way.seen.push(tbId);
  return { levelId, tbId };
}

function made(call: Call, rType: number): Stage {
  const { levelId, tbId, ids, monsterPower } = {
    levelId: 0,
    tbId: 0,
    ids: [] as number[],
    monsterPower: 0,
    ...(isFight(rType) ? fightAt(call, rType) : stopAt(call, rType)),
  };
  return { id: ++call.own.way.last, rType, tbId, levelId, ext: { awarded: false, monsterPower, ids } };
}
/** Lays cards on the free places. A large one comes when the table is empty. */
function fill(call: Call): void {
  const { stages } = call.player.rogue;
  const { deck } = call.own.way;
  for (const slot of SLOTS) {
    if (stages[slot] || !deck.length) continue;
    if (isLarge(deck[0]!) && Object.keys(stages).length) return;
    stages[slot] = made(call, deck.shift()!);
    if (isLarge(stages[slot].rType)) return;
  }
}
/** What fights have brought once they don't bring again, however often the way begins anew. */
function markAwarded({ player: { rogue }, own }: Call): void {
  for (const { rType, ext } of Object.values(rogue.stages))
    if (isFight(rType)) ext.awarded = own.way.won[rankOf(rType) - 1]! < rogue.battleInfo[counterOf(rType)];
}

/** The cards of the story in which the player is; none when the chapter is over. */
export function deal(call: Call, deck = deckOf(call.player.rogue.storyId)): void {
  const { rogue } = call.player;
  const over = rogue.progress >= (storyEnds(rogue.chapterId).at(-1) ?? 0);
  rogue.stages = {};
  call.own.way.deck = over ? [] : deck;
  fill(call);
  markAwarded(call);
}
/** Another way to the same place: all cards but this one are dealt again. */
export function goRound(call: Call, id: number): void {
  const { rogue } = call.player;
  const { way } = call.own;
  const left = Object.values(rogue.stages).filter((stage) => stage.id !== id);
  const small = [...left.map(({ rType }) => rType), ...way.deck.filter((rType) => !isLarge(rType))];
  way.deck = [...mixed(small), ...way.deck.filter(isLarge)];
  rogue.stages = {};
}
/** One stage further. */
export function pass(call: Call, id: number): void {
  const { rogue } = call.player;
  for (const slot of SLOTS) if (rogue.stages[slot]?.id === id) delete rogue.stages[slot];
  rogue.progress++;
  rogue.maxProgress = Math.max(rogue.maxProgress, rogue.progress);
  const storyId = storyAt(rogue.chapterId, rogue.progress);
  if (storyId !== rogue.storyId || rogue.progress >= storyEnds(rogue.chapterId).at(-1)!) {
    rogue.storyId = storyId;
    deal(call);
  } else {
    fill(call);
    markAwarded(call);
  }
}

/** A stage on the table, of one of these kinds. */
export function offered({ player: { rogue } }: Call, id: number, fits: (rType: number) => boolean): Stage {
  const stage = Object.values(rogue.stages).find((one) => one.id === id);
  if (!rogue.prepare || !stage) throw new Refusal(RET.RogueStageNotExist);
  if (!fits(stage.rType)) throw new Refusal(RET.RogueStageWrongType);
  return stage;
}
/** A stop whose door is open. */
export function entered(call: Call, id: number, rType: RogueStageTypeS): Stage {
  const stage = offered(call, id, (one) => one === rType);
  if (!call.own.way.entered.includes(id)) throw new Refusal(RET.RogueStageNotEntered);
  return stage;
}
