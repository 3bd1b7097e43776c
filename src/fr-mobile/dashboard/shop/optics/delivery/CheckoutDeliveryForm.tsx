import type { ReactNode } from 'react'
import type { OrderDeliveryAddress } from '@/api-sdk/fr/eyewear'
import { Button, TextInput } from '@/design-system'
import { requiredField } from '@/foundation/validation'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT } from '../../../../typed'
import { isAddressLineValid, isPhoneValid, isPostalCodeFrench, isPostalCodeOneOf } from './addressChecks'
import { ServiceDisruptionAlert } from './ServiceDisruptionAlert'

const TEXTS = 'kivoShop:checkout.delivery'
/** The opticians send nothing abroad. */
const COUNTRY = 'France'

export interface Delivery {
  address: OrderDeliveryAddress
  phone: string
}

interface Props {
  service: Parameters<typeof ServiceDisruptionAlert>[0]['service']
  /** Above the title. */
  header?: ReactNode
  /** How long it takes. */
  description: string
  /** What is known already. */
  initial: Partial<OrderDeliveryAddress> & { phone?: string | null }
  /** How the postal codes start of places where nothing is sent. */
  unsupportedPostalCodes?: readonly string[]
  /** Likewise, where it takes longer. */
  longerDeliveryPostalCodes?: readonly string[]
  onSubmit(delivery: Delivery): void
}

/** The step that asks where an order goes, whatever was ordered. */
export function CheckoutDeliveryForm(props: Props) {
  const { service, description, initial, unsupportedPostalCodes, longerDeliveryPostalCodes, onSubmit } = props
  const t = useT()
  const optionalLine = (line: string) => !isAddressLineValid(line) && t(`${TEXTS}.tooLong`)
  const line = (text: string) => (requiredField(text) ? optionalLine(text) : t(`${TEXTS}.required`))

  const form = useForm({
    initialValues: {
      recipientName: initial.recipientName ?? '',
      street: initial.street ?? '',
      info: initial.info ?? '',
      postalCode: initial.postalCode ?? '',
      city: initial.city ?? '',
      phone: initial.phone ?? '',
    },
    rules: {
      recipientName: line,
      street: line,
      info: optionalLine,
      postalCode(code) {
        if (!requiredField(code)) return t(`${TEXTS}.required`)
        if (!isPostalCodeFrench(code)) return t(`${TEXTS}.invalidPostalCode`)
        return isPostalCodeOneOf(code, unsupportedPostalCodes) && t(`${TEXTS}.notSupportedPostalCode`)
      },
      city: line,
      phone(phone) {
        if (!requiredField(phone)) return t(`${TEXTS}.required`)
        return !isPhoneValid(phone) && t(`${TEXTS}.invalidPhone`)
      },
    },
    onSubmit({ phone, ...typed }) {
      const { recipientName, street, info, postalCode, city } = typed
      onSubmit({
        address: {
          recipientName: recipientName.trim(),
          street: street.trim(),
          info: info.trim() || null,
          postalCode: postalCode.trim(),
          city: city.trim(),
          country: COUNTRY,
        },
        phone: phone.trim(),
      })
    },
  })

  return (
    <StepPage
      navTitle={t('kivoShop:checkout.title')}
      title={t(`${TEXTS}.title`)}
      header={props.header}
      subtitle={description}
      footer={
        <Button size="lg" onPress={form.submit}>
          {t(`${TEXTS}.submitButton`)}
        </Button>
      }
    >
      <ServiceDisruptionAlert service={service} />
      <TextInput {...form.text('recipientName')} label={t(`${TEXTS}.recipientName`)} autoComplete="name" />
      <TextInput {...form.text('street')} label={t(`${TEXTS}.street`)} autoComplete="street-address" />
      <TextInput
        {...form.text('info')}
        label={t(`${TEXTS}.info`)}
        placeholder={t(`${TEXTS}.infoPlaceholder`)}
      />
      <TextInput
        {...form.text('postalCode')}
        label={t(`${TEXTS}.postalCode`)}
        autoComplete="postal-code"
        inputMode="numeric"
        helpText={
          isPostalCodeOneOf(form.values.postalCode, longerDeliveryPostalCodes)
            ? t(`${TEXTS}.longerDelivery`)
            : undefined
        }
      />
      <TextInput {...form.text('city')} label={t(`${TEXTS}.city`)} />
      <TextInput label={t(`${TEXTS}.country`)} value={COUNTRY} disabled />
      <TextInput {...form.text('phone')} label={t(`${TEXTS}.phone`)} autoComplete="tel" inputMode="tel" />
    </StepPage>
  )
}
