import { expect, test, vi } from "vitest";
import { miniPlatform } from "./mini";
import { copyData, Utf8Decoder, Utf8Encoder } from "./miniGlobals";
import type { MiniHost } from "./miniHost";
import { miniSocket } from "./miniSocket";
import { MemoryStorage, safeStorage } from "./storage";

test("storage that is full or refused forgets nothing while the game runs", () => {
  const device = new Map<string, string>([["old", "1"]]);
  let full = false;
  const storage = safeStorage(
    () => ({
      getItem: (k) => device.get(k) ?? null,
      setItem: (k, v) => {
        if (full) throw new Error("quota");
        device.set(k, v);
      },
      removeItem: (k) => void device.delete(k),
    }),
    new MemoryStorage(),
  );
  expect(storage.set("name", "a")).toBe(true);
  full = true;
  // False says that the device didn't take it. "b" must still win over the "a" that the device has
  // kept.
  expect(storage.set("name", "b")).toBe(false);
  expect([storage.get("name"), storage.get("old"), storage.get("none")]).toEqual(["b", "1", null]);
  full = false;
  expect(storage.set("name", "c")).toBe(true);
  expect([storage.get("name"), device.get("name")]).toEqual(["c", "c"]);
  storage.remove("name");
  expect(storage.get("name")).toBeNull();

  // Here even reaching the storage throws, not just writing to it, which is why safeStorage takes
  // a function.
  const refused = safeStorage(() => {
    throw new Error("SecurityError");
  }, new MemoryStorage());
  expect([refused.set("a", "1"), refused.get("a")]).toEqual([false, "1"]);
});

test("the mini-game's own UTF-8 does what the built-in one does", () => {
  const encoder = new Utf8Encoder();
  const decoder = new Utf8Decoder();
  // Among them the edges of each length: U+07FF is the last with two bytes, U+0800 the first with
  // three, U+10FFFF the last of all. Half a pair must become U+FFFD.
  for (const text of ["", "abc", "é", "店长英雄", "😀👨‍👩‍👧", "half \ud83d pair", "\u0000\u07ff\u0800\uffff\u{10ffff}"])
    expect([...encoder.encode(text)], text).toEqual([...new TextEncoder().encode(text)]);
  // A fixed seed makes the same 3000 cases on every run, so a failure can be repeated.
  let seed = 7;
  const next = () => (seed = (seed * 48271) % 2147483647);
  for (let i = 0; i < 3000; i++) {
    const valid = new TextEncoder().encode(String.fromCodePoint(next() % 0xd800, 0xe000 + (next() % 0x100000), 65));
    expect(decoder.decode(valid)).toBe(new TextDecoder().decode(valid));
    // Cutting up to two bytes may start the text inside a character. At least five bytes were
    // there, so three remain and the modulo below never meets zero.
    const broken = valid.slice(next() % 3);
    broken[next() % broken.length] = next() % 256;
    // Messages may differ; what counts is that both refuse the same bytes or read the same text.
    const fatal = (D: typeof TextDecoder) => {
      try {
        return new D("utf-8", { fatal: true }).decode(broken);
      } catch {
        return "refused";
      }
    };
    expect(fatal(Utf8Decoder as unknown as typeof TextDecoder), [...broken].join()).toBe(fatal(TextDecoder));
  }
});

test("the mini-game's own copies share nothing with what they come from", () => {
  const teams = [{ hero: { 3: 105 }, order: [1, [2]], name: "", gun: null, left: undefined, most: Infinity }];
  const copy = copyData(teams) as typeof teams;
  expect(copy).toStrictEqual(structuredClone(teams));
  copy[0]!.hero[3] = 0;
  copy[0]!.order.length = 0;
  expect(teams[0]).toMatchObject({ hero: { 3: 105 }, order: [1, [2]] });
});

test("a mini-game's time goes on evenly when the phone's clock is set back", () => {
  // Only what miniPlatform calls while it is being built.
  const host = { getSystemInfoSync: () => ({}), createCanvas: () => ({ getContext: () => ({}) }) };
  const { now } = miniPlatform(host as unknown as MiniHost);
  const clock = vi.spyOn(Date, "now");
  const times = [5000, 5016, 1000, 1016, 1032].map((time) => {
    clock.mockReturnValue(time);
    return now();
  });
  // Put back before the check, so that a failure leaves no false clock behind.
  clock.mockRestore();
  expect(times).toEqual([5000, 5016, 5016, 5032, 5048]);
});

test("a line that a mini-game's runtime has lost ends with the next thing said", () => {
  const lost = { errMsg: "sendSocketMessage:fail taskID not exist" };
  const inner = {
    onOpen() {},
    onClose() {},
    onError() {},
    onMessage() {},
    close() {},
    send: vi.fn((o) => o.fail(lost)),
  };
  const socket = miniSocket(inner, "wss://chat");
  const ended = vi.fn();
  socket.onerror = ended;
  // A view of two bytes into a buffer of four: without the copy in `send` all four would go out.
  socket.send(new Uint8Array([0, 1, 2, 3]).subarray(1, 3));
  expect([...new Uint8Array(inner.send.mock.calls[0]![0].data)]).toEqual([1, 2]);
  expect(ended).toHaveBeenCalledExactlyOnceWith(`wss://chat: ${lost.errMsg}`);
});
