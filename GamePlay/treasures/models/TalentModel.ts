import { tab } from "#content/tab";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { Privilege } from "#proto/gen/messages";
import { capAt, type Gift, sumOf, talentGift, treasureGift, valueAt } from "../rules/talentRules";
import { levelOf, maxLevel, maxStar, starOf } from "../rules/treasureRules";

type ByAttribute = { [attribute: number]: number };
/** Values that belong to a key of their own. */
const KEYED = 1;
const FIXED = 1;

/** What treasures, streamers and VIP levels make better for good. */
export class TalentModel extends BaseModel<undefined, Privilege> {
  override _baseData: Privilege = { progress: {} };

  setData(record: Privilege): void {
    this._baseData = record;
  }
  updateData({ progress }: Partial<Privilege>): void {
    this._baseData = { progress: { ...this._baseData.progress, ...progress } };
    this.reflashData();
  }

  /** How much a method has counted. */
  getTalenTArg(method: number): number {
    return this._baseData.progress[method] ?? 0;
  }
  getActivedTalents(): readonly number[] {
    return [
      ...getModel("TreasureModel").getActivedTals(),
      ...getModel("VtuberModel").getVtuberTalentIds(),
      ...getModel("UserModel").getVipTalentIds(),
    ];
  }
  getTalentData(ids: readonly number[]): { [type: number]: number | { [key: number]: number } } {
    const types = new Set(ids.map((id) => tab.Talent[id]?.type ?? 0));
    const all = [...types].map((type) => [type, type === KEYED ? keyed(ids) : sumOf(ids, type)] as const);
    return Object.fromEntries(all.filter(([, value]) => value !== undefined)) as { [type: number]: number };
  }
  /** Nothing when no talent is about it. */
  getTalentValueByType(type: number): number | undefined {
    return sumOf(this.getActivedTalents(), type);
  }

  /**
   * Of a treasure's talent, or of a talent alone: value and cap now; the values at the next star and level; the caps there;
   * and both at the star before.
   */
  getValue103(treasure: number | undefined, talentId?: number, previous = false, most = false): number[] {
    const info = treasure ? getModel("TreasureModel").getTreasureInfo(treasure) : undefined;
    const talent = tab.Talent[talentId ?? tab.treasure[treasure ?? 0]?.effecttype ?? 0]!;
    let [star, level] = talentId ? [0, 0] : [starOf(info) - 1, levelOf(info)];
    if (most && !talentId) {
      const ready = getModel("TreasureModel").checkCanCompose(treasure!);
      [star, level] = ready ? [0, 0] : [maxStar() - 1, maxLevel()];
    }
    const at = (s: number, l: number) => [valueAt(talent, s, l), capAt(talent, s, l)] as const;
    const [[now, cap], [byStar, capByStar], [byLevel, capByLevel]] = [
      at(star, level),
      at(star + 1, level),
      at(star, level + 1),
    ];
    const before = previous ? at(star - 1, level) : [0, 0];
    return [now, cap, byStar, byLevel, capByStar, capByLevel, ...before];
  }

  /** What the talent of a treasure adds, to all heroes and to those of a job. */
  getTreaTalentAttr(treasure: number): { normal: ByAttribute; treaLbAttr: { [job: number]: ByAttribute } } {
    const info = getModel("TreasureModel").getTreasureInfo(treasure);
    const [normal, treaLbAttr] = byJob(treasureGift(treasure, info, this._baseData.progress));
    return { normal, treaLbAttr };
  }
  /** The same of a talent that a streamer lends. */
  getVtuberTalentAttr(talent: number): { normal: ByAttribute; vtuberLbAttr: { [job: number]: ByAttribute } } {
    const [normal, vtuberLbAttr] = byJob(talentGift(tab.Talent[talent]));
    return { normal, vtuberLbAttr };
  }
}

function byJob(gift: Gift | undefined): [all: ByAttribute, ofJob: { [job: number]: ByAttribute }] {
  if (!gift) return [{}, {}];
  const values = { [gift.attribute]: gift.value };
  return gift.job ? [{}, { [gift.job]: values }] : [values, {}];
}

function keyed(ids: readonly number[]): { [key: number]: number } {
  const values: { [key: number]: number } = {};
  for (const id of ids) {
    const { type, method, para1, para2 } = tab.Talent[id] ?? {};
    if (type === KEYED && method === FIXED) values[para1![0]!] = (values[para1![0]!] ?? 0) + (para2?.[0] ?? 0);
  }
  return values;
}
