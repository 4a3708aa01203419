export const FORBIDS = /^(?:不行|不能|千万|先?别)/;

/** A yes to somebody else isn't one to everybody; a no, or what to do, is. */
export const PERMITS = /^(?:可以|能[吃喝]|行[，。]|没事|没问题|[吃喝]吧|放心|照常|偶尔)/;

/** A yes of any kind, also one that goes on with a warning. */
export const ALLOWS = /^(?:能|可以|行|放心)/;

export const REFUSES = /^[^。]*?(?:别|不[行能值用要建划]|没用|停)/;

/** How something to eat suits somebody. */
export enum Standing {
  /** Theirs is an allergy or a way to eat. */
  Never,
  Not,
  /** "最好别吃" */
  Rather,
  Little,
  Fine,
}

/** "最好别吃，梅菜又咸", "少吃，两片", "手术头一个月先别吃", "要隔开，药空腹吃" */
export function standingOf(says: string) {
  const [verdict = ''] = says.split(/[，。：；]/);
  if (/别(?!天天|敞开|突然|常)|不(?:行|能|可|吃|喝|碰|建议)|一口/.test(verdict))
    return /^(?:最好|尽量)/.test(verdict) ? Standing.Rather : Standing.Not;
  return /少|偶尔|尝|别|隔开/.test(verdict) ? Standing.Little : Standing.Fine;
}
