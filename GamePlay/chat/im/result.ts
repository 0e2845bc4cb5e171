// How a request to the chat's service ended.

export interface ChatResult<T = unknown> {
  /** 0: well. Else one of the codes below, or what the service says. */
  errCode: number;
  errMsg: string;
  /** The answer; of some refusals what they are about. */
  data?: T;
}

/** Reasons that are found here. */
export const IMErrorCode = {
  ChatSDK_Ws_Close: 100,
  ChatSDK_Not_Connect: 1002,
  ChatLimit_Time: 2002,
  ChatLimit_Length: 2003,
  ChatLimit_Param_Error: 2006,
} as const;

/** Reasons that the service has. */
export const CommonOpCode = {
  CommonPermissionDenied: -1001,
  CommonInvalidArgs: -1003,
  NotInChannel: -201,
  ContentEmpty: -204,
  YiDunDetectSpam: -206,
  ExceedRateLimit: -207,
  BlockedByOther: -208,
} as const;

/** Nobody knows what became of it. */
export const isLost = ({ errCode }: ChatResult): boolean =>
  errCode === IMErrorCode.ChatSDK_Ws_Close || errCode === IMErrorCode.ChatSDK_Not_Connect;

export const well = <T>(data: T): ChatResult<T> => ({ errCode: 0, errMsg: "", data });
export const failed = (errCode: number, errMsg: string, data?: unknown): ChatResult<never> => ({
  errCode,
  errMsg,
  data: data as never,
});
