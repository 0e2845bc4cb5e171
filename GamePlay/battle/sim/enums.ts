export enum BattleMode {
  None,
  Mainline,
  Arena,
  Tower,
  DungeonCoin,
  DungeonKpi,
  ArenaPeak,
  PkPreview,
  Rogue,
  MBoss,
  UBoss,
  UGvg,
  JWDuel,
  JWKOF,
  CustomCenter,
  CustomDiagonal,
  Tishen,
  Employ,
  DrawShow,
}

/** Indexes of an agent's attributes. Ratios are per mille unless said otherwise; from _final_atk_ on they are derived. */
export enum BattleAttr {
  None,
  _atk_,
  _atk_pro_,
  _atk_value_,
  _atk_apro_,
  _hp_,
  _hp_pro_,
  _hp_value_,
  _hp_apro_,
  _def_,
  _breakDef_,
  /** 100 is one attack a second. */
  _atkSpeed_base_,
  _atkSpeed_pro_,
  _crit_,
  _antiCrit_,
  _critDamage_,
  _dodge_,
  _hit_,
  _heal_,
  _beHeal_,
  _shield_,
  _thorns_,
  _blood_,
  _demageInc_,
  _demageDec_,
  _speed_base_,
  _speed_pro_,
  _atkDis_base_,
  _atkDis_pro_,
  _atkDemageInc_,
  _atkDemageDec_,
  _skillDemageInc_,
  _skillDemageDec_,
  _DPvpInc_,
  _DPvpDec_,
  _DPveInc_,
  _DPveDec_,
  _Kill_base_,
  _Survival_base_,
  _vulnerableInc_,
  _CDInc_,
  _AtkInc_,
  _HpInc_,
  _fDamageInc_ = 49,
  _fDamageDec_,
  _atkFDamageInc_,
  _atkFDamageDec_,
  _skillFDamageInc_,
  _skillFDamageDec_,
  _skill2PerAdd_,
  _skill2PerPro_,
  _tDamageInc_,
  _tDamageDec_,
  /** Attack after all multipliers, a whole number. */
  _final_atk_,
  /** Ready factors: these five are multiplied as they stand. */
  _final_critDamage_,
  _final_atkDemageInc_,
  _final_atkDemageDec_,
  _final_skillDemageInc_,
  _final_skillDemageDec_,
  /** Sums per mille. */
  _final_atkfDemageInc_,
  _final_atkfDemageDec_,
  _final_skillfDemageInc_,
  _final_skillfDemageDec_,
  _final_modeDemageInc_,
  _final_modeDemageDec_,
}
export const AttrLength = BattleAttr._final_modeDemageDec_ + 1;

export enum BattleMotion {
  None,
  Idle,
  Move,
  Attack,
  Skill,
  Die,
  Fallen,
  Hurt,
  Skill2,
  Skill3,
}

export enum BattleDirection {
  None,
  Down,
  DownLeft,
  Left,
  UpLeft,
  Up,
  UpRight,
  Right,
  DownRight,
}

export enum BattleState {
  None,
  Ing,
  Over,
}

export enum BattleAttackState {
  None,
  BeforeAttack,
  AfterAttack,
}

export enum BattleAgentType {
  Pawn,
  Hero,
  Building,
}

export enum BattleAttackType {
  Melee,
  Range,
}

export enum BattleMoveType {
  None,
  Army,
  Air,
  /** The treasure chest of the main line. */
  Atm,
}

export enum BattleDieKind {
  DieCommon,
  DieFly,
  DieGully,
  DieCrush,
  DieDisappear,
}

export enum BattleAttackPriority {
  None,
  Nearest,
  CannonFirst,
  MainlineBoss,
  LeftFirst,
  RightFirst,
}

export enum BattleBulletKind {
  Role2Role,
  Role2Point,
  FlightProps,
}

export enum BattleBulletType {
  Node,
  /** Deals damage when it hits. */
  Attack,
  /** Gives only the timing; the skill deals the damage. */
  Skill,
}

export enum BattleBulletPath {
  None,
  Line,
  Parabola,
  Linked,
  Flash,
}

export enum BattleSkillState {
  None,
  BeforeShake,
  SkillBroken,
  SkillAttack,
}

/** What a damage or heal row came from. */
export enum BattleDamageEffType {
  Other,
  MeleeAttack,
  BulletDamage,
  SkillDamage,
  TotemDamage,
  DotDamage,
  ShareDamage,
}

export enum BattleSummonType {
  None,
  Skill,
  Clone,
  PlayerSkill,
  /** Stands beside the field, in no cell. */
  OffGrid,
}

export const DAMAGE_FNT_WHITE = 1;
export const DAMAGE_FNT_GREEN = 2;
export const DAMAGE_FNT_RED = 3;
export const DAMAGE_FNT_BLUE = 4;
export const DAMAGE_FNT_BLUE_GREEN = 5;
export const DAMAGE_FNT_YELLOW = 6;
export const DAMAGE_FNT_ORANGE = 7;
/** The row's amount is one of the character codes below. */
export const DAMAGE_FNT_CHAR = 8;

export const DAMAGE_CHAR_BLOCK = 1;
export const DAMAGE_CHAR_DODGE = 2;
export const DAMAGE_CHAR_BLOOD = 3;
export const DAMAGE_CHAR_MISS = 4;
export const DAMAGE_CHAR_SHIELD = 5;
export const DAMAGE_CHAR_IMMUNE = 6;
export const DAMAGE_CHAR_ROLLING = 7;

/** Raised by the battle's host to its listeners; the logic raises none of them. */
export enum BattleEvent {
  BEGIN = "begin",
  END = "end",
  BEFORE_NEXT_STAGE = "beforeNextStage",
  NEXT_ROUND = "nextRound",
  BOSS = "boss",
  COIN = "coin",
  BOX = "box",
  ASS = "assist",
  ASSD = "assistDisappear",
  ATM = "atmAppear",
  BIGWAVE = "bigWave",
}
