// The client's development server: changed screens and classes reach the open page.
import { createServer } from "vite";

/** Starts it and gives the address to open. */
export async function startClient(port?: number): Promise<string> {
  const server = await createServer({ server: { ...(port && { port }) }, clearScreen: false, logLevel: "warn" });
  await server.listen();
  return server.resolvedUrls!.local[0]!;
}
