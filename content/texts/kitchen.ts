import type { Texts } from "#content/texts";

/** The guild's test kitchen: recipes for each job, and a shelf of spices. */
export default {
  配方: ["Recipes", "Rezepte"],
  研究: ["Research", "Forschen"],

  // What is cooked with
  脆劲: ["Crunch", "Biss"],
  臭味: ["Stink", "Mief"],
  酸爽: ["Zing", "Pfiff"],
  辣味: ["Bite", "Feuer"],
  弹性: ["Bounce", "Schwung"],
  "配方先到{0}级": ["Needs recipe {0}", "Braucht Rezept {0}"],

  // Recipes
  "配方{0}": ["Recipe {0}", "Rezept {0}"],
  "五样都到{0}级：配方升级": ["All five at {0}: one level up", "Alle fünf auf {0}: Rezept +1"],
  "五样材料先到{0}级": ["All five need level {0}", "Alle fünf brauchen Level {0}"],
  "新配方好了！": ["A new recipe is ready.", "Ein neues Rezept ist fertig."],
  配方已经完美: ["The best there is", "Besser geht es nicht"],
  "还没煮出来：": ["Not cooked yet:", "Noch nicht gekocht:"],
  开煮: ["Cook", "Kochen"],
  铁肚皮: ["Iron Belly", "Eisenbauch"],
  爆椒拳: ["Chili Punch", "Chilifaust"],
  柠檬眼: ["Lemon Eyes", "Zitronenblick"],
  再来一碗: ["Second Helping", "Trostsuppe"],
  "全队受到的伤害减少{0.5*$ulevel}%。": [
    "Your whole crew takes {0.5*$ulevel}% less damage.",
    "Deine ganze Crew nimmt {0.5*$ulevel}% weniger Schaden.",
  ],
  "全队伤害提升{0.5*$ulevel}%。": [
    "Your whole crew deals {0.5*$ulevel}% more damage.",
    "Deine ganze Crew macht {0.5*$ulevel}% mehr Schaden.",
  ],
  "全队暴击提升{$ulevel}%。": [
    "Your whole crew gets {$ulevel}% more crit.",
    "Deine ganze Crew landet {$ulevel}% mehr Volltreffer.",
  ],
  "全队受到的治疗提升{$ulevel}%。": [
    "Healing does {$ulevel}% more for your whole crew.",
    "Heilung bringt deiner ganzen Crew {$ulevel}% mehr.",
  ],

  // Who drinks it
  谁喝: ["Crew", "Crew"],
  "谁喝：{0}": ["For every {0}", "Crew: {0}"],

  // Starting over
  重做: ["Reset", "Neu"],
  "重  做": ["Start over", "Neu anfangen"],
  "{0}的配方从头来过，材料全部退回。费用：{1}": [
    "Start over with {0}? You get everything back. Price: {1}",
    "{0}: von vorn anfangen? Du bekommst alles zurück. Preis: {1}",
  ],
  "{0}后才能重做": ["Again in {0}", "Wieder in {0}"],
  "总等级到{0}才用得着重做": ["You can start over at {0} levels.", "Neu anfangen geht ab {0} Leveln."],

  // The shelf
  "第{0}排调料": ["Shelf {0}", "Regal {0}"],
  "试了{0}次，全队都沾光": ["Tries so far: {0}. All heroes gain.", "{0}-mal probiert: Das hilft allen Helden."],
  什么都试过了: ["All tried", "Alles probiert"],
} satisfies Texts;
