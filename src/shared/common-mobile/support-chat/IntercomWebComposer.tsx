import { useEffect, useState } from 'react'
import type { Person } from '@/api-sdk/common/person'
import type { QueryResult } from '@/api-sdk/core'
import { Box, Loader, Screen } from '@/design-system'
import { useLatest } from '@/foundation/hooks'
import { useLanguage } from '@/foundation/texts'
import { WebMessenger, type WebMessengerProps } from '@/platform/webMessenger'
import { useCountryApp } from '../app/CountryApp'
import { useConfig } from '../config/ConfigProvider'
import { ErrorScreen } from '../screens/ErrorScreen'
import { usePreferences } from '../store/preferences'
import { useT } from '../typed'

/** What the screen of each country takes. */
export interface IntercomWebComposerParams {
  intercomMessage: 'show' | 'showNewMessage' | 'showMessages' | 'showConversation'
  /** The beginning of a new message. */
  intercomPayload?: string
  conversationId?: string
  isLoggedOut?: boolean
  covidRelated?: boolean
  actionOnClose?: () => void
}

interface Props {
  params: IntercomWebComposerParams | undefined
  /** Idle for a visitor, as is `hash`. */
  user: QueryResult<Pick<Person, 'id' | 'firstName' | 'lastName' | 'email'>>
  /** Proves the member to the messenger. */
  hash: QueryResult<string>
  onClose(): void
}

function toOpening(params: IntercomWebComposerParams | undefined): WebMessengerProps['opening'] {
  const { intercomMessage: view = 'show', intercomPayload = '', conversationId = '' } = params ?? {}
  if (view === 'showNewMessage') return [view, intercomPayload]
  return view === 'showConversation' ? [view, conversationId] : [view]
}

/** The messenger as a page of the app. It loads anew each time, so it knows nobody but this member. */
export function IntercomWebComposer({ params, user, hash, onClose }: Props) {
  const t = useT()
  const language = useLanguage()
  const { WEB_HOST } = useConfig()
  const appId = useCountryApp().supportChat?.webAppId
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading')

  const actionOnClose = useLatest(params?.actionOnClose)
  useEffect(() => () => actionOnClose.current?.(), [actionOnClose])

  // Staff who look at a member's account don't write in their name.
  const { superviewId } = usePreferences()
  const queries = params?.isLoggedOut || superviewId ? [] : [user, hash]
  const failed = queries.filter(({ data, isError }) => isError && data === undefined)
  const member =
    queries.length && user.data && hash.data !== undefined ? { ...user.data, hash: hash.data } : undefined

  async function retry() {
    await Promise.all(failed.map(({ refetch }) => refetch()))
    setState('loading')
  }

  const close = <Screen.BackButton visual="Close" onPress={onClose} />
  if (state === 'failed' || failed.length) {
    return (
      <ErrorScreen
        leftItem={close}
        title={t('app:intercomWebComposer.error.cantOpenChat')}
        message={`${t('app:intercomWebComposer.error.notConnected')} ${t('app:intercomWebComposer.error.tryAgainLater')}`}
        buttonLabel={t('app:cta.retry')}
        onPress={retry}
      />
    )
  }
  const title = t('app:intercomWebComposer.title')
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} alwaysShowTitle leftItem={close} />
      {state === 'loading' && <Loader color="action" sx={{ alignSelf: 'center', marginTop: '$px32' }} />}
      {!queries.some(({ isLoading }) => isLoading) && (
        <Box sx={{ flex: 1 }}>
          <WebMessenger
            {...{ appId, language, onClose }}
            site={WEB_HOST}
            label={title}
            member={
              member && {
                id: String(member.id),
                hash: member.hash,
                email: member.email ?? undefined,
                name: member.firstName ? `${member.firstName} ${member.lastName}` : undefined,
              }
            }
            attributes={{ covidRelated: params?.covidRelated }}
            opening={toOpening(params)}
            onReady={() => setState('ready')}
            onFailure={() => setState('failed')}
          />
        </Box>
      )}
    </Screen.Container>
  )
}
