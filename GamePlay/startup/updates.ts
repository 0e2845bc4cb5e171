import { platform } from "#engine/platform";
import { wx } from "#main/sdk/wx";
import { I18N } from "#main/text";
import { ask } from "#shared/notice";

/** Browsers load the newest version by themselves; the messaging app keeps an old one until it is told. */
export function watchUpdates(): void {
  const updates = platform.kind === "wechat" ? wx().getUpdateManager?.() : undefined;
  updates?.onUpdateReady(() => {
    const notice = { title: I18N("新货到了"), desc: I18N("新版本已经准备好，重新进店就能用上。"), btnType: 1 as const };
    void ask({ ...notice, lab1: I18N("重新进店") }).then(() => updates.applyUpdate());
  });
}
