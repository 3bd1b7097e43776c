import { ListItem, type ListItemProps } from '@/design-system'
import { links } from '@/platform/links'
import { PhoneActionButton } from '@/shared/common-mobile/contact-rows/PhoneActionButton'
import type { Coordinates } from '@/shared/common-mobile/places/coordinates'
import { openLocationOnMap } from '@/shared/common-mobile/places/openLocationOnMap'
import { formatPhoneNumber, formatPhoneNumberWithCountryCode } from '../../../identity/masks'
import { getPlaceOfPracticeAddress } from '../placeRules'
import { getContacts, getHealthProfessionalDisplayName } from '../professionalRules'
import { useTrackProfessional } from '../useProfessionalActions'
import type { AtPlace } from '../WithPlaceOfPractice'

interface Props extends Partial<AtPlace> {
  /** For somebody without a record. Each value replaces the record's. */
  explicitDetails?: {
    /** Finds or labels the address on the map. */
    searchText?: string
    address?: string
    postalCode?: string
    phoneNumber?: string
    email?: string
    geoloc?: Coordinates
  }
}

export function HealthProfessionalContacts({
  healthProfessional,
  place,
  explicitDetails: given = {},
}: Props) {
  const track = useTrackProfessional(healthProfessional)
  const { phoneNumbers, emails } = getContacts(healthProfessional, place)
  const address = given.address || getPlaceOfPracticeAddress(place)
  const located = { variant: 'action', onPress: () => track('located') } as const
  return (
    <>
      {(given.phoneNumber ? [given.phoneNumber] : phoneNumbers).map((number) => (
        <PhoneActionButton
          key={number}
          variant="action"
          text={formatPhoneNumber(number)}
          phoneNumber={formatPhoneNumberWithCountryCode(number, given.postalCode || place?.postalCode)}
          onPress={() => track('called')}
        />
      ))}
      {address ? (
        <MapActionButton
          {...located}
          text={address}
          geoloc={given.geoloc ?? place?.geoloc}
          // A name labels a position. Searched for alone, it may lead to a namesake.
          searchText={
            given.searchText ||
            (place?.geoloc ? getHealthProfessionalDisplayName(healthProfessional) : address)
          }
        />
      ) : null}
      {healthProfessional?.additionalAddresses?.map((other, index) => (
        <MapActionButton key={index} {...located} text={other} searchText={other} />
      ))}
      {(given.email ? [given.email] : emails).map((email) => (
        <EmailActionButton key={email} variant="action" email={email} onPress={() => track('emailed')} />
      ))}
      {healthProfessional?.additionalNotes ? (
        <ListItem
          title={healthProfessional.additionalNotes}
          decorProps={{ type: 'icon', visual: 'RoundedInfo', size: 'size32' }}
        />
      ) : null}
    </>
  )
}

interface RowProps extends Pick<ListItemProps, 'variant'> {
  onPress: () => void
}

function MapActionButton({
  variant,
  text,
  geoloc,
  searchText,
  onPress,
}: RowProps & { text: string; geoloc?: Coordinates; searchText?: string }) {
  if (!geoloc && !searchText) return null
  return (
    <ListItem
      variant={variant}
      hideCaret
      title={text}
      decorProps={{ type: 'icon', visual: 'MapLocation', size: 'size32' }}
      onPress={() => {
        onPress()
        void openLocationOnMap(geoloc, searchText)
      }}
    />
  )
}

function EmailActionButton({ variant, email, onPress }: RowProps & { email: string }) {
  return (
    <ListItem
      variant={variant}
      hideCaret
      title={email}
      decorProps={{ type: 'icon', visual: 'Mail', size: 'size32' }}
      onPress={() => {
        onPress()
        void links.open(`mailto:${email}`)
      }}
    />
  )
}
