import { GUARANTEE_SHORT_CODES_WITH_FULL_COVERAGE } from '@/api-sdk/fr/enums/guarantees'
import type { HealthGuarantee } from '@/api-sdk/fr/records/guarantee'

export const CoveredBySecuString = 'Si couvert par la Sécu'

export const displayTotalRefund = (shortCode?: string | null) =>
  GUARANTEE_SHORT_CODES_WITH_FULL_COVERAGE.has(shortCode?.toUpperCase() ?? '')

export function addGuaranteeCellComment(
  claim: string | null | undefined,
  { templatedSsClaim }: HealthGuarantee,
) {
  const isConditional = claim?.startsWith('Entièrement remboursé') && templatedSsClaim === CoveredBySecuString
  return `${claim ?? ''}${isConditional ? ' si couvert par la sécu' : ''}`
}

type Side = 'optam' | 'nonOptam' | 'on100PctSante' | 'non100PctSante' | 'conventionne' | 'nonConventionne'

/** The claims that depend on the provider, in pairs: the better paid side, then the other. */
export function sidesOf(item: HealthGuarantee) {
  const pair = (left: Side, leftText: string | null | undefined, right: Side, rightText?: string | null) => [
    { side: left, text: addGuaranteeCellComment(leftText, item), isBetter: true },
    { side: right, text: rightText ?? '', isBetter: false },
  ]
  const {
    templatedClaimNonOptam: nonOptam,
    templatedClaim100PcSante: scheme,
    templatedClaimConventionne: contracted,
  } = item
  return [
    ...(nonOptam ? pair('optam', item.templatedClaim, 'nonOptam', nonOptam) : []),
    ...(scheme ? pair('on100PctSante', scheme, 'non100PctSante', item.templatedClaimNon100PcSante) : []),
    ...(contracted
      ? pair('conventionne', contracted, 'nonConventionne', item.templatedClaimNonConventionne)
      : []),
  ].filter(({ text }) => text)
}
