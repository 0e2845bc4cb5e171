import { readFileSync } from "node:fs";
import subsetFont from "subset-font";
import { bitmapFonts, lettersOf, type Placed, recordOf } from "../../content/art/bitmapFonts";
import { type Outline, word } from "../../content/art/text";
import { drawnIn } from "../../content/art/words";
import type { LanguageName } from "../../content/translate";
import { type FileEntry, type Share, store } from "./bundle";
import { kept } from "./cache";
import { usual as scale } from "./drawSheet";
import { inTurns } from "./inTurns";
import { latin, letterParts, lettersOfParts } from "./letters";
import { pack } from "./pages";
import { plan, render } from "./render";
import { saidFirst } from "./said";
import { trueType } from "./trueType";

/** Marks that Chinese has in a form of its own. */
const chineseMarks = [..."，。！？：；、（）【】《》“”‘’…—·％＋－×→←↑↓～￥"];

const metrics = {
  family: "Round",
  ascent: 970,
  descent: -210,
  licence: "Chiron GoRound TC, merged from its slices with its punctuation moved. SIL Open Font License 1.1",
};

/** Chinese centres these dots, Latin letters stand on one line with them. */
function lowDots(): Outline {
  const dot = word(".")!;
  const moved = [0, 1, 2].flatMap((n) =>
    dot.commands.map(({ command, args }) => ({ command, args: args.map((a, i) => (i % 2 ? a : a + n * dot.advance)) })),
  );
  return { code: "…".charCodeAt(0), advance: 3 * dot.advance, commands: moved };
}

type WordBundle = "lc" | "letters" | "localization_Chinese";
type FontType = "font" | "letters";

/** Some characters of the round face as one file; its path ends with the family's name. */
function words(bundle: WordBundle, path: string, type: FontType, chars: string[], own?: Outline[]): Promise<Share> {
  const text = [...new Set(chars)].sort().join("");
  return kept(
    `${bundle}-${path.replace("/", "_")}`,
    () => [text],
    async () => {
      const outlines = [...text].map((char) => own?.find((o) => o.code === char.charCodeAt(0)) ?? word(char));
      const lacking = [...text].filter((_, i) => !outlines[i]);
      // Players' rare characters may come from the device's own face.
      if (lacking.length && type === "font") console.log(`  The round face lacks ${lacking.join("")}`);
      const file = await subsetFont(
        trueType(
          outlines.filter((o) => !!o),
          metrics,
        ),
        text,
        { targetFormat: "woff2" },
      );
      return {
        files: {
          [path]: { type, file: store(bundle, `${path.replace("/", "_")}.woff2`, file) },
          [`${bundle}.licence`]: licence(bundle, "chiron-goround-tc"),
        },
      };
    },
    text,
  );
}

const licence = (bundle: WordBundle | "bmfont", name: string): FileEntry => ({
  type: "binary",
  file: store(bundle, `${name}.txt`, readFileSync(`node_modules/@fontsource/${name}/LICENSE`)),
});

/** What everybody reads. */
export const latinWords = () => words("lc", "latin", "font", latin, [lowDots()]);
/** The few Chinese characters that show before the others are there. */
export const firstWords = () => words("localization_Chinese", "start", "font", [...chineseMarks, ...saidFirst()]);

/** All other Chinese characters in parts; players whose language isn't Chinese get them when somebody writes them. */
export async function letters(): Promise<Share> {
  const parts = letterParts();
  const shares = await inTurns([...parts], ([part, chars]) => words("letters", `${part}/round`, "letters", [...chars]));
  return { files: Object.assign({}, ...shares.map((share) => share.files)), json: { letters: lettersOfParts(parts) } };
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

/** All painted letters and words of a language share one page. */
export function bitmap(language: LanguageName): Promise<Share> {
  const bundle = `bmfont_${language}` as const;
  const fonts = bitmapFonts.map((font) => ({
    ...font,
    chars: language === "Chinese" ? font.chars : font.chars.replace(/[^ -~]/g, ""),
  }));
  const letters = () => drawnIn(language, () => fonts.map(lettersOf));
  const documents = () => letters().flatMap((of) => of.map((l) => l.drawing && plan(l.drawing, scale)));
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
    const sheet = "fnt/letters";
    const files: Share["files"] = {};
    for (const [i, of] of letters().entries()) {
      const { name, size } = fonts[i]!;
      const record = recordOf(size, of, scale, sheet, placed.splice(0, of.length));
      files[name] = {
        type: "bitmapFont",
        file: store(bundle, `${name.replace(/.*\//, "")}.json`, JSON.stringify(record)),
      };
    }
    return {
      pages: [store(bundle, "fonts.webp", file)],
      scales: [scale],
      pictures: { [sheet]: { p: 0, x: 0, y: 0, w: width / scale, h: height / scale } },
      files,
    };
  });
}
