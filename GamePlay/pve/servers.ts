/*
 * Declares the calls of two servers; each reply goes through the same keepReply.
 */
import { BaseServer } from "#main/BaseServer";
import { keepReply } from "#net/keepReply";

export class AfkServer extends BaseServer {
  TakeReward = keepReply;
  Quick = keepReply;
}

export class TaskServer extends BaseServer {
  TakeDayRwd = keepReply;
  TakeWeekRwd = keepReply;
  TakeRwd = keepReply;
}
