import { useEffect, useEffectEvent, useRef } from 'react'
import type { Id } from '@/api-sdk/core'
import { useDownloadWalletPassMutation } from '@/api-sdk/fr/insurance/digitalCard'
import { useIsBehindLock } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'
import { useSendGuard } from '@/foundation/useSendGuard'
import { files } from '@/platform/files'
import { wallet } from '@/platform/wallet'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { useT } from '../../../typed'

/** Fetches the card as a pass and offers it to the wallet: on a press, or once by itself with `startNow`. */
export function useWalletPass(userId: Id, { startNow }: { startNow: boolean }) {
  const t = useT()
  const { mutateAsync: download } = useDownloadWalletPassMutation()
  const { guard, isSending } = useSendGuard()

  const downloadPass = () =>
    guard(async () => {
      try {
        if (!wallet || !(await wallet.canAddPasses())) return
        const uri = await download({ userId })
        await wallet.addPass(uri).finally(() => files.remove(uri))
      } catch (error) {
        Logger.warn('Could not add the card to the wallet', { error })
        tellFailure(error, t('app:kivoCardAddToWalletButton.failed'))
      }
    })

  const isDue = !useIsBehindLock() && startNow
  const hasStarted = useRef(false)
  const start = useEffectEvent(downloadPass)
  useEffect(() => {
    if (!isDue || hasStarted.current) return
    hasStarted.current = true
    void start()
  }, [isDue])

  return { downloadPass, isLoading: isSending }
}
