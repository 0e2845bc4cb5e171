// npx tsx tools/signPatch.ts key                       a new pair of keys: the public one goes into the build's configuration
// npx tsx tools/signPatch.ts <version> <folder>        what the server hands out: every <Class>.lua of the folder, signed
// The secret key comes from the environment: PATCH_SECRET.
import { readdirSync, readFileSync } from "node:fs";
import { ed25519 } from "@noble/curves/ed25519.js";
import { bytesToHex, hexToBytes, utf8ToBytes } from "@noble/hashes/utils.js";

const [what, folder] = process.argv.slice(2);
if (what === "key") {
  const { secretKey, publicKey } = ed25519.keygen();
  console.log(`PATCH_SECRET=${bytesToHex(secretKey)}\nPATCH_KEY=${bytesToHex(publicKey)}`);
} else {
  const secret = process.env.PATCH_SECRET;
  const version = Number(what);
  if (!secret || !folder || !(version > 0)) throw new Error("needs PATCH_SECRET, a version and a folder");
  const files = readdirSync(folder).filter((f) => f.endsWith(".lua"));
  const scripts = Object.fromEntries(files.map((f) => [f.slice(0, -4), readFileSync(`${folder}/${f}`, "utf8")]));
  const text = JSON.stringify({ version, scripts });
  console.log(JSON.stringify({ text, sign: bytesToHex(ed25519.sign(utf8ToBytes(text), hexToBytes(secret))) }));
}
