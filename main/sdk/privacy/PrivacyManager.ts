import { platform } from "#engine/platform";
import { SdkTimerRecord } from "../ga/SdkTimerRecord";
import { SystemInfo } from "../records";
import { SdkSingleton } from "../SdkSingleton";
import { asked, wx } from "../wx";

/** Milliseconds between two questions: what comes sooner was the same tap. */
const PAUSE = 10;

/** Asks in the messaging app, which has its own card for it, whether the game may know who plays. */
export class PrivacyManager extends SdkSingleton {
  readonly timerName = "privacyTimeRecord";
  /** The player has said yes in this run. */
  agreePrivacy = false;

  async CheckAgreePrivacyState(): Promise<true> {
    if (!SystemInfo.openAgreePrivacyCheckState || this.agreePrivacy || platform.kind !== "wechat") return true;
    const timers = SdkTimerRecord.getInstance();
    if (timers.get(this.timerName) < PAUSE) throw undefined;
    timers.start(this.timerName);
    const host = wx();
    if (!host.requirePrivacyAuthorize) return true; // older apps know no such question
    await asked((o) => host.requirePrivacyAuthorize!(o));
    this.agreePrivacy = true;
    return true;
  }
}
