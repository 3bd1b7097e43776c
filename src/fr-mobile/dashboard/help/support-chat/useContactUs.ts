import { useApiSdk, useCurrentUserId } from '@/api-sdk/core'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { useFrNavigation } from '../../../typed'
import { openCareConversation, type CareConversationOptions } from './openCareConversation'

/** What leads to a person. It knows the member and the flags, and chooses how support is reached. */
export function useContactUs() {
  const navigation = useFrNavigation()
  const sdk = useApiSdk()
  const userId = useCurrentUserId()
  const { isEnabled } = useFeatureFlags()

  return (options: CareConversationOptions = {}) =>
    void openCareConversation({
      navigation,
      sdk,
      userId,
      isLoggedOut: !userId,
      allowInitialMessageInAsync: Boolean(options.initialMessage),
      voiceMessageEnabled: isEnabled('async_form_voice_message'),
      ...options,
    })
}
