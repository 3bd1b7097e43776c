import { Button, HStack, ListDivider, Screen } from '@/design-system'
import { GoogleSearchActionButton } from '@/shared/common-mobile/contact-rows/GoogleSearchActionButton'
import { openLocationOnMap } from '@/shared/common-mobile/places/openLocationOnMap'
import { useT, type FrScreen } from '../../../typed'
import { callNumber } from '../callNumber'
import { HealthProfessionalContacts } from './HealthProfessionalContacts'
import { OpticalPartnerLine } from './OpticalPartnerLine'

export default function OpticalPartnerDetailsScreen({ route }: FrScreen<'OpticalPartnerDetails'>) {
  const { displayName, street, city, postalCode, phone, email, emoji, geoloc } = route.params
  const t = useT()
  // A name labels a position. Searched for alone, it may lead to a namesake.
  const searchText = geoloc
    ? displayName
    : [street || displayName, postalCode, city].filter(Boolean).join(' ')
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={displayName} leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <Screen.Title
          emojis={emoji ? [emoji] : undefined}
          title={displayName}
          footer={<OpticalPartnerLine />}
        />
        <Screen.Wrapper>
          <HStack gap="$px8" sx={{ flexWrap: 'wrap', marginBottom: '$px8' }}>
            {phone ? (
              <Button size="sm" variant="secondary" onPress={() => callNumber(phone, postalCode)}>
                {t('app:doctorDetailsHeaderActions.cta.call')}
              </Button>
            ) : null}
            <Button size="sm" variant="secondary" onPress={() => void openLocationOnMap(geoloc, searchText)}>
              {t('app:doctorDetailsHeaderActions.cta.find')}
            </Button>
          </HStack>
          <HealthProfessionalContacts
            explicitDetails={{ searchText, address: street, postalCode, phoneNumber: phone, email, geoloc }}
          />
          <ListDivider title={t('app:healthProfessionalMoreInfo.title')} />
          <GoogleSearchActionButton
            variant="action"
            text={t('app:healthProfessionalMoreInfo.cta.searchGoogle')}
            searchText={[displayName, city].filter(Boolean).join(' ')}
          />
        </Screen.Wrapper>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
