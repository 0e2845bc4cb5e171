import { attr } from "#content/attr";

/** Constants of the game by number; a value is a number or a list. */
export default {
  rows: {
    // How many levels are bought at once.
    3: [1, 5, 10, 50],
    // Level at which heroes are shown who are not owned.
    47001: 1,
    // Seconds that the result of a battle stays.
    6: 15,
    // Idle work: seconds that count at most, seconds between two takes, free quick claims a day.
    201: 8 * 3600,
    202: 60,
    205: 1,
    // What a hero's own clothes give, and their quality.
    45001: [],
    45002: 1,
    // Stars for everybody at once: offered from so many stars won on, when so many can be had, by so many heroes.
    43001: 20,
    43002: 4,
    43003: 3,
    // Decimals of the share of a guild boss that somebody took.
    26032: 1,
    // What an employer gets of the earnings, in thousandths.
    42002: 100,
    // Minutes that a hired helper stays.
    4302: 30,
    // The speed-up item, and for how many minutes one lasts.
    4112: [100003, 30],
    // What each further change of name costs, changes a day, and whether the first is free.
    4600: [
      [2, 100],
      [2, 200],
    ],
    4601: 3,
    4602: 1,
    // The picture of whoever has not chosen one, a row of show.
    35001: 2000,
    // Seconds without a touch until the game saves power, and how many won stages then call for a summary.
    12001: 180,
    12002: 3,
    // From this stage on, battles of the arena can be skipped.
    4212: 70130,
    // Where the beaten get stronger: picture, word, row of systemOpen.
    7006: [
      ["power", "升级英雄", 101],
      ["forge", "强化", 102],
      ["box", "开宝箱", 107],
    ],
    // In the guide: seconds until a dialogue may be closed, and of a stage until somebody speaks.
    302: 0.6,
    303: 1.5,
    307: 1.5,
    308: 1.5,
    // The stage from which on nobody is shown the free seats of the team.
    5010: 70131,
    // The last stage on which new players are guided.
    9004: 70105,
    // Above this stage the pack for a first purchase is offered.
    9001: 70105,
    // Seconds for which news of a new feature stays after a tap, and until the finger points at a reward that waits.
    304: 0.3,
    3010: 5,
    // Above a stage, who has so many chests of a kind opens so many at once.
    41001: [
      [70120, 30, 30],
      [70140, 50, 50],
    ],
    // From which factor on the enemies' morale has its first to fourth level.
    23001: 1.5,
    23002: 1.2,
    23003: 0.9,
    23004: 0,
    // So many pieces of news wait to run over the screen; boards for one login.
    46001: 10,
    401: 1,
    // Chapters beyond the current one that can be looked at.
    14001: 1,
    // The buff that the winners of a duel's round keep for the next.
    4404: 1004,
    // Attributes for each time the union sends a player to war.
    27002: [
      [attr.atkPro, 10],
      [attr.hpPro, 10],
    ],
  },
};
