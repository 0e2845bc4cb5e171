import type { Texts } from "#content/texts";

/** On air: who is on stage, what it brings, and the letters that streamers write. */
export default {
  // The stage
  VTUBER_ON_AIR: ["直播中", "On air", "Live"],
  VTUBER_TOPICS: ["今日话题", "Hot today", "Heute heiß"],
  "{0}号位": ["Seat {0}", "Platz {0}"],
  "有{0}位主播就开": ["Streamers: {0}", "Ab {0} Streamern"],
  VTUBER_EMPTY_SEAT: ["谁来？", "Who’s next?", "Wer kommt?"],
  VTUBER_LIVE_LEVEL: ["直播{0}级", "Live level {0}", "Live-Level {0}"],
  VTUBER_NOBODY: [
    "舞台空着，请一位主播上场",
    "The stage is empty. Ask somebody up.",
    "Die Bühne ist leer. Hol jemanden.",
  ],
  VTUBER_TEN_SHOWS: ["播10场", "10 shows", "10-mal"],
  最佳搭配: ["Best team", "Bestes Team"],
  开始直播: ["Go live", "Senden"],
  主播已为最佳搭配: ["This is the best team already", "Das ist schon das beste Team"],
  "开播卡用完了，歇一会儿吧": ["No Live Cards left. Take a break.", "Keine Live-Karte mehr. Kurze Pause."],
  台上还没有人: ["Nobody is on stage yet", "Noch ist die Bühne leer"],
  "还有更合适的主播没上台。就这样开播？": [
    "Others would bring more today. Go live anyway?",
    "Andere bringen heute mehr. Trotzdem senden?",
  ],

  // Who is on today
  VTUBER_CAST: ["今天谁上场", "Who’s on today?", "Wer ist dran?"],
  "现在只有{0}个座位": ["Seats open so far: {0}", "Offene Plätze bisher: {0}"],
  先选一位主播: ["Choose somebody first", "Wähl erst jemanden aus"],

  // What it brings
  VTUBER_LIVE_AWARDS: ["直播奖励", "What shows bring", "Das bringt es"],
  VTUBER_SURPRISE: ["惊喜！", "Surprise!", "Überraschung!"],

  // Letters
  VTUBER_MAIL: ["来信", "Letter", "Brief"],
} satisfies Texts;
