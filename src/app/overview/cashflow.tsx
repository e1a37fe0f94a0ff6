// How much of the open money is on its way, and how much is late.

import { fmtMoney } from "../../core/base/money.ts";
import { type Bucket, type Cashflow, cashflow } from "../../core/overview/figures.ts";
import { type TextKey, t, tn } from "../base/i18n.ts";
import { Money } from "../ui/index.tsx";
import type { CardProps } from "./card.ts";

/**
 * Each state leads to the colour class of the ring, a word and a sentence. The texts are keys that
 * t() translates at render time, so a change of language reaches them. A state added to Cashflow
 * without a row here doesn't compile.
 */
const STATES = {
  none: ["green", "Gesund", "Keine offenen Rechnungen."],
  good: ["green", "Gesund", "Ihre Kunden zahlen pünktlich."],
  watch: ["amber", "Beobachten", "Ein Teil der offenen Beträge ist überfällig."],
  critical: ["red", "Kritisch", "Der größte Teil der offenen Beträge ist überfällig."],
} as const satisfies Record<Cashflow["state"], readonly [tone: string, TextKey, TextKey]>;

const OPEN = "#/rechnungen?f=offen";
/**
 * Late and reminded invoices both lead to this list.
 */
const OVERDUE = "#/rechnungen?f=ueberfaellig";

export function CashflowCard({ survey }: CardProps) {
  // Without any revenue entries the whole card stays away. That differs from the state "none",
  // where the card is shown and says that no invoice is open.
  if (survey.revenue.length === 0) return null;
  const { state, score, inTerm, late, reminded, in7Days, in30Days } = cashflow(survey);
  const [tone, word, sentence] = STATES[state];
  return (
    <section class="card">
      <div class="card-head">
        <h2>{t("Cashflow")}</h2>
        <a class="more" href={OPEN}>
          {t("Alle Rechnungen")}
        </a>
      </div>
      <div class="card-body cashflow">
        <Ring score={score} tone={tone} />
        <div class="state">
          <b>{t(word)}</b>
          <p>{t(sentence)}</p>
        </div>
        <div class="buckets">
          <Part href={OPEN} label={t("Im Zahlungsziel")} bucket={inTerm} />
          <Part href={OVERDUE} label={t("Überfällig")} bucket={late} isLate />
          <Part href={OVERDUE} label={t("Im Mahnverfahren")} bucket={reminded} isLate />
        </div>
        <p class="expected">
          {t("Erwartet in 7 Tagen: {a} · in 30 Tagen: {b}", {
            a: fmtMoney(in7Days),
            b: fmtMoney(in30Days),
          })}
        </p>
      </div>
    </section>
  );
}

/**
 * In units of the 64 × 64 view box: around the centre at 32 this leaves 5 units to each edge, room
 * for the width of the stroke.
 */
const RADIUS = 27;
/**
 * The circumference, about 169.6, is the length of a full ring.
 */
const AROUND = 2 * Math.PI * RADIUS;

/**
 * The score is a percentage drawn as one dash along the circle: 75 gives a dash of about 127.2.
 * The gap is a full circumference long, so no second dash begins. A circle's stroke starts at the
 * right, and the rotation by -90 degrees moves that to the top. At 0 the arc is left out, as a
 * dash without length can still paint a dot when line ends are round.
 */
function Ring({ score, tone }: { score: number; tone: string }) {
  const label = t("Anteil der offenen Beträge im Zahlungsziel");
  return (
    <svg class={`ring ${tone}`} viewBox="0 0 64 64" role="img" aria-label={`${label}: ${score} %`}>
      <title>{label}</title>
      <circle cx="32" cy="32" r={RADIUS} />
      {score > 0 && (
        <circle
          class="full"
          cx="32"
          cy="32"
          r={RADIUS}
          stroke-dasharray={`${(score / 100) * AROUND} ${AROUND}`}
          transform="rotate(-90 32 32)"
        />
      )}
      <text x="32" y="37.5">
        {score}
      </text>
    </svg>
  );
}

interface PartProps {
  href: string;
  label: string;
  bucket: Bucket;
  /**
   * Marks a bucket whose money is overdue. The sum is highlighted only if the bucket holds an
   * invoice, so an empty one doesn't raise an alarm.
   */
  isLate?: boolean;
}

function Part({ href, label, bucket: { sum, count }, isLate }: PartProps) {
  return (
    <a href={href}>
      <span>{label}</span>
      <Money value={sum} cls={isLate && count > 0 ? "late" : ""} />
      <small>{tn(count, "{n} Rechnung", "{n} Rechnungen")}</small>
    </a>
  );
}
