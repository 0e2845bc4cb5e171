/*
 * Checks the way of a patch from signed text to changed instances. A fresh key pair signs small
 * patches for openPatches, which must refuse wrong signatures and old versions. A small class is
 * then registered, patched by Lua scripts through runPatches and created anew, to see that good
 * patches work and bad ones leave its methods usable.
 */
import { ed25519 } from "@noble/curves/ed25519.js";
import { bytesToHex, utf8ToBytes } from "@noble/hashes/utils.js";
import { afterEach, beforeEach, expect, test } from "vitest";
import { platform } from "#engine/platform";
import { Class } from "#main/registry";
import { errors } from "#testing";
import { openPatches, runPatches } from "./runPatches";

const { secretKey, publicKey } = ed25519.keygen();
const key = bytesToHex(publicKey);
const signed = (version: number) => {
  const text = JSON.stringify({ version, scripts: {} });
  return { text, sign: bytesToHex(ed25519.sign(utf8ToBytes(text), secretKey)) };
};

class Shop {
  price = 5;
  sell(count: number): number {
    return count * this.price;
  }
  greet(): string {
    return "你好";
  }
}
beforeEach(() => Class.set("Shop", Shop));
// The hook and the error list outlive a test, so both are emptied here.
afterEach(() => {
  Class.patch = undefined;
  errors.length = 0;
});
const shopWith = (script: string, more: Record<string, string> = {}): Shop => {
  // Must come before the instance is made, since repairs are put on instances as they are created.
  runPatches({ version: 1, scripts: { ...more, Shop: script } });
  return Class.New("Shop");
};

test("only what is signed for this build and not older than the last runs", () => {
  platform.storage.set("PATCH_VERSION", "4");
  const { text, sign } = signed(4);
  // An equal version passes: 4 is not older than the stored 4.
  expect(openPatches(text, sign, key).version).toBe(4);
  expect(() => openPatches(text.replace("4", "5"), sign, key)).toThrow("signature");
  expect(() => openPatches(text, sign, bytesToHex(ed25519.keygen().publicKey))).toThrow("signature");
  const old = signed(3);
  expect(() => openPatches(old.text, old.sign, key)).toThrow("too old");
  // A key of zeros would accept a signature of zeros for anything.
  const [forged, zeros] = [`01${"00".repeat(63)}`, "00".repeat(32)];
  expect(() => openPatches(text, forged, zeros)).toThrow("signature");
  // JSON turns NaN into null, which counts as 0 in the comparison and so falls below 4.
  const none = signed(Number.NaN);
  expect(() => openPatches(none.text, none.sign, key)).toThrow("too old");
  // A stored value that is no number counts as 0, so version 3 passes now.
  platform.storage.set("PATCH_VERSION", "x");
  expect(openPatches(old.text, old.sign, key).version).toBe(3);
});

test("a patch changes new instances and can use what was there", () => {
  const shop = shopWith("return { sell = function(self, original, n) return original(nil, n) + self.price end }");
  // The original gives 2 * 5 = 10, and the patch adds the price of 5.
  expect([shop.sell(2), shop.greet()]).toEqual([15, "你好"]);
});

test.each([
  ["fails when called", "return { sell = function(self) return self.nothing.at.all end }"],
  ["never ends", "return { sell = function() while true do end end }"],
  ["is no Lua", "return {"],
  [
    "makes code of its own",
    "return { sell = function(self, original) return original.constructor(nil, 'return 666')(nil) end }",
  ],
  ["looks for files and code", 'return { sell = function() return io.open("x") or load("x") or js.global end }'],
])("a patch that %s leaves the game as it was", (_, script) => {
  const shop = shopWith(script, { other: "log(nil, 'runs all the same')" });
  expect(shop.sell(2)).toBe(10);
  expect(errors.length).toBeGreaterThan(0);
});
