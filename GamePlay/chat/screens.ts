export { BulletMessageLayer } from "./BulletMessageLayer";
export { ChatDialog } from "./ChatDialog";
