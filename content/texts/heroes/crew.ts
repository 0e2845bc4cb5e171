import type { Texts } from "#content/texts";

/** Whom skills call, who is better together, and the groups. Heroes stand in the files of their groups. */
export default {
  您: ["You", "Du"],

  // Bonds: who is better together, and why.
  潮玩搭子: ["Cool Crowd", "Coole Clique"],
  饭搭子: ["Dinner Table", "Tischrunde"],
  "先吃面，再吃包子，最后吃瓜。": ["First noodles, then buns, then melon.", "Erst Nudeln, dann Brötchen, dann Melone."],
  茶点拍档: ["Tea Time", "Teestunde"],
  "一个带茶，一个带糖。": ["One brings the tea, one brings the sweets.", "Einer bringt den Tee, einer das Süße."],
  旅行团: ["Tour Group", "Reisegruppe"],
  "本来只想吃顿午饭，结果谁也没走。": [
    "They only came for lunch. Nobody has left yet.",
    "Sie wollten nur mittagessen. Gegangen ist noch keiner.",
  ],
  一路绿灯: ["Green Wave", "Grüne Welle"],
  "她拦车，他过街。快递从没迟到过。": [
    "She stops the traffic, he runs. No parcel was ever late.",
    "Sie hält den Verkehr an, er rennt. Kein Paket kam je zu spät.",
  ],
  水产专柜: ["Fish Counter", "Fischtheke"],
  "一个下海捞，一个放冰上。": [
    "One fetches the fish, one keeps it cool.",
    "Einer holt den Fisch, einer hält ihn kalt.",
  ],
  男女对唱: ["Duet", "Duett"],
  "一个在山顶唱，一个在楼顶唱。街坊们都戴耳塞。": [
    "One sings on mountains, one on roofs. The neighbors wear earplugs.",
    "Einer singt vom Berg, eine vom Dach. Die Nachbarn tragen Ohrstöpsel.",
  ],
  茶派之争: ["Tea Feud", "Teestreit"],
  "珍珠奶茶算不算茶？他们吵了好几年。": [
    "Is bubble tea tea? They have argued for years.",
    "Ist Bubble Tea Tee? Darüber streiten sie seit Jahren.",
  ],

  // Called by skills, and a guest.
  自愿的白鸽: ["Willing Dove", "Ehrentaube"],
  分你一点: ["Half Each", "Halbe-halbe"],
  "每啄三下，给放它出来的人叼一块面包屑。": [
    "Every third peck heals whoever let it out of the hat. With crumbs.",
    "Wer sie aus dem Hut ließ, wird bei jedem dritten Picken geheilt. Mit Krümeln.",
  ],
  临时工: ["Temp", "Aushilfe"],
  检查组喵组长: ["Checker Cat", "Prüfkater"],

  街坊: ["Neighbors", "Nachbarn"],
  江湖: ["Old Hands", "Alte Hasen"],
  潮玩: ["Trendsetters", "Trendsetter"],
  远客: ["Travelers", "Zugvögel"],
} satisfies Texts;
