import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { useRawApi } from '@/api-sdk/core'
import { Button, HStack, SelectInput, Text, TextInput, VStack } from '@/design-system'
import { envNames, isEnvOffered, type Env } from '@/shared/common-mobile/config/environments'
import { preferencesActions, usePreferences } from '@/shared/common-mobile/store/preferences'
import { useReachability } from './useReachability'

const STATUS = {
  checking: { text: 'Reaching backend at api host', color: 'warning700HighContrast' },
  reachable: { text: 'Backend reachable at api host', color: 'positive700' },
  unreachable: { text: 'Backend unreachable at api host', color: 'negative700' },
} as const

/** Which server the app talks to, and whether that one answers. */
export function EnvSelector() {
  const dispatch = useDispatch()
  const { env } = usePreferences()
  const { apiHost } = useRawApi()
  const { text, color } = STATUS[useReachability()]
  const save = (chosen: { env?: Env; apiHost: string | undefined }) =>
    void dispatch(preferencesActions.update(chosen))

  return (
    <VStack gap="$px12">
      <SelectInput
        label="Backend Endpoint"
        items={Object.entries(envNames)
          .map(([value, label]) => ({ value: value as Env, label }))
          .filter(({ value }) => isEnvOffered(value))}
        value={env}
        onChange={(chosen) => chosen && save({ env: chosen, apiHost: undefined })}
      />
      {env === 'custom' && (
        <CustomApiHost key={apiHost} apiHost={apiHost} onChange={(host) => save({ apiHost: host })} />
      )}
      <Text role="status" textAlign="center" color={color}>
        {`${text}\n${apiHost}`}
      </Text>
    </VStack>
  )
}

interface Props {
  apiHost: string
  onChange(apiHost: string | undefined): void
}

/** The host is taken as it is typed. */
function CustomApiHost({ apiHost, onChange }: Props) {
  const [typed, setTyped] = useState(apiHost)
  return (
    <VStack gap="$px12">
      <TextInput
        label="Change backend api host"
        value={typed}
        onChange={setTyped}
        autoCapitalize="none"
        autoCorrect={false}
      />
      <HStack gap="$px8">
        <Button size="xs" onPress={() => onChange(typed)}>
          Update
        </Button>
        <Button size="xs" variant="plain" onPress={() => onChange(undefined)}>
          Reset to default
        </Button>
      </HStack>
    </VStack>
  )
}
