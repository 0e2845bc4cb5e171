import { SdkBase } from "../SdkBase";

/** The game's life within its platform. */
export class ChannelBase extends SdkBase {
  /** Share buttons show only then. */
  isSupportShare(): boolean {
    return false;
  }
  Init(): void {}
  openCustomerService(): void {
    this.logger.log("channel", "openCustomerService");
  }
  /** To what draws the friends' ranking. */
  sendMsg(_message: object): void {}
  setCloudStorage(_list: { key: string; value: string }[]): void {}
  async agreePrivacy(): Promise<true> {
    return true;
  }
}
