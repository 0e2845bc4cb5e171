// The built content under /bundles/: served in development, copied beside what is built.
import { createHash } from "node:crypto";
import {
  cpSync,
  createReadStream,
  existsSync,
  readdirSync,
  readFileSync,
  renameSync,
  statSync,
  writeFileSync,
} from "node:fs";
import { extname, normalize } from "node:path";
import type { Plugin } from "vite";
import { releaseSettings } from "./settings.ts";

const types: Record<string, string> = {
  ".json": "application/json",
  ".png": "image/png",
  ".webp": "image/webp",
  ".mp3": "audio/mpeg",
  ".woff2": "font/woff2",
};

const folder = "built/bundles";
/** `without`: which files stay behind. `isRelease`: with settings of its own. */
export const bundles = (without: (file: string) => boolean = () => false, isRelease = false): Plugin => ({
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
    if (isRelease) releaseSettings(`${dir}/bundles`);
    if (existsSync(`${dir}/index.html`)) nameLists(dir!);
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

/**
 * The lists get names that change with their content, which the page tells: browsers ask for that page alone anew, and keep
 * all else.
 */
function nameLists(dir: string): void {
  const names: Record<string, string> = {};
  for (const bundle of readdirSync(`${dir}/bundles`)) {
    const list = `bundles/${bundle}/index.json`;
    const hash = createHash("sha1")
      .update(readFileSync(`${dir}/${list}`))
      .digest("hex");
    names[list] = list.replace(".json", `-${hash.slice(0, 10)}.json`);
    renameSync(`${dir}/${list}`, `${dir}/${names[list]}`);
  }
  const page = readFileSync(`${dir}/index.html`, "utf8").replace(/bundles\/\w+\/index\.json/g, (list) => names[list]!);
  const told = `<script type="application/json" id="lists">${JSON.stringify(names)}</script>`;
  writeFileSync(`${dir}/index.html`, page.replace("</head>", `${told}</head>`));
}
