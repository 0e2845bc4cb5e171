/*
 * Takes a real server and client through the deletion of an account: fetching the page just asks,
 * posting it with the right key removes the player, what is stored of them and their session, and
 * the same name then gets a new id.
 */
import { expect, test, vi } from "vitest";
import { toEverybody } from "../../cards";
import { startServer } from "../../start";
import { TestClient } from "../../testing/client";
import { nodeSocket } from "../../testing/socket";

vi.spyOn(console, "log").mockImplementation(() => {});

test("an account is deleted by its own page, sent as a form, and whoever comes back begins anew", async () => {
  const server = await startServer();
  const client = new TestClient("leaver", nodeSocket, () => performance.now());
  await new Promise((done) => client.login(server.gateway, done));
  const { id } = client.data.user!;
  const address = await new Promise<string>((done) =>
    client.session.send("AcctSdkServer", "AccountCancellation", {}, (_, { Url }) => done(Url)),
  );
  const read = async (path: string, method = "GET") => (await fetch(`${server.http}${path}`, { method })).text();
  const players = () => Object.keys(server.game.look((world) => toEverybody(world))).map(Number);

  expect(await read(`${address}&language=German`)).toContain("Endgültig löschen");
  // Everything after key= is cut off, so the form comes without the player's key and must delete
  // nothing.
  await read(address.replace(/key=.*/, "key="), "POST");
  expect(players()).toEqual([id]);
  await read(address, "POST");
  expect([players(), [...server.game.store.keys(`player/${id}/`)], server.game.sessions.size]).toEqual([[], [], 0]);
  expect(server.game.enter("leaver")).not.toBe(id);
  client.session.close();
  await server.close();
});
