export { error, frame, guarded, log, onLog, warning } from "#engine/log";
