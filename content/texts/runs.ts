import type { Texts } from "#content/texts";

/** Trials of heroes and skills, and the adventure's line-up and battles. */
export default {
  免费试用: ["Free trial", "Gratis testen"],
  随便点一下就关上: ["Tap anywhere to close.", "Tipp irgendwohin."],
  "霓小虹：灯一亮，整条街都别想睡": [
    "Neonard: lights on, and nobody sleeps.",
    "Neonhard: Licht an, und keiner schläft.",
  ],
  "当前备战位上没有英雄,请先上阵英雄": ["The bench is empty.", "Die Bank ist leer."],
  "谁累了就点谁，备战位的来顶班。": [
    "Tired? Tap them, and somebody from the bench takes over.",
    "Müde? Antippen, und jemand von der Bank übernimmt.",
  ],
  "球先生：别松手，也别眨眼": ["Ballooni: don’t let go, don’t blink.", "Luftikus: nicht loslassen, nicht blinzeln."],
  "四个绝招轮着来，店长只管看戏": ["Four skills, no work at all.", "Vier Tricks, null Arbeit."],
  "舞阿姨：音乐一响，谁也站不住": [
    "Aunt Disco: once the music plays, nobody stands still.",
    "Tante Tanz: Wenn Musik läuft, steht niemand still.",
  ],

  街头探索: ["Street adventure", "Streifzug"],
  累倒了: ["Out", "K. o."],
  "路通了，下一家：{0}": ["The way is clear. Next: {0}", "Weg frei! Nächster Halt: {0}"],
  "赢是赢了……": ["You won, but…", "Gewonnen, aber…"],
  ROGUE_TEXT_86: [
    "{0}累倒了，这一路都上不了场。要留下这场胜利，还是当它没发生？",
    "Out until the adventure ends: {0}. Keep the win, or forget this fight?",
    "Für diesen Streifzug k. o.: {0}. Sieg behalten oder Kampf vergessen?",
  ],
  ROGUE_TEXT_87: ["留下胜利", "Keep the win", "Behalten"],
  ROGUE_TEXT_88: ["当没打过", "Forget it", "Vergessen"],

  通关时间: ["Time", "Zeit"],
  剩余血量: ["Health left", "Restleben"],
  新纪录: ["Record", "Rekord"],
  YSG_6: ["这关您早就会了。", "You knew this one by heart.", "Das kannst du längst im Schlaf."],
  YSG_7: [
    "位子都坐满了吗？伙计随便借，换换站位再来。",
    "Is every seat taken? They’re all on loan, so use them.",
    "Sind alle Plätze besetzt? Die Crew ist nur geliehen, also nutz sie.",
  ],
  YSG_9: ["这关少不了他：{0}", "Needed for this one: {0}", "Hier unverzichtbar: {0}"],
  YSG_10: ["这关要用这门炮：{0}", "Bring this cannon: {0}", "Nimm diese Kanone: {0}"],
  YSG_11: ["这关要带上：{0}", "Bring along: {0}", "Nimm mit: {0}"],
  必上: ["Needed", "Bleibt"],
  "借来的伙计，个个都是巅峰状态": ["On loan, and at their very best.", "Nur geliehen, aber in Bestform."],
  敌方阵容: ["Enemies", "Gegner"],

  "备战位{0}": ["Bench {0}", "Bank {0}"],
  "提 示": ["Wait!", "Moment!"],
  您尚未选择足够英雄: ["There is room on the bench.", "Auf der Bank ist noch Platz."],
  "（请问是否保存）": ["Set off anyway?", "Trotzdem losziehen?"],
  "该英雄已在备战位上,请选择其他英雄": [
    "Already on the bench. Pick somebody else.",
    "Schon auf der Bank. Nimm jemand anderen.",
  ],
  "带上主场英雄，可能遇到专属祝福": [
    "Home heroes may find blessings of their own.",
    "Lieblinge der Saison finden eigene Segen.",
  ],
} satisfies Texts;
