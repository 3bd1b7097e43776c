import { isSameId, useCurrentUserId, type Id } from '@/api-sdk/core'
import { OutOfPocketDetailedReason, OutOfPocketReason } from '@/api-sdk/fr/enums/careEvents'
import { PHARMACY_NON_REIMBURSABLE_GUARANTEE_SHORT_CODE } from '@/api-sdk/fr/enums/guarantees'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useRemainingUsageQuery } from '@/api-sdk/fr/insurance/remainingUsage'
import type { CareEventOutOfPocket } from '@/api-sdk/fr/records/careEvent'
import type { HealthProfessional } from '@/api-sdk/fr/records/healthProfessional'
import { Alert, ANext, Frame, HighlightNext, ParagraphNext, VStack } from '@/design-system'
import { formatCentsAmountWithCurrency as euros, formatPercentage } from '@/foundation/money'
import { getHealthProfessionalDisplayName } from '../../care-finder/professionalRules'
import { useOpen, useT } from '../../../typed'
import { RemainingUsageForHealthGuarantee } from '../../coverage/usage/RemainingUsageForHealthGuarantee'
import { isPharmacyLimitReached } from './outOfPocketRules'

export interface ExplanationProps {
  outOfPocket: CareEventOutOfPocket
  healthProfessional?: HealthProfessional
  insuranceProfileId: Id
  /** Another insurer has paid a part of the claim. */
  hasOtherInsurer: boolean
  /** The care is from before the present cover, whose allowances say nothing of it. */
  isEarlier?: boolean
}

/** The most that the law keeps an insurer from paying of an excess fee outside the care pathway, in cents. */
const MAX_PENALTY = 800
const EXCESS_FEES_RULES = 'https://www.legifrance.gouv.fr/loda/article_lc/LEGIARTI000037363252/2024-04-23/'
const UNDERLINED = { textDecorationLine: 'underline' } as const

export function OutOfPocketExplanationText(props: ExplanationProps) {
  switch (props.outOfPocket.reason) {
    case OutOfPocketReason.AboveGuarantees:
      return isPharmacyLimitReached(props.outOfPocket) ? (
        <LimitReached {...props} />
      ) : (
        <AboveGuarantees {...props} />
      )
    case OutOfPocketReason.OutOfPds:
      return <OutOfParcoursDeSoins {...props} />
    case OutOfPocketReason.NotCovered:
      return <OutsideGuarantees {...props} />
    case OutOfPocketReason.UnjustifiedExcessFees:
      return <UnjustifiedExcessFees {...props} />
    default:
      return null
  }
}

function AboveGuarantees({ outOfPocket, healthProfessional, hasOtherInsurer }: ExplanationProps) {
  const { totalSpent, secuBase, secuRate, secuPart, kivoPart, outOfPocketPart } = outOfPocket
  const otherPart = hasOtherInsurer ? totalSpent - secuPart - kivoPart - outOfPocketPart : 0
  const t = useT()
  const healthProfessionalName = getHealthProfessionalDisplayName(healthProfessional)
  const price = healthProfessionalName ? 'healthProfessional' : 'default'
  // Of a session too many, a lower price would change nothing.
  const cause = outOfPocket.detailedReason === OutOfPocketDetailedReason.LimitReached ? 'limit' : price
  const hasCharge = secuPart < Math.round((secuBase * secuRate) / 100)
  const payer = !secuBase || !secuRate || !secuPart ? 'default' : hasCharge ? 'secuCharged' : 'secu'
  const figures = {
    totalSpent: euros(totalSpent),
    secuBase: euros(secuBase),
    secuRate: formatPercentage(secuRate / 100),
    secuPart: euros(secuPart),
    kivoPart: euros(kivoPart),
  }
  return (
    <>
      <ParagraphNext>
        {t(`app:aboveGuarantees.default.paragraph.first.${cause}`, { healthProfessionalName })}
      </ParagraphNext>
      <ParagraphNext>
        {t.rich(`app:aboveGuarantees.default.paragraph.second.${payer}`, {}, figures)}
      </ParagraphNext>
      {otherPart > 0 && (
        <ParagraphNext>
          {t.rich('app:aboveGuarantees.otherInsurer', {}, { otherPart: euros(otherPart) })}
        </ParagraphNext>
      )}
      <ParagraphNext>
        <HighlightNext>{t('app:aboveGuarantees.default.paragraph.third')}</HighlightNext>
      </ParagraphNext>
    </>
  )
}

