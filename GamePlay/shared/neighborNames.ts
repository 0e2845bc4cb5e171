// Shops and guilds that the game brings along: the name that the server tells, how it reads in Chinese, and in German where
// that differs.
type Names = [name: string, chinese: string, german: string];
/**
 * Commas alone part the entries, so no name may contain one, and a comma after the last entry
 * would leave an empty piece that the pattern below can't match. Line breaks in the lists are free
 * only right after a comma, where they count as leading space of the next entry. The order of the
 * text is kept, which the order of `neighbors` rests on. It has to stand above both lists, since
 * they call it while the module loads.
 */
const read = (text: string): Names[] =>
  text.split(",").map((names) => {
    // The Chinese name is what parts an entry: all before it is the server's name, spaces
    // included, all after it the German one. "Hot Dog Henri 热狗亨利" gives "Hot Dog Henri", "热狗亨利"
    // and "". The Chinese part must therefore be unbroken characters of that range; a space or
    // sign within it would push the rest into the German name. An entry that doesn't fit, or has a
    // line break after its first word, makes exec return null, and unpacking that throws as soon
    // as the module is loaded.
    const [, name, chinese, german] = /^\s*(.+?) ([\u4e00-\u9fa5]+) ?(.*)$/.exec(names)!;
    // An entry without German yields an empty text there, not undefined, so this needs `||`; with
    // `??` the empty text would stay and the name would vanish in German. "Limbo Lena 钻杆莲娜" thus
    // keeps "Limbo Lena" for German, while "Mocha Momo 摩卡默默 Mokka Momo" gets "Mokka Momo".
    return [name!, chinese!, german || name!];
  });

