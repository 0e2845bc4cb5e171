import { attr } from "#content/attr";
import { BOLTS, BUN, DIAMONDS, FAIR_TICKET, GOLD, TEA, TEST_TUBES } from "#content/items";

/** Constants of the game by number; a value is a number or a list. Those that several files read have names in content/settings.ts. */
export default {
  rows: {
    // How many levels are bought at once.
    3: [1, 5, 10, 50],
    // Level at which heroes are shown who are not owned.
    47001: 1,
    // The fair in which so many hires open those of the camps, and bring the tabs to choose between them.
    4: [0, 1, 40] as const,
    5: [0, 1, 10] as const,
    // Seconds that the news of a better fair stays.
    8: 3,
    // What whoever comes to the diamond bar for the first time gets, and the activity that must run for it.
    37501: [[DIAMONDS, 20]] as const,
    37502: 1,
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
    // From this VIP level on nobody is told to earn chances for missed cookies by tasks.
    30001: 1,
    // What the first to the sixth day that somebody makes up for in a group's week costs.
    49001: [20, 40, 60, 80, 100, 120].map((price) => [DIAMONDS, price]),
    // For whoever keeps the game where it is quick to find.
    9: [
      [FAIR_TICKET, 2],
      [TEA, 3],
    ] as const,
    // Decimals of the share of a guild boss that somebody took.
    26032: 1,
    // The chat: letters of a line and seconds between two, lines that come first, seconds between two looks at the newest one.
    32002: [60, 5] as const,
    32006: 50,
    32008: 3,
    // With other streets: from this day of the account, this stage and this day of the server on.
    32009: [7, 30] as const,
    32012: 7,
    // Friends at most, and gifts of theirs that can be claimed a day.
    29001: 50,
    29005: 30,
    // What an employer gets of the earnings, in thousandths.
    42002: 100,
    // What hired Chefs bring, and how much of the table's rate, in thousandths; fights a day; seconds that they work unpaid.
    42003: [GOLD, 100] as const,
    42004: 5,
    42011: 8 * 3600,
    // Minutes that a hired helper stays.
    4302: 30,
    // For so many levels there must be enough before a vehicle calls for them, by its colour from 4 on.
    34002: 2,
    34003: 3,
    34004: 4,
    34005: 5,
    // The speed-up item, and for how many minutes one lasts.
    4112: [TEA, 30] as const,
    // What each further change of name costs, changes a day, and whether the first is free.
    4600: [
      [DIAMONDS, 100],
      [DIAMONDS, 200],
    ] as const,
    4601: 3,
    4602: 1,
    // The picture of whoever has not chosen one, a row of show.
    35001: 2000,
    // Gold at a touch: diamonds that one takes at least, and how many are popped at once.
    11004: 9,
    11005: 5,
    // Parcels that end within so many seconds come first.
    22004: 3600,
    // Seconds without a touch until the game saves power, and how many won stages then call for a summary.
    12001: 180,
    12002: 3,
    // Seconds after which a round of the championship is cut short.
    4520: 35,
    // The race and the knock-out: rounds, seconds to bet, seconds to watch.
    4500: [6, 120, 120] as const,
    4501: [7, 120, 120] as const,
    // Most tokens of a bet, cheers a day, seconds before a start from which teams stand, groups of the knock-out.
    4507: 1000,
    4516: 3,
    4518: 600,
    4519: 8,
    // So many tokens lie on either side from the start, for odds that don't jump.
    4522: 500,
    // From this stage on, battles of the arena can be skipped.
    4212: 70130,
    // The mine: credits for a gift; boxes that open for nothing, and what the others cost; seconds for a diamond.
    4703: 200,
    4707: 1,
    4708: [
      [DIAMONDS, 20],
      [DIAMONDS, 50],
    ] as const,
    4712: 180,
    // What stands above the mine, and above its science.
    4716: [DIAMONDS, TEST_TUBES, BOLTS],
    4717: [DIAMONDS, TEST_TUBES, BOLTS],
    // The live show: streamers that open each seat, minutes for which topics are hot, cards with which it calls out; and for
    // how many levels there must be gifts before a streamer does, by quality.
    44001: [1, 2, 3, 5, 6, 7, 8, 9],
    44002: 1440,
    44003: 20,
    44005: [1, 1, 1, 1, 1],
    // The arena: what a further fight costs, the league that lets into the city's cup, free fights a day.
    4204: BUN,
    4205: 5,
    4208: 5,
    // Minutes after a season until its champions are named, and fights after which the show can be skipped.
    4221: 6,
    4222: 10,
    // Where the beaten get stronger: picture, word, row of systemOpen.
    // The tower: floors of a block and the box above them; seconds until a block's last floor can be skipped.
    7005: 11,
    7007: 20,
    // Tries a day at the camps' towers.
    7011: 3,
    // How often (ms) its button shines, and how many rewards still out of reach are listed.
    7008: 6000,
    7013: 3,
    // So many of the camps' floors are listed; from this stage on the tower shows that there are others.
    31101: 30,
    31102: 70120,
    7006: [
      ["icon/power", "升级英雄", 101],
      ["item/helmet", "装备", 130],
      ["icon/box", "开宝箱", 107],
    ] as const,
    // In the guide: seconds until a dialogue may be closed, and of a stage until somebody speaks.
    302: 1.5,
    303: 1.5,
    307: 1.5,
    308: 1.5,
    // The stage from which on nobody is shown the free seats of the team.
    5010: 70131,
    // The last stage on which new players are guided.
    9004: 70105,
    // Above this stage the pack for a first purchase is offered, and until this one its button calls out.
    9001: 70105,
    9002: 70110,
    // Seconds for which news of a new feature stays after a tap, and until the finger points at a reward that waits.
    304: 0.3,
    3010: 5,
    // Above a stage, who has so many chests of a kind opens so many at once.
    41001: [
      [70120, 30, 30],
      [70140, 50, 50],
    ] as const,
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
    // So many tips fit into the jar of Boss Street.
    25002: 12,
    // Players compared: from which stage and day of the server on the streamers count, and from which day favorites do.
    15007: 70176,
    15013: 1,
    15012: 1,
    // The order in which the card of two teams lists their seats.
    4413: [1, 2, 3, 4, 5, 6],
    // The buff that the winners of a duel's round keep for the next.
    4404: 1004,
    // What ten appraisals for diamonds save, in percent; what one costs, and ten one by one.
    24003: [10, 50, 500] as const,
    // With so many treasures there is a tab for those that can have another star.
    24002: 8,
    // The adventure: blessings to choose at the start, paid new offers, their prices, coins for doing without.
    21002: 2,
    21005: 1,
    21006: [50, 100, 150],
    21007: 20,
    // What enemies gain with each story that is over, in per mille: damage, armor, health.
    21010: 50,
    // The union: unions on a page of the list, ms until it can be drawn anew.
    26001: 20,
    26006: 3000,
    // Letters of its name, of its notice, and of a recruiting post before they are too many.
    26007: 16,
    26008: 60,
    26009: 60,
    // What founding takes: a VIP level (0: none), a price.
    26010: 0,
    26011: [DIAMONDS, 500] as const,
    // How far the village goes on to the left and to the right of the screen: 1 a part, 0 not at all.
    26012: [1, 1] as const,
    // Leaving it: minutes until one can join again, the first time, the second and so on; per mille of the coins that stay behind.
    26016: [0, 60, 720, 1440],
    26017: 100,
    // What recruiting posts cost, one after the other.
    26026: [0, 20, 50, 100, 100],
    26028: 3,
    // Days between two moves to another area, and what one costs.
    28051: 30,
    28052: [DIAMONDS, 200] as const,
    // Minutes on probation, envelopes that a member can take a day.
    26015: 24 * 60,
    26025: 5,
    // Helps that a wish takes; those that a member can give and get a day, and give one other member; those that are listed.
    26033: 8,
    26034: 10,
    26035: 30,
    26037: 16,
    26038: 2,
    // Days within which a member counts as active.
    26018: 3,
    // Attacks that each has in a war of the guilds, and so many a post takes.
    27003: 3,
    // The test kitchen: levels that a job needs before it can start over, and what that costs.
    27017: 5,
    27019: [DIAMONDS, 50] as const,
    // What a guild needs for it: its level, members, active ones.
    27005: [1, 5, 3] as const,
    // People of each side who walk about before it.
    27006: 8,
    27007: 8,
    // Minutes after its end until the boxes open.
    27009: 10,
    // Attributes for each spy that the guild has sent.
    27002: [
      [attr.atkPro, 10],
      [attr.hpPro, 10],
    ] as const,
  },
};
