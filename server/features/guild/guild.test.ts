import { beforeEach, expect, test } from "vitest";
import { fillTab } from "#content/tab";
import { tables } from "#content/tables.gen";
import type { UserData } from "#proto/gen/messages";
import { rpc } from "#proto/rpc";
import { UnionLevel } from "../../../GamePlay/union/titles";
import { Clock } from "../../Clock";
import type { Session } from "../../door/Session";
import { Game } from "../../Game";
import { memoryStore } from "../../storage/Store";
import { found, join, leave, tellUnion, unionOf, unions } from "./unions";

fillTab(tables);
let game: Game;
let ids: [number, number, number];
/** What each of them heard: the message, the union's level and the number of members in it. */
let heard: string[];
const about = { name: "A", announce: "", area: 1, avatar: 1, flag: 101, limit: { confirm: false, powerLimit: 0 } };

beforeEach(() => {
  game = new Game(new Clock(() => 1_800_000_000_000), memoryStore());
  ids = ["one", "two", "three"].map((name) => game.enter(name)) as typeof ids;
  heard = [];
  for (const [i, id] of ids.entries()) {
    const push = (message: number, { result }: { result?: { data?: Partial<UserData> } }) => {
      const { guild, guildP } = result?.data ?? {};
      heard.push(
        `${i} ${rpc[message]!.method} ${guild?.level ?? "-"} ${guild?.memCount ?? "-"} ${guildP?.base?.guildId}`,
      );
    };
    game.sessions.set(id, { push } as unknown as Session);
  }
  game.transact((world) => {
    const union = found(world.for(ids[0])!, about);
    for (const id of ids.slice(1)) join(world.for(id)!, union);
  });
});
const titles = () => game.look((world) => Object.values(unions(world).get(1)?.members ?? {}).map(({ title }) => title));

test("each member hears once of all that happened together; who comes or goes hears it first", () => {
  expect(heard).toEqual(["0 Notify 1 3 1", "1 Notify 1 3 1", "2 Notify 1 3 1"]);
  heard = [];
  game.change(ids[2], (call) => {
    const union = unionOf(call)!;
    union.level = 2;
    tellUnion(call, union);
    leave(call);
  });
  expect(heard.sort()).toEqual(["0 Sync 2 2 undefined", "1 Sync 2 2 undefined", "2 Notify - - 0"]);
});

test("a leader who goes or is deleted leaves the place to the next; without anybody the union ends", () => {
  game.transact((world) => world.forget(ids[0]));
  expect(titles()).toEqual([UnionLevel.HUIZHANG, UnionLevel.HUIYUAN]);
  game.change(ids[1], leave);
  expect(titles()).toEqual([UnionLevel.HUIZHANG]);
  game.change(ids[2], leave);
  expect([titles(), game.look((world) => unions(world).keys())]).toEqual([[], []]);
  expect(() => game.change(ids[2], leave)).toThrow("1553");
});
