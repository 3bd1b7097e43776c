import { useEffect, type ReactNode } from 'react'
import type { OrderDeliveryAddress } from '@/api-sdk/fr/eyewear'
import { useAddressQuery, useCurrentUser } from '@/api-sdk/fr/profile/user'
import { Button, TextInput } from '@/design-system'
import { useLatest } from '@/foundation/hooks'
import { fullNameOf } from '@/foundation/strings'
import { requiredField } from '@/foundation/validation'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { callableNumber } from '../../../../identity/phoneNumbers'
import { useT } from '../../../../typed'
import { isAddressLineValid, isInFrance, isPostalCodeFrench, isPostalCodeOneOf } from './addressChecks'
import { ServiceDisruptionAlert } from './ServiceDisruptionAlert'

const TEXTS = 'kivoShop:checkout.delivery'
/** The opticians send nothing abroad. */
const COUNTRY = 'France'

const FIELDS = ['recipientName', 'street', 'info', 'postalCode', 'city', 'phone'] as const
type Typed = Record<(typeof FIELDS)[number], string>

/** What a flow knows of where its order goes. */
export interface Delivery {
  address?: OrderDeliveryAddress
  phone?: string
  /** What stood in the fields when the member went a step back, right or wrong. */
  typedDelivery?: Typed
}

interface Props {
  service: Parameters<typeof ServiceDisruptionAlert>[0]['service']
  /** Above the title. */
  header?: ReactNode
  /** How long it takes. */
  description: string
  flow: { checkout: Delivery; updateCheckout(changes: Delivery): void }
  /** How the postal codes start of places where nothing is sent. */
  unsupportedPostalCodes?: readonly string[]
  /** Likewise, where it takes longer. */
  longerDeliveryPostalCodes?: readonly string[]
  onDone(): void
}

/** The step that asks where an order goes, whatever was ordered. It begins with the member's home. */
export function CheckoutDeliveryForm(props: Props) {
  const user = useCurrentUser()
  const { typedDelivery } = props.flow.checkout
  // The fields keep what they begin with: a home from before a move would get the parcel.
  const home = useAddressQuery(user.id, { refetchOnMount: 'always' })
  if (home.data === undefined || (!typedDelivery && !home.isFetchedAfterMount))
    return <PendingPage queries={[home]} />
  // Whoever orders takes the parcel in, also a child's.
  const known: Partial<Record<keyof Typed, string | null>> = {
    ...(home.data && isInFrance(home.data) && home.data),
    recipientName: fullNameOf(user),
    phone: user.phone,
  }
  const start = Object.fromEntries(FIELDS.map((field) => [field, known[field] ?? ''])) as Typed
  return <DeliveryFields {...props} initialValues={typedDelivery ?? start} />
}

function DeliveryFields(props: Props & { initialValues: Typed }) {
  const { service, description, unsupportedPostalCodes, longerDeliveryPostalCodes, flow, onDone } = props
  const t = useT()
  const optionalLine = (line: string) => !isAddressLineValid(line) && t(`${TEXTS}.tooLong`)
  const line = (text: string) => (requiredField(text) ? optionalLine(text) : t(`${TEXTS}.required`))

  const form = useForm({
    initialValues: props.initialValues,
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
        return !callableNumber(phone) && t(`${TEXTS}.invalidPhone`)
      },
    },
    onSubmit({ phone, ...typed }) {
      const { recipientName, street, info, postalCode, city } = typed
      flow.updateCheckout({
        address: {
          recipientName: recipientName.trim(),
          street: street.trim(),
          info: info.trim() || null,
          postalCode: postalCode.trim(),
          city: city.trim(),
          country: COUNTRY,
        },
        phone: callableNumber(phone),
      })
      onDone()
    },
  })
  const keep = useLatest(() => flow.updateCheckout({ typedDelivery: form.values }))
  useEffect(() => () => keep.current(), [keep])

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
