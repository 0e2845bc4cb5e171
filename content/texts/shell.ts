import type { Texts } from "#content/texts";

/** What the main screen says. */
export default {
  "士气高，敌人强": ["Enemies in a good mood are stronger.", "Gegner mit guter Laune sind stärker."],
  "第{0}关 {1}": ["Stage {0}: {1}", "Runde {0}: {1}"],
  新功能开启: ["Now open", "Neu eröffnet"],
  瞧瞧: ["Show me", "Zeig her"],
  宝物陈列室: ["Treasure Hall", "Schatzkammer"],
  开播啦: ["On air", "Auf Sendung"],
  筹备中: ["Opens soon", "Bald offen"],
  "这里还在装修，开张了告诉您": ["Wet paint! We’ll tell you when it opens.", "Frisch gestrichen! Wir sagen Bescheid."],

  // The street's line, its steamer, and the next task
  进账: ["Reward", "Beute"],
  办妥: ["Done", "Fertig"],
  "{0}想认识您": ["{0} wants to meet you", "{0} will dich kennenlernen"],
  合上: ["Close", "Zu"],
  先做: ["First", "Zuerst"],

  // Speed and help in battle
  速度: ["Pace", "Takt"],
  // Below each other on a button.
  自动: ["Auto:", "Auto:"],
  已开启: ["on", "an"],
  未开启: ["off", "aus"],
  "{0}倍速开启": ["New pace: ×{0}", "Neuer Takt: ×{0}"],
  加速战斗: ["Turbo", "Turbo"],
  "战斗速度：{0}": ["Fights run at {0}", "Kämpfe laufen mit {0}"],
  "{0}或{1}": ["{0} or {1}", "{0} oder {1}"],
  BATTLE_SPEEDUP_ITEM_TIP_2: ["主线金币翻倍", "Stages pay double gold", "Runden bringen doppelt Gold"],
  BATTLE_SPEEDUP_ITEM_TIP_3: [
    "喝一杯，全店手脚麻利",
    "One cup, and the shop hurries",
    "Ein Becher, und der Laden flitzt",
  ],
  换挡: ["Change pace", "Takt ändern"],

  "敌潮来袭！": ["Big wave!", "Große Welle!"],
  "点一下，上街迎战（{0}秒）": ["Tap to face them ({0} s)", "Tippen und kämpfen ({0} s)"],
  "都冲我来！": ["Come and get it!", "Kommt nur her!"],
  LAST_STAGE_WON: [
    "街上太平了！新街区还在装修，先挣点金币",
    "All quiet! The next block is being built.",
    "Alles ruhig! Das nächste Viertel entsteht.",
  ],
  LOST_TIP_skill: [
    "店长技能攒着不下崽，点一下试试！",
    "Chef skills don’t get better in the fridge. Tap one!",
    "Tipp auf deine Cheftricks! Im Kühlschrank werden sie nicht besser.",
  ],
  LOST_TIP_player: [
    "伙计们喊着要升级，您就依了吧！",
    "The crew wants to level up. They said please!",
    "Die Crew will leveln. Sie hat Bitte gesagt!",
  ],
  LOST_TIP_taskDaily: [
    "做完的任务还没领奖，够伙计们升好几级！",
    "Finished tasks hold gold. Enough to level up!",
    "Fertige Aufgaben bringen Gold zum Leveln!",
  ],
  LOST_TIP_afk: [
    "钱箱里的金币够给伙计们升级了！",
    "The cash box holds gold. Enough to level up!",
    "In der Kasse liegt Gold zum Leveln!",
  ],

  // Activities
  CHAT_TIPS_ACTSTATUS_2: ["活动还没开始，敬请期待", "Not open yet. It starts soon.", "Noch zu. Bald geht es los."],
  CHAT_TIPS_ACTSTATUS_3: ["活动已经结束啦", "This one is over.", "Das ist schon vorbei."],
  CHAT_TIPS_ACTSTATUS_4: ["活动还没开始，敬请期待", "Not open yet. It starts soon.", "Noch zu. Bald geht es los."],
  CHAT_TIPS_ACTSTATUS_5: ["继续闯关就能参加", "Win more stages to join in.", "Gewinne mehr Runden, dann geht es."],
  CHAT_TIPS_ACTSTATUS_6: ["贵宾等级还不够", "Your VIP level is too low.", "Dein VIP-Level reicht noch nicht."],
  CHAT_TIPS_ACTSTATUS_7: ["这个活动已经收摊啦", "This stall has packed up.", "Dieser Stand hat eingepackt."],
  CHAT_TIPS_ACTSTATUS_8: [
    "这个还没开张，先继续闯关吧",
    "Not open yet. Win more stages.",
    "Noch zu. Gewinne mehr Runden.",
  ],
} satisfies Texts;
