// Words in pictures. Whatever has some lies on a worded sheet: that is drawn once for each language.
import { type LanguageName, languages } from "../translate";

const words: { readonly [chinese: string]: readonly [english: string, german: string] } = {
  店长英雄: ["Popcorn Street", "Popcorn Street"],
  // Signs of shops, a board and carts.
  奶茶铺: ["Tea Bear", "Teebär"],
  老面馆: ["Noodles", "Nudelbar"],
  烤串王: ["Grill Fox", "Grillfuchs"],
  夜市: ["Night Owl", "Nachteule"],
  特价: ["%", "%"],
  "贵宾 前排": ["Front row", "Erste Reihe"],
  营业中: ["OPEN", "OFFEN"],
  生意旺: ["BUSY", "BRUMMT"],
  老字号: ["CLASSIC", "KULT"],
  摆摊啦: ["POP-UP", "POP-UP"],
  招伙计: ["HELP", "HILFE"],
  管饭: ["WANTED", "GESUCHT"],
  小费: ["TIPS", "DANKE"],
  // Where fights take place.
  寻猫: ["LOST CAT", "KATZE WEG"],
  "老鼠：0只": ["0 mice here", "0 Mäuse"],
  "检查员：鼠某": ["signed: Mouse", "gez. Maus"],
  小吃: ["Snacks", "Snacks"],
  午睡: ["Naps", "Schlafen"],
  麻烦: ["Trouble", "Ärger"],
  // At the guild's door.
  "特长：": ["SKILLS:", "TALENTE:"],
  吃饭: ["EATING", "ESSEN"],
  吃更多饭: ["MORE EATING", "MEHR ESSEN"],
  // Over fighters.
  暴击: ["BAM", "BAM"],
  格挡: ["Block", "Block"],
  闪避: ["Dodge", "Husch"],
  吸血: ["Slurp", "Schlürf"],
  落空: ["Miss", "Daneben"],
  护盾: ["Shield", "Schild"],
  免疫: ["Nope", "Nö"],
  碾压: ["Squash", "Platt"],
  // Titles that players wear.
  街坊的老朋友: ["Friend of the Street", "Gute Seele"],
  整条街的骄傲: ["Pride of the Street", "Stolz der Straße"],
};

let language: LanguageName | undefined;

/** Draws for one language, or what is the same in all. */
export function drawnIn<T>(name: LanguageName | undefined, draw: () => T): T {
  const before = language;
  language = name;
  try {
    return draw();
  } finally {
    language = before;
  }
}

/** What a picture says in the language that it is drawn for. */
export function painted(chinese: string): string {
  if (!/[\u3400-\u9fff]/.test(chinese)) return chinese;
  if (!language) throw new Error(`Pictures with "${chinese}" belong on a sheet that is worded (content/art/sheets.ts)`);
  const all = [chinese, ...(words[chinese] ?? [])];
  const own = all[languages.indexOf(language)];
  if (!own) throw new Error(`"${chinese}" in a picture has no ${language} (content/art/words.ts)`);
  return own;
}
