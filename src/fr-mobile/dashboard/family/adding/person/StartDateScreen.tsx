import { Button, DateInput, RadioInput, VStack } from '@/design-system'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { useTmpBeneficiary, useTmpBeneficiaryUpdate } from '../../../../store/tmpBeneficiary'
import { useFrNavigation, useT } from '../../../../typed'
import { AddBeneficiaryWrapper } from '../AddBeneficiaryWrapper'
import { afterStartDate } from '../steps'
import { WithOffer, type Offer } from '../WithOffer'
import { getBeneficiaryStartDateOptions, OTHER_DATE } from './startDates'

const TEXTS = 'onboarding:addBeneficiaryStartDateScreen'

export default function StartDateScreen() {
  return <WithOffer>{(offer) => <StartDateForm offer={offer} />}</WithOffer>
}

function StartDateForm({ offer }: { offer: Offer }) {
  const t = useT()
  const navigation = useFrNavigation()
  const { type, firstName = '', birthDate, startDate } = useTmpBeneficiary()
  const update = useTmpBeneficiaryUpdate()
  const {
    startDateRadioOptions: options,
    earliestAllowedDate: earliest,
    latestAllowedDate: latest,
  } = getBeneficiaryStartDateOptions({ coverageStart: offer.policy.startDate, birthDate }, t)

  const isOther = Boolean(startDate) && !options.some(({ value }) => value === startDate)
  const form = useForm({
    initialValues: {
      choice: isOther ? OTHER_DATE : startDate,
      otherDate: (isOther ? startDate : undefined) as string | null | undefined,
    },
    rules: {
      otherDate: (day, { choice }) =>
        choice === OTHER_DATE &&
        (!day || day < earliest || day > latest) &&
        t(`${TEXTS}.outOfBounds`, { earliest, latest }),
    },
    onSubmit({ choice, otherDate }) {
      update({ startDate: choice === OTHER_DATE ? (otherDate ?? undefined) : choice })
      navigation.navigate(afterStartDate(type, { ...offer, isFree: offer.cost.isFreeAfterDiscount() }))
    },
  })
  const { choice } = form.values
  const title = t(`${TEXTS}.title`, { firstName })

  return (
    <AddBeneficiaryWrapper
      emoji="🗓️"
      title={title}
      footer={
        <Button disabled={!choice} onPress={form.submit}>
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
    </AddBeneficiaryWrapper>
  )
}
