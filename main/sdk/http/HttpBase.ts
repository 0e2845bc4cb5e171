// Requests to the platform's web services.
import { platform as device } from "#engine/platform";
import type { SdkRejection } from "../events";
import { SdkBase } from "../SdkBase";

export const emContentType = { JSON: 0, FORM_URLENCODED: 1, MULTIPART_FORM_DATA: 2, TEXT_PLAIN: 3 } as const;
export type ContentType = (typeof emContentType)[keyof typeof emContentType];

const FORM = "application/x-www-form-urlencoded";
const BOUNDARY = "----one-part-ends-here-7d1f0c";

/** As forms write it: a blank is a plus. */
const written = (text: unknown): string =>
  encodeURIComponent(String(text))
    .replace(/[!'()~]/g, (c) => `%${c.charCodeAt(0).toString(16).toUpperCase()}`)
    .replace(/%20/g, "+");
const pairs = (record: object): string =>
  Object.entries(record)
    .map(([key, value]) => `${written(key)}=${written(value)}`)
    .join("&");
const quoted = (name: string): string => name.replace(/["\r\n]/g, (c) => encodeURIComponent(c));
const fields = (record: object): string =>
  Object.entries(record)
    .map(([key, value]) => `--${BOUNDARY}\r\nContent-Disposition: form-data; name="${quoted(key)}"\r\n\r\n${value}\r\n`)
    .join("");

/** Any answer that can be read counts, whatever its status: the services say themselves how it went. */
export class HttpBase extends SdkBase {
  getPostRequestInit(data: string | object, contentType: ContentType): { contentType: string; body?: string } {
    switch (contentType) {
      case emContentType.JSON:
        return { contentType: "application/json", body: data as string };
      case emContentType.TEXT_PLAIN:
        return { contentType: "text/plain", body: data as string };
      case emContentType.FORM_URLENCODED:
        return { contentType: FORM, body: pairs(data as object) };
      case emContentType.MULTIPART_FORM_DATA:
        return {
          contentType: `multipart/form-data; boundary=${BOUNDARY}`,
          body: `${fields(data as object)}--${BOUNDARY}--\r\n`,
        };
      default:
        return { contentType: FORM };
    }
  }

  post<T>(url: string, data: string | object, contentType: ContentType): Promise<T> {
    const { contentType: type, body } = this.getPostRequestInit(data, contentType);
    return read({ url, method: "POST", body, headers: { "Content-Type": type } }, "Net_Post_Req_Error");
  }
  get<T>(url: string, params?: object): Promise<T> {
    return read({ url: params ? `${url}?${pairs(params)}` : url }, "Net_Get_Req_Error");
  }
}

async function read<T>(request: Parameters<typeof device.request>[0], failed: SdkRejection["errMsg"]): Promise<T> {
  const refuse = (errMsg: SdkRejection["errMsg"], e: unknown): never => {
    throw { errMsg, errData: e instanceof Error ? e.message : e } satisfies SdkRejection;
  };
  const { text } = await device.request(request).catch((e) => refuse(failed, e));
  try {
    return JSON.parse(text);
  } catch (e) {
    return refuse("Net_Post_Res_Error", e);
  }
}
