import type { Texts } from "#content/texts";

/** What the street says to somebody new. What to do is marked in red. */
export default {
  // In the street
  TALK_20: [
    "<color=#D9342B>点那只鸽子：</color>它没付钱，店长。",
    "<color=#D9342B>Tap that pigeon:</color> he never paid, Chef.",
    "<color=#D9342B>Tipp auf die Taube:</color> Sie hat nie bezahlt, Chef.",
  ],
  TALK_19: [
    "<color=#D9342B>手指按住街面：</color>老爆是您的主炮，按哪儿就炸哪儿。",
    "<color=#D9342B>Hold your finger on the street.</color> Old Pop, your cannon, fires right there.",
    "<color=#D9342B>Halt den Finger auf die Straße.</color> Knaller, deine Kanone, schießt genau dorthin.",
  ],
  TALK_2: [
    "<color=#D9342B>谁不付钱，就按住谁。</color>您的主炮老爆等着呢。",
    "<color=#D9342B>Hold your finger on whoever won’t pay.</color> Your cannon, Old Pop, is waiting.",
    "<color=#D9342B>Halt den Finger auf jeden, der nicht zahlt.</color> Deine Kanone Knaller wartet.",
  ],

  // The boss grows
  TALK_3: [
    "鸽子叫来了亲戚。店长，该给您升升级了！",
    "The pigeons called their cousins. Time to level you up, Chef!",
    "Die Tauben holen ihre Vettern. Zeit zum Leveln, Chef!",
  ],
  TALK_14: [
    "<color=#D9342B>升级：</color>一口气九级，老爆也跟着变强。",
    "<color=#D9342B>Level up:</color> nine levels at once. Old Pop grows with you.",
    "<color=#D9342B>Level hoch:</color> neun auf einmal. Knaller wächst mit.",
  ],
  TALK_15: [
    "<color=#D9342B>现在进阶，</color>还能升更多级。勋章都擦亮了。",
    "<color=#D9342B>Promote yourself</color> for more levels. I polished the Medals.",
    "<color=#D9342B>Befördere dich</color> für mehr Level. Die Orden sind poliert.",
  ],
  TALK_25: [
    "<color=#D9342B>点爆米花桶：</color>天上下爆米花，谁也躲不掉。",
    "<color=#D9342B>Tap the popcorn:</color> it rains on all of them.",
    "<color=#D9342B>Tipp aufs Popcorn:</color> Dann regnet es auf alle.",
  ],

  // The first of the crew
  TALK_5: ["店长，咱们的宝箱……在打呼噜？", "Chef, is our chest… snoring?", "Chef, schnarcht da unsere Kiste?"],
  TALK_26: [
    "<color=#D9342B>打开宝箱：</color>看看是谁在打呼噜。",
    "<color=#D9342B>Open the chest:</color> let’s see who is snoring.",
    "<color=#D9342B>Öffne die Kiste:</color> Mal sehen, wer da schnarcht.",
  ],
  TALK_6: [
    "睡得真香！谁敢动爆米花，先过我这关。",
    "Best nap ever! Nobody gets past me to the popcorn.",
    "Schön geschlafen! An mir kommt keiner zum Popcorn vorbei.",
  ],

  // Both of them grow
  TALK_8: [
    "<color=#D9342B>给我升一级，</color>我再多扛一只鸽子。",
    "<color=#D9342B>Level me up.</color> I can carry one more pigeon.",
    "<color=#D9342B>Level mich.</color> Ich schaffe noch eine Taube.",
  ],
  TALK_9: [
    "<color=#D9342B>还有我！</color>我送货从不迟到。",
    "<color=#D9342B>Me too!</color> I only drop parcels on pigeons.",
    "<color=#D9342B>Ich auch!</color> Meine Pakete treffen nur Tauben.",
  ],
  TALK_10: [
    "<color=#D9342B>回街上去！</color>爆米花要凉了。",
    "<color=#D9342B>Back to the street!</color> The popcorn is getting cold.",
    "<color=#D9342B>Zurück auf die Straße!</color> Das Popcorn wird kalt.",
  ],
  "先跟着手指走，店长": ["Follow the finger first, Chef.", "Erst dem Finger nach, Chef."],
  TALK_11: [
    "这条街归您了，店长。想去哪儿逛都行。",
    "The street is yours, Chef. Look around as you like.",
    "Die Straße gehört dir, Chef. Schau dich in Ruhe um.",
  ],

  // A great wave
  TALK_21: [
    "这么吵，我的包子都醒了。我来帮你，孩子。",
    "All this noise woke my buns. Let me help, dear.",
    "Der Lärm hat meine Brötchen geweckt. Ich helfe dir, Kind.",
  ],
  TALK_23: [
    "<color=#D9342B>点“自动”，</color>技能自己会放，你歇歇手。",
    "<color=#D9342B>Tap Auto.</color> Your skill runs by itself, so your hand can rest.",
    "<color=#D9342B>Tipp auf Auto.</color> Dein Trick läuft allein, deine Hand ruht.",
  ],
  TALK_24: [
    "瞧，还能腾出手来吃个包子。",
    "See? Now you have a hand free for a bun.",
    "Siehst du? Jetzt ist eine Hand frei zum Naschen.",
  ],
} satisfies Texts;
