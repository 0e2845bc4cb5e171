import type { Texts } from "#content/texts";

/** A day of the guilds' clash: posts, spies, fights, prizes. */
export default {
  // The clock
  WAR_MATCHING: ["对手揭晓", "Rivals in", "Gegner in"],
  WAR_MATCHING_ENDS: ["距公布对手", "Rivals in", "Gegner in"],
  WAR_PREPARE: ["距开打还有", "Starts in", "Start in"],
  WAR_PREPARE_ENDS: ["距开打还有", "Clash starts in", "Start in"],
  WAR_BATTLE: ["距收摊还有", "Ends in", "Ende in"],
  WAR_BATTLE_ENDS: ["距收摊还有", "Clash ends in", "Ende in"],
  WAR_SETTLEMENT: ["今天打完了", "All done", "Feierabend"],
  WAR_SETTLEMENT_ENDS: ["下一场", "Next clash in", "Nächster in"],
  今天轮空: ["Day off", "Heute frei"],
  "商会战{00:00}开始": ["Your first clash starts at {00:00}.", "Der erste Kampf beginnt um {00:00}."],
  "商会战{05:00}开始": ["Your first clash starts at {05:00}.", "Der erste Kampf beginnt um {05:00}."],
  "在数上周的奖品，{05:00}开门": [
    "Counting last week’s prizes. Open at {05:00}.",
    "Wir zählen Preise. Ab {05:00} offen.",
  ],
  "正在开打！": ["On now!", "Läuft!"],
  还不知道是谁: ["Who is it?", "Wer ist es?"],
  WAR_RULES: [
    "{05:00}公布对手，{12:00}开打，{21:00}收摊。每人能出手三次，每个据点只接三场。输了也有积分。{21:10}开箱，{day of Mon 00:00}按名次发赛季奖励。",
    "Rivals are known at {05:00}. Fights run from {12:00} to {21:00}. You have three attacks, and each post takes three. A lost attack brings points, too. Boxes open at {21:10}, and {day of Mon 00:00} pays for the season.",
    "Um {05:00} steht der Gegner fest, gekämpft wird von {12:00} bis {21:00}. Jeder hat drei Angriffe, jeder Posten hält drei aus. Auch verlorene bringen Punkte. Kisten gibt es ab {21:10}, am {day of Mon 00:00} den Saisonpreis.",
  ],

  // At home: three doors, and one for the rest
  比分: ["Score", "Stand"],
  最强商会: ["Best guilds", "Beste Gilden"],
  您拿的: ["by you", "von dir"],
  您的阵容: ["Your team", "Dein Team"],
  派间谍: ["Send spies", "Spione schicken"],
  开打: ["Fight", "Kämpfen"],
  先去看看: ["Look around", "Schon mal gucken"],
  次可打: ["attacks left", "Angriffe"],
  份可领: ["to claim", "zu holen"],
  都领了: ["All claimed", "Alles geholt"],
  礼物: ["Present", "Geschenk"],
  "挑一个！": ["Pick one!", "Such eins aus!"],
  还在包: ["Being wrapped", "Wird verpackt"],
  看看大家的: ["See what was in", "Was drin war"],
  里面有什么: ["What’s inside", "Was drin ist"],
  还没有对手: ["No rivals yet", "Noch kein Gegner"],
  "今天没有对手，明天再抽签": ["No rivals today. Tomorrow draws again.", "Heute kein Gegner. Morgen wird neu gelost."],
  "您来得晚了点，明天算您一个": [
    "A little late for today. Tomorrow you’re in.",
    "Etwas zu spät. Morgen bist du dabei.",
  ],
  办公室: ["Office", "Büro"],
  "赢了{0}分！": ["Won by {0}!", "{0} Vorsprung!"],
  "差了{0}分": ["Lost by {0}", "Mit {0} verloren"],
  "打平，都算赢！": ["A tie: both won!", "Gleichstand!"],

  // Posts
  WAR_FRONT: ["前台", "Front", "Front"],
  WAR_FRONT_ABOUT: ["站最前面，积分最多", "First in line, most points.", "Ganz vorn, die meisten Punkte."],
  WAR_GUARD: ["看店", "Guard", "Wache"],
  WAR_GUARD_ABOUT: ["比伙计的积分多", "Worth more than the crew.", "Bringt mehr als die Crew."],
  WAR_CREW: ["伙计", "Crew", "Crew"],
  WAR_CREW_ABOUT: ["人多力量大", "Many hands make points.", "Viele Hände, viele Punkte."],
  "谁在那儿？": ["Who’s there?", "Wer ist da?"],
  卖完了: ["Sold out", "Ausverkauft"],
  剩余挑战: ["Attacks left", "Angriffe"],
  我的积分: ["Your points", "Deine Punkte"],
  我的据点: ["Your post", "Dein Posten"],
  对面的街: ["Their street", "Ihre Straße"],
  我们的街: ["Our street", "Unsere Straße"],
  我什么都没看见: ["I saw nothing.", "Nichts gesehen."],
  "{05:00}公布对手": ["Rivals are known at {05:00}.", "Um {05:00} steht der Gegner fest."],
  附近的街: ["Streets", "Straßen"],

  // Attacks
  "他们还在布置，{12:00}开打": [
    "They’re still setting up. Fights start at {12:00}.",
    "Sie bauen noch auf. Gekämpft wird ab {12:00}.",
  ],
  今天的挑战用完了: ["No attacks left today.", "Heute kein Angriff mehr."],
  这一家您已经尝过了: ["You’ve been here already.", "Hier warst du schon."],
  "卖完了，别家看看": ["No attacks left here. Try another post.", "Keine Angriffe mehr. Nimm einen anderen."],
  "今天打完了，{12:00}再来": ["Over for today. Come back at {12:00}.", "Für heute vorbei. Weiter ab {12:00}."],
  只有守据点的人才能出手: ["Only Chefs with a post can attack.", "Nur wer einen Posten hält, kämpft mit."],
  "自己人，别打": ["One of ours. Be nice.", "Einer von uns. Sei nett."],
  "这一场您没有参加，没有战报": ["You’re not in this clash: no reports.", "Du bist nicht dabei: keine Berichte."],
  赢了得: ["If you win", "Bei Sieg"],
  输了得: ["If you lose", "Sonst"],

  // Who stands where
  布防: ["Posts", "Posten"],
  对手定了才能布防: ["First we need rivals.", "Erst brauchen wir Gegner."],
  "点一位伙计，再点据点；拖过去也行": [
    "Tap somebody, then a stall. Or drag them there.",
    "Tipp jemanden an, dann den Posten. Oder zieh.",
  ],
  "大厨和副厨{12:00}以前排班": ["Leaders fill the posts until {12:00}.", "Bis {12:00} wählt die Leitung."],
  "排好了！": ["All in place!", "Alle am Platz!"],
  换上: ["Swap", "Tauschen"],
  上岗: ["Place", "Hierher"],

  // Spies
  间谍: ["Spies", "Spione"],
  不是间谍: ["NOT A SPY", "KEIN SPION"],
  装作没事: ["Act normal.", "Ganz normal."],
  每个间谍看清一个据点: ["Each spy reveals one post.", "Jeder Spion deckt einen Posten auf."],
  "间谍越多，全商会越强": ["More spies, stronger guild.", "Alle werden stärker."],
  "再来一个 +{0}%": ["Next +{0}%", "Dann +{0}%"],
  "大家一共派了{0}个": ["Sent by all: {0}", "Alle zusammen: {0}"],
  "派间谍 {0}/{1}": ["Send a spy {0}/{1}", "Spion senden {0}/{1}"],
  "{05:00}到{12:00}能派": ["From {05:00} to {12:00}", "Von {05:00} bis {12:00}"],
  今天派完了: ["All sent today", "Heute alle weg"],
  商会币不够: ["Not enough Guild Coins.", "Zu wenig Gildentaler."],

  // The log
  打赢的进攻: ["Attacks won", "Siege im Angriff"],
  守住的据点: ["Posts held", "Posten gehalten"],
  参战人数: ["Took part", "Dabei"],

  // Prizes
  商会战奖励: ["Clash prizes", "Kampfpreise"],
  "多吃点，锅里还有": ["Eat up. There’s more.", "Iss. Es ist noch was da."],
  现在没有能领的: ["Nothing to claim yet.", "Noch nichts zu holen."],
  赛季奖品: ["Season prizes", "Saisonpreise"],
  本赛季: ["This season", "Diese Saison"],
  WAR_SEASON_PAYS: [
    "{day of Mon 00:00}发给商会里的每个人",
    "Paid to every member on {day of Mon 00:00}.",
    "Am {day of Mon 00:00} für jedes Mitglied.",
  ],
  WAR_TASK_ATTACK: ["出手一次", "Attack once", "Einmal angreifen"],
  WAR_TASK_ATTACKS: ["出手{0}次", "Attack {0} times", "{0}-mal angreifen"],
  WAR_TASK_WIN: ["赢一场", "Win once", "Einmal gewinnen"],
  WAR_TASK_WINS: ["赢{0}场", "Win {0} times", "{0}-mal gewinnen"],
  WAR_TASK_SPY: ["派一个间谍", "Send a spy", "Einen Spion senden"],
  WAR_TASK_POINTS: ["拿{0}积分", "Get {0} points", "{0} Punkte holen"],
  WAR_TASK_GUILD_WINS: ["商会：赢{0}场", "Guild: win {0} fights", "Gilde: {0} Siege"],
  WAR_TASK_GUILD_SPIES: ["商会：派{0}个间谍", "Guild: send {0} spies", "Gilde: {0} Spione"],
  WAR_TASK_GUILD_POINTS: ["商会：{0}积分", "Guild: {0} points", "Gilde: {0} Punkte"],
  WAR_TASK_GUILD_PEOPLE: ["商会：{0}人参战", "Guild: {0} take part", "Gilde: {0} machen mit"],
  战果: ["Boxes", "Kisten"],
  赢的一方: ["For the winners", "Für die Sieger"],
  输的一方: ["For the others", "Für die anderen"],
  "{21:10}开箱，参战的人人有份": ["Boxes open at {21:10}, one for everybody.", "Ab {21:10} für jeden eine Kiste."],
  凯旋宝箱: ["Winners’ Box", "Siegerkiste"],
  "赢的一方开的。光缠彩带就缠了半天。": [
    "For whoever won. The ribbon took all evening.",
    "Für die Sieger. Die Schleife hat den ganzen Abend gedauert.",
  ],
  振奋宝箱: ["Comfort Box", "Trostkiste"],
  "输的一方开的。里面多放了一颗糖，别说出去。": [
    "For whoever lost. It holds one extra candy. Tell nobody.",
    "Für die Verlierer. Ein Bonbon mehr ist drin. Nicht weitersagen.",
  ],
  "已开 {0}/{1}": ["Open: {0}/{1}", "Offen: {0}/{1}"],
  "{0}后开箱": ["Boxes open in {0}", "Kisten in {0}"],

  // What a guild needs for it
  "这些都齐了，{00:00}自动报名": [
    "With all of this you’re in it from {00:00} on.",
    "Habt ihr das alles, seid ihr ab {00:00} dabei.",
  ],
  "成员{0}人": ["Members: {0}", "Mitglieder: {0}"],
  "最近来过的{0}人": ["Active lately: {0}", "Kürzlich da: {0}"],
  "赛季第一名，每人都有": ["For everybody in the season’s best guild", "Für alle in der besten Gilde der Saison"],

  // Boards
  WAR_RANK_GUILDS: ["最强商会", "Best guilds", "Beste Gilden"],
  WAR_RANK_PLAYERS: ["最强店长", "Best Chefs", "Beste Chefs"],
  WAR_TAB_GUILDS: ["商会", "Guilds", "Gilden"],
  WAR_TAB_PLAYERS: ["店长", "Chefs", "Chefs"],

  // Letters
  MAIL_WAR_LEFT_TITLE: ["商会战落下的东西", "Left in the clash", "Im Kampf vergessen"],
  MAIL_WAR_LEFT_TEXT: [
    "昨天的奖励您还没拿，我们给您打包好了。",
    "You earned this yesterday and left it there. We packed it for you.",
    "Das hast du gestern verdient und liegen lassen. Wir haben es eingepackt.",
  ],
  MAIL_WAR_SEASON_TITLE: ["商会战赛季奖励", "Season prize", "Saisonpreis"],
  MAIL_WAR_SEASON_TEXT: [
    "上周的商会战，您的商会排第param1名。这是您的一份。",
    "Your guild finished last week in place param1. This is your share.",
    "Deine Gilde war letzte Woche auf Platz param1. Das ist dein Anteil.",
  ],
} satisfies Texts;
