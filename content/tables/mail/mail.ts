import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Letters that the game writes itself; their texts are keys for every language. */
export interface MailRow {
  /** 1 to this player, 2 news for everybody. */
  type: 1 | 2;
  /** The highest lie on top. */
  level: number;
  title: string;
  /** "param1", "param2" … stand for what is filled in. */
  content: string;
  sender: string;
  /** "param1" is a list of items, "id×count,id×count". */
  lists?: true;
  /** Days until it is thrown away. */
  duration: number;
}

declare module "#content/tab" {
  interface Tables {
    mail: Table<MailRow>;
  }
}

const letter = (name: string, type: MailRow["type"] = 1, level = 1): MailRow => ({
  type,
  level,
  title: `MAIL_${name}_TITLE`,
  content: `MAIL_${name}_TEXT`,
  sender: "MAIL_SENDER",
  duration: 30,
});

export default table<MailRow>({
  1: letter("WELCOME", 1, 2),
  2: letter("PIGEONS", 2),
  3: letter("FIRST_RIDE"),
  // For whoever comes back after a long time.
  4: letter("COME_BACK", 1, 3),
  // What lay in letters that were too old.
  5: { ...letter("KEPT", 1, 3), lists: true },
  // The arena: its evenings and ends of seasons, in the street and in the city, and the champion's treat.
  11: letter("STREET_DAY"),
  12: letter("STREET_SEASON", 1, 2),
  13: letter("CITY_DAY"),
  14: letter("CITY_SEASON", 1, 2),
  15: letter("CITY_TREAT", 1, 2),
  // The duels: every evening in the street, and the end of a season in the city.
  16: letter("DUEL_DAY"),
  17: letter("DUEL_SEASON", 1, 2),
  // Prizes of an adventure that nobody claimed before its chapter ended.
  20: letter("RUN_PRIZES"),
  // What somebody has earned and did not take in time: from a star, from all other events.
  21: letter("GUEST"),
  22: letter("EVENT"),
  // Paid for: something that was sold out by then, and days of a card that nobody claimed.
  23: letter("PAID_LATE", 1, 2),
  24: letter("CARD_LEFT", 1, 2),
  // Somebody was sent away from their guild.
  31: letter("GUILD_OUT"),
  // Boxes of the guild's piggy bank that somebody left closed.
  32: letter("GUILD_BOXES"),
  // What somebody has earned in the guilds' war and left there, and the prize of its season.
  34: letter("WAR_LEFT"),
  35: letter("WAR_SEASON", 1, 2),
  // A place among those who hit a boss of the guild.
  36: letter("BOSS_PLACE"),
  // The championship: the points of its race, and the places at its end.
  18: letter("RACE"),
  19: letter("CHAMPIONSHIP", 1, 2),
});
