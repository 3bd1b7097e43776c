import { Action, Emoji, Screen, VStack } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../typed'
import { useJoining } from './context'

const answers = [
  ['company_communication', '🏢', 'options.company_communication'],
  ['colleague', '💼', 'options.colleague'],
  ['kivo_app', '📱', 'options.kivo_app'],
  ['kivo_communication', '✉️', 'options.kivo_communication'],
  ['none', '🤷', 'none'],
] as const

export default function HowDidYouHearScreen() {
  const t = useT()
  const { trackEvent } = useTracking()
  const { goOn } = useJoining()
  const title = t('walkingChallenge:howDidYouHearScreen.title')

  function answer(content: string) {
    trackEvent({ name: 'form_submitted', properties: { form_name: 'walk_how_did_you_hear', content } })
    goOn('WalkingChallengeHowDidYouHearScreen')
  }
  return (
    <Screen.Container>
      <Screen.Gradient variant="white-to-orange-fullscreen" />
      <Screen.Nav title={title} leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <Screen.Title title={title} />
        <VStack gap="$px8" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
          {answers.map(([id, emoji, text]) => (
            <Action
              key={id}
              title={t(`walkingChallenge:howDidYouHearScreen.${text}`)}
              decorProps={{ type: 'custom', component: <Emoji visual={emoji} size="size32" /> }}
              hideCaret
              onPress={() => answer(id)}
            />
          ))}
        </VStack>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
