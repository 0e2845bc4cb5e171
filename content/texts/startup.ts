import type { Texts } from "#content/texts";

/** The way into the game, and when the line breaks. */
export default {
  // While the shelves are filled
  "正在开灯…": ["Lights on…", "Licht an…"],
  "正在擦柜台…": ["Wiping the counter…", "Theke wischen…"],
  "看看今天营不营业…": ["Are we open today?", "Haben wir heute offen?"],
  "正在理货…": ["Filling the shelves…", "Regale einräumen…"],
  "正在开门…": ["Finding the key…", "Schlüssel suchen…"],
  "店长来了，快开门…": ["Chef is here. Quick, the door…", "Chef kommt. Schnell, die Tür…"],
  "欢迎光临！": ["Welcome!", "Willkommen!"],
  LOADING_TIP_1: [
    "小贴士：老爆一边炸爆米花，一边看店，从不请假",
    "Tip: Old Pop pops corn, minds the shop and never calls in sick.",
    "Tipp: Knaller macht Popcorn, hütet den Laden und nimmt nie Urlaub.",
  ],
  LOADING_TIP_2: [
    "小贴士：离线的时候，伙计们也在挣钱",
    "Tip: The crew earns gold while you sleep. They take turns napping.",
    "Tipp: Die Crew verdient Gold, während du schläfst. Geschlafen wird reihum.",
  ],
  LOADING_TIP_3: [
    "小贴士：同一家商会的店长会互相帮忙",
    "Tip: In a guild, Chefs help each other. Even with the dishes.",
    "Tipp: In einer Gilde hilft man sich. Sogar beim Abwasch.",
  ],
  LOADING_TIP_4: [
    "小贴士：点一下街上的金币，它会飞进钱箱",
    "Tip: Tap the gold on the street. It knows the way home.",
    "Tipp: Berühr das Gold auf der Straße. Es kennt den Heimweg.",
  ],
  LOADING_TIP_5: [
    "小贴士：首领来了？先放技能，再慢慢瞄准",
    "Tip: Is a boss coming? Skills first, then aim in peace.",
    "Tipp: Ein Boss kommt? Erst die Tricks, dann in Ruhe zielen.",
  ],
  LOADING_TIP_6: [
    "小贴士：英雄换换站位，难关也许就过去了",
    "Tip: Is a stage too hard? Let your heroes swap spots.",
    "Tipp: Eine Runde ist zu schwer? Lass deine Helden Plätze tauschen.",
  ],

  // Before the first login
  先问一句: ["One question", "Eine Frage"],
  "我们能记下您怎么玩吗？": ["May we track how you play?", "Dürfen wir zählen, wie du spielst?"],
  "这样就知道哪一关太难。不记也一样玩。": [
    "It shows us which stage is too hard. The game is the same either way.",
    "So merken wir, welche Runde zu schwer ist. Das Spiel bleibt gleich.",
  ],
  "视频也要记下谁看完了，不然就放不了。": [
    "Videos track who watches, too. Without a yes there are none.",
    "Videos zählen mit, wer sie sieht. Ohne Ja gibt es keine.",
  ],
  不用: ["No", "Nein"],
  可以: ["Yes", "Ja"],
  "开始玩，就是接受用户协议：": ["By playing you accept our terms:", "Wer spielt, stimmt den Bedingungen zu:"],
  "店门重新打开以后，就没人记了。": ["It stops when the shop opens again.", "Das endet, sobald der Laden neu öffnet."],
  记下我怎么玩: ["Track how I play", "Zählen, wie ich spiele"],

  // Login
  "登录没有成功，请再试一次。": [
    "Signing in didn’t work. Please try again.",
    "Das hat nicht geklappt. Versuch es noch mal.",
  ],
  "换个账号，就是换一位店长。这里的一切都会等您回来。": [
    "Another account is another Chef. All that is here waits for you.",
    "Ein anderes Konto ist ein anderer Chef. Hier wartet alles auf dich.",
  ],
  "用 Google 登录": ["Sign in with Google", "Mit Google anmelden"],
  用这台设备登录: ["Play on this device", "Auf diesem Gerät spielen"],
  选一条街: ["Choose a street", "Wähl eine Straße"],
  换一条街: ["Change streets", "Straßenwechsel"],
  "换一条街 ›": ["Change ›", "Wechseln ›"],
  给店长起个名字: ["Your name, Chef?", "Dein Name, Chef?"],
  开门营业: ["Open the shop", "Laden öffnen"],
  "鸣谢 ›": ["Thanks ›", "Danke ›"],
  鸣谢: ["Thank you", "Danke"],
  物品图案: ["Pictures of items", "Bilder der Dinge"],
  "技能图案，换了颜色，加了描边": [
    "Pictures of skills, recolored and outlined",
    "Bilder der Tricks, neu gefärbt und umrandet",
  ],
  字体: ["Fonts", "Schrift"],
  "其余都是我们自己画的。鸽子说，它们也帮了忙。": [
    "We drew the rest ourselves. The pigeons say they helped.",
    "Den Rest haben wir selbst gezeichnet. Die Tauben sagen, sie hätten geholfen.",
  ],
  "换个店长 ›": ["Somebody else? ›", "Jemand anders? ›"],
  先给店长起个名字吧: ["First, what’s your name?", "Erst mal: Wie heißt du?"],
  "这个名字太长，招牌写不下": ["Too long. It won’t fit on the sign.", "Zu lang. Das passt nicht aufs Schild."],
  "名字里请用中文、英文和数字": ["Letters and numbers only, please.", "Bitte nur Buchstaben und Zahlen."],
  "这台设备记不住名字，下次请再写一遍": [
    "This device forgets names. Type it again next time.",
    "Schreib deinen Namen nächstes Mal neu.",
  ],
  "{0}号街": ["Street {0}", "Straße {0}"],
  全部街道: ["All streets", "Alle Straßen"],
  "店长{0}": ["Chef {0}", "Chef {0}"],
  装修中: ["Repairs", "Umbau"],
  营业中: ["Open", "Offen"],
  人气旺: ["Busy", "Belebt"],
  新开张: ["New", "Neu"],
  在这里: ["Here", "Hier"],
  "{0}，战力 {1}": ["{0}, power {1}", "{0}, Stärke {1}"],
  还没有开店: ["No shop yet", "Noch kein Laden"],
  "这条街正在装修，换一条吧": ["Closed for repairs. Try another street.", "Hier wird gebaut. Nimm eine andere."],
  "去这条街看看？": ["Go to this street?", "In diese Straße gehen?"],
  出发: ["Go", "Los"],
  留下: ["Stay", "Bleiben"],
  正在切换服务器: ["Changing streets…", "Straßenwechsel…"],
  "那条街现在去不了，稍后再试吧": ["You can’t get there now. Try again later.", "Da kommst du gerade nicht hin."],
  "现在没有开着的街，请晚点再来。": [
    "No street is open right now. Please come back later.",
    "Gerade ist keine Straße offen. Bitte komm später wieder.",
  ],

  // The phone's back button
  "要走了吗？": ["Leaving?", "Gehst du schon?"],
  "店里有大家看着，您放心。": ["The crew looks after the shop.", "Die Crew passt auf den Laden auf."],
  再按一次返回键就退出: ["Press back once more to leave", "Noch mal Zurück, und du bist raus"],

  // When the line breaks
  维护公告: ["Closed for repairs", "Wegen Umbau zu"],
  "店铺正在装修，马上回来。": ["We are fixing the shop. Back soon.", "Wir reparieren den Laden. Bis gleich."],
  网络错误: ["No connection", "Keine Verbindung"],
  "网络错误，请检查网络后重试": [
    "Please check your connection and try again.",
    "Bitte prüf deine Verbindung und versuch es noch mal.",
  ],
  "网络不通，请检查网络后再试。": [
    "Please check your connection and try again.",
    "Bitte prüf deine Verbindung und versuch es noch mal.",
  ],
  "网络有点慢，还没有等到回应。": [
    "The connection is slow. There is no answer yet.",
    "Die Verbindung ist langsam. Es gibt noch keine Antwort.",
  ],
  "这条街没有人应门，可能是网络不通。": [
    "This street doesn’t answer. Maybe your connection is down.",
    "Diese Straße antwortet nicht. Vielleicht bist du gerade offline.",
  ],
  "进不了店，请再试一次。": [
    "We couldn’t let you in. Please try again.",
    "Wir konnten dich nicht reinlassen. Bitte versuch es noch mal.",
  ],
  连不上这条街: ["We can’t get through", "Kein Durchkommen"],
  重试: ["Try again", "Noch mal"],
  再试一次: ["Try again", "Noch mal"],
  再看看: ["Look again", "Nachsehen"],
  店门关上了: ["The door fell shut", "Tür zugefallen"],
  重新进店: ["Come back in", "Neu starten"],
  新货到了: ["Fresh goods", "Neue Ware"],
  "新版本已经准备好，重新进店就能用上。": [
    "A new version is ready. It starts when you come back in.",
    "Eine neue Version ist da. Starte neu, dann läuft sie.",
  ],
  "服务器没有回应，请稍后再试": ["The server isn’t answering. Try again.", "Server antwortet nicht. Bitte noch mal."],
  "网络已断开，正在重新连接…": ["Connection lost. Trying again…", "Verbindung weg. Neuer Versuch…"],
  "和服务器的连接断开了，请重新进入游戏": [
    "The connection to the server is lost. Please start the game again.",
    "Die Verbindung zum Server ist weg. Bitte starte das Spiel neu.",
  ],
} satisfies Texts;
