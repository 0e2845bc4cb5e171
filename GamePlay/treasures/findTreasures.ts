import { SystemUtils } from "#shared/SystemUtils";

/** A row of systemOpen. */
const APPRAISAL = 147;

/** To where treasures are found. */
export const findTreasures = (): void => SystemUtils.systemJump(APPRAISAL, undefined, true);
