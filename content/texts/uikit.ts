import type { Texts } from "#content/texts";

/** What pop-ups, cells and bubbles say. */
export default {
  // Questions
  "提  示": ["One moment", "Moment mal"],
  提示: ["One moment", "Moment mal"],
  "您传入的数据为空,请确定您传入的数据是否正确": ["There is nothing to say here.", "Hier gibt es nichts zu sagen."],
  CURRENCY_TEXT_3: ["今天不再提醒", "Don’t ask again today", "Heute nicht mehr fragen"],

  // Once more today
  BUY_NOTIMES: ["今天买够啦，明天再来", "Enough for today. See you tomorrow.", "Genug für heute. Bis morgen."],
  CURRENCY_TEXT_1: ["钻石不够啦", "Not enough diamonds", "Zu wenig Diamanten"],
  来杯提神的: ["Tea break", "Teepause"],
  COMMON_TIPS_1: [
    "喝一杯提神奶茶，战斗加速 &time 分钟。",
    "One cup makes battles faster for &time minutes.",
    "Ein Becher macht Kämpfe &time Minuten lang schneller.",
  ],
  免费来一杯: ["Free cup", "Gratisbecher"],
  再来一杯: ["Another cup", "Noch einer"],
  加场: ["Once more", "Noch mal"],
  Z_13: ["还能再来{0}次", "Tries left: {0}", "Versuche übrig: {0}"],
  "次数 {0}/{1}": ["Left: {0}/{1}", "Übrig: {0}/{1}"],
  加一次: ["+1 try", "+1 Versuch"],
  看个视频: ["Watch a video", "Video sehen"],
  直接领取: ["Claim", "Holen"],
  COMMON_TIPS_2: [
    "现在没有视频可看，过会儿再来吧",
    "No video right now. Try again later.",
    "Gerade gibt es kein Video. Versuch es später.",
  ],
  COMMON_TIPS_3: [
    "看完才有哦",
    "It only counts if you watch to the end.",
    "Es zählt nur, wenn du bis zum Ende schaust.",
  ],
  广告次数已用完: ["No more videos today", "Heute keine Videos mehr"],
  MONTHCARD_FREEAD_TIPS_3: ["再也不看视频 ›", "No more videos ›", "Nie wieder Videos ›"],
  贵宾升级: ["Next VIP level", "Nächstes VIP-Level"],
  VIP_Des4: [
    "再升一级贵宾，就能多来几次。",
    "The next VIP level has more tries a day.",
    "Das nächste VIP-Level hat mehr Versuche am Tag.",
  ],
  再想想: ["Not now", "Jetzt nicht"],
  去看看: ["Take a look", "Ansehen"],

  // Gift codes, exchange
  兑换码: ["Gift code", "Geschenkcode"],
  "店长，请输入兑换码": ["Type in your gift code, Chef.", "Tipp deinen Geschenkcode ein, Chef."],
  请输入礼包码: ["Your code", "Dein Code"],
  兑换码不可为空: ["Type in a code first.", "Tipp erst einen Code ein."],
  兑换道具: ["Exchange", "Tauschen"],
  请选择兑换次数: ["How many times?", "Wie oft?"],

  // Items
  ITEM_TEXT_1: ["还没凑齐呢", "Some are still missing.", "Es fehlen noch welche."],
  ITEM_TEXT_2: ["这个还没开张，先继续闯关吧", "Not open yet. Win more stages.", "Noch zu. Gewinne mehr Runden."],
  去哪儿找: ["Find more", "Fundorte"],
  "拥有 {0}": ["You have {0}", "Du hast {0}"],
  "数量:": ["Left:", "Noch:"],

  // Rewards
  "谢谢惠顾，欢迎再来！": ["Thanks, see you soon", "Danke, bis bald"],
  "第一次拿到{0}！": ["Our first {0}!", "Neu bei uns: {0}!"],
  还有这些: ["And with it", "Und dazu"],
  开心收下: ["Thank you", "Danke"],
  再来一次: ["Once more", "Noch mal"],
  点空白处也能关闭: ["Or tap anywhere", "Oder tipp irgendwohin"],
  "获得 {0}": ["Yours: {0}", "Für dich: {0}"],
  "还有{0}样好东西": ["More good things: {0}", "Noch mehr Gutes: {0}"],
  SKIN_TRANSFORM: ["同款转换", "Swapped", "Getauscht"],

  界面加载中: ["One moment…", "Moment…"],
  "战斗开始条件不足,请前往布阵重新布阵": ["Put your team together first.", "Stell erst dein Team auf."],

  // Mood
  SQ_1: ["势不可挡", "Top", "Top"],
  SQ_2: ["士气高涨", "Good", "Gut"],
  SQ_3: ["士气平平", "So-so", "Geht so"],
  SQ_4: ["士气低落", "Low", "Mies"],

  // Bubbles
  TALK_1: [
    "店长，有红点的地方都有活儿等着您！",
    "Chef, every red dot has something for you!",
    "Chef, hinter jedem roten Punkt wartet etwas!",
  ],
} satisfies Texts;
