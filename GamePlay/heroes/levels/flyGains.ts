import { attr } from "#content/attr";
import { tab } from "#content/tab";
import { build } from "#engine/build";
import type { Node } from "#engine/Node";
import { label } from "#engine/prefab";
import { Lang } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { shortNumber } from "#uikit/numbers";
import { TweenUtils } from "#uikit/TweenUtils";

/** The gains end just above the button, and so below what counts the medals. */
const BELOW = 60;
const TOP = 998;

/** What levels have brought, rising from the button that bought them, over all that the screen shows. */
export function flyGains(from: Node, { atk, hp }: { atk: number; hp: number }): void {
  const layer = ViewManager.Instance().getCurView()?.rootNode;
  if (!layer || from.isDestroying()) return;
  const { x, y } = from.toWorld();
  const at = layer.toLocal(x, y);
  const text = (attribute: number, gain: number) => {
    const node = build(label(`${Lang(tab.attrDes[attribute]!.name)} +${shortNumber(gain)}`, "gainUp").d, {});
    layer.add(node, TOP);
    node.scale = 0;
    node.setPositionXY(at.x, at.y - BELOW);
    return node;
  };
  const [first, second] = [text(attr.atk, atk), text(attr.hp, hp)];
  second.visible = false;
  TweenUtils.flyAttrText(layer, first, second);
}
