import { caps, dishes } from "#content/badges";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** What a union's badge is put together from. */
export interface UnionHead {
  id: number;
  icon: string;
  /** The area that alone may use it; 0: everybody. */
  area: number;
  /** 2: the head, a dish; 1: the flag, the cap under it. */
  type: number;
  /** Of a cap: the union's cloth has it, too. */
  color?: string;
}

declare module "#content/tab" {
  interface Tables {
    unionHead: Table<UnionHead>;
  }
}

const [FLAG, HEAD] = [1, 2];
/** Those for all are numbered from the first on, those of an area from 10 x its number above that. */
const rows = (type: number, first: number, parts: readonly { [name: string]: string }[]): [number, UnionHead][] =>
  parts.flatMap((some, area) =>
    Object.entries(some).map(([icon, look], i): [number, UnionHead] => {
      const id = first + 10 * area + i;
      return [id, type === FLAG ? { id, icon, area, type, color: look } : { id, icon, area, type }];
    }),
  );

export default table<UnionHead>(Object.fromEntries([...rows(HEAD, 1, dishes), ...rows(FLAG, 101, caps)]));
