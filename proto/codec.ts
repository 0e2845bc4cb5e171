// Messages to bytes and back. A record that was read has as own keys only what was sent; every other key reads as its default.
import { BinaryReader, BinaryWriter, WireType } from "@bufbuild/protobuf/wire";
import { type Init, type Messages, schema } from "./gen/messages";

interface Scalar {
  wire: WireType;
  empty: unknown;
  write(w: BinaryWriter, value: any): void;
  read(r: BinaryReader): unknown;
}
interface Field {
  name: string;
  number: number;
  /** A scalar's name, or a message's. */
  type: string;
  list: boolean;
  /** The key's type, in a map. */
  key?: string;
}
interface Message {
  byName: Map<string, Field>;
  byNumber: Map<number, Field>;
  /**
   * The prototype of the records read of this message, shared by all of them.
   */
  defaults: object;
}

/** Beyond 2^53 a number no longer tells two ids apart. */
function safe(id: number): number {
  // Called in both directions: 2^53 + 1 from the wire is rounded to 2^53 by Number() and still
  // refused, while 2^53 - 1 passes.
  if (!Number.isSafeInteger(id)) throw new Error(`${id} is no id: whole numbers below 2^53 are`);
  return id;
}
const varint = { wire: WireType.Varint, empty: 0 };
const scalars: Record<string, Scalar> = {
  int32: { ...varint, write: (w, v) => w.int32(v), read: (r) => r.int32() },
  int64: { ...varint, write: (w, v) => w.int64(safe(v)), read: (r) => safe(Number(r.int64())) },
  // 0 is no id, and no text either.
  longText: {
    ...varint,
    empty: "",
    write: (w, v) => w.int64(v || "0"),
    read: (r) => String(r.int64()).replace(/^0$/, ""),
  },
  bool: { ...varint, empty: false, write: (w, v) => w.bool(v), read: (r) => r.bool() },
  double: { wire: WireType.Bit64, empty: 0, write: (w, v) => w.double(v), read: (r) => r.double() },
  string: { wire: WireType.LengthDelimited, empty: "", write: (w, v) => w.string(v), read: (r) => r.string() },
  bytes: {
    wire: WireType.LengthDelimited,
    empty: new Uint8Array(),
    write: (w, v) => w.bytes(v),
    read: (r) => r.bytes(),
  },
};

const lines = new Map(
  schema
    .trim()
    .split("\n")
    .map((line) => [line.split(" ", 1)[0]!, line]),
);
const messages = new Map<string, Message>();

/**
 * Parses a message's line on first use and keeps the result. Field types stay names and are looked
 * up only when a value is read or written, so messages may contain each other.
 */
function messageOf(name: string): Message {
  const known = messages.get(name);
  if (known) return known;
  const line = lines.get(name);
  if (line === undefined) throw new Error(`no message "${name}"`);
  const made: Message = { byName: new Map(), byNumber: new Map(), defaults: {} };
  let number = 0;
  for (const word of line.split(" ").slice(1)) {
    // A word is name:type, with * before the type for a list, key> for a map and =number at the
    // end. For example, id:int32 items:*Item=5 hero:int32>Hero numbers its fields 1, 5 and 6:
    // whatever gives no number follows the one before. A word of another form throws.
    const [, field, list, key, type, given] = /^(\w+):(\*?)(?:(\w+)>)?(\w+)(?:=(\d+))?$/.exec(word)!;
    number = given ? Number(given) : number + 1;
    const f: Field = { name: field!, number, type: type!, list: !!list, key };
    made.byName.set(f.name, f);
    made.byNumber.set(number, f);
    // One empty list or map serves all records, so it is frozen: a change to it throws instead of
    // showing up in the others. A single message has no default and reads as undefined.
    const empty = f.list ? Object.freeze([]) : f.key ? Object.freeze({}) : scalars[f.type]?.empty;
    if (empty !== undefined) (made.defaults as any)[f.name] = empty;
  }
  messages.set(name, made);
  return made;
}

export const isMessage = (name: string): name is keyof Messages => lines.has(name);

export function encode<K extends keyof Messages>(name: K, record: Init<Messages[K]>): Uint8Array {
  const w = new BinaryWriter();
  writeMessage(w, name, record);
  return w.finish();
}

export function decode<K extends keyof Messages>(name: K, bytes: Uint8Array): Messages[K] {
  const r = new BinaryReader(bytes);
  return readMessage(r, name, r.len) as Messages[K];
}

