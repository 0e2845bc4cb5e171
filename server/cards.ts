// Cards: a small record of every player and every union, by which they are listed, searched and ranked. Nobody else goes
// through all players. Cards are to look at; who is on one can be changed by call.for(id).
import { guarded } from "#engine/log";
import { isCalled } from "../GamePlay/shared/neighborNames";
import { Call } from "./Call";
import { Clock } from "./Clock";
import { companion, company } from "./company/company";
import type { Shares } from "./Feature";
import type { Game } from "./Game";
import { type Card, cardOf, newOwn, newPlayer } from "./player";
import { type Changed, Shelf } from "./shelf";
import { Draft } from "./storage/Draft";
import type { Store } from "./storage/Store";
import { bringUpToDate } from "./upToDate";
import type { World } from "./World";

export type { Card };

/** What every card has, of whatever kind. */
export interface AnyCard {
  id: number;
  name: string;
  power: number;
}

/** An order of cards, written down once beside the feature that it belongs to. */
export interface Board<C extends AnyCard = Card> {
  /** What counts, the most first; of equals the stronger one. Nothing for whoever is not on it. Looks at no more than these. */
  score(card: C, season: number): number | undefined;
  /** The season that runs, where points are those of a season. */
  season?(at: Pick<World, "now" | "clock">): number;
}
export interface Placed<C extends AnyCard = Card> {
  card: C;
  score: number;
  /** From 1. */
  place: number;
}

/** All cards of a kind, as they are when this is asked for. They are kept with the changes that made them, and stay in memory. */
export interface Cards<C extends AnyCard = Card> {
  get(id: number): C | undefined;
  /** From 1; 0 for whoever is not on the board. */
  place(board: Board<C>, id: number): number;
  /** So many from a place on, or all of them. */
  page(board: Board<C>, from?: number, count?: number): Placed<C>[];
  /** Those who come closest in power, or in what counts on a board; the weakest first, and only who fits. */
  near(power: number, count: number, fits?: (card: C) => boolean, board?: Board<C>): C[];
  /** Those whose names contain a text in any language, whoever is called just so first. */
  named(text: string, count?: number): C[];
}
type At = World | Call;
const worldOf = (at: At): World => ("world" in at ? at.world : at);

/** Of everybody: players, and the company, which companion(id) tells apart. */
export const cards = (at: At): Cards => cardsOn(people, at);

/** For happenings and errands that give all players the same. */
export const toEverybody = (at: At, what: unknown = {}): Shares => toThoseOn(at, EVERYBODY, what);
/** The same for the players on a board. */
export function toThoseOn(at: At, board: Board, what: unknown = {}): Shares {
  const placed = cards(at).page(board);
  return Object.fromEntries(placed.flatMap(({ card }) => (companion(card.id) ? [] : [[card.id, what]])));
}
const EVERYBODY: Board = { score: () => 0 };

/**
 * Of records that all players share, as unions are: `const unionCards = cardsOf(unions, (union, id) => …)`. A card is made
 * from its record alone: what it shows of the members, as their power, is kept there by the feature's changed().
 */
export function cardsOf<T, C extends AnyCard>(records: Records<T>, card: (record: T, id: number) => C) {
  let kind: Kind<C> | undefined;
  // Features call this before all of this file is there: the rest waits until somebody looks.
  return (at: At): Cards<C> => {
    kind ??= {
      read(store) {
        const { get, keys } = records({ shared: new Draft(store, "shared/") });
        return keys().flatMap((key) => guarded(`card ${key}`, () => card(get(Number(key))!, Number(key))) ?? []);
      },
      changed: (world) =>
        new Map(
          records(world)
            .changes()
            .map(({ key, value }) => [Number(key), value && card(value, Number(key))]),
        ),
    };
    return cardsOn(kind, at);
  };
}
/** A sharedMap(). */
type Records<T> = (sharing: { shared: Draft }) => {
  get(id: number): T | undefined;
  keys(): string[];
  changes(): { key: string; value: T | undefined }[];
};

