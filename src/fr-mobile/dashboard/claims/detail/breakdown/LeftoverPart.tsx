import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import type { HealthProfessional } from '@/api-sdk/fr/records/healthProfessional'
import { BaseText, ListItem } from '@/design-system'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { ReimbursementListItem } from '../../../coverage/repartition/legend'
import { useT, type Open } from '../../../../typed'
import { getOutOfPocketDisplayData } from '../../careEventRules'
import { getMoney } from '../../../../policy/claim/money'
import type { Stage } from '../../../../policy/claim/stage'
import { isFlatRateChargeAlone } from './shares'

export interface BreakdownProps {
  careEvent: CareEventPublic
  stage: Stage
  healthProfessional?: HealthProfessional
  open: Open
}

export function LeftoverPart({ careEvent, stage, healthProfessional, open }: BreakdownProps) {
  const t = useT()
  const { trackEvent } = useTracking()
  const { isEnabled } = useFeatureFlags()
  const { leftover: outOfPocketAmount, isPending } = getMoney(careEvent, stage)
  const isMissingJustification = stage === 'portabilityProof' || stage === 'portabilityStart'
  const reason = careEvent.outOfPocket?.[0]?.reason
  // A reason would be too early while the amount may still change.
  const explained = !isPending && outOfPocketAmount > 0 ? getOutOfPocketDisplayData(reason, t) : undefined
  const label =
    stage === 'portabilityProof' ? t('frShared:careEventReimbursements.oop.missingJustification') : explained

  const explain =
    isPending || label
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

  const isCharge = !isPending && isFlatRateChargeAlone(careEvent, outOfPocketAmount)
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
