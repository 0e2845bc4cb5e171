import type { Texts } from "#content/texts";

/** The Trendsetters, each with the skills of heroBase. */
export default {
  霓小虹: ["Neonard", "Neonhard"],
  霓虹直线: ["Neon Line", "Neonstrahl"],
  "一道灯光扫过去，挡路的都亮了，漏电的还会晃花眼。": [
    "A beam hits everybody in its way. Whoever gives off sparks is dazzled, too.",
    "Ein Strahl trifft alle, die im Weg stehen. Wer Funken sprüht, wird auch geblendet.",
  ],
  晃花眼: ["Dazzle", "Blendwerk"],
  "命中时可能晃得敌人忘了出手。": [
    "Hits sometimes dazzle enemies. Then they forget to attack.",
    "Treffer blenden Gegner manchmal. Dann vergessen sie anzugreifen.",
  ],
  招牌散步: ["Sign Stroll", "Neonbummel"],
  "一块招牌慢慢往前走，碰到谁电谁。": [
    "A neon sign goes for a walk and zaps whoever it meets.",
    "Eine Leuchtreklame geht spazieren und brutzelt alle, denen sie begegnet.",
  ],
  漏电保护: ["Loose Wire", "Kurzschluss"],
  "暴击让敌人漏电，攒够三层会炸。保护的是我们。": [
    "Crits make enemies give off sparks. The third time, they go bang.",
    "Nach Volltreffern sprühen Gegner Funken. Beim dritten Mal knallt es.",
  ],

  球先生: ["Ballooni", "Luftikus"],
  帽子里有鸽子: ["Hat Trick", "Huttrick"],
  "变出两只白鸽助阵。鸽子说它们是自愿的。": [
    "Two doves fly out of the hat to help. They say they volunteered.",
    "Zwei Tauben fliegen aus dem Hut und helfen. Freiwillig, sagen sie.",
  ],
  大变活人: ["Double Act", "Doppelgänger"],
  "生命过半时，旁边多了一个自己。": [
    "At half health, a second Ballooni appears. Both say they are the real one.",
    "Bei halbem Leben steht ein zweiter Luftikus da. Beide sagen, sie sind der echte.",
  ],
  气球派对: ["Balloon Bash", "Ballonparty"],
  "有帮手登场，帮手就更来劲，直到挨打。": [
    "Whoever he calls in does more damage, until the first hit scares them.",
    "Herbeigezauberte machen mehr Schaden, bis der erste Treffer sie erschreckt.",
  ],
  捧场: ["Fan Club", "Fanclub"],
  "每有一位潮玩伙伴上阵，伤害提升。": [
    "More damage for every Trendsetter on the team.",
    "Mehr Schaden für jeden Trendsetter im Team.",
  ],
  "搭子来得越多，球先生越卖力。": [
    "The more of them come, the harder Ballooni tries.",
    "Je mehr kommen, desto mehr Mühe gibt sich Luftikus.",
  ],

  夜小困: ["Dawn Yawn", "Gähnina"],
  三倍浓缩: ["Triple Shot", "Wachmacher"],
  "最卖力的四位伙伴出手加快，正在等的技能少等一会儿。": [
    "The four strongest attack faster, and their skills wait less.",
    "Die vier Stärksten greifen schneller an, und ihre Tricks haben kürzere Pausen.",
  ],
  赶作业: ["Last Minute", "Torschluss"],
  "放完大招，下一招来得更快。": [
    "After a big skill, the next one comes sooner.",
    "Nach einem großen Trick kommt der nächste früher.",
  ],
  打个盹: ["Power Nap", "Nickerchen"],
  "挨打太多就睡三秒，醒来把丢的血补回来一些。": [
    "After too many hits she naps for 3 seconds and wakes up healthier.",
    "Nach zu vielen Treffern schläft sie 3 Sekunden und wacht gesünder auf.",
  ],
  咖啡香: ["Coffee Scent", "Kaffeeduft"],
  "潮玩伙伴的控制技能更容易成功。": [
    "Trendsetters dazzle and freeze enemies more often.",
    "Trendsetter blenden und vereisen Gegner öfter.",
  ],
  "一起上阵的搭子，人人有咖啡。": ["Coffee for everybody who comes along.", "Wer mitkommt, kriegt Kaffee."],

  刘海哥: ["Hairold", "Haarald"],
  一刀剪: ["Snip Snap", "Ritsch-ratsch"],
  "把敌人剩下的生命剪掉一截，旁边那几位也有份。": [
    "Cuts a slice off the health that a group of enemies has left.",
    "Schneidet einer Gegnergruppe ein Stück vom restlichen Leben ab.",
  ],
  手感来了: ["In the Zone", "Guter Lauf"],
  "暴击后五秒内，剪得停不下来。": [
    "For 5 seconds after a crit, every second hit snips again.",
    "5 Sekunden nach einem Volltreffer schnippelt jeder zweite Schlag noch mal.",
  ],
  褪个色: ["Washed Out", "Ausgebleicht"],
  "每第五剪，剪掉敌人两个好处。": [
    "Every fifth hit washes two good effects out of the enemy.",
    "Jeder fünfte Schlag wäscht zwei gute Effekte aus dem Gegner.",
  ],
  会员免排队: ["No Line", "Ohne Termin"],
  "自己的技能少等一会儿。": [
    "His own skills wait less. He has an appointment.",
    "Seine Tricks haben kürzere Pausen. Er hat ja einen Termin.",
  ],

  转小运: ["Lotta Luck", "Lotta Glück"],
  幸运转盘: ["Lucky Wheel", "Glücksrad"],
  "每次必中两个敌人。运气好，还有大奖砸下来，或者全队回血。": [
    "Always hits two enemies. With luck, a jackpot lands on another, or the team heals.",
    "Trifft immer zwei Gegner. Mit Glück kracht noch ein Hauptgewinn herab, oder das Team heilt.",
  ],
  再转一次: ["One More Go", "Noch mal drehen"],
  "打倒敌人后，有时马上再转一次。": [
    "A beaten enemy sometimes earns her another spin.",
    "Für einen besiegten Gegner darf sie manchmal gleich noch mal drehen.",
  ],
  手气好: ["Pure Chance", "Reiner Zufall"],
  "更会躲，暴击也更多。哪有那么巧的事。": [
    "Dodges more and lands more crits. What are the odds?",
    "Weicht öfter aus und landet mehr Volltreffer. So ein Zufall.",
  ],
  围观的人: ["Full House", "Volles Haus"],
  "每有一位潮玩伙伴上阵，暴击更疼。": [
    "Her crits hurt more with every Trendsetter on the team.",
    "Für jeden Trendsetter im Team tun Volltreffer mehr weh.",
  ],
  "围观的搭子越多，转盘转得越响。": [
    "The more of them watch, the louder the wheel rattles.",
    "Je mehr zuschauen, desto lauter rattert das Rad.",
  ],

  波波弟: ["Boba Bob", "Perlmut"],
  珍珠滑梯: ["Pearl Slide", "Rutschperlen"],
  "珍珠滚过整条街，踩上的敌人滑一跤。": [
    "Pearls roll up the street. Enemies slip on them and sit down.",
    "Perlen rollen die Straße hinauf. Gegner rutschen aus und sitzen erst mal.",
  ],
  多加冰: ["Extra Ice", "Extra Eis"],
  "挨打后杯子结一层冰，变成护盾。": [
    "After a hit, his cup freezes over: a shield.",
    "Nach einem Treffer friert sein Becher zu: ein Schild.",
  ],
  算我请的: ["On the House", "Aufs Haus"],
  "谁的生命快见底了，马上送去一杯，回血。": [
    "When somebody on the team is nearly down, a cup arrives and heals.",
    "Wird es für jemanden im Team eng, kommt ein Becher und heilt.",
  ],
  这也是茶: ["Also Tea", "Auch Tee"],
  "茶丈八在场时，生命提升。": ["More health with Oolong John on the team.", "Mehr Leben, wenn Teeodor im Team ist."],
} satisfies Texts;
