import { type Platform, platform, setPlatform } from "#engine/platform";
import { Outside } from "./Outside";

/** What a service hears: the address without its query, the query's or the form's fields, and the text that was sent. */
export interface Asked {
  url: string;
  fields: Record<string, string>;
  body: string;
}
type Service = (asked: Asked) => unknown;

/** Services of the web by their address. Whatever has none is out of reach. */
export class WebServices extends Outside {
  readonly heard: Asked[] = [];
  /** Whether the line ends while this is asked: before the service hears it, or before its answer is back. */
  cut: (asked: Asked) => "before" | "after" | undefined = () => undefined;
  constructor(private readonly services: Record<string, Service>) {
    super();
  }

  /** From now on the game finds them, on a platform of this kind; gives what ends it. */
  open(kind: Platform["kind"]): () => void {
    const before = platform;
    setPlatform(Object.create(before, { kind: { value: kind }, request: { value: this.request } }));
    return () => setPlatform(before);
  }

  private readonly request: Platform["request"] = ({ url, body = "" }) =>
    new Promise((done, failed) => {
      const [address = "", query = ""] = url.split("?");
      const service = this.services[address];
      if (!service) return failed(new Error(`${address}: nobody is there`));
      const asked = { url: address, fields: Object.fromEntries(new URLSearchParams(query || body)), body };
      this.heard.push(asked);
      const fail = () => failed(new Error(`${address}: the line is cut`));
      const cut = this.cut(asked);
      if (cut === "after") service(asked);
      if (cut) return queueMicrotask(fail);
      const say = () => {
        const reply = service(asked);
        done({ status: 200, text: typeof reply === "string" ? reply : JSON.stringify(reply) });
      };
      this.answer(say, fail);
    });
}

/** Keeps what it is told. */
export const collector: Service = () => "{}";
