/*
 * Draws one door from a `Behind`: the scene picks pictures and lock, and `go` becomes the tap. The
 * door keeps nothing of its own between calls, so `show` sets every optional part again, falling
 * back to a default or hiding it.
 */
import type { Names } from "#engine/prefab";
import { HintSide, ShowHintView } from "#main/BaseView";
import { Lang } from "#main/text";
import { Pressable } from "#uikit/pieces/Pressable";
import type { Red } from "#uikit/pieces/small";
import { postRow, type UnionGvgPost } from "../posts";
import type { clashDoorKids } from "./parts";

/** What is behind one of the three doors just now. */
export interface Behind {
  scene: "today" | "best" | "spies" | "team" | "prizes" | "fight" | "look" | "shut" | "present";
  name: string;
  /** Below the name: a number that counts, and words; or the player's post. */
  gain?: number | undefined;
  note?: string;
  post?: UnionGvgPost;
  /** The one to look at. */
  isNext?: boolean;
  red?: Red;
  go(): void;
}
/**
 * `satisfies` makes a scene without a frame a compile error.
 */
const frames = {
  today: "teal",
  best: "teal",
  spies: "purple",
  team: "purple",
  prizes: "purple",
  fight: "gold",
  look: "blue",
  shut: "gray",
  present: "gold",
} as const satisfies Record<Behind["scene"], string>;

export class ClashDoor extends Pressable<Names<typeof clashDoorKids>> {
  show({ scene, name, gain, note = "", post, isNext = false, red = false, go }: Behind): void {
    const { ui } = this;
    ui.ring.visible = isNext;
    ui.frame.pic = `tex/hub/${frames[scene]}`;
    ui.scene.pic = `tex/clash/door/${scene}`;
    ui.lock.visible = scene === "shut";
    ui.name.text = name;
    ui.line.visible = !post;
    // Compared with undefined and not by truth, so a gain of 0 is still shown.
    ui.gain.visible = gain !== undefined;
    ui.gain.text = gain ?? "";
    ui.note.text = note;
    ui.post.visible = !!post;
    // A post takes the place of the line with gain and note; its name and hint come from the
    // post's row, not from `Behind`.
    if (post) {
      const { name, des } = postRow(post);
      ui.pill.pic = `tex/war/post/${post}`;
      ui.kind.text = Lang(name);
      ui.why.onTap(() => ShowHintView("globalPrefab", "Wd5_7", ui.why.node, HintSide.Above, { desc: des }));
    }
    ui.red.show(red);
    this.onTap(go);
  }
}
