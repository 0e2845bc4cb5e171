// Writes proto/gen/messages.ts from the .proto files: an interface for every message, and the schema that the codec reads.
// Refuses what would no longer understand a released client. After a release: npx buf build proto --exclude-source-info -o proto/released.binpb.gz
import { spawnSync } from "node:child_process";
import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from "node:fs";
import { fileURLToPath, pathToFileURL } from "node:url";
import {
  createFileRegistry,
  type DescField,
  type DescMessage,
  type DescMethod,
  type FileRegistry,
  fromBinary,
  getOption,
  ScalarType,
} from "@bufbuild/protobuf";
import { FileDescriptorSetSchema } from "@bufbuild/protobuf/wkt";

const root = fileURLToPath(new URL("..", import.meta.url));
const target = `${root}proto/gen/messages.ts`;

/** Does nothing while the .proto files and this program are the ones that the last result was made from. */
export function generateMessages(): void {
  // The program's own text counts too, so a change to the generator writes the messages anew even
  // when no .proto file changed.
  const hash = createHash("sha1").update(readFileSync(fileURLToPath(import.meta.url)));
  // Sorted, because the hash depends on the order in which files are fed to it. The name goes in
  // with the content, so a renamed file counts as a change.
  for (const file of readdirSync(`${root}proto`, { recursive: true, encoding: "utf8" }).sort())
    if (file.endsWith(".proto")) hash.update(file).update(readFileSync(`${root}proto/${file}`));
  const mark = `// ${hash.digest("hex")}\n`;
  // The first line of the result holds the hash, so no separate record of the last run is needed.
  if (existsSync(target) && readFileSync(target, "utf8").startsWith(mark)) return;
  // Both checks throw before anything is written: after a refusal the old file keeps its old mark,
  // and the next run checks again.
  buf("lint", "proto");
  buf("breaking", "proto", "--against", "proto/released.binpb.gz");
  mkdirSync(`${root}proto/gen`, { recursive: true });
  writeFileSync(target, mark + messagesSource(readProtos()));
}

export function readProtos(): FileRegistry {
  // Built with source info, since comment() takes the texts for the interfaces from it. The "-"
  // sends the result to standard output, which buf() returns.
  return createFileRegistry(fromBinary(FileDescriptorSetSchema, buf("build", "proto", "-o", "-")));
}

function buf(...args: string[]): Uint8Array {
  // Node's default limit for the output is 1 MiB; a larger descriptor set would end the process
  // with an error.
  const done = spawnSync(`${root}node_modules/.bin/buf`, args, { cwd: root, maxBuffer: 1e8 });
  // The status is null when the program could not be started or was killed. For a failed start
  // `error` says why; otherwise what buf printed goes into the message.
  if (done.status !== 0) throw new Error(`buf ${args[0]}: ${done.error ?? `${done.stderr}${done.stdout}`}`);
  return done.stdout;
}

function messagesSource(registry: FileRegistry): string {
  // Google's own files are in the registry for their options and types, but get no interfaces
  // here.
  const files = [...registry.files].filter((f) => !f.name.startsWith("google/"));
  // Top-level messages only; pathOf counts on that as well.
  const messages = files.flatMap((f) => f.messages);
  const services = files.flatMap((f) => f.services);
  const idOption = registry.getExtension("id")!;
  const id = (m: DescMethod) => getOption(m, idOption as any) as number;
  // One map for all services: a number must be unique across them, not just within one.
  const numbered = new Map<number, DescMethod>();
  for (const m of services.flatMap((s) => s.methods)) {
    const other = numbered.get(id(m));
    if (other) throw new Error(`${m} and ${other} have the same number ${id(m)}`);
    numbered.set(id(m), m);
  }
  // A method whose input is called "Push" goes from the server to the client. It is listed in
  // Pushes instead of Requests, and its request stays empty in the services text.
  const isPush = (m: DescMethod) => m.input.name === "Push";
  return `// Made by tools/protoGen.ts from the .proto files.

/** What builds a message: any part may be left out. */
export type Init<T> = T extends readonly (infer E)[] ? Init<E>[] : T extends object ? { [K in keyof T]?: Init<T[K]> } : T;

${messages.map(interfaceOf).join("\n")}
export interface Messages {
${messages.map((m) => `  ${m.name}: ${m.name};`).join("\n")}
}

/** What the game asks the server: [request, reply] by facade and method. */
export interface Requests {
${services
  .map((s) => [s.name, s.methods.filter((m) => !isPush(m))] as const)
  .filter(([, methods]) => methods.length)
  .map(
    ([name, methods]) =>
      `  ${name}: {\n${methods.map((m) => `    ${m.name}: [${m.input.name}, ${m.output.name}];`).join("\n")}\n  };`,
  )
  .join("\n")}
}

/** What the server sends unasked, by service and method. */
export interface Pushes {
${services.flatMap((s) => s.methods.filter(isPush).map((m) => `  "${s.name.replace(/Server$/, "")}.${m.name}": ${m.output.name};`)).join("\n")}
}

/** A message a line: its name, then name:type of every field; "=" gives a number that does not follow on the last. */
export const schema = \`
${messages.map(schemaLine).join("\n")}\`;

/** A service a line: its name, then id:method:request:reply. Pushes have no request. */
export const services = \`
${services
  .map((s) =>
    [
      s.name.replace(/Server$/, ""),
      ...s.methods.map((m) => `${id(m)}:${m.name}:${isPush(m) ? "" : m.input.name}:${m.output.name}`),
    ].join(" "),
  )
  .join("\n")}\`;
`;
}

