/*
 * Shows the part of the team that answers one conversation specialty, in a grid without tabs. The
 * query fetches the team as a whole and the screen filters it by defaultConversationSpecialty, so
 * a specialty that nobody has by default gives an empty grid under the title.
 */
import { MedicalConversationSpecialty } from '@/api-sdk/clinic/enums'
import { useMedicalAdminsQuery } from '@/api-sdk/clinic/professionals'
import { KivoFrApps } from '@/api-sdk/core'
import { Screen } from '@/design-system'
import { useT, type ClinicScreen } from '../typed'
import { LoadedTeam } from './LoadedTeam'
import { MedicalAdminsList } from './MedicalAdminsList'
import { getConversationSpecialtyName } from './names'

export default function MedicalTeamForConversationSpecialtyScreen({
  navigation,
  route,
}: ClinicScreen<'MedicalTeamForConversationSpecialty'>) {
  const t = useT()
  // Required here, since the title, the subtitle and the filter all depend on it.
  const { specialty } = route.params
  // One team answers the conversations of every country, and the server lists it under this app.
  const team = useMedicalAdminsQuery({ app: KivoFrApps.KivoInsurance, includeOnLeave: true })
  // General medicine has its own text about the time to answer, and the other specialties share
  // one.
  const subtitle =
    specialty === MedicalConversationSpecialty.GeneralMedicine
      ? t('medicalChat:timeToAnswer.generalPractitioner.fr.long')
      : t('medicalChat:timeToAnswer.healthProfessional.long')

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <Screen.Title title={getConversationSpecialtyName(specialty, t)} subtitle={subtitle} />
        <LoadedTeam team={team}>
          {(medicalAdmins) => (
            <MedicalAdminsList
              medicalAdmins={medicalAdmins.filter((one) => one.defaultConversationSpecialty === specialty)}
              onMedicalAdminPress={(medicalAdminId) =>
                navigation.navigate('MedicalAdminProfile', { medicalAdminId, hideConversationButton: true })
              }
            />
          )}
        </LoadedTeam>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
