import { useQueryClient } from '@tanstack/react-query'
import { useRawApi } from '@/api-sdk/core'
import { useGetPlayerQuery } from '@/api-sdk/fr/gamification'
import { Text } from '@/design-system'
import { getEnvName } from '@/shared/common-mobile/config/environments'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { useFrConfig } from '../config'
import { useOpen } from '../typed'
import { ToolRow, ToolRows } from './ToolRows'

/** Where the onboarding opens. Without a screen, at its start. */
const ONBOARDING = {
  start: undefined,
  finished: 'EmployeeOnboardingFinished',
  terms: 'EmployeeOnboardingTerms',
}

const HEALTH_SCREENS = [
  ['EyecareAcuity', 'Acuity Test', '👓'],
  ['AcuityDistanceDetectorDebugger', 'Acuity Distance Debugger', '📏'],
  ['AcuitySpeechRecognitionDebug', 'Acuity Speech Recognition', '💬'],
  ['WalkingChallengeSplashScreen', 'Walking challenge', '🚶'],
] as const

/** For a signed-in developer. */
export function DebugRows() {
  const cache = useQueryClient()
  const open = useOpen()
  const { isEnabled } = useFeatureFlags()
  const hasStartedWalk = Boolean(useGetPlayerQuery().data?.walkStartDate)
  const screening = { isPostOnboarding: true }
  const healthPages = [
    ['HealthTab', 'debug with all forced', open('HealthTab', { showAll: true })],
    ['HealthTab', 'debug with fake sessions', open('HealthTab', { fakeSessions: true })],
    ['NotificationsScreen', 'debug with all forced', open('Notifications', { showAll: true })],
  ] as const
  return (
    <>
      <ToolRow title="Reset queries" emoji="🔥" onPress={() => void cache.resetQueries()} />
      <ToolRow title="Invalidate queries" emoji="🔥" onPress={() => void cache.invalidateQueries()} />
      <ToolRows />
      <ToolRow
        title="NPS Survey"
        emoji="🗳️"
        // The server knows of no such request, but takes the answers.
        onPress={open('NPSSurveyModal', { npsRequest: { id: 0, segment: 'beneficiaries', token: 'n' } })}
      />
      <ToolRow
        title="Prevention Assessment"
        emoji="🗳️"
        onPress={
          isEnabled('prevention_assessment_revamp_2024')
            ? open('LifestyleScreeningDebug')
            : open('HealthTab', { redirectTo: 'lifestyleScreening', redirectToParams: screening })
        }
      />
      {healthPages.map(([title, subtitle, onPress]) => (
        <ToolRow key={title + subtitle} title={title} subtitle={subtitle} emoji="❤️" onPress={onPress} />
      ))}
      {isEnabled('gamification_debug') && (
        <ToolRow title="Gamification Debug" emoji="🎲" onPress={open('GamificationDebugScreen')} />
      )}
      {HEALTH_SCREENS.map(([route, title, visual]) => (
        <ToolRow key={route} title={title} emoji={visual} onPress={open(route)} />
      ))}
      {hasStartedWalk && (
        <ToolRow
          title="Terminate Walking challenge"
          emoji="🚶"
          onPress={open('WalkingChallengeTerminationConfirmationModal')}
        />
      )}
      {Object.entries(ONBOARDING).map(([name, debug]) => (
        <ToolRow
          key={name}
          title={`Onboarding v2 Debug - ${name}`}
          emoji="🎛️"
          onPress={open('EmployeeOnboarding', { debug })}
        />
      ))}
      <ToolRow title="Shop" emoji="🛒" onPress={open('ShopRouter', { storeType: 'wellbeing' })} />
    </>
  )
}

export function CurrentEnv() {
  const { env } = useFrConfig()
  const { apiHost } = useRawApi()
  const isProd = env === 'prod'
  return (
    <Text
      size="size12"
      textAlign="center"
      weight={isProd ? 'bold' : 'regular'}
      color={isProd ? 'negative700' : 'grey900'}
    >
      {`${getEnvName(env)} (${apiHost})`}
    </Text>
  )
}
