// The German wage tax of 2026 for one pay period, after the official flow plan (Programmablaufplan) of the Federal
// Ministry of Finance, version 1.0 of 23 October 2025.
//
// Steps and values carry the plan's names, so that each can be checked against its page. Where the plan writes into
// shared fields, a step here takes what it reads and answers what it found. Every rounding is the plan's own.

import { BD, ROUND_DOWN, ROUND_UP } from "./decimal.ts";

/** Amounts in cents. What is left out counts as in `DEFAULTS`. */
export type Inputs = typeof DEFAULTS;

const DEFAULTS = {
  /** 1 for the factor method, with its factor `f`. */
  af: 1,
  f: 1,
  /** 1 from the year after the 64th birthday, which is `AJAHR`. */
  ALTER1: 0,
  AJAHR: 0,
  /** 1 for whoever is not in the statutory unemployment or pension insurance. */
  ALV: 0,
  KRV: 0,
  /** Allowance and addition of a year, for other payments. */
  JFREIB: 0,
  JHINZU: 0,
  /** The expected wage of the year without other payments, and what it holds of compensations and pensions. */
  JRE4: 0,
  JRE4ENT: 0,
  JVBEZ: 0,
  /** Additional contribution of the health insurer in percent. */
  KVZ: 0,
  /** Pay period: 1 year, 2 month, 3 week, 4 day. */
  LZZ: 1,
  LZZFREIB: 0,
  LZZHINZU: 0,
  /** Advantages of shares in the firm that are not taxed. */
  MBV: 0,
  /** Private health insurance: 1, its contribution of a month, and the employer's share. */
  PKV: 0,
  PKPV: 0,
  PKPVAGZ: 0,
  /** Care insurance: children from the second on, 1 in Saxony, 1 for the surcharge of the childless. */
  PVA: 0,
  PVS: 0,
  PVZ: 0,
  /** Above 0 for a member of a church. */
  R: 0,
  /** The wage of the period. */
  RE4: 0,
  /** Other payments, and what they hold of compensations, death grants and pensions. */
  SONSTB: 0,
  SONSTENT: 0,
  STERBE: 0,
  VBS: 0,
  /** Tax class, 1 to 6. */
  STKL: 1,
  /** Pensions: in the wage, of the first month, special ones, first year, months. */
  VBEZ: 0,
  VBEZM: 0,
  VBEZS: 0,
  VJAHR: 0,
  ZMVB: 0,
  /** Number of child allowances. */
  ZKF: 0,
};

/** In cents: tax, solidarity surcharge and base of church tax, of the period and of other payments. */
export interface Outputs {
  LSTLZZ: number;
  SOLZLZZ: number;
  BK: number;
  STS: number;
  SOLZS: number;
  BKS: number;
  /** For agreements on double taxation: allowances used up, and income above the basic allowance. */
  VFRB: number;
  VFRBS1: number;
  VFRBS2: number;
  WVFRB: number;
  WVFRBO: number;
  WVFRBM: number;
}

// ---- Figures of the year ----

const ZERO = BD.of(0);
const ONE = BD.of(1);
const HUNDRED = BD.of(100);
const HUNDREDTH = BD.of(0.01);
const TEN_THOUSAND = BD.of(10_000);

/** Ceilings of pension and unemployment, and of health and care insurance. */
const BBGRVALV = BD.of(101_400);
const BBGKVPV = BD.of(69_750);

/** What employees pay. */
const RVSATZAN = BD.of(0.093);
const AVSATZAN = BD.of(0.013);
const HEALTH = BD.of(0.07);
const HALF_PERCENT = BD.of(0.005);
const CHILDLESS = BD.of(0.006);
const CARE_PER_CHILD = BD.of(0.0025);
const MOST_VSPHB = BD.of(1900);

/** The tariff: basic allowance, ends of its zones, upper rates. */
const GFB = BD.of(12_348);
const ZONE_2 = BD.of(17_799);
const ZONE_3 = BD.of(69_878);
const ZONE_4 = BD.of(277_825);
const RATE_42 = BD.of(0.42);
const RATE_45 = BD.of(0.45);

/** Limits in the tax classes V and VI. */
const W1STKL5 = BD.of(14_071);
const W2STKL5 = BD.of(34_939);
const W3STKL5 = BD.of(222_260);