// ---- in the store and in memory
interface Kind<C extends AnyCard> {
  /** As they are kept. */
  read(store: Store): C[];
  /** What is different in this world; nothing in place of who has gone. */
  changed(world: World): Changed<C>;
  /** At least this one of them, where finding out all takes long. */
  changedOne?(world: World, id: number): Changed<C>;
}
const START = "card/";
const textOf = (card: Card | undefined): string | undefined => card && JSON.stringify(card);
/** Every request changes what is kept of its answer, and no card shows that. */
const isShown = (key: string): boolean => !key.startsWith("answer/") && key !== "own/asked";
function changedOf({ gone }: World, calls: Iterable<Call | undefined>): Changed<Card> {
  const changed = new Map<number, Card | undefined>();
  for (const call of calls) if (call?.draft.hasChanged(isShown)) changed.set(call.id, cardOf(call));
  for (const id of gone.keys()) changed.set(id, undefined);
  return changed;
}
const people: Kind<Card> = {
  read(store) {
    const read = (key: string): Card[] => guarded(key, () => JSON.parse(store.get(key)!)) ?? [];
    return [...companyCards(), ...[...store.keys(START)].flatMap(read)];
  },
  changed: (world) => changedOf(world, world.calls.values()),
  changedOne: (world, id) => changedOf(world, [world.calls.get(id)]),
};
const companyCards = () => company().map((player) => cardOf({ player, own: newOwn(), clock: new Clock() }));

const shelves = new WeakMap<Store, Map<Kind<any>, Shelf<any>>>();
function shelfOf<C extends AnyCard>(kind: Kind<C>, store: Store): Shelf<C> {
  const all = shelves.get(store) ?? new Map<Kind<any>, Shelf<any>>();
  shelves.set(store, all);
  const shelf = all.get(kind) ?? new Shelf(kind.read(store));
  all.set(kind, shelf);
  return shelf;
}
/** They are read again: what was last written did not reach the disk. */
export const forgetCards = (store: Store): void => void shelves.delete(store);

/** Writes what a world has changed, and the cards that follow from it. */
export function writeWithCards(world: World, changes: readonly [key: string, text: string | undefined][]): void {
  const { store } = world;
  const written = people.changed(world);
  const others = [...(shelves.get(store) ?? [])].filter(([kind]) => kind !== people);
  const keep = others.map(([kind, shelf]) => [shelf, kind.changed(world)] as const);
  const texts = [...written].map(([id, card]) => [START + id, textOf(card)] as const);
  store.write([...changes, ...texts.filter(([key, text]) => store.get(key) !== text)]);
  shelves.get(store)?.get(people)?.keep(written);
  for (const [shelf, changed] of keep) shelf.keep(changed);
}

/** What fields a card has; not what they say. */
const FORM = "cards";
const start = { id: 0, serverId: 0, now: 0, openTime: 0, timeZone: 0 };
const formNow = (): string =>
  JSON.stringify(cardOf({ player: newPlayer(start), own: newOwn(), clock: new Clock() }), (_, value) =>
    typeof value === "object" ? value : typeof value,
  );
const AT_ONCE = 100;
/** After a feature has put more on the cards all of them are written anew. Their players stay as they were when last here. */
export function renewCards(game: Game): void {
  const { store } = game;
  const form = formNow();
  if (store.get(FORM) === form) return;
  const ids = [...store.keys("shared/account/")].map((key) => Number(store.get(key)));
  const renewed = (world: World, id: number): Card => {
    const call = new Call(world, id);
    bringUpToDate(call);
    return cardOf(call);
  };
  while (ids.length)
    game.look((world) => {
      const some = ids.splice(0, AT_ONCE);
      store.write(some.map((id) => [START + id, textOf(guarded("a card", renewed, world, id))]));
    });
  store.write([[FORM, form]]);
}

// ---- what can be asked of them
const MOST_NAMED = 20;

function cardsOn<C extends AnyCard>(kind: Kind<C>, at: At): Cards<C> {
  const world = worldOf(at);
  const shelf = shelfOf(kind, world.store);
  let known: Changed<C> | undefined;
  const changed = () => (known ??= kind.changed(world));
  const all = () => shelf.show(changed());
  const order = (board: Board<C>) => all().order(board, board.season?.(at));
  return {
    get(id) {
      const now = known ?? kind.changedOne?.(world, id) ?? changed();
      return now.has(id) ? now.get(id) : shelf.kept(id);
    },
    place: (board, id) => order(board).place(id),
    page: (board, from = 1, count = Infinity) => order(board).page(from, count),
    near: (power, count, fits = () => true, board = BY_POWER) => order(board).near(power, count, fits),
    named(text, count = MOST_NAMED) {
      const found = text ? [...all().all()].filter(({ name }) => isCalled(name, text)) : [];
      return found
        .sort((a, b) => Number(b.name === text) - Number(a.name === text) || b.power - a.power)
        .slice(0, count);
    },
  };
}
const BY_POWER: Board<AnyCard> = { score: ({ power }) => power };
