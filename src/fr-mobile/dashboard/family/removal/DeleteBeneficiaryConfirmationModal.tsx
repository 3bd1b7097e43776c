import { useState } from 'react'
import { SessionEndedError, useCurrentUserId } from '@/api-sdk/core'
import {
  useEndEnrollmentMutation,
  type Enrollment,
  type EnrollmentEnd,
} from '@/api-sdk/fr/beneficiary/enrollments'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { BottomSheet, Button, RadioInput, showToast, Text, VStack } from '@/design-system'
import { Logger } from '@/foundation/logger'
import { useToday } from '@/foundation/today'
import { useSendGuard } from '@/foundation/useSendGuard'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { getErrorMessage } from '../../../identity/apiErrors'
import { getCoverPeriod } from '../../../policy/coverPeriod'
import { useT } from '../../../typed'
import { RemovalConfirmation } from './RemovalConfirmation'
import {
  MANDATORILY_COVERED_DEPENDENT_TERMINATION_REASONS,
  mandatoryReasonOf,
  plannedRemovalKey,
  removalDateOf,
} from './removalRules'

const REASONS = [...MANDATORILY_COVERED_DEPENDENT_TERMINATION_REASONS, 'other'] as const
type Reason = (typeof REASONS)[number]

interface Props {
  beneficiary: Beneficiary
  enrollment: Enrollment
  visible: boolean
  /** It shows a removal that the server holds, and offers to cancel it. */
  isPlanned: boolean
  onClose(): void
}

export function DeleteBeneficiaryConfirmationModal(props: Props) {
  const { beneficiary, enrollment, visible, isPlanned, onClose } = props
  const t = useT()
  const today = useToday()
  const closeProfile = useCloseScreen()
  const { mutateAsync: endEnrollment } = useEndEnrollmentMutation()
  const { guard, isSending } = useSendGuard()
  const [chosen, setChosen] = useState<Reason>()
  const [isReviewing, setIsReviewing] = useState(false)
  const { firstName } = beneficiary

  const reason = mandatoryReasonOf(isPlanned ? enrollment.beneficiaryTerminationReason : chosen)
  const endDate = (isPlanned && enrollment.endDate) || removalDateOf(enrollment, reason, today)
  // A commitment may run on, but nobody's cover outlasts the policy.
  const policy = useUserPolicyQuery(useCurrentUserId()).data
  const lastDay = getCoverPeriod(policy, { endDate }).lastDay ?? endDate

  async function handleEnrollmentUpdate(end: EnrollmentEnd, success: string) {
    try {
      await endEnrollment({ enrollmentId: enrollment.id, ...end })
    } catch (error) {
      if (error instanceof SessionEndedError) return
      Logger.warn('Could not change the end of an enrollment', { error, enrollmentId: enrollment.id })
      return tellFailure(error, getErrorMessage(error, t))
    }
    onClose()
    showToast({ message: success })
    if (end.endDate) closeProfile()
  }

  const remove = () =>
    handleEnrollmentUpdate(
      { endDate, terminationReason: reason },
      t(plannedRemovalKey(enrollment, today), {
        firstName,
        startDate: enrollment.startDate,
        endDate: lastDay,
      }),
    )
  const keep = () =>
    handleEnrollmentUpdate({}, t('app:beneficiaryAndDependentConfirmRemovalModal.cancelled', { firstName }))

  return (
    <BottomSheet.Modal
      visible={visible}
      closeButton="close"
      title={t('app:beneficiaryAndDependentConfirmRemovalModal.title', { firstName })}
      onClose={onClose}
      onHide={() => setIsReviewing(false)}
    >
      {isPlanned || isReviewing ? (
        <>
          <RemovalConfirmation {...{ beneficiary, endDate: lastDay, reason, isPlanned, onClose }} />
          <BottomSheet.Actions>
            <Button variant="secondary" onPress={isPlanned ? onClose : () => setIsReviewing(false)}>
              {t('app:beneficiaryAndDependentConfirmRemovalModal.body.button.goBack')}
            </Button>
            <Button
              variant="danger"
              progress={isSending}
              disabled={!visible}
              onPress={() => guard(isPlanned ? keep : remove)}
            >
              {t(
                `app:beneficiaryAndDependentConfirmRemovalModal.body.button.${isPlanned ? 'cancelRemoval' : 'remove'}`,
              )}
            </Button>
          </BottomSheet.Actions>
        </>
      ) : (
        <>
          <RemovalReasons selectedRemovalReason={chosen} setRemovalReason={setChosen} />
          <BottomSheet.Actions>
            <Button disabled={!chosen} onPress={() => setIsReviewing(true)}>
              {t('app:beneficiaryAndDependentConfirmRemovalModal.body.button.continue')}
            </Button>
          </BottomSheet.Actions>
        </>
      )}
    </BottomSheet.Modal>
  )
}

function RemovalReasons(props: { selectedRemovalReason?: Reason; setRemovalReason(reason: Reason): void }) {
  const t = useT()
  const question = t('app:beneficiaryAndDependentConfirmRemovalModal.question')
  return (
    <VStack gap="$px12" role="radiogroup" aria-label={question}>
      <Text weight="medium">{question}</Text>
      {REASONS.map((reason) => (
        <RadioInput
          key={reason}
          label={
            reason === 'other'
              ? t('app:beneficiaryAndDependentConfirmRemovalModal.otherReason')
              : t('app:beneficiaryAndDependentConfirmRemovalModal.hasOtherCover', {
                  cover: t(`app:beneficiaryAndDependentConfirmRemovalModal.reasons.${reason}`),
                })
          }
          checked={reason === props.selectedRemovalReason}
          onPress={() => props.setRemovalReason(reason)}
        />
      ))}
    </VStack>
  )
}
