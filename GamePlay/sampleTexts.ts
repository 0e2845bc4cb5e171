// What sample data says, for photographs and tests in other languages. Players' names stay as somebody typed them.
import type { Texts } from "#content/texts";
import { dictionary, eachText, type LanguageName } from "#content/translate";
import { I18N, LocalizationManager } from "#main/text";

const texts: Texts = {
  "手套戴好！": ["GLOVES UP!", "HANDSCHUHE HOCH!"],
  "榴莲老大怎么打？有没有高手教教我": ["Any tips for Don Durian?", "Tipps gegen Don Durian?"],
  "夹个鼻夹。": ["Bring a nose peg.", "Nimm eine Nasenklammer mit."],
  "还有两个空位，自带勺子": ["Two seats free. Bring a spoon.", "Zwei Plätze frei. Bring einen Löffel mit."],
  "我有两把勺子！": ["I have two spoons!", "Ich habe zwei Löffel!"],
  "今晚一起打首领？": ["Bosses tonight?", "Heute Abend Bosse?"],
  "通天写字楼 · 第12层": ["Sky Office · Floor 12", "Büroturm · Etage 12"],
  "通天写字楼 · 第13层": ["Sky Office · Floor 13", "Büroturm · Etage 13"],
  再上一层: ["Next floor", "Noch höher"],
  "不服，再来": ["Once more", "Noch mal"],
  "店面翻新\n主炮伤害加成 +4%": [
    "New look for the shop\nCannon damage +4%",
    "Neuer Look für den Laden\nKanonenschaden +4%",
  ],
  "暴击伤害 +12%": ["Crit damage +12%", "Trefferschaden +12%"],
  "1.25次/秒": ["1.25 per s", "1,25 pro s"],
  "店铺正在装修，马上回来。装修期间不影响打工收入，开门后会给每位店长送上一份小礼物。": [
    "We are painting the shop and will be right back. The crew goes on earning, and every Chef gets a small gift.",
    "Wir streichen den Laden und sind gleich zurück. Die Crew verdient weiter, und alle Chefs bekommen ein kleines Geschenk.",
  ],
  老城区: ["Old town", "Altstadt"],
  新城区: ["New town", "Neustadt"],
  美食广场东门外的一条长长的街: [
    "A very long street behind the food court",
    "Eine sehr lange Straße hinter der Markthalle",
  ],
  "真的要把<color=%4>招财猫</color>当掉吗？它可是看着你把店开起来的。": [
    "Really pawn the <color=%4>Lucky Cat</color>? It has been here since day one.",
    "Die <color=%4>Winkekatze</color> wirklich verpfänden? Sie war vom ersten Tag an da.",
  ],
  "要给招牌换个新名字吗？": ["Give the sign a new name?", "Bekommt das Schild einen neuen Namen?"],
  "（旧招牌可以拿来垫桌脚）": ["(The old one fits under a table leg.)", "(Das alte passt unters Tischbein.)"],
  今天不再提醒: ["Don’t ask again today", "Heute nicht mehr fragen"],
  "加个班？": ["Work late?", "Überstunden?"],
  "再买一次挑战机会？": ["Buy one more try?", "Noch einen Versuch kaufen?"],
  今天还能买3次: ["Left today: 3", "Heute noch 3-mal"],
  买买买: ["Buy", "Kaufen"],
  算了: ["No, thanks", "Lieber nicht"],
  限时挑战: ["Against the clock", "Gegen die Uhr"],
  "赢了就有这些，输了也不丢人。": [
    "All this if you win. No shame if you don’t.",
    "Das gibt es für den Sieg. Verlieren ist keine Schande.",
  ],
  "一、每天零点，排名前十的店长可以领奖。\n二、打不过也没关系，明天继续。\n三、解释权归奶奶所有。": [
    "1. The ten best get their reward at midnight.\n2. If you lose, tomorrow is another day.\n3. Granny is always right.",
    "1. Die zehn Besten bekommen um Mitternacht ihren Lohn.\n2. Verloren? Morgen ist auch ein Tag.\n3. Oma hat immer recht.",
  ],
  打赢这一关就开门: ["Opens when you win this stage", "Öffnet, wenn du diese Runde gewinnst"],
  "攻击 <color=%3>+12%</color>": ["Attack <color=%3>+12%</color>", "Angriff <color=%3>+12%</color>"],
  "全队生命提升20%，对门墩叔加倍。他说他皮厚。": [
    "Team health +20%, twice that for Uncle Pow. He says he has a thick skin.",
    "Leben im Team +20%, für Opa Bumm doppelt. Er hat ein dickes Fell, sagt er.",
  ],
  擂台天梯: ["Duel Ladder", "Duell-Leiter"],
  春卷杯: ["Spring Roll Cup", "Frühlingsrollencup"],
  通天写字楼: ["Sky Office", "Büroturm"],
  小巷奇遇: ["Alley Adventure", "Gassenabenteuer"],
  挖宝工地: ["Treasure Dig", "Schatzgrube"],
  正在打: ["On now", "Läuft"],
  下个赛季: ["Next season", "Nächste Saison"],
  两小时后恢复一张: ["One more in two hours", "In zwei Stunden gibt es eine neue"],
};

/** Sample data in the language that the game speaks. */
export function spoken<T>(sample: T): T {
  const own = dictionary(texts, LocalizationManager.CurrentLanguage as LanguageName);
  return eachText(sample, (text) => own[text] ?? I18N(text));
}
