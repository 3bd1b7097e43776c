import { useEffect, useEffectEvent } from 'react'
import type { Id } from '@/api-sdk/core'
import { Emoji, Loader, Text, VStack } from '@/design-system'
import { unconfirmed } from '@/foundation/unconfirmed'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useTrackSigningTime } from '../../../signing/useTrackSigningTime'
import { useT } from '../../../typed'
import { useContactUs } from '../../help/support-chat/useContactUs'
import { LEAVE_TO_ATTACH } from './toAttach'
import { useAttachedLeave } from './useAttachedLeave'

interface Props {
  employmentId: Id
  /** The leave is attached to a policy. */
  onSuccess(): void
}

/** The page between the signature and the cover. */
export function WaitingHellosign({ employmentId, onSuccess }: Props) {
  const t = useT()
  const contactUs = useContactUs()
  // `LeavesToAttach` goes on with it for whoever leaves before it is done.
  useEffect(() => unconfirmed.note(LEAVE_TO_ATTACH, employmentId), [employmentId])
  const { isAttached, isRefused, hasGivenUp } = useAttachedLeave(employmentId)
  useTrackSigningTime('unpaid_leave', 'waiting_signature_confirmation')

  const finish = useEffectEvent(onSuccess)
  useEffect(() => {
    if (isAttached) finish()
  }, [isAttached])

  const contactLink = <InlineLink onPress={() => contactUs({ page: 'unpaid_leave_waiting_hellosign' })} />
  return (
    <ScreenContainer>
      {hasGivenUp ? (
        <VStack gap="$px24" sx={{ alignItems: 'center', paddingTop: '$px40' }}>
          <Emoji visual="😵" />
          <Text role="alert" textAlign="center" color="warning700HighContrast">
            {t.rich(`app:unpaidLeaveWaitingHellosign.message.${isRefused ? 'refused' : 'error'}`, {
              contactLink,
            })}
          </Text>
        </VStack>
      ) : (
        <VStack gap="$px64" sx={{ alignItems: 'center', paddingTop: '$px40' }}>
          <Text role="heading" aria-level={1} textAlign="center">
            {t('app:unpaidLeaveWaitingHellosign.message.default')}
          </Text>
          <Loader color="brand" />
        </VStack>
      )}
    </ScreenContainer>
  )
}
