import type { ParticleKind } from "#engine/Particles";

/** Of a square that breaks. */
export const crumbs: ParticleKind = {
  pic: "tex/dig/crumb",
  rate: 7,
  burst: true,
  life: [0.4, 0.7],
  speed: [260, 480],
  direction: [20, 160],
  area: [30, 20],
  gravity: -1400,
  scale: [1, 0.6],
  spin: [-360, 360],
};
