import type { Texts } from "#content/texts";

/** A slice of pizza for each of the first days. */
export default {
  每天一片: ["A Slice a Day", "Täglich ein Stück"],
  披萨: ["Pizza", "Pizza"],
  "刚出炉的一片！": ["One hot slice!", "Ein heißes Stück!"],
  "第{0}天：{1}": ["Day {0}: {1}", "Tag {0}: {1}"],
  已经搬进店里: ["Moved in", "Eingezogen"],
  小滋: ["Fizzy", "Zischi"],
  "不急，我先冰一会儿": ["I’m chilling.", "Ich chille noch."],
  "记得来捞我！": ["Fish me out!", "Fisch mich raus!"],
  任选一样: ["Pick 1", "Wähle 1"],
  "来一天，吃一片。歇几天也不会凉": [
    "One slice for each visit. It stays hot.",
    "Für jeden Tag hier ein Stück. Es bleibt heiß.",
  ],
  "下一片{0}后出炉": ["Next slice in {0}", "Nächstes Stück in {0}"],
  "吃得一片不剩，谢谢光临！": ["Not a crumb left. Thank you!", "Kein Krümel übrig. Danke!"],
  "吃到第2片，冰桶里的人就归您": [
    "Eat slice 2, and whoever sits in the ice is yours.",
    "Iss Stück 2, und wer im Eis sitzt, gehört zu dir.",
  ],
  "吃完第7片，小滋就搬进店里": [
    "Eat slice 7, and Fizzy moves into your shop.",
    "Iss Stück 7, und Zischi zieht bei dir ein.",
  ],
} satisfies Texts;