/** Solidarity surcharge: the yearly tax that stays free, its rate, and how fast it sets in. */
const SOLZFREI = BD.of(20_350);
const SOLZ = BD.of(0.055);
const SOLZ_RISE = BD.of(0.119);

/** Lump sums: expenses of employees and of pensioners, special expenses, single parents, children. */
const WORK_LUMP = BD.of(1230);
const PENSION_LUMP = BD.of(102);
const SAP = BD.of(36);
const EFA = BD.of(4260);
const WHOLE_KFB = BD.of(9756);
const HALF_KFB = BD.of(4878);

/**
 * What stays free of a pension, or of the wage in old age: from 40 % for those who began by 2005 down to nothing for
 * those from 2058 on. The highest amounts melt with it, so the plan's five tables are this one.
 */
function freeShare(year: number): BD {
  const from = Math.min(Math.max(year, 2005), 2058);
  const thousandths =
    from > 2022
      ? 4 * (2058 - from)
      : from > 2020
        ? 160 - 8 * (from - 2020)
        : 160 + 16 * (2020 - from);
  return new BD(BigInt(thousandths), 3);
}

const MOST_PENSION = BD.of(7500);
const MOST_PENSION_EXTRA = BD.of(2250);
const MOST_OLD_AGE = BD.of(4750);

// ---- The plan ----

/** What every step of a call may read. */
interface Case extends Inputs {
  /** The employee's share of health and care insurance. */
  KVPVSATZAN: BD;
  /** 2 for the splitting tariff. */
  KZTAB: BD;
  KFB: BD;
}

type Found = Record<keyof Outputs, BD>;

const NOTHING: Found = {
  LSTLZZ: ZERO,
  SOLZLZZ: ZERO,
  BK: ZERO,
  STS: ZERO,
  SOLZS: ZERO,
  BKS: ZERO,
  VFRB: ZERO,
  VFRBS1: ZERO,
  VFRBS2: ZERO,
  WVFRB: ZERO,
  WVFRBO: ZERO,
  WVFRBM: ZERO,
};

export function lohnsteuer2026(given: Partial<Inputs> = {}): Outputs {
  const own = MPARA({ ...DEFAULTS, ...given });
  const found = { ...NOTHING, ...MBERECH(own) };
  if (own.SONSTB !== 0 || own.MBV !== 0) Object.assign(found, MSONST(own, found));
  const entries = Object.entries(found).map(([name, value]) => [name, value.toNumber()]);
  return Object.fromEntries(entries) as Outputs;
}

function MPARA(given: Inputs): Case {
  const { STKL, ZKF, KVZ, PVS, PVZ, PVA } = given;
  const care = BD.of(PVS === 1 ? 0.023 : 0.018);
  const PVSATZAN =
    PVZ === 1 ? care.add(CHILDLESS) : care.subtract(BD.of(PVA).multiply(CARE_PER_CHILD));
  const KVSATZAN = BD.of(KVZ).multiply(HALF_PERCENT).add(HEALTH);
  const perChild = STKL === 4 ? HALF_KFB : STKL < 4 ? WHOLE_KFB : ZERO;
  return {
    ...given,
    f: given.af === 0 ? 1 : given.f,
    KVPVSATZAN: KVSATZAN.add(PVSATZAN),
    KZTAB: BD.of(STKL === 3 ? 2 : 1),
    KFB: down(BD.of(ZKF).multiply(perChild)),
  };
}

/** The pay period as a part of the year. */
function partOf(LZZ: number): [times: BD, of: BD] {
  switch (LZZ) {
    case 1:
      return [ONE, ONE];
    case 2:
      return [ONE, BD.of(12)];
    case 3:
      return [BD.of(7), BD.of(360)];
    default:
      return [ONE, BD.of(360)];
  }
}

/** The period's part of a yearly amount, both in cents. */
function UPANTEIL({ LZZ }: Case, JW: BD): BD {
  const [times, of] = partOf(LZZ);
  return JW.multiply(times).divide(of, 0, ROUND_DOWN);
}

/** The pay of a year in euros. */
interface Pay {
  ZRE4J: BD;
  ZVBEZJ: BD;
  JLFREIB: BD;
  JLHINZU: BD;
}

