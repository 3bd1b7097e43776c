import { useCurrentUserId } from '@/api-sdk/core'
import {
  ALTERNATIVE_MEDICINE_COVERAGE_PART,
  MATERNITY_DELIVERY_LUMP_SUM_NOT_REIMBURSED_SHORT_CODE,
  MATERNITY_DELIVERY_LUMP_SUM_SHORT_CODE,
} from '@/api-sdk/fr/enums/guarantees'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useRemainingUsageQuery } from '@/api-sdk/fr/insurance/remainingUsage'
import type { HealthGuaranteeV2 } from '@/api-sdk/fr/records/guarantee'
import { VStack } from '@/design-system'
import { useIsCoveredToday } from '../../../policy/useMyCoverPeriod'
import { GlassesRenewalEligibilityAlert, SightHasChangedCTA } from '../glasses/invitations'
import { RemainingUsageForHealthGuarantee } from '../usage/RemainingUsageForHealthGuarantee'
import { usageCodesOf } from '../usage/usageRules'
import { useUsagesOf } from '../usage/useRemainingUsageData'
import { useNoFeatureRedirection } from '../useNoFeatureRedirection'
import { BirthGrantUploadAction } from './birth-grant/BirthGrantUploadAction'
import { AlternativeMedicineAlert, KivoLink, OptionLine, RemainingFreeTherapySessionAlert } from './blocks'
import { CTASection } from './CTASection'
import { ReimbursementData } from './reimbursement/ReimbursementData'

interface Props {
  healthGuarantee: HealthGuaranteeV2
  alternativeMedicineGuarantees: HealthGuaranteeV2[]
  isTherapyAlertClosed: boolean
  onTherapyAlertClose(): void
  onSeeAllGuaranteesPressed(): void
}

const BIRTH_GRANTS = [
  MATERNITY_DELIVERY_LUMP_SUM_SHORT_CODE,
  MATERNITY_DELIVERY_LUMP_SUM_NOT_REIMBURSED_SHORT_CODE,
]

export function GlobalView(props: Props) {
  const { healthGuarantee, alternativeMedicineGuarantees, onSeeAllGuaranteesPressed } = props
  const { shortCode, title, emojis, coverageTablePart } = healthGuarantee
  const noFeatureRedirection = useNoFeatureRedirection()
  return (
    <VStack gap="$px16">
      <ReimbursementData {...{ healthGuarantee, onSeeAllGuaranteesPressed }} />
      {!noFeatureRedirection && <OptionLine healthGuarantee={healthGuarantee} />}
      {coverageTablePart === ALTERNATIVE_MEDICINE_COVERAGE_PART &&
        alternativeMedicineGuarantees.length > 0 && (
          <AlternativeMedicineAlert alternativeMedicineGuarantees={alternativeMedicineGuarantees} />
        )}
      {!noFeatureRedirection && (
        <>
          <WhatIsLeft {...props} />
          <NewGlasses shortCodes={usageCodesOf(healthGuarantee)} />
          <KivoLink healthGuarantee={healthGuarantee} />
          {BIRTH_GRANTS.includes(shortCode) && (
            <BirthGrantUploadAction guaranteeTitle={title} guaranteeEmoji={emojis[0] ?? '👶'} />
          )}
        </>
      )}
      <CTASection healthGuarantee={healthGuarantee} />
    </VStack>
  )
}

function WhatIsLeft({ healthGuarantee, isTherapyAlertClosed, onTherapyAlertClose }: Props) {
  const { shortCode } = healthGuarantee
  const userId = useCurrentUserId()
  const household = useBeneficiariesQuery(userId).data
  const self = household?.find((member) => String(member.userId) === String(userId))
  const therapy = useRemainingUsageQuery(self?.insuranceProfileId).data?.find(
    (usage) => usage.shortCode === shortCode && shortCode.includes('PSYCHO') && !usage.isLimitReached,
  )
  const remainingCount = Number.parseInt(therapy?.value ?? '', 10)
  if (!household?.some(({ isActive }) => isActive)) return null
  return (
    <>
      {remainingCount > 0 && !isTherapyAlertClosed && (
        <RemainingFreeTherapySessionAlert remainingCount={remainingCount} onClose={onTherapyAlertClose} />
      )}
      <RemainingUsageForHealthGuarantee shortCodes={usageCodesOf(healthGuarantee)} />
    </>
  )
}

/** Only for the guarantee of glasses, and for an early pair only where an allowance is used up. */
function NewGlasses({ shortCodes }: { shortCodes: readonly string[] }) {
  // Both questions may end with a promise: that the next pair is reimbursed.
  const isCoveredToday = useIsCoveredToday()
  const isUsedUp = useUsagesOf(shortCodes).matches.some(({ usages }) =>
    usages.some(({ isLimitReached }) => isLimitReached),
  )
  if (!isCoveredToday || !shortCodes.some((code) => /glasses/i.test(code))) return null
  return (
    <>
      <GlassesRenewalEligibilityAlert />
      {isUsedUp && <SightHasChangedCTA />}
    </>
  )
}
