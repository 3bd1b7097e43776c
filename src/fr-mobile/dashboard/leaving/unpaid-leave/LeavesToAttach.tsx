import { useNavigationState } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import type { Id } from '@/api-sdk/core'
import { showToast } from '@/design-system'
import { useUnconfirmedOf } from '@/foundation/unconfirmed'
import { useOnFocus } from '@/shared/common-mobile/navigation/useOnFocus'
import { useOpen, useT, type FrRouteName } from '../../../typed'
import { LEAVE_TO_ATTACH, REFUSED } from './toAttach'
import { useAttachedLeave } from './useAttachedLeave'

/** There the page that waits for the signature attaches the leave itself. */
const FLOWS: readonly string[] = ['UnpaidLeave', 'EmployeeOnboarding'] satisfies FrRouteName[]

/**
 * Attaches the leaves that were signed for and left before they were attached to the cover, or signed on another phone. The
 * server may have refused one for a moment only, so each start of the app asks once more.
 */
export function LeavesToAttach() {
  const notes = Object.entries(useUnconfirmedOf(LEAVE_TO_ATTACH))
  const isInFlow = useNavigationState(({ routes }) => routes.some(({ name }) => FLOWS.includes(name)))
  if (isInFlow) return null
  return notes.map(([id, note]) => <Leave key={id} employmentId={id} isKnownRefused={note === REFUSED} />)
}

function Leave({ employmentId, isKnownRefused }: { employmentId: Id; isKnownRefused: boolean }) {
  const t = useT()
  const open = useOpen()
  const onFocus = useOnFocus()
  const { isRefused, tryAgain } = useAttachedLeave(employmentId)
  const [hasBeenTold] = useState(isKnownRefused)

  const goOn = useEffectEvent(tryAgain)
  useEffect(() => onFocus(() => goOn()), [onFocus])

  const tell = useEffectEvent(() =>
    showToast({
      variant: 'negative',
      message: t('app:leaveToAttach.refused'),
      action: { label: t('app:leaveToAttach.whatToDo'), onPress: open('UnpaidLeave') },
      duration: 15_000,
    }),
  )
  useEffect(() => {
    if (isRefused && !hasBeenTold) tell()
  }, [isRefused, hasBeenTold])
  return null
}
