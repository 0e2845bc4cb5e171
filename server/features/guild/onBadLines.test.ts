import { expect, test, vi } from "vitest";
import { DIAMONDS } from "#content/items";
import { fillTab } from "#content/tab";
import { tables } from "#content/tables.gen";
import { Clock } from "../../Clock";
import { Session } from "../../door/Session";
import { Game } from "../../Game";
import { memoryStore } from "../../storage/Store";
import { TestClient } from "../../testing/client";
import { Network, randomFrom } from "../../testing/network";
import { countOf, credit } from "../items";
import { memberIds, unionOf } from "./unions";

fillTab(tables);
// Every cut line says so.
vi.spyOn(console, "log").mockImplementation(() => {});

/** Players on lines that break; each asks for the guild when it comes in, as the game does. */
function players(seed: number) {
  const network = new Network(randomFrom(seed));
  const game = new Game(new Clock(() => 1_800_000_000_000), memoryStore());
  network.accept = (line) => new Session(game, line);
  const all = ["head", "one", "two"].map((name) => {
    const client = new TestClient(name, network.connect, () => network.now);
    const id = game.enter(name);
    game.change(id, (call) => {
      call.player.battle.stageId = 70150;
      credit(call, DIAMONDS, 1000);
    });
    client.login("", () => {
      const guild = client.data.guildP?.base?.guildId;
      if (guild) client.session.send("GuildServer", "GetInfo", { id: guild }, () => {});
    });
    return { client, id };
  });
  const pass = (ms: number) => {
    for (let t = 0; t < ms; t += 50) {
      network.pass(50);
      for (const { client } of all) client.session.OnUpdate();
    }
  };
  pass(5000);
  const ask = (who: number, method: string, request: object = {}): number => {
    const codes: number[] = [];
    network.cuts = 0.3;
    const { session } = all[who]!.client;
    (session.send as (...all: unknown[]) => void)("GuildServer", method, request, (reply: { code: number }) =>
      codes.push(reply.code),
    );
    for (let t = 0; t < 200 && !codes.length; t++) pass(500);
    network.cuts = 0;
    pass(30_000);
    expect(codes).toHaveLength(1);
    return codes[0]!;
  };
  /** What each of them knows of the guild: the same as the server. */
  const seen = () =>
    all.map(({ client: { data }, id }) => {
      const own = game.look((world) => {
        const union = unionOf(world.for(id)!);
        return union && [union.name, union.announce, memberIds(union).length];
      });
      const { base, req } = data.guildP!;
      expect(base!.guildId ? [data.guild!.name, data.guild!.announce, data.guild!.memCount] : undefined).toEqual(own);
      return [own?.[2] ?? 0, req?.num ?? 0];
    });
  return { game, all, ask, seen };
}

/** Seeds that once failed stay here. */
const seeds = [1962568579, ...Array.from({ length: 3 }, () => Math.floor(Math.random() * 2 ** 31))];

test.each(seeds)(
  "on lines that break members see what the others do, and everything happens once (seed %i)",
  (seed) => {
    const { game, all, ask, seen } = players(seed);
    const [head, one, two] = all.map(({ id }) => id) as [number, number, number];
    const about = { name: "Soup", announce: "hi", area: 1, avatar: 1, flag: 101, confirm: true, joinPower: 0 };
    ask(0, "Create", about);
    expect(game.look((world) => countOf(world.for(head)!, DIAMONDS))).toBe(500);
    const id = game.read(head).data.guildP.base.guildId;
    expect(seen()).toEqual([
      [5, 0],
      [0, 0],
      [0, 0],
    ]);
    ask(1, "ReqJoin", { id });
    ask(2, "ReqJoin", { id });
    expect(seen()[0]).toEqual([5, 2]);
    ask(0, "AgreeJoin", { all: false, targetId: one });
    ask(0, "AgreeJoin", { all: true, targetId: 0 });
    expect(seen()).toEqual([
      [7, 0],
      [7, 0],
      [7, 0],
    ]);
    ask(0, "OpGuildInfo", { opType: 3, info: "new" });
    ask(0, "ChangeTitle", { target: one, title: 2 });
    ask(1, "KickMember", { targetId: two });
    ask(0, "Leave");
    expect(seen()).toEqual([
      [6, 0],
      [6, 0],
      [0, 0],
    ]);
  },
);
