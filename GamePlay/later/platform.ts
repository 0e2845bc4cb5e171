// What the platform's account and advertisements will offer.
import type { Node } from "#engine/Node";

/** How a rewarded video ended: 1 earned, 2 closed too early, 3 there was none. */
export type VideoEnd = 1 | 2 | 3;

export const platformOffers = {
  showRewardVideoAd: (_place: string, done: (earned: boolean, end: VideoEnd) => void): void => done(false, 3),
  /** The platform's own button over one of ours, which asks for the player's name and picture. */
  createUserInfoButton: (_over: Node, _granted: () => void): { destroy(): void } | undefined => undefined,
};

/** Tells the game's makers how players do; the platform's components will send it. */
export const GameTrackUtils = {
  TrackAll(_event: string, _properties: object): void {},
  TrackGuide(_event: string, _tag: [tag: string]): void {},
};