/** The fields of a request are compulsory unless marked optional; those of a record always read, but for inner records. */
function interfaceOf(m: DescMessage): string {
  // The prefix alone decides: a message without it counts as a record, even where a request
  // contains it.
  const request = /^(CS_|C2G_)/.test(m.name);
  const fields = m.fields.map((f) => {
    const inner = f.fieldKind === "message";
    // In a request, "repeated" fields, "optional" ones and "head" get a "?". In a record only
    // single inner messages do; lists and maps stay compulsory.
    const open = request ? f.proto.proto3Optional || f.fieldKind === "list" || f.name === "head" : inner;
    const type = fieldType(f);
    // Whoever builds a request may leave out parts of its inner messages, too: a list of Item
    // becomes Init<Item[]>. `f.message` is also set for lists and maps of messages.
    return `${comment(f, "  ")}  ${f.name}${open ? "?" : ""}: ${request && f.name !== "head" && f.message ? `Init<${type}>` : type};\n`;
  });
  return `${comment(m, "")}export interface ${m.name} {${fields.length ? `\n${fields.join("")}` : ""}}\n`;
}

function comment(of: DescMessage | DescField, indent: string): string {
  const file = of.kind === "field" ? of.parent.file : of.file;
  // Source info finds a place by its path in the descriptor: 4 is a file's list of messages, 2 a
  // message's list of fields. The second field of the first message is 4,0,2,1.
  const path = of.kind === "field" ? [...pathOf(of.parent), 2, of.parent.proto.field.indexOf(of.proto)] : pathOf(of);
  // Arrays are equal only to themselves, so the paths are compared as text.
  const text = file.proto.sourceCodeInfo?.location.find((l) => String(l.path) === String(path))?.leadingComments.trim();
  return text ? `${indent}/** ${text} */\n` : "";
}
/**
 * Searches the file's top level only; a nested message would get -1 and match no comment.
 */
const pathOf = (m: DescMessage) => [4, m.file.proto.messageType.indexOf(m.proto)];

function fieldType(f: DescField): string {
  const one = f.message?.name ?? scalarType(f.scalar!, f);
  if (f.fieldKind === "list") return `${one}[]`;
  if (f.fieldKind !== "map") return one;
  // map<int32, Item> becomes { [key: number]: Item }; every other type of key is written as
  // string.
  return `{ [key: ${f.mapKey === ScalarType.INT32 ? "number" : "string"}]: ${one} }`;
}

function scalarType(type: ScalarType, f: DescField): string {
  if (type === ScalarType.BOOL) return "boolean";
  if (type === ScalarType.BYTES) return "Uint8Array";
  // What is left, 64-bit numbers included, is a number unless the field asks for text.
  return type === ScalarType.STRING || isText(f) ? "string" : "number";
}

/** Vehicle ids: whole numbers on the wire, text in the models. */
const isText = (f: DescField) => "longAsString" in f && f.longAsString === true;

function schemaLine(m: DescMessage): string {
  // Fields numbered 1, 2, 5, 6 write only "=5": 1 follows on 0, and 6 follows on 5 again. A reader
  // must count along in the same way.
  let last = 0;
  const words = m.fields.map((f) => {
    const scalar = (type: ScalarType) => ScalarType[type].toLowerCase();
    const one = f.message?.name ?? (isText(f) ? "longText" : scalar(f.scalar!));
    // "*Item" is a list, "int32>Item" a map, and a bare name a single value.
    const type = f.fieldKind === "list" ? `*${one}` : f.fieldKind === "map" ? `${scalar(f.mapKey)}>${one}` : one;
    const number = f.number === last + 1 ? "" : `=${f.number}`;
    last = f.number;
    return `${f.name}:${type}${number}`;
  });
  return [m.name, ...words].join(" ");
}

// Only when started as a program; an import of this module generates nothing by itself.
if (import.meta.url === pathToFileURL(process.argv[1] ?? "").href) generateMessages();
