// Exact decimals for rules that round at prescribed places, such as those of the wage tax.

/** Away from zero, toward zero, and to the nearest. */
export const ROUND_UP = 0;
export const ROUND_DOWN = 1;
export const ROUND_HALF_UP = 4;

export type Rounding = typeof ROUND_UP | typeof ROUND_DOWN | typeof ROUND_HALF_UP;

/** Beyond these a quotient without end is rounded. */
const MOST_DIGITS = 40;

const POWERS = Array.from({ length: 2 * MOST_DIGITS }, (_, i) => 10n ** BigInt(i));

function power(scale: number): bigint {
  return POWERS[scale] ?? 10n ** BigInt(scale);
}

/** A whole quotient. */
export function rdiv(dividend: bigint, divisor: bigint, mode: Rounding): bigint {
  if (divisor === 0n) throw new RangeError("Division durch 0");
  const quotient = dividend / divisor;
  const rest = dividend % divisor;
  if (rest === 0n || mode === ROUND_DOWN) return quotient;
  if (mode === ROUND_HALF_UP && size(rest) * 2n < size(divisor)) return quotient;
  return dividend < 0n === divisor < 0n ? quotient + 1n : quotient - 1n;
}

function size(value: bigint): bigint {
  return value < 0n ? -value : value;
}

/** `value` / 10^`scale`. */
export class BD {
  readonly value: bigint;
  readonly scale: number;

  constructor(value: bigint, scale = 0) {
    this.value = value;
    this.scale = scale;
  }

  /** A number as it is written: 0.4 is exactly four tenths. */
  static of(number: number): BD {
    if (Number.isSafeInteger(number)) return new BD(BigInt(number));
    const text = String(number);
    const written = text.includes("e") ? number.toFixed(20) : text;
    const [whole = "", decimals = ""] = written.split(".");
    return new BD(BigInt(whole + decimals), decimals.length);
  }

  add(other: BD): BD {
    const scale = Math.max(this.scale, other.scale);
    return new BD(this.at(scale) + other.at(scale), scale);
  }

  subtract(other: BD): BD {
    const scale = Math.max(this.scale, other.scale);
    return new BD(this.at(scale) - other.at(scale), scale);
  }

  multiply(other: BD): BD {
    return new BD(this.value * other.value, this.scale + other.scale);
  }

  /** Without a scale the quotient is exact, as far as it has an end. */
  divide(divisor: BD, scale?: number, mode: Rounding = ROUND_HALF_UP): BD {
    if (scale !== undefined) return new BD(this.quotient(divisor, scale, mode), scale);
    for (let at = Math.max(this.scale - divisor.scale, 0); at < MOST_DIGITS; at++) {
      const value = this.quotient(divisor, at, ROUND_DOWN);
      const isExact = new BD(value, at).multiply(divisor).compareTo(this) === 0;
      if (isExact) return new BD(value, at);
    }
    return this.divide(divisor, MOST_DIGITS);
  }

  private quotient(divisor: BD, scale: number, mode: Rounding): bigint {
    const shift = scale + divisor.scale - this.scale;
    return shift < 0
      ? rdiv(this.value, divisor.value * power(-shift), mode)
      : rdiv(this.value * power(shift), divisor.value, mode);
  }

  setScale(scale: number, mode: Rounding): BD {
    return scale >= this.scale
      ? new BD(this.at(scale), scale)
      : new BD(rdiv(this.value, power(this.scale - scale), mode), scale);
  }

  compareTo(other: BD): -1 | 0 | 1 {
    const scale = Math.max(this.scale, other.scale);
    const [a, b] = [this.at(scale), other.at(scale)];
    return a < b ? -1 : a > b ? 1 : 0;
  }

  toNumber(): number {
    return Number(this.value) / 10 ** this.scale;
  }

  /** The unscaled value at a scale that is no smaller than its own. */
  private at(scale: number): bigint {
    return scale === this.scale ? this.value : this.value * power(scale - this.scale);
  }
}
