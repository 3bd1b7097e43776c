import { Box, Button, HStack, Screen } from '@/design-system'
import { links } from '@/platform/links'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { useT } from '../../../typed'
import { callNumber } from '../callNumber'
import { getContacts, getWebBookingUrl } from '../professionalRules'
import { shareHealthProfessionalInfo } from '../shareHealthProfessionalInfo'
import { useFavoriteToggle, useTrackProfessional } from '../useProfessionalActions'
import type { AtPlace } from '../WithPlaceOfPractice'

export function DoctorDetailsHeaderActions({ healthProfessional, place }: AtPlace) {
  const { isFavorite, isTombstoned } = healthProfessional
  const t = useT()
  const track = useTrackProfessional(healthProfessional)
  const toggle = useFavoriteToggle(healthProfessional, place)

  function share() {
    track('shared', { type: 'general' })
    shareHealthProfessionalInfo(healthProfessional, place).catch((error) =>
      tellFailure(error, t('app:errorGeneric')),
    )
  }
  return (
    <HStack gap="$px8" sx={{ marginBottom: '$px8' }}>
      <Box sx={{ flex: 1 }}>
        <Button
          size="sm"
          variant={isFavorite ? 'primary' : 'secondary'}
          icon={isFavorite ? 'Check' : 'Plus'}
          {...toggle}
        >
          {t(`app:doctorDetailsHeaderActions.cta.${isFavorite ? 'remove' : 'add'}`)}
        </Button>
      </Box>
      {!isTombstoned && (
        <Button
          size="sm"
          variant="secondary"
          icon="Share"
          aria-label={t('app:doctorDetailsHeaderActions.cta.share')}
          onPress={share}
        />
      )}
    </HStack>
  )
}

export function DoctorDetailsFooterAction({ healthProfessional, place }: AtPlace) {
  const t = useT()
  const track = useTrackProfessional(healthProfessional)
  const bookingUrl = getWebBookingUrl(place)
  const [phoneNumber] = getContacts(healthProfessional, place).phoneNumbers
  if (!bookingUrl && !phoneNumber) return null

  function book() {
    track(bookingUrl ? 'booked' : 'called')
    if (bookingUrl) void links.open(bookingUrl)
    else callNumber(phoneNumber, place.postalCode)
  }
  return (
    <Screen.FixedActionArea>
      <Button size="lg" onPress={book}>
        {t(`app:doctorDetailsFooterAction.${bookingUrl ? 'bookOnline' : 'bookByPhone'}`)}
      </Button>
    </Screen.FixedActionArea>
  )
}
