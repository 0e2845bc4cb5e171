// The built content under /bundles/: served in development, copied beside what is built.
import { cpSync, createReadStream, readdirSync, statSync } from "node:fs";
import { extname, normalize } from "node:path";
import type { Plugin } from "vite";

const types: Record<string, string> = {
  ".json": "application/json",
  ".png": "image/png",
  ".webp": "image/webp",
  ".mp3": "audio/mpeg",
  ".woff2": "font/woff2",
};

const folder = "built/bundles";
/** Those in `remote` go to a folder of their own, to be served from elsewhere. */
export const bundles = (remote: string[] = []): Plugin => ({
  name: "bundles",
  writeBundle({ dir }) {
    // The prefabs' bundle is written by the build itself.
    for (const name of readdirSync(folder))
      if (name !== "prefab")
        cpSync(`${folder}/${name}`, `${dir}${remote.includes(name) ? "-remote" : "/bundles"}/${name}`, {
          recursive: true,
        });
  },
  configureServer(server) {
    server.middlewares.use("/bundles", (request, reply) => {
      const path = folder + normalize(decodeURIComponent(request.url!.split("?")[0]!));
      if (!statSync(path, { throwIfNoEntry: false })?.isFile()) {
        reply.statusCode = 404;
        reply.end();
        return;
      }
      reply.setHeader("Content-Type", types[extname(path)] ?? "application/octet-stream");
      // Names carry the hash of their content, but for the lists.
      reply.setHeader("Cache-Control", path.endsWith("index.json") ? "no-cache" : "max-age=31536000, immutable");
      createReadStream(path).pipe(reply);
    });
  },
});
