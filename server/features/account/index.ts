// Pages about the player's account: what it is subject to, what is known of it, and how it ends.
import { RET } from "#proto/RET";
import { forgetAnswers } from "../../answers";
import type { Asked, Call, Feature, Gone } from "../../Feature";
import { features } from "../../player";
import { type Words, words } from "./languages";

/** A page that deletes an account works so long, in seconds. */
const PATIENCE = 3600;

export const own = () => ({ leaving: { key: "", until: 0 } });

const wordsFor = ({ query }: Asked): Words => {
  const language = query.get("language") ?? "";
  return Object.hasOwn(words, language) ? words[language as keyof typeof words] : words.English;
};
const page = ([title, ...lines]: readonly [string, ...string[]], more = ""): string => `<!doctype html>
<meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${title}</title>
<style>
body { margin: 0; padding: 20px; background: #FFF4DC; color: #3B2416; font: 17px/1.5 sans-serif }
button { padding: 12px 24px; border: 0; border-radius: 12px; background: #B52A22; color: #FFF; font: inherit }
</style>
<h1>${title}</h1>${lines.map((line) => `<p>${line}</p>`).join("")}${more}`;

/** Only who has the player's own address, and sends the form, deletes anything. */
function leave(asked: Asked): string {
  const { world, query, sent } = asked;
  const say = wordsFor(asked);
  const id = Number(query.get("player"));
  const leaving = world.for(id)?.own.leaving;
  if (!leaving?.key || leaving.key !== query.get("key") || leaving.until < world.now) return page(say.late);
  if (!sent) return page(say.leave, `<form method="post"><button>${say.yes}</button></form>`);
  world.afterwards((game) => {
    game.sessions.get(id)?.end(RET.AccountDeleted);
    game.transact((world) => world.forget(id));
  });
  return page(say.left);
}

/** What others keep of somebody who has gone. */
function forget(call: Call, gone: Gone): void {
  forgetAnswers(call, gone.name);
  for (const [, feature] of features()) feature.forget?.(call, gone);
}

export default {
  errands: { forget },
  http: {
    "terms.html": (asked) => page(wordsFor(asked).terms),
    "ps.html": (asked) => page(wordsFor(asked).privacy),
    "leave.html": leave,
  },
  services: {
    AcctSdk: {
      AccountCancellation({ own, id, now }) {
        own.leaving = { key: crypto.randomUUID(), until: now + PATIENCE };
        return { Url: `leave.html?player=${id}&key=${own.leaving.key}` };
      },
    },
  },
} satisfies Feature;
