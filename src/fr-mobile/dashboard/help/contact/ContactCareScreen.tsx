import { useSyncStatusQuery } from '@/api-sdk/fr/insurance/support'
import { Screen, SelectOptionItem, VStack } from '@/design-system'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useOpen, useT, type FrScreen } from '../../../typed'
import { PhoneOptionItem } from '../assistant/PhoneOptionItem'
import { SyncHelpButton } from '../assistant/SyncHelpButton'
import { getCareContext, type CareContext } from '../support-chat/careContext'
import { CareOverloadMessageQuery } from './CareOverloadMessage'
import { ActiveUserConversationAlert } from './requests/ActiveUserConversationAlert'

/** The member chooses how to reach the care team. */
export default function ContactCareScreen({ route }: FrScreen<'ContactCare'>) {
  const t = useT()
  const { page, document, careEvent, healthGuarantee, helpCenterContext, userId, userRole, ...options } =
    route.params ?? {}
  const careContext = getCareContext({
    page,
    document,
    careEvent,
    healthGuarantee,
    helpCenterContext,
    userId,
    userRole,
  })
  // About that card, the team only takes messages.
  const isAboutPaymentCard = page === 'kivo_pay'
  const isAboutARecord = document || careEvent || healthGuarantee

  return (
    <StepPage
      title={t('app:contactCareScreen.body.header')}
      navTitle={t('app:contactCareScreen.title')}
      subtitle={t('app:contactCareScreen.body.paragraph.first')}
      leftItem={<Screen.BackButton visual={options.leftIcon} />}
    >
      <VStack gap="$px16">
        <ActiveUserConversationAlert />
        <CareOverloadMessageQuery />
        <AsyncOptionItem
          careContext={careContext}
          initialMessage={options.allowInitialMessageInAsync ? options.initialMessage : undefined}
          preventDocumentUpload={options.preventDocumentUpload || isAboutPaymentCard}
        />
        {!isAboutPaymentCard && (
          <>
            {!isAboutARecord && <SyncOptionItem careContext={careContext} />}
            <PhoneOptionItem careContext={careContext} />
          </>
        )}
      </VStack>
    </StepPage>
  )
}

interface MessageProps {
  careContext: CareContext
  initialMessage?: string | null
  preventDocumentUpload?: boolean
}

function AsyncOptionItem(message: MessageProps) {
  const t = useT()
  const open = useOpen()
  const voiceMessageEnabled = useFeatureFlags().isEnabled('async_form_voice_message')
  return (
    <SelectOptionItem
      decorProps={{
        type: 'icon',
        visual: voiceMessageEnabled ? 'Transmission' : 'Mail',
        variant: 'orange-to-purple',
        size: 'size32',
      }}
      title={t(`app:contactCareScreen.body.async.${voiceMessageEnabled ? 'titleVoiceMessage' : 'title'}`)}
      subtitle={t('app:contactCareScreen.body.async.subtitle')}
      onPress={open('AsyncContactForm', { ...message, voiceMessageEnabled }, { button: 'async_option_item' })}
    />
  )
}

/** Until the server says that the chat is switched off, the chat's own office hours decide. */
function SyncOptionItem({ careContext }: { careContext: CareContext }) {
  const { data } = useSyncStatusQuery()
  return data?.syncStatus === 'disabled' ? null : <SyncHelpButton careContext={careContext} />
}
