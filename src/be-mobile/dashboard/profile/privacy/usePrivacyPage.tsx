import { useUserRelatedProfilesQuery } from '@/api-sdk/be/privacy'
import { usePrivacySettingQuery, useSetPrivacySettingMutation } from '@/api-sdk/common/privacy'
import { useCurrentUserId, type QueryResult } from '@/api-sdk/core'
import type { PrivacyPageProps } from '@/shared/common-mobile/privacy/settings'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'

/** `props` once the relatives and the settings are there. `placeholder` stands in for them, and for `further` data. */
export function usePrivacyPage(...further: QueryResult<unknown>[]) {
  const currentUserId = useCurrentUserId()
  const relatives = useUserRelatedProfilesQuery(currentUserId)
  const settings = usePrivacySettingQuery(currentUserId)
  const { mutateAsync: setPrivacySetting } = useSetPrivacySettingMutation()
  const props: PrivacyPageProps | undefined =
    currentUserId !== null && relatives.data && settings.data
      ? { currentUserId, relatedProfiles: relatives.data, privacySettings: settings.data, setPrivacySetting }
      : undefined

  return { props, placeholder: <PendingPage queries={[relatives, settings, ...further]} /> }
}
