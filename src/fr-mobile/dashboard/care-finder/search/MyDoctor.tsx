import type { HealthProfessional } from '@/api-sdk/fr/records/healthProfessional'
import { Button, HStack } from '@/design-system'
import { alerts } from '@/platform/alerts'
import { links } from '@/platform/links'
import { formatPhoneNumber } from '../../../identity/masks'
import { useOpen, useT } from '../../../typed'
import { callNumber } from '../callNumber'
import { getContacts, getHealthProfessionalDisplayName, getWebBookingUrl } from '../professionalRules'
import { useFavoriteToggle, useTrackProfessional } from '../useProfessionalActions'
import { HealthProfessionalListItem } from './HealthProfessionalListItem'

interface Props {
  healthProfessional: HealthProfessional
  numOfConsultations: number
}

/** One of the member's own doctors: the row with its heart, and the ways to reach them. */
export function MyDoctor({ healthProfessional, numOfConsultations }: Props) {
  const {
    id,
    isFavorite,
    placeOfPractices: [place],
  } = healthProfessional
  const t = useT()
  const open = useOpen()
  const track = useTrackProfessional(healthProfessional)
  const toggle = useFavoriteToggle(healthProfessional)
  const name = getHealthProfessionalDisplayName(healthProfessional)
  const { phoneNumbers } = getContacts(healthProfessional, place)
  const bookingUrl = getWebBookingUrl(place)

  function call(number?: string) {
    track('called')
    callNumber(number, place?.postalCode)
  }
  function chooseNumber() {
    if (phoneNumbers.length === 1) return call(phoneNumbers[0])
    const options = phoneNumbers.map((number) => ({
      text: formatPhoneNumber(number) ?? number,
      onPress: () => call(number),
    }))
    alerts.choose({ title: name, options, cancelText: t('app:healthProfessionalListItem.cancel') })
  }
  function book(url: string) {
    track('booked')
    void links.open(url)
  }
  const action = (label: string, onPress: () => void) => (
    <Button size="sm" variant="secondary" aria-label={`${label}, ${name}`} onPress={onPress}>
      {label}
    </Button>
  )

  return (
    <>
      <HealthProfessionalListItem
        {...{ healthProfessional, numOfConsultations }}
        optionProps={{
          type: 'icon_button',
          visual: isFavorite ? 'Heart' : 'HeartStroke',
          variant: isFavorite ? 'primary' : 'secondary',
          accessibilityLabel: `${t(`app:doctorDetailsHeaderActions.cta.${isFavorite ? 'remove' : 'add'}`)}, ${name}`,
          ...toggle,
        }}
        onPress={open(
          'DoctorDetails',
          { healthProfessionalId: id, placeOfPracticeId: null },
          { button: isFavorite ? 'see_favorite_doctor' : 'see_suggested_doctor' },
        )}
      />
      <HStack gap="$px8" sx={{ flexWrap: 'wrap', marginLeft: 52, marginBottom: '$px8' }}>
        {phoneNumbers.length > 0 && action(t('app:doctorDetailsHeaderActions.cta.call'), chooseNumber)}
        {bookingUrl ? action(t('app:healthProfessionalListItem.book'), () => book(bookingUrl)) : null}
      </HStack>
    </>
  )
}
