import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import type { HealthProfessional } from '@/api-sdk/fr/records/healthProfessional'
import { BaseText, ListItem } from '@/design-system'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { ReimbursementListItem } from '../../../coverage/repartition/legend'
import { useT, type Open } from '../../../../typed'
import { getOutOfPocketDisplayLabel } from '../../careEventRules'
import { getCareEventPaymentDetail } from '../../paymentRules'
import { getLeftoverShown, isFlatRateChargeAlone } from './shares'

export interface BreakdownProps {
  careEvent: CareEventPublic
  healthProfessional?: HealthProfessional
  isMissingAniJustification: boolean
  /** What is left may still be reimbursed. */
  isPending: boolean
  open: Open
}

export function LeftoverPart({
  careEvent,
  healthProfessional,
  isMissingAniJustification: isMissingJustification,
  isPending,
  open,
}: BreakdownProps) {
  const t = useT()
  const { trackEvent } = useTracking()
  const { isEnabled } = useFeatureFlags()
  const { leftoverAmount } = getCareEventPaymentDetail(careEvent)
  const outOfPocketAmount = getLeftoverShown(careEvent, isMissingJustification)
  const reason = careEvent.outOfPocket?.[0]?.reason
  const label = getOutOfPocketDisplayLabel(reason, isPending, isMissingJustification, leftoverAmount, t)

  const explain =
    isMissingJustification || isPending || label
      ? open('OutOfPocketDetails', {
          careEvent,
          outOfPocketAmount,
          healthProfessional,
          isMissingJustification,
          isPending,
        })
      : undefined
  const explainFrom = (place: string) => () => {
    trackEvent({
      name: 'link_clicked',
      properties: {
        name: 'open_reimbursement_payment_details',
        segment: `care_event_details_${place}`,
        content: 'out_of_pocket',
      },
    })
    explain?.()
  }

  const isCharge = !isPending && !isMissingJustification && isFlatRateChargeAlone(careEvent)
  const amount = formatCentsAmountWithCurrency(outOfPocketAmount, 2)
  return (
    <>
      <ReimbursementListItem
        source="leftover"
        title={t(`frShared:careEventReimbursements.${isPending ? 'waiting' : 'pocket'}`, { amount })}
        subtitle={t(
          `frShared:careEventReimbursements.oop.${isCharge ? 'deductible' : 'excludingDeductible'}`,
        )}
        subtitle2={label && <BaseText color="warning700HighContrast">{label}</BaseText>}
        onPress={explain && explainFrom('reimbursement_list_item')}
      />
      {explain && isEnabled('reimbursement_explanation_rework_mvp') && (
        <ListItem
          variant="action"
          title={t('frShared:careEventReimbursements.reimbursementExplanationCTA')}
          decorProps={{ type: 'icon', visual: 'RoundedInfoLine' }}
          onPress={explainFrom('understand_reimbursement_cta')}
        />
      )}
    </>
  )
}