function MRE4JL({ LZZ, RE4, VBEZ, LZZFREIB, LZZHINZU }: Case): Pay {
  const [times, of] = partOf(LZZ);
  const yearly = (cents: number) =>
    BD.of(cents).multiply(of).divide(times.multiply(HUNDRED), 2, ROUND_DOWN);
  return {
    ZRE4J: yearly(RE4),
    ZVBEZJ: yearly(VBEZ),
    JLFREIB: yearly(LZZFREIB),
    JLHINZU: yearly(LZZHINZU),
  };
}

function MBERECH(own: Case): Partial<Found> {
  const pay = MRE4JL(own);
  const months = own.LZZ === 1 ? own.ZMVB : 12;
  const year = MLSTJAHR(own, pay, MRE4(own, pay, months), pay.ZRE4J);
  const LSTJAHR = withFactor(own, year.ST);
  const JBMG = isZero(own.KFB) ? LSTJAHR : withFactor(own, UPMLST(own, year.ZVE.subtract(own.KFB)));
  return {
    LSTLZZ: UPANTEIL(own, LSTJAHR.multiply(HUNDRED)),
    ...MSOLZ(own, JBMG),
    VFRB: year.VFRB,
    WVFRB: year.WVFRB,
  };
}

function withFactor({ f }: Case, ST: BD): BD {
  return down(ST.multiply(BD.of(f)));
}

// ---- From the pay of a year to its tax ----

/** What stays free of a pension; the names with SO hold for other payments too. */
interface PensionAllowance {
  FVB: BD;
  FVBZ: BD;
  FVBSO: BD;
  FVBZSO: BD;
}

const NO_PENSION: PensionAllowance = { FVB: ZERO, FVBZ: ZERO, FVBSO: ZERO, FVBZSO: ZERO };

function MRE4(own: Case, { ZVBEZJ }: Pay, months: number, grant = 0): PensionAllowance {
  if (isZero(ZVBEZJ)) return NO_PENSION;
  const share = freeShare(own.VJAHR);
  const [most, mostExtra] = [share.multiply(MOST_PENSION), share.multiply(MOST_PENSION_EXTRA)];
  const partYear = (amount: BD) => up(amount.multiply(BD.of(months)).divide(BD.of(12)));
  const VBEZB = euros(own.VBEZM * months + own.VBEZS);
  const VBEZBSO = euros(grant);
  const FVB = min(up(VBEZB.multiply(share), 2), partYear(most), ZVBEZJ);
  const FVBSO = min(up(FVB.add(VBEZBSO.multiply(share)), 2), most);
  const extra = partYear(mostExtra);
  return {
    FVB,
    FVBZ: atMostRest(extra, VBEZB.subtract(FVB)),
    FVBSO,
    FVBZSO: min(atMostRest(up(extra.add(VBEZBSO)), VBEZB.add(VBEZBSO).subtract(FVBSO)), mostExtra),
  };
}

function atMostRest(extra: BD, rest: BD): BD {
  const limit = down(rest, 2);
  return extra.compareTo(limit) > 0 ? up(limit) : extra;
}

function MRE4ALTE({ ALTER1, AJAHR }: Case, { ZRE4J, ZVBEZJ }: Pay): BD {
  if (ALTER1 === 0) return ZERO;
  const share = freeShare(AJAHR);
  return min(up(ZRE4J.subtract(ZVBEZJ).multiply(share)), share.multiply(MOST_OLD_AGE));
}

interface Year {
  /** The taxable income, and the tax on it. */
  ZVE: BD;
  ST: BD;
  VFRB: BD;
  WVFRB: BD;
}

/** `ZRE4VP` is the wage that social insurance looks at. */
function MLSTJAHR(
  own: Case,
  pay: Pay,
  { FVB, FVBZ }: Pick<PensionAllowance, "FVB" | "FVBZ">,
  ZRE4VP: BD,
): Year {
  const free = FVB.add(MRE4ALTE(own, pay)).add(pay.JLFREIB);
  const ZRE4 = max(ZERO, pay.ZRE4J.subtract(free).add(pay.JLHINZU));
  const ZVBEZ = max(ZERO, pay.ZVBEZJ.subtract(FVB));
  const lumps = MZTABFB(own, ZRE4, ZVBEZ, FVBZ);
  const ZVE = ZRE4.subtract(lumps.ZTABFB).subtract(UPEVP(own, ZRE4VP));
  return {
    ZVE,
    ST: UPMLST(own, ZVE),
    VFRB: lumps.ANP.add(FVB).add(lumps.FVBZ).multiply(HUNDRED),
    WVFRB: max(ZERO, ZVE.subtract(GFB)).multiply(HUNDRED),
  };
}

