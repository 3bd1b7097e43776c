import { toOptionNumber } from '../toOptionNumber'

export interface Compared {
  bundleVersion: string
  subscribedOptionNumber?: number
  selectedOptionNumber?: number
}

/** Our own site's page that compares a plan's options in detail. */
export function comparisonPageUri(
  webHost: string,
  language: string,
  { bundleVersion, ...options }: Compared,
) {
  const chosen = Object.entries(options).flatMap(([name, number]) => (number ? [[name, String(number)]] : []))
  const query = new URLSearchParams([...chosen, ['language', language]])
  return `${webHost}/option-coverage/${encodeURIComponent(bundleVersion)}?${query}`
}

/** The page may open these screens and no others. */
const SCREENS = ['SubscribeOptionIntroduction', 'SubscribeOptionSummary'] as const

/** What the page asks for by the address that it moves to. One outside our own site asks for nothing. */
export function readComparison(address: string, webHost: string) {
  if (!address.startsWith(`${webHost}/`)) return { isClosed: false }
  const query = new URL(address).searchParams
  const selectedOptionNumber = toOptionNumber(query.get('selectedOptionNumber'))
  const screen = SCREENS.find((name) => name === query.get('screenName'))
  return {
    isClosed: address.includes('#/close'),
    ...(screen && selectedOptionNumber && { screen, selectedOptionNumber }),
  }
}
