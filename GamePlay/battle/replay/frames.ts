/*
 * Changes a battle's operations between maps keyed by a tick number and the plain objects that a
 * message carries.
 */
import type { BattleFrames } from "../sim/types";

/** The operations of a battle as messages have them: maps by the tick as text. */
export interface FramesMessage {
  cannon?: { [tick: string]: { x: number; y: number } };
  skill?: { [tick: string]: { index: number } };
  speed?: { [tick: string]: number };
}

export function readFrames(message: FramesMessage): BattleFrames {
  return { cannon: byTick(message.cannon), skill: byTick(message.skill), speed: byTick(message.speed) };
}

export function writeFrames({ cannon, skill, speed }: BattleFrames): Required<FramesMessage> {
  return { cannon: Object.fromEntries(cannon), skill: Object.fromEntries(skill), speed: Object.fromEntries(speed) };
}

/**
 * Object keys are text, so Number turns "120" back into the key 120. A map that the message lacks
 * becomes an empty one.
 */
const byTick = <T>(map: { [tick: string]: T } = {}): Map<number, T> =>
  new Map(Object.entries(map).map(([tick, value]) => [Number(tick), value]));
