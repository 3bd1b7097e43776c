import { useState } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { isPsychological, MedicalConversationAuthor } from '@/api-sdk/clinic/enums'
import type { ClinicUser } from '@/api-sdk/clinic/records'
import { Box, Screen } from '@/design-system'
import { useEncryptionKeys } from '@/encryption'
import { useIsMounted } from '@/foundation/hooks'
import { useSendGuard } from '@/foundation/useSendGuard'
import { KeyboardAvoidingView } from '@/platform/keyboard'
import { keepCallbacks } from '@/shared/common-mobile/navigation/callbacks'
import { LoadingScreen } from '@/shared/common-mobile/screens/LoadingScreen'
import { isClosedUnanswered } from '../conversation-list/conversationRules'
import { subjectOf } from '../conversationRoute'
import { useMedicalConversationPusherForMobile } from '../live/useMedicalConversationPusherForMobile'
import type { ChatMessage } from '../messages/ChatMessage'
import type { HostRoutes } from '../routes'
import { getConversationSpecialtyName, getMedicalAdminName } from '../team/names'
import { useConversationSpecialtyAvailability } from '../team/useConversationSpecialtyAvailability'
import { useT } from '../typed'
import { ConversationBanner, UrgentHelp } from './banners'
import { Draft } from './composer/Draft'
import { draftOf, keepDraft } from './composer/drafts'
import type { ConversationHost } from './ConversationHost'
import { Exchange } from './Exchange'
import { LoadFailure } from './LoadFailure'
import { MedicalChatConversationIntro } from './MedicalChatConversationIntro'
import { isCoachingConversation, professionalOf } from './professional'
import { MedicalConversationActivateNotificationsBottomSheet } from './sheets/MedicalConversationActivateNotificationsBottomSheet'
import { MedicalConversationEncryptedWithOldKeyBottomSheet } from './sheets/MedicalConversationEncryptedWithOldKeyBottomSheet'
import { useConversation } from './useConversation'
import { useSending } from './useSending'
import { useConversationInView, useTrackConversationViews, useUpdateLastViewedByUser } from './viewing'

type Props = HostRoutes['MedicalConversation'] & {
  host: ConversationHost
}

const writtenBy = ({ id }: ClinicUser, text: string): ChatMessage => ({
  _id: crypto.randomUUID(),
  text,
  createdAt: new Date(),
  user: { _id: id ?? '', authorType: MedicalConversationAuthor.User },
})

export function MedicalChatQuestionCommonView(props: Props) {
  const { host, medicalConversationId, topic } = props
  const t = useT()
  const { bottom } = useSafeAreaInsets()
  const isMounted = useIsMounted()
  const { guard } = useSendGuard()
  const isNew = !medicalConversationId
  const [beganNew] = useState(isNew)
  const [unsentRef] = useState(() => draftOf(subjectOf(props), props.defaultMessage))
  const [hasKeyFailed, setHasKeyFailed] = useState(false)
  const [hasReadCheck, setHasReadCheck] = useState(false)
  const { needsSignIn } = useEncryptionKeys()

  function onCreated(id: string) {
    keepDraft(id, unsentRef)
    // The member may have left before the first message or photo arrives.
    if (isMounted.current) host.onCreated(id)
  }
  const sending = useSending({
    ...props,
    initialNote: host.initialNote,
    onCreated,
    onMissingKeys: () => setHasKeyFailed(true),
  })
  const loaded = useConversation(medicalConversationId, sending.localMessages, host.deeplinkSuggestionTypes)
  const { conversation, medicalAdmins, clinicUser } = loaded
  const live = useMedicalConversationPusherForMobile({ medicalConversationId: conversation?.id })
  const inView = useConversationInView(loaded)
  useTrackConversationViews(inView)
  useUpdateLastViewedByUser(inView)

  const specialty = conversation?.specialty ?? props.specialty
  const { conversationSpecialtyAvailability, isUnlisted, isInitialLoading } =
    useConversationSpecialtyAvailability({ app: host.app, specialty })
  const availability = isNew && isUnlisted ? { isAvailable: false } : conversationSpecialtyAvailability

  // A conversation that was created here keeps its messages on the screen, whatever becomes of its first load.
  if (loaded.isNotFound || loaded.hasNoMember || (loaded.hasLoadFailed && !conversation && !beganNew))
    return <LoadFailure isNotFound={loaded.isNotFound} onRetry={loaded.reload} />

  const cannotRead =
    needsSignIn && loaded.messages.some(({ isUnreadable, attachment }) => isUnreadable || attachment)
  const isUnavailable = availability?.isAvailable === false
  const isClosed = isNew && (isInitialLoading || isUnavailable)
  const whenAllowed = (write: () => void, otherwise?: () => void) =>
    guard(async () => {
      const next = (await host.mayWrite({ isFirst: isNew })) ? write : otherwise
      if (isMounted.current) next?.()
    })

  const urgentHelp = host.urgentHelp?.(isPsychological(specialty))
  const professional = professionalOf(conversation, medicalAdmins)
  const coach = isCoachingConversation(conversation) ? professional : undefined
  const title = coach ? getMedicalAdminName(coach, t) : getConversationSpecialtyName(specialty, t)
  const intro = (
    <MedicalChatConversationIntro
      {...{ specialty, medicalAdmins, coach }}
      isSilent={isClosed || isUnavailable || (conversation && isClosedUnanswered(conversation))}
      customIntro={props.customIntro}
      onButtonPress={host.onIntroButtonPress}
    />
  )

  return (
    <Screen.Container backgroundColor="white">
      {/* The keyboard covers the bottom inset, for which the composer has already left room. */}
      <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={-bottom} style={{ flex: 1 }}>
        <Box sx={{ borderBottomWidth: 1, borderColor: 'grey100' }}>
          <Screen.Nav alwaysShowTitle title={title} leftItem={<Screen.BackButton />} />
        </Box>
        <ConversationBanner {...{ availability, professional }} slowAnswers={host.slowAnswers} />
        {urgentHelp && <UrgentHelp onPress={host.onEmergency}>{urgentHelp}</UrgentHelp>}
        {beganNew || loaded.storedMessages || sending.localMessages.some(({ error }) => !error) ? (
          <Exchange
            {...{ loaded, host, intro }}
            typingRemoteUserId={live.typingRemoteUserId}
            unsentRef={unsentRef}
            onRetry={(message) => whenAllowed(() => sending.onSend(message))}
          />
        ) : (
          <LoadingScreen />
        )}
        {!isClosed && (
          <Draft
            unsentRef={unsentRef}
            prepared={props.defaultMessage}
            suggestions={isNew ? props.suggestedGoals : undefined}
            // Whether a phone number is wanted can't be told before the member's profile is there.
            isSending={sending.isCreating || !clinicUser}
            whenAllowed={whenAllowed}
            onTyping={() => host.hasConsent && live.localUserIsTyping()}
            onSend={(text) => clinicUser && sending.onSend(writtenBy(clinicUser, text))}
            onCameraPress={() =>
              host.onAttach(
                isNew
                  ? { specialty, topic, callbacks: keepCallbacks({ onCreated }) }
                  : { medicalConversationId },
              )
            }
          />
        )}
      </KeyboardAvoidingView>
      <MedicalConversationActivateNotificationsBottomSheet hasSentMessage={sending.hasSentMessage} />
      <MedicalConversationEncryptedWithOldKeyBottomSheet
        visible={hasKeyFailed || (cannotRead && !hasReadCheck)}
        onClose={() => {
          setHasKeyFailed(false)
          setHasReadCheck(true)
        }}
      />
    </Screen.Container>
  )
}
