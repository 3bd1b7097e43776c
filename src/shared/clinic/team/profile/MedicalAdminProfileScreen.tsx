import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { Screen, showToast } from '@/design-system'
import { Logger } from '@/foundation/logger'
import { useOpen } from '@/shared/common-mobile/navigation/useOpen'
import { useClinicContext } from '../../ClinicContext'
import { useT, type ClinicRoutes, type ClinicScreen } from '../../typed'
import { MissingTeam } from '../LoadedTeam'
import { getMedicalAdminName } from '../names'
import { useMedicalTeam } from '../useMedicalTeam'
import { HealthProfessionalActionButton } from './HealthProfessionalActionButton'
import { HealthProfessionalDetailCommon } from './HealthProfessionalDetailCommon'

export default function MedicalAdminProfileScreen({
  navigation,
  route,
}: ClinicScreen<'MedicalAdminProfile'>) {
  const t = useT()
  const open = useOpen<ClinicRoutes>()
  const host = useClinicContext()
  const { medicalAdminId, ...wishes } = route.params
  const team = useMedicalTeam(host.app)
  const medicalAdmin = team.data?.find(({ id }) => id === medicalAdminId)

  // A list that is being refreshed, or that failed or lost rows, doesn't prove that nobody has this id.
  const isUnknown = !medicalAdmin && team.isSuccess && !team.isFetching && !team.isIncomplete
  useFocusEffect(
    useCallback(() => {
      if (!isUnknown) return
      Logger.error(`Medical admin ${medicalAdminId} not found.`)
      navigation.goBack()
      showToast({ variant: 'negative', message: t('medicalChat:hpProfile.notFound') })
    }, [isUnknown, medicalAdminId, navigation, t]),
  )

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        title={
          medicalAdmin ? getMedicalAdminName(medicalAdmin, t) : t('medicalChat:conversation.medicalTeam')
        }
        leftItem={<Screen.BackButton />}
      />
      <Screen.ScrollView>
        {medicalAdmin ? (
          <HealthProfessionalDetailCommon
            medicalAdmin={medicalAdmin}
            onEmergency={open('EmergencyResources')}
          />
        ) : (
          <MissingTeam team={team} />
        )}
      </Screen.ScrollView>
      {medicalAdmin && (
        <HealthProfessionalActionButton
          {...{ medicalAdmin, wishes, open }}
          onBook={(step) => navigation.navigate(...step)}
        />
      )}
    </Screen.Container>
  )
}
