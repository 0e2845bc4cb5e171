import type { Texts } from "#content/texts";

/** What somebody says where a list has nothing, and the way on. */
export default {
  // Ways on
  去拆宝箱: ["Open chests", "Kisten öffnen"],
  再找找: ["Look again", "Neu suchen"],
  都看看: ["Show all", "Alle zeigen"],
  再敲敲: ["Knock again", "Noch mal klopfen"],
  去矿洞: ["To the mine", "Zur Mine"],
  接着走: ["Go on", "Weiter"],

  // The dressing room
  "还没有人上阵，帽子都闲得发慌。": [
    "Nobody on the team yet, and the hats are getting bored.",
    "Noch niemand im Team, und die Hüte langweilen sich.",
  ],
  "这队还没人上班，帽子都闲着。": [
    "Nobody on this team yet. The hats are ready.",
    "Hier ist noch niemand im Team. Die Hüte sind bereit.",
  ],
  "这里还没人上班。说不定宝箱里睡着一个。": [
    "Nobody works here yet. Somebody may be asleep in a chest.",
    "Hier arbeitet noch keiner. Vielleicht schläft wer in einer Kiste.",
  ],
  "这份还没人喝。去找个口渴的伙计吧。": [
    "Nobody drinks this one yet. Find somebody thirsty.",
    "Das trinkt noch keiner. Hol jemanden mit Durst.",
  ],
  "车库里只有灰，还有一堆头盔。": [
    "Only dust in the garage, and a lot of helmets.",
    "In der Garage steht nur Staub. Und jede Menge Helme.",
  ],
  "就这一辆，可它最懂您。": [
    "There is no other ride, but this one knows the way.",
    "Einen anderen Flitzer gibt es nicht, aber der kennt den Weg.",
  ],
  "没有闲着的车。有人骑的不拆。": [
    "Every ride is taken. Those with a rider stay whole.",
    "Alle sind unterwegs. Wer jemanden fährt, bleibt ganz.",
  ],

  // The bag
  "包里这么宽敞，有人搬进来住了。": [
    "So much room in here that somebody has moved in.",
    "Hier ist so viel Platz, dass jemand eingezogen ist.",
  ],
  "还没有祝福。打赢一场，奶奶就上菜。": [
    "No blessings yet. Win a fight, and Granny serves.",
    "Noch kein Segen. Nach dem ersten Sieg tischt Oma auf.",
  ],

  // The desk
  "今天没有叫这个名字的人找工作。": [
    "Nobody with that name wants a job today.",
    "Heute sucht niemand mit diesem Namen Arbeit.",
  ],
  "今天这里没人找工作。": ["Nobody here wants a job today.", "Heute sucht hier niemand Arbeit."],
  "还没有人打过工，咖啡倒喝完了。": [
    "Nobody has worked yet, but the coffee is gone.",
    "Gearbeitet hat noch niemand, aber der Kaffee ist alle.",
  ],
  "没人来求帮忙。矿洞的房间里住着人，去问问。": [
    "Nobody needs a hand. Ask around in the rooms of the mine.",
    "Niemand braucht Hilfe. Frag in den Zimmern der Mine nach.",
  ],
  "这儿还没有人。去招聘会看看谁想搬来。": [
    "Nobody here yet. See who wants to move in at the job fair.",
    "Noch niemand da. Schau auf der Jobmesse, wer einziehen will.",
  ],
  "还没有信。鸽子说，它一封也没吃。": [
    "No mail yet. The pigeon says it ate none of it.",
    "Noch keine Post. Die Taube sagt, sie hat nichts gefressen.",
  ],
  "还没有告示。鸽子说，它一张也没吃。": [
    "No news yet. The pigeon says it ate none of it.",
    "Noch nichts Neues. Die Taube sagt, sie hat nichts gefressen.",
  ],
  "没有叫这个名字的商会。": ["No guild has that name.", "So heißt keine Gilde."],
  "门口没有人。鸽子说，它只是路过。": [
    "Nobody at the door. The pigeon is just passing by. So it says.",
    "Niemand an der Tür. Die Taube kommt nur vorbei. Sagt sie.",
  ],
  "桌上还没有红包。储钱罐里藏着一个。": [
    "No envelopes yet. The piggy bank’s last box has one.",
    "Noch keine Umschläge. In der letzten Box vom Sparschwein liegt einer.",
  ],
  "您还没有能发的红包。储钱罐的最后一个盒子里有。": [
    "Nothing to give yet. The piggy bank’s last box has one.",
    "Noch nichts zu verteilen. In der letzten Box vom Sparschwein liegt was.",
  ],

  // The park
  "隔壁没人应门，大概都去野餐了。": [
    "Nobody opens next door. They must be at a picnic.",
    "Nebenan macht niemand auf. Bestimmt sind alle beim Picknick.",
  ],
  "大家的心愿都实现了，只有鸽子还饿着。": [
    "All wishes came true. Only the pigeon is still hungry.",
    "Alle Wünsche sind erfüllt. Nur die Taube hat noch Hunger.",
  ],
  "还没有人帮过。许个愿，让大家知道。": [
    "Nobody yet. Make a wish, and they come.",
    "Noch niemand. Wünsch dir was, dann kommen sie.",
  ],
  "还没人跟您说悄悄话。": ["Nobody has whispered to you yet.", "Noch flüstert dir niemand etwas zu."],
  "街上风平浪静。有新鲜事，这里最先知道。": [
    "All quiet on the street. News arrives here first.",
    "Alles ruhig auf der Straße. Neues steht hier zuerst.",
  ],
  "还没人开口。您先说？": ["Nobody has said a word yet. You first?", "Noch sagt keiner was. Fängst du an?"],

  // The ring
  "还没打过，铃铛都无聊了。": [
    "No fights yet, and the bell is getting bored.",
    "Noch kein Kampf, und die Glocke langweilt sich.",
  ],
  "还没押过，铃铛都替您着急了。": [
    "No bets yet, and the bell can hardly wait.",
    "Noch keine Tipps, und die Glocke ist ganz aufgeregt.",
  ],
  "还没打起来。第一拳留给您。": ["No fights yet. The first one is yours.", "Noch kein Kampf. Der erste gehört dir."],
  "还没有人通关。您来当第一个？": [
    "Nobody has won here yet. Will you be the first?",
    "Hier hat noch niemand gewonnen. Wirst du die Nummer eins?",
  ],
} satisfies Texts;
