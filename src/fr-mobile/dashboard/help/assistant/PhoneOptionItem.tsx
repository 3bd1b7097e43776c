import type { Id } from '@/api-sdk/core'
import { useCallbackEligibilityQuery } from '@/api-sdk/fr/phone-support/callback'
import { usePhoneSupportHasHotlineAccessQuery } from '@/api-sdk/fr/phone-support/hotline'
import { SelectOptionItem } from '@/design-system'
import { useOpen, useT } from '../../../typed'
import type { CareContext } from '../support-chat/careContext'
import { canBeCalledBack, hasHotline } from './phoneWays'

interface Props {
  /** It names the member as `user_id`. */
  careContext: CareContext
  /** What the call is about. */
  memberMessage?: string
  subtitleOverride?: string
  hideCaret?: boolean
}

/** Leads to a call, for a member who may be called back or has the hotline. Others see nothing. */
export function PhoneOptionItem({ careContext, memberMessage, subtitleOverride, hideCaret }: Props) {
  const t = useT()
  const open = useOpen()
  const userId = careContext.user_id as Id | undefined
  const { data: hotline, isLoading: isHotlineLoading } = usePhoneSupportHasHotlineAccessQuery(userId)
  const { data: callback, isLoading } = useCallbackEligibilityQuery('member', userId, { staleTime: 300_000 })
  const canCall = hasHotline(hotline)
  const canBeCalled = canBeCalledBack(callback)

  const onPress = open(
    'CallCareForm',
    {
      eligibilityReasons: canBeCalled ? callback?.eligibilityReasons : undefined,
      careContext,
      userId: String(userId),
      initialMessage: memberMessage,
      hasUserHotlineAccess: canCall,
      hotlinePhoneNumber: hotline?.hotlinePhoneNumber,
    },
    { button: 'callback_option_item' },
  )
  // Pressed sooner, it would lead to a form that knows only half of what it offers.
  if (isLoading || isHotlineLoading || !(canCall || canBeCalled)) return null

  const TEXTS = `app:contactCareScreen.body.${canCall ? 'phoneSupport' : 'callback'}` as const
  return (
    <SelectOptionItem
      decorProps={{ type: 'icon', visual: 'Phone', variant: 'orange-to-purple', size: 'size32' }}
      title={t(`${TEXTS}.title`)}
      subtitle={subtitleOverride ?? t.rich(`${TEXTS}.subtitle`)}
      hideCaret={hideCaret}
      onPress={onPress}
    />
  )
}
