// Amounts by trade: as one bar, and as a list.

import { type Cents, fmtMoney } from "../../../core/base/money.ts";
import { color, label, ordered } from "../../../core/sites/trades.ts";
import { tWord, withColon } from "../../base/i18n.ts";
import { Money } from "../../ui/index.tsx";
import { TradeDot } from "../figures.tsx";

/**
 * Draws amounts by trade in two forms fed with the same map and total: StackBar as coloured parts
 * of one bar, Shares as rows with amount and percentage. Both take their order from ordered and
 * let dimmed mark the trades outside the focus. With onChoose the rows become buttons that report
 * their trade.
 */
interface StackProps {
  by: ReadonlyMap<string, Cents>;
  total: Cents;
  /** As a share of the widest. */
  length?: number;
  /** Tells each part's share too. */
  hasShares?: boolean;
  /**
   * Empty or missing, it dims no trade.
   */
  focus?: string;
}

/**
 * Rounds to whole percent, so the parts needn't add up to 100: three equal parts give 33 each, 99
 * together. The total must not be 0.
 */
export const percentOf = (part: number, total: number) => Math.round((part / total) * 100);

export function StackBar({ by, total, length = 1, hasShares, focus }: StackProps) {
  return (
    <span class="stack-bar" style={{ width: `${length * 100}%` }}>
      {ordered(by).map((trade) => {
        const amount = by.get(trade) as Cents;
        const share = hasShares ? ` (${percentOf(amount, total)} %)` : "";
        // Parts share the bar by flexGrow, so 300 and 100 grow as 3 to 1. A negative grow factor
        // isn't valid in CSS, hence the floor of 0; the title still tells the real amount.
        return (
          <i
            key={trade}
            class={dimmed(trade, focus)}
            style={{ "--trade": color(trade), flexGrow: Math.max(0, amount) }}
            title={`${withColon(tWord(label(trade)))} ${fmtMoney(amount)}${share}`}
          />
        );
      })}
    </span>
  );
}

export function dimmed(trade: string, focus = ""): string {
  return focus && focus !== trade ? "dimmed" : "";
}

interface SharesProps {
  by: ReadonlyMap<string, Cents>;
  total: Cents;
  focus?: string;
  /** Makes each of them a button. */
  onChoose?(trade: string): void;
}

export function Shares({ by, total, focus, onChoose }: SharesProps) {
  return (
    <ul class="trade-shares">
      {ordered(by).map((trade) => {
        const amount = by.get(trade) as Cents;
        const row = (
          <>
            <span>
              <TradeDot trade={trade} />
              {tWord(label(trade))}
            </span>
            <Money value={amount} />
            <span class="dim">{percentOf(amount, total)} %</span>
          </>
        );
        return (
          <li key={trade} class={dimmed(trade, focus)}>
            {onChoose ? (
              <button type="button" aria-pressed={focus === trade} onClick={() => onChoose(trade)}>
                {row}
              </button>
            ) : (
              row
            )}
          </li>
        );
      })}
    </ul>
  );
}
