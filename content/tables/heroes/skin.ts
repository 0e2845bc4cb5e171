import { attr } from "#content/attr";
import type { AttrValue } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** What heroes can wear. Every hero of the owner gets its attributes and power. */
export interface Skin {
  name: string;
  /** Whom it fits. */
  heroID: number;
  heroArt: number;
  attr: AttrValue[];
  /** Power. */
  sNum: number;
}

declare module "#content/tab" {
  interface Tables {
    skin: Table<Skin>;
  }
}

export default table<Skin>({
  115001: { name: "夜光反光背心", heroID: 101, heroArt: 101, attr: [[attr.atkPro, 20]], sNum: 60 },
  115002: { name: "金牌厨师服", heroID: 102, heroArt: 102, attr: [[attr.hpPro, 20]], sNum: 60 },
});
