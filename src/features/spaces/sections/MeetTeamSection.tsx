import type { HealthSpace } from '@/api-sdk/content/spaces'
import { Card, ListItem } from '@/design-system'
import { Section } from '@/features/programs/cards/Section'
import { useClinicConfigurationContext } from '@/shared/clinic/ClinicConfiguration'
import { isAway } from '@/shared/clinic/conversation/professional'
import { getMedicalAdminName, getMedicalAdminSpecialty } from '@/shared/clinic/team/names'
import { Portrait } from '@/shared/clinic/team/Portrait'
import { useMedicalTeam } from '@/shared/clinic/team/useMedicalTeam'
import { useT as useClinicT } from '@/shared/clinic/typed'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useSpacesContext } from '../SpacesContext'
import { useT } from '../typed'
import { hasTherapy } from './sectionsOf'

const MOST_SHOWN = 5

interface Props {
  space: HealthSpace
  onProfessionalPress(medicalAdminId: string): void
}

/** The professionals of the space's trades who are at work. */
export function MeetTeamSection({ space, onProfessionalPress }: Props) {
  const t = useT()
  const clinicT = useClinicT()
  const { actions, isTherapyEnabled } = useSpacesContext()
  const team = useMedicalTeam(useClinicConfigurationContext().app)
  const offersTherapy = isTherapyEnabled && hasTherapy(space)
  const shown = team.data
    ?.filter(({ medicalSpecialty }) => space.medicalAdminSpecialties.includes(medicalSpecialty))
    .filter((one) => !isAway(one))
    .slice(0, MOST_SHOWN)
  if (shown?.length === 0) return null

  return (
    <Section title={t('spaces:space.team.title')}>
      {shown ? (
        <Card paddingVertical={4}>
          {shown.map((professional) => (
            <ListItem
              key={professional.id}
              decorProps={{ type: 'custom', component: <Portrait medicalAdmin={professional} /> }}
              title={getMedicalAdminName(professional, clinicT)}
              subtitle={getMedicalAdminSpecialty(professional, clinicT)}
              onPress={() => onProfessionalPress(professional.id)}
            />
          ))}
          {offersTherapy && (
            <ListItem
              variant="action"
              decorProps={{ type: 'icon', visual: 'Doctor', size: 'size32', color: 'action500' }}
              title={t('spaces:space.team.allTherapists')}
              onPress={() => actions.goToTherapistList()}
            />
          )}
        </Card>
      ) : (
        <PendingSection queries={[team]} />
      )}
    </Section>
  )
}
