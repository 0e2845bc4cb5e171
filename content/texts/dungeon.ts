import type { Texts } from "#content/texts";

/** Both dungeons: the vault with its rich customer, and the days on which the inspector comes. */
export default {
  金库和检查日: ["Vault and Inspection", "Tresor und Prüftag"],
  "大主顾来了，检查组也来了": [
    "A rich customer and an inspector. Both are in a hurry.",
    "Ein reicher Kunde und ein Prüfkater. Beide haben es eilig.",
  ],
  金库: ["Vault", "Tresor"],
  检查日: ["Inspection", "Prüftag"],
  "金库第{0}层": ["Vault level {0}", "Tresor, Ebene {0}"],
  "第{0}次检查": ["Inspection {0}", "Prüfung {0}"],

  // Who comes.
  "全街最有钱的冰柜，门一开就往外掉金币。赶时间，只待一分钟。": [
    "The richest freezer on the street. It drops coins, but stays only a minute.",
    "Die reichste Truhe der Straße. Sie verliert Münzen, bleibt aber nur eine Minute.",
  ],
  "一分钟内打倒它。": ["Beat it within a minute.", "Schlag sie in einer Minute."],
  "带上伤害最高的英雄。": ["Bring those who hit hardest.", "Hol die, die am härtesten treffen."],
  "来看我们怎么干活。少一根毛，都要写进报告。": [
    "He has come to see how we work. Every missing hair goes into the report.",
    "Er will sehen, wie wir arbeiten. Jedes fehlende Haar kommt in den Bericht.",
  ],
  "敌人只追它，挡在前面。": ["Enemies only chase him. Stand in front.", "Alle jagen nur ihn. Stellt euch vor ihn."],
  "带上护卫和后勤。": ["Bring guards and helpers.", "Gut hier: Schutz und Hilfe."],
  一分钟内拿下大主顾: ["You have one minute", "Du hast eine Minute"],
  别让检查组组长少一根毛: ["Keep the inspector safe", "Beschütz den Prüfkater"],
  "检查合格！": ["Passed!", "Bestanden!"],
  一大群: ["A crowd", "Eine Meute"],

  // The screen.
  一分钟内打倒招财大冰柜: ["Beat Cold Cash within a minute.", "Schlag die Glückstruhe in einer Minute."],
  "护好检查组喵组长，直到街上没人闹事": [
    "Keep Checker Cat safe until the street is calm.",
    "Beschütz den Prüfkater, bis die Straße ruhig ist.",
  ],
  RESJB_RULE: [
    "打倒招财大冰柜，就拿首通奖励，再开下一层。\n\n打赢的最高一层可以扫荡：点一下，奖励就来，不用再打。每天免费2次。",
    "Beat Cold Cash: the first time brings an extra prize and opens the next level.\n\nSweep the highest level that you have won: one tap, no fight. Twice a day it is free.",
    "Der erste Sieg über die Glückstruhe bringt eine Belohnung und öffnet die nächste Ebene.\n\nDie höchste geschaffte Ebene kannst du abräumen: einmal tippen, kein Kampf. Zweimal am Tag ist das gratis.",
  ],
  RESJX_RULE: [
    "把每一波都打退，喵组长安然无恙，就拿首通奖励，再开下一次检查。\n\n打赢的最高一次可以扫荡：点一下，奖励就来，不用再打。每天免费2次。",
    "Beat every wave while Checker Cat stays safe: the first time brings an extra prize and opens the next inspection.\n\nSweep the highest one that you have won: one tap, no fight. Twice a day it is free.",
    "Schlag jede Welle, ohne dass dem Prüfkater etwas passiert. Der erste Sieg bringt eine Belohnung und öffnet die nächste Prüfung.\n\nDie höchste geschaffte kannst du abräumen: einmal tippen, kein Kampf. Zweimal am Tag ist das gratis.",
  ],
  "直接开打，不看阵容": ["Skip the team page", "Ohne Team-Seite"],
  就够: ["will do", "reicht"],
  "还有{0}次": ["{0} left", "Noch {0}"],
  再加一次: ["One more", "Noch eins"],
  明天再来: ["Tomorrow", "Morgen"],
  先打上一层: ["Not yet", "Noch nicht"],

  "全都打通啦！": ["You have won them all!", "Du hast alle geschafft!"],
  "第{0}关后开下一层": ["The next one opens after stage {0}", "Nach Runde {0} geht es weiter"],
  "以后点一下，奖励就来": ["From now on one tap brings the prize", "Ab jetzt bringt einmal Tippen den Preis"],
  下一关: ["Next one", "Weiter"],
} satisfies Texts;
