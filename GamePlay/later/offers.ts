// What month cards and advertisements add to what can be done in a day.
export const offers = {
  /** A month card spares its holder the videos. */
  freeAds: (): boolean => false,
  /** One of those that it spares can still be had today. */
  freeAdWaits: (): boolean => false,
  /** Seconds that month cards add to the idle income, and free quick claims a day. */
  incomeTime: (): number => 0,
  quickClaims: (): number => 0,
  /** How often a day an advertisement pays. */
  adTimes: (_adId: number): number => 0,
};
