import type { PerMille } from "./attrs";
import type { ArmsInfo } from "./camps";
import type { GuidBookInfo, TreasureInfo } from "./collections";
import type { ExclusiveInfo, HeroHangInfo } from "./gear";

/** What strengthens a hero or main gun beside its own growth, system by system. Absent ones add nothing. */
export interface FighterBonuses {
  /** Equipment set. */
  equipAddPro?: number[];
  /** Vehicle. */
  bookAddPro?: PerMille;
  /** Handbook. */
  guidBookInfo?: GuidBookInfo;
  /** Camps. */
  armsInfo?: ArmsInfo;
  treasureInfo?: TreasureInfo;
  /** Stars of all main guns. */
  gunAddPro?: PerMille;
  /** The hero's own item. */
  exclusiveInfo?: ExclusiveInfo;
  /** Awakening. */
  heroHangInfo?: HeroHangInfo;
  minerAddPro?: PerMille;
  /** Streamers. */
  vtuberAddPro?: PerMille;
}
