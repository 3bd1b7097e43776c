import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useItsmeAuthorizationUrlQuery, useLinkItsmeAccountMutation } from '@/api-sdk/be/itsme'
import { Button, HStack, showToast, Text, VStack } from '@/design-system'
import { Logger } from '@/foundation/logger'
import { useSendGuard } from '@/foundation/useSendGuard'
import { links } from '@/platform/links'
import { skipNextAppLockOnAndroid } from '@/shared/common-mobile/app-lock/skipNextAppLock'
import { useT } from '../../../typed'
import { ItsmeLogo } from './ItsmeLogo'
import { useItsmeOAuthLoginState, type ItsmeAnswer } from './itsmeReturn'

/** It can be pressed again while the member is away: nothing tells the app when they close itsme's page. */
export function ItsmeLoginButton({ disabled, onSuccess }: { disabled: boolean; onSuccess(): void }) {
  const t = useT()
  const address = useItsmeAuthorizationUrlQuery()
  const link = useLinkItsmeAccountMutation({ gcTime: 0 })
  const { itsmeLoginCallbackState, reset } = useItsmeOAuthLoginState()
  const { guard, isSending } = useSendGuard()
  // A refusal is no toast, which would still say "nothing is booked" over the booking of a quick second try.
  const [status, setStatus] = useState<'explanation' | 'waiting' | 'refused'>('explanation')
  /** The `state` of each address that was opened here and hasn't been answered. */
  const awaited = useRef(new Set<string | null>())

  function fail(error: unknown) {
    Logger.warn('Could not confirm the identity with itsme', { error })
    showToast({ variant: 'negative', message: t('app:booking.itsme.failed') })
  }

  async function openItsme() {
    const isAtHand = address.isSuccess && !address.isFetching
    const url = isAtHand ? address.data : (await address.refetch({ throwOnError: true })).data
    if (!url) throw new Error('There is no address')
    awaited.current.add(new URL(url).searchParams.get('state'))
    const lockAgain = skipNextAppLockOnAndroid()
    if (!(await links.open(url))) {
      lockAgain()
      throw new Error('Nothing opens the address')
    }
    setStatus('waiting')
    // An address serves once: a second try needs the next.
    await address.refetch()
  }

  const receive = useEffectEvent(({ code, state }: ItsmeAnswer) => {
    reset()
    // A stranger's code would tie their identity to this member.
    if (!awaited.current.delete(state))
      return Logger.warn('Ignoring an itsme answer that this screen did not ask for')
    setStatus(code ? 'explanation' : 'refused')
    if (code && !disabled) link.mutate({ code, state }, { onSuccess, onError: fail })
  })
  useEffect(() => {
    if (itsmeLoginCallbackState) receive(itsmeLoginCallbackState)
  }, [itsmeLoginCallbackState])

  return (
    <VStack gap="$px12">
      <HStack gap="$px12" sx={{ alignItems: 'center' }}>
        <ItsmeLogo />
        <Text
          role="status"
          size="size14"
          color={status === 'refused' ? 'negative700' : 'grey700'}
          sx={{ flex: 1 }}
        >
          {t(`app:booking.itsme.${status}`)}
        </Text>
      </HStack>
      <Button
        size="lg"
        disabled={disabled}
        progress={isSending || link.isPending}
        onPress={() => guard(() => openItsme().catch(fail))}
      >
        {t('app:booking.itsme.button')}
      </Button>
    </VStack>
  )
}
