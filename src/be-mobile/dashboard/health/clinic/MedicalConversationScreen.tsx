import { useMemo } from 'react'
import { useConsentQuery } from '@/api-sdk/be/consent'
import { SourceAppId } from '@/api-sdk/clinic/enums'
import { bookingCards } from '@/shared/clinic/conversation/bookingCards'
import { MedicalChatQuestionCommon } from '@/shared/clinic/conversation/MedicalChatQuestionCommon'
import { openAbove } from '@/shared/common-mobile/navigation/openAbove'
import { useT, type BeScreen } from '../../../typed'
import { HealthServices } from '../consent/feature'
import { useShowWeValuePrivacyConsentNotice } from '../consent/notices'
import { useMayWrite } from '../consent/useMayWrite'

export default function MedicalConversationScreen({ navigation, route }: BeScreen<'MedicalConversation'>) {
  const t = useT()
  const { data: consent } = useConsentQuery()
  const mayWrite = useMayWrite()
  // An earlier conversation can be read without the consent.
  useShowWeValuePrivacyConsentNotice(HealthServices.MedicalChat, !route.params.medicalConversationId)

  const cards = useMemo(
    () =>
      bookingCards({
        onBook: (sessionType) => navigation.navigate('BookingEntrypoint', { sessionType }),
        onOpenTherapist: ({ medicalAdminId }) =>
          navigation.navigate('MedicalAdminProfile', {
            medicalAdminId,
            hideConversationButton: true,
            fallbackToTherapistListIfNotAvailable: true,
          }),
      }),
    [navigation],
  )

  return (
    <MedicalChatQuestionCommon
      params={route.params}
      app={SourceAppId.KivoBe}
      isDoctorAIEnabled={false}
      availableSuggestionCards={cards}
      urgentHelp={(isPsychological) =>
        t(
          isPsychological
            ? 'medicalChat:mobileClinicBooking.emergency.titlePsychological'
            : 'medicalChat:mobileClinicBooking.emergency.title',
        )
      }
      onEmergency={() => openAbove(navigation, 'EmergencyResources')}
      hasConsent={Boolean(consent)}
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
