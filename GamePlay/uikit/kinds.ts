// Makes the pieces known to prefabs: their classes by name.
import { registerKinds } from "#engine/build";
import { Amount } from "./pieces/Amount";
import { BarTab } from "./pieces/BarTab";
import { Button } from "./pieces/Button";
import { CostButton } from "./pieces/CostButton";
import { HeroCard, HeroFace, ItemCell, SkillButton } from "./pieces/cells";
import { EmptyList } from "./pieces/EmptyList";
import { FighterCard } from "./pieces/FighterCard";
import { Figure } from "./pieces/Figure";
import { Heap } from "./pieces/Heap";
import { Host } from "./pieces/Host";
import { PlayerHead } from "./pieces/PlayerHead";
import { PriceButton } from "./pieces/PriceButton";
import { RewardStrip } from "./pieces/RewardStrip";
import { Several } from "./pieces/Several";
import { Shine } from "./pieces/Shine";
import { SkillIcon } from "./pieces/SkillIcon";
import {
  Chip,
  Price,
  PriceTag,
  QualityMark,
  RedDot,
  SideEntry,
  Stars,
  Stepper,
  TextBar,
  TickBox,
} from "./pieces/small";
import { SideTabs, Tabs } from "./pieces/Tabs";
import { UnionBadge } from "./pieces/UnionBadge";
import { Wares } from "./pieces/Wares";
import "./textStyles";

/**
 * The shorthand keys are the names that prefabs use: piece("Button", …) in the button parts means
 * the class under the key Button here. Renaming an import therefore renames the piece, and a new
 * piece needs an entry in this object.
 */
const pieces = {
  Amount,
  BarTab,
  Button,
  Chip,
  CostButton,
  EmptyList,
  FighterCard,
  Figure,
  Heap,
  HeroCard,
  HeroFace,
  Host,
  ItemCell,
  PlayerHead,
  Price,
  PriceButton,
  PriceTag,
  QualityMark,
  RedDot,
  RewardStrip,
  Several,
  Shine,
  SideEntry,
  SideTabs,
  SkillButton,
  SkillIcon,
  Stars,
  Stepper,
  Tabs,
  TextBar,
  TickBox,
  UnionBadge,
  Wares,
};
/**
 * Taken from the object itself, so the types that prefabs see can't drift from the classes that
 * are registered.
 */
type Registered = typeof pieces;
declare module "#engine/prefab" {
  interface Pieces extends Registered {}
}
// Runs when the module loads, so importing it is enough. The declaration above leaves nothing at
// run time; this call hands the classes over.
registerKinds(pieces);
