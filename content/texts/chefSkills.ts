import type { Texts } from "#content/texts";

/** Chef skills: what the player casts, and what comes along with it. */
export default {
  爆米花雨: ["Popcorn Rain", "Popcornregen"],
  "三锅爆米花从天而降，每锅{100+$ulevel*10}%攻击，砸得人群满地找牙。": [
    "Three pans of popcorn rain down, each with {100+$ulevel*10}% attack. Umbrellas don’t help.",
    "Drei Pfannen Popcorn regnen herab, jede mit {100+$ulevel*10}% Angriff. Schirme helfen nicht.",
  ],
  大喇叭促销: ["Loud Sale", "Brüllpreise"],
  "一声“全场一折”，满街愣住两秒半，挨{54+$ulevel*6}%攻击。首领不吃这套。": [
    "Enemies stand still for 2.5 seconds and take {54+$ulevel*6}% attack. Bosses never stop for a sale.",
    "So billig, dass die Straße 2,5 Sekunden stillsteht. Nur Bosse nicht. {54+$ulevel*6}% Angriff.",
  ],
  卷帘门: ["Shutters", "Rollladen"],
  "哗啦一声拉下卷帘门，全队有了护盾。": [
    "Rattle, rattle, down they come: a shield for the whole team.",
    "Ratter, ratter, zu ist er: Schild fürs ganze Team.",
  ],
  打烊前五分钟: ["Last Call", "Gleich zu"],
  "马上打烊，四秒之内，全队谁也不许倒下。": [
    "Closing time. For 4 seconds, nobody on the team can fall.",
    "Feierabend naht. 4 Sekunden lang fällt niemand im Team um.",
  ],
  员工餐: ["Staff Meal", "Teamessen"],
  "给饿得最惨的伙伴加餐，回{34+$ulevel}%的血，吃饱了接着干。": [
    "Whoever is weakest heals {34+$ulevel}% of their health. Chew, then fight on.",
    "Wer am schwächsten ist, bekommt {34+$ulevel}% Leben. Erst kauen, dann weiterkämpfen.",
  ],
  双倍工资: ["Double Pay", "Doppellohn"],
  "工资翻倍，干劲也翻倍：全队出手更快，打得更疼。": [
    "Twice the pay, twice the effort: the team attacks faster and hits harder.",
    "Doppelter Lohn, doppelter Schwung: Das Team greift schneller und härter an.",
  ],
  "叫来两位临时工，干满十二秒，日结。": [
    "Calls in two temps for 12 seconds. They are paid in sandwiches.",
    "Ruft zwei Aushilfen für 12 Sekunden. Bezahlt wird in Brötchen.",
  ],
  拖车来了: ["Tow Truck", "Abschlepper"],
  "违停的统统拖走：一条线上的敌人全被撞飞，受{135+$ulevel*15}%攻击的伤害。": [
    "No parking: a truck rams everybody in one line with {135+$ulevel*15}% attack.",
    "Parkverbot: Ein Laster rammt alle in einer Linie mit {135+$ulevel*15}% Angriff.",
  ],

  外卖加急: ["Rush Order", "Eilauftrag"],
  门口清场: ["All Clear", "Tür frei"],
  加班咖啡: ["Late Coffee", "Spätkaffee"],
  员工帽: ["Staff Cap", "Teammütze"],
  面包车: ["Bread Van", "Brotauto"],
  回旋法棍: ["Baguetterang", "Baguetterang"],
} satisfies Texts;
