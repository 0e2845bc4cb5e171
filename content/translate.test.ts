/*
 * Checks the lookup of filled-in texts and the copying of records on one small set of texts.
 * Entries with three texts start with their Chinese one; those with two are keyed by it.
 */
import { expect, test } from "vitest";
import { dictionary, eachText, translator } from "./translate";

const texts = {
  HELLO: ["你好，{0}", "Hello {0}", "Hallo {0}"],
  包小达: ["Pip", "Pit"],
  小数点: [".", ","],
  "攻击 +{0}": ["Attack +{0}", "Angriff +{0}"],
  "{0}碎片": ["{0} piece", "Schnipsel von {0}"],
  "到达第{0}关，{1}就开张": ["{1}: stage {0}", "Ab Runde {0}: {1}"],
  "伤害{100+$ulevel*10}%": ["{100+$ulevel*10}% damage", "{100+$ulevel*10}% Schaden"],
} as const;

// The third row nests: the longer pattern catches "5" and "包小达碎片", and the second is translated in
// turn by "{0}碎片".
test.each([
  ["包小达", "Pit"],
  ["包小达碎片", "Schnipsel von Pit"],
  ["到达第5关，包小达碎片就开张", "Ab Runde 5: Schnipsel von Pit"],
  ["攻击 +1.5%", "Angriff +1,5%"],
  ["伤害{100+$ulevel*10}%", "{100+$ulevel*10}% Schaden"],
  ["伤害120%", undefined], // a sum is no gap
  ["老王碎片", undefined], // half a translation is none
  ["already done", "already done"],
])("%s is %s in German", (chinese, german) => {
  expect(translator(dictionary(texts, "German"))(chinese)).toBe(german);
});

test("Chinese keeps the texts that are keyed by themselves; records keep their shape", () => {
  expect(dictionary(texts, "Chinese")).toEqual({ HELLO: "你好，{0}" });
  const row = { name: "包小达", at: [1, null, "x"], none: undefined };
  expect(eachText(row, () => "Pip")).toEqual({ ...row, name: "Pip" });
  // The level sits on the prototype, so this fails if the copy loses it; the date must come
  // through as the same object.
  const message = Object.assign(Object.create({ level: 1 }), { name: "包小达", since: new Date() });
  expect(eachText(message, () => "Pip")).toMatchObject({ name: "Pip", level: 1, since: message.since });
});
