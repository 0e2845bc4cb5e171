import { readFileSync } from "node:fs";
import subsetFont from "subset-font";
import { bitmapFonts, lettersOf, type Placed, recordOf } from "../../content/art/bitmapFonts";
import { type Outline, word } from "../../content/art/text";
import { type FileEntry, type Share, store } from "./bundle";
import { kept } from "./cache";
import { usual as scale } from "./drawSheet";
import { pack } from "./pages";
import { plan, render } from "./render";
import { said, saidFirst } from "./said";
import { trueType } from "./trueType";

/** The characters of the first level of the Chinese standard: the commonest ones. */
function common(): string[] {
  const decoder = new TextDecoder("gbk");
  const all: string[] = [];
  for (let row = 0xb0; row < 0xd8; row++)
    for (let cell = 0xa1; cell < 0xff; cell++) all.push(decoder.decode(new Uint8Array([row, cell])));
  return all.filter((c) => c.length === 1 && c !== "�");
}
const latin = Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i));
const marks = [..."，。！？：；、（）【】《》“”‘’…—·％＋－×→←↑↓～￥"];
/** Rare in books, common in names and chat. */
const chatty = [..."嗯呃喔嘿咯哒喵哟噗嘻咦呗咱嗷吖叭咩噜囧萌萱玥琪瑶璐婷妮娜嫣曦晗铭鑫淼浩宇轩"];

const metrics = {
  family: "Round",
  ascent: 970,
  descent: -210,
  licence: "Chiron GoRound TC, merged from its slices with its punctuation moved. SIL Open Font License 1.1",
};

type WordBundle = "lc" | "bmfont" | "moreWords";

/** Some characters of the round face as one file. */
function words(bundle: WordBundle, name: string, asked: string[]): Promise<Share> {
  const chars = [...new Set(asked)].sort();
  return kept(
    `${bundle}-words`,
    () => chars,
    async () => {
      const outlines = chars.map(word).filter((o): o is Outline => !!o);
      const lacking = chars.filter((c) => !word(c));
      // Players' rare characters may come from the device's own face.
      if (lacking.length && bundle !== "moreWords") console.log(`  The round face lacks ${lacking.join("")}`);
      const file = await subsetFont(trueType(outlines, metrics), chars.join(""), { targetFormat: "woff2" });
      return {
        files: {
          [name]: { type: "font", file: store(bundle, `${name}.woff2`, file) },
          [`${name}.licence`]: licence(bundle, "chiron-goround-tc"),
        },
      };
    },
    chars.join(""),
  );
}

const licence = (bundle: WordBundle, name: string): FileEntry => ({
  type: "binary",
  file: store(bundle, `${name}.txt`, readFileSync(`node_modules/@fontsource/${name}/LICENSE`)),
});

const allSaid = () => [...latin, ...marks, ...said()];

/** The few characters that show before the whole face is there. */
export const firstWords = () => words("lc", "start", [...latin, ...marks, ...saidFirst()]);
export const gameWords = () => words("bmfont", "round", allSaid());
/** What only players write: it comes when the game stands. */
export function moreWords(): Promise<Share> {
  const there = new Set(allSaid());
  return words(
    "moreWords",
    "roundMore",
    [...common(), ...chatty].filter((c) => !there.has(c)),
  );
}

export async function numbers(): Promise<Share> {
  const file = readFileSync("node_modules/@fontsource/lilita-one/files/lilita-one-latin-400-normal.woff2");
  return {
    files: {
      number: { type: "font", file: store("bmfont", "number.woff2", file) },
      "number.licence": licence("bmfont", "lilita-one"),
    },
  };
}

/** All bitmap fonts of a bundle share one page. */
export function bitmap(bundle: "res" | "bmfont"): Promise<Share> {
  const fonts = bitmapFonts.filter((f) => f.bundle === bundle);
  const documents = () => fonts.flatMap(lettersOf).map((l) => l.drawing && plan(l.drawing, scale));
  const input = () => [JSON.stringify(fonts), ...documents().map((p) => `${p?.svg}`)];
  return kept(`${bundle}-fonts`, input, async () => {
    const cuts = await Promise.all(documents().map((p) => p && render(p)));
    const { pages, places } = await pack(cuts.filter((c) => !!c));
    if (pages.length > 1) throw new Error("The bitmap fonts do not fit one page");
    const { width, height, file } = pages[0]!;
    let next = 0;
    const placed = cuts.map((cut): Placed | undefined => {
      if (!cut) return undefined;
      const { x, y } = places[next++]!;
      return { x, y, w: cut.w, h: cut.h, left: cut.x, top: cut.y };
    });
    const sheet = `fnt/letters_${bundle}`;
    const files: Share["files"] = {};
    for (const font of fonts) {
      const record = recordOf(font, scale, sheet, placed.splice(0, lettersOf(font).length));
      const name = `${font.name.replace(/.*\//, "")}.json`;
      files[font.name] = { type: "bitmapFont", file: store(bundle, name, JSON.stringify(record)) };
    }
    return {
      pages: [store(bundle, `fonts.webp`, file)],
      scales: [scale],
      pictures: { [sheet]: { p: 0, x: 0, y: 0, w: width / scale, h: height / scale } },
      files,
    };
  });
}
