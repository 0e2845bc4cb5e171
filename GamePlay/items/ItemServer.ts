/*
 * Gives UseItem, Buy and Compose the same shared reply handler, keepReply.
 */
import { BaseServer } from "#main/BaseServer";
import { keepReply } from "#net/keepReply";

export class ItemServer extends BaseServer {
  UseItem = keepReply;
  Buy = keepReply;
  Compose = keepReply;
}
