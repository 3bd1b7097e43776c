import { useQueryClient } from '@tanstack/react-query'
import { useRawApi } from '@/api-sdk/core'
import { ListItem, Text } from '@/design-system'
import { getEnvName } from '@/shared/common-mobile/config/environments'
import { useFrConfig } from '../config'
import { useOpen } from '../typed'
import { emoji, ToolRows } from './ToolRows'

/** Where the onboarding opens. Without a screen, at its start. */
const ONBOARDING = {
  start: undefined,
  finished: 'EmployeeOnboardingFinished',
  terms: 'EmployeeOnboardingTerms',
}

/** For a signed-in developer. */
export function DebugRows() {
  const cache = useQueryClient()
  const open = useOpen()
  return (
    <>
      <ListItem title="Reset queries" decorProps={emoji('🔥')} onPress={() => void cache.resetQueries()} />
      <ListItem
        title="Invalidate queries"
        decorProps={emoji('🔥')}
        onPress={() => void cache.invalidateQueries()}
      />
      <ToolRows />
      {Object.entries(ONBOARDING).map(([name, debug]) => (
        <ListItem
          key={name}
          title={`Onboarding v2 Debug - ${name}`}
          decorProps={emoji('🎛️')}
          onPress={open('EmployeeOnboarding', { debug })}
        />
      ))}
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
