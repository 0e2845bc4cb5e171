import type { Texts } from "#content/texts";

/** Other players: the arena, spars, and who works for whom. */
export default {
  ARENA_TIPS_1: ["打赢主线第{0}关，就能跳过", "Skip fights once you win stage {0}.", "Vorspulen geht nach Runde {0}."],

  切磋: ["Duel", "Duell"],
  "切磋只为开心，谁也不掉分": ["Just for fun: nobody loses points.", "Nur zum Spaß: Niemand verliert Punkte."],

  "谁给谁干活？": ["Who works for whom?", "Wer arbeitet für wen?"],
  来帮忙了: ["Hired", "Im Team"],
  自由了: ["Free", "Frei"],
  // The player against their own employer, for somebody's helper, and for somebody to become one.
  HIRE_MAIN_24: ["您不用再给{0}干活了", "You no longer work for {0}.", "Du arbeitest nicht mehr für {0}."],
  HIRE_MAIN_25: ["您还得给{0}干活", "You still work for {0}.", "Du arbeitest weiter für {0}."],
  HIRE_MAIN_50: ["{0}的帮手，现在给您干活", "{0}’s hired Chef now works for you.", "Neu bei dir: die Hilfe von {0}"],
  HIRE_MAIN_49: ["帮手还是给{0}干活", "The hired Chef still works for {0}.", "Die Hilfe arbeitet weiter für {0}."],
  HIRE_MAIN_52: ["{0}现在给您干活", "{0} now works for you.", "{0} arbeitet jetzt für dich."],
  HIRE_MAIN_51: ["{0}还是自己当家", "{0} still works alone.", "{0} arbeitet weiter allein."],
} satisfies Texts;
