// Reminders that the messaging app sends to players who want them.
import type { GaBase } from "../ga/GaBase";
import { MessageSubscribeConfigInfo } from "../records";
import { SdkBase } from "../SdkBase";
import { SdkLog } from "../SdkLog";
import { SdkSingleton } from "../SdkSingleton";
import { asked, wx } from "../wx";

/** Nobody to ask. */
export class MessageSubscribeBase extends SdkBase {
  async SubscribeMessageOnce(_tmplIds: string[]): Promise<unknown> {
    throw {};
  }
}
export class WechatMiniMessageSubscibe extends MessageSubscribeBase {
  /** The runtime says of each template what the player chose; refusing all of them is a success to it. */
  override async SubscribeMessageOnce(tmplIds: string[]): Promise<unknown> {
    const chosen = await asked<Record<string, string>>((o) => wx().requestSubscribeMessage({ tmplIds, ...o }));
    if (!tmplIds.some((id) => chosen[id] === "accept")) throw { errMsg: "refused" };
    return chosen;
  }
}

export class SdkMsgSubscribeManager extends SdkSingleton {
  private msgSubscribe?: MessageSubscribeBase;
  private ga?: GaBase;

  Setup(component: MessageSubscribeBase, ga?: GaBase): void {
    this.msgSubscribe = component;
    this.ga = ga;
  }

  /** Ends when the player has said yes to one template at least. `scene` names the occasion. */
  async SubscribeMessage(scene: string, Ids = MessageSubscribeConfigInfo.tmplIds): Promise<true> {
    if (!this.msgSubscribe) throw SdkLog.getInstance().error("Sdk_Subscribe_Not_Init", "订阅组件没有初始化");
    try {
      await this.msgSubscribe.SubscribeMessageOnce(Ids);
    } catch (subsError) {
      this.ga?.track("subscribe_message", { sbuscibescene: scene, Ids, subsError });
      throw subsError;
    }
    this.ga?.track("subscribe_message", { Sbuscibescene: scene, Ids });
    return true;
  }
}
