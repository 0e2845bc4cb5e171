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
/** What names and texts are mostly made of. */
const commonest =
  "王李张刘陈杨黄赵吴周徐孙马朱胡郭何高林罗郑梁谢宋唐许韩冯邓曹彭曾肖田董袁潘于蒋蔡余杜叶程苏魏吕丁任沈姚卢" +
  "姜崔钟谭陆汪范金石廖贾夏韦付方白邹孟熊秦邱江尹薛闫段雷侯龙史陶黎贺顾毛郝龚邵万钱严覃武戴莫孔向汤伟芳娜秀" +
  "英敏静丽强磊军洋勇艳杰娟涛明超兰霞平刚桂红玉春梅晓燕华丹凤志文建国梦雪婷琳浩宇轩佳怡欣子涵晨阳天小大老阿" +
  "哥姐妹弟爷奶叔婆宝贝猫狗虎兔鱼鸟花草木水火土山海风云月星光日夜爱心想你我他她是的不了人在有这个上们来到时" +
  "地为么好吃喝玩乐笑哭飞跑快慢甜酸辣香面饭茶酒肉蛋店铺街家一已会能开没次战领打成商升长级取请过加下数点关进" +
  "未再用后它完击伤包得就还全位斗自第件出条该满工新足提门攻生看都雄技先三换可奖害收每招尚入更多手队名场今阵" +
  "速励伙里等命动经主正也敌前回中卡活务重起达阶功区着您护装礼购放拆伴越当业牌说和解线太买存秒车箱锁首给血对" +
  "气己两谁分鸽通结物最市口计始暴币去被力营试站炮别要儿助置字倒掉电机拿期读班又传道邮报盾网治疗爆服路修现冷" +
  "吧五本走半意选据空连跳卖臭络雨片响样备续稍停住翻确受职以钻啦示让神杯号把挑员准部台告无保二往边倍夹启单吸" +
  "米凑头只票化四料信货器束";
/** Rare in books, common in names and chat. */
const chatty = [..."嗯呃喔嘿咯哒喵哟噗嘻咦呗咱嗷吖叭咩噜囧萌萱玥琪瑶璐婷妮娜嫣曦晗铭鑫淼浩宇轩"];

const between = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, i) => String.fromCharCode(first + i));
/** Letters of English, German and their neighbours, and how Chinese calls itself where languages are chosen. */
const latin = [...between(32, 126), ...between(0xa1, 0xff), ..."–—‘’‚“”„•‹›€™→…", ..."简体中文"];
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

/** Characters of one part: about 45 KB. */
const PART = 254;
/** All other Chinese characters in parts, which load when somebody writes them. Those that the game itself says come first. */
export async function letters(): Promise<Share> {
  const parts: string[][] = [];
  const there = new Set(latin);
  const add = (asked: Iterable<string>) => {
    const chars = [...new Set(asked)].filter((c) => !there.has(c));
    for (const c of chars) there.add(c);
    for (let i = 0; i < chars.length; i += PART) parts.push(chars.slice(i, i + PART));
    return parts.length;
  };
  add([...chineseMarks, ...commonest]);
  const lettersSaid = add(said());
  add([...common(), ...chatty]);
  const shares = await inTurns([...parts.entries()], ([i, chars]) => words("letters", `${i}/round`, "letters", chars));
  return {
    files: Object.assign({}, ...shares.map((share) => share.files)),
    json: { letters: parts.map((chars) => chars.join("")), lettersSaid },
  };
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
