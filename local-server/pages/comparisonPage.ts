/*
 * Renders a table of the cover that differs between option levels, with links to choose a higher
 * option. The guarantees of the first level set the rows, `summaryIn` finds the matching text at
 * each level, and the links change only the query and hash of the frame's address.
 */
import { html } from 'hono/html'
import type { HealthGuaranteeV2 } from '../../src/api-sdk/fr/records/guarantee'
import { documentOf } from './page'

interface Comparison {
  language: 'fr' | 'en'
  /** The plan by itself comes first, as option 0. */
  levels: { option: number; guarantees: HealthGuaranteeV2[] }[]
  /** 0 for none. */
  subscribed: number
}

const WORDS = {
  fr: {
    title: 'Vos garanties, option par option',
    intro: 'Seules les garanties qui changent sont listées.',
    base: 'Sans option',
    choose: 'Choisir l’option',
    close: 'Fermer',
  },
  en: {
    title: 'Your cover, option by option',
    intro: 'Only the cover that changes is listed.',
    base: 'No option',
    choose: 'Choose option',
    close: 'Close',
  },
}

/**
 * Levels are matched by `shortCode`, and the `**` marks are removed. A guarantee that a level
 * lacks gives `''`, which counts as a difference from any other text.
 */
const summaryIn = (guarantees: HealthGuaranteeV2[], { shortCode }: HealthGuaranteeV2) =>
  guarantees.find((one) => one.shortCode === shortCode)?.subTitle?.replaceAll('**', '') ?? ''

/** It lies inside the app, which follows its addresses. */
export function comparisonPage({ language, levels, subscribed }: Comparison) {
  const words = WORDS[language]
  // Summaries of 100%, 100% and 200% make a set of two, so the row stays; three times 100% makes a
  // set of one, and it goes. A guarantee that the first level lacks is not listed.
  const changing = (levels[0]?.guarantees ?? []).filter(
    (one) => new Set(levels.map(({ guarantees }) => summaryIn(guarantees, one))).size > 1,
  )
  const nameOf = (option: number) => (option ? `Option ${option}` : words.base)
  // Only options above the present one can be chosen: of 0 to 3 with 1 subscribed, links for 2 and
  // 3 remain. Option 0 never gets a link.
  return documentOf(
    words.title,
    'comparison',
    html`<main lang="${language}">
      <h1>${words.title}</h1>
      <p>${words.intro}</p>
      <dl>
        ${changing.map(
          (guarantee) =>
            html`<dt>${guarantee.title}</dt>
              ${levels.map(
                ({ option, guarantees }) =>
                  html`<dd><span>${nameOf(option)}</span> ${summaryIn(guarantees, guarantee)}</dd>`,
              )}`,
        )}
      </dl>
      <nav>
        ${levels
          .filter(({ option }) => option > subscribed)
          .map(
            ({ option }) =>
              html`<a href="?screenName=SubscribeOptionSummary&selectedOptionNumber=${option}#/close"
                >${words.choose} ${option}</a
              >`,
          )}
        <a href="#/close">${words.close}</a>
      </nav>
    </main>`,
  )
}
