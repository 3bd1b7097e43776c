import { useIsMutating } from '@tanstack/react-query'
import { useSetCareActPaidMutation } from '@/api-sdk/fr/insurance/careEvents'
import { A, BaseText, Card, showToast, Timeline, VStack } from '@/design-system'
import { keepCallbacks } from '@/shared/common-mobile/navigation/callbacks'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { Logger } from '@/foundation/logger'
import { useT } from '../../../../typed'
import { useCareEventInProgressAlertContent } from '../../../papers/missing/missingDocumentsContent'
import { isPharmacyEventWithMissingDocs } from '../../../papers/missing/missingInfo'
import { useClaimFlags } from '../../useClaimFlags'
import { SurcoHelpLink } from '../../second-insurer/SurcoHelpLink'
import { getMissingPaper, getStage, getStatusToShow } from './alertRules'
import { SendPapersButton } from './SendPapersButton'
import { AlertButton, StatusAlert, type ClaimProps } from './StatusAlert'
import { useSolveIssue } from './useSolveIssue'

/** A paper that we ask for is said plainly. Anything else is shown as a step on the way. */
export function CareEventInProgress(props: ClaimProps) {
  const stage = getStage(props.careEvent, useClaimFlags().tpPartial)
  if (isPharmacyEventWithMissingDocs(props.careEvent)) return <CareEventInProgressAlert {...props} />
  return stage === 'missing' ? (
    <MissingPaperAlert {...props} />
  ) : (
    <CareEventInProgressTimeline {...props} stage={stage} />
  )
}

function MissingPaperAlert(props: ClaimProps) {
  const t = useT()
  return (
    <StatusAlert
      color="negative"
      emoji="⚠️"
      title={t(`frShared:careEventInProgress.missing.${getMissingPaper(props.careEvent)}.title`)}
      text={t('frShared:careEventInProgress.missing.reason')}
    >
      <SendPapersButton {...props} />
      <SurcoHelpLink {...props} />
    </StatusAlert>
  )
}

function CareEventInProgressAlert({ careEvent, open }: ClaimProps) {
  const t = useT()
  const solveIssue = useSolveIssue(careEvent, open)
  const content = useCareEventInProgressAlertContent(getStatusToShow(careEvent))
  if (!content) return null

  const { color, visual, title, paragraph1, paragraph2 } = content
  const navigationLink = <A onPress={solveIssue} />
  return (
    <StatusAlert color={color} emoji={visual} title={title} text={paragraph1}>
      {paragraph2 ? <BaseText color="grey800">{paragraph2}</BaseText> : null}
      {color === 'negative' ? (
        <AlertButton onPress={solveIssue}>{t('frShared:careEventInProgress.cta.solveIssue')}</AlertButton>
      ) : (
        <BaseText color="grey800">
          {t.rich('frShared:careEventInProgress.missingInfoNotifHeld.cta', { navigationLink })}
        </BaseText>
      )}
    </StatusAlert>
  )
}

const STEPS = ['care', 'received', 'documents', 'reimbursement'] as const

type TimelineProps = ClaimProps & { stage: Exclude<ReturnType<typeof getStage>, 'missing'> }

function CareEventInProgressTimeline({ stage, ...claim }: TimelineProps) {
  const t = useT()
  const current = STEPS.indexOf(stage === 'computing' ? 'reimbursement' : 'documents')
  const statusOf = (index: number) => {
    if (index !== current) return index < current ? 'done' : 'pending'
    return stage === 'confirmPayment' ? 'warning' : 'ongoing'
  }
  return (
    <Card>
      <Timeline.Container>
        {STEPS.map((step, index) => (
          <Timeline.Step
            key={step}
            status={statusOf(index)}
            title={t(`frShared:careEventInProgress.step.${step}`)}
          >
            {index === current && (
              <VStack gap="$px12">
                <BaseText color="grey800">{t(`frShared:careEventInProgress.stage.${stage}`)}</BaseText>
                {stage === 'late' && <SendPapersButton {...claim} isEarly />}
                {(stage === 'confirmPayment' || stage === 'unpaid') && <ConfirmPaymentButton {...claim} />}
              </VStack>
            )}
          </Timeline.Step>
        ))}
      </Timeline.Container>
    </Card>
  )
}

function ConfirmPaymentButton({ careEvent, open }: ClaimProps) {
  const t = useT()
  const { trackEvent } = useTracking()
  const track = (name: string) => trackEvent({ name: 'button_clicked', properties: { name } })
  // The request outlives this button, when the member leaves the claim and opens it again.
  const mutationKey = ['careActPaid', careEvent.id]
  const isPending = useIsMutating({ mutationKey }) > 0
  const { mutate } = useSetCareActPaidMutation({
    mutationKey,
    onError(error) {
      Logger.warn('Failed to confirm the payment of a care', { error })
      showToast({ variant: 'negative', message: t('frShared:careEventInProgress.paid.failed') })
    },
  })

  const callbacks = keepCallbacks({
    onConfirm() {
      track('tp_partial_paid_confirmation_modal_ok')
      mutate(careEvent)
    },
    onCancel: () => track('tp_partial_paid_confirmation_modal_cancel'),
  })
  return (
    <AlertButton
      progress={isPending}
      onPress={open('TPPartialModal', { callbacks }, { button: 'tp_partial_paid_confirmation_paid' })}
    >
      {t('frShared:careEventInProgress.paid.cta')}
    </AlertButton>
  )
}
