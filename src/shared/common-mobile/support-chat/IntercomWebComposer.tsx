import { useEffect, useState } from 'react'
import { useCurrentUserId, type Id, type QueryResult } from '@/api-sdk/core'
import { Box, Loader, Screen } from '@/design-system'
import { useLatest } from '@/foundation/hooks'
import { fullNameOf } from '@/foundation/strings'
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

interface ChatUser extends Partial<Record<'firstName' | 'lastName' | 'email', string | null>> {
  id: Id
}

interface Props {
  params: IntercomWebComposerParams | undefined
  user: QueryResult<ChatUser>
  /** Proves the member to the messenger. */
  hash: QueryResult<string>
  onClose(): void
}

const toMember = (user: ChatUser, hash: string) => ({
  id: String(user.id),
  hash,
  email: user.email ?? undefined,
  name: user.firstName ? fullNameOf(user) : undefined,
})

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

  const userId = useCurrentUserId()
  const { superviewId } = usePreferences()
  // Staff who look at a member's account don't write in their name.
  const isVisitor = !userId || params?.isLoggedOut || Boolean(superviewId)
  const member = user.data && hash.data ? toMember(user.data, hash.data) : undefined
  const failed = isVisitor || member ? [] : [user, hash].filter(({ isError }) => isError)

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
      {(isVisitor || member) && (
        <Box sx={{ flex: 1 }}>
          <WebMessenger
            {...{ appId, language, onClose }}
            site={WEB_HOST}
            label={title}
            member={isVisitor ? undefined : member}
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
