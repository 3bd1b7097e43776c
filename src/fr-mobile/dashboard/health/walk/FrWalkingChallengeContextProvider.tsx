import { useMemo, type ReactNode } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useSendAsyncIntercomMessageMutation } from '@/api-sdk/fr/help/supportMessages'
import { WalkingChallengeContext, type WalkingChallengeContextValue } from '@/features/walk/context'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { usePreferences } from '@/shared/common-mobile/store/preferences'
import { useIsDebugMode } from '../../../developer/useIsDebugMode'
import { getCareContext } from '../../help/support-chat/careContext'

function open(name: string, params?: object) {
  if (rootNavigation.isReady()) rootNavigation.navigate(name, params)
}

/** France's switches for the walking challenge, and the ways out of it. The shop will add `renderShop`. */
export function FrWalkingChallengeContextProvider({ children }: { children: ReactNode }) {
  const { isEnabled } = useFeatureFlags()
  const isDebugMode = useIsDebugMode()
  const isImpersonating = Boolean(usePreferences().superviewId)
  const userId = useCurrentUserId()
  const { mutateAsync: send } = useSendAsyncIntercomMessageMutation()
  // `isEnabled` stays the same function when the flags arrive.
  const isActivationV2Enabled = isEnabled('walk_activation_v2')
  const isAuthText2Enabled = isEnabled('walk_auth_text2')
  const isCollectiveChallengeEnabled = isEnabled('walk_collective_challenge')
  const isReminderEnabled = isEnabled('walk_reminder')

  const value = useMemo<WalkingChallengeContextValue>(
    () => ({
      isActivationV2Enabled,
      isAuthText2Enabled,
      isCollectiveChallengeEnabled,
      isReminderEnabled,
      isDebugMode,
      isImpersonating,
      onCloseWalk: () => open('DashboardTabs', { screen: 'HealthTab' }),
      contactCare: () => open('AsyncContactForm'),
      async sendFeedback({ message }) {
        if (!userId) return
        const careContext = getCareContext({ page: 'walk', userId, userRole: 'member' })
        await send({ userId, message, careContext, emailType: 'PERSO', files: [] })
      },
    }),
    [
      isActivationV2Enabled,
      isAuthText2Enabled,
      isCollectiveChallengeEnabled,
      isReminderEnabled,
      isDebugMode,
      isImpersonating,
      userId,
      send,
    ],
  )
  return <WalkingChallengeContext value={value}>{children}</WalkingChallengeContext>
}
