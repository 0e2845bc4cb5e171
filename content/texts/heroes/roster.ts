import type { Texts } from "#content/texts";

/** The list of heroes, their handbook, and stars for everybody at once. */
export default {
  "招我吧！": ["Hire me!", "Ich! Ich!"],
  还在找工作: ["Still looking for work", "Noch auf Jobsuche"],
  全部: ["All", "Alle"],
  显示全部: ["Show all", "Alle zeigen"],
  "每一门都算数，歇着的也算。有些关卡会掉零件。": [
    "Every cannon counts, even at home. Some stages bring parts.",
    "Jede Kanone zählt, auch daheim. Manche Runden bringen Teile.",
  ],
  已满星: ["All stars", "Alle Sterne"],
  去找碎片: ["Find pieces", "Schnipsel finden"],
  全体主炮: ["All cannons", "Alle Kanonen"],
  "脾气爆，心肠热": ["Hot temper, warm heart", "Heißer Kopf, warmes Herz"],
  "摇一摇，更来劲": ["Works better shaken", "Läuft besser geschüttelt"],
  "一次两片，片片烫手": ["Two at a time, always hot", "Immer zwei, immer heiß"],
  "外表冷，内心甜": ["Cool outside, sweet inside", "Außen cool, innen süß"],

  英雄图鉴: ["Hero handbook", "Heldenbuch"],
  图鉴奖励: ["Handbook rewards", "Buchpreise"],
  "点英雄身上的瓶盖，攒满就升级。": [
    "Tap the bottle caps on your heroes. They fill the handbook.",
    "Tipp auf die Deckel an den Karten. Sie füllen das Buch.",
  ],
  "等级 {0}": ["Level {0}", "Level {0}"],
  未达成: ["Not yet", "Noch nicht"],
  "全体攻击：+{0}%": ["All heroes: attack +{0}%", "Alle: Angriff +{0}%"],
  "全体生命：+{0}%": ["All heroes: health +{0}%", "Alle: Leben +{0}%"],
  "图鉴升到{0}级！": ["Handbook: level {0}!", "Heldenbuch: Level {0}!"],
  "开瓶啦！": ["Pop!", "Plopp!"],
  全体英雄: ["For every hero", "Für alle Helden"],

  一键升星: ["Stars for all", "Sterne für alle"],
  给星星: ["Give stars", "Sterne geben"],
  一颗胜过一颗: ["counts more than", "zählt mehr als"],
  "攻击、生命 {0} → {1}": ["Attack, health {0} → {1}", "Angriff, Leben {0} → {1}"],
  升星预览: ["Stars ahead", "Sterne in Sicht"],
  "碎片攒够啦，快给我们升星！": ["We have enough pieces. Stars, please!", "Genug Schnipsel gesammelt. Sterne, bitte!"],
  点击头像查看详情: ["Tap a face for details", "Tipp auf ein Gesicht"],
  "基础攻击、生命": ["Base stats", "Grundwerte"],
  装备增幅: ["Gear bonus", "Sachenbonus"],
} satisfies Texts;
