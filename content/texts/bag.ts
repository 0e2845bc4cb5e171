import type { Texts } from "#content/texts";

/** The bag, what is done with things in it, and the pop-ups that sell more of them. */
export default {
  // Its tabs
  道具: ["Items", "Dinge"],
  材料: ["Supplies", "Material"],
  英雄碎片: ["Pieces", "Schnipsel"],
  专属: ["Personal", "Eigenes"],

  // Using things
  打开: ["Open", "Öffnen"],
  挑一样带走: ["Pick one. It’s yours.", "Such dir eins aus."],
  里面的都归您: ["All of it is yours.", "Alles darin gehört dir."],
  还没有: ["Not yours yet", "Fehlt dir noch"],
  已满: ["Complete", "Komplett"],
  最多: ["Max", "Max"],
  道具数量不足: ["None left", "Keins mehr da"],
  请先选择一个道具: ["Pick one first.", "Such dir erst eins aus."],
  选择奖励: ["Pick one", "Such dir was aus"],
  奖励预览: ["Rewards", "Belohnungen"],
  全部领取: ["All of it is yours", "Alles für dich"],

  // Missing, and buying more
  "{0}不足": ["Not enough: {0}", "Zu wenig: {0}"],
  "买下来？": ["Buy it?", "Kaufen?"],
  下次直接买: ["Don’t ask next time", "Nächstes Mal nicht fragen"],
  "每个 {0} {1}": ["{0} {1} each", "Je {0} {1}"],
  "{0}元": ["CN¥{0}", "{0} CN¥"],
  "还能买{0}次": ["Left: {0}", "Übrig: {0}"],
  "全被鸽子买走了，下次早点来。": [
    "The pigeon bought them all. Be early next time.",
    "Die Taube hat alles gekauft. Sei nächstes Mal früher da.",
  ],
  勋章一大把: ["Bag of Medals", "Handvoll Orden"],
  兑换: ["Exchange", "Tauschen"],
  "已达今日最大购买数量！": ["Enough for today. See you tomorrow.", "Genug für heute. Bis morgen."],
  GHBOSS_41: ["再来一场？", "One more try?", "Noch ein Versuch?"],
  GHBOSS_44: ["加场", "Once more", "Noch mal"],
  GHBOSS_52: ["再来几场？", "How many more tries?", "Wie viele Versuche noch?"],

  挑战书: ["Duel Letter", "Duellbrief"],
  "措辞非常客气，意思一点也不客气。": [
    "Very polite words for a very rude idea.",
    "Für einen Kampf mehr im Stadtpokal. Sehr höflich geschrieben.",
  ],

  // To show off
  永久有效: ["Yours for good", "Bleibt für immer"],
  "有效期至 {0}": ["Until {0}", "Bis {0}"],
  SHOWITEM_DETAILS_TIME: ["到手后可用{0}天", "Lasts {0} days", "Hält {0} Tage"],
  "走到哪儿都有人给您留座。": ["Somebody always keeps you a seat.", "Irgendwer hält dir immer einen Platz frei."],
  "横幅都挂好了，过几天得还给隔壁。": [
    "The banner is up. It goes back next door in a few days.",
    "Das Banner hängt. In ein paar Tagen will es der Nachbar zurück.",
  ],
  "晴天遮太阳，雨天滴两滴。": ["Keeps out the sun. The rain is still learning.", "Hält die Sonne ab. Den Regen fast."],
  "晚上开着，飞蛾都来拜访。": [
    "On all night. The moths love it.",
    "Leuchtet die ganze Nacht. Die Motten sind begeistert.",
  ],

  // Battles to look at
  对手阵容: ["Their team", "Das andere Team"],
  通关记录: ["Winners", "Die Ersten"],
  最早通关: ["First", "Zuerst"],
  最低战力: ["Lowest power", "Geringste Stärke"],
  "通关时间：{0}": ["Won on {0}", "Gewonnen: {0}"],

  // The guild's boss
  扫荡: ["Sweep", "Abräumen"],
  排名奖励: ["Prizes", "Preise"],
  GHBOSS_11: ["照最好的一场算：{0}（{1}）", "The same damage again: {0} ({1})", "Wie dein bester Kampf: {0} ({1})"],
  GHBOSS_23: ["参与奖励", "Taking part", "Fürs Mitmachen"],
  GHBOSS_32: ["还没有上榜", "Not on the list yet", "Noch nicht dabei"],
  GHBOSS_33: ["{0}点伤害，首领就倒了", "{0} damage: the boss goes down", "{0} Schaden: Der Boss fällt um"],
  GHBOSS_47: ["最后一击", "Last blow", "Letzter Schlag"],
  GHBOSS_49: ["这些归您", "These are yours", "Das gehört dir"],
  GHBOSS_50: ["最后一击的奖励也归您", "With the prize for the last blow", "Mit dem Preis für den letzten Schlag"],

  // Helpers for hire
  打工小报: ["News from work", "Neues vom Job"],
  HIRE_MAIN_30: ["您的帮手被请走了", "Hired away", "Hilfe abgeworben"],
  HIRE_MAIN_31: ["您有东家了", "You have an employer", "Du bist angeheuert"],
  HIRE_MAIN_32: ["东家放您走了", "Your employer let you go", "Du darfst nach Hause"],
  HIRE_MAIN_33: ["您赢回了自由", "You won your freedom", "Du hast dich befreit"],
  HIRE_MAIN_34: ["您的帮手赢回了自由", "Somebody broke free", "Jemand hat sich befreit"],
  HIRE_MAIN_35: ["{0}现在帮{1}干活", "{0} now works for {1}.", "{0} arbeitet jetzt für {1}."],
  HIRE_MAIN_36: [
    "{0}会分走您收入的{1}%",
    "{0} gets {1}% of what your hired Chefs earn.",
    "{0} bekommt {1}% deiner Einnahmen.",
  ],
  HIRE_MAIN_37: ["{0}不再分您的收入", "{0} takes nothing anymore.", "{0} bekommt nichts mehr ab."],
  HIRE_MAIN_38: ["{0}再也分不到了", "{0} gets nothing now.", "{0} geht jetzt leer aus."],
  HIRE_MAIN_39: ["{0}不再帮您干活", "{0} no longer works for you.", "{0} arbeitet nicht mehr für dich."],

  // Blessings
  ROGUE_TEXT_65: ["凑齐更厉害", "Better together", "Gemeinsam stärker"],
  ROGUE_TEXT_92: ["‹ 看祝福", "‹ The blessing", "‹ Zum Segen"],

  // Mood
  SQ_5: ["这一关", "This stage", "Diese Runde"],
  SQ_6: ["下一关", "Next stage", "Nächste Runde"],
  SQ_7: ["那一关", "That stage", "Diese Runde"],
  SQ_8: ["士气", "Mood", "Laune"],
  SQ_9: ["加成", "Bonus", "Bonus"],
  SQ_10: ["减益", "Minus", "Abzug"],
} satisfies Texts;
