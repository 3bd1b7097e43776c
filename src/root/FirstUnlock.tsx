import { useEffect, useState, type ReactNode } from 'react'
import { storage } from '@/foundation/storage'
import { appState } from '@/platform/appState'

/**
 * After an iPhone has restarted, a push can start the app before anybody has unlocked the phone. Nothing that is stored
 * can be read then: the member would be taken for signed out, and the papers that they have yet to send for nobody's.
 * So nothing begins until they open the app.
 */
export function FirstUnlock({ children }: { children: ReactNode }) {
  const [isOver, setIsOver] = useState(() => appState.current() !== 'background' || storage.isOpen())
  useEffect(
    () => (isOver ? undefined : appState.onChange((state) => state === 'active' && setIsOver(true))),
    [isOver],
  )
  return isOver ? children : null
}
