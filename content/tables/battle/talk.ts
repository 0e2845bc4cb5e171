import type { Sound } from "#content/sounds/sounds";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** What the shop's people say, in bubbles and in the dialogues of the guide. */
export interface Talk {
  /** Who speaks: one of the cast. */
  image: string;
  name: string;
  /** Key of the text. */
  cn: string;
  sound?: Sound;
  /** Seconds until a bubble of its own goes by itself; without them it stays. */
  time1?: number;
}

declare module "#content/tab" {
  interface Tables {
    talk: Table<Talk>;
  }
}

const pip = (cn: string, more: Partial<Talk> = {}): Talk => ({ image: "courier", name: "包小达", cn, ...more });
const pow = (cn: string): Talk => ({ image: "boxer", name: "门墩叔", cn });
const granny = (cn: string, more: Partial<Talk> = {}): Talk => ({ image: "granny", name: "笼婆婆", cn, ...more });

export default table<Talk>({
  1: pip("TALK_1", { time1: 6 }),
  2: pip("TALK_2"),
  3: pip("TALK_3"),
  5: pip("TALK_5"),
  6: pow("TALK_6"),
  8: pow("TALK_8"),
  9: pip("TALK_9"),
  10: pip("TALK_10"),
  11: pip("TALK_11"),
  7: pow("TALK_7"),
  12: pip("TALK_12"),
  13: pow("TALK_13"),
  14: pip("TALK_14"),
  15: pip("TALK_15"),
  19: pip("TALK_19"),
  20: pip("TALK_20"),
  21: granny("TALK_21"),
  23: granny("TALK_23"),
  24: granny("TALK_24"),
  25: pip("TALK_25"),
  26: pip("TALK_26"),
  // In the city: on the first visit, over its houses, places for heroes and levels, then when a street can be opened.
  201: granny("TALK_201"),
  202: granny("TALK_202"),
  203: pow("TALK_203"),
  204: granny("TALK_204"),
  206: pip("TALK_206"),
  207: pip("TALK_207"),
  // Beside the skills of treasures.
  305: granny("TALK_305"),
  306: granny("TALK_306"),
  // To the treasures, and there; once each.
  307: granny("TALK_307", { time1: 8 }),
  308: granny("TALK_308", { time1: 8 }),
  // After the first hit in the mine.
  401: { image: "fixer", name: "丁当当", cn: "TALK_401" },
});
