/*
 * Checks the codec's bytes against Protobuf-ES: a record filled from a message's descriptor is
 * encoded here, read and written again by the library, and must decode to the same record. Smaller
 * tests fix which keys a decoded record owns, how large ids travel and which input throws. The
 * last one compares the tables that lead from message ids to methods and back.
 */
import { type DescMessage, fromBinary, ScalarType, toBinary } from "@bufbuild/protobuf";
import { expect, test } from "vitest";
import { readProtos } from "../tools/protoGen";
import { decode, encode } from "./codec";
import type { Messages } from "./gen/messages";
import { rpc, rpcMap } from "./rpc";

/** A record in which every field of the message, three levels deep, has a value. */
function sample(m: DescMessage, depth = 3): Record<string, any> {
  const record: Record<string, any> = {};
  for (const f of m.fields) {
    const message = f.message;
    // At depth 0 fields that hold messages are left out, which ends the recursion even where a
    // message contains itself.
    if (message && !depth) continue;
    const one = (n: number) => {
      if (message) return sample(message, depth - 1);
      // With n = 1 this is 2^53 - 1; with 3 it is 9007199254740993, which a number would round.
      if ("longAsString" in f && f.longAsString) return `900719925474099${n}`;
      if (f.scalar === ScalarType.BOOL) return true;
      if (f.scalar === ScalarType.STRING) return `店长 ${n}`;
      if (f.scalar === ScalarType.BYTES) return new Uint8Array([n, 0, 255]);
      if (f.scalar === ScalarType.DOUBLE) return -n / 3;
      return f.scalar === ScalarType.INT64 ? 2 ** 52 + n : -n;
    };
    if (f.fieldKind === "list") record[f.name] = [one(1), one(2)];
    else if (f.fieldKind === "map") record[f.name] = { 3: one(3), 4: one(4) };
    else record[f.name] = one(f.number);
  }
  return record;
}

test("every message goes through the reference implementation and comes back whole", () => {
  for (const message of [...readProtos()].filter((t) => t.kind === "message" && !t.file.name.startsWith("google"))) {
    const name = message.typeName as keyof Messages;
    const record = sample(message as DescMessage);
    const theirs = toBinary(message as DescMessage, fromBinary(message as DescMessage, encode(name, record)));
    expect(decode(name, theirs), name).toEqual(record);
  }
});

test("a record has as own keys what was sent, zeros too, and reads the defaults of the rest", () => {
  const sent = { data: { recover: { items: [{ id: 5, count: 0 }, { id: 6 }] }, heroes: { hero: {} } } };
  const { data } = decode("Result", encode("Result", sent));
  const [kept, removed] = data!.recover!.items;
  expect(Object.keys(kept!)).toEqual(["id", "count"]);
  expect(Object.keys(removed!)).toEqual(["id"]);
  expect([removed!.count, data!.heroes!.grids, data!.bag]).toEqual([0, {}, undefined]);
  // An empty map was given, but a map without entries writes no bytes, so nothing of it comes back
  // as an own key.
  expect(Object.keys(data!.heroes!)).toEqual([]);
  expect(Object.assign(kept!, { count: 3 }).count).toBe(3);
});

test("ids of vehicles keep all digits", () => {
  // This is 4611686018427387905; as a number it would end in 904.
  const ids = [String(2n ** 62n + 1n)];
  expect(decode("CS_BookIds", encode("CS_BookIds", { ids })).ids).toEqual(ids);
});

// 2^53 is the first positive whole number that safe() turns down. In the last case each 255
// announces one more byte, so the number never ends.
test.each([
  ["an id beyond 2^53", () => encode("CS_Uint64Id", { id: 2 ** 53 })],
  ["half a level", () => encode("CS_HeroUp", { count: 1.5 })],
  ["a body that ends early", () => decode("Result", encode("Result", { show: [{ id: 1, count: 2 }] }).subarray(0, 9))],
  ["another message's body", () => decode("CS_UseItem", encode("CS_Rename", { newName: "三号店" }))],
  ["no message at all", () => decode("CS_HeroUp", new Uint8Array([255, 255, 255]))],
])("%s is refused", (_, run) => expect(run).toThrow());

test("the message-id map goes both ways", () => {
  expect(rpc[rpcMap["Heroes.HeroUp"]!]).toEqual({
    service: "Heroes",
    method: "HeroUp",
    request: "CS_HeroUp",
    reply: "SC_Common",
  });
  expect(rpc[rpcMap["Recharge.Notify"]!]!.request).toBeUndefined();
  // Two methods with the same id would leave fewer entries in rpc than in rpcMap.
  expect(Object.keys(rpcMap).length).toBe(Object.keys(rpc).length);
});
