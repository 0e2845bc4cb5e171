import type { Texts } from "#content/texts";

/** Outfits, and what players show themselves with: titles, frames, pictures, rides. */
export default {
  夜光反光背心: ["Glow Vest", "Leuchtweste"],
  金牌厨师服: ["Golden Apron", "Goldschürze"],

  街坊的老朋友: ["Friend of the Street", "Gute Seele"],
  "攻击 +{1}": ["Attack +{1}", "Angriff +{1}"],
  开店第一周: ["First week of the shop", "Erste Woche im Laden"],
  整条街的骄傲: ["Pride of the Street", "Stolz der Straße"],
  "生命 +{1}": ["Health +{1}", "Leben +{1}"],
  商会战第一名: ["Guild clash, first place", "Gildenkampf, Platz eins"],

  遮阳棚: ["Awning", "Markise"],
  "红白条纹，老店的味道": ["Red and white, smells of old times", "Rot-weiß und duftet nach früher"],
  霓虹灯: ["Neon Lights", "Neonlicht"],
  晚上也看得见: ["Easy to see at night", "Auch nachts gut zu sehen"],

  店长: ["Chef", "Chef"],
  每位店长都有: ["Every Chef has it", "Haben alle Chefs"],
  "招到{0}就能换上": ["Comes with {0}", "Kommt mit {0}"],

  送货小三轮: ["Delivery Trike", "Lieferdreirad"],
  后斗还能坐人: ["Room for a friend in the back", "Hinten ist Platz für Freunde"],
} satisfies Texts;
