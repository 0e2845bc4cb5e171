import type { Texts } from "#content/texts";

/** The dressing room: four pieces for each spot of the team, and the badge for all of them. */
export default {
  "四件行头挂上了，业绩终于有处花": [
    "Four things to wear. Praise makes them better.",
    "Vier Sachen zum Anziehen. Lob macht sie besser.",
  ],
  全部升级: ["Level up all", "Alles leveln"],
  全部升品: ["Upgrade all", "Alles aufwerten"],
  升品: ["Upgrade", "Aufwerten"],
  "装备属于工位，谁坐上来谁穿": [
    "Gear stays on the spot. Whoever takes it wears it all.",
    "Sachen bleiben am Platz. Wer ihn nimmt, trägt alles.",
  ],
  四件齐全: ["All four together", "Alle vier zusammen"],
  装备等级不能超过店长: ["Gear can’t pass your own level.", "Sachen kommen nicht über dein Level."],
  WEAPONCANTOVERSHOPLV: [
    "装备等级不能超过店长",
    "Gear can’t pass your own level.",
    "Sachen kommen nicht über dein Level.",
  ],
  WEAPONCANTLEVELUP: ["店长升级后，装备才能再升", "Level up yourself first, Chef.", "Level erst dich selbst, Chef."],

  英雄星级加成: ["Bonus for stars", "Bonus für Sterne"],

  大师: ["Master", "Meister"],
  装备大师: ["Gear Master", "Sachenmeister"],
  "大师{0}级": ["Master {0}", "Meister {0}"],
  "四件都到【{0}】，徽章就升级": ["All four {0}: a better badge", "Alle vier {0}: besseres Abzeichen"],
  四件都是最好的了: ["All four are as good as it gets", "Besser geht es nicht"],
  EQUIP_MASTER_1: [
    "四件都穿上了。瓶盖也算奖章。",
    "All four are on. A bottle cap counts as a medal.",
    "Alle vier sitzen. Ein Kronkorken ist auch ein Orden.",
  ],
  EQUIP_MASTER_2: [
    "像模像样了，街坊们都多看一眼。",
    "Looking good. The neighbors look twice.",
    "Das macht was her. Die Nachbarn gucken zweimal.",
  ],
  EQUIP_MASTER_3: [
    "闪闪发亮，勺子都能当镜子。",
    "So shiny that the spatula works as a mirror.",
    "So blank, dass der Wender als Spiegel taugt.",
  ],
  EQUIP_MASTER_4: [
    "一身金光，晚上省了路灯。",
    "All gold. The street saves on lamps.",
    "Alles Gold. Die Straße spart an Laternen.",
  ],
  EQUIP_MASTER_5: [
    "博物馆来过电话，我们说在用。",
    "The museum called. We said it’s in use.",
    "Das Museum rief an. Wir sagten: In Benutzung.",
  ],
  EQUIP_MASTER_6: [
    "再好的没有了。瓶盖还是那个瓶盖。",
    "Nothing better exists. It’s still a bottle cap.",
    "Besseres gibt es nicht. Es ist immer noch ein Kronkorken.",
  ],
} satisfies Texts;
