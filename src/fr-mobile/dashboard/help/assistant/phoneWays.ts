import type { ApiSdk, Id } from '@/api-sdk/core'
import { useCallbackEligibilityQuery, type CallbackEligibility } from '@/api-sdk/fr/phone-support/callback'
import { usePhoneSupportHasHotlineAccessQuery, type HotlineAccess } from '@/api-sdk/fr/phone-support/hotline'

export const canBeCalledBack = (callback: CallbackEligibility | undefined) =>
  callback?.isEligibile !== false && Boolean(callback?.eligibilityReasons?.length)

/** Its access is nothing without the number. */
export const hasHotline = (hotline: HotlineAccess | undefined) =>
  Boolean(hotline?.hasHotlineAccess && hotline.hotlinePhoneNumber)

/** How this member can talk to support. What can't be loaded counts as closed. */
export async function loadPhoneWays(sdk: ApiSdk, userId: Id) {
  const [hotline, callback] = await Promise.all([
    usePhoneSupportHasHotlineAccessQuery.fetch(sdk, userId).catch(() => undefined),
    useCallbackEligibilityQuery.fetch(sdk, 'member', userId).catch(() => undefined),
  ])
  return { hasHotline: hasHotline(hotline), canBeCalled: canBeCalledBack(callback) }
}
