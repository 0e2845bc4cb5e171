import type { Texts } from "#content/texts";

/** Hired Chefs, the cup that they fill, and whoever employs the player. */
export default {
  招工: ["Hire", "Anheuern"],
  "打赢别的店长，请他来帮忙": ["Beat other Chefs, and they help you.", "Besiege andere Chefs, dann helfen sie dir."],
  "到达第{0}关，就多一个位子": ["One more seat at stage {0}", "Noch ein Platz ab Runde {0}"],
  空位: ["Free", "Frei"],

  // The employer
  您的东家: ["You work for", "Arbeitgeber"],
  已分走: ["Share so far", "Anteil bisher"],
  争取自由: ["Break free", "Befreien"],
  "您自己当家，没人分成": ["You keep all you earn.", "Du behältst alles."],

  // Whoever works here, and what they have earned
  放走: ["Let go", "Freigeben"],
  找人帮忙: ["Find someone", "Jemand finden"],
  HIRE_MAIN_14: ["累计", "Earned", "Verdient:"],
  HIRE_MAIN_17: ["杯子里", "In the cup", "Im Becher"],
  HIRE_MAIN_18: ["东家分走", "Your employer’s share", "Anteil des Arbeitgebers"],
  HIRE_MAIN_20: ["没人分成", "Nobody takes a share", "Niemand zieht etwas ab"],
  HIRE_MAIN_19: ["归您", "For you", "Für dich"],
  HIRE_MAIN_21: [
    "这里还有个位子，吸管都备好了",
    "A free seat. The straw is ready.",
    "Ein freier Platz. Der Strohhalm liegt bereit.",
  ],
  HIRE_MAIN_60: [
    "让{0}回自己店里吗？挣到的会先结清。",
    "Let {0} go? What they have earned is yours first.",
    "Darf {0} gehen? Was verdient ist, bekommst du vorher.",
  ],
  HIRE_MAIN_66: [
    "有人八小时没结账，不再挣钱了。收下杯子里的，就接着干。",
    "After 8 hours nobody earns more. Claim the cup, and they go on.",
    "Nach 8 Stunden verdient niemand mehr. Leere den Becher, dann geht es weiter.",
  ],
  HIRE_MAIN_15: [
    "打赢别的店长，他就来给您帮忙，每小时往杯子里添金币，最多攒八小时。有东家的店长，得先打赢东家。\n您要是输给别人，也会有东家，您的帮手们挣的，东家分走一成。打赢东家就自由了。\n每天{00:00}，次数重新算。",
    "Beat another Chef, and they work for you. Each hour they put gold into the cup, for 8 hours at most. If they work for somebody, beat that employer.\nWhoever beats you employs you and gets 10% of what your hired Chefs earn. Beat them to be free.\nYou get new fights at {00:00}.",
    "Besiegst du andere Chefs, arbeiten sie für dich. Jede Stunde kommt Gold in den Becher, höchstens 8 Stunden lang. Wer schon für jemanden arbeitet, dessen Arbeitgeber musst du besiegen.\nWer dich besiegt, wird dein Arbeitgeber und bekommt 10% von dem, was deine Angeheuerten verdienen. Besiege ihn, dann bist du frei.\nUm {00:00} zählen deine Kämpfe neu.",
  ],

  // News
  HIRE_MAIN_58: [
    "您输给了{0}，现在给他帮忙。您的帮手们挣的，他分走{1}%。打赢他，就自由了。",
    "{0} beat you, so now you work for them. They get {1}% of what your hired Chefs earn. Beat them to be free.",
    "{0} hat gewonnen: Jetzt arbeitest du dort. {1}% vom Verdienst deiner Angeheuerten gehen dorthin. Gewinne, dann bist du frei.",
  ],
  HIRE_MAIN_59: ["被别人请走的帮手：{0}位", "Hired Chefs won away from you: {0}", "Von dir abgeworben: {0}"],

  // Whom to hire
  HIRE_MAIN_40: ["找人帮忙", "Hire a Chef", "Chef anheuern"],
  HIRE_MAIN_44: ["实力相近", "Similar", "Ähnlich"],
  HIRE_MAIN_45: ["没有东家", "Free", "Frei"],
  HIRE_MAIN_46: ["好友", "Friends", "Freunde"],
  HIRE_MAIN_3: ["东家", "Works for", "Bei"],
  HIRE_MAIN_47: ["今天的{1}次都用完了", "Today’s {1} fights are used up", "Heute keine Kämpfe mehr (von {1})"],
  HIRE_MAIN_48: ["今天还能争{0}/{1}次", "Fights left today: {0}/{1}", "Kämpfe heute: noch {0}/{1}"],
  HIRE_MAIN_53: ["今天的次数用完了，明天再来", "No fights left today", "Heute keine Kämpfe mehr"],
  HIRE_MAIN_55: ["先写下名字", "Type a name first.", "Schreib erst einen Namen."],
  HIRE_MAIN_56: ["刚换过，过半分钟再换", "New faces come every 30 seconds.", "Neue kommen alle 30 Sekunden."],
  HIRE_MAIN_63: ["这就是您自己", "That’s you.", "Das bist du."],
  HIRE_MAIN_64: ["已经在给您帮忙了", "Already works for you", "Arbeitet schon für dich"],
  HIRE_MAIN_65: ["您正在给这位店长帮忙", "You work for this Chef.", "Du arbeitest für diesen Chef."],
  店长的名字: ["A Chef’s name", "Name eines Chefs"],
  抢过来: ["Win over", "Abwerben"],
  请来帮忙: ["Hire", "Anheuern"],
  "打赢{0}": ["Beat {0}", "Gegen {0}"],
  无: ["nobody", "niemandem"],
} satisfies Texts;
