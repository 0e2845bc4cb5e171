// A server full of players: some who have played since Monday, and copies of them.
import { rmSync } from "node:fs";
import { fillTab } from "#content/tab";
import { tables } from "#content/tables.gen";
import { rpcMap } from "#proto/rpc";
import { FormationType } from "#shared/FormationType";
import { samplePlayer } from "../../GamePlay/samplePlayer";
import { Clock } from "../../server/Clock";
import { LOCAL_KEY } from "../../server/door/accounts";
import type { Call } from "../../server/Feature";
import { admit, found } from "../../server/features/guild/members";
import { unions } from "../../server/features/guild/unions";
import { Game } from "../../server/Game";
import { diskStore } from "../../server/storage/disk";
import { memoryStore, type Store } from "../../server/storage/Store";

const time = (text: string): number => new Clock().read(text);
const OPENED = time("2027-02-01");
/** A Thursday, on which both cups run. */
export const BEGIN = time("2027-03-11 12:00");
export const accountOf = (n: number): string => `player ${n}`;

/** One of them is fighting when we look. */
const MODELS = 20;
/** Players in a guild; some of the company join them. */
const TOGETHER = 10;
/** Players whose guilds are written in one go: more would leave pages behind that make each later write slower. */
const STEP = 20;
const site = { serverId: 1, secret: LOCAL_KEY, openTime: OPENED };
const evenings = ["2027-03-08 21:50", "2027-03-09 21:50", "2027-03-10 21:50"];

function begin(call: Call): void {
  samplePlayer(call);
  const { user, arena, duel, battle, forms, guide } = call.player;
  const who = call.id % MODELS;
  user.name = `街坊${call.id}`;
  Object.assign(arena, { score: 1000 + 20 * who, stage: 5, maxStage: 5, hasSignUp: false });
  duel.score = 1000 + 15 * who;
  battle.stageId += who;
  call.player.guide = guide || 9;
  const [team] = forms.forms[0]!.team;
  const seats = Object.entries(team!.grid);
  const half = (from: number, to: number) => ({ ...team!, grid: Object.fromEntries(seats.slice(from, to)) });
  forms.forms.push({ type: FormationType.DuelAttack, team: [half(0, 3), half(3, 6)] });
}

/** The players fight in both cups every evening, and leave it at that. */
function play(store: Store): number[] {
  let now = evenings.map(time)[0]!;
  let sn = 0;
  const game = new Game(new Clock(() => 1000 * now), store, site);
  const ids = Array.from({ length: MODELS }, (_, i) => game.enter(accountOf(i)));
  for (const id of ids) game.change(id, begin);
  const ask = (id: number, name: string, request: object = {}): Record<string, any> =>
    game.answer(id, rpcMap[name]!, { ...request, head: { sn: ++sn, guide: 1 } });
  const fight = (id: number) => {
    ask(id, "Arena.Enter");
    ask(id, "Arena.Begin", { id: ask(id, "Arena.Chap").chaps[0].uid });
  };
  for (const evening of evenings) {
    now = time(evening);
    for (const id of ids) {
      fight(id);
      ask(id, "Duel.Begin");
    }
  }
  now = BEGIN;
  game.catchUp();
  fight(ids[0]!);
  return ids;
}

/** From midnight on their guilds fight each other. */
function foundGuilds(store: Store, all: readonly number[]): void {
  const game = new Game(new Clock(() => 1000 * BEGIN), store, site);
  const limit = { confirm: false, powerLimit: 0 };
  let guild = 0;
  const join = (id: number, i: number) =>
    game.change(id, (call) => {
      if (i % TOGETHER) return admit(call, unions(call).get(guild)!, id);
      const about = { name: `街坊会${i / TOGETHER}`, announce: "", area: 1, avatar: 1, flag: 101, limit };
      guild = found(call, about).guildId;
    });
  for (let from = 0; from < all.length; from += STEP)
    game.together(() => {
      for (const [i, id] of all.slice(from, from + STEP).entries()) join(id, from + i);
    });
}

function change(store: Store, key: string, by: (kept: any) => void): void {
  const kept = JSON.parse(store.get(key)!);
  by(kept);
  store.write([[key, JSON.stringify(kept)]]);
}

/** Makes the file anew. */
export async function fill(file: string, players: number): Promise<void> {
  fillTab(tables);
  for (const old of [file, `${file}-lock`]) rmSync(old, { force: true });
  const models = memoryStore();
  const ids = play(models);
  const store = await diskStore(file);
  const all = Array.from({ length: players }, (_, i) => ids[0]! + i);
  const modelOf = (id: number) => ids[(id - ids[0]!) % MODELS]!;

  for (const key of ["cards", ...models.keys("shared/")]) store.write([[key, models.get(key)]]);
  change(store, "shared/server", (server) => void (server.lastId = all.at(-1)));
  // Copies stand beside whom they are made of.
  const copiesOf = (id: number) => (ids.includes(id) ? all.filter((copy) => modelOf(copy) === id) : [id]);
  change(store, "shared/cityCup", (cup) => void (cup.order = cup.order.flatMap(copiesOf)));

  const own = new Map(ids.map((id) => [id, [...models.keys(`player/${id}/`), ...models.keys(`card/${id}`)]]));
  for (const [i, id] of all.entries()) {
    const model = modelOf(id);
    const number = new RegExp(`\\b${model}\\b`, "g");
    // Each fights a battle of their own.
    const copy = (text: string) => text.replace(number, String(id)).replace(/"seed":\d+/g, `"seed":${id}`);
    store.write([
      ...own.get(model)!.map((key): [string, string] => [copy(key), copy(models.get(key)!)]),
      [`player/${id}/own/account`, JSON.stringify(accountOf(i))],
      [`shared/account/${accountOf(i)}`, String(id)],
    ]);
  }
  foundGuilds(store, all);
  store.close();
}

/** All that was due until then has happened, as if somebody had watched it. */
export async function passWeekend(file: string, until: number): Promise<void> {
  const store = await diskStore(file);
  change(store, "shared/server", ({ done }) => {
    for (const name of Object.keys(done)) done[name] = until - 1;
  });
  store.close();
}
