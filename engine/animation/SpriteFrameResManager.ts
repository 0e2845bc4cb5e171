import { onUpdate } from "../frames";
import { guarded } from "../log";
import type { Art } from "./Art";
import type { SFAnimation } from "./SFAnimation";

let playing: (SFAnimation | undefined)[] = [];
let gone = false;
const kept = new Set<Art>();

/** Moves all frame animations, a step each drawn frame, and keeps their pictures loaded while they play. */
export const SpriteFrameResManager = {
  /** `keepLoaded`: the pictures stay for good. */
  Register(animation: SFAnimation, art: Art, keepLoaded = false): void {
    this.Unregister(animation);
    art.use();
    if (keepLoaded && !kept.has(art)) {
      kept.add(art);
      art.use();
    }
    animation.art = art;
    playing.push(animation);
    animation.OnResLoaded(art);
  },
  Unregister(animation: SFAnimation): void {
    if (!animation.art) return;
    animation.art.leave();
    animation.art = undefined;
    playing[playing.indexOf(animation)] = undefined;
    gone = true;
  },
  OnUpdate(dt: number): void {
    const { length } = playing; // what begins now moves with the next frame
    for (let i = 0; i < length; i++) {
      const animation = playing[i];
      if (animation && !animation.pause) guarded("frame animation", step, animation, dt);
    }
    if (gone) playing = playing.filter((a) => a);
    gone = false;
  },
};
const step = (animation: SFAnimation, dt: number) => animation.Update(dt);

onUpdate((dt) => SpriteFrameResManager.OnUpdate(dt));
