// The built content under /bundles/: served in development, copied beside what is built.
import { cpSync, createReadStream, readdirSync, readFileSync, statSync } from "node:fs";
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
/** `without`: which files stay behind. */
export const bundles = (without: (file: string) => boolean = () => false): Plugin => ({
  name: "bundles",
  writeBundle({ dir }) {
    // The prefabs' bundle is written by the build itself. Files of earlier contents may still lie about.
    for (const name of readdirSync(folder)) {
      if (name === "prefab") continue;
      const list = readFileSync(`${folder}/${name}/index.json`, "utf8");
      for (const file of readdirSync(`${folder}/${name}`))
        if (file === "index.json" || (list.includes(`"${file}"`) && !without(`${name}/${file}`)))
          cpSync(`${folder}/${name}/${file}`, `${dir}/bundles/${name}/${file}`);
    }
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
