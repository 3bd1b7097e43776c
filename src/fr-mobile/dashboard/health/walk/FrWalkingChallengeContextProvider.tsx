import { useMemo, type ReactNode } from 'react'
import { useApiSdk, useCurrentUserId } from '@/api-sdk/core'
import { createTools } from '@/api-sdk/core/tools'
import { WalkingChallengeContext, type WalkingChallengeContextValue } from '@/features/walk/context'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { usePreferences } from '@/shared/common-mobile/store/preferences'
import { useIsDebugMode } from '../../../developer/useIsDebugMode'
import { ShopOrVouchersLater } from './ShopOrVouchersLater'

function open(name: string, params?: object) {
  if (rootNavigation.isReady()) rootNavigation.navigate(name, params)
}

/** France's switches for the walking challenge, and the ways out of it. */
export function FrWalkingChallengeContextProvider({ children }: { children: ReactNode }) {
  const { isEnabled } = useFeatureFlags()
  const isImpersonating = Boolean(usePreferences().superviewId)
  const userId = useCurrentUserId()
  const sdk = useApiSdk()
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
      useIsDebugMode,
      isImpersonating,
      onCloseWalk: () => open('DashboardTabs', { screen: 'HealthTab' }),
      contactCare: () => open('AsyncContactForm'),
      async sendFeedback({ message }) {
        const { rawApi } = createTools(sdk)
        // This provider stands around the whole app, which would otherwise load the form's code before the sign-in.
        const { sendWalkFeedback } = await import('./sendWalkFeedback')
        if (userId) await sendWalkFeedback(rawApi, userId, message)
      },
      renderShop: (vouchers) => <ShopOrVouchersLater vouchers={vouchers} />,
    }),
    [
      isActivationV2Enabled,
      isAuthText2Enabled,
      isCollectiveChallengeEnabled,
      isReminderEnabled,
      isImpersonating,
      userId,
      sdk,
    ],
  )
  return <WalkingChallengeContext value={value}>{children}</WalkingChallengeContext>
}
