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
import { isUndecided, waitsForPortability, type Stage } from '../../../../policy/claim/stage'
import { isFlatRateChargeAlone } from './shares'

export interface BreakdownProps {
  careEvent: CareEventPublic
  stage: Stage
  healthProfessional?: HealthProfessional
  open: Open
}

/** What may still be reimbursed, then what the member pays in any case. */
export function LeftoverPart(props: BreakdownProps) {
  const { leftover, awaited, isPending } = getMoney(props.careEvent, props.stage)
  const ownShare = leftover - awaited
  return (
    <>
      {isPending && <LeftoverRow {...props} isPending outOfPocketAmount={awaited} />}
      {(!isPending || ownShare > 0) && (
        <LeftoverRow {...props} isPending={false} outOfPocketAmount={ownShare} />
      )}
    </>
  )
}

interface RowProps extends BreakdownProps {
  outOfPocketAmount: number
  isPending: boolean
}

function LeftoverRow(props: RowProps) {
  const { careEvent, stage, healthProfessional, open, outOfPocketAmount, isPending } = props
  const t = useT()
  const { trackEvent } = useTracking()
  const { isEnabled } = useFeatureFlags()
  const isMissingJustification = isPending && waitsForPortability(stage)
  const reason = careEvent.outOfPocket?.[0]?.reason
  // A reason would be too early while the amount may still change.
  const explained = !isPending && outOfPocketAmount > 0 ? getOutOfPocketDisplayData(reason, t) : undefined
  const label =
    isPending && stage === 'portabilityProof'
      ? t('frShared:careEventReimbursements.oop.missingJustification')
      : explained

  // What is certain, and only held back, is explained at the top of the page.
  const explain =
    isUndecided(stage) || isMissingJustification || label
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

  const isKivoShare = isPending && !getMoney(careEvent, stage).isOpen
  // What Kivo has worked out and won't pay is left over too.
  const mayHoldShare = stage === 'closed' || stage === 'refused'
  const isCharge = !isPending && !mayHoldShare && isFlatRateChargeAlone(careEvent, outOfPocketAmount)
  const amount = formatCentsAmountWithCurrency(outOfPocketAmount, 2)
  return (
    <>
      <ReimbursementListItem
        source="leftover"
        title={t(`frShared:careEventReimbursements.${isPending ? 'waiting' : 'pocket'}`, { amount })}
        subtitle={
          isKivoShare
            ? undefined
            : t(`frShared:careEventReimbursements.oop.${isCharge ? 'deductible' : 'excludingDeductible'}`)
        }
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
