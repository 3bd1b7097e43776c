import { GuaranteeBeneficiaryType } from '@/api-sdk/fr/enums/guarantees'
import type { HealthGuaranteeV2, ReimbursementInfoEntry } from '@/api-sdk/fr/records/guarantee'
import { inTableOrder } from '../categories/categories'

export const MAX_GUARANTEES_ON_MAIN_TAB_COUNT = 2

const { Adult, Child, All } = GuaranteeBeneficiaryType

export const findGuarantee = (
  guarantees: readonly HealthGuaranteeV2[] | undefined,
  code: string | undefined,
) => guarantees?.find(({ shortCode }) => shortCode.toUpperCase() === code?.toUpperCase())

export const inEntryOrder = (entries: readonly ReimbursementInfoEntry[]) =>
  [...entries].sort((a, b) => a.order - b.order)

export const hasEstimates = (entries: readonly ReimbursementInfoEntry[]) =>
  entries.some(({ templatedAverageCost }) => templatedAverageCost)

export const isGuaranteeSplitInAdultChild = ({ subGuarantees }: HealthGuaranteeV2) =>
  subGuarantees.some(({ beneficiaryType }) => beneficiaryType === Adult || beneficiaryType === Child)

export const hasMoreSubGuarantees = ({ subGuarantees }: HealthGuaranteeV2) =>
  subGuarantees.length > MAX_GUARANTEES_ON_MAIN_TAB_COUNT

/** The first ones for an adult and for a child. What holds for everybody counts for both. */
export function mainSubGuarantees({ subGuarantees }: HealthGuaranteeV2) {
  const sorted = inTableOrder(subGuarantees)
  const first = [Adult, Child].flatMap((type) =>
    sorted
      .filter(({ beneficiaryType }) => beneficiaryType === type || beneficiaryType === All)
      .slice(0, MAX_GUARANTEES_ON_MAIN_TAB_COUNT),
  )
  return sorted.filter((sub) => first.includes(sub))
}

/** Each condition once, with the titles of what it applies to. One that applies to everything has none. */
export function conditionsOf({ subGuarantees }: HealthGuaranteeV2) {
  const subs = inTableOrder(subGuarantees).map(
    ({ title, description, staticTemplatedClaimAdditionalInfo }) => ({
      title,
      texts: [description, staticTemplatedClaimAdditionalInfo].filter((text): text is string =>
        Boolean(text),
      ),
    }),
  )
  return [...new Set(subs.flatMap(({ texts }) => texts))].map((text) => {
    const concerned = subs.filter(({ texts }) => texts.includes(text))
    const titles = concerned.length === subs.length ? [] : [...new Set(concerned.map(({ title }) => title))]
    return { text, titles }
  })
}

/** The first amount that the option changes, and what it is for where that isn't plain. */
export function optionGainOf(guarantee: HealthGuaranteeV2, withOption: HealthGuaranteeV2) {
  for (const sub of inTableOrder(withOption.subGuarantees)) {
    // Some have no code.
    const now = guarantee.subGuarantees.find(
      ({ shortCode, title }) => shortCode === sub.shortCode && (shortCode || title === sub.title),
    )
    const gain = inEntryOrder(sub.reimbursementInfo).find(
      ({ type, templatedClaim }) =>
        templatedClaim &&
        templatedClaim !== now?.reimbursementInfo.find((entry) => entry.type === type)?.templatedClaim,
    )
    if (!gain) continue
    const subject = [withOption.subGuarantees.length > 1 && sub.title, gain.title].filter(Boolean).join(' · ')
    return subject ? `${gain.templatedClaim} (${subject})` : gain.templatedClaim
  }
  return undefined
}