/** Keys that the message does not know stay behind. */
function writeMessage(w: BinaryWriter, name: string, record: object): void {
  const { byName } = messageOf(name);
  // Own keys only, so a decoded record that is encoded again does not send its inherited defaults.
  // Zeros and empty texts that it owns are written.
  for (const key of Object.keys(record)) {
    const f = byName.get(key);
    const value = (record as Record<string, any>)[key];
    if (!f || value === undefined || value === null) continue;
    if (f.list) writeList(w, f, value);
    else if (f.key) writeMap(w, f, value);
    else writeValue(w, f.number, f.type, value);
  }
}

function writeValue(w: BinaryWriter, number: number, type: string, value: any): void {
  const scalar = scalars[type];
  if (scalar) scalar.write(w.tag(number, scalar.wire), value);
  else {
    w.tag(number, WireType.LengthDelimited).fork();
    writeMessage(w, type, value);
    w.join();
  }
}

function writeList(w: BinaryWriter, f: Field, list: unknown[]): void {
  const scalar = scalars[f.type];
  if (!scalar || scalar.wire === WireType.LengthDelimited)
    for (const value of list) writeValue(w, f.number, f.type, value);
  else if (list.length) {
    // Numbers and bools share one tag: int32 [1, 2] in field 4 becomes the bytes 34, 2, 1, 2. An
    // empty list writes nothing and so reads back as the default.
    w.tag(f.number, WireType.LengthDelimited).fork();
    for (const value of list) scalar.write(w, value);
    w.join();
  }
}

function writeMap(w: BinaryWriter, f: Field, map: Record<string, unknown>): void {
  for (const key of Object.keys(map)) {
    if (map[key] === undefined) continue;
    w.tag(f.number, WireType.LengthDelimited).fork();
    writeValue(w, 1, f.key!, f.key === "string" ? key : Number(key));
    writeValue(w, 2, f.type, map[key]);
    w.join();
  }
}

function readMessage(r: BinaryReader, name: string, end: number): object {
  const { byNumber, defaults } = messageOf(name);
  // Lists and maps are made on the record itself before they are filled, since the inherited ones
  // are frozen and belong to all.
  const record: Record<string, any> = Object.create(defaults);
  while (r.pos < end) {
    const [number, wire] = r.tag();
    // Lists and maps collect what comes in several pieces; a single field that comes twice is
    // replaced, messages too, not merged.
    const f = byNumber.get(number);
    if (!f) r.skip(wire, number);
    else if (f.list) readList(r, f, wire, Object.hasOwn(record, f.name) ? record[f.name] : (record[f.name] = []));
    else if (f.key) readEntry(r, f, Object.hasOwn(record, f.name) ? record[f.name] : (record[f.name] = {}));
    else record[f.name] = readValue(r, f.type, wire);
  }
  // A field can end beyond this message and still lie within the buffer, where endOf() does not
  // object.
  if (r.pos !== end) throw new Error(`${name} runs past its end`);
  return record;
}

function readValue(r: BinaryReader, type: string, wire: WireType): unknown {
  const scalar = scalars[type];
  if (wire !== (scalar?.wire ?? WireType.LengthDelimited)) throw new Error(`wire type ${wire} for ${type}`);
  return scalar ? scalar.read(r) : readMessage(r, type, endOf(r));
}

function endOf(r: BinaryReader): number {
  // The length must be read before r.pos is: a length byte 3 at position 5 moves the position to
  // 6, so the end is 9.
  const end = r.uint32() + r.pos;
  if (end > r.len) throw new Error("longer than what holds it");
  return end;
}

/** Numbers come packed or one by one, as the sender likes. */
function readList(r: BinaryReader, f: Field, wire: WireType, list: unknown[]): void {
  const scalar = scalars[f.type];
  if (!scalar || scalar.wire === wire) list.push(readValue(r, f.type, wire));
  else for (const end = endOf(r); r.pos < end; ) list.push(scalar.read(r));
}

function readEntry(r: BinaryReader, f: Field, map: Record<string, unknown>): void {
  // A sender may leave out a key or value that is 0 or empty, so both start with their defaults.
  let key: unknown = scalars[f.key!]!.empty;
  let value = scalars[f.type]?.empty;
  for (const end = endOf(r); r.pos < end; ) {
    const [number, wire] = r.tag();
    if (number === 1) key = readValue(r, f.key!, wire);
    else if (number === 2) value = readValue(r, f.type, wire);
    else r.skip(wire, number);
  }
  // Assigning to __proto__ would change the map's prototype instead of adding an entry. A message
  // that was left out becomes a record with only its defaults, and of two entries with one key the
  // later stands.
  if (key !== "__proto__") map[key as string] = value ?? Object.create(messageOf(f.type).defaults);
}
