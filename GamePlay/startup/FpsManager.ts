import { pace } from "#engine/frames";

export const FpsManager = {
  /** Pictures a second: 60, or 30 to spare the battery. */
  SetFrameRate(rate = 60): void {
    pace.rate = rate === 60 ? 60 : 30;
  },
};
