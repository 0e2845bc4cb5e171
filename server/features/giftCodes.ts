// Words that bring a present, each once for every player.
import { DIAMONDS, VOUCHER } from "#content/items";
import { RET } from "#proto/RET";
import type { Price } from "../../GamePlay/shared/itemRules";
import { type Feature, Refusal } from "../Feature";
import { grant } from "./items";

const [TITLE, NEON, POPCORN, RIDE] = [190001, 195002, 195003, 199001];
/** Buys what costs money, so strangers don't get it. */
const FOR_ENGINEERS = "LUNCHMONEY";
/**
 * Keys must stay in capitals without outer spaces, since a request is trimmed and upper-cased
 * before the lookup: " trike " finds TRIKE.
 */
const presents: { [code: string]: Price[] } = {
  POPCORN: [
    [DIAMONDS, 100],
    [POPCORN, 1],
  ],
  [FOR_ENGINEERS]: [[VOUCHER, 100]],
  NIGHTOWL: [[NEON, 1]],
  PIGEON: [[TITLE, 1]],
  TRIKE: [[RIDE, 1]],
};

export const own = () => ({ codes: [] as string[] });

export default {
  services: {
    Player: {
      ConvertReward(call, request) {
        const code = request.code.trim().toUpperCase();
        // On a public site this word gets the same refusal as an unknown one, so the answer
        // doesn't give it away.
        const isKept = code === FOR_ENGINEERS && call.world.site.isPublic;
        if (isKept || !Object.hasOwn(presents, code)) throw new Refusal(RET.GiftCodeUnknown);
        if (call.own.codes.includes(code)) throw new Refusal(RET.GiftCodeUsed);
        // The tidied form is kept, so "Pigeon" after "PIGEON" counts as used.
        call.own.codes.push(code);
        grant(call, presents[code]!);
      },
    },
  },
} satisfies Feature;
