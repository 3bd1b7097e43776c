import { useCurrentUserId, useRawApi } from '@/api-sdk/core'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { useFrNavigation } from '../../../typed'
import { openCareConversation, type CareConversationOptions } from './openCareConversation'

/** What every "contact us" calls. It knows the member and the flags, and chooses how support is reached. */
export function useContactUs() {
  const navigation = useFrNavigation()
  const api = useRawApi()
  const userId = useCurrentUserId()
  const { isEnabled } = useFeatureFlags()

  return (options: CareConversationOptions = {}) =>
    void openCareConversation({
      navigation,
      api,
      userId,
      isLoggedOut: !userId,
      allowInitialMessageInAsync: Boolean(options.initialMessage),
      voiceMessageEnabled: isEnabled('async_form_voice_message'),
      ...options,
    })
}
