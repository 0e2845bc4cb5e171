import { dialog } from "#uikit/pieces";
import { grown } from "./growthParts";

export default dialog("camp", "大家都变强了", { growth: grown() }, { who: "proud", shines: true });
