import type { ReactNode } from 'react'
import { useCurrentUserId, type Id } from '@/api-sdk/core'
import { usePrivacySettingQuery, useSetPrivacySettingMutation } from '@/api-sdk/common/privacy'
import type { PrivacyPageProps } from '@/shared/common-mobile/privacy/settings'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useRelatives } from './useRelatives'

/** A page waits for the settings: a switch drawn before them would show a choice that nobody has made. */
export function WithPrivacySettings(props: {
  onlyAdults?: boolean
  children(page: PrivacyPageProps, insuranceProfileId: Id): ReactNode
}) {
  const currentUserId = useCurrentUserId()
  const { insuranceProfileId = '', relatedProfiles, queries } = useRelatives(props.onlyAdults)
  const settings = usePrivacySettingQuery(currentUserId)
  const { mutateAsync: setPrivacySetting } = useSetPrivacySettingMutation()
  if (currentUserId === null || !relatedProfiles || !settings.data)
    return <PendingPage queries={[...queries, settings]} />
  return props.children(
    { currentUserId, relatedProfiles, privacySettings: settings.data, setPrivacySetting },
    insuranceProfileId,
  )
}
