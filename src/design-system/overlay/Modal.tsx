import { useState } from 'react'
// oxlint-disable-next-line no-restricted-imports
import { Modal as NativeModal, type ModalProps } from 'react-native'
import { useIsBehindLock } from '@/foundation/hooks'
import { IsInFrontContext, PageNoticeContext } from '../screen/surroundings'

/** It lies above every page, also one that opens later. */
const isAlways = () => true

/** A modal lies above all that opened before it, so a new one waits for the lock. An open one stays below. */
export function Modal({ visible = true, ...props }: ModalProps) {
  const isBehindLock = useIsBehindLock()
  const [wasShown, setWasShown] = useState(false)
  const isShown = visible && (wasShown || !isBehindLock)
  if (isShown !== wasShown) setWasShown(isShown)
  // The page below has a bar of its own, which tells it already.
  return (
    <PageNoticeContext value={null}>
      <IsInFrontContext value={isAlways}>
        <NativeModal {...props} visible={isShown} />
      </IsInFrontContext>
    </PageNoticeContext>
  )
}
