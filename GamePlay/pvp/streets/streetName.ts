import { format, I18N } from "#main/text";

/** Servers are streets with a number, which every language writes its own way; other names stand as they are. */
export const streetName = (server: string): string => {
  const number = /^(\d+)号街$/.exec(server)?.[1];
  return number ? format(I18N("{0}号街"), number) : server;
};
