// Bubbles that explain what was touched; their host puts them beside it.
import { box, type Kids, label, type Names, type Prefab, prefab, sprite } from "#engine/prefab";
import type { Sprite } from "#engine/Sprite";

/** Its class is a HintPanel, which turns the tail to what was touched. */
export const hintBubble = <G extends string, K extends Kids>(
  group: G,
  k: K,
): Prefab<G, Names<K> & { tailDown: Sprite; tailUp: Sprite }> =>
  prefab(
    group,
    { pic: "tex/ui/panel/bubble" },
    {
      ...k,
      tailDown: sprite("tex/ui/panel/bubbleTail", { w: 54, h: 36, bottom: -31, hidden: true }),
      tailUp: sprite("tex/ui/panel/bubbleTailUp", { w: 54, h: 36, top: -31, hidden: true }),
    },
  ) as Prefab as Prefab<G, Names<K> & { tailDown: Sprite; tailUp: Sprite }>;

/** A few lines of text. */
export const textBubble = () =>
  hintBubble("globalPrefab", {
    _pad: box({}, { text: label("", "body", { left: 28, right: 28, top: 22, bottom: 24 }) }),
  });
