import { Screen } from '@/design-system'
import { usePolicyBanner } from '../../../policy/usePolicyBanner'
import { useT, type FrScreen } from '../../../typed'
import { getLocalizedSpecialityLabel } from '../labels'
import { getPlaceOfPracticeEmoji, getPlaceOfPracticeProfession } from '../placeRules'
import { getHealthProfessionalDisplayName } from '../professionalRules'
import { HealthProfessionalReimbursement } from '../reimbursement/HealthProfessionalReimbursement'
import { useOpticalNetwork } from '../useOpticalNetwork'
import { WithPlaceOfPractice, type AtPlace } from '../WithPlaceOfPractice'
import { DoctorDetailsFooterAction, DoctorDetailsHeaderActions } from './actions'
import { HealthProfessionalCareEvents } from './HealthProfessionalCareEvents'
import { HealthProfessionalContacts } from './HealthProfessionalContacts'
import { HealthProfessionalMoreInfo } from './HealthProfessionalMoreInfo'
import { OpticalPartnerLine } from './OpticalPartnerLine'
import { HealthProfessionalReviewTraits, RecommendedDoctorLabel } from './reviews'

export default function DoctorDetailsScreen({ route }: FrScreen<'DoctorDetails'>) {
  return (
    <WithPlaceOfPractice ids={route.params}>{(found) => <DoctorDetails {...found} />}</WithPlaceOfPractice>
  )
}

function DoctorDetails(found: AtPlace) {
  const { healthProfessional, place } = found
  const t = useT()
  const banner = usePolicyBanner()
  const name = getHealthProfessionalDisplayName(healthProfessional)
  const isPartner = useOpticalNetwork().isPartOfOpticalNetwork(name)
  const emoji = getPlaceOfPracticeEmoji(place)
  const profession = getPlaceOfPracticeProfession(place)
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={name} leftItem={<Screen.BackButton />} banner={banner} />
      <Screen.ScrollView>
        <Screen.Title
          emojis={emoji ? [emoji] : undefined}
          header={place.review && <RecommendedDoctorLabel healthProfessional={healthProfessional} />}
          title={name}
          subtitle={!isPartner && profession && getLocalizedSpecialityLabel(profession, t)}
          footer={isPartner && <OpticalPartnerLine />}
        />
        <Screen.Wrapper padding={{ bottom: 6 }}>
          <DoctorDetailsHeaderActions {...found} />
          <HealthProfessionalContacts {...found} />
          <HealthProfessionalReviewTraits gender={healthProfessional.gender} review={place.review} />
          {!healthProfessional.isTombstoned && (
            <>
              <HealthProfessionalReimbursement {...found} />
              <HealthProfessionalMoreInfo {...found} />
            </>
          )}
          <HealthProfessionalCareEvents healthProfessional={healthProfessional} />
        </Screen.Wrapper>
      </Screen.ScrollView>
      <DoctorDetailsFooterAction {...found} />
    </Screen.Container>
  )
}
