import { useQueryClient } from '@tanstack/react-query'
import { useRawApi } from '@/api-sdk/core'
import { ListItem, Text } from '@/design-system'
import { getEnvName } from '@/shared/common-mobile/config/environments'
import { ErrorTestingPreferenceItem } from '@/shared/common-mobile/preferences/rows'
import { useFrConfig } from '../config'

const emoji = (visual: string) => ({ type: 'emoji', visual, size: 'size24' }) as const

export function DebugRows({ onOpenShowcase, onLoginAs }: { onOpenShowcase(): void; onLoginAs(): void }) {
  const cache = useQueryClient()
  return (
    <>
      <ListItem title="Reset queries" decorProps={emoji('🔥')} onPress={() => void cache.resetQueries()} />
      <ListItem
        title="Invalidate queries"
        decorProps={emoji('🔥')}
        onPress={() => void cache.invalidateQueries()}
      />
      <ListItem title="Ondrel showcase" decorProps={emoji('🎨')} onPress={onOpenShowcase} />
      <ListItem title="Login as" decorProps={emoji('🔐')} onPress={onLoginAs} />
      <ErrorTestingPreferenceItem />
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
