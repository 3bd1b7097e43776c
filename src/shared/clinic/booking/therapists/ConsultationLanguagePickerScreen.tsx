/*
 * Lets the member pick a language for a consultation, then opens the slot search for the doctors
 * who speak it. Two queries feed the page, the doctors and the session configuration, and both
 * must settle before a row is drawn. Each row does its own matching on the one shared doctor list,
 * so a choice needs no further request here.
 */
import { useSessionConfigurationsQuery } from '@/api-sdk/clinic/booking'
import { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import { MedicalAdminSpecialty } from '@/api-sdk/clinic/enums'
import { capitalize, SelectOptionItem } from '@/design-system'
import { languageOf } from '@/foundation/texts'
import { useCountryApp } from '@/shared/common-mobile/app/CountryApp'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useClinicConfigurationContext } from '../../ClinicConfiguration'
import { useT, type ClinicScreen } from '../../typed'
import { LoadFailureScreen } from '../LoadFailureScreen'
import { slotSearchFor } from '../steps'
import { useBookableMedicalAdmins } from './bookable'
import { matching } from './choosing'

const { Consultation } = TherapistBookingSessionType
/**
 * Kept outside the component because useBookableMedicalAdmins memoizes on this array's identity.
 * As there are two specialties, the query is sent without one and the hook filters the answer
 * itself.
 */
const medicalSpecialties = [MedicalAdminSpecialty.GeneralPractitioner, MedicalAdminSpecialty.KivoAdmin]

/** Consultations are offered in the app's own languages, with every doctor who speaks the chosen one. */
export default function ConsultationLanguagePickerScreen({
  navigation,
}: ClinicScreen<'ConsultationLanguagePicker'>) {
  const t = useT()
  const { app } = useClinicConfigurationContext()
  // The country's own languages stand before English.
  const languages = useCountryApp()
    .locales.map(languageOf)
    .sort((a, b) => Number(a === 'en') - Number(b === 'en'))
  const doctors = useBookableMedicalAdmins({ app, medicalSpecialties })
  const configurations = useSessionConfigurationsQuery(Consultation)
  // An empty list leaves this undefined, and the page still works: slotSearchFor takes the missing
  // configuration as it is.
  const configuration = configurations.data?.[0]

  if (doctors.isLoading || configurations.isLoading) return <LoadingScreenContainer />
  // The doctors' error is null while an earlier list is held, so a failed refresh doesn't replace
  // the page.
  if (doctors.error || !configurations.data) {
    return (
      <LoadFailureScreen
        title={t('medicalChat:mobileClinicBooking.professionals.failed')}
        error={doctors.error ?? configurations.error}
        onRetry={() => Promise.all([doctors.refetch(), configurations.refetch()])}
      />
    )
  }

  return (
    <StepPage title={t('medicalChat:mobileClinicBooking.langSelector.title')}>
      {doctors.isIncomplete && <IncompleteNotice onRetry={doctors.refetch} />}
      {languages.map((language) => {
        // A doctor who speaks French and English counts in both rows. With no ids the row stays
        // visible but disabled, and says that nobody is there.
        const ids = matching(doctors.medicalAdmins, { languages: [language] }).map(({ id }) => id)
        const search = slotSearchFor(ids, Consultation, configuration)
        return (
          <SelectOptionItem
            key={language}
            title={capitalize(t(`medicalChat:mobileClinicBooking.therapist.lang.locale.${language}`))}
            subtitle={ids.length === 0 && t('medicalChat:mobileClinicBooking.professionals.nobody')}
            disabled={ids.length === 0}
            onPress={() => navigation.navigate('AvailabilitiesSelection', search)}
          />
        )
      })}
    </StepPage>
  )
}
