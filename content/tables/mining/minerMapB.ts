/*
 * Draws sixty rows of the mine with the signs of minerMapA, whose parser numbers them from 0
 * again, so both maps share the keys 0 to 59. Each room's digit needs dots beside it and in the
 * row below, as wide as the room.
 */
import type { Table } from "#content/tab";
import { table } from "#content/table";
import { drawn, type MinerMapRow } from "#content/tables/mining/minerMapA";

declare module "#content/tab" {
  interface Tables {
    minerMapB: Table<MinerMapRow>;
  }
}

/** What comes below the first map, again and again. */
export default table<MinerMapRow>(
  drawn(`
    ssrrbr gsssss bsssss srrBss sTrsdr sxsssr
    s2.sst b..sss sssbts stssss ssstsr sstrss
    grrsrs sstsrs sDssss sxs4.. sss... rsrssg
    ssdssr srsTss Brssss srsrgs sTrsss ssTrss
    6..rbs ...sss rsssrb ssrrBs tsssss sksbrs
    Bsssss ssbsss srrses 8..... ...... lrsssr
    ssdsss ssbsrr sssdss stsTss rstsss stssss
    bgsssr ss4..s ts...s ssssds sssbsr rssrtb
    sxsrss rsrbsr tsrtrs ssrrss 5..sss ...ssr
    sBssrx sTrssr ssssst srssds sessss ssrsbs
  `),
);
