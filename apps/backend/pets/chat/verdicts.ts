export const FORBIDS = /^(?:不行|不能|千万|先?别)/;

/** A yes to somebody else isn't one to everybody; a no, or what to do, is. */
export const PERMITS = /^(?:可以|能[吃喝]|行[，。]|没事|没问题|[吃喝]吧|放心|照常|偶尔)/;

/** A yes of any kind, also one that goes on with a warning. */
export const ALLOWS = /^(?:能|可以|行|放心)/;

export const REFUSES = /^[^。]*?(?:别|不[行能值用要建划]|没用|停)/;
