export { MailDetailDialog } from "./MailDetailDialog";
export { MailView } from "./MailView";
