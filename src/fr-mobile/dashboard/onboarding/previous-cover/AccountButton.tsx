import { useCurrentUserId } from '@/api-sdk/core'
import { useCapabilitiesQuery } from '@/api-sdk/fr/profile/capabilities'
import { Button } from '@/design-system'
import { useOpen, useT } from '../../../typed'

/** The next cover can wait: whoever has one keeps their card and claims meanwhile. */
export function AccountButton() {
  const t = useT()
  const open = useOpen()
  const capabilities = useCapabilitiesQuery(useCurrentUserId()).data
  if (!capabilities?.dashboard) return null
  return (
    <Button variant="secondary" onPress={open('Dashboard')}>
      {t('onboarding:previousCover.openAccount')}
    </Button>
  )
}
