import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { Alert, Button, DateInput, SelectInput, TextInput, VStack } from '@/design-system'
import { fullNameOf } from '@/foundation/strings'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT } from '../../../typed'
import { periodRules } from '../period/period'
import { CARE_TYPES, isFaxValid, toStay, type Stay, type TypedStay } from './stay'

interface Props {
  member: Beneficiary
  /** Whom a stay can be for, the member included. */
  people: Beneficiary[]
  onSubmit(stay: Stay, patient: { userId: number; name: string }): unknown
}

const TEXTS = 'app:hospitalPecRequest'

export function StayForm({ member, people, onSubmit }: Props) {
  const t = useT()
  const form = useForm<TypedStay & { userId: number }>({
    initialValues: {
      userId: member.userId,
      establishment: '',
      fax: '',
      careType: undefined,
      startDate: undefined,
      endDate: undefined,
    },
    rules: {
      establishment: (name) => !name.trim() && t(`${TEXTS}.establishment.error`),
      fax: (fax) => !isFaxValid(fax) && t(`${TEXTS}.fax.error`),
      careType: (type) => !type && t(`${TEXTS}.careType.error`),
      ...periodRules(t),
    },
    onSubmit({ userId, ...typed }) {
      const stay = toStay(typed)
      const patient = people.find((one) => one.userId === userId)
      if (!stay || !patient) throw new Error('The patient has left the household')
      return onSubmit(stay, { userId, name: fullNameOf(patient) })
    },
  })

  // On a phone, a wrong field that opens no keyboard may stay out of sight.
  const problem = form.isIncomplete ? 'incomplete' : Boolean(form.failure) && 'failed'
  return (
    <StepPage
      title={t(`${TEXTS}.title`)}
      footer={
        <>
          {problem && <Alert variant="negative">{t(`${TEXTS}.${problem}`)}</Alert>}
          <Button size="lg" progress={form.isSending} onPress={form.submit}>
            {t(`${TEXTS}.send`)}
          </Button>
        </>
      }
    >
      <VStack gap="$px16">
        {people.length > 1 && (
          <SelectInput
            {...form.field('userId')}
            label={t(`${TEXTS}.patient`)}
            items={people.map((one) => ({ value: one.userId, label: fullNameOf(one) }))}
          />
        )}
        <TextInput
          {...form.text('establishment')}
          label={t(`${TEXTS}.establishment.label`)}
          autoCapitalize="words"
          autoCorrect={false}
        />
        <TextInput
          {...form.text('fax')}
          label={t(`${TEXTS}.fax.label`)}
          keyboardType="phone-pad"
          autoComplete="off"
        />
        <SelectInput
          {...form.field('careType')}
          label={t(`${TEXTS}.careType.label`)}
          placeholder={t(`${TEXTS}.careType.placeholder`)}
          items={CARE_TYPES.map((value) => ({ value, label: t(`${TEXTS}.careType.${value}`) }))}
        />
        <DateInput {...form.date('startDate')} label={t(`${TEXTS}.arrival`)} />
        <DateInput
          {...form.date('endDate')}
          label={t(`${TEXTS}.departure`)}
          helpText={t(`${TEXTS}.departureHelp`)}
        />
      </VStack>
    </StepPage>
  )
}
