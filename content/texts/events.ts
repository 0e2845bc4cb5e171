import type { Texts } from "#content/texts";

/** The events and the treats. */
export default {
  活动: ["Events", "Events"],
  福利: ["Treats", "Extras"],

  "来店里{0}天": ["Days at the shop: {0}", "Tage im Laden: {0}"],

  MAIL_EVENT_TITLE: ["您落下的东西", "You left this behind", "Das lag noch da"],
  MAIL_EVENT_TEXT: [
    "活动收摊了。您挣到、还没来得及拿的，鸽子都叼来了，一件不少。",
    "The event has packed up. The pigeon brings all that you earned and had not claimed yet.",
    "Das Event hat eingepackt. Die Taube bringt alles, was du verdient und noch nicht geholt hast.",
  ],

  // Chocolate
  钻头: ["Drills", "Bohrer"],
  钻头当工资: ["Paid in Drills", "Bohrer als Lohn"],
  "干活发钻头，钻头敲巧克力": [
    "Tasks bring drills, drills crack chocolate",
    "Aufgaben bringen Bohrer, Bohrer knacken Schoko",
  ],
  巧克力钻头: ["Choco Drill", "Schokobohrer"],
  "巧克力工厂的工资。一个钻头敲开一格，碎屑归您。": [
    "Wages of the chocolate factory. One drill opens one square. Keep the crumbs.",
    "Lohn der Schokofabrik. Ein Bohrer knackt ein Stück. Die Krümel sind deine.",
  ],
  巧克力: ["Bars", "Tafeln"],
  敲巧克力: ["Bar Breaker", "Tafelbrecher"],
  "第{0}板": ["Bar {0}", "Tafel {0}"],
  每板藏着三颗金玉米粒: ["Find three golden kernels in each bar", "In jeder Tafel stecken drei Goldkörner"],
  "这格有人！": ["Occupied!", "Besetzt!"],
  全敲开: ["Open all", "Alles öffnen"],
  奖品: ["Prizes", "Preise"],
  换一换: ["Swap", "Tauschen"],
  值得一等: ["Worth waiting for", "Darauf lohnt es sich zu warten"],
  "三颗齐了，下一板这就来！": [
    "Three of three! Here comes the next bar.",
    "Drei von drei! Da kommt die nächste Tafel.",
  ],
  "用钻头敲开格子。凑齐三颗金玉米粒，这板的奖品就归您。": [
    "Drills open squares. Find three golden kernels, and the prize of the bar is yours.",
    "Bohrer knacken Stücke. Drei Goldkörner, und der Preis der Tafel gehört dir.",
  ],
  可可豆: ["Cocoa Bean", "Kakaobohne"],
  "敲巧克力掉下来的。工厂里什么都能用它换，除了工厂。": [
    "Falls out of chocolate. Buys everything in the factory, except the factory.",
    "Fällt aus der Schokolade. Kauft alles in der Fabrik, nur nicht die Fabrik.",
  ],

  礼包: ["Packs", "Pakete"],

  // The party
  "在聊天里说{0}句话": ["Lines in the chat: {0}", "Sätze im Chat: {0}"],
  派对: ["Party", "Fest"],
  欢迎派对: ["Welcome Party", "Willkommensfest"],
  明天就点亮: ["It lights up tomorrow.", "Leuchtet ab morgen."],
  "再过{0}天点亮": ["Days until it lights up: {0}", "Tage bis zum Licht: {0}"],
  派对糖: ["Party Candy", "Partybonbon"],
  "派对上的硬通货。纸龙一颗接一颗，越吃越长。": [
    "What counts at the party. The paper dragon grows with every one.",
    "Das zählt auf dem Fest. Der Papierdrache wächst mit jedem.",
  ],

  // The tip jar, and swaps
  小费罐: ["Tip Jar", "Trinkgeld"],
  TIP_JAR: ["小费罐", "Tip Jar", "Trinkgeldglas"],
  "任务每天{00:00}换新": ["New tasks every day at {00:00}", "Neue Aufgaben täglich um {00:00}"],
  "今天在线{0}分钟": ["Minutes here today: {0}", "Minuten heute hier: {0}"],
  "快出来了！": ["Almost out!", "Gleich draußen!"],
  "谁来捞我？": ["Help?", "Hilfe?"],
  换东西: ["Swaps", "Tausch"],
  "换一样，换个样": ["Swap Corner", "Tauschecke"],
  "笼婆婆说：用不上的，换成用得上的": [
    "Granny Bun: “Swap what you don’t use.”",
    "Oma Dampf: „Tausch, was du nicht brauchst.“",
  ],
  "有左脚的吗？": ["Got a left one?", "Gibt’s auch links?"],
  换: ["Swap", "Tausch"],
  "还能换{0}次": ["Swaps left: {0}", "Noch {0}-mal"],
  换完了: ["Gone", "Weg"],
  这样已经换完了: ["All of it is swapped.", "Alles schon getauscht."],
  东西还不够换: ["You need more for this swap.", "Dafür brauchst du mehr."],
  小费币: ["Tip", "Trinkgeld"],
  "扔进罐子，叮的一声。罐子里好像有人说谢谢。": [
    "It goes into the jar with a clink. Did somebody in there say thanks?",
    "Klingelt ins Glas. Hat da drin jemand danke gesagt?",
  ],

  // The groups' weeks
  街坊周: ["Neighbors’ Week", "Nachbarwoche"],
  江湖周: ["Old Hands’ Week", "Woche der Hasen"],
  潮玩周: ["Trend Week", "Trendwoche"],
  远客周: ["Travelers’ Week", "Zugvogelwoche"],
  "来一天，拿一份。落下的可以补": [
    "A gift for each day here. Catch up on missed ones.",
    "Jeden Tag ein Geschenk. Verpasste holst du nach.",
  ],
  "第{0}天": ["Day {0}", "Tag {0}"],
  补一天: ["Catch up", "Nachholen"],
  "花{0}钻石，把落下的那天补上？": [
    "Catch up on the missed day for {0} diamonds?",
    "Den verpassten Tag für {0} Diamanten nachholen?",
  ],
  这一天的礼物还不能拿: ["That day’s gift isn’t ready.", "Das Geschenk ist noch nicht dran."],
  "鸽子也算街坊？": ["Is he a neighbor?", "Wohnt der hier?"],
  "螃蟹不是菜！": ["Not on the menu!", "Kein Gericht!"],
  "袋子自带吃的？": ["Who brought a bag?", "Wer hat die Tüte?"],
  "车停外面！": ["No parking!", "Hier nicht parken!"],

  // Small events
  金库加成: ["Gold Rush", "Goldrausch"],
  擂台加成: ["Cup Day", "Pokaltag"],
  业绩加成: ["Praise Day", "Lobtag"],
  夜市加成: ["Late Market", "Nachtplus"],
  "金库多给50%金币": ["The vault pays 50% more gold", "Der Tresor zahlt 50% mehr Gold"],
  招财大冰柜今天心情好: ["Cold Cash is in a good mood.", "Die Glückstruhe hat gute Laune."],
  "擂台多给50%擂台币": ["The arena pays 50% more Cup Coins", "Die Arena zahlt 50% mehr Pokaltaler"],
  观众今天带了零钱: ["The crowd brought small change.", "Das Publikum hat Kleingeld dabei."],
  "检查日多给50%业绩": ["Inspections bring 50% more Praise", "Prüfungen bringen 50% mehr Lob"],
  喵组长今天没睡醒: ["The inspector is still half asleep.", "Der Prüfkater schläft noch halb."],
  "探索多给50%夜市币": ["Adventures pay 50% more Night Coins", "Streifzüge zahlen 50% mehr Nachttaler"],
  夜市今晚找得开零钱: ["The market has change tonight.", "Der Markt hat heute Wechselgeld."],
  掉勋章: ["Medal Rain", "Mehr Orden"],
  掉奶茶: ["Tea Rain", "Teeregen"],
  "检查日每次扫荡都掉勋章，打工也会捡到": [
    "Every sweep of an inspection drops Medals. So does the cash box.",
    "Wer am Prüftag abräumt, findet Orden. In der Kasse liegen auch welche.",
  ],
  "金库每次扫荡都掉奶茶，打工也会捡到": [
    "Every sweep of the vault drops Turbo Tea. So does the cash box.",
    "Wer im Tresor abräumt, findet Turbotee. In der Kasse steht auch welcher.",
  ],
  预告: ["Coming up", "Demnächst"],
  "{00:00}开张": ["Opens at {00:00}", "Öffnet um {00:00}"],
  "开什么张？画里都说了。一连七天，天天有活干。": [
    "What does? Look at the picture. It stays for seven days.",
    "Was denn? Schau aufs Bild. Es bleibt sieben Tage.",
  ],
  "鸽子已经在排队了。": ["The pigeons are in line already.", "Die Tauben stehen schon an."],
  请客: ["Treat", "Für alle"],
  今天我请客: ["On the House", "Geht aufs Haus"],
  "人人有份，趁热": ["There’s some for everybody.", "Es ist für alle da."],
  蛋糕底下那位说他只是路过: [
    "Whoever sits under the cake says he’s just passing by.",
    "Wer unter der Torte sitzt, ist nur zufällig hier.",
  ],
  收藏: ["Keep", "Merken"],
  把小店收好: ["Keep Us Close", "Ganz in der Nähe"],
  "把游戏加进“我的小程序”，下次一点就到店门口": [
    "Add the game to your mini-programs. Next time one tap brings you here.",
    "Füge das Spiel deinen Mini-Programmen hinzu. Dann bist du mit einmal Tippen hier.",
  ],
  请先去添加小程序: ["Add the game there first.", "Füge das Spiel erst dort hinzu."],
} satisfies Texts;
