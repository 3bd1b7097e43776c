/*
 * Shows the whole medical team under specialty tabs. The team is fetched for the app named by the
 * clinic context, and LoadedTeam holds the tabs back until it is there. The route may name the
 * specialty to start on; without params the tab for everybody is selected. Pressing a card opens
 * that member's profile with hideConversationButton set.
 */
import { Screen } from '@/design-system'
import { useClinicContext } from '../ClinicContext'
import { useT, type ClinicScreen } from '../typed'
import { LoadedTeam } from './LoadedTeam'
import { MedicalAdminsWithCategories } from './MedicalAdminsWithCategories'
import { useMedicalTeam } from './useMedicalTeam'

export default function MedicalTeamBySpecialtyScreen({
  navigation,
  route,
}: ClinicScreen<'MedicalTeamBySpecialty'>) {
  const t = useT()
  const team = useMedicalTeam(useClinicContext().app)
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        title={t('medicalChat:conversation.medicalTeam')}
        alwaysShowTitle
        leftItem={<Screen.BackButton />}
      />
      <Screen.ScrollView>
        <LoadedTeam team={team}>
          {(medicalAdmins) => (
            <MedicalAdminsWithCategories
              medicalAdmins={medicalAdmins}
              specialty={route.params?.specialty}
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
