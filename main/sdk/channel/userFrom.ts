// Where somebody came from when they opened the game: an advertisement, a card, a scanned code, another mini-game.
import { EncodeDecode } from "../EncodeDecode";
import { SystemInfo } from "../records";
import { SdkUtils } from "../SdkUtils";
import type { WxOpened } from "../wx";

/** A card that was opened from a list of messages. */
const LISTED = 1088;

/** A code may hold anything: what can't be read stays as it is. */
function readable(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** The source in words; nothing for a card, or where only the link itself says it. */
function sourceOf({ scene = 0, query = {}, path = "", referrerInfo }: WxOpened): string | undefined {
  if (query.gdt_vid && query.weixinadinfo) return `gdt.${query.weixinadinfo}`;
  if (query.clue_token || query.ksChannel === "kuaishou") return EncodeDecode.base64Encode(JSON.stringify(query));
  if (query.sourceCode) return undefined;
  if (SdkUtils.isSceneApplicationCode(scene)) return readable((query.scene || path).replace(".html", ""));
  if (SystemInfo.partnerAppId && referrerInfo?.appId === SystemInfo.partnerAppId) return "qorpt";
  return undefined;
}

/** What the statistics hear of it; `known`: 1 on a device that was here before. */
export function userFrom(opened: WxOpened, known: 0 | 1): { source?: string; values: unknown[] } {
  const { scene = 0, query = {} } = opened;
  const source = sourceOf(opened);
  if (source !== undefined) return { source, values: [scene, source, known] };
  if (!query.sourceCode) return { values: [scene, query.from, known] };
  const told = Object.entries(query).map(([key, value]) => [key, readable(String(value))]);
  const { inviteCode, sourceCode, imageType, entryType, template_type, fun_type } = Object.fromEntries(told);
  const card = [scene, inviteCode, sourceCode, imageType];
  return {
    values: scene === LISTED ? [...card, entryType, known] : [...card, "CardActive", known, template_type, fun_type],
  };
}
