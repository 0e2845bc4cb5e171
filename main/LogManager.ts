import { error, log, warning } from "#engine/log";

/** The three levels under one name, for what is given a log to write to. */
export const LogManager = { log, warning, error };
