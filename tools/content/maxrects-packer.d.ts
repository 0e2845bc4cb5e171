/** The package's main entry exports nothing in Node.js; this file of it does. */
declare module "maxrects-packer/dist/maxrects-packer.mjs" {
  export * from "maxrects-packer";
}
