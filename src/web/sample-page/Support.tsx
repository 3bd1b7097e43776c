import { useEffect, useEffectEvent } from 'react'
import { useWebMessengerHashQuery } from '@/api-sdk/fr/help/webMessenger'
import type { User } from '@/api-sdk/fr/records/user'
import { HeadingNext } from '@/design-system'
import { Button, Card } from '@/design-system/web'
import { pageChat } from '@/platform/pageChat'
import { Logger } from '@/foundation/logger'
import { showIntercomFromQueryParams, useBootIntercom } from '../client/supportMember'
import { useT } from './useT'

export function Support({ user }: { user: User }) {
  const t = useT()
  const { data: hash } = useWebMessengerHashQuery()
  const boot = useBootIntercom()
  const start = useEffectEvent(async (known: string) => {
    await boot(user, async () => known)
    await showIntercomFromQueryParams()
  })
  useEffect(() => {
    if (hash === undefined) return
    start(hash).catch((error) => Logger.warn('The support chat does not know the member', { error }))
  }, [user.id, hash])

  return (
    <Card gap={4}>
      <HeadingNext level="h2" size="md">
        {t('samplePage:support.title')}
      </HeadingNext>
      <Button variant="secondary" icon="Lifebuoy" onClick={() => void pageChat.current.compose()}>
        {t('samplePage:support.cta')}
      </Button>
    </Card>
  )
}
