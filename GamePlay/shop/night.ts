import { mask, sprite } from "#engine/prefab";

/** Behind offers that come at night: beams, and the lamps of the street. As high as the highest screen. */
export const night = () =>
  mask({ left: 0, right: 0, top: 0, bottom: 0 }, { _beams: sprite("tex/offers/night", { w: 720, h: 1624 }) });
