import type { Texts } from "#content/texts";

/** Videos that pay. */
export default {
  爆米花影院: ["Popcorn Cinema", "Popcornkino"],
  影院: ["Cinema", "Kino"],
  观看: ["Watch", "Ansehen"],
  "别剧透。": ["No spoilers.", "Nicht spoilern!"],
  再也不看视频: ["No more videos", "Nie wieder Videos"],
  "奖励照拿，一直有效": ["Rewards at once, forever", "Belohnung sofort, für immer"],
  ADSTORE_AWARD_COUNT: ["再看{0}个视频", "Videos to go: {0}", "Videos bis dahin: {0}"],
  ADSTORE_AWARD_GET: ["明天再来一场", "The next show is tomorrow", "Morgen läuft die nächste Vorstellung"],
  已达成: ["The prize is yours", "Der Preis gehört dir"],
  免广告特权生效: ["No more videos", "Nie wieder Videos"],
  "从现在起，灯不用关了。奖励直接拿。": [
    "From now on the lights stay on. Take your rewards right away.",
    "Ab jetzt bleibt das Licht an. Nimm deine Belohnungen gleich mit.",
  ],
  "好的（{0}秒）": ["OK ({0})", "OK ({0})"],
} satisfies Texts;
