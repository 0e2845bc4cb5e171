import { Const } from "#main/Const";
import { consent } from "#main/sdk/consent";
import { PrivacyManager } from "#main/sdk/privacy/PrivacyManager";
import { openAtDoor } from "./openAtDoor";

/** Before the first login, where somebody would be told how people play. */
export async function askConsent(): Promise<void> {
  if (!consent.isOpen) return;
  if (!Const.PLATFORM_IS_WECHAT) return openAtDoor("ConsentDialog");
  // The messaging app has a card of its own. Where it does not ask, nobody has said yes.
  const privacy = PrivacyManager.getInstance();
  const asked = await privacy.CheckAgreePrivacyState().then(
    () => privacy.agreePrivacy,
    () => true,
  );
  if (asked) consent.answer(privacy.agreePrivacy);
}
