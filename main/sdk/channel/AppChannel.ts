import { SDKInterface } from "../native/SDKInterface";
import { ChannelBase } from "./ChannelBase";

export class AppChannel extends ChannelBase {
  /** The shell has people who answer. */
  override openCustomerService(): void {
    SDKInterface.ShowAIHelp("");
  }
}
