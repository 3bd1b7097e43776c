import { capitalize, TextButton } from '@/design-system'
import { setting } from '@/platform/settings'
import { useConfig } from '@/shared/common-mobile/config/ConfigProvider'
import { formatDate } from '@/foundation/dates'

type Setters<Name extends string> = Record<`set${Name}`, (text: string) => void>

/** Saves staff some typing. Members never see it. */
export function OnboardingFieldFiller({ fillValue }: { fillValue(): void }) {
  if (useConfig().env === 'prod') return null
  return (
    <TextButton size="sm" sx={{ alignSelf: 'center' }} onPress={() => fillValue()}>
      FILL
    </TextButton>
  )
}

export function OnboardingEmailFiller({ setEmail }: Setters<'Email'>) {
  const domain = setting('STAFF_MAIL_DOMAIN') ?? 'staff.example.test'
  return (
    <OnboardingFieldFiller fillValue={() => setEmail(`+${formatDate(Date.now(), 'ddmmyy')}@${domain}`)} />
  )
}

export function OnboardingNameFiller(props: Setters<'FirstName' | 'LastName'> & { email?: string }) {
  function fill() {
    const [first, last] = (props.email ?? '').replace(/@.*/, '').split('.')
    props.setFirstName(capitalize(first || 'Alex'))
    props.setLastName(capitalize(last || 'Martin'))
  }
  return <OnboardingFieldFiller fillValue={fill} />
}

export function OnboardingAddressFiller(props: Setters<'Street' | 'PostalCode' | 'City' | 'Province'>) {
  function fill() {
    props.setStreet('48 Harbour Street')
    props.setPostalCode('M5J 2R5')
    props.setCity('Toronto')
    props.setProvince('Ontario')
  }
  return <OnboardingFieldFiller fillValue={fill} />
}
