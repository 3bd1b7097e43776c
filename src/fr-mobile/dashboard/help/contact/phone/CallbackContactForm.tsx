import { SelectInput, TextArea, VStack } from '@/design-system'
import { PhoneNumberInput } from '@/shared/clinic/phone/PhoneNumberInput'
import { useT } from '../../../../typed'
import type { CallbackForm } from './useCallbackForm'

export function CallbackContactForm({ form }: { form: CallbackForm }) {
  const t = useT()
  const { value: _typed, ...phoneField } = form.field('phone')
  return (
    <VStack gap="$px16">
      <SelectInput
        {...form.field('reason')}
        label={t('app:callbackContactScreen.form.reason')}
        placeholder={t('app:callbackContactScreen.form.choose')}
        items={form.reasons.map((value) => ({
          value,
          label: t(`app:callbackContactScreen.reasons.${value}`),
        }))}
      />
      <PhoneNumberInput
        {...phoneField}
        knownPhone={form.phone}
        defaultCountry="FR"
        label={t('app:callbackContactScreen.form.phone')}
      />
      <TextArea
        {...form.field('message')}
        label={t('app:callbackContactScreen.form.message')}
        minHeight={120}
      />
    </VStack>
  )
}
