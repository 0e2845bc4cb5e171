import type { Texts } from "#content/texts";

/** Choosing a main gun, and its stars. */
export default {
  选择主炮: ["Cannons", "Kanonen"],
  未解锁: ["Locked", "Fehlt"],
  推荐: ["Good here", "Gut hier"],
  所选主炮正在被使用: ["That one is on the team already.", "Die ist schon im Team."],
  ROLL_ARENA_PLACE_6: ["在另一队", "Other team", "Anderes Team"],

  新主炮到店: ["New cannon", "Neue Kanone"],
  主炮预览: ["At its best", "In Bestform"],
  现在: ["Now", "Jetzt"],
  下一颗星: ["Next star", "Nächster Stern"],
  基础攻击: ["Base attack", "Grundangriff"],
  基础生命: ["Base health", "Grundleben"],
  全体主炮攻击: ["Attack (all)", "Angriff (alle)"],
  全体主炮生命: ["Health (all)", "Leben (alle)"],
  CHARACTER_TEXT_23: [
    "星星满啦，再加就挂不住了",
    "All stars are on. No room for more.",
    "Alle Sterne dran. Mehr passt nicht.",
  ],

  // How they shoot, from star to star.
  一颗一颗来: ["One by One", "Korn für Korn"],
  "一次一颗，颗颗刚出锅。": ["One kernel a shot, always fresh.", "Ein Korn pro Schuss, immer frisch."],
  一抓一把: ["A Handful", "Eine Handvoll"],
  "一次三颗，每第六炮多一颗焦糖味的。": [
    "Three kernels, and now and then caramel.",
    "Drei Körner, ab und zu mit Karamell.",
  ],
  整锅端上: ["The Whole Pan", "Die ganze Pfanne"],
  "一次五颗，撒成一片。每第四炮多一整袋。": [
    "Five at once, and now and then the bag.",
    "Fünf auf einmal, ab und zu die Tüte.",
  ],
  指哪喷哪: ["Good Aim", "Zielwasser"],
  "追着目标喷，离得越远越疼。": [
    "Follows its target. Hurts more from afar.",
    "Folgt dem Ziel. Tut von weitem mehr weh.",
  ],
  气更足了: ["More Fizz", "Mehr Sprudel"],
  "喷得更狠，远处的更疼。": ["Hits harder, most of all from afar.", "Trifft härter, vor allem von weitem."],
  瓶盖开路: ["Flying Cap", "Fliegender Deckel"],
  "飞出一个瓶盖，穿过一路敌人。": [
    "A bottle cap that goes through everybody.",
    "Ein Deckel, der durch alle hindurchgeht.",
  ],
  一次两片: ["Two Slices", "Zwei Scheiben"],
  "一次弹出两片，都是热的。": ["Two slices a shot, both hot.", "Zwei Scheiben pro Schuss, beide heiß."],
  家庭装: ["Family Pack", "Familienpack"],
  "一次弹出三片。": ["Three slices a shot.", "Drei Scheiben pro Schuss."],
  华夫加料: ["Waffle on Top", "Waffel dazu"],
  "一次四片。每第五炮多一块华夫饼，谁也挡不住。": [
    "Four slices, and now and then a waffle.",
    "Vier Scheiben, ab und zu eine Waffel.",
  ],
  单球: ["One Scoop", "Eine Kugel"],
  "一次一球，慢慢来。": ["One scoop a shot. No hurry.", "Eine Kugel pro Schuss. Keine Eile."],
  双球: ["Double Scoop", "Doppelkugel"],
  "连着打两球。": ["Two scoops in a row.", "Zwei Kugeln nacheinander."],
  连筒带球: ["Cone and All", "Samt Waffel"],
  "连着打三球。每第五炮多一个甜筒，在敌人中间蹦。": [
    "Three scoops, now and then a whole cone.",
    "Drei Kugeln, ab und zu ein Hörnchen.",
  ],
} satisfies Texts;
