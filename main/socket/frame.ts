// A frame: total length and message id as 32-bit numbers, 8 reserved bytes, then the message's body.

export const HEADER = 16;
/** Longer than any message of the game; nobody may make us hold more. */
export const MAX_FRAME = 4 << 20;

export interface Frame {
  id: number;
  body: Uint8Array;
}

/** What each side sends to show that it is there: a frame without a message. */
export const EMPTY: Frame = { id: 0, body: new Uint8Array() };

export function packFrame({ id, body }: Frame, key = 0): Uint8Array {
  const frame = new Uint8Array(HEADER + body.length);
  const view = new DataView(frame.buffer);
  view.setUint32(0, frame.length);
  view.setUint32(4, id);
  for (let i = 0; i < body.length; i++) frame[HEADER + i] = body[i]! ^ mask(key, i);
  return frame;
}

/** Throws when the bytes are no whole frame. */
export function unpackFrame(bytes: Uint8Array, key = 0): Frame {
  const view = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
  if (bytes.length < HEADER || bytes.length > MAX_FRAME || view.getUint32(0) !== bytes.length)
    throw new Error(`a frame of ${bytes.length} bytes is too short, too long or not what its header says`);
  // A copy, which slice() of Node's buffers is not.
  const body = new Uint8Array(bytes.subarray(HEADER));
  if (key) for (let i = 0; i < body.length; i++) body[i]! ^= mask(key, i);
  return { id: view.getUint32(4), body };
}

/** The session's 16-bit key: its high byte for even places, its low byte for odd ones. */
const mask = (key: number, at: number): number => (at % 2 ? key : key >> 8) & 255;
