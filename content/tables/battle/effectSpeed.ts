import type { Table } from "#content/tab";
import { table } from "#content/table";

declare module "#content/tab" {
  interface Tables {
    /** Effects that play faster or slower than the others, by name; 1 is their pace. */
    effectSpeed: Table<{ sp: number }>;
  }
}

export default table<{ sp: number }>({
  bbs: { sp: 0.6 },
  bossBunker: { sp: 0.6 },
  drone: { sp: 2 },
  gourmet: { sp: 0.3 },
  hit: { sp: 1.5 },
  hitBlue: { sp: 1.5 },
  hitGreen: { sp: 1.5 },
  hitPurple: { sp: 1.5 },
});
