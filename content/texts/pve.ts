import type { Texts } from "#content/texts";

/** The cash box, the rewards of blocks, and the lists of tasks. */
export default {
  "伙计们已经挣了{0}金币": ["The crew has earned {0} gold.", "Die Crew hat {0} Gold verdient."],
  "钱箱满啦，{0}金币等您收": ["The box is full: {0} gold for you.", "Die Kasse ist voll: {0} Gold für dich."],
  奖励已满: ["Full", "Voll"],
  "{0} {1}~{2}关": ["{0}, stages {1}–{2}", "{0}, Runde {1}–{2}"],
  "{0}/小时": ["{0}/h", "{0}/h"],
  "再等{0}秒": ["{0} s left", "Noch {0} s"],
  "再等{0}秒就能领": ["Ready in {0} s", "Fertig in {0} s"],
  首领捎来: ["Bosses bring", "Bosse bringen"],
  一小时挣多少: ["What an hour brings", "Was eine Stunde bringt"],
  "店里：{0}": ["Shop: {0}", "Laden: {0}"],
  "贵宾：+{0}": ["VIP: +{0}", "VIP: +{0}"],
  "首领：+{0}": ["Bosses: +{0}", "Bosse: +{0}"],
  快速打工: ["Quick shift", "Turboschicht"],
  "今天还能快速打工{0}/{1}次": ["Quick shifts left today: {0}/{1}", "Turboschichten heute übrig: {0}/{1}"],
  次数用尽: ["Done for today", "Heute Schluss"],
  "今日快速打工次数不足！": ["No more quick shifts today", "Heute keine Turboschicht mehr"],

  街区通关奖励: ["Block rewards", "Lohn fürs Viertel"],
  领取街区通关奖励: ["Claim block reward", "Lohn fürs Viertel holen"],
  "{0}~{1}关": ["Stages {0}–{1}", "Runde {0}–{1}"],
  暂无奖励可领取: ["Nothing to claim yet", "Noch nichts zu holen"],

  任务: ["Tasks", "Aufgaben"],
  今日活跃: ["Effort today", "Fleiß heute"],
  本周活跃: ["Effort this week", "Fleiß diese Woche"],
  奖励已领取过了: ["You have this reward already.", "Die Belohnung hast du schon."],
} satisfies Texts;
