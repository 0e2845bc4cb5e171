import { pace } from "#engine/frames";
import { EventManager } from "#main/EventManager";

export const FpsManager = {
  /** Pictures a second: 60, or 30 to spare the battery. "frameRate" tells everybody. */
  SetFrameRate(rate = 60): void {
    pace.rate = rate === 60 ? 60 : 30;
    EventManager.emit("frameRate", pace.rate);
  },
};
