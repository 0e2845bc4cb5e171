import { RET } from "#proto/RET";

/** For facades whose refused answers bring nothing. */
export const keepGranted = (_method: string, code: number): boolean => code === RET.Success;
