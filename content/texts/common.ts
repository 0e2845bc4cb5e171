import type { Texts } from "#content/texts";

/** Words that buttons, badges and tips share all over the game. */
export default {
  确定: ["OK", "OK"],
  确认: ["OK", "OK"],
  取消: ["Cancel", "Abbrechen"],
  前往: ["Go", "Los"],
  使用: ["Use", "Benutzen"],
  购买: ["Buy", "Kaufen"],
  合成: ["Build", "Bauen"],
  领取: ["Claim", "Holen"],
  收下: ["Claim", "Holen"],
  一键领取: ["Claim all", "Alles holen"],
  可领取: ["Claim", "Holen"],
  已领取: ["Done", "Fertig"],
  进行中: ["On it", "Läuft"],
  跳过: ["Skip", "Vor"],
  认输: ["Quit", "Ende"],
  退出: ["Leave", "Verlassen"],
  说明: ["About", "Infos"],

  小数点: [".", ","],

  新: ["New", "Neu"],
  碎片: ["Piece", "Teil"],
  限时: ["Timed", "Zeit"],
  加成: ["Bonus", "Bonus"],
  首通: ["1st win", "1. Sieg"],
  "{0}倍": ["×{0}", "×{0}"],
  额外掉落: ["Extra", "Extra"],
  丰产加成: ["Bonus", "Bonus"],
  可合成: ["Build", "Bauen"],
  可开挂: ["Boost", "Boost"],
  可升星: ["+1 Star", "+1 Stern"],
  上阵: ["Team", "Team"],
  "【觉醒】": ["Awake", "Erwacht"],
  当前: ["Here", "Hier"],

  伤害: ["Damage", "Schaden"],
  辅助: ["Support", "Beistand"],
  控制: ["Control", "Kontrolle"],
  召唤: ["Summon", "Verstärkung"],

  "钻石不足！": ["Not enough diamonds", "Zu wenig Diamanten"],
  钻石不足: ["Not enough diamonds", "Zu wenig Diamanten"],
  购买成功: ["It’s all yours.", "Gehört jetzt dir."],
  功能未开启: ["Not open yet", "Noch zu"],
  功能未解锁: ["Not open yet", "Noch zu"],

  删除: ["Delete", "Löschen"],
  开: ["On", "An"],
  关: ["Off", "Aus"],

  // Time
} satisfies Texts;
