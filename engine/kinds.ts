// The engine's components by the names that prefabs use. Whoever builds prefabs imports this once.
import { registerKinds } from "./build";
import { Bar, EditBox, Pages, ScrollView, Slider, Toggle } from "./controls";
import { TableView } from "./list/TableView";
import { Mask } from "./Mask";
import { Particles } from "./Particles";
import { SkeletonView } from "./SkeletonView";
import { Box, Sprite } from "./Sprite";
import { Label, RichText } from "./text";

registerKinds({
  bar: Bar,
  box: Box,
  edit: EditBox,
  label: Label,
  list: TableView,
  mask: Mask,
  pages: Pages,
  particles: Particles,
  rich: RichText,
  scroll: ScrollView,
  skeleton: SkeletonView,
  slider: Slider,
  sprite: Sprite,
  toggle: Toggle,
});
