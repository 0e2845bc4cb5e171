// Shops and guilds that the game brings along, by names in Latin letters; whoever reads Chinese knows them by the others.
const pairs = (text: string): [name: string, inChinese: string][] =>
  text.split(",").map((pair) => {
    // The greedy first group runs up to the last space, so a Latin name may have several words
    // while the Chinese one must be a single word: "Dim Sum Dora 点心朵拉" gives "Dim Sum Dora" and
    // "点心朵拉". The leading \s* eats the blank or line break that follows the comma before. Nothing
    // eats one at the end, so the last pair has to stand right before the closing backtick. A
    // comma after the last pair, or an entry of one word, makes exec return null; the "!" checks
    // nothing at run time, and the destructuring then throws while the module loads.
    const [, name, said] = /^\s*(.+) (\S+)$/.exec(pair)!;
    // Both groups take part in every match, so neither value can be undefined here; the marks only
    // tell the type checker so. The Latin name has to come first, because the Map at the end of
    // the file takes the first of each pair as its key and the second as its value: ["Tofu Tim",
    // "豆腐小田"] is found under "Tofu Tim". split and map keep the order of the text, which is what
    // makes the order of the exported list hold: Tofu Tim has index 0 and Emperor Egg is the last.
    // Moving an entry in the text moves its rank.
    return [name!, said!];
  });

