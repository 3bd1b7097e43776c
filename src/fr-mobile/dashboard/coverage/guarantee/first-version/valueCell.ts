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

/** The claims that depend on the provider, in pairs: the better paid side, then the other. */
export function sidesOf(item: HealthGuarantee) {
  const pair = (
    left: string,
    leftText: string | null | undefined,
    right: string,
    rightText?: string | null,
  ) => [
    { title: left, text: addGuaranteeCellComment(leftText, item), isBetter: true },
    { title: right, text: rightText ?? '', isBetter: false },
  ]
  const {
    templatedClaimNonOptam: nonOptam,
    templatedClaim100PcSante: scheme,
    templatedClaimConventionne: contracted,
  } = item
  return [
    ...(nonOptam ? pair('Optam', item.templatedClaim, 'Hors-Optam', nonOptam) : []),
    ...(scheme
      ? pair('100\u00a0%\u00a0Santé', scheme, 'Hors 100\u00a0%\u00a0Santé', item.templatedClaimNon100PcSante)
      : []),
    ...(contracted
      ? pair('Conventionné', contracted, 'Non conventionné', item.templatedClaimNonConventionne)
      : []),
  ].filter(({ text }) => text)
}
