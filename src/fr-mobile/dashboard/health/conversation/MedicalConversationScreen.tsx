import { millisecondsInMinute } from 'date-fns/constants'
import { useMemo, useState } from 'react'
import { useMedicalConversationQuery } from '@/api-sdk/clinic/conversations'
import {
  MedicalConversationPartSuggestionType,
  MedicalConversationSpecialty,
  SourceAppId,
} from '@/api-sdk/clinic/enums'
import { useFeatureFlagsQuery } from '@/api-sdk/fr/featureFlags'
import { useInterval } from '@/foundation/hooks'
import { useClinicConsent } from '@/shared/clinic/consent/useConsents'
import { bookingCards } from '@/shared/clinic/conversation/bookingCards'
import { MedicalChatQuestionCommon } from '@/shared/clinic/conversation/MedicalChatQuestionCommon'
import { MedicalConversationSuggestionCard } from '@/shared/clinic/conversation/MedicalConversationSuggestionCard'
import type { SuggestionCards } from '@/shared/clinic/messages/listProps'
import { openAbove } from '@/shared/common-mobile/navigation/openAbove'
import { useOpen, useT, type FrScreen } from '../../../typed'
import { checkIfDoctorUnavailable, useDoctorAiEnabled } from './chatRules'
import { contentCards, linkCards } from './contentCards'
import { useMayWrite } from './useMayWrite'

export default function MedicalConversationScreen({ navigation, route }: FrScreen<'MedicalConversation'>) {
  const t = useT()
  const open = useOpen()
  const { medicalConversationId } = route.params
  const { data: conversation } = useMedicalConversationQuery(medicalConversationId)
  // An older conversation has none until it has loaded.
  const usual =
    medicalConversationId && !conversation ? undefined : MedicalConversationSpecialty.GeneralMedicine
  const specialty = conversation?.specialty ?? route.params.specialty ?? usual
  const isDoctorAIEnabled = useDoctorAiEnabled(useFeatureFlagsQuery().data, specialty)
  const { clinicConsent } = useClinicConsent()
  const mayWrite = useMayWrite(specialty)

  const [isNight, setIsNight] = useState(checkIfDoctorUnavailable)
  useInterval(() => setIsNight(checkIfDoctorUnavailable()), millisecondsInMinute)
  const closed = { isUnavailable: true, unavailableText: t('medicalChat:conversation.closedAtNight') }

  const cards = useMemo(
    (): SuggestionCards => ({
      ...bookingCards({
        onBook: (sessionType) => navigation.navigate('BookingEntrypoint', { sessionType }),
        onOpenTherapist: ({ medicalAdminId }) =>
          navigation.navigate('MedicalAdminProfile', {
            medicalAdminId,
            hideConversationButton: true,
            fallbackToTherapistListIfNotAvailable: true,
          }),
      }),
      ...contentCards({
        navigateToSpace: (space) => navigation.navigate('SpaceScreen', space),
        navigateToArticle: ({ articleId }) => navigation.navigate('PreventionArticle', { articleId }),
        navigateToVideoExercise: (video) => navigation.navigate('SpaceVideoPlayer', video),
        navigateToProgramExercise: (exercise) => navigation.navigate('SpaceProgramExercisePlayer', exercise),
        onOpen: (step) => navigation.navigate(...step),
      }),
      [MedicalConversationPartSuggestionType.VideoConsultationLivi]: (suggestion) => (
        <MedicalConversationSuggestionCard {...suggestion} onPress={open('Telemedicine')} />
      ),
    }),
    [navigation, open],
  )

  return (
    <MedicalChatQuestionCommon
      params={route.params}
      app={SourceAppId.KivoFr}
      isDoctorAIEnabled={isDoctorAIEnabled}
      slowAnswers={isNight ? closed : undefined}
      urgentHelp={(isPsychological) =>
        t(
          isPsychological
            ? 'medicalChat:conversation.urgentHelp'
            : 'medicalChat:mobileClinicBooking.emergency.title',
        )
      }
      onEmergency={() => openAbove(navigation, 'EmergencyResources')}
      availableSuggestionCards={cards}
      deeplinkSuggestionTypes={linkCards}
      hasConsent={clinicConsent}
      mayWrite={mayWrite}
      onCreated={(medicalConversationId) => navigation.setParams({ medicalConversationId })}
      onAttach={(target) => navigation.navigate('MedicalConversationAttachmentUploadPicker', target)}
      onRate={(survey) => navigation.navigate('ClinicChatSurveyNavigator', survey)}
      onPressOpenedRedirection={(medicalConversationId) =>
        navigation.navigate('MedicalConversation', { medicalConversationId })
      }
      onOpenProfile={(medicalAdminId) =>
        navigation.navigate('MedicalAdminProfile', { medicalAdminId, hideConversationButton: true })
      }
      onOpenNuo={(localeForConversation) => navigation.navigate('NuoPresentation', { localeForConversation })}
    />
  )
}
