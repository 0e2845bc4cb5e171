import type { Texts } from "#content/texts";

/** Battles, from the first shot to the report. */
export default {
  "首领来了！": ["Here comes the boss!", "Der Boss kommt!"],
  "宝物来了，别放跑它！": ["Treasure! Don’t let it go.", "Ein Schatz! Halt ihn auf."],
  来者不善: ["Here comes trouble", "Das gibt Ärger"],
  来就来: ["Bring it on", "Nur zu"],

  // Buttons
  冷却中: ["Not ready yet", "Macht noch Pause"],
  未装备: ["Nothing in here yet", "Hier ist noch nichts"],
  技能自动释放中: ["Skills start by themselves now.", "Tricks kommen jetzt von allein."],
  这场战斗只能自动进行: ["This battle runs by itself.", "Dieser Kampf läuft von allein."],
  "现在认输，这场战斗就算输了。确定吗？": [
    "If you give up now, this battle counts as lost. Are you sure?",
    "Wenn du jetzt aufgibst, zählt der Kampf als verloren. Sicher?",
  ],
  "{0}秒后可以跳过": ["You can skip in {0} s.", "Vorspulen geht in {0} s."],
  再撑一会: ["Fight on", "Weiter"],
  开场等待: ["First wait", "Erste Pause"],

  // Results
  "打赢了！": ["You won!", "Gewonnen!"],
  "这一关拿下！": ["Stage won!", "Runde gewonnen!"],
  "差一点点……": ["So close…", "Fast geschafft"],
  "歇口气，再来": ["Catch your breath", "Erst mal Luft holen"],
  "店被砸了，马上重开！": ["Sweep up, try again!", "Kurz fegen, weiter!"],
  回店里: ["Back", "Zurück"],
  "{0}秒后自动回店里": ["Back in {0} s", "Zurück in {0} s"],
  "第{0}名": ["Place {0}", "Platz {0}"],
  首充礼包: ["Starter", "Starter"],
  "战斗出了点问题，先回店里吧": ["Something broke. Back to the shop.", "Der Kampf klemmt. Zurück zum Laden."],
  这场战斗打不了: ["This battle can’t start.", "Dieser Kampf startet nicht."],

  // Reports
  战报: ["Report", "Bericht"],
  暂无战报: ["No reports yet", "Noch keine Berichte"],
  战报已过期: ["This report is too old.", "Dieser Bericht ist zu alt."],
  战斗统计: ["Battle report", "Kampfbericht"],
  承伤: ["Taken", "Kassiert"],
  "{0}全包了": ["{0} did all of it.", "{0} schaffte alles."],
  "大半是{0}干的": ["{0} did most of it.", "{0} schaffte das meiste."],
  "{0}一个人干了一半": ["{0} did half of it.", "{0} schaffte die Hälfte."],
  "{0}干了三分之一": ["{0} did a third of it.", "{0} schaffte ein Drittel."],
  "{0}全扛了": ["{0} took all of it.", "{0} steckte alles ein."],
  "大半是{0}扛的": ["{0} took most of it.", "{0} steckte das meiste ein."],
  "{0}一个人扛了一半": ["{0} took half of it.", "{0} steckte die Hälfte ein."],
  "{0}扛了三分之一": ["{0} took a third of it.", "{0} steckte ein Drittel ein."],
  "{0}和{1}不相上下": ["{0} and {1}: neck and neck.", "{0} und {1}: Kopf an Kopf."],
  人人都出了力: ["Everybody helped.", "Alle haben geholfen."],
  // On a picture that the pigeon has drawn of itself.
  "我！": ["ME", "ICH"],
  胜: ["Won", "Sieg"],
  负: ["Lost", "Verloren"],
  战斗回放: ["Replay", "Replay"],
} satisfies Texts;
