import type { Table } from "#content/tab";
import { table } from "#content/table";

/** The area that is near, by the first two digits of a place's code. */
export interface AreaAdvice {
  recommend: number;
}

declare module "#content/tab" {
  interface Tables {
    ipRcmd: Table<AreaAdvice>;
  }
}

/** From the harbour on: east, west, south, north. */
const provinces = [
  [31, 32, 33, 34, 35, 36, 37, 71],
  [50, 51, 52, 53, 54, 61, 62, 63, 64, 65],
  [41, 42, 43, 44, 45, 46, 81, 82],
  [11, 12, 13, 14, 15, 21, 22, 23],
];

export default table<AreaAdvice>(
  Object.fromEntries(provinces.flatMap((codes, i) => codes.map((code) => [code, { recommend: i + 1 }]))),
);
