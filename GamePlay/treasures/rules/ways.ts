/** Where treasures are found, a row of systemOpen. */
export const APPRAISAL = 147;
