import { MedicalAdminSpecialty } from '@/api-sdk/clinic/enums'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { useT } from '../../typed'
import { useOpenMedicalAdminConversation } from '../help/professionals/offeredTopics'
import { TalkToMedicalAdminCTA, type MedicalAdminCTAProps } from './TalkToMedicalAdminCTA'

/** Nothing for a member whom no dietitian can answer. */
export function TalkToDietitianCTA(props: MedicalAdminCTAProps) {
  const t = useT()
  const isOffered = useFeatureFlags().isEnabled('shop_talk_to_dietitian')
  const open = useOpenMedicalAdminConversation('nutrition')
  if (!isOffered || !open) return null
  return (
    <TalkToMedicalAdminCTA
      {...props}
      medicalSpecialty={MedicalAdminSpecialty.Dietitian}
      openConversation={() => open(t('shop:dietitianCTA.customIntro'))}
    />
  )
}