function LimitReached({ outOfPocket, insuranceProfileId, isEarlier }: ExplanationProps) {
  const t = useT()
  const reimbursedMedicinesLink = <ANext onPress={useOpen()('ReimbursedMedicinesList')} sx={UNDERLINED} />
  const patient = useBeneficiariesQuery(useCurrentUserId()).data?.filter((one) =>
    isSameId(one.insuranceProfileId, insuranceProfileId),
  )
  const forfait = useRemainingUsageQuery(isEarlier ? undefined : insuranceProfileId).data?.find(
    ({ shortCode }) => shortCode === PHARMACY_NON_REIMBURSABLE_GUARANTEE_SHORT_CODE,
  )?.forfait
  return (
    <>
      <ParagraphNext weight="medium">{t('app:aboveGuarantees.limitReached.heading')}</ParagraphNext>
      <ParagraphNext>
        {t.rich(
          `app:aboveGuarantees.limitReached.${forfait ? 'paragraph' : 'paragraphWithoutAmount'}`,
          { reimbursedMedicinesLink },
          { forfait },
        )}
      </ParagraphNext>
      {!isEarlier && (
        <RemainingUsageForHealthGuarantee
          shortCodes={outOfPocket.guaranteesShortCodes}
          beneficiaries={patient}
        />
      )}
    </>
  )
}

function OutOfParcoursDeSoins({ outOfPocket }: ExplanationProps) {
  const { totalSpent, secuBase, secuPart, kivoPart } = outOfPocket
  const t = useT()
  const secuHpdsPenalty = outOfPocket.secuHpdsPenalty ?? 0
  const kivoHpdsPenalty = outOfPocket.kivoHpdsPenalty ?? 0
  const variant = kivoHpdsPenalty ? 'kivoHpdsPenalty' : 'default'
  const figures = {
    totalSpent: euros(totalSpent),
    excessFee: euros(totalSpent - secuBase),
    hpdsPenalty: euros(secuHpdsPenalty + kivoHpdsPenalty),
    secuHpdsPenalty: euros(secuHpdsPenalty),
    secuPart: euros(secuPart),
    maxSecuPart: euros(secuPart + secuHpdsPenalty),
    kivoPart: euros(kivoPart),
    maxKivoPart: euros(kivoPart + kivoHpdsPenalty),
    maxPenalty: euros(MAX_PENALTY),
  }
  return (
    <>
      <ParagraphNext>{t.rich('app:outOfParcoursDeSoins.paragraph.first', {}, figures)}</ParagraphNext>
      {secuHpdsPenalty !== 0 && (
        <ParagraphNext>
          {t.rich(`app:outOfParcoursDeSoins.paragraph.second.${variant}`, {}, figures)}
        </ParagraphNext>
      )}
      {totalSpent !== secuBase && (
        <ParagraphNext>
          {t.rich(`app:outOfParcoursDeSoins.paragraph.third.${variant}`, {}, figures)}
        </ParagraphNext>
      )}
      <ParagraphNext>{t('app:outOfParcoursDeSoins.mistake')}</ParagraphNext>
      <Alert
        variant="warning"
        icon={null}
        title={t('app:outOfPocketDetail.alert.title')}
        description={t.rich('app:outOfPocketDetail.alert.message')}
      />
    </>
  )
}

function OutsideGuarantees({ outOfPocket: { detailedReason, outOfPocketPart } }: ExplanationProps) {
  const t = useT()
  const reimbursedMedicinesLink = <ANext onPress={useOpen()('ReimbursedMedicinesList')} sx={UNDERLINED} />
  const variant = detailedReason === OutOfPocketDetailedReason.NotCoveredDrugs ? 'notCoveredDrugs' : 'default'
  return (
    <ParagraphNext>
      {t.rich(
        `app:outsideGuarantees.${variant}.paragraph.first`,
        { reimbursedMedicinesLink },
        { amount: euros(outOfPocketPart) },
      )}
    </ParagraphNext>
  )
}

function UnjustifiedExcessFees({ outOfPocket }: ExplanationProps) {
  const t = useT()
  const texts = 'frShared:careEventReimbursements.oopDetails.unjustifiedExcessFees'
  return (
    <Frame>
      <VStack gap="$px12">
        <ParagraphNext>
          {t.rich(
            `${texts}.paragraph1`,
            { rulesLink: <ANext href={EXCESS_FEES_RULES} sx={UNDERLINED} /> },
            { amount: euros(outOfPocket.outOfPocketPart) },
          )}
        </ParagraphNext>
        <ParagraphNext weight="medium">{t(`${texts}.questionTitle`)}</ParagraphNext>
        <ParagraphNext>{t(`${texts}.paragraph2`)}</ParagraphNext>
      </VStack>
    </Frame>
  )
}
