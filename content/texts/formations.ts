import type { Texts } from "#content/texts";

/** Putting a team together. */
export default {
  HERO_14: ["远程伙计站不了这个工位", "Shooters can’t stand here.", "Fernkampf passt hier nicht hin."],
  HERO_15: ["近战伙计站不了这个工位", "Fighters can’t stand here.", "Nahkampf passt hier nicht hin."],
  HERO_16: ["这个工位还没开放", "This spot isn’t open yet.", "Der Platz ist noch zu."],
  HERO_18: ["正在上班", "On the job", "Im Dienst"],
  HERO_22: ["阵容已保存", "Team saved", "Team gespeichert"],
  HERO_23: ["换谁上场", "Who’s next?", "Wer kommt?"],
  CHARACTER_TEXT_30: ["恢复默认", "Reset", "Standard"],
  CHARACTER_TEXT_31: ["又用回主线阵容了", "Your main team is back.", "Dein Hauptteam ist wieder da."],

  // What the boards are called.
  主线阵容: ["Main team", "Hauptteam"],
  擂台进攻: ["Arena attack", "Arena: Angriff"],
  擂台防守: ["Arena defense", "Arena: Abwehr"],
  金库阵容: ["Vault team", "Tresorteam"],
  检查日阵容: ["Inspection team", "Prüfungsteam"],
  巅峰进攻: ["City Cup attack", "Stadtpokal: Angriff"],
  巅峰防守: ["City Cup defense", "Stadtpokal: Abwehr"],
  探索阵容: ["Adventure team", "Streifzug-Team"],
  爬塔阵容: ["Tower team", "Turmteam"],
  首领阵容: ["Boss team", "Boss-Team"],
  街坊塔: ["Neighbors’ Tower", "Turm der Nachbarn"],
  江湖塔: ["Old Hands’ Tower", "Turm der Alten Hasen"],
  潮玩塔: ["Trendsetters’ Tower", "Turm der Trendsetter"],
  远客塔: ["Travelers’ Tower", "Turm der Zugvögel"],
  商会首领: ["Guild boss", "Gildenboss"],
  商会战进攻: ["Clash attack", "Gildenkampf: Angriff"],
  商会战防守: ["Clash defense", "Gildenkampf: Abwehr"],
  切磋进攻: ["Duel attack", "Duell: Angriff"],
  切磋防守: ["Duel defense", "Duell: Abwehr"],
  招工对决: ["Hiring battle", "Kampf um Hilfe"],
  试用阵容: ["Tryout", "Probelauf"],

  进攻阵容: ["Attack", "Angriff"],
  防守阵容: ["Defense", "Abwehr"],
  Z_15: ["推荐", "Best", "Best"],
  这一层的好手: ["They shine here", "Hier glänzen"],
  GHBOSS_39: ["{0}：{1} {2}", "{0}: {1} {2}", "{0}: {1} {2}"],
  GHBOSS_40: ["{0}：{1} {2}", "{0}: {1} {2}", "{0}: {1} {2}"],
  ZYPT_14: [
    "这座塔只让{0}的人上楼，其他人在门口等",
    "Only {0} may climb. The rest wait outside.",
    "Hier klettern nur {0}. Der Rest wartet draußen.",
  ],
  ZYPT_19: ["门口等", "Outside", "Draußen"],
  一键上阵: ["Best team", "Bestes Team"],
  "这里只让{0}阵营的英雄上楼": ["Only {0} may climb here.", "Hier klettern nur {0}."],
  挑战: ["Fight", "Kämpfen"],

  "谁来替我看一会儿？": ["Who covers for me?", "Wer vertritt mich?"],
  "还没有{0}阵营的英雄": ["No {0} here yet.", "Noch niemand da: {0}"],
  "谁来接班，等级和装备就归谁": [
    "Whoever takes over gets this level and gear.",
    "Wer übernimmt, bekommt Level und Sachen dazu.",
  ],
  "等级、阶级和装备都留下，围裙还是热的": [
    "Level, rank and gear stay. The apron is still warm.",
    "Level, Rang und Sachen bleiben. Die Schürze ist noch warm.",
  ],
  全额: ["All of it", "Alles"],

  // What heroes bring along, to trade
  "点两位，互换等级和阶级": ["Tap two: they swap level and rank", "Tipp zwei an: Sie tauschen Level und Rang"],
  "点两位，互换装备": ["Tap two: they swap their gear", "Tipp zwei an: Sie tauschen ihre Sachen"],
  "谁和{0}换？": ["Who swaps with {0}?", "Wer tauscht mit {0}?"],
  更换: ["Trade", "Tauschen"],
} satisfies Texts;
