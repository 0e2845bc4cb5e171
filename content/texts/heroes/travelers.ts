import type { Texts } from "#content/texts";

/** The Travelers, each with the skills of heroBase. */
export default {
  月小亮: ["Luna Park", "Luna Park"],
  准点降落: ["Touchdown", "Punktlandung"],
  "火箭落地，把一群敌人吸到一块儿，再炸开。": [
    "A rocket lands, pulls a crowd of enemies together and goes bang.",
    "Eine Rakete landet, zieht einen Haufen Gegner zusammen und kracht.",
  ],
  失重: ["Weightless", "Schwerelos"],
  "每第四次出手，让目标飘起来，什么也干不了。": [
    "Every fourth shot makes its target float. It can’t do a thing.",
    "Jeder vierte Schuss lässt sein Ziel schweben. Es kann gar nichts tun.",
  ],
  饭盒卫星: ["Lunch Orbit", "Brotdosenmond"],
  "一颗卫星绕着主炮转，飞过谁，谁回血。它以前是个饭盒。": [
    "A satellite circles the cannon and heals whoever it passes. It used to be a lunch box.",
    "Ein Satellit kreist um die Kanone und heilt, wen er überfliegt. Früher war er eine Brotdose.",
  ],
  远道而来: ["Far Out", "Weit gereist"],
  "每有一位远客上阵，攻击提升。": [
    "More attack for every Traveler on the team.",
    "Mehr Angriff für jeden Zugvogel im Team.",
  ],

  憋气叔: ["Deep Dave", "U-Bodo"],
  抛锚: ["Anchor Toss", "Ankerwurf"],
  "钩住最远的敌人，一把拖过来。": [
    "Hooks the enemy farthest away and hauls it in.",
    "Angelt den Gegner, der am weitesten weg ist, und zieht ihn heran.",
  ],
  憋一口气: ["Deep Breath", "Luft anhalten"],
  "生命掉到四成时憋住气，四秒内几乎打不疼。": [
    "At 40% health he holds his breath. For 4 seconds, hardly anything hurts.",
    "Bei 40% Leben hält er die Luft an. 4 Sekunden lang tut kaum etwas weh.",
  ],
  水压: ["Pressure", "Hochdruck"],
  "每丢两成生命，朝四周喷一圈水，打到身边的敌人。": [
    "Each time he loses 20% of his health, water bursts out and hits everybody nearby.",
    "Sooft er 20% Leben verloren hat, platzt Wasser heraus und trifft alle in der Nähe.",
  ],
  冷水澡: ["Cold Bath", "Kalt baden"],
  "冻鱼强在场时，不容易挨到暴击。": [
    "Enemies land fewer crits on him with Cod Todd on the team.",
    "Gegner landen bei ihm weniger Volltreffer, wenn Frostfritz im Team ist.",
  ],

  山大喊: ["Al Pine", "Al Penhorn"],
  山谷长号: ["Horn Call", "Alphornstoß"],
  "对着一整排敌人吹号，回声再打一遍。": [
    "Blows his horn at a whole row of enemies. Then the echo hits them.",
    "Bläst eine ganze Reihe Gegner um. Dann trifft sie auch noch das Echo.",
  ],
  回声: ["Echo", "Echo"],
  "每第四次出手，听见两声，也疼两下。": [
    "Every fourth shot is heard twice, and felt twice.",
    "Jeder vierte Schuss ist zweimal zu hören und zweimal zu spüren.",
  ],
  当心雪崩: ["Snow Slide", "Dachlawine"],
  "暴击把目标震退。": ["Crits knock their target back.", "Volltreffer werfen ihr Ziel zurück."],
  飙高音: ["Yodel", "Jodler"],
  "麦霸姐在场时，技能伤害提升。": [
    "Skills do more damage with Carrie Oke on the team.",
    "Seine Tricks machen mehr Schaden, wenn Karla Oke im Team ist.",
  ],

  麦霸姐: ["Carrie Oke", "Karla Oke"],
  全场合唱: ["Sing Along", "Mitsingen"],
  "一首歌让全队回血，三个敌人跟着唱，忘了打架。": [
    "Heals the team with a song. Three enemies sing along and forget to fight.",
    "Heilt das Team mit einem Lied. Drei Gegner singen mit und vergessen den Kampf.",
  ],
  破音: ["Off Key", "Schiefer Ton"],
  "每第四句唱破音，目标身边的敌人都跟着疼。": [
    "Every fourth note goes wrong and hurts everybody near the target.",
    "Jeder vierte Ton geht daneben und tut allen rund ums Ziel weh.",
  ],
  独唱时间: ["Solo", "Solo"],
  "唱完以后，最厉害的伙伴伤害提升。": [
    "After her song, the strongest on the team does more damage for a while.",
    "Wer im Team am stärksten ist, macht nach ihrem Lied eine Weile mehr Schaden.",
  ],
  和声: ["Harmony", "Harmonie"],
  "山大喊在场时，治疗更强。": ["Heals more with Al Pine on the team.", "Heilt stärker, wenn Al Penhorn im Team ist."],

  扛船哥: ["Kay Yak", "Kai Jak"],
  船来了: ["Boat Trip", "Bootsfahrt"],
  "把船扔进人群，去的时候撞一遍，回来再撞一遍。": [
    "Throws his boat into the crowd. It hits them on its way back, too.",
    "Wirft sein Boot in die Menge. Auf dem Rückweg trifft es noch mal.",
  ],
  左右开桨: ["Both Sides", "Links, rechts"],
  "每第三桨，扫到目标身边所有敌人。": [
    "Every third stroke hits everybody around the target.",
    "Jeder dritte Schlag trifft alle rund ums Ziel.",
  ],
  顺流而下: ["Downstream", "Flussabwärts"],
  "生命七成以上时，伤害提升。": [
    "Does more damage while he has over 70% health.",
    "Macht mehr Schaden, solange er über 70% Leben hat.",
  ],
  钻船底: ["Boat Roof", "Bootsdach"],
  "生命不到三成时，躲到船底下，更难打中。": [
    "Below 30% health, he ducks under his boat and dodges more.",
    "Unter 30% Leben duckt er sich unters Boot und weicht öfter aus.",
  ],

  咔小嚓: ["Clara Click", "Klara Klick"],
  大合影: ["Group Photo", "Gruppenfoto"],
  "茄子！闪光灯打到四个敌人，有的还会晃花眼。": [
    "Say cheese! The flash hits four enemies and dazzles some of them.",
    "Bitte lächeln! Der Blitz trifft vier Gegner und blendet einige davon.",
  ],
  连拍: ["Snap Snap", "Knips, knips"],
  "每第五次出手，连拍三张。": [
    "Every fifth shot snaps three more pictures.",
    "Bei jedem fünften Schuss knipst sie noch dreimal.",
  ],
  闭眼重拍: ["Eyes Open", "Augen auf"],
  "晃花眼的敌人照片里闭了眼，再拍一张，再疼一下。": [
    "Whoever she dazzled had their eyes shut. So she hits them once more.",
    "Wen sie geblendet hat, der hatte die Augen zu. Also trifft sie gleich noch mal.",
  ],
  旅行相册: ["Photo Album", "Fotoalbum"],
  "每有一位远客上阵，暴击提升。": [
    "More crits for every Traveler on the team.",
    "Mehr Volltreffer für jeden Zugvogel im Team.",
  ],
} satisfies Texts;
