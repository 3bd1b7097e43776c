import { Pill, Screen } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import type { SuggestedGoal } from '../../routes'

interface Props {
  suggestions: SuggestedGoal[]
  setMessage(message: string): void
}

export function MedicalChatSuggestions({ suggestions, setMessage }: Props) {
  const { trackEvent } = useTracking()

  function choose(message: string) {
    trackEvent({ name: 'button_clicked', properties: { name: 'clinic_conversation_suggestion' } })
    setMessage(message)
  }

  return (
    <Screen.ScrollView
      horizontal
      edges={[]}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ gap: 8, paddingHorizontal: 16, paddingTop: 8 }}
    >
      {suggestions.map(({ title, message }) => (
        <Pill key={title} size="md" label={title} onPress={() => choose(message)} />
      ))}
    </Screen.ScrollView>
  )
}
