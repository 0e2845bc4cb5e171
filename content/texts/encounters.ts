import type { Texts } from "#content/texts";

/** Odd people on an adventure, and what comes of talking to them. */
export default {
  免费试吃: ["Free Samples", "Gratis probieren"],
  "浣熊端着盘子：“免费试吃！”": [
    "A raccoon holds out a plate: “Free samples!”",
    "Ein Waschbär hält einen Teller hin: „Gratis!“",
  ],
  "盘子自己动了一下。": ["The plate just moved.", "Der Teller hat sich bewegt."],
  尝一口: ["Try some", "Probieren"],
  "居然很好吃。浣熊感动得哭了。": [
    "It’s delicious. The raccoon cries for joy.",
    "Es schmeckt! Der Waschbär weint vor Glück.",
  ],
  问问是什么: ["Ask what it is", "Fragen, was das ist"],
  "“袜子味的。”您已经闻到了。": ["“Sock flavor.” You can smell it already.", "„Sockengeschmack.“ Du riechst es schon."],
  把午饭分它一半: ["Share your lunch", "Pausenbrot teilen"],
  "它从桶里翻出一份回礼。": ["It digs a present out of its bin.", "Er gräbt ein Geschenk aus der Tonne."],

  贩卖机请客: ["It’s on the House", "Der Automat lädt ein"],
  "一台贩卖机亮着灯：“今天我请。”": [
    "A vending machine blinks: “My treat today.”",
    "Ein Automat blinkt: „Heute lade ich ein.“",
  ],
  "它从来没请过客。三个按钮在闪。": [
    "It never has before. Three buttons glow.",
    "Das tat er noch nie. Drei Knöpfe leuchten.",
  ],
  按红色的: ["Press the red one", "Den roten drücken"],
  "叮！硬币像下雨一样。": ["Ding! It rains coins.", "Pling! Es regnet Münzen."],
  按蓝色的: ["Press the blue one", "Den blauen drücken"],
  "滚烫的汤，直接喷出来。": ["Hot soup. All of it, at once.", "Heiße Suppe. Alles auf einmal."],
  "按“谢谢”": ["Press “Thank you”", "„Danke“ drücken"],
  "没人按过这个。它把好东西都给您了。": [
    "Nobody ever pressed that one. It gives you its best.",
    "Den hat noch nie jemand gedrückt. Du bekommst das Beste.",
  ],

  睡不着的闹钟: ["Sleepless Alarm", "Schlafloser Wecker"],
  "一只闹钟坐在路边，眼圈黑黑的。": [
    "An alarm clock sits by the road, very tired.",
    "Ein Wecker sitzt müde am Straßenrand.",
  ],
  "“我一睡着，就把自己吵醒。”": [
    "“Whenever I fall asleep, I wake myself up.”",
    "„Immer wenn ich einschlafe, wecke ich mich auf.“",
  ],
  唱首摇篮曲: ["Sing a lullaby", "Ein Schlaflied singen"],
  "它睡了，大家也跟着睡了一觉。": ["It sleeps. So does your whole crew.", "Er schläft ein. Die ganze Crew auch."],
  把它调到六点: ["Set it to six", "Auf sechs stellen"],
  "铃铃铃！连累倒的都跳了起来。": [
    "Rrring! Even those who were out jump up.",
    "Rrring! Sogar wer k. o. war, springt auf.",
  ],

  鸽子大会: ["Pigeon Meeting", "Taubentreffen"],
  "三十只鸽子在开会。它们请您投票。": [
    "Thirty pigeons hold a meeting. You may vote.",
    "Dreißig Tauben tagen. Du darfst abstimmen.",
  ],
  "没人说投的是什么。": ["Nobody says what about.", "Worüber, sagt keiner."],
  赞成: ["Vote yes", "Dafür"],
  "通过了！原来是给您发奖金。": [
    "Passed! It was about a bonus for you.",
    "Angenommen! Es ging um eine Prämie für dich.",
  ],
  反对: ["Vote no", "Dagegen"],
  "它们很生气。三十只都很生气。": ["They are angry. All thirty of them.", "Sie sind sauer. Alle dreißig."],
  先问问是什么事: ["Ask what it’s about", "Erst mal fragen"],
  "“终于有人问了。”散会，发礼物。": [
    "“Finally somebody asks.” Meeting over, presents for all.",
    "„Endlich fragt mal jemand.“ Ende der Sitzung, Geschenke für alle.",
  ],

  会说话的外卖盒: ["The Talking Lunch Box", "Die sprechende Box"],
  "一个外卖盒小声说：“别打开我。”": [
    "A takeout box whispers: “Don’t open me.”",
    "Eine Essensbox flüstert: „Mach mich nicht auf.“",
  ],
  "里面是一件宝物，还有一张纸条：“说了别开。”": [
    "A treasure, and a note: “I said don’t.”",
    "Ein Schatz und ein Zettel: „Ich hab’s doch gesagt.“",
  ],
  不打开: ["Leave it shut", "Zulassen"],
  "“真的不好奇吗？”它有点失望。": [
    "“Not even curious?” It sounds hurt.",
    "„Gar nicht neugierig?“ Sie klingt enttäuscht.",
  ],
  一点也不: ["Not at all", "Kein bisschen"],
  "它自己开了，把东西全塞给您。": [
    "It opens by itself and gives you everything.",
    "Sie geht von selbst auf und gibt dir alles.",
  ],
  好奇极了: ["Terribly curious", "Und wie!"],
  "“晚了。”它盖紧盖子，留下一点零钱。": [
    "“Too late.” It shuts its lid and leaves some change.",
    "„Zu spät.“ Deckel zu. Etwas Kleingeld bleibt da.",
  ],

  只有一把伞: ["One Umbrella", "Ein Schirm"],
  "下雨了。雨点点只有一把伞。": [
    "It rains. Dot Drizzle has one umbrella.",
    "Es regnet. Nieselotte hat nur einen Schirm.",
  ],
  "伞下还能站一个人，大概。": ["There’s room for one more. Maybe.", "Einer passt noch drunter. Vielleicht."],
  大家挤一挤: ["Everybody squeeze in", "Alle zusammenrücken"],
  "全队都没淋湿，还挺暖和。": ["The whole team stays dry, and warm.", "Alle bleiben trocken, und warm ist es auch."],
  "跑！": ["Run!", "Rennen!"],
  "湿透了。不过路上捡到一袋硬币。": [
    "Soaked. But there was a purse on the way.",
    "Klatschnass. Aber unterwegs lag ein Geldbeutel.",
  ],

  包租喵的小测验: ["Catlord’s Quiz", "Katzenquiz"],
  "包租喵拦住路：“答对了才能过。”": [
    "Catlord blocks the way: “One question first.”",
    "Die Mietzekatze versperrt den Weg: „Erst eine Frage.“",
  ],
  "“我最喜欢什么？”": ["“What do I love most?”", "„Was liebe ich am meisten?“"],
  房租: ["Rent", "Miete"],
  "“……你懂我。”它给奶奶的摊位打了招呼。": [
    "“…You get me.” He has a word with Granny’s stall.",
    "„… Du verstehst mich.“ Sie legt bei Oma ein gutes Wort ein.",
  ],
  毛线球: ["Balls of yarn", "Wollknäuel"],
  "它装作没听见，尾巴出卖了它。": [
    "He plays deaf. His tail gives him away.",
    "Sie stellt sich taub. Ihr Schwanz verrät sie.",
  ],
  狗: ["Dogs", "Hunde"],
  "不该说的。真的不该说的。": ["You shouldn’t have said that. Really not.", "Das war ein Fehler. Ein großer."],

  寻袜启事: ["Lost: One Sock", "Socke gesucht"],
  "一只臭袜子举着牌子：“寻找另一只。”": [
    "A sock holds up a sign: “Have you seen my twin?”",
    "Eine Socke hält ein Schild: „Suche meinen Zwilling.“",
  ],
  陪它找找: ["Help it search", "Suchen helfen"],
  "没找到，但它交到了朋友。": ["No twin. But it has found a friend.", "Kein Zwilling. Aber ein neuer Freund."],
  "说见过，在洗衣机里": ["“Try the washer.”", "„Schau in die Trommel.“"],
  "它跳了进去。牌子归您了，值点钱。": [
    "It jumps right in. The sign is yours, and worth a bit.",
    "Sie springt hinein. Das Schild gehört dir und ist etwas wert.",
  ],
  请它吃饭: ["Buy it dinner", "Zum Essen einladen"],
  "它吃饱了，送您一份套餐。": [
    "Full and happy, it orders something for you, too.",
    "Satt und froh bestellt sie dir auch etwas.",
  ],

  奶奶的冰箱: ["Granny’s Fridge", "Omas Kühlschrank"],
  "路中间立着奶奶的冰箱。没有钥匙能打开它。": [
    "Granny’s fridge stands in the way. No key opens it.",
    "Omas Kühlschrank steht im Weg. Kein Schlüssel öffnet ihn.",
  ],
  敲三下: ["Knock three times", "Dreimal klopfen"],
  "门开了一条缝，递出一件宝物。": [
    "The door opens a little. Out comes a treasure.",
    "Die Tür geht einen Spalt auf. Heraus kommt ein Schatz.",
  ],
  推开它: ["Push it aside", "Wegschieben"],
  "它纹丝不动。动的是您的腰。": ["It doesn’t move. Your back does.", "Er rührt sich nicht. Dein Rücken schon."],
  问它想吃什么: ["Ask what it would like", "Fragen, was er mag"],
  "从来没人问过。它哭了，又笑了。": [
    "Nobody ever asked. It cries, then it hums.",
    "Das hat nie jemand gefragt. Er weint, dann summt er.",
  ],

  只去二楼的电梯: ["Elevator to Floor 2", "Nur zweiter Stock"],
  "电梯里只有一个按钮：二楼。": [
    "The elevator has one button: floor 2.",
    "Der Aufzug hat nur einen Knopf: zweiter Stock.",
  ],
  "音乐很好听，就是有点太好听。": ["The music is good. A little too good.", "Die Musik ist gut. Etwas zu gut."],
  跟着跳舞: ["Dance along", "Mittanzen"],
  "舞阿姨在二楼鼓掌，给每人加菜。": [
    "Aunt Disco claps upstairs. Extra portions for all.",
    "Oben klatscht Tante Tanz. Nachschlag für alle.",
  ],
  走楼梯: ["Take the stairs", "Treppe nehmen"],
  "一共四十层。二楼在最上面。": [
    "Forty floors. Number 2 is at the top.",
    "Vierzig Stockwerke. Das zweite ist ganz oben.",
  ],

  三根签: ["Three Sticks", "Drei Stäbchen"],
  "签筒自己摇了起来：“抽一根。”": [
    "A cup of sticks rattles: “Draw one.”",
    "Ein Becher mit Stäbchen rasselt: „Zieh eins.“",
  ],
  左边那根: ["The left one", "Das linke"],
  "上上签：多吃一份。": ["Great luck: one more helping.", "Großes Glück: einmal Nachschlag."],
  中间那根: ["The middle one", "Das mittlere"],
  "下下签：少一张牌。": ["Bad luck: one card less.", "Pech: eine Karte weniger."],
  右边那根: ["The right one", "Das rechte"],
  "上面写着：“把硬币还我。”": ["It says: “Give me back my coins.”", "Darauf steht: „Gib mir meine Taler zurück.“"],

  榴莲的情书: ["A Durian in Love", "Verliebte Trotzfrucht"],
  "一颗榴莲在给老实秤写情书，卡住了。": [
    "A durian writes to the kitchen scale. It’s stuck.",
    "Eine Trotzfrucht schreibt der Küchenwaage. Ihr fällt nichts ein.",
  ],
  "“第一句写什么好？”": ["“How do I begin?”", "„Wie fange ich an?“"],
  "“你真香”": ["“You smell lovely”", "„Du duftest so gut“"],
  "秤的指针转了三圈。它们请您喝喜酒。": [
    "The scale spins three times. You’re invited to the wedding.",
    "Die Waage dreht sich dreimal. Du bist zur Hochzeit eingeladen.",
  ],
  "“你真重”": ["“You weigh a lot”", "„Du bist so schwer“"],
  "信退回来了，还要您赔邮费。": [
    "The letter comes back. You pay the postage.",
    "Der Brief kommt zurück. Du zahlst das Porto.",
  ],
  "“我们都有刺”": ["“We all have spikes”", "„Wir haben alle Stacheln“"],
  "太感人了，半条街都来送祝福。": [
    "So touching. Half the street brings presents.",
    "Wie rührend. Die halbe Straße bringt Geschenke.",
  ],
} satisfies Texts;
