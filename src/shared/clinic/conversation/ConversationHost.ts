import type { SourceAppId } from '@/api-sdk/clinic/enums'
import type { DeeplinkSuggestionTypes } from '../messages/enrichMessages'
import type { MessageActions, SuggestionCards } from '../messages/listProps'
import type { AttachmentTarget } from '../attachments/feature'
import type { ClinicRoutes } from '../typed'
import type { SlowAnswers } from './banners'

/** What a country's screen tells the conversation: its rules, and where each press leads. */
export interface ConversationHost extends Pick<MessageActions, 'onPressOpenedRedirection' | 'onOpenProfile'> {
  app: SourceAppId
  isDoctorAIEnabled: boolean
  slowAnswers?: SlowAnswers
  /** Leads to whom to call instead of waiting for an answer. */
  urgentHelp?(isPsychological: boolean): string
  availableSuggestionCards: SuggestionCards
  /** The cards that take the place of links to the app. It must stay the same object. */
  deeplinkSuggestionTypes?: DeeplinkSuggestionTypes
  /** Without it, the doctors aren't told that the member is typing. */
  hasConsent: boolean
  /** Asked before anything leaves. It may ask the member for a consent or a phone number, and waits for their answer. */
  mayWrite(message: { isFirst: boolean }): Promise<boolean>
  /** What the doctors should know when a conversation begins. Only they can read it. */
  initialNote?: string
  /** The first message has created the conversation, whose id belongs into the route's parameters. */
  onCreated(medicalConversationId: string): void
  onAttach(target: AttachmentTarget): void
  /** Opens "EmergencyResources". */
  onEmergency?(): void
  onRate(survey: ClinicRoutes['ClinicChatSurveyNavigator']): void
  onOpenNuo(localeForConversation: string): void
  /** For the button of a custom intro. */
  onIntroButtonPress?(): void
}
