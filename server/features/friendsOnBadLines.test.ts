/*
 * Runs three clients against one game over a simulated network whose lines break at random, and
 * checks that each request takes effect exactly once. Every step goes through a client's session,
 * waits for its answer and then lets the lines recover, so that late messages can arrive. After
 * most steps the clients' friend and helper models are compared with the server's records, and
 * gold is counted around lunches and wages. Network time and game time run apart: the first passes
 * in small ticks, the second moves only when the test says so.
 */
import { expect, test, vi } from "vitest";
import { GOLD } from "#content/items";
import { fillTab } from "#content/tab";
import { tables } from "#content/tables.gen";
import type { BaseServer } from "#main/BaseServer";
import { samplePlayer } from "../../GamePlay/samplePlayer";
import { FriendModel } from "../../GamePlay/social/friends/FriendModel";
import { EmployModel } from "../../GamePlay/social/hire/EmployModel";
import { HireBattle } from "../../GamePlay/social/hire/HireBattle";
import { hourlyPay } from "../../GamePlay/social/hire/hireRules";
import { Clock } from "../Clock";
import { Session } from "../door/Session";
import { Game } from "../Game";
import { memoryStore } from "../storage/Store";
import { TestClient } from "../testing/client";
import { Network, randomFrom } from "../testing/network";
import { fought } from "./battles/fight";

fillTab(tables);
// Every cut line says so.
vi.spyOn(console, "log").mockImplementation(() => {});
const HOUR = 3600;
const keeps = () => true;
const STAGE = 70136;

/** Three players, each with the models of a client of their own. */
function three(seed: number) {
  // All chance in the network comes from the seed, so the same number can be used to repeat a
  // failing run.
  const network = new Network(randomFrom(seed));
  let now = new Clock().read("2027-03-08 08:00");
  const game = new Game(new Clock(() => 1000 * now), memoryStore());
  // Each new line gets a new session on the same game, so what the game knows outlives a broken
  // line.
  network.accept = (line) => new Session(game, line);
  const players = ["weak", "strong", "stronger"].map((name, i) => {
    const [friends, work] = [new FriendModel(), new EmployModel()];
    // Pushed notices go straight into this client's own models, as they would in the running
    // client.
    const facades: { [service: string]: object } = {
      FriendServer: { keeps, Notify: (_: unknown, push: never) => friends.Notify(push) },
      EmployServer: {
        keeps,
        NotifyEmployerChange: (_: unknown, push: never) => work.NotifyEmployerChange(push),
        NotifyEmployeeChange: (_: unknown, push: never) => work.NotifyEmployeeChange(push),
      },
    };
    const client = new TestClient(name, network.connect, () => network.now, {
      createFacade: (service) => facades[service] as BaseServer | undefined,
      // Replies that carry helper data update the model too, not only the pushed notices.
      keep: ({ result }) => result?.data?.employ && work.updateData(result.data.employ),
    });
    const id = game.enter(name);
    game.change(id, (call) => {
      samplePlayer(call);
      // Marks the company's first requests as done; otherwise two of them would wait in the list
      // and disturb the comparisons.
      call.own.hasBeenAsked = true;
      call.player.friend.apply = [];
      // Seat levels rise from player to player, so the second can beat the first and the third can
      // beat the second.
      for (const seat of Object.values(call.player.heroes.grids)) seat.level = [1, 50, 90][i]!;
    });
    client.login("", () => {
      friends.setData({ friends: [], apply: [], sends: {}, receives: {}, ...client.data.friend });
      work.setData(client.data.employ!);
    });
    return { client, id, friends, work };
  });
  // Moves the network in ticks of 50 ms and updates every client after each: pass(500) makes ten
  // rounds.
  const pass = (ms: number) => {
    for (let t = 0; t < ms; t += 50) {
      network.pass(50);
      for (const { client } of players) client.session.OnUpdate();
    }
  };
  // Gives the three logins time to arrive before anything is asked.
  pass(5000);
  return {
    game,
    players,
    network,
    // Moves only the game's clock, in seconds, so hours of wages pass without a single network
    // tick.
    wait: (seconds: number) => {
      now += seconds;
    },
    /** Until the lines are whole again and all has arrived. */
    settle() {
      network.cuts = 0;
      pass(30_000);
      network.cuts = 0.3;
    },
    /** Asks, whatever the line does; what was answered, once. */
    ask(who: number, service: "Friend" | "Employ", method: string, request: object = {}): any {
      const answers: object[] = [];
      network.cuts = 0.3;
      const { session } = players[who]!.client;
      (session.send as (...all: unknown[]) => void)(`${service}Server`, method, request, (_: number, reply: object) =>
        answers.push(reply),
      );
      // Waits at most 200 times 500 ms, which is 100 seconds of network time, and stops at the
      // first answer.
      for (let t = 0; t < 200 && !answers.length; t++) pass(500);
      this.settle();
      // Checked only after the lines have settled, so a second answer that came late would be
      // caught as well.
      expect(answers).toHaveLength(1);
      return answers[0];
    },
  };
}

