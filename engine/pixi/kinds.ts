// What draws which component.
import type { Component } from "../Component";
import { LabelShow } from "./LabelShow";
import { ListShow } from "./ListShow";
import { MaskShow } from "./MaskShow";
import type { NodeView } from "./NodeView";
import { ParticleShow } from "./ParticleShow";
import { SkeletonShow } from "./SkeletonShow";
import { SpriteShow } from "./SpriteShow";

/** The drawn side of one component. */
export interface Show {
  /** Takes over what the component shows now. */
  sync(): void;
  destroy?(): void;
}
type Kind = new (view: NodeView, comp: any) => Show;

export const kinds: Record<Component["draws"], Kind | undefined> = {
  sprite: SpriteShow,
  label: LabelShow,
  mask: MaskShow,
  list: ListShow,
  skeleton: SkeletonShow,
  particles: ParticleShow,
};
