import { tab } from "#content/tab";
import type { Node } from "#engine/Node";
import type { SC_MiningDig, ShownItem } from "#proto/gen/messages";
import { S_itemShowType } from "#shared/ConstUtils";
import { itemPicture } from "#uikit/icons/itemLook";
import { type RewardEntry, showRewardView } from "#uikit/rewards";
import { TweenUtils } from "#uikit/TweenUtils";
import type { MineMap } from "./MineMap";
import { type DugCell, keyOf, type Place } from "./shaft";

/** How a find reaches the player: `flyRule` of its land. */
enum Fly {
  Rises = 1,
  Bursts,
  IsShown,
  ToTool,
}
const MANY = 12;
const WIDE = 150;

interface Targets {
  /** Where an item is counted, if that is seen. */
  counter(item: number): Node | undefined;
  tool(item: number): Node;
  /** Small pop-ups are open: auto dig goes on by itself. */
  shown(): void;
}

/** What was dug out flies to where it is counted. */
export class Finds {
  constructor(
    private readonly map: MineMap,
    private readonly layer: Node,
    private readonly to: Targets,
  ) {}

  /** The server says what was in which cell. */
  show(dug: readonly DugCell[], found: SC_MiningDig["mapReward"], extra: readonly ShownItem[]): void {
    const special: RewardEntry[] = [];
    for (const { land, ...place } of dug)
      for (const { id, count } of found[keyOf(place)]?.items ?? [])
        if (land.flyRule === Fly.IsShown) special.push({ id, count });
        else this.fly(place, id, count, land.flyRule, land.flyPic!);
    for (const [i, { id, count, showType }] of extra.entries())
      if (showType === S_itemShowType.MinerCard && dug[i])
        this.fly(dug[i], id, count, Fly.ToTool, tab.minerMapLand[1001]!.flyPic!);
    if (!special.length) return;
    showRewardView({ rewardData: special, type: 3 });
    this.to.shown();
  }
  private fly(place: Place, id: number, count: number, rule: Fly, pic: string): void {
    const from = this.map.spot(place);
    TweenUtils.flyIconText(from, this.layer, itemPicture(id), `+${count}`, 1.1);
    const counter = rule === Fly.Bursts ? this.to.counter(id) : undefined;
    if (counter) TweenUtils.BoomItem(from, counter, pic, MANY, 0.9, WIDE, WIDE);
    if (rule === Fly.ToTool) TweenUtils.BoomItem(from, this.to.tool(id), pic, 1, 1.3, 0, 0);
  }
}
