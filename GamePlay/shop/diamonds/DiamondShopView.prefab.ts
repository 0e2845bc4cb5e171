import { tabbed } from "../../activities/tabs/tabbed";

export default tabbed("recharge");
