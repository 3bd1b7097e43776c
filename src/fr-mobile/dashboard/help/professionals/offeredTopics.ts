import { SourceAppId } from '@/api-sdk/clinic/enums'
import { useMedicalConversationSpecialtyAvailabilitiesQuery } from '@/api-sdk/clinic/professionals'
import { useFeatureFlagsQuery } from '@/api-sdk/fr/featureFlags'
import { useFrNavigation, useT } from '../../../typed'
import { conversationAbout } from './conversationAbout'
import { getItemsForTriage, type FrTriageItem } from './topics'

const TRIAGE_FEATURE_NAME = 'medical_chat_triage'

/** The topics that `hiddenItems` names lose their chat, and go when it was their only way of contact. */
export function withoutHiddenChats(items: FrTriageItem[], hiddenItems: unknown) {
  if (!Array.isArray(hiddenItems)) return items
  return items
    .map((item) =>
      item.modalities && hiddenItems.includes(item.key)
        ? { ...item, modalities: item.modalities.filter((modality) => modality !== 'chat') }
        : item,
    )
    .filter(({ modalities }) => modalities?.length !== 0)
}

export function useItemsForTriage() {
  const t = useT()
  const { data: flags } = useFeatureFlagsQuery()
  const hiddenItems = flags?.find(({ name }) => name === TRIAGE_FEATURE_NAME)?.featureMetadata?.hiddenItems
  return withoutHiddenChats(getItemsForTriage(t), hiddenItems)
}

/** A topic with a specialty is offered only once the clinic has said that somebody answers there. */
export function useItemsWithHPAvailableForTriage() {
  return useServedTopics(useItemsForTriage())
}

function useServedTopics(items: FrTriageItem[]) {
  const { data, isLoading, isIncomplete, refetch } = useMedicalConversationSpecialtyAvailabilitiesQuery({
    app: SourceAppId.KivoFr,
  })
  const isServed = ({ specialty }: FrTriageItem) =>
    !specialty || data?.some((entry) => entry.specialty === specialty && entry.isAvailable)

  return {
    items: items.filter(isServed),
    isInitialLoading: isLoading,
    /** Topics may be missing for another reason than a closed specialty. */
    isIncomplete: !data || isIncomplete,
    refetch,
  }
}

/**
 * The way to whoever answers on a topic, or nothing while nobody does. The flag hides chats from the list of topics
 * only: other pages still lead there.
 */
export function useOpenMedicalAdminConversation(key: string) {
  const navigation = useFrNavigation()
  const item = useServedTopics(getItemsForTriage(useT())).items.find((one) => one.key === key)
  if (!item?.specialty) return undefined
  return (paragraph?: string) =>
    navigation.navigate('MedicalConversation', conversationAbout(item, paragraph))
}
