import type { Texts } from "#content/texts";

/** The guild's boss, and the clash of the guilds. */
export default {
  "干得漂亮！": ["Good hit!", "Guter Treffer!"],
  再来一场: ["Once more", "Noch mal"],
  GHBOSS_27: ["造成{0}伤害，打掉{1}生命", "{0} damage: {1} of its health", "{0} Schaden: {1} vom Leben"],
  GHBOSS_28: [
    "最后一击！{0}伤害，打掉{1}生命",
    "The last blow! {0} damage: {1} of its health",
    "Der letzte Schlag! {0} Schaden: {1} vom Leben",
  ],
  击倒: ["K.O.", "K. o."],
  GHBOSS_10: [
    "这一场不算数：首领可能已经倒下了",
    "This fight doesn’t count. Maybe the boss was down already.",
    "Dieser Kampf zählt nicht. Vielleicht lag der Boss schon.",
  ],
  GHBOSS_36: ["一场最多只能打掉这么多", "That’s the most that one fight can take.", "Mehr geht in einem Kampf nicht."],
  GHBOSS_29: [
    "今天的次数用完了，明天再来",
    "No tries left today. Come back tomorrow.",
    "Heute kein Versuch mehr. Bis morgen!",
  ],

  商会战: ["Guild clash", "Gildenkampf"],
  尝过了: ["Tasted", "Probiert"],
} satisfies Texts;
