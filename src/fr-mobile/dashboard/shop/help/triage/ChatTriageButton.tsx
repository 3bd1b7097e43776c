import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { useFrNavigation, useT } from '../../../../typed'
import { FloatingChatButton } from '../../../service-buttons/FloatingChatButton'
import type { OpticianContext } from '../../../service-buttons/useOpenOpticianConversation'

/** Floats over a page of the shop and leads to somebody who answers. */
export function ChatTriageButton({ context }: { context: OpticianContext }) {
  const t = useT()
  const navigation = useFrNavigation()
  if (!useFeatureFlags().isEnabled('eyewear_chat_triage')) return null
  return (
    <FloatingChatButton
      title={t('eyewear:chatTriage.chatButton')}
      onPress={() => navigation.navigate('KivoShopChatTriage', { context })}
    />
  )
}