/** The weakest first. */
export const neighbors = read(`
Tofu Tim 豆腐小田, Limbo Lena 钻杆莲娜, Mocha Momo 摩卡默默 Mokka Momo, Kiwi Karl 奇异果卡尔, Radio Rosa 收音机阿罗,
Pogo Pete 蹦蹦皮特 Pogo Peter, Nacho Nina 玉米片妮娜, Yeti Yara 雪人雅雅, Bagel Benny 贝果本尼,
Soda Sina 汽水小夏 Sprudel Sina, Taxi Toni 的士托尼, Hula Hugo 呼啦圈阿雨, Waffle Walt 华夫老沃 Waffel Walter,
Panda Pia 熊猫皮皮, Domino Dan 骨牌阿丹, Cookie Chloe 曲奇小柯 Keks Chloe, Lama Drama 羊驼有戏, Olive Otto 橄榄奥托,
Bongo Bibi 手鼓比比, Falafel Fred 豆丸阿福德, Sofa Pilot 沙发飞行员 Sofapilot, Gecko Gus 壁虎阿古 Gecko Gustl,
Zebra Zoe 斑马佐伊, Ketchup Kat 番茄酱阿凯 Ketchup Kati, Jukebox Jo 点唱机小乔, Mango Tango 芒果探戈,
Igloo Ida 冰屋艾达 Iglu Ida, Pesto Paul 青酱保罗, Rumba Rita 伦巴丽塔, Wonton Wim 云吞阿文,
Disco Tofu 迪斯科豆腐 Disko Tofu, Espresso Ed 浓缩阿德 Espresso Edi, Melody Mila 旋律米拉 Melodie Mila,
Captain Nap 午睡船长 Käpt’n Gähn, Udon Uma 乌冬小舞, Sesame Sam 芝麻山姆 Sesam Sam, Koala Kim 考拉阿金,
Turbo Snail 涡轮蜗牛 Turboschnecke, Banjo Ben 班卓阿本, Chili Cora 辣椒可可, Trombone Tara 长号塔拉 Tröten Tara,
Picnic Pablo 野餐帕布 Picknick Pablo, Noodle Ninja 面条忍者 Nudelninja, Honey Hanna 蜂蜜汉娜 Honig Hanna,
Lemon Leo 柠檬里奥 Limo Leo, Safari Sue 探险小苏 Safari Susi, Tuba Tom 大号汤姆, Veggie Vera 青菜薇拉,
Dodo Dance 渡渡跳舞 Dodo tanzt, Pixel Polly 像素波莉, Rocket Ron 火箭阿荣 Raketen Ron, Moon Baker 月亮面包师 Mondbäcker,
Bamboo Bo 竹子阿波 Bambus Bo, Confetti Coco 彩纸可可 Konfetti Coco, Agent Apple 苹果特工 Agent Apfel,
Flamingo Flo 火烈鸟小芙, Kazoo Ken 卡祖笛阿肯, Samba Sofie 桑巴苏菲, Zigzag Zac 之字扎克 Zickzack Zac,
Compass Cal 指南针卡尔 Kompass Kalle, Garlic Greta 大蒜格蕾 Knobi Greta, Tea Pirate 茶海盗 Teepirat,
Maki Mike 寿司卷麦克, Opera Olga 歌剧奥佳 Opern Olga, Yoga Yuki 瑜伽小雪, Robo Radish 机器萝卜 Robo Rettich,
Pancake Pam 煎饼阿潘 Puffer Pam, Hiphop Hippo 嘻哈河马, Tempo Tess 节拍苔丝, Lasagna Lou 千层面阿楼 Lasagne Lou,
Doctor Disco 迪斯科博士 Doktor Disko, Bubble Bob 泡泡鲍勃 Blubber Bob, Nugget Nils 鸡块尼尔,
Cactus Carla 仙人掌卡拉 Kaktus Carla, Jolly Jelly 快乐果冻 Wackelpudding, Sandal Sid 凉鞋席德 Sandalen Sid,
Papaya Penny 木瓜潘妮, Iguana Iggy 鬣蜥小伊 Leguan Lenny, Lantern Luca 灯笼卢卡 Laternen Luca,
Techno Tomato 电音番茄 Techno Tomate, Miss Marble 弹珠小姐 Miss Murmel, Walnut Wanda 核桃旺达 Walnuss Wanda,
Echo Emma 回声艾玛, Dim Sum Dora 点心朵拉, Puzzle Pino 拼图皮诺, Kimchi Kai 泡菜阿凯, Rain Pilot 雨天飞行员 Regenpilot,
Lolli Lola 棒棒糖萝拉, Orbit Oz 轨道阿奥, Salsa Sally 莎莎酱莎莉, Ping Pong Pia 乒乓皮娅, Baron Bagel 贝果男爵,
Gouda Gabi 奶酪佳比, Vanilla Vic 香草维克 Vanille Vic, Cloud Taxi 云朵的士 Wolkentaxi, Tempura Tia 天妇罗缇雅,
Minigolf Moe 迷你球阿莫, Puddle Pepita 水坑佩佩 Pfützen Pepita, Ukulele Uli 尤克里里乌力, Astro Ava 星星阿娃,
Hot Dog Henri 热狗亨利, Zen Zucchini 打坐西葫芦, Sushi Suki 寿司素琪, Fondue Finn 火锅芬恩, Polka Papaya 波点木瓜,
Boogie Bagel 摇摆贝果, Caramel Cam 焦糖阿康 Karamell Cam, Judo Julia 柔道朱莉, Nougat Nora 牛轧糖诺拉,
Snack Sheriff 零食警长, Rodeo Rob 牛仔罗布, Lychee Lila 荔枝莉拉 Litschi Lila, Karaoke Kiwi 麦霸奇异果,
Tornado Ted 龙卷风泰德, Mister Mochi 麻薯先生, Windmill Willa 风车薇拉 Windrad Willa, Bicycle Bao 骑车的包子 Radler Bao,
Pudding Pat 布丁阿派, Donut Dave 甜甜圈戴夫, Indigo Ines 靛蓝伊内, Sudoku Sven 数独斯文, Paprika Pepe 红椒佩佩,
Comet Clara 彗星克拉 Komet Clara, Yogurt Yann 酸奶阿扬 Joghurt Jan, Boba Bella 波霸贝拉, Major Mango 芒果少校,
Tango Taco 探戈卷饼, Ravioli Ralf 方饺拉夫, Hummus Holly 豆泥荷莉, Otter Ole 水獭奥莱, Jazz Jasper 爵士贾斯,
Spaghetti Sia 意面希雅, Gong Gustav 铜锣古斯, Elastic Ella 橡皮筋艾拉 Gummi Ella, Kebab Kira 烤串琪拉,
Umbrella Uwe 雨伞乌威 Schirm Uwe, Quiche Quinn 咸派阿坤, Marathon Mia 马拉松米娅, Dumpling Dee 饺子阿迪 Knödel Knut,
Astro Otter 太空水獭, Truffle Theo 松露西奥 Trüffel Theo, Lotto Lotte 彩票洛特, Camper Carlo 露营卡洛,
Popcorn Piet 爆米花彼得, Ninja Nelly 忍者内莉, Risotto Rosi 烩饭萝西, Sock Pirate 袜子海盗 Sockenpirat,
Video Vince 录像文斯, Mambo Mango 曼波芒果, Burger Bert 汉堡伯特, Zeppelin Zora 飞艇佐拉, Curry Curtis 咖喱柯蒂,
Siesta Sara 午休莎拉, Harmonica Ari 口琴阿里 Harmonika Ari, Saxophone Sol 萨克斯阿索 Saxofon Sol,
Doc Dumpling 饺子大夫 Doktor Knödel, Lavender Liz 薰衣草丽兹 Lavendel Liz, Tuktuk Tilda 突突车蒂达,
Guacamole Gil 牛油果酱吉尔, Porridge Pip 白粥皮普, Xylo Xenia 木琴仙妮, Koala Comet 考拉彗星 Koala Komet,
Retro Ronja 复古蓉雅, Signor Sorbet 雪葩先生, Avocado Anna 牛油果安娜, Wok Wilma 炒锅薇玛,
Hello Hugo 你好雨果 Hallo Hugo, Techno Toast 电音吐司, Baguette Bea 长棍贝亚, Cosmo Chili 宇宙辣椒,
Milkshake Mo 奶昔阿莫, Drum Dragon 打鼓的龙 Trommeldrache, Origami Ona 折纸欧娜, Tricycle Tamo 三轮塔莫 Dreirad Tamo,
Macaron Max 马卡龙麦斯, Sir Snoozalot 瞌睡爵士 Sir Schnarch, Pirate Pepper 胡椒海盗 Pirat Pfeffer,
Lucky Lemon 幸运柠檬 Glückszitrone, Roller Ruby 滚轮露比, Nebula Nick 星云尼克 Nebel Nick, Flip Flop Fay 人字拖小菲,
Yoyo Yosef 悠悠球阿优 Jojo Josef, Tiramisu Tina 提拉米苏蒂娜, Bonbon Bruno 糖豆布鲁诺, Sauna Salma 桑拿莎玛,
Galaxy Gigi 银河琪琪 Galaxie Gigi, Kung Fu Kiwi 功夫奇异果, Mustard Marta 芥末玛塔 Senf Marta, Velo Viola 单车薇奥,
Pretzel Paolo 椒盐卷保罗 Brezel Paolo, Cha Cha Chili 恰恰辣椒, Juggler Jim 抛球吉姆 Jongleur Jim,
Pinball Pedro 弹球佩德罗 Flipper Pedro, Dragon Duck 龙鸭 Drachenente, Oregano Oli 牛至奥利,
Trampoline Al 蹦床阿尔 Trampolin Al, Hazelnut Hedi 榛子海蒂 Haselnuss Hedi, Zoom Zarah 嗖嗖扎拉 Zisch Zarah,
Pumpkin Pola 南瓜波拉 Kürbis Pola, Waltz Walrus 华尔兹海象 Walzer Walross, Saturn Stan 土星斯坦,
Croissant Cy 牛角包阿赛, Ramen Rafa 拉面拉法, Bumper Bella 碰碰车贝拉 Rempel Bella, Lunar Lasse 月球拉瑟 Mond Lasse,
Gnocchi Gina 面疙瘩吉娜, Fax Felix 传真菲力, Madame Mango 芒果夫人, Tapioca Till 西米提尔 Tapioka Till,
Space Sponge 太空海绵 Schwamm im All, Nutmeg Nuri 豆蔻努里 Muskat Nuri, Crayon Carmen 蜡笔卡门 Kreide Carmen,
Penguin Paula 企鹅葆拉 Pinguin Paula, Jingle Jaro 叮当雅罗 Klingel Jaro, Cinema Celia 电影西莉 Kino Celia,
Burrito Bill 卷饼比尔, Twister Tove 旋风托薇 Wirbel Tove, Ice Cube Ilja 冰块伊里 Eiswürfel Ilja,
Kayak Kaya 皮划艇卡雅 Kajak Kaya, Dr Doodle 涂鸦博士 Doktor Kritzel, Acrobat Abe 杂技阿贝 Akrobat Abe,
Mozzarella Mo 马苏里拉阿莫, Salad Samurai 沙拉武士 Salatsamurai, Rhubarb Rio 大黄里约 Rhabarber Rio,
Crispy Cosma 脆脆科玛 Knusper Cosma, Lava Lamp Lea 熔岩灯莉亚 Lavalampen Lea, Yodel Yolanda 山歌约兰 Jodel Jolanda,
Falcon Fritz 猎鹰弗里茨 Falken Fritz, Couscous Cleo 小米克丽, Hopscotch Han 跳房子阿韩 Hüpfburg Han,
Puppet Percy 木偶珀西 Kasper Percy, Thunder Tofu 雷霆豆腐 Donnertofu, Ola Granola 你好麦片 Müsli Olé,
Magnet Malte 磁铁马特, Sundae Selma 圣代赛玛 Sahne Selma, Gazpacho Gus 冷汤阿古, Bravo Bianca 好样的碧安,
Neon Noodle 霓虹面条 Neonnudel, Wizard Wasabi 芥末巫师 Zauberwasabi, Kiosk Karla 小卖部卡拉,
Turnip Titan 芜菁巨人 Rübentitan, Elk Express 麋鹿快递 Elch Express, Vulcan Vanja 火山万雅 Vulkan Vanja,
Rocket Salad 火箭沙拉 Raketenrucola, Pasta Pirate 意面海盗 Pastapirat, Cricket Chip 蟋蟀薯片 Grillenchips,
Matcha Mats 抹茶马茨, Detective Dip 蘸酱侦探 Detektiv Dip, Orca Orlando 虎鲸奥兰多, Bass Banana 低音香蕉 Bassbanane,
Zappy Zita 电电齐塔 Blitz Zita, Laser Llama 激光羊驼 Laserlama, Jalapeno Jo 青椒小乔,
Count Coconut 椰子伯爵 Graf Kokosnuss, Captain Hiccup 打嗝船长 Käpt’n Hicks, Tremolo Tea 颤音茶 Tremolotee,
Giga Gecko 巨型壁虎, Pepper Pilot 胡椒飞行员 Pfefferpilot, Meteor Mina 流星米娜,
Soup Submarine 汤里的潜艇 Suppentaucher, Super Socks 超级袜子 Supersocken, Robo Rosi 机器萝西,
Panda Pro 专业熊猫 Profipanda, Admiral Apple 苹果上将 Admiral Apfel, Cosmic Cookie 宇宙曲奇 Weltraumkeks,
Lady Lightning 闪电女士 Lady Blitz, Ultra Udon 超级乌冬, Ninja Nap 忍者午睡中 Ninja döst,
Volcano Vito 火山维托 Vulkan Vito, Yeti Spaghetti 雪人意面, Titan Toast 巨人吐司, Mega Melon 巨无霸甜瓜 Megamelone,
Storm Sardine 风暴沙丁鱼 Sturmsardine, General Gouda 奶酪将军, Disco Dino 迪斯科恐龙 Disko Dino,
Iron Iguana 钢铁鬣蜥 Eisenleguan, Comet Carrot 彗星胡萝卜 Kometenmöhre, Alpha Alpaca 头号羊驼 Alpha Alpaka,
Hyper Hippo 停不下的河马, Queen Quiche 咸派女王 Königin Quiche, Sonic Soup 音速汤 Schallsuppe,
Astro Ant 太空蚂蚁 Astro Ameise, Duke of Donut 甜甜圈公爵 Herzog Donut, Magma Mango 岩浆芒果, Kraken Karl 海怪卡尔,
Rex Radish 萝卜大王 Radieschen Rex, Turbo Turtle 涡轮乌龟 Turbokröte, Prof Popcorn 爆米花教授,
Wonder Wok 神奇炒锅 Wunderwok, Galactic Goat 银河山羊 Sternenziege, Baron Boom 轰隆男爵 Baron Bumm,
Legend Lemon 传奇柠檬 Legende Limo, Lord Lasagna 千层面勋爵 Lord Lasagne, Mystic Mochi 神秘麻薯 Rätselmochi,
Nova Noodle 超新星面条 Novanudel, Phoenix Pie 凤凰派 Phönixkuchen, Zero Gravity 零重力 Schwerelos,
Big Bang Bao 大爆炸包子 Urknall Bao, Captain Comet 彗星船长 Käpt’n Komet, Emperor Egg 蛋皇帝 Kaiser Ei`);
/**
 * Written by the same rules as the shops. The closing backtick has to follow the last name
 * directly, here as above: a line break before it would belong to the last entry, which then no
 * longer matches. This list isn't exported; other modules meet these names only through
 * `neighborNames` and `isCalled`.
 */
