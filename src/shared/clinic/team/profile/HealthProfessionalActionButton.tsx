import type { MedicalAdmin } from '@/api-sdk/clinic/records'
import { Screen } from '@/design-system'
import type { Open } from '@/shared/common-mobile/navigation/useOpen'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import type { StepAfterProfile } from '../../booking/steps'
import { BookingCTA } from '../../booking/therapists/BookingCTA'
import { useClinicContext } from '../../ClinicContext'
import { useT, type ClinicRoutes } from '../../typed'
import { ChatCTA } from './ChatCTA'
import { profileAction, type ProfileWishes } from './profileAction'
import { TherapistListCTA } from './TherapistListCTA'

interface Props {
  medicalAdmin: MedicalAdmin
  wishes: ProfileWishes
  open: Open<ClinicRoutes>
  onBook(step: StepAfterProfile): void
}

export function HealthProfessionalActionButton({ medicalAdmin, wishes, open, onBook }: Props) {
  const t = useT()
  const action = profileAction(medicalAdmin, wishes, useClinicContext())
  if (!action) return null

  switch (action.kind) {
    case 'book':
      return (
        <BookingCTA sessionType={action.sessionType} medicalAdminId={medicalAdmin.id} onContinue={onBook} />
      )
    case 'awaitPlan':
      return (
        <Screen.FixedActionArea>
          <PendingSection queries={[action.plan]} />
        </Screen.FixedActionArea>
      )
    case 'seeTherapists':
      return (
        <TherapistListCTA
          message={t('medicalChat:hpProfile.actions.seeTherapistsSubtitle', {
            firstName: medicalAdmin.firstName,
          })}
          onPress={open('TherapistList', undefined, { button: 'discover_team_from_hp_profile' })}
        />
      )
    case 'chat':
      return (
        <ChatCTA
          conversationSpecialty={action.chat.specialty}
          onPress={open('MedicalConversation', action.chat, { button: 'open_conversation_from_hp_profile' })}
        />
      )
  }
}
