import type { Table } from "#content/tab";
import { table } from "#content/table";

/** A command that the client itself carries out for developers. */
export interface ClientCommand {
  id: number;
  /** A key of texts, or the text itself. */
  name: string;
}

declare module "#content/tab" {
  interface Tables {
    /** Only in development builds. */
    GMclient: Table<ClientCommand>;
  }
}

export default table<ClientCommand>({
  1: { id: 1, name: "Trial battle" },
  2: { id: 2, name: "Battle log" },
});
