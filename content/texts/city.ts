import type { Texts } from "#content/texts";

/** The city: streets whose houses are what they sell. */
export default {
  小城: ["City", "Stadt"],
  "房子也要吃饱，才长得高": [
    "Houses need a good meal to grow tall.",
    "Auch Häuser brauchen was im Bauch, um zu wachsen.",
  ],
  一键派人: ["Send the crew", "Crew schicken"],
  砖头: ["Bricks", "Ziegel"],
  "盖楼用的。刚出炉，闻着像面包，千万别咬。": [
    "For building. Fresh from the oven. They smell like bread. Don’t.",
    "Zum Bauen. Frisch aus dem Ofen. Riecht nach Brot. Nicht reinbeißen.",
  ],
  "在小城里盖{0}下": ["Build {0} times in the city", "Bau {0}-mal in der Stadt"],
  派遣: ["Crew", "Crew"],
  小时: [" h ", " h "],
  分: [" min ", " min "],
  秒: [" s", " s"],
  粉丝榜: ["Fans", "Fans"],
  RANK_FANS: ["{0}粉丝", "{0} fans", "{0} Fans"],

  // Streets, and what there is to say of them
  小吃街: ["Nibble Street", "Imbissgasse"],
  "面条住楼上，包子一直往上搬。": [
    "Noodles live upstairs. The buns keep moving up.",
    "Oben wohnen Nudeln. Die Brötchen ziehen ständig höher.",
  ],
  野餐巷: ["Picnic Lane", "Picknickweg"],
  "冰棍吃完，棍子都留着盖房子。": [
    "Nobody throws a stick away here. It might be a house.",
    "Hier wirft niemand Eisstiele weg. Das werden Häuser.",
  ],
  汉堡街: ["Burger Street", "Burgerstraße"],
  "每一层都有人偷偷咬过一口。": [
    "Somebody has taken a bite of every floor.",
    "In jedes Stockwerk hat schon jemand gebissen.",
  ],
  早餐街: ["Breakfast Row", "Frühstücksweg"],
  "天还没亮，鸡蛋就在窗口排队。": [
    "Before dawn the eggs line up at the windows.",
    "Vor Sonnenaufgang stehen die Eier am Fenster an.",
  ],
  甜品大道: ["Cake Avenue", "Kuchenallee"],
  "这里的房子不怕地震，怕夏天。": [
    "These houses fear no earthquake. They fear July.",
    "Diese Häuser fürchten kein Beben. Nur den Juli.",
  ],

  // Houses
  面碗楼: ["Noodles", "Nudelhaus"],
  蒸笼塔: ["Bun Tower", "Dampfturm"],
  奶茶熊: ["Tea Bear", "Teebär"],
  爆米花楼: ["Pop House", "Popcornhaus"],
  冰棍公寓: ["Ice Lofts", "Eisblock"],
  饭团屋: ["Rice Hut", "Reishütte"],
  汉堡塔: ["Burger Tower", "Burgerturm"],
  薯条楼: ["Fries", "Pommeshaus"],
  热狗大厦: ["Hot Dog Hall", "Hotdoghaus"],
  松饼塔: ["Pancakes", "Pfannkuchen"],
  吐司楼: ["Toast House", "Toasthaus"],
  鸡蛋公寓: ["Egg Lofts", "Eierkarton"],
  咖啡塔: ["Coffee Tower", "Kaffeeturm"],
  蛋糕宫: ["Cake Palace", "Tortenschloss"],
  甜甜圈塔: ["Donut Tower", "Donutturm"],
  冰淇淋塔: ["Ice Tower", "Eisturm"],
  布丁楼: ["Pudding House", "Puddinghaus"],

  // The map
  "粉丝{0}级": ["Fans Lv.{0}", "Fans Lv.{0}"],
  升级中: ["Builders are at work", "Hier wird gebaut"],
  加速解锁中: ["Two seconds faster!", "Zwei Sekunden schneller!"],
  派遣成功: ["Everybody has a job now", "Jetzt haben alle was zu tun"],
  事件未解锁: ["Not yet. The street must grow first.", "Noch nicht. Erst muss die Straße wachsen."],
  事件已完成: ["Done for today", "Für heute erledigt"],
  SHEET_10: ["还没好，等一会儿再来", "Not ready yet. Come back later.", "Noch nicht fertig. Komm später wieder."],
  TALK_201: [
    "这些房子会长高。<color=#D9342B>点一条街</color>，进去看看！",
    "These houses grow. <color=#D9342B>Tap a street</color> and look inside!",
    "Diese Häuser wachsen. <color=#D9342B>Tipp auf eine Straße</color> und sieh rein!",
  ],
  TALK_206: [
    "这里可以开一条新街！<color=#D9342B>点一下工地。</color>",
    "There’s room for a new street! <color=#D9342B>Tap the site.</color>",
    "Hier ist Platz für eine neue Straße! <color=#D9342B>Tipp auf die Baustelle.</color>",
  ],
  TALK_207: [
    "<color=#D9342B>多点几下</color>，就少等几秒。拆拆龙爱听响。",
    "<color=#D9342B>Each tap</color> saves two seconds. Wreckosaur likes the noise.",
    "<color=#D9342B>Jedes Tippen</color> spart zwei Sekunden. Abrissaurus mag den Lärm.",
  ],

  // A street and its houses
  CITY_LEVEL: ["{0}级", "Lv.{0}", "Lv.{0}"],
  盖楼: ["Build", "Bauen"],
  "加一层！": ["New floor!", "Neuer Stock!"],
  "要街道{0}级": ["Street Lv.{0}", "Straße Lv.{0}"],
  等级已达上限: ["The street must grow first", "Erst muss die Straße wachsen"],
  ITEM_NONE: ["{0}不够", "You need more: {0}", "Dir fehlt: {0}"],
  这条街满级了: ["This street is complete", "Diese Straße ist fertig"],
  "房子一共{0}级就能升级": ["Its houses need {0} levels together", "Die Häuser brauchen zusammen {0} Level"],
  "{0}/天": ["{0}/day", "{0}/Tag"],
  "{0}后存满": ["Full in {0}", "Voll in {0}"],
  CITY_STORE: ["最多存{0}，已经存了{1}", "Holds {0}. So far: {1}", "Fasst {0}. Bisher: {1}"],
  TALK_202: [
    "<color=#D9342B>点房子</color>就能盖。条满了再点，多一层！",
    "<color=#D9342B>Tap a house</color> to build. Bar full? One more tap adds a floor!",
    "<color=#D9342B>Tipp aufs Haus</color>, und es wird gebaut. Ist der Balken voll, kommt ein Stockwerk!",
  ],
  TALK_203: [
    "这里缺人手。<color=#D9342B>点加号</color>，派一位英雄来。",
    "They need a hand here. <color=#D9342B>Tap the plus</color> and send a hero.",
    "Hier fehlt jemand. <color=#D9342B>Tipp aufs Plus</color> und schick einen Helden.",
  ],
  TALK_204: [
    "房子都盖好了！<color=#D9342B>点“升级”</color>，让整条街长大。",
    "All houses are done! <color=#D9342B>Tap “Level up”</color> and the street grows.",
    "Alle Häuser stehen! <color=#D9342B>Tipp auf „Leveln“</color>, und die Straße wächst.",
  ],

  // Its next level
  当前已满级: ["Top level", "Top-Level"],
  每次: ["Every", "Alle"],
  粉丝: ["Fans", "Fans"],
  每栋楼层: ["Floors per house", "Stockwerke je Haus"],
  帮忙的伙计: ["Helpers", "Plätze für Helfer"],
  SHEET_1: ["这条街还没开", "This street is still closed", "Diese Straße ist noch zu"],
  SHEET_2: ["先通关主线第{0}关", "Win stage {0} first", "Gewinne erst Runde {0}"],
  SHEET_3: ["{0}要先到{1}级", "{0} must be level {1} first", "Erst braucht {0} Level {1}"],
  SHEET_4: ["粉丝要先到{0}级", "Reach fan level {0} first", "Erst brauchst du Fan-Level {0}"],
  SHEET_6: ["材料还不够", "You don’t have enough for it yet", "Dafür fehlt noch Material"],

  // Who helps
  SHEET_12: ["谁来帮忙？", "Who helps?", "Wer hilft?"],
  SHEET_13: [
    "箭头标的阵营，帮得更多。",
    "The group with the arrow helps more.",
    "Die Gruppe mit dem Pfeil hilft mehr.",
  ],
  空闲: ["Free", "Frei"],
  CITY_START: ["开工", "Start", "Los"],
  "换个地方干活？": ["A new job?", "Neue Stelle?"],
  "已经在{0}干活了，换过来那边就空了。": [
    "Works in {0} now. That place will be empty.",
    "Arbeitet gerade hier: {0}. Dort wird dann ein Platz leer.",
  ],

  // Still closed
  "主线通关{0}关可解锁": ["Opens when stage {0} is won", "Öffnet nach Runde {0}"],
  "{0}达到{1}级可解锁": ["Opens with {0} at level {1}", "Öffnet, wenn {0} Level {1} hat"],
  "粉丝达到{0}级可解锁": ["Opens at fan level {0}", "Öffnet mit Fan-Level {0}"],
  这里会产出: ["It will make", "Hier entsteht"],

  // What happens in the streets
  "谁丢了一袋砖？": ["Who lost these bricks?", "Wem gehören die Ziegel?"],
  "没人来认领，那就是咱们的。": ["Nobody asked for them. They’re ours.", "Niemand fragt danach. Dann sind es unsere."],
  猫占了工地: ["A cat on the site", "Katze auf der Baustelle"],
  "它说睡醒就走。": ["It will leave after its nap.", "Sie geht nach dem Nickerchen."],
  箱子不肯开: ["A stubborn box", "Eine sture Kiste"],
  "它只认准时的人。": ["It only opens for good timing.", "Sie geht nur auf, wenn du pünktlich bist."],
  河里漂来一根木头: ["A log came by river", "Ein Stamm schwamm an"],
  "它自己爬上了岸。": ["It climbed out by itself.", "Er ist selbst an Land geklettert."],
  蚂蚁搬家: ["The ants are moving", "Die Ameisen ziehen um"],
  "东西不多，就是走得慢。": ["They don’t own much. They walk slowly.", "Sie haben nicht viel. Sie gehen nur langsam."],
  野餐篮锁住了: ["The picnic box is locked", "Der Picknickkorb ist zu"],
  "里面有人在偷吃。": ["Somebody is eating in there.", "Da drin isst jemand."],
  番茄酱送错了: ["The ketchup got lost", "Der Ketchup kam falsch an"],
  "箱子底下还压着一点别的。": ["There’s something else under it.", "Darunter liegt noch etwas."],
  队伍排到了街角: ["A line around the corner", "Schlange bis zur Ecke"],
  "第一位说他在等第二位。": ["The first one is waiting for the second.", "Der Erste wartet auf den Zweiten."],
  公鸡睡过头了: ["The rooster overslept", "Der Hahn hat verschlafen"],
  "全街都在等它叫。": ["The whole street waits for its call.", "Die ganze Straße wartet auf ihn."],
  烤箱叮了一声: ["The oven went ding", "Der Ofen macht Ping"],
  "早一秒没熟，晚一秒糊了。": ["Too early: raw. Too late: smoke.", "Zu früh: roh. Zu spät: Rauch."],
  天上掉樱桃: ["It rains cherries", "Es regnet Kirschen"],
  "糖霜还没干，接好了。": ["The icing is still wet. Catch!", "Der Guss ist noch feucht. Fang!"],
  糖罐在发脾气: ["The sugar jar is angry", "Die Zuckerdose schmollt"],
  "摇得准，它就笑了。": ["Shake it just right and it laughs.", "Schüttel sie genau richtig, dann lacht sie."],

  // Levels of fans
  POP_1: [
    "路过的人会<color=#2E8B2B>停下来看看</color>",
    "People <color=#2E8B2B>stop and look</color>",
    "Leute <color=#2E8B2B>bleiben stehen</color>",
  ],
  POP_2: [
    "街坊开始<color=#2E8B2B>互相介绍</color>",
    "Neighbors <color=#2E8B2B>spread the word</color>",
    "Die Nachbarn <color=#2E8B2B>erzählen davon</color>",
  ],
  POP_3: [
    "再涨一级，<color=#2E8B2B>早餐街</color>就来了",
    "Next level: <color=#2E8B2B>Breakfast Row</color>",
    "Nächstes Level: <color=#2E8B2B>Frühstücksweg</color>",
  ],
  POP_4: [
    "有人<color=#2E8B2B>专程坐车来</color>",
    "Some <color=#2E8B2B>take the bus to get here</color>",
    "Manche <color=#2E8B2B>kommen extra mit dem Bus</color>",
  ],
  POP_5: [
    "门口<color=#2E8B2B>排起了队</color>",
    "There’s <color=#2E8B2B>a line at the door</color>",
    "Vor der Tür <color=#2E8B2B>steht eine Schlange</color>",
  ],
  POP_6: [
    "房子收到了<color=#2E8B2B>第一封信</color>",
    "A house got <color=#2E8B2B>its first letter</color>",
    "Ein Haus bekam <color=#2E8B2B>den ersten Brief</color>",
  ],
  POP_7: [
    "有人<color=#2E8B2B>画了海报</color>",
    "Somebody <color=#2E8B2B>painted a poster</color>",
    "Jemand hat <color=#2E8B2B>ein Plakat gemalt</color>",
  ],
  POP_8: [
    "奶茶熊有了<color=#2E8B2B>自己的歌</color>",
    "Tea Bear has <color=#2E8B2B>its own song</color>",
    "Teebär hat <color=#2E8B2B>ein eigenes Lied</color>",
  ],
  POP_9: [
    "电视台<color=#2E8B2B>来过三次</color>",
    "TV came by <color=#2E8B2B>three times</color>",
    "Das Fernsehen war <color=#2E8B2B>dreimal da</color>",
  ],
  POP_10: [
    "路牌上<color=#2E8B2B>写了咱们的名字</color>",
    "We’re <color=#2E8B2B>on the road signs</color>",
    "Wir stehen <color=#2E8B2B>auf den Schildern</color>",
  ],
  POP_11: [
    "鸽子<color=#2E8B2B>开始收签名</color>",
    "The pigeon <color=#2E8B2B>collects autographs</color>",
    "Die Taube <color=#2E8B2B>sammelt Autogramme</color>",
  ],
  POP_12: [
    "全世界都<color=#2E8B2B>认得这条街</color>",
    "The whole world <color=#2E8B2B>knows this street</color>",
    "Die ganze Welt <color=#2E8B2B>kennt diese Straße</color>",
  ],

  // Achievements
  "一共盖{0}下": ["Build {0} times", "Bau {0}-mal"],
  "小城里一共加盖{0}层": ["Add {0} floors", "Bau {0} Stockwerke"],
  "一栋房子盖到{0}层": ["One house: {0} floors", "Ein Haus: {0} Etagen"],
  "街道一共升级{0}次": ["Street levels: +{0}", "Straßen: +{0} Level"],
  "收{0}次小城的货": ["Claim {0} times", "Hol {0}-mal etwas ab"],
  "处理{0}件街上的事": ["Street events: {0}", "Vorfälle: {0}"],
  "粉丝升到{0}级": ["Fan level {0}", "Fan-Level {0}"],
  "同时有{0}位英雄在小城干活": ["{0} heroes at work", "{0} Helden im Dienst"],
  点石成楼: ["Stone by stone", "Stein auf Stein"],
  又高一层: ["One more floor", "Noch ein Stock"],
  恐高的别看: ["Don’t look down", "Nicht runterschauen"],
  街比人红: ["Famous streets", "Berühmte Straßen"],
  颗粒归仓: ["Everything counts", "Alles eingesammelt"],
  街上的事都归我管: ["Somebody has to", "Einer muss ja"],
  人见人爱: ["Everybody’s darling", "Überall beliebt"],
  全员上街: ["All hands out", "Alle auf die Straße"],
  小城成就: ["City feats", "Erfolge der Stadt"],

  // On the stage
  粉丝更多了: ["More fans!", "Mehr Fans!"],
  全世界都是粉丝: ["The whole world!", "Die ganze Welt!"],
  "粉丝还不够，快去盖楼": ["Not enough fans yet. Build!", "Noch zu wenig Fans. Bau was!"],
  "灯照到绿色时，停下来": ["Stop the light on the green", "Stopp das Licht auf dem Grün"],
  "灯照到绿色时停下来，先练练手": [
    "Stop the light on the green. Just practice!",
    "Stopp das Licht auf dem Grün. Nur zur Übung!",
  ],
  "手真准！过了第{0}关，箱子就归您": [
    "Good eye! Win stage {0}, and it’s yours.",
    "Gutes Auge! Gewinne Runde {0}, dann ist sie deine.",
  ],
  "手真准！{0}到{1}级，箱子就归您": [
    "Good eye! It’s yours at level {1}: {0}.",
    "Gutes Auge! Ab Level {1} ist sie deine: {0}.",
  ],
  "手真准！粉丝到{0}级，箱子就归您": [
    "Good eye! At fan level {0} it’s yours.",
    "Gutes Auge! Mit Fan-Level {0} ist sie deine.",
  ],
  开始: ["Start", "Los"],
  "停！": ["Stop!", "Stopp!"],
} satisfies Texts;
