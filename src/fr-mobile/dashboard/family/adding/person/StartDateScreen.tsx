import type { Policy } from '@/api-sdk/fr/records/policy'
import { Alert, Button, DateInput, RadioInput, Text, VStack } from '@/design-system'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { getErrorMessage } from '../../../../identity/apiErrors'
import { isNewborn } from '../../../../identity/family'
import { getCoverPeriod } from '../../../../policy/coverPeriod'
import { useTmpBeneficiary, useTmpBeneficiaryUpdate } from '../../../../store/tmpBeneficiary'
import { useFrNavigation, useT } from '../../../../typed'
import { useContactUs } from '../../../help/support-chat/useContactUs'
import { AddBeneficiaryWrapper } from '../AddBeneficiaryWrapper'
import { afterStartDate } from '../steps'
import type { Offer } from '../offer'
import { WithOffer } from '../WithOffer'
import { getBeneficiaryStartDateOptions, hasMissedDays, OTHER_DATE } from './startDates'

const TEXTS = 'onboarding:addBeneficiaryStartDateScreen'

export default function StartDateScreen() {
  return (
    <WithOffer>
      {(offer, loadOffer) => <StartDateForm policy={offer.policy} loadOffer={loadOffer} />}
    </WithOffer>
  )
}

interface Props {
  policy: Policy
  loadOffer(startDate: string): Promise<Offer | undefined>
}

function StartDateForm({ policy, loadOffer }: Props) {
  const t = useT()
  const navigation = useFrNavigation()
  const person = useTmpBeneficiary()
  const { firstName = '', birthDate, startDate } = person
  const update = useTmpBeneficiaryUpdate()
  const contactUs = useContactUs()
  const days = { ...getCoverPeriod(policy), birthDate }
  const {
    startDateRadioOptions: options,
    earliestAllowedDate: earliest,
    latestAllowedDate: latest,
  } = getBeneficiaryStartDateOptions(days, t)

  // The parents of a newborn would take the first month in the list, and leave their child without cover until then.
  const proposed = startDate ?? (isNewborn({ birthDate: birthDate ?? null }) ? earliest : undefined)
  const isOther = Boolean(proposed) && !options.some(({ value }) => value === proposed)
  const form = useForm({
    initialValues: {
      choice: isOther ? OTHER_DATE : proposed,
      otherDate: (isOther ? proposed : undefined) as string | null | undefined,
    },
    rules: {
      otherDate: (day, { choice }) =>
        choice === OTHER_DATE &&
        (!day || day < earliest || day > latest) &&
        t(`${TEXTS}.outOfBounds`, { earliest, latest }),
    },
    async onSubmit({ choice, otherDate }) {
      const chosen = choice === OTHER_DATE ? otherDate : choice
      if (!chosen) return
      // A free month may begin or end before it, so the price of that day decides what follows.
      const offer = await loadOffer(chosen)
      update({ startDate: chosen })
      navigation.navigate(offer ? afterStartDate(person, offer) : 'AddBeneficiaryError')
    },
  })
  const { choice } = form.values
  const title = t(`${TEXTS}.title`, { firstName })

  return (
    <AddBeneficiaryWrapper
      emoji="🗓️"
      title={title}
      footer={
        <Button disabled={!choice} progress={form.isSending} onPress={form.submit}>
          {t('onboarding:addBeneficiary.continue')}
        </Button>
      }
    >
      <VStack role="radiogroup" aria-label={title} gap="$px16">
        {options.map(({ label, value }) => (
          <RadioInput
            key={value}
            label={label}
            checked={value === choice}
            onPress={() => form.set({ choice: value })}
          />
        ))}
      </VStack>
      {choice === OTHER_DATE && <DateInput {...form.date('otherDate')} label={t(`${TEXTS}.label`)} />}
      {hasMissedDays(days, earliest) && (
        <Alert variant="informative" description={t(`${TEXTS}.sinceBirth`, { firstName })}>
          <Button size="sm" variant="secondary" onPress={() => contactUs({ page: 'add_beneficiary' })}>
            {t('onboarding:addBeneficiaryErrorScreen.cta')}
          </Button>
        </Alert>
      )}
      {policy.endDate ? (
        <Text color="grey800">{t(`${TEXTS}.coverageEnd`, { endDate: policy.endDate })}</Text>
      ) : policy.maxAniEndOn ? (
        <Text color="grey800">{t('app:aniDashboardScreen.until', { endDate: policy.maxAniEndOn })}</Text>
      ) : null}
      <SendFailure failure={form.failure}>{getErrorMessage(form.failure, t)}</SendFailure>
    </AddBeneficiaryWrapper>
  )
}
