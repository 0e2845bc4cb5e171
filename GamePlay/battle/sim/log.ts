// The battle logs through sinks of its host and is silent without one: replays on the server write nothing.

type Sink = (...parts: unknown[]) => void;
const silent: Sink = () => {};

export let log: Sink = silent;
export let error: Sink = silent;

export function setBattleLog(sinks: { log?: Sink; error?: Sink }): void {
  log = sinks.log ?? silent;
  error = sinks.error ?? silent;
}
