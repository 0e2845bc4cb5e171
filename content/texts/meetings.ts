import type { Texts } from "#content/texts";

/** Where two rules meet on the main line: carriers from elsewhere, and visitors after its first round. */
export default {
  野餐加菜: ["Picnic with a Cook", "Picknick mit Koch"],
  "喂饭鸽听说公园有野餐，带着勺子就来了。": [
    "The Snack Doves heard of a picnic. They brought spoons.",
    "Die Futtertauben hörten von einem Picknick. Sie haben Löffel dabei.",
  ],
  "先打喂饭鸽，饿了再打篮子。": [
    "First the Snack Doves. Save the baskets for weak moments.",
    "Erst die Futtertauben. Die Körbe sind für schwache Momente.",
  ],
  公园停电: ["Lights Out", "Licht aus"],
  "路灯一灭，黑灯贩卖机就溜了进来。": [
    "The lamps went out, and the Gloomomats came in.",
    "Die Laternen gingen aus, und die Düstermaten kamen rein.",
  ],
  "先瞄准暗处，饿了再打篮子。": [
    "Aim into the dark first. Save the baskets.",
    "Erst ins Dunkle zielen, später auf die Körbe.",
  ],
  镜子里的盖子: ["Lids and Mirrors", "Deckel und Spiegel"],
  "盖子蟹进了镜子屋，很满意自己的样子。": [
    "The Lid Crabs found the mirrors. They like what they see.",
    "Die Deckelkrabben fanden die Spiegel. Sie gefallen sich.",
  ],
  "先掀盖子，再打镜子。": ["Lids off first, then the mirrors.", "Erst die Deckel weg, dann die Spiegel."],
  行李坐过山车: ["Luggage Ride", "Kofferfahrt"],
  "行李车买了票，安全带扣不上。": [
    "The Luggage Carts bought tickets. The seat belt won’t close.",
    "Die Kofferwagen haben Karten. Der Gurt geht nicht zu.",
  ],
  "趁远先打，别让它滑到门口。": [
    "Hit them from afar, before they roll to your door.",
    "Triff sie früh, bevor sie vor deine Tür rollen.",
  ],
  双份烟花: ["Double Fireworks", "Doppeltes Feuerwerk"],
  "镜子袋飘到码头，什么都成了双份。": [
    "The Mirror Bags came to the docks. Now there is two of everything.",
    "Die Spiegeltüten kamen zum Hafen. Jetzt gibt es alles doppelt.",
  ],
  "先打烟花蟹，再打镜子袋。": [
    "First the Rocket Crabs, then the Mirror Bags.",
    "Erst die Böllerkrabben, dann die Spiegeltüten.",
  ],
  船上开饭: ["Dinner on Board", "Essen an Bord"],
  "喂饭鸽上船当了厨师，水手们都不肯倒下。": [
    "A Snack Dove cooks on the ship. No sailor wants to fall.",
    "Eine Futtertaube kocht auf dem Schiff. Kein Matrose will umfallen.",
  ],
  "先打喂饭鸽，再打烟花蟹。": [
    "First the Snack Doves, then the Rocket Crabs.",
    "Erst die Futtertauben, dann die Böllerkrabben.",
  ],
  商场试吃: ["Free Samples", "Kostproben"],
  "喂饭鸽在商场门口摆了试吃台，盖子下面也有份。": [
    "The Snack Doves hand out samples, even under the lids.",
    "Die Futtertauben verteilen Kostproben, auch unter die Deckel.",
  ],
  "先掀盖子，再打喂饭鸽。": ["Lids off first, then the Snack Doves.", "Erst die Deckel weg, dann die Futtertauben."],
  商场熄灯: ["After Hours", "Ladenschluss"],
  "商场打烊，灯关了。黑灯贩卖机说，终于自在了。": [
    "The mall is closed and dark. The Gloomomats finally feel at home.",
    "Das Kaufhaus ist zu und dunkel. Die Düstermaten fühlen sich wie zu Hause.",
  ],
  "先瞄准暗处，再掀盖子。": ["Aim into the dark first, then lids off.", "Erst ins Dunkle zielen, dann auf die Deckel."],
  盖好的行李: ["Lids on Luggage", "Koffer mit Deckel"],
  "行李车塞得太满，盖子蟹坐上去帮忙压一压。": [
    "The Luggage Carts won’t close. The Lid Crabs sit on them to help.",
    "Die Kofferwagen gehen nicht zu. Die Deckelkrabben setzen sich drauf.",
  ],
  "先掀盖子，再趁远打行李车。": [
    "Lids off first. Then hit the carts from afar.",
    "Erst die Deckel weg, dann schnell die Kofferwagen.",
  ],
  末班车之后: ["Night Train", "Nachtzug"],
  "车站熄了灯，黑灯贩卖机还在等夜车。": [
    "The station is dark. The Gloomomats wait for the night train.",
    "Der Bahnhof ist dunkel. Die Düstermaten warten auf den Nachtzug.",
  ],
  "先瞄准暗处，再趁远打行李车。": [
    "Aim into the dark first. Then hit the carts from afar.",
    "Erst ins Dunkle zielen, dann schnell auf die Kofferwagen.",
  ],
  // Visitors after the first round.
  "他们听说这条街很热闹，带着老规矩一起来了。": [
    "They heard that this street is fun. They brought their own rules.",
    "Sie hörten, hier ist was los. Ihre Regeln haben sie dabei.",
  ],
  菜市场的客人: ["Market Visitors", "Besuch vom Markt"],
  老街口的客人: ["Corner Visitors", "Besuch von der Ecke"],
  美食街的客人: ["Food Visitors", "Besuch der Köche"],
  地铁站的客人: ["Subway Visitors", "Besuch per U-Bahn"],
  夜市的客人: ["Night Visitors", "Besuch bei Nacht"],
  商场的客人: ["Mall Visitors", "Besuch vom Kaufhaus"],
  火车站的客人: ["Station Visitors", "Besuch vom Bahnhof"],
  公园的客人: ["Park Visitors", "Besuch aus dem Park"],
  游乐场的客人: ["Carnival Visitors", "Besuch vom Rummel"],
  码头的客人: ["Dock Visitors", "Besuch vom Hafen"],
  "老朋友，老办法。": ["Old friends. You know what helps.", "Alte Freunde. Du weißt, was hilft."],
  "先打喂饭鸽，别让它们吃饱。": [
    "First the Snack Doves: no more feeding.",
    "Erst die Futtertauben: Schluss mit Füttern.",
  ],
  "跑得飞快：爆米花雨留给最挤的时候。": [
    "Very fast. Save the Popcorn Rain for the crowd.",
    "Sehr schnell. Popcornregen erst, wenn es eng wird.",
  ],
  "首领躲在后面：瞄准它！": ["The boss stays back: aim at him!", "Der Boss bleibt hinten: Ziel auf ihn!"],
  // What bosses ask for: a line beside their face.
  "先瞄准喂饭鸽：别让它们吃饱！": [
    "Aim at the Snack Doves: no more feeding!",
    "Ziel auf die Futtertauben: Schluss mit Füttern!",
  ],
  "瞄准黑灯贩卖机：只有您看得见！": [
    "Aim at the Gloomomats: only you can see them!",
    "Ziel auf die Düstermaten: Nur du siehst sie!",
  ],
  "先瞄准盖子蟹，掀掉盖子！": ["Aim at the Lid Crabs first: lids off!", "Ziel zuerst auf die Deckelkrabben!"],
  "行李车一倒就炸：趁远先打！": ["Luggage Carts burst: hit them from afar!", "Kofferwagen platzen: Triff sie früh!"],
  "伙伴饿了，就瞄准野餐鸽！": ["Crew weak? Aim at a Picnic Dove!", "Crew schwach? Ziel auf eine Picknicktaube!"],
  "先打镜子袋，动作要快！": ["Be quick: aim at the Mirror Bags!", "Schnell: Ziel auf die Spiegeltüten!"],
  "先瞄准烟花蟹，别让它放！": ["Aim at the Rocket Crabs first!", "Ziel zuerst auf die Böllerkrabben!"],
} satisfies Texts;