const guilds = read(`
Late Lunch 迟到的午饭 Spätstück, Second Breakfast 第二顿早饭 Zweitfrühstück, Crab Rave 螃蟹派对 Krabbenparty,
Midnight Snack 夜宵时间 Nachtimbiss, The Leftovers 剩菜同盟 Die Resteesser, Burnt Toast 烤糊的吐司 Toast mit Ruß,
Soup Opera 一锅连续剧 Suppenoper, Spicy Regrets 辣到后悔 Scharf bereut, Noodle Nation 面条国 Nudelnation,
Wok This Way 跟着锅铲走 Wok and Roll, Bean There 豆豆到此一游 Volle Bohne, Lost Luggage 丢了的行李 Koffer weg,
Just Desserts 只吃甜点 Nur Nachtisch, Thyme Out 香草休息站 Thymiantee, Extra Cheese 多加芝士 Extra Käse,
Rolling Scones 滚动司康 Die Rollmöpse`);

/**
 * Shops and guilds share one space of names, because the maps below are keyed by the server's name
 * alone. A name must therefore occur once in both lists together; of two equal ones the later
 * entry would replace the earlier, so a guild would take the place of a shop. Both languages and
 * the search are derived from here, which means that a new entry in either list needs no further
 * change.
 */
const all = [...neighbors, ...guilds];
/** By language, then by the name that the server tells. */
export const neighborNames: { readonly [language: string]: ReadonlyMap<string, string> } = {
  Chinese: new Map(all.map(([name, chinese]) => [name, chinese])),
  German: new Map(all.map(([name, , german]) => [name, german])),
};
/**
 * All three names of an entry in one lower-case text, so that a single `includes` searches every
 * language: "mokka" finds Mocha Momo in "mocha momo\n摩卡默默\nmokka momo". The line break keeps a
 * search from matching across the end of one name and the start of the next. The key stays as the
 * server writes it, capitals included, so look it up with that name and not with a translated one.
 * Names that aren't in the lists, such as those of players, are searched as they are, and an empty
 * text matches every name.
 */
const spoken = new Map(all.map((names) => [names[0], names.join("\n").toLowerCase()]));
/** Whether a name contains a text, in whatever language somebody reads it. */
export const isCalled = (name: string, text: string): boolean =>
  (spoken.get(name) ?? name.toLowerCase()).includes(text.toLowerCase());