/** The fixed allowances. */
function MZTABFB({ STKL }: Case, ZRE4: BD, ZVBEZ: BD, extra: BD) {
  if (STKL === 6) return { ANP: ZERO, FVBZ: ZERO, ZTABFB: ZERO };
  const FVBZ = min(extra, down(ZVBEZ));
  const ofPension = isZero(ZVBEZ) ? ZERO : min(up(ZVBEZ.subtract(FVBZ)), PENSION_LUMP);
  const work = max(ZERO, ZRE4.subtract(ZVBEZ));
  const ANP = work.compareTo(WORK_LUMP) < 0 ? up(ofPension.add(work)) : ofPension.add(WORK_LUMP);
  const ZTABFB = ANP.add(FVBZ).add(SAP);
  return { ANP, FVBZ, ZTABFB: STKL === 2 ? ZTABFB.add(EFA) : ZTABFB };
}

/** The lump sum for social insurance. */
function UPEVP(own: Case, ZRE4VP: BD): BD {
  const ZRE4VPR = min(ZRE4VP, BBGRVALV);
  const VSPR = own.KRV === 1 ? ZERO : down(ZRE4VPR.multiply(RVSATZAN), 2);
  const VSPKVPV = MVSPKVPV(own, ZRE4VP);
  const VSP = up(VSPKVPV.add(VSPR));
  if (own.ALV === 1 || own.STKL === 6) return VSP;
  const VSPHB = min(down(ZRE4VPR.multiply(AVSATZAN), 2).add(VSPKVPV), MOST_VSPHB);
  return max(VSP, up(VSPR.add(VSPHB)));
}

function MVSPKVPV(own: Case, ZRE4VP: BD): BD {
  if (own.PKV <= 0) return down(min(ZRE4VP, BBGKVPV).multiply(own.KVPVSATZAN), 2);
  if (own.STKL === 6) return ZERO;
  const yearly = (cents: number) => down(BD.of(cents).multiply(BD.of(0.12)), 2);
  return max(ZERO, yearly(own.PKPV).subtract(yearly(own.PKPVAGZ)));
}

/** The yearly tax on an income. */
function UPMLST({ STKL, KZTAB }: Case, ZVE: BD): BD {
  const X = ZVE.compareTo(ONE) < 0 ? ZERO : ZVE.divide(KZTAB, 0, ROUND_DOWN);
  return STKL < 5 ? UPTAB26(X).multiply(KZTAB) : MST5_6(X);
}

/** The tariff of § 32a EStG. */
function UPTAB26(X: BD): BD {
  if (X.compareTo(GFB) <= 0) return ZERO;
  if (X.compareTo(ZONE_2) <= 0) {
    const Y = X.subtract(GFB).divide(TEN_THOUSAND, 6, ROUND_DOWN);
    return down(Y.multiply(BD.of(914.51)).add(BD.of(1400)).multiply(Y));
  }
  if (X.compareTo(ZONE_3) <= 0) {
    const Y = X.subtract(ZONE_2).divide(TEN_THOUSAND, 6, ROUND_DOWN);
    return down(Y.multiply(BD.of(173.1)).add(BD.of(2397)).multiply(Y).add(BD.of(1034.87)));
  }
  return X.compareTo(ZONE_4) <= 0
    ? down(X.multiply(RATE_42).subtract(BD.of(11_135.63)))
    : down(X.multiply(RATE_45).subtract(BD.of(19_470.38)));
}

/** Tax classes V and VI. */
function MST5_6(X: BD): BD {
  const above = (limit: BD, rate: BD, ST: BD) => down(ST.add(X.subtract(limit).multiply(rate)));
  if (X.compareTo(W3STKL5) > 0) {
    const ST = UP5_6(W2STKL5).add(W3STKL5.subtract(W2STKL5).multiply(RATE_42));
    return above(W3STKL5, RATE_45, down(ST));
  }
  if (X.compareTo(W2STKL5) > 0) return above(W2STKL5, RATE_42, UP5_6(W2STKL5));
  const ST = UP5_6(X);
  return X.compareTo(W1STKL5) > 0 ? min(ST, above(W1STKL5, RATE_42, UP5_6(W1STKL5))) : ST;
}

