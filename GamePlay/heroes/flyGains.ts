/*
 * Builds one label for attack and one for health over a button and leaves their flight to
 * `TweenUtils`. A view that is already closed gets none.
 */
import { attr } from "#content/attr";
import { tab } from "#content/tab";
import { build } from "#engine/build";
import type { Node } from "#engine/Node";
import { label } from "#engine/prefab";
import type { AnyView } from "#main/BaseView";
import { Lang } from "#main/text";
import { shortNumber } from "#uikit/numbers";
import { TweenUtils } from "#uikit/TweenUtils";

const ABOVE = 30;

/** What levels have brought, rising from the button that bought them. */
export function flyGains(view: AnyView, from: Node, { atk, hp }: { atk: number; hp: number }): void {
  if (view._closeFlag) return;
  const { x, y } = from.toWorld();
  // The labels become children of the root, so the button's place is translated into the root's
  // coordinates.
  const at = view.rootNode.toLocal(x, y);
  const text = (attribute: number, gain: number) => {
    const node = build(label(`${Lang(tab.attrDes[attribute]!.name)} +${shortNumber(gain)}`, "gainUp").d, {});
    view.rootNode.add(node, 1);
    node.setPositionXY(at.x, at.y + ABOVE);
    return node;
  };
  // Both start at the same spot, so the second is hidden first or the words would overlap.
  const [first, second] = [text(attr.atk, atk), text(attr.hp, hp)];
  second.visible = false;
  TweenUtils.flyAttrText(view.rootNode, first, second);
}