/** Seeds that once failed stay here. */
const seeds = [1, ...Array.from({ length: 3 }, () => Math.floor(Math.random() * 2 ** 31))];

test.each(seeds)("on lines that break every gift, helper and coin counts once (seed %i)", (seed) => {
  const all = three(seed);
  const { game, players, ask, wait } = all;
  const [weak, strong, stronger] = players.map(({ id }) => id) as [number, number, number];
  const gold = () => players.map(({ id }) => game.read(id).data.bag.items.find((item) => item.id === GOLD)!.count);
  /** What the clients show, which is what the server knows. */
  const seen = () => {
    const now = players.map(({ friends, work }) => {
      const { friends: list, apply } = friends.getAllFriendData();
      // An employer who isn't set counts as 0, which is how the server stores nobody.
      return { friends: list, apply, helpers: work.getEmployeeArr(), employer: work.getData().employerId ?? 0 };
    });
    const kept = players.map(({ id }) => {
      const { friend, employ } = game.read(id).data;
      const helpers = employ.employees.map((helper) => helper.id);
      return { friends: friend.friends, apply: friend.apply, helpers, employer: employ.employerId };
    });
    expect(now).toEqual(kept);
    return now;
  };
  // Bound because ask calls settle through this.
  const step = ask.bind(all);

  step(0, "Friend", "Apply", { ids: [strong, stronger] });
  expect(seen().map(({ apply }) => apply)).toEqual([[], [weak], [weak]]);
  step(1, "Friend", "Agree", { id: weak });
  step(2, "Friend", "Refuse", { id: weak });
  expect(seen().map(({ friends }) => friends)).toEqual([[strong], [weak], []]);
  let had = gold();
  step(0, "Friend", "Send", { id: strong });
  expect(players[1]!.friends.getGetRed()).toBe(1);
  const { count } = step(1, "Friend", "Receive", { id: weak }).result.show[0];
  // The second player's meal sent a lunch back, and here the first one eats it. So both gain the
  // same amount and the third nothing.
  step(0, "Friend", "SendAndReceiveAll");
  expect(gold()).toEqual([had[0]! + count, had[1]! + count, had[2]]);

  // A battle takes two requests: the first answers with its set-up, which is fought here, and the
  // second reports the outcome.
  const fight = (who: number, uid: number, bType: HireBattle) => {
    const { info } = step(who, "Employ", "BeginBattle", { uid, bType });
    return step(who, "Employ", "EndBattle", { result: fought(info) });
  };
  // Each pair below is the player's helpers and their employer: the second now has the first as a
  // helper.
  fight(1, weak, HireBattle.Hire);
  expect(seen().map(({ helpers, employer }) => [helpers, employer])).toEqual([
    [[], strong],
    [[weak], 0],
    [[], 0],
  ]);
  wait(4 * HOUR);
  had = gold();
  // The hours are multiplied before rounding down, so parts of a coin from single hours aren't
  // lost.
  const pay = Math.floor(4 * hourlyPay(STAGE));
  step(1, "Employ", "TakeReward", { uid: 0 });
  expect(gold()).toEqual([had[0], had[1]! + pay, had[2]]);
  wait(4 * HOUR);
  fight(2, weak, HireBattle.Poach);
  // Whoever loses a helper has their pay all the same.
  expect(gold()).toEqual([had[0], had[1]! + 2 * pay, had[2]]);
  expect(seen().map(({ helpers, employer }) => [helpers, employer])).toEqual([
    [[], stronger],
    [[], 0],
    [[weak], 0],
  ]);
  step(2, "Employ", "Dismiss", { uid: weak });
  expect(seen().map(({ helpers, employer }) => [helpers, employer])).toEqual(Array(3).fill([[], 0]));
  step(1, "Friend", "Delete", { id: weak });
  expect(seen().map(({ friends }) => friends)).toEqual([[], [], []]);
});
