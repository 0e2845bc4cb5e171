/*
 * Encodes text as base64 or as an MD5 in hex, both over its UTF-8 bytes; decoding base64 gives
 * bytes, not text.
 */
import { base64Decode, base64Encode } from "@bufbuild/protobuf/wire";
import { md5 } from "@noble/hashes/legacy.js";
import { bytesToHex, utf8ToBytes } from "@noble/hashes/utils.js";

export const EncodeDecode = {
  base64Encode: (text: string): string => base64Encode(utf8ToBytes(text)),
  base64Decode: (text: string): Uint8Array => base64Decode(text),
  hex_md5: (text: string): string => bytesToHex(md5(utf8ToBytes(text))),
};
