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
});
