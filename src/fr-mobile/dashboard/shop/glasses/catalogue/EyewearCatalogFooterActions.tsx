import { ServiceButton, Spacer, VStack } from '@/design-system'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { useFrNavigation, useT } from '../../../../typed'
import { TalkToOpticianCTA } from '../../../service-buttons/TalkToOpticianCTA'
import { TryAtHomeCTA, useCanShowTryAtHome } from '../prompts/TryAtHomeCTA'

/** The last line can be scrolled out from under the chat's button. */
const CHAT_BUTTON_ROOM = 80

interface Props {
  /** Names the store that a remark is about. */
  context: string
  withTryAtHome?: boolean
}

/** Below the frames: for whoever has found none. */
export function EyewearCatalogFooterActions({ context, withTryAtHome = false }: Props) {
  const t = useT()
  const navigation = useFrNavigation()
  const hasChatButton = useFeatureFlags().isEnabled('eyewear_chat_triage')
  const canTryAtHome = useCanShowTryAtHome() && withTryAtHome
  return (
    <VStack gap="$px8" sx={{ paddingTop: '$px16' }}>
      {canTryAtHome ? (
        <TryAtHomeCTA />
      ) : (
        <ServiceButton
          icon="LightBulb"
          iconGradient="green-to-blue"
          title={t('kivoShop:feedback.notFindingWhatYouAreAfter')}
          subtitle={t('kivoShop:feedback.pleaseShareAnySuggestions')}
          onPress={() => navigation.navigate('EyewearCatalogFeedback', { context })}
        />
      )}
      {hasChatButton ? (
        <Spacer size={CHAT_BUTTON_ROOM} />
      ) : (
        <TalkToOpticianCTA
          type="serviceButton"
          title={t('eyewear:opticianCTA.titleCatalog')}
          subtitle={t('eyewear:opticianCTA.subtitleCatalog')}
        />
      )}
    </VStack>
  )
}
