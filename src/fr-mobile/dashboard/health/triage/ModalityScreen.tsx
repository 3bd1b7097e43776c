import { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import { MedicalConversationSpecialty } from '@/api-sdk/clinic/enums'
import { KivoFrApps } from '@/api-sdk/core'
import { BaseText, Icon, Screen, VStack } from '@/design-system'
import { EmergencySection } from '@/shared/clinic/booking/EmergencySection'
import { EnterBookingFlowButton } from '@/shared/clinic/booking/EnterBookingFlowButton'
import { useIsCoveredToday } from '../../../policy/useMyCoverPeriod'
import { useOpen, useT, type FrScreen } from '../../../typed'
import { conversationAbout } from '../../help/professionals/conversationAbout'
import { getItemsForTriage } from '../../help/professionals/topics'
import { ModalityCTA } from './ModalityCTA'

const { GeneralMedicine, Psychology } = MedicalConversationSpecialty
const therapy = { sessionType: TherapistBookingSessionType.Therapy }

export default function ModalityScreen({ route }: FrScreen<'TriageMedicalConversationModality'>) {
  const t = useT()
  const open = useOpen()
  const isIncluded = useIsCoveredToday()
  const { triageItemKey, modalities, defaultMessage } = route.params
  const item = getItemsForTriage(t).find(({ key }) => key === triageItemKey)
  if (!item) throw new Error('No topic has this key')

  const conversation = conversationAbout(
    item,
    t('app:triageMedicalConversationModality.chat.intro'),
    defaultMessage,
  )
  const delay =
    item.specialty === GeneralMedicine
      ? 'app:triageMedicalConversationModality.chat.subtitle.secondGeneralMed'
      : 'app:triageMedicalConversationModality.chat.subtitle.secondOther'

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <Screen.Title
          header={
            <Icon visual={item.visual} size="size32" color="action500" sx={{ marginBottom: '$px12' }} />
          }
          title={item.title}
        />
        <VStack gap="$px16" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
          {modalities.includes('therapy') && (
            <EnterBookingFlowButton
              app={KivoFrApps.KivoInsurance}
              {...therapy}
              onPress={open('BookingEntrypoint', therapy, { button: 'triage_modality_therapy' })}
            />
          )}
          {modalities.includes('chat') && (
            <ModalityCTA
              visual="MedicalChat"
              title={t('app:triageMedicalConversationModality.chat.title')}
              subtitles={[
                t('app:triageMedicalConversationModality.chat.subtitle.first'),
                t.rich(delay, { strong: <BaseText size="size14" weight="medium" /> }),
                t(
                  `app:triageMedicalConversationModality.chat.subtitle.${isIncluded ? 'third' : 'thirdWithoutCover'}`,
                ),
              ]}
              onPress={open('MedicalConversation', conversation, { button: 'triage_modality_chat' })}
            />
          )}
          {modalities.includes('video') && (
            <ModalityCTA
              visual="VideoCall"
              title={t('app:triageMedicalConversationModality.video.title')}
              subtitles={[
                t('app:triageMedicalConversationModality.video.subtitle.first'),
                t('app:triageMedicalConversationModality.video.subtitle.second'),
                t('app:triageMedicalConversationModality.video.subtitle.third'),
              ]}
              onPress={open('Telemedicine', undefined, { button: 'triage_modality_video' })}
            />
          )}
        </VStack>
      </Screen.ScrollView>
      {item.displayEmergencySection && (
        <Screen.FixedActionArea noShadow>
          <EmergencySection
            psychologicalSupport={item.specialty === Psychology}
            onPress={open('EmergencyResources')}
          />
        </Screen.FixedActionArea>
      )}
    </Screen.Container>
  )
}
