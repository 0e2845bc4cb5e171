// The client's development server: changed screens and classes reach the open page.
import { createServer, type ProxyOptions } from "vite";

const PATH = "/server";
/** Pages reach the game server through their own address: so do phones in the same network. */
export const throughPage = (gameServer: number): Record<string, ProxyOptions> => ({
  // Pages with a single screen load the server's own code from there.
  [`^${PATH}/(?!.*\\.ts)`]: {
    target: `http://127.0.0.1:${gameServer}`,
    ws: true,
    // Each address has its share of the server.
    xfwd: true,
    rewrite: (path) => path.slice(PATH.length),
    headers: { "X-Forwarded-Prefix": PATH },
  },
});

/** Starts it and gives the address to open. Not `live`: open pages stay as they are when files change. */
export async function startClient(port?: number, gameServer?: number, live = true): Promise<string> {
  const server = await createServer({
    server: {
      ...(!live && { hmr: false }),
      ...(port && { port }),
      ...(gameServer && { proxy: throughPage(gameServer) }),
    },
    clearScreen: false,
    logLevel: "warn",
  });
  await server.listen();
  return server.resolvedUrls!.local[0]!;
}
