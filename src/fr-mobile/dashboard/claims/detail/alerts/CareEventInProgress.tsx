/*
 * Shows a claim that is still under way, either as an alert the member can act on or as a timeline
 * of four steps. The stage picks the view, and in the timeline it also picks the current step, its
 * text and its button. Confirming a payment goes through a separate modal screen, whose answer
 * comes back by callbacks and starts the mutation.
 */
import { useIsMutating } from '@tanstack/react-query'
import { useSetCareActPaidMutation } from '@/api-sdk/fr/insurance/careEvents'
import { BaseText, Card, Timeline, VStack } from '@/design-system'
import { keepCallbacks } from '@/shared/common-mobile/navigation/callbacks'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { Logger } from '@/foundation/logger'
import type { StageUnderWay } from '../../../../policy/claim/stage'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { useT } from '../../../../typed'
import { SurcoHelpLink } from '../../second-insurer/SurcoHelpLink'
import { getMissingPaper } from './alertRules'
import { SendPapersButton } from './SendPapersButton'
import { AlertButton, StatusAlert, type ClaimProps } from './StatusAlert'

/** A paper that we ask for is said plainly. Anything else is shown as a step on the way. */
export function CareEventInProgress({ stage, ...claim }: ClaimProps & { stage: StageUnderWay }) {
  // These two returns also narrow the type, so the timeline never receives a stage that has no
  // place among its steps.
  if (stage === 'otherInsurer') return <OtherInsurerAlert {...claim} />
  if (stage === 'missing') return <MissingPaperAlert {...claim} />
  return <CareEventInProgressTimeline {...claim} stage={stage} />
}

/** No paper answers it, but the member can. */
function OtherInsurerAlert({ careEvent: { insuranceProfileId }, open }: ClaimProps) {
  const t = useT()
  return (
    <StatusAlert
      color="warning"
      emoji="☂️"
      title={t('app:claimOfOtherInsurer.title')}
      text={t('app:claimOfOtherInsurer.text')}
    >
      <AlertButton
        onPress={open('SurcoSuspicionFlowConfirmation', { origin: 'ss_decompte', insuranceProfileId })}
      >
        {t('app:claimOfOtherInsurer.cta')}
      </AlertButton>
    </StatusAlert>
  )
}

/**
 * The title is chosen by getMissingPaper, which gives 'several' when no single paper can be named.
 * SendPapersButton asks the same function, so the title and the button agree.
 */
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

/**
 * The order matters: a step's index is compared with the current one to tell what is done from
 * what is to come.
 */
const STEPS = ['care', 'received', 'documents', 'reimbursement'] as const

type TimelineProps = ClaimProps & { stage: Exclude<StageUnderWay, 'missing' | 'otherInsurer'> }

function CareEventInProgressTimeline({ stage, ...claim }: TimelineProps) {
  const t = useT()
  // 'computing' gives index 3, so the first three steps are done and the reimbursement is ongoing.
  // Any other stage here gives 2: care and received are done, the documents are current and the
  // reimbursement is pending.
  const current = STEPS.indexOf(stage === 'computing' ? 'reimbursement' : 'documents')
  const statusOf = (index: number) => {
    if (index !== current) return index < current ? 'done' : 'pending'
    // Only the current step gets this far. It turns to a warning when the member is the one who
    // has to confirm.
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
  // Counts the running mutations under this key in the whole query client, not just those started
  // by this instance. A button mounted anew thus still shows progress while the earlier request
  // runs.
  const isPending = useIsMutating({ mutationKey }) > 0
  const { mutate } = useSetCareActPaidMutation({
    mutationKey,
    // Set on the mutation instead of being passed to mutate, whose own callbacks TanStack Query
    // skips once the component is gone. A failure is thus still told after the member has left.
    onError(error) {
      Logger.warn('Failed to confirm the payment of a care', { error })
      tellFailure(error, t('frShared:careEventInProgress.paid.failed'))
    },
  })

  // The modal is another screen and gets these through its route params, where it reads them back
  // with callbacksOf. Nothing is sent before the member confirms there; cancelling is only
  // tracked.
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
