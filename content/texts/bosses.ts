import type { Texts } from "#content/texts";

/** Boss Street: its bosses, their crews, and the jar for tips. */
export default {
  "再赢{0}场见首领": ["To the boss: {0}", "Bis zum Boss: {0}"],
  "首领亲自来了！": ["Boss fight!", "Bosskampf!"],
  首领: ["Bosses", "Bosse"],
  首领街: ["Boss Street", "Boss-Straße"],
  "打赢的首领，天天来交小费": [
    "Bosses you beat tip you every day.",
    "Wer gegen dich verliert, gibt täglich Trinkgeld.",
  ],
  "首领的小费满啦！": ["The boss tips are in!", "Die Bosse haben gezahlt!"],
  "{0}在等您": ["{0} is waiting", "{0} wartet"],

  // The bosses: what they are, and what they think of visitors.
  "抢摊位的老对头都归它管。天没亮，板凳已经摆好了。": [
    "He leads the Stall Snatchers. Their stools are out before sunrise.",
    "Er führt die Standklauer an. Ihre Hocker stehen schon vor Sonnenaufgang da.",
  ],
  "这是市场调研！": ["It’s research!", "Das ist Forschung!"],
  "老街象棋队的计时员。谁想久了，它就响。": [
    "Keeps time for the Chess Champs. Whoever thinks too long gets the bell.",
    "Stoppt die Zeit der Schachfreunde. Wer zu lange denkt, wird angebimmelt.",
  ],
  "时间到！": ["Time’s up!", "Die Zeit ist um!"],
  "带着一帮试吃专业户，从不买单，也从不刷牙。": [
    "Brings the Free Samplers. They never pay, and he never brushes.",
    "Kommt mit den Probierprofis. Sie zahlen nie, er putzt sich nie die Zähne.",
  ],
  "再尝一口嘛！": ["One more bite!", "Nur noch ein Happen!"],
  "早高峰跟在它后面走，因为前面总是很空。": [
    "Rush Hour walks behind him. In front of him there is always room.",
    "Die Stoßzeit läuft hinter ihm. Vor ihm ist immer Platz.",
  ],
  "不看牙医！": ["No dentists!", "Kein Zahnarzt!"],
  "灯光师协会替它打光。灯一亮，谁都想再夹一次。": [
    "The Lantern Club lights him up. Then everybody wants one more try.",
    "Der Lichterclub strahlt ihn an. Dann will jeder noch einen Versuch.",
  ],
  "就差一点点！": ["So close!", "Ganz knapp!"],
  "商场老板的亲戚们都住它楼下，房租从不打折。": [
    "The Mall Family lives below him. There is no family discount.",
    "Der Kaufhaus-Clan wohnt unter ihr. Familienrabatt gibt es nicht.",
  ],
  "先交房租！": ["Rent first!", "Erst die Miete!"],

  // How to beat their crews.
  "首领自己守着大炮，手下冲在前面。": [
    "The boss minds the cannon. The crew does the running.",
    "Der Boss bleibt an der Kanone. Laufen muss die Crew.",
  ],
  "前排一倒，后排就慌。": ["Beat the front row first.", "Erst die vordere Reihe."],
  "慢性子，守得久。上打手。": ["Slow, but tough. Bring fighters.", "Langsam, aber zäh. Hol Nahkämpfer."],
  "他们互相治疗，动作要快。": ["They heal each other. Be quick.", "Sie heilen sich. Beeil dich."],
  "一上来就冲。护卫站稳。": ["They charge at once. Bring guards.", "Sie stürmen los. Schutz nach vorn!"],
  "躲得远远的，一打一片。": ["They hit from afar. Get close.", "Sie treffen von weitem. Ran an sie."],
  "什么人都有。带上最强的六位。": [
    "They can do it all. Bring your best six.",
    "Sie können alles. Hol deine besten sechs.",
  ],

  // Director Coo’s crew.
  占座的马扎: ["Stool Saver", "Hockerhüter"],
  小喇叭阿七: ["Loud Lou", "Lautsprecher-Lutz"],
  插队冠军: ["Line Cutter", "Vordrängler"],
  早到五分钟: ["Early Bert", "Früh-Fred"],
  折叠桌兄弟: ["Fold-Up Brothers", "Klapptisch-Brüder"],
  挪摊位专家: ["Inch by Inch", "Zentimeter-Zeno"],
  嗓门二重唱: ["Shout Duet", "Brüll-Duett"],
  抢头香的: ["First in Line", "Immer Erster"],
  胖鸽总的秘书: ["Coo’s Secretary", "Gurrs Sekretär"],
  // Ringleader’s crew.
  悔棋老李: ["Take-Back Jack", "Zug-zurück-Jörg"],
  马走直线: ["Wrong-Way Knight", "Falscher Springer"],
  炮打隔山: ["Long Shot", "Weitschuss"],
  观棋不语: ["Silent Sam", "Stummer Zuseher"],
  一步三思: ["Think Thrice", "Dreimaldenker"],
  茶凉了再走: ["Cold Tea Lee", "Kalter-Tee-Kai"],
  象过了河: ["River Elephant", "Flusselefant"],
  双车错: ["Double Rook", "Doppelturm"],
  秒针杀手: ["Second Hand", "Sekundenjäger"],
  // Don Durian’s crew.
  只尝一口: ["Just One Bite", "Nur ein Bissen"],
  再来一口: ["Another Bite", "Noch ein Bissen"],
  空勺子帮: ["Empty Spoons", "Leere Löffel"],
  自带饭盒: ["Own Lunch Box", "Dosen-Doris"],
  免费续杯: ["Free Refill", "Gratis-Nachfüller"],
  打包高手: ["Doggy Bag Doug", "Einpack-Eike"],
  三进三出: ["Back Again", "Wieder da"],
  尝遍全场: ["Tried It All", "Allesprobierer"],
  皮厚的二弟: ["Thick-Skinned Bro", "Dickschalen-Bruder"],
  // Wreckosaur’s crew.
  挤门小分队: ["Door Squeezers", "Türquetscher"],
  公文包飞人: ["Flying Briefcase", "Fliegende Mappe"],
  煎饼不能掉: ["Pancake Runner", "Pfannkuchen-Flitzer"],
  最后一级台阶: ["The Last Step", "Letzte Stufe"],
  逆行小王: ["Wrong-Way Wayne", "Gegenstrom-Gerd"],
  靠左站的人: ["Left Stander", "Linkssteher"],
  刷卡三连响: ["Beep Beep Beep", "Piep Piep Piep"],
  末班车之影: ["Last Train Shadow", "Schatten vom Nachtzug"],
  安全帽老赵: ["Hard Hat Hank", "Helm-Helmut"],
  // King Claw’s crew.
  灯泡换人: ["Bulb Swapper", "Birnenwechsler"],
  跳闸阿强: ["Fuse Fritz", "Sicherungs-Sigi"],
  彩灯缠身: ["Tangled Lights", "Kabelsalat"],
  蛾子合唱团: ["Moth Choir", "Mottenchor"],
  频闪双胞胎: ["Strobe Twins", "Flacker-Zwillinge"],
  追光少年: ["Spotlight Kid", "Scheinwerfer-Kind"],
  停电惊喜: ["Surprise Blackout", "Stromausfall"],
  霓虹错别字: ["Neon Typo", "Neon-Tippfehler"],
  抓娃娃学徒: ["Claw Trainee", "Greifer-Lehrling"],
  // Catlord’s crew.
  三表哥: ["Cousin Three", "Vetter Nummer drei"],
  二姨夫: ["Uncle Two", "Onkel Nummer zwei"],
  电梯堂弟: ["Elevator Cousin", "Aufzug-Vetter"],
  试衣间表姐: ["Dressing Room Di", "Kabinen-Karin"],
  停车场舅舅: ["Parking Uncle", "Parkhaus-Onkel"],
  会员卡姑妈: ["Bonus Card Aunt", "Kundenkarten-Tante"],
  促销双胞胎: ["Sale Twins", "Rabatt-Zwillinge"],
  保安大伯: ["Uncle Security", "Wachmann-Onkel"],
  管钥匙的奶奶: ["Grandma Keys", "Schlüssel-Oma"],

  // The street and the jar.
  "开打！": ["Fight!", "Los geht’s!"],
  整条街都服了: ["The street is yours", "Die Straße gehört dir"],
  "先打赢{0}": ["Beat {0} first", "Erst kommt {0}"],
  "+{0}/小时": ["+{0}/h", "+{0}/h"],
  打赢的首领天天交钱: ["Beaten bosses chip in", "Besiegte Bosse zahlen ein"],
  小费: ["TIPS", "DANKE"],
  "{0}后又有小费": ["Next tip in {0}", "Nächstes Trinkgeld: {0}"],
  "{0}后装满": ["Full in {0}", "Voll in {0}"],
  "满啦，点一下罐子": ["Full! Tap the jar", "Voll! Tipp aufs Glas"],
  "点一下罐子，选选收什么": ["Tap the jar, choose a tip", "Tipp aufs Glas und wähle"],
  "打赢一位首领，就有小费": ["Beat a boss to get tips", "Besiegte Bosse geben Trinkgeld"],
  换一种小费: ["Other tips", "Anderes Trinkgeld"],
  "收什么小费？": ["Which tips?", "Welches Trinkgeld?"],
  "打赢的首领往罐子里放小费，一次只收一种。": [
    "Beaten bosses fill the jar. It takes one kind at a time.",
    "Besiegte Bosse füllen das Glas. Es nimmt immer nur eine Sorte.",
  ],
  选它: ["Choose", "Nehmen"],
  "每{0}小时一份": ["Every {0} h", "Alle {0} h"],
  罐子换好了: ["The jar is ready", "Das Glas steht bereit"],
  "罐子从头攒起，这回攒{0}。": [
    "The jar starts over. It now collects: {0}",
    "Das Glas beginnt neu. Es sammelt jetzt: {0}",
  ],
  "罐子里的先归您：{0} ×{1}。": ["What is in the jar is yours: {0} ×{1}.", "Was im Glas ist, gehört dir: {0} ×{1}."],

  // A boss and their crew.
  "打赢后，罐子里能收它": ["A new tip for the jar", "Neues Trinkgeld fürs Glas"],
  排队中: ["In line", "Wartet noch"],
  他们怎么赢的: ["How they won", "So haben sie gewonnen"],
  "战力最低：{0}": ["Lowest power: {0}", "Nur {0} Stärke"],
  "赢得最快：{0}": ["Fastest: {0}", "Am schnellsten: {0}"],
  "首胜：{0}": ["First: {0}", "Zuerst: {0}"],
  "整章打赢！": ["Boss beaten!", "Boss besiegt!"],
  "{0}去洗碗了，还天天往钱箱里添钱。": [
    "{0} does the dishes now, and chips in every day.",
    "{0} spült jetzt ab und zahlt jeden Tag ein.",
  ],
  新的小费: ["New tip", "Neues Trinkgeld"],
  太好了: ["Great", "Super"],

  "下一位：{0}": ["Next: {0}", "Als Nächstes: {0}"],
  下一位: ["Next rival", "Weiter"],
} satisfies Texts;