/** The weakest first. */
export const neighbors = pairs(`
Tofu Tim 豆腐小田, Limbo Lena 钻杆莲娜, Mocha Momo 摩卡默默, Kiwi Karl 奇异果卡尔, Radio Rosa 收音机阿罗, Pogo Pete 蹦蹦皮特,
Nacho Nina 玉米片妮娜, Yeti Yara 雪人雅雅, Bagel Benny 贝果本尼, Soda Sina 汽水小夏, Taxi Toni 的士托尼, Hula Hugo 呼啦圈阿雨,
Waffle Walt 华夫老沃, Panda Pia 熊猫皮皮, Domino Dan 骨牌阿丹, Cookie Chloe 曲奇小柯, Lama Drama 羊驼有戏, Olive Otto 橄榄奥托,
Bongo Bibi 手鼓比比, Falafel Fred 豆丸阿福德, Sofa Pilot 沙发飞行员, Gecko Gus 壁虎阿古, Zebra Zoe 斑马佐伊,
Ketchup Kat 番茄酱阿凯, Jukebox Jo 点唱机小乔, Mango Tango 芒果探戈, Igloo Ida 冰屋艾达, Pesto Paul 青酱保罗,
Rumba Rita 伦巴丽塔, Wonton Wim 云吞阿文, Disco Tofu 迪斯科豆腐, Espresso Ed 浓缩阿德, Melody Mila 旋律米拉,
Captain Nap 午睡船长, Udon Uma 乌冬小舞, Sesame Sam 芝麻山姆, Koala Kim 考拉阿金, Turbo Snail 涡轮蜗牛, Banjo Ben 班卓阿本,
Chili Cora 辣椒可可, Trombone Tara 长号塔拉, Picnic Pablo 野餐帕布, Noodle Ninja 面条忍者, Honey Hanna 蜂蜜汉娜,
Lemon Leo 柠檬里奥, Safari Sue 探险小苏, Tuba Tom 大号汤姆, Veggie Vera 青菜薇拉, Dodo Dance 渡渡跳舞, Pixel Polly 像素波莉,
Rocket Ron 火箭阿荣, Moon Baker 月亮面包师, Bamboo Bo 竹子阿波, Confetti Coco 彩纸可可, Agent Apple 苹果特工,
Flamingo Flo 火烈鸟小芙, Kazoo Ken 卡祖笛阿肯, Samba Sofie 桑巴苏菲, Zigzag Zac 之字扎克, Compass Cal 指南针卡尔,
Garlic Greta 大蒜格蕾, Tea Pirate 茶海盗, Maki Mike 寿司卷麦克, Opera Olga 歌剧奥佳, Yoga Yuki 瑜伽小雪, Robo Radish 机器萝卜,
Pancake Pam 煎饼阿潘, Hiphop Hippo 嘻哈河马, Tempo Tess 节拍苔丝, Lasagna Lou 千层面阿楼, Doctor Disco 迪斯科博士,
Bubble Bob 泡泡鲍勃, Nugget Nils 鸡块尼尔, Cactus Carla 仙人掌卡拉, Jolly Jelly 快乐果冻, Sandal Sid 凉鞋席德,
Papaya Penny 木瓜潘妮, Iguana Iggy 鬣蜥小伊, Lantern Luca 灯笼卢卡, Techno Tomato 电音番茄, Miss Marble 弹珠小姐,
Walnut Wanda 核桃旺达, Echo Emma 回声艾玛, Dim Sum Dora 点心朵拉, Puzzle Pino 拼图皮诺, Kimchi Kai 泡菜阿凯, Rain Pilot 雨天飞行员,
Lolli Lola 棒棒糖萝拉, Orbit Oz 轨道阿奥, Salsa Sally 莎莎酱莎莉, Ping Pong Pia 乒乓皮娅, Baron Bagel 贝果男爵,
Gouda Gabi 奶酪佳比, Vanilla Vic 香草维克, Cloud Taxi 云朵的士, Tempura Tia 天妇罗缇雅, Minigolf Moe 迷你球阿莫,
Puddle Pepita 水坑佩佩, Ukulele Uli 尤克里里乌力, Astro Ava 星星阿娃, Hot Dog Henri 热狗亨利, Zen Zucchini 打坐西葫芦,
Sushi Suki 寿司素琪, Fondue Finn 火锅芬恩, Polka Papaya 波点木瓜, Boogie Bagel 摇摆贝果, Caramel Cam 焦糖阿康, Judo Julia 柔道朱莉,
Nougat Nora 牛轧糖诺拉, Snack Sheriff 零食警长, Rodeo Rob 牛仔罗布, Lychee Lila 荔枝莉拉, Karaoke Kiwi 麦霸奇异果,
Tornado Ted 龙卷风泰德, Mister Mochi 麻薯先生, Windmill Willa 风车薇拉, Bicycle Bao 骑车的包子, Pudding Pat 布丁阿派,
Donut Dave 甜甜圈戴夫, Indigo Ines 靛蓝伊内, Sudoku Sven 数独斯文, Paprika Pepe 红椒佩佩, Comet Clara 彗星克拉, Yogurt Yann 酸奶阿扬,
Boba Bella 波霸贝拉, Major Mango 芒果少校, Tango Taco 探戈卷饼, Ravioli Ralf 方饺拉夫, Hummus Holly 豆泥荷莉, Otter Ole 水獭奥莱,
Jazz Jasper 爵士贾斯, Spaghetti Sia 意面希雅, Gong Gustav 铜锣古斯, Elastic Ella 橡皮筋艾拉, Kebab Kira 烤串琪拉,
Umbrella Uwe 雨伞乌威, Quiche Quinn 咸派阿坤, Marathon Mia 马拉松米娅, Dumpling Dee 饺子阿迪, Astro Otter 太空水獭,
Truffle Theo 松露西奥, Lotto Lotte 彩票洛特, Camper Carlo 露营卡洛, Popcorn Piet 爆米花彼得, Ninja Nelly 忍者内莉,
Risotto Rosi 烩饭萝西, Sock Pirate 袜子海盗, Video Vince 录像文斯, Mambo Mango 曼波芒果, Burger Bert 汉堡伯特,
Zeppelin Zora 飞艇佐拉, Curry Curtis 咖喱柯蒂, Siesta Sara 午休莎拉, Harmonica Ari 口琴阿里, Saxophone Sol 萨克斯阿索,
Doc Dumpling 饺子大夫, Lavender Liz 薰衣草丽兹, Tuktuk Tilda 突突车蒂达, Guacamole Gil 牛油果酱吉尔, Porridge Pip 白粥皮普,
Xylo Xenia 木琴仙妮, Koala Comet 考拉彗星, Retro Ronja 复古蓉雅, Signor Sorbet 雪葩先生, Avocado Anna 牛油果安娜,
Wok Wilma 炒锅薇玛, Hello Hugo 你好雨果, Techno Toast 电音吐司, Baguette Bea 长棍贝亚, Cosmo Chili 宇宙辣椒, Milkshake Mo 奶昔阿莫,
Drum Dragon 打鼓的龙, Origami Ona 折纸欧娜, Tricycle Tamo 三轮塔莫, Macaron Max 马卡龙麦斯, Sir Snoozalot 瞌睡爵士,
Pirate Pepper 胡椒海盗, Lucky Lemon 幸运柠檬, Roller Ruby 滚轮露比, Nebula Nick 星云尼克, Flip Flop Fay 人字拖小菲,
Yoyo Yosef 悠悠球阿优, Tiramisu Tina 提拉米苏蒂娜, Bonbon Bruno 糖豆布鲁诺, Sauna Salma 桑拿莎玛, Galaxy Gigi 银河琪琪,
Kung Fu Kiwi 功夫奇异果, Mustard Marta 芥末玛塔, Velo Viola 单车薇奥, Pretzel Paolo 椒盐卷保罗, Cha Cha Chili 恰恰辣椒,
Juggler Jim 抛球吉姆, Pinball Pedro 弹球佩德罗, Dragon Duck 龙鸭, Oregano Oli 牛至奥利, Trampoline Al 蹦床阿尔,
Hazelnut Hedi 榛子海蒂, Zoom Zarah 嗖嗖扎拉, Pumpkin Pola 南瓜波拉, Waltz Walrus 华尔兹海象, Saturn Stan 土星斯坦,
Croissant Cy 牛角包阿赛, Ramen Rafa 拉面拉法, Bumper Bella 碰碰车贝拉, Lunar Lasse 月球拉瑟, Gnocchi Gina 面疙瘩吉娜,
Fax Felix 传真菲力, Madame Mango 芒果夫人, Tapioca Till 西米提尔, Space Sponge 太空海绵, Nutmeg Nuri 豆蔻努里,
Crayon Carmen 蜡笔卡门, Penguin Paula 企鹅葆拉, Jingle Jaro 叮当雅罗, Cinema Celia 电影西莉, Burrito Bill 卷饼比尔,
Twister Tove 旋风托薇, Ice Cube Ilja 冰块伊里, Kayak Kaya 皮划艇卡雅, Dr Doodle 涂鸦博士, Acrobat Abe 杂技阿贝,
Mozzarella Mo 马苏里拉阿莫, Salad Samurai 沙拉武士, Rhubarb Rio 大黄里约, Crispy Cosma 脆脆科玛, Lava Lamp Lea 熔岩灯莉亚,
Yodel Yolanda 山歌约兰, Falcon Fritz 猎鹰弗里茨, Couscous Cleo 小米克丽, Hopscotch Han 跳房子阿韩, Puppet Percy 木偶珀西,
Thunder Tofu 雷霆豆腐, Ola Granola 你好麦片, Magnet Malte 磁铁马特, Sundae Selma 圣代赛玛, Gazpacho Gus 冷汤阿古,
Bravo Bianca 好样的碧安, Neon Noodle 霓虹面条, Wizard Wasabi 芥末巫师, Kiosk Karla 小卖部卡拉, Turnip Titan 芜菁巨人,
Elk Express 麋鹿快递, Vulcan Vanja 火山万雅, Rocket Salad 火箭沙拉, Pasta Pirate 意面海盗, Cricket Chip 蟋蟀薯片,
Matcha Mats 抹茶马茨, Detective Dip 蘸酱侦探, Orca Orlando 虎鲸奥兰多, Bass Banana 低音香蕉, Zappy Zita 电电齐塔,
Laser Llama 激光羊驼, Jalapeno Jo 青椒小乔, Count Coconut 椰子伯爵, Captain Hiccup 打嗝船长, Tremolo Tea 颤音茶,
Giga Gecko 巨型壁虎, Pepper Pilot 胡椒飞行员, Meteor Mina 流星米娜, Soup Submarine 汤里的潜艇, Super Socks 超级袜子,
Robo Rosi 机器萝西, Panda Pro 专业熊猫, Admiral Apple 苹果上将, Cosmic Cookie 宇宙曲奇, Lady Lightning 闪电女士,
Ultra Udon 超级乌冬, Ninja Nap 忍者午睡中, Volcano Vito 火山维托, Yeti Spaghetti 雪人意面, Titan Toast 巨人吐司,
Mega Melon 巨无霸甜瓜, Storm Sardine 风暴沙丁鱼, General Gouda 奶酪将军, Disco Dino 迪斯科恐龙, Iron Iguana 钢铁鬣蜥,
Comet Carrot 彗星胡萝卜, Alpha Alpaca 头号羊驼, Hyper Hippo 停不下的河马, Queen Quiche 咸派女王, Sonic Soup 音速汤,
Astro Ant 太空蚂蚁, Duke of Donut 甜甜圈公爵, Magma Mango 岩浆芒果, Kraken Karl 海怪卡尔, Rex Radish 萝卜大王,
Turbo Turtle 涡轮乌龟, Prof Popcorn 爆米花教授, Wonder Wok 神奇炒锅, Galactic Goat 银河山羊, Baron Boom 轰隆男爵,
Legend Lemon 传奇柠檬, Lord Lasagna 千层面勋爵, Mystic Mochi 神秘麻薯, Nova Noodle 超新星面条, Phoenix Pie 凤凰派,
Zero Gravity 零重力, Big Bang Bao 大爆炸包子, Captain Comet 彗星船长, Emperor Egg 蛋皇帝`);
/**
 * Written by the same rules as the list above: commas between pairs, the Chinese name in one piece
 * after the last space, no comma after the final pair. "Wok This Way 跟着锅铲走" is thus found under
 * "Wok This Way". The order means nothing for the lookup, but the names do: guilds and neighbors
 * share one Map, and guilds are spread in last, so a guild with a neighbor's Latin name would
 * replace that neighbor's Chinese one. Keys must match exactly, capitals and blanks included, and
 * a name in neither list gives undefined, which the reader of the Map has to handle.
 */
const guilds = pairs(`
Late Lunch 迟到的午饭, Second Breakfast 第二顿早饭, Crab Rave 螃蟹派对, Midnight Snack 夜宵时间, The Leftovers 剩菜同盟,
Burnt Toast 烤糊的吐司, Soup Opera 一锅连续剧, Spicy Regrets 辣到后悔, Noodle Nation 面条国, Wok This Way 跟着锅铲走,
Bean There 豆豆到此一游, Lost Luggage 丢了的行李, Just Desserts 只吃甜点, Thyme Out 香草休息站, Extra Cheese 多加芝士,
Rolling Scones 滚动司康`);

/** By the name that the server tells. */
export const inChinese: ReadonlyMap<string, string> = new Map([...neighbors, ...guilds]);
