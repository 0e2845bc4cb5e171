/*
 * Passes sign-ins and events to AppsFlyer through SDKInterface, but only with the player's
 * consent. Both methods check it at each call; what comes too early is dropped, not kept for
 * later. For a sign-in, the user id goes to AppsFlyer first, then its device id is fetched and
 * sent to the game's statistics.
 */
import { log } from "#engine/log";
import { consent } from "../consent";
import { GATrackType } from "../events";
import { SDKInterface } from "../native/SDKInterface";
import { SdkSingleton } from "../SdkSingleton";

/** The names that AppsFlyer knows. */
export const AFInAppEventType = {
  LEVEL_ACHIEVED: "af_level_achieved",
  ADD_PAYMENT_INFO: "af_add_payment_info",
  ADD_TO_CART: "af_add_to_cart",
  ADD_TO_WISH_LIST: "af_add_to_wishlist",
  COMPLETE_REGISTRATION: "af_complete_registration",
  TUTORIAL_COMPLETION: "af_tutorial_completion",
  INITIATED_CHECKOUT: "af_initiated_checkout",
  PURCHASE: "af_purchase",
  RATE: "af_rate",
  SEARCH: "af_search",
  SPENT_CREDIT: "af_spent_credits",
  ACHIEVEMENT_UNLOCKED: "af_achievement_unlocked",
  CONTENT_VIEW: "af_content_view",
  TRAVEL_BOOKING: "af_travel_booking",
  SHARE: "af_share",
  INVITE: "af_invite",
  LOGIN: "af_login",
  RE_ENGAGE: "af_re_engage",
  UPDATE: "af_update",
  OPENED_FROM_PUSH_NOTIFICATION: "af_opened_from_push_notification",
  LOCATION_CHANGED: "af_location_changed",
  LOCATION_COORDINATES: "af_location_coordinates",
  ORDER_ID: "af_order_id",
  CUSTOMER_SEGMENT: "af_customer_segment",
  LIST_VIEW: "af_list_view",
  SUBSCRIBE: "af_subscribe",
  START_TRIAL: "af_start_trial",
  AD_CLICK: "af_ad_click",
  AD_VIEW: "af_ad_view",
} as const;

/** Tells where players of Android's app come from, and what becomes of them. */
export class AppsflyerManager extends SdkSingleton {
  /** Each of the two services learns what the other calls whoever has signed in. */
  report(userId: number): void {
    if (!consent.given) return;
    SDKInterface.setAFCustomUid(String(userId));
    SDKInterface.getAfUid((code, af_device_id) => {
      // Any code but 0 skips the af_report event; by then the user id has already been handed
      // over.
      if (code !== 0) return log("AppsflyerManager", "nobody knows the device");
      const jsonInfo = JSON.stringify({ af_device_id });
      SDKInterface.GATrack({ eventType: GATrackType.TRACK, logEventKey: "af_report", jsonInfo });
    });
  }
  /**
   * Takes any key, not just the names above. The answer is only logged, so callers never learn of
   * a failure.
   */
  logEvent(key: string, values: object): void {
    if (!consent.given) return;
    SDKInterface.logAFEvent({ key, values }, (code, data) =>
      log("AppsflyerManager logEvent code:", code, "data:", data),
    );
  }
}
