import { useEffect, type ReactNode } from 'react'
import {
  useCheckPrescriptionContentMutation,
  type PrescriptionCheck,
  type PrescriptionProblem,
} from '@/api-sdk/fr/eyewear'
import { Button, DateInput, VStack } from '@/design-system'
import { useIsMounted, useLatest } from '@/foundation/hooks'
import { useToday } from '@/foundation/today'
import { DONE } from '@/foundation/useSendGuard'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { getErrorMessage } from '../../../../identity/apiErrors'
import { useT } from '../../../../typed'
import type { CheckoutFlow } from '../checkoutFlow'
import { EyePrescriptionForm } from './EyePrescriptionForm'
import { NumberInput } from './NumberInput'
import { formatAdditionalCorrectionValue } from './numbers'
import { problemsLeft } from './problems'
import { toContent, toFields } from './typedPrescription'

const TEXTS = 'eyewear:checkout.prescriptionChecker'

interface Props extends Pick<PrescriptionCheck, 'beneficiaryUserId'> {
  /** It keeps what stands in the fields, checked or not: whoever goes back for a look at the paper finds it again. */
  flow: CheckoutFlow
  hasCurve?: boolean
  /** Above the title. */
  header?: ReactNode
  /** What analytics calls the button. */
  buttonName: string
  /** Leads on. It gets what the opticians find wrong. */
  onChecked(problems: PrescriptionProblem[]): void
  /** For whoever would rather leave it to the opticians. */
  onSkip?(): void
}

/** The member copies what the prescription says, and the opticians check whether they can make it. */
export function PrescriptionChecker(props: Props) {
  const { beneficiaryUserId, flow, hasCurve, buttonName, onChecked, onSkip } = props
  const { checkout, updateCheckout } = flow
  const { prescriptionId, prescriptionContent } = checkout
  const t = useT()
  const today = useToday()
  const { trackEvent } = useTracking()
  const { mutateAsync: checkPrescriptionContent } = useCheckPrescriptionContentMutation({ gcTime: 0 })
  const isMounted = useIsMounted()
  const axis = (degrees: string) => Number(degrees) > 180 && t(`${TEXTS}.axisTooLarge`)
  const form = useForm({
    initialValues: toFields(prescriptionContent),
    rules: {
      // The field itself says what is wrong with a text that is no date.
      prescriptionDate: (day) => day === null || (!!day && day > today && t(`${TEXTS}.dateToCome`)),
      rightEyeCylinderAxis: axis,
      leftEyeCylinderAxis: axis,
    },
    async onSubmit(typed) {
      trackEvent({ name: 'button_clicked', properties: { name: buttonName } })
      const content = { ...toContent(typed, prescriptionContent), prescriptionId }
      const found = await checkPrescriptionContent({
        beneficiaryUserId,
        prescriptionId,
        prescriptionContent: content,
      })
      // Whoever went back meanwhile may have chosen another paper.
      if (!isMounted.current) return DONE
      const prescriptionProblems = problemsLeft(found, checkout)
      updateCheckout({ prescriptionProblems })
      onChecked(prescriptionProblems)
      return DONE
    },
  })
  const keep = useLatest(() =>
    updateCheckout({ prescriptionContent: toContent(form.values, prescriptionContent) }),
  )
  useEffect(() => () => keep.current(), [keep])

  return (
    <StepPage
      navTitle={t('kivoShop:checkout.title')}
      title={t(`${TEXTS}.title`)}
      header={props.header}
      subtitle={t(`${TEXTS}.subtitle`)}
      footer={
        <>
          <SendFailure failure={form.failure}>{getErrorMessage(form.failure, t)}</SendFailure>
          <Button size="lg" progress={form.isSending} onPress={form.submit}>
            {t(`${TEXTS}.check`)}
          </Button>
          {onSkip && (
            <Button size="lg" variant="secondary" disabled={form.isSending} onPress={onSkip}>
              {t(`${TEXTS}.skip`)}
            </Button>
          )}
        </>
      }
    >
      <VStack gap="$px24">
        <DateInput {...form.date('prescriptionDate')} label={t(`${TEXTS}.date`)} />
        <EyePrescriptionForm {...{ form, hasCurve }} eye="rightEye" title={t(`${TEXTS}.rightEye`)} />
        <EyePrescriptionForm {...{ form, hasCurve }} eye="leftEye" title={t(`${TEXTS}.leftEye`)} />
        <NumberInput
          {...form.text('addition')}
          label={t(`${TEXTS}.addition`)}
          placeholder={t(`${TEXTS}.additionPlaceholder`)}
          helpText={t(`${TEXTS}.additionHelp`)}
          formatter={formatAdditionalCorrectionValue}
          withDecimals
        />
      </VStack>
    </StepPage>
  )
}
