import type { Table } from "#content/tab";
import { table } from "#content/table";

type Place = [x: number, y: number];
/** Where unions live, each with a season of its own. */
export interface UnionArea {
  name: string;
  /** Where people stand in the village: the player first. */
  location1: Place;
  location2: Place;
  location3: Place;
  location4: Place;
  location5: Place;
  location6: Place;
}

declare module "#content/tab" {
  interface Tables {
    unionArea: Table<UnionArea>;
  }
}

/** Around the pot, which stands in the same place everywhere. */
const area = (name: string): UnionArea => ({
  name,
  location1: [290, 1134],
  location2: [360, 836],
  location3: [260, 860],
  location4: [456, 860],
  location5: [448, 1134],
  location6: [196, 1090],
});

export default table<UnionArea>({
  1: area("港口"),
  2: area("山林"),
  3: area("海滩"),
  4: area("雪峰"),
});
