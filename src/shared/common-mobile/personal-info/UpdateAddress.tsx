import type { Address } from '@/api-sdk/common/user'
import type { Id } from '@/api-sdk/core'
import { Text, TextInput } from '@/design-system'
import { requiredField } from '@/foundation/validation'
import { useForm } from '../forms/useForm'
import { FormPage } from './FormPage'
import { save } from './save'
import { useT } from './typed'

interface Props {
  user: { id: Id }
  address: Address
  /** Stands above the fields. */
  description?: string
  /** How many digits a postal code has. Left out where members may live across the border, so that any code fits. */
  postalCodeLength?: number
  apiUpdateAddress(change: { userId: Id } & Address): Promise<unknown>
  onSaved(): void
}

const FIELDS = ['street', 'postalCode', 'city'] as const

export function UpdateAddress(props: Props) {
  const { user, address, description, postalCodeLength: digits, apiUpdateAddress, onSaved } = props
  const t = useT()
  const required = (text: string) =>
    !requiredField(text) && t('userProfile:profile.personalInfo.update.required')
  const isNew = (values: Address) => FIELDS.some((field) => values[field] !== address[field])
  const form = useForm({
    initialValues: { street: address.street, postalCode: address.postalCode, city: address.city },
    areStored: true,
    rules: {
      street: required,
      postalCode: (code) =>
        digits === undefined
          ? required(code)
          : code.length !== digits &&
            t('userProfile:profile.personalInfo.update.address.invalidPostalCode', { digits }),
      city: required,
    },
    onSubmit: (values) =>
      isNew(values) && save('address', apiUpdateAddress({ userId: user.id, ...values }), onSaved),
  })
  return (
    <FormPage
      title={t('userProfile:profile.personalInfo.update.address.title')}
      form={form}
      isSaveWanted={isNew(form.values)}
      onSaved={onSaved}
    >
      {description ? <Text>{description}</Text> : null}
      <TextInput
        {...form.text('street')}
        label={t('userProfile:profile.personalInfo.update.address.street')}
        autoFocus
        autoComplete="street-address"
        autoCorrect={false}
      />
      <TextInput
        {...form.text('postalCode')}
        label={t('userProfile:profile.personalInfo.update.address.postalCode')}
        mask={digits ? '9'.repeat(digits) : undefined}
        inputMode={digits ? 'numeric' : 'text'}
        autoComplete="postal-code"
      />
      <TextInput
        {...form.text('city')}
        label={t('userProfile:profile.personalInfo.update.address.city')}
        autoCorrect={false}
        enterKeyHint="done"
      />
    </FormPage>
  )
}