function UP5_6(ZX: BD): BD {
  const taxOn = (part: number) => UPTAB26(down(ZX.multiply(BD.of(part))));
  const DIFF = taxOn(1.25).subtract(taxOn(0.75)).multiply(BD.of(2));
  return max(DIFF, down(ZX.multiply(BD.of(0.14))));
}

/** Solidarity surcharge and base of church tax, both from the yearly tax after allowances for children. */
function MSOLZ(own: Case, JBMG: BD): Pick<Found, "SOLZLZZ" | "BK"> {
  const over = JBMG.subtract(SOLZFREI.multiply(own.KZTAB));
  const SOLZJ = min(down(JBMG.multiply(SOLZ), 2), down(over.multiply(SOLZ_RISE), 2));
  return {
    SOLZLZZ: over.compareTo(ZERO) > 0 ? UPANTEIL(own, SOLZJ.multiply(HUNDRED)) : ZERO,
    BK: own.R > 0 ? UPANTEIL(own, JBMG.multiply(HUNDRED)) : ZERO,
  };
}

// ---- Other payments ----

/** Their tax is what the year's tax rises by. */
function MSONST(own: Case, { LSTLZZ, SOLZLZZ, BK }: Found): Partial<Found> {
  const months = own.ZMVB || 12;
  const pay = (ZRE4J: number, ZVBEZJ: number): Pay => ({
    ZRE4J: euros(ZRE4J),
    ZVBEZJ: euros(ZVBEZJ),
    JLFREIB: euros(own.JFREIB),
    JLHINZU: euros(own.JHINZU),
  });

  const before = pay(own.JRE4, own.JVBEZ);
  const insuredBefore = before.ZRE4J.subtract(euros(own.JRE4ENT));
  const without = MLSTJAHR(own, before, MRE4(own, before, months), insuredBefore);

  const after = pay(own.JRE4 + own.SONSTB, own.JVBEZ + own.VBS);
  const insuredAfter = after.ZRE4J.add(euros(own.MBV - own.JRE4ENT - own.SONSTENT));
  const { FVBSO: FVB, FVBZSO: FVBZ } = MRE4(own, after, months, own.STERBE);
  const year = MLSTJAHR(own, after, { FVB, FVBZ }, insuredAfter);

  const found = {
    VFRBS1: without.VFRB,
    VFRBS2: year.VFRB.subtract(without.VFRB),
    WVFRBO: without.WVFRB,
    WVFRBM: year.WVFRB,
  };
  const STS = withFactor(own, year.ST.subtract(without.ST)).multiply(HUNDRED);
  if (STS.compareTo(ZERO) >= 0) {
    const BKS = own.R > 0 ? STS : ZERO;
    return { ...found, STS, BKS, SOLZS: MSOLZSTS(own, year.ZVE, STS) };
  }
  // Only advantages that are not taxed lower the tax of the period.
  if (own.MBV === 0) return found;
  return {
    ...found,
    LSTLZZ: max(ZERO, LSTLZZ.add(STS)),
    SOLZLZZ: max(ZERO, down(SOLZLZZ.add(STS.multiply(SOLZ)))),
    BK: max(ZERO, BK.add(STS)),
  };
}

function MSOLZSTS(own: Case, ZVE: BD, STS: BD): BD {
  const SOLZSBMG = withFactor(own, UPMLST(own, ZVE.subtract(own.KFB)));
  const isFree = SOLZSBMG.compareTo(SOLZFREI.multiply(own.KZTAB)) <= 0;
  return isFree ? ZERO : down(STS.multiply(SOLZ));
}

// ---- Small helpers ----

function euros(cents: number): BD {
  return BD.of(cents).multiply(HUNDREDTH);
}

function down(value: BD, scale = 0): BD {
  return value.setScale(scale, ROUND_DOWN);
}

function up(value: BD, scale = 0): BD {
  return value.setScale(scale, ROUND_UP);
}

function min(first: BD, ...others: BD[]): BD {
  return others.reduce((least, value) => (value.compareTo(least) < 0 ? value : least), first);
}

function max(a: BD, b: BD): BD {
  return a.compareTo(b) < 0 ? b : a;
}

function isZero(value: BD): boolean {
  return value.value === 0n;
}
