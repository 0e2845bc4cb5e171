import type { Texts } from "#content/texts";

/** Line-ups that friends of the house recommend, and what there is for whoever has everybody. */
export default {
  阵容推荐: ["Ideas", "Ideen"],
  "影子里的人还没来。找齐一队，就有礼物。": [
    "Find all the shadows and get the gift.",
    "Finde alle Schatten und hol dir das Geschenk.",
  ],
  主角: ["Lead", "Star"],
  全员到齐就能拆礼物: ["It opens once they’re all here.", "Geht auf, sobald alle da sind."],
  "全员到齐，拆礼物！": ["All here! Open your gift.", "Alle da! Hol dir das Geschenk."],
  礼物已经拆了: ["The gift is yours.", "Das Geschenk gehört dir."],
  开门第一班: ["First Shift", "Erste Schicht"],
  "门墩叔挡在前面，包小达在后面扔快递，面大勺管饭。": [
    "Uncle Pow blocks the door, Pip Parcel throws from behind, Papa Slurp cooks.",
    "Opa Bumm hält die Tür zu, Pit Paket wirft von hinten, Kalle Kelle kocht.",
  ],
  老街老江湖: ["Old Hands United", "Alte Hasen unter sich"],
  "笼婆婆一个顶两个，江湖加成来得快。谁倒下，她再蒸一笼。": [
    "Granny Bun counts as two Old Hands, so their bonus comes early. Whoever falls first, she brings back.",
    "Oma Dampf zählt als zwei Alte Hasen, so kommt der Bonus früher. Wer zuerst umfällt, kommt dank ihr zurück.",
  ],
  吃饱了再打: ["Eat First", "Erst mal essen"],
  "面大勺的汤喝不下就变护盾。有他们管饭，瓜小甜打得更狠。": [
    "Papa Slurp’s spare soup becomes a shield. Well fed, Melonie does more damage.",
    "Übrige Suppe von Kalle Kelle wird zum Schild. Satt macht Melonie mehr Schaden.",
  ],
  潮玩派对: ["Cool Party", "Coole Party"],
  "每多一位潮玩伙伴，球先生就更来劲。咖啡管够。": [
    "Every Trendsetter makes Ballooni stronger. Dawn Yawn brings the coffee.",
    "Jeder Trendsetter macht Luftikus stärker. Gähnina bringt den Kaffee.",
  ],
  广场舞之夜: ["Dance Night", "Tanzabend"],
  "舞阿姨一开场，全队伤害和暴击都提升，刘海哥和包小达最受用。": [
    "Aunt Disco brings damage and crits for all. Hairold and Pip Parcel love crits.",
    "Tante Tanz bringt allen Schaden und Volltreffer. Haarald und Pit Paket lieben Volltreffer.",
  ],
  远客旅行团: ["Tour Group", "Reisegruppe"],
  "每多一位远客，月小亮打得更狠。山大喊和麦霸姐一合唱，两人都更强。": [
    "Every Traveler makes Luna Park stronger. Al Pine and Carrie Oke are better as a duet.",
    "Jeder Zugvogel macht Luna Park stärker. Al Penhorn und Karla Oke sind im Duett besser.",
  ],
} satisfies Texts;
