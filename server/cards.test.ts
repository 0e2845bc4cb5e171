/*
 * Asks the cards of small games in memory for places, neighbours and names, and compares them with
 * the records they are made from. Changes made inside look() are seen through the world's drafts
 * before anything is kept, while transact() and the copied store test the way through kept
 * records. Three players enter anew before each test, and set() gives them the stage and power
 * that the boards compare.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { fillTab } from "#content/tab";
import { tables } from "#content/tables.gen";
import { RET } from "#proto/RET";
import { rpcMap } from "#proto/rpc";
import { samplePlayer } from "../GamePlay/samplePlayer";
import { Clock } from "./Clock";
import { type Board, cards, cardsOf } from "./cards";
import { company } from "./company/company";
import { type Call, sharedMap } from "./Feature";
import { Game } from "./Game";
import { memoryStore } from "./storage/Store";

fillTab(tables);
let game: Game;
let [anna, bert, carl]: number[] = [];
/**
 * Carl has no score at any stage, and a stage of 0 turns into undefined, which keeps a player off
 * the board.
 */
const LEVEL: Board = { score: ({ id, stage }) => ([anna, bert].includes(id) && stage) || undefined };
const set = ({ player }: Call, stage: number, power: number) => {
  player.battle.stageId = stage;
  player.user.power = power;
};

beforeEach(() => {
  game = new Game(new Clock(() => 1.8e12), memoryStore());
  [anna, bert, carl] = ["Annax", "Bert", "Carl-annax"].map((name) => game.enter(name));
});

test("players stand by what counts, then by power; what has just changed counts, and who has gone does not", () => {
  const places = game.look((world) => {
    const of = (id: number) => world.for(id)!;
    // Asks for cards(world) on each read, because one such object works out the world's changes
    // once and would go on showing the old places.
    const read = () =>
      cards(world)
        .page(LEVEL)
        .map(({ card, place, score }) => [card.id, place, score]);
    set(of(anna!), 5, 10);
    set(of(bert!), 5, 20);
    const before = read();
    set(of(anna!), 6, 10);
    const place = cards(world).place(LEVEL, anna!);
    world.forget(anna!);
    return { before, place, after: read(), gone: cards(world).place(LEVEL, anna!), card: cards(world).get(anna!) };
  });
  expect(places).toEqual({
    before: [
      [bert, 1, 5],
      [anna, 2, 5],
    ],
    place: 1,
    after: [[bert, 1, 5]],
    gone: 0,
    card: undefined,
  });
});

test("points of another season count for nothing", () => {
  const board: Board = { season: ({ now }) => now % 2, score: ({ id }, season) => (id === anna ? season : undefined) };
  // Only the time is replaced; the store is inherited, so both reads share one shelf. 3 % 2 gives
  // season 1 and 4 % 2 gives 0, which is still a score and leaves Anna on the page.
  const score = (now: number) =>
    game.look((world) => cards(Object.create(world, { now: { value: now } })).page(board)[0]?.score);
  expect([score(3), score(4)]).toEqual([1, 0]);
});

test("people are found by name and by power, players and the company", () => {
  const member = company()[100]!.user;
  game.look((world) => {
    set(world.for(anna!)!, 1, member.power + 0.1);
    set(world.for(bert!)!, 1, 1e12);
    set(world.for(carl!)!, 1, 2e12);
    const { near, named, get } = cards(world);
    const ids = (found: { id: number }[]) => found.map(({ id }) => id);
    expect(ids(near(member.power, 2))).toEqual([member.id, anna]);
    // Carl at 2e12 is closer but does not fit, so Bert at 1e12 is next.
    expect(ids(near(3e12, 1, ({ id }) => id !== carl))).toEqual([bert]);
    expect(ids(named("annaX")).sort()).toEqual([anna, carl]);
    // An exact name goes before power, and the list is cut after sorting; by power alone Carl
    // would take the one place.
    expect(ids(named("Annax", 1))).toEqual([anna]);
    expect(named("")).toEqual([]);
    expect(get(member.id)).toMatchObject({ name: member.name, power: member.power });
  });
});

test("what all players share has cards, too", () => {
  const clubs = sharedMap<{ name: string; members: number[] }>("club");
  const clubCards = cardsOf(clubs, ({ name, members }, id) => ({ id, name, power: 0, size: members.length }));
  const size = { score: ({ size }: { size: number }) => size || undefined };
  game.transact((world) => {
    clubs(world).set(7, { name: "Small", members: [1] });
    clubs(world).set(8, { name: "Big", members: [1, 2] });
    // Without members the score is undefined: this club has a card for get() but no place on the
    // page.
    clubs(world).set(9, { name: "Empty", members: [] });
  });
  game.look((world) => {
    const { page, named, get } = clubCards(world);
    expect(page(size).map(({ card }) => card.id)).toEqual([8, 7]);
    expect([named("sma")[0]?.id, get(9)?.name, get(10)]).toEqual([7, "Empty", undefined]);
  });
});

test.each([
  ["reads them again", () => true],
  ["makes them anew after an update", (key: string) => !/^cards?\b/.test(key)],
])("a server that starts anew %s", (_, isKept) => {
  const { store } = game;
  const copy = memoryStore();
  // The second case drops the cards and also the form kept under "cards"; with the form left in
  // place, renewCards() would return without writing them.
  copy.write([...store.keys("")].filter(isKept).map((key) => [key, store.get(key)]));
  const again = new Game(new Clock(() => 1.8e12), copy);
  const found = again.look((world) => cards(world).named("carl-")[0]);
  // The id stands beside the card so that two missing cards can't pass as equal.
  expect([found?.id, found]).toEqual([carl, game.look((world) => cards(world).get(carl!))]);
});

test("what a board's request reads and writes does not grow with the players", () => {
  const boards = ["Arena.Enter", "Arena.EnterPeak", "Duel.Enter", "Rank.Enter", "Rank.GetRank"];
  const count = (players: number) => {
    const game = new Game(new Clock(() => 1.8e12), memoryStore());
    const ids = Array.from({ length: players }, (_, i) => game.enter(`player ${i}`));
    for (const id of ids) game.change(id, samplePlayer);
    const { store } = game;
    const touched = vi.spyOn(store, "get");
    const written = vi.spyOn(store, "write");
    let sn = 0;
    const ask = (name: string) => {
      touched.mockClear();
      written.mockClear();
      // A new number each time, since a repeated one is not a new request.
      const request: object = { head: { sn: ++sn, guide: 1 }, types: [1, 3], type: 3, begin: 1, count: 10 };
      const { code } = game.answer(ids[0]!, rpcMap[name]!, request).result;
      return [name, code, touched.mock.calls.length, written.mock.calls.flatMap(([changes]) => [...changes]).length];
    };
    // The first round fills the shelves, which goes through all cards once; only the second round
    // is compared.
    boards.map(ask);
    return boards.map(ask);
  };
  const few = count(3);
  // Refusals could cost the same for 3 and 60 players and prove nothing, so success comes first.
  expect(few.map(([, code]) => code)).toEqual(boards.map(() => RET.Success));
  expect(count(60)).toEqual(few);
});
