import { KivoFrApps } from '@/api-sdk/core'
import { ListHeader, ListItem, Screen } from '@/design-system'
import { LoadedTeam } from '@/shared/clinic/team/LoadedTeam'
import { MedicalAdminsWithCategories } from '@/shared/clinic/team/MedicalAdminsWithCategories'
import { useMedicalTeam } from '@/shared/clinic/team/useMedicalTeam'
import { useT, type FrScreen } from '../../../typed'

const WAYS = [
  { name: 'doctor', visual: 'DoctorBag' },
  { name: 'conversation', visual: 'Doctor' },
  { name: 'video', visual: 'VideoCall' },
] as const

export default function ClinicPresentationScreen({ navigation }: FrScreen<'ClinicPresentation'>) {
  const t = useT()
  const team = useMedicalTeam(KivoFrApps.KivoInsurance)
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Gradient variant="pink-to-blue-header" />
      <Screen.Nav title={t('app:clinicPresentation.body.shortTitle')} leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <Screen.Title title={t('app:clinicPresentation.body.title')} />
        <Screen.Wrapper>
          {WAYS.map(({ name, visual }) => (
            <ListItem
              key={name}
              decorProps={{ type: 'icon', visual, size: 'size32', color: 'action500' }}
              title={t(`app:clinicPresentation.body.${name}.title`)}
              subtitle={t(`app:clinicPresentation.body.${name}.subtitle`)}
            />
          ))}
        </Screen.Wrapper>
        <LoadedTeam team={team}>
          {(medicalAdmins) => (
            <>
              <Screen.Wrapper>
                <ListHeader title={t('app:clinicPresentation.body.healthTeam.title')} />
              </Screen.Wrapper>
              <MedicalAdminsWithCategories
                medicalAdmins={medicalAdmins}
                onMedicalAdminPress={(medicalAdminId) =>
                  navigation.navigate('MedicalAdminProfile', { medicalAdminId })
                }
              />
            </>
          )}
        </LoadedTeam>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
