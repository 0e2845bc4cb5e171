import type { Texts } from "#content/texts";

/** What heroes wear. */
export default {
  恐龙睡衣: ["Dino Pajamas", "Dino-Pyjama"],
  醒狮套装: ["Lion Dancer", "Löwentanz"],
  平时的打扮: ["Everyday", "Alltag"],

  SKIN_BUTTON_ACTIVATE: ["拆包装", "Unwrap", "Auspacken"],
  SKIN_BUTTON_USE: ["穿上", "Wear", "Anziehen"],
  SKIN_HERO_UNGOTTEN: ["人还没来上班，先招到再说", "Hire this hero first.", "Erst einstellen, dann anziehen."],
  SKIN_WEARED_TIPS: ["已经穿在身上了", "This one is on already.", "Das ist schon angezogen."],
  SKIN_IIUSTRATION: [
    "拆开包装的皮肤，不穿也给全队加成。",
    "Unwrapped outfits help the whole crew, worn or not.",
    "Ausgepackte Outfits helfen der ganzen Crew, auch im Schrank.",
  ],
  SKIN_FROM_BOOK: [
    "图鉴奖励里有，多给英雄升星",
    "A handbook reward: collect stars.",
    "Gibt es im Heldenbuch: Sammle Sterne.",
  ],

  穿戴中: ["Worn", "Angezogen"],
  新皮肤到货: ["New outfit", "Neues Outfit"],
  洗得最勤的一套: ["Washed more often than any other", "Wird am häufigsten gewaschen"],
  还没拆包装: ["Still wrapped", "Noch eingepackt"],
  给全队加成: ["For the whole crew", "Für die ganze Crew"],
  "太合身了！": ["What a fit!", "Sitzt perfekt!"],
} satisfies Texts;
