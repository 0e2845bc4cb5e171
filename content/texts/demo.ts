// The trial version.
export default {
  试玩版: ["Trial version", "Testversion"],
  试玩到这里: ["That was the trial", "Das war die Testversion"],
  "谢谢您来试吃！整条街还长着呢：": [
    "Thanks for tasting! The street is much longer:",
    "Danke fürs Probieren! Die Straße ist viel länger:",
  ],
  "正式版有二十多位英雄、一百关、擂台、商会、探索和矿洞，还会记住您。": [
    "The whole game has over twenty heroes, a hundred stages, an arena, guilds, adventures and a mine. And it remembers you.",
    "Das ganze Spiel hat über zwanzig Helden, hundert Runden, eine Arena, Gilden, Streifzüge und eine Mine. Und es merkt sich, wer du bist.",
  ],
  再吃一轮: ["Once more", "Noch eine Runde"],
};
