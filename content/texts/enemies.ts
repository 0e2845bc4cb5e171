import type { Texts } from "#content/texts";

/** Enemies: names, how prompt introduces them, hints of one line, and their skills. */
export default {
  脱缰购物车: ["Rowdy Cart", "Rollrowdy"],
  "超市追了它三条街。它只想自由地奔跑，顺便撞翻您的招牌。": [
    "The supermarket chased it for three blocks. It only wants freedom, and your sign.",
    "Er ist dem Supermarkt entwischt und will nur zwei Dinge: Freiheit und dein Ladenschild.",
  ],
  "跑得快，趁远先打。": ["Fast. Hit it early.", "Schnell. Triff ihn früh."],
  满载购物车: ["Bulk Cart", "Großeinkauf"],
  "大促那天装满了就没停下来过，刹车早就忘在收银台了。": [
    "Has been rolling since the big sale. Its brakes are still at the checkout.",
    "Rollt seit dem Schlussverkauf. Die Bremse liegt noch an der Kasse.",
  ],
  "又快又重，一露面就瞄准它。": ["Fast and heavy. Aim at once.", "Schnell und schwer. Ziel sofort auf ihn."],
  逃单购物车: ["Bill Dodger", "Zechpreller"],

  贪吃鸽: ["Greedy Beak", "Gierschnabel"],
  "闻到爆米花就来，赶都赶不走。": [
    "Smells popcorn three blocks away and brings the family.",
    "Riecht Popcorn drei Straßen weit und bringt die Familie mit.",
  ],
  "来一群，打一片。": ["They come in flocks. Aim for the middle.", "Kommt im Schwarm. Triff die Mitte."],
  小馋鸽: ["Mini Beak", "Minischnabel"],
  胖鸽总: ["Director Coo", "Direktor Gurr"],
  "三条街的爆米花都进了它的肚子。它说，这叫市场调研。": [
    "Ate the popcorn of three blocks. He calls it research.",
    "Hat das Popcorn von drei Straßen gegessen. Er nennt es Forschung.",
  ],
  "个头大，血也厚，集中火力。": ["Lots of health. Keep aiming at him.", "Viel Leben. Ziel weiter auf ihn."],

  暴躁贩卖机: ["Grumpomat", "Wutomat"],
  "吞了您的硬币，还嫌您投得慢。": [
    "Swallows your coins, then complains that you are slow.",
    "Schluckt deine Münzen und meckert, du wärst zu langsam.",
  ],
  "站得远，会扔滚烫的饮料。": ["Throws hot drinks from far away.", "Wirft heiße Getränke aus der Ferne."],
  吞币不出货: ["Out of Order", "Außer Betrieb"],
  "吐出两罐滚烫的饮料。": [
    "Spits out two boiling hot drinks. Nobody ordered them.",
    "Spuckt zwei kochend heiße Getränke aus. Bestellt hat sie niemand.",
  ],
  夜班贩卖机: ["Nightomat", "Nachtomat"],
  "上了十年夜班，没人给它换过灯泡，脾气越来越大。": [
    "Ten years of night shifts, and nobody ever changed its light bulb.",
    "Zehn Jahre Nachtschicht, und niemand hat je die Glühbirne gewechselt.",
  ],
  占道贩卖机: ["Blockomat", "Sperromat"],

  起床铃: ["Rude Alarm", "Bimmelbold"],
  "没人敢关它。它一响，谁都别想好好干活。": [
    "Nobody dares to switch it off. The snooze button makes it angry.",
    "Niemand traut sich, ihn abzustellen. Die Schlummertaste macht ihn wütend.",
  ],
  "会吵断英雄的技能。": ["Its noise stops your skills.", "Sein Lärm stoppt deine Tricks."],
  起床了: ["Wake Up", "Aufstehen"],
  "吵得英雄放不出技能。": [
    "Makes so much noise that a hero can’t use skills.",
    "Macht so viel Krach, dass beim Helden kein Trick klappt.",
  ],
  午夜巨铃: ["Ringleader", "Oberbimmel"],
  "凌晨三点准时响，关掉它的人，第二天都上早班。": [
    "Rings at three in the morning. Even other alarms complain.",
    "Klingelt um drei Uhr nachts. Sogar andere Wecker beschweren sich.",
  ],
  "会吵断英雄的技能，先让它闭嘴。": [
    "Its noise stops skills. Beat it first.",
    "Ihr Lärm stoppt Tricks. Erst sie abstellen.",
  ],
  占道大闹钟: ["Stop Clock", "Standuhr"],

  翻桶大盗: ["Bin Bandit", "Tonnendieb"],
  "白天睡觉，晚上营业，专收您家的剩菜。": [
    "Sleeps all day and collects leftovers at night. Tips are welcome.",
    "Schläft am Tag und holt nachts die Reste ab. Trinkgeld nimmt er auch.",
  ],
  "倒下时桶会炸，别凑太近。": ["Its bin blows up in the end. Keep away.", "Am Ende platzt die Tonne. Halt Abstand."],
  满地垃圾: ["Trash Bang", "Müllknall"],
  "倒下时桶炸了。": ["Its bin blows up when it falls.", "Fällt er um, platzt die Tonne."],
  分类大师: ["Sir Sortalot", "Trennmeister"],
  "干垃圾、湿垃圾，分得一清二楚，然后全部带走。": [
    "Sorts your trash perfectly. Then he takes all of it.",
    "Trennt deinen Müll perfekt. Dann nimmt er alles mit.",
  ],
  "倒下时桶会炸，让英雄离远点。": ["His bin blows up, too. Keep away.", "Auch seine Tonne platzt. Halt Abstand."],

  落单臭袜: ["Odd Sock", "Singlesocke"],
  "另一只在洗衣机里失踪了，它看谁都有嫌疑。": [
    "Its twin got lost in the wash. Now it blames everybody.",
    "Ihr Zwilling blieb in der Wäsche. Jetzt sind alle schuld.",
  ],
  "臭味一直掉血。": ["Its smell keeps hurting.", "Ihr Mief tut immer weiter weh."],
  臭气熏天: ["Sock Stink", "Sockenmief"],
  "臭得人直掉血。": ["The smell hurts for a while. Airing helps.", "Der Mief tut eine Weile weh. Lüften hilft."],
  跳脸: ["Jump Scare", "Hüpfschreck"],
  "换了目标就跳到人家脸上。": [
    "Picks somebody new and jumps right at them.",
    "Sucht sich wen Neues aus und hüpft direkt drauf.",
  ],
  小臭袜: ["Sockling", "Söckchen"],
  祖传臭袜: ["Ancient Sock", "Ursocke"],
  "传了三代，从没下过水。小臭袜们都叫它一声老祖。": [
    "Three generations wore it. None of them washed it.",
    "Drei Generationen haben sie getragen. Gewaschen hat sie keine.",
  ],
  "别让它站稳，越近越臭。": ["The closer, the smellier. Hit it early.", "Je näher, desto mehr Mief. Triff sie früh."],

  飘飘袋: ["Boo Bag", "Spuktüte"],
  "风往哪吹，它往哪飘。反正不进垃圾桶。": [
    "Goes wherever the wind goes. Never into a bin, though.",
    "Fliegt, wohin der Wind weht. Nur nie in die Tonne.",
  ],
  龙卷袋: ["Bagnado", "Wirbeltüte"],
  "全街的塑料袋刮到了一起，谁也拆不开，谁也装不下。": [
    "Every bag of the street in one big whirl. And nobody asked for a bag.",
    "Alle Tüten der Straße in einem Wirbel. Dabei wollte niemand eine Tüte.",
  ],
  "会飞，跑得快，早点瞄准。": ["Flies fast. Aim early.", "Fliegt schnell. Triff sie früh."],

  路锥蟹: ["Cone Crab", "Kegelkrabbe"],
  "把路锥当成了家，谁动跟谁急。": [
    "Lives in a traffic cone and wants no visitors.",
    "Wohnt in einem Verkehrskegel und will keinen Besuch.",
  ],
  "壳很硬，多打几下。": ["Hard shell. Takes a few more hits.", "Harte Schale. Braucht mehr Treffer."],
  硬壳: ["Hard Shell", "Harte Schale"],
  "挨打后缩进路锥。": [
    "Ducks into its cone after a hit and gets a shield.",
    "Duckt sich nach einem Treffer in den Kegel und kriegt einen Schild.",
  ],
  收费站蟹: ["Toll Crab", "Mautkrabbe"],
  "此路是它开，每过一辆车，留下一罐虾滑。": [
    "Crossing the road costs one can of shrimp. It gives no change.",
    "Einmal über die Straße kostet eine Dose Garnelen. Wechselgeld hat sie nie.",
  ],
  "壳最硬，先清掉旁边的。": ["Hardest shell of all. Others first.", "Härteste Schale von allen. Erst die anderen."],

  倔榴莲: ["Sulky Durian", "Trotzfrucht"],
  "谁也不许抱它。整条街的皮球都是它扎破的，还不肯还。": [
    "It popped every ball on the street. Now nobody hugs it, so it sulks.",
    "Sie hat jeden Ball der Straße zerstochen. Jetzt umarmt sie niemand, und sie schmollt.",
  ],
  "离远点打，别用手。": ["Hit it from afar. Never by hand.", "Triff sie von weitem. Nie mit der Hand."],
  榴莲大哥: ["Don Durian", "Don Durian"],
  "水果摊的小弟都归它管。它说话，没人敢闻。": [
    "All the fruit on the stall listens to him. When he speaks, nobody breathes.",
    "Alles Obst am Stand hört auf ihn. Wenn er redet, atmet niemand.",
  ],
  "又硬又扎，离远点打。": ["Hard and prickly. Hit him from afar.", "Hart und stachlig. Triff ihn von weitem."],

  // Bosses
  包租喵: ["Catlord", "Mietzekatze"],
  "这条街的房租，它说了算。下个月起，按爪印收费。": [
    "Sets the rent on this street. From next month on, you pay by the paw.",
    "Bestimmt hier die Miete. Ab nächsten Monat zahlst du pro Pfote.",
  ],
  "首领：血厚，慢慢磨。": ["Boss: lots of health. Take your time.", "Boss: viel Leben. Lass dir Zeit."],
  "先清掉它的跟班。": ["Beat the helpers first.", "Erst die Gehilfen."],
  涨房租: ["Rent Hike", "Mieterhöhung"],
  "身边的英雄更没力气、更怕疼，翻桶大盗来收租。": [
    "Heroes nearby do less damage and take more. Then Bin Bandits collect the rent.",
    "Helden in der Nähe machen weniger Schaden und nehmen mehr. Dann kassieren Tonnendiebe.",
  ],
  夹夹大王: ["King Claw", "König Kralle"],
  "从来没人夹到过它。现在轮到它来夹您。": [
    "Nobody ever got a prize out of him. Now he grabs you.",
    "Aus ihm hat noch nie jemand etwas geangelt. Jetzt angelt er dich.",
  ],
  "首领：站着不动也能打到您。": ["Boss: reaches you without moving.", "Boss: trifft auch von weitem."],
  就差一点点: ["Almost", "Fast gehabt"],
  "夹住一位英雄，再放出一串娃娃。": [
    "Grabs a hero, then throws prizes that nobody wanted.",
    "Schnappt sich einen Helden und wirft dann mit Preisen, die niemand wollte.",
  ],
  拆拆龙: ["Wreckosaur", "Abrissaurus"],
  "看见招牌就想拆，看见您家招牌更想拆。": [
    "Wants to tear down every sign. Yours most of all.",
    "Will jedes Schild abreißen. Deins am liebsten.",
  ],
  "首领：拆墙一把好手。": ["Boss: flattens what is in front of him.", "Boss: plättet alles, was vor ihm steht."],
  见啥拆啥: ["Tear Down", "Abriss"],
  "面前一条街全拆了，越挨打越来劲。": [
    "Flattens whatever stands before him. Hits only make him wilder.",
    "Plättet alles, was vor ihm steht. Treffer machen ihn nur wilder.",
  ],
  招财大冰柜: ["Cold Cash", "Glückstruhe"],

  // Whom the places of the main line are known for, and the towers’ offices.
  "红圈快满时，拉下卷帘门！": [
    "Shutters down just before the red circle is full!",
    "Rollladen runter, kurz bevor der rote Kreis voll ist!",
  ],
  画红圈: ["Red Circle", "Roter Kreis"],
  "在店铺脚下画红圈，圈满就炸，两回。": [
    "Draws a red circle under the shop. Twice it fills up, and twice it goes off.",
    "Malt einen roten Kreis unter den Laden. Zweimal wird er voll, und zweimal knallt es.",
  ],
  "站着不动也能打到您。": ["Reaches you without moving.", "Trifft dich auch von weitem."],
  "离它的正面远一点。": ["Flattens what is in front of him.", "Plättet alles, was vor ihm steht."],
  "站在路中间响个没完。英雄们都戴着耳塞。": [
    "Rings in the middle of the road. Your heroes wear earplugs.",
    "Klingelt mitten auf der Straße. Deine Helden tragen Ohrstöpsel.",
  ],
  "只有您能关掉它：瞄准它！": ["Only you can stop it: aim at it!", "Nur du stellst sie ab: Ziel auf sie!"],
  插队喵: ["Pushy Cat", "Drängelkatze"],
  "它说只问一句话，然后就排到了最前面。": [
    "Just a quick question, it says, and stands at the front.",
    "Nur eine kurze Frage, sagt sie, und steht ganz vorn.",
  ],
  试吃大王: ["King Crumbs", "König Krümel"],
  "别人试吃一口，它试吃一锅，还分给大家。": [
    "Others try a bite. He tries the pot, and shares.",
    "Andere probieren einen Happen. Er probiert den Topf und teilt.",
  ],
  "身边的敌人吃饱了打不倒。": ["Whoever he feeds won’t fall.", "Wen er füttert, der fällt nicht um."],
  末班车: ["Last Train", "Letzte Bahn"],
  "错过它，就得走路回家。不错过它，也得走路回家。": [
    "If you miss it, you walk home. If you don’t, you walk home, too.",
    "Wer sie verpasst, läuft heim. Wer nicht, der auch.",
  ],
  "跑得飞快。": ["Very fast.", "Sehr schnell."],
  黑灯大王: ["King Gloom", "König Düster"],
  "它把整条街的灯都关了，说这样有气氛。": [
    "Turned off every light on the street. He calls it a mood.",
    "Hat alle Lichter der Straße ausgemacht. Er nennt es Stimmung.",
  ],
  "先打黑灯贩卖机。": ["Hit the Gloomomats first.", "Erst die dunklen Automaten."],
  关门喵: ["Closing Cat", "Feierkatze"],
  "离打烊还有三小时，它已经在拉门了。": [
    "Three hours to go, and it’s already pulling the door shut.",
    "Noch drei Stunden, und sie zieht schon die Tür zu.",
  ],
  "盖子下面的敌人不怕疼。": ["Nobody under a lid feels a thing.", "Unter dem Deckel spürt niemand was."],
  超载龙: ["Cargosaur", "Frachtosaurus"],
  "限带一件行李。它带了一件，很大的一件。": [
    "One piece of luggage each. His is a big one.",
    "Ein Gepäckstück pro Kopf. Seins ist groß.",
  ],
  "每掉一截血，就掉一车行李。": [
    "Every few hits a load of luggage falls off.",
    "Nach ein paar Treffern fällt eine Ladung Gepäck runter.",
  ],
  野餐喵: ["Picnic Cat", "Picknickkatze"],
  "它带了格子布、靠垫和遮阳伞，就是没带吃的。": [
    "Brought a blanket, cushions and a parasol. No food.",
    "Hat Decke, Kissen und Sonnenschirm dabei. Nur kein Essen.",
  ],
  "篮子里的午饭，饿了再打。": [
    "Save the baskets until your crew is weak.",
    "Triff die Körbe erst, wenn deine Crew schwach ist.",
  ],
  双面大王: ["King Twice", "König Doppel"],
  "它照了照镜子，镜子也照了照它。": [
    "He looked into the mirror. The mirror looked back.",
    "Er sah in den Spiegel. Der Spiegel sah zurück.",
  ],
  "血到一半，就有两个它。": ["At half health there are two of him.", "Bei halbem Leben gibt es ihn zweimal."],
  码头龙: ["Dockosaur", "Hafenosaurus"],
  "船等它装货，它在等午饭。两边都等了三年。": [
    "The ship waits for him. He waits for lunch.",
    "Das Schiff wartet auf ihn. Er wartet aufs Mittagessen.",
  ],
  "潮水会帮您收拾小喽啰。": ["The tide takes the small ones.", "Die Flut nimmt die Kleinen mit."],

  喂饭鸽: ["Snack Dove", "Futtertaube"],
  "给街上每张嘴都喂一口，就是不喂您。": [
    "Feeds every mouth on the street except yours.",
    "Füttert jeden Schnabel der Straße, nur deinen nicht.",
  ],
  "先打它！喂饱的敌人打不倒。": [
    "Aim at it first. Whoever is fed won’t fall.",
    "Ziel zuerst auf sie. Wer satt ist, fällt nicht um.",
  ],
  喂一口: ["Second Helping", "Ein Happen"],
  "身边的敌人越吃越有劲。先打它！": [
    "Enemies nearby get stronger with every bite. Aim at it first!",
    "Füttert Gegner in der Nähe und macht sie immer stärker. Zuerst treffen!",
  ],
  盖子蟹: ["Lid Crab", "Deckelkrabbe"],
  "它的锅盖很大，谁都能躲进来。": [
    "Its lid is huge. There is room for everybody.",
    "Ihr Deckel ist riesig. Da passen alle drunter.",
  ],
  "盖子下面没人怕疼：先打它！": [
    "Nobody under the lid feels a thing. Aim at the crab first.",
    "Unterm Deckel spürt niemand was. Ziel zuerst auf die Krabbe.",
  ],
  盖住: ["Lid On", "Deckel drauf"],
  "身边的敌人几乎不怕疼。先掀盖子！": [
    "Enemies nearby hardly feel a thing. Lift the lid first!",
    "Gegner in der Nähe spüren kaum etwas. Erst den Deckel weg!",
  ],
  爆满行李车: ["Luggage Cart", "Kofferwagen"],
  "塞了三个假期的行李，拉链快撑不住了。": [
    "Packed for three vacations. The zipper is tired.",
    "Gepackt für drei Urlaube. Der Reißverschluss ist müde.",
  ],
  "倒下就炸：趁远先打！": ["Bursts when it falls. Hit it from afar.", "Platzt, wenn er fällt. Triff ihn früh."],
  超载: ["Overload", "Überladen"],
  "一倒下就炸。趁远先打！": ["Bursts when it falls. Hit it from afar!", "Platzt beim Umfallen. Triff ihn früh!"],
  镜子袋: ["Mirror Bag", "Spiegeltüte"],
  "它照见谁，谁就多一个。它最爱照自己。": [
    "Makes two of whoever it sees. It likes itself best.",
    "Wen sie spiegelt, den gibt es doppelt. Am liebsten sich selbst.",
  ],
  "越照越多：动作要快！": ["More and more of them. Be quick!", "Es werden immer mehr. Mach schnell!"],
  照镜子: ["Mirror", "Spiegel"],
  "越照越多。动作要快！": ["Makes copies of itself. Be quick!", "Verdoppelt sich. Mach schnell!"],
  黑灯贩卖机: ["Gloomomat", "Düstermat"],
  "灯坏了好几年，正好没人看见它。": [
    "Its light broke years ago. It likes it that way.",
    "Seine Lampe ist seit Jahren kaputt. So gefällt es ihm.",
  ],
  "英雄看不见它，您看得见：瞄准它！": [
    "Heroes can’t see it. You can: aim at it!",
    "Helden sehen ihn nicht. Du schon: Ziel auf ihn!",
  ],
  烟花蟹: ["Rocket Crab", "Böllerkrabbe"],
  "它说每天都是新年。": ["It says every day is New Year’s Eve.", "Sie sagt, jeder Tag ist Silvester."],
  "先打它，不然店门口就放烟花！": [
    "Aim at it first, or there are fireworks at your door.",
    "Ziel zuerst auf sie, sonst knallt es vor deiner Tür.",
  ],
  放烟花: ["Fireworks", "Feuerwerk"],
  "往店门口画圈，圈满就炸。": [
    "Draws a circle in front of the shop. When it’s full, it goes off.",
    "Malt einen Kreis vor den Laden. Ist er voll, knallt es.",
  ],
  野餐鸽: ["Picnic Dove", "Picknicktaube"],
  "篮子里是您的午饭。它不肯说是怎么来的。": [
    "Your lunch is in that basket. It won’t say why.",
    "In dem Korb ist dein Mittagessen. Warum, sagt sie nicht.",
  ],
  "伙伴们饿了再打它：人人有份！": [
    "Hit it when your crew is weak: everybody eats!",
    "Triff sie, wenn deine Crew schwach ist: Alle essen mit!",
  ],
  野餐篮: ["Picnic Basket", "Picknickkorb"],
  "篮子一掉，全队开饭。饿了就打它！": [
    "When the basket falls, your whole team eats. Save it until they are weak!",
    "Fällt der Korb, isst dein ganzes Team. Triff ihn erst, wenn es schwach ist!",
  ],
  排队: ["One Line", "Die Schlange"],
  "老街口讲规矩：今天全从左边来，明天全从右边来。": [
    "The Old Corner has manners: all from the left today, all from the right tomorrow.",
    "An der Altstadtecke herrscht Ordnung: heute alle von links, morgen alle von rechts.",
  ],
  "把最扛打的伙伴排到那一边。": [
    "Seat your toughest hero on that side.",
    "Setz deinen zähesten Helden auf diese Seite.",
  ],
  时刻表: ["Timetable", "Fahrplan"],
  "一班接一班，班班都满。": ["Train after train, and every one is full.", "Bahn auf Bahn, und jede ist voll."],
  "爆米花雨留到车门打开再放！": [
    "Save Popcorn Rain until the doors open!",
    "Popcornregen erst, wenn die Türen aufgehen!",
  ],

  祖传臭袜的办公室: ["Sock Office", "Sockenbüro"],
  "老祖第一个到，最后一个走。": [
    "The old sock comes first and leaves last.",
    "Die alte Socke kommt zuerst und geht zuletzt.",
  ],
  "它一开始就在：把火力留给它。": [
    "It is there from the start. Save your fire for it.",
    "Sie ist von Anfang an da. Spar dir Tricks für sie auf.",
  ],
  机房: ["Machine Room", "Automatenraum"],
  "这里不见客，只收硬币。": ["No visitors, only coins.", "Kein Besuch, nur Münzen."],
  "都站得远远的：带上打得远的伙伴。": [
    "They all stay far away. Bring heroes who reach them.",
    "Alle bleiben weit weg. Bring Helden mit, die sie erreichen.",
  ],
  仓库: ["Storeroom", "Lager"],
  "来的不多，可都装满了。": ["Only a few come, but all of them are full.", "Es kommen wenige, aber alle sind voll."],
  "个个血厚：一个一个来。": [
    "Lots of health each. Take them one by one.",
    "Jeder hat viel Leben. Einer nach dem anderen.",
  ],
  水果部: ["Fruit Office", "Obstbüro"],
  "门上写着：请勿拥抱。": ["On the door it says: please don’t hug.", "An der Tür steht: Bitte nicht umarmen."],
  "谁打它谁疼：让扛打的先上。": [
    "Whoever hits them gets hurt. Tough heroes first.",
    "Wer sie trifft, tut sich weh. Zähe Helden zuerst.",
  ],

  // Whole teams at the end of a block.
  抢摊位的老对头: ["Stall Snatchers", "Standklauer"],
  老街象棋队: ["Chess Champs", "Schachfreunde"],
  夜市灯光师协会: ["Lantern Club", "Lichterclub"],
  商场老板的亲戚们: ["Mall Family", "Kaufhaus-Clan"],
} satisfies Texts;
