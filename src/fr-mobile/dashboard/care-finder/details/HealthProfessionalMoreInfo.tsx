import { ListDivider, ListItem } from '@/design-system'
import { GoogleSearchActionButton } from '@/shared/common-mobile/contact-rows/GoogleSearchActionButton'
import { useT } from '../../../typed'
import {
  getPlaceOfPracticeCity,
  isPlaceOfPracticeACovid19Laboratory,
  isPlaceOfPracticeALaboratory,
  isPlaceOfPracticeAnOptician,
  isPlaceOfPracticeAPharmacy,
} from '../placeRules'
import { getHealthProfessionalDisplayName } from '../professionalRules'
import { useTrackProfessional } from '../useProfessionalActions'
import type { AtPlace } from '../WithPlaceOfPractice'
import { HealthProfessionalOpeningTime } from './opening-times/HealthProfessionalOpeningTime'

/** The registers hold the hours of consultations, not those of shops. */
const SHOPS = [
  isPlaceOfPracticeALaboratory,
  isPlaceOfPracticeAPharmacy,
  isPlaceOfPracticeAnOptician,
  isPlaceOfPracticeACovid19Laboratory,
]

export function HealthProfessionalMoreInfo({ healthProfessional, place }: AtPlace) {
  const t = useT()
  const track = useTrackProfessional(healthProfessional)
  const words = [getHealthProfessionalDisplayName(healthProfessional), getPlaceOfPracticeCity(place)]
  return (
    <>
      <ListDivider title={t('app:healthProfessionalMoreInfo.title')} />
      {!SHOPS.some((isShop) => isShop(place)) && (
        <HealthProfessionalOpeningTime openTimes={place.openTimes} />
      )}
      {place.acceptsCarteVitale && (
        <ListItem
          title={t.rich('app:healthProfessionalMoreInfo.acceptsCarteVitale')}
          decorProps={{ type: 'icon', visual: 'TpCard', size: 'size32' }}
        />
      )}
      <GoogleSearchActionButton
        variant="action"
        text={t('app:healthProfessionalMoreInfo.cta.searchGoogle')}
        searchText={words.filter(Boolean).join(' ')}
        onPress={() => track('googled')}
      />
    </>
  )
}
