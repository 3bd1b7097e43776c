import { MedicalAdminSpecialty } from '@/api-sdk/clinic/enums'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { TalkToMedicalAdminCTA, type MedicalAdminCTAProps } from './TalkToMedicalAdminCTA'
import { useOpenOpticianConversation, type OpticianContext } from './useOpenOpticianConversation'

/** Nothing for a member whom no optician can answer. */
export function TalkToOpticianCTA({
  context,
  ...props
}: MedicalAdminCTAProps & { context?: OpticianContext }) {
  const isOffered = useFeatureFlags().isEnabled('talk_to_optician')
  const open = useOpenOpticianConversation()
  if (!isOffered || !open) return null
  return (
    <TalkToMedicalAdminCTA
      {...props}
      medicalSpecialty={MedicalAdminSpecialty.Optician}
      openConversation={() => open(context)}
    />
  )
}
