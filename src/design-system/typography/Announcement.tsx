import { useEffect, useRef, type ReactNode } from 'react'
import { AccessibilityInfo } from 'react-native'
import { lockGate } from '@/platform/lockGate'
import { useIsRouteFocused } from '../screen/surroundings'
import { plainText } from './plainText'

/** Says its words as they appear. A browser does so for whatever has the role "alert"; a phone only names the role. */
export function Announcement({ children }: { children: ReactNode }) {
  const words = plainText(children)
  const said = useRef('')
  // What comes while another page is in front, or behind the lock, is said once the member is back.
  const isInFront = useIsRouteFocused()
  useEffect(() => {
    if (!isInFront || words === said.current) return
    let isCurrent = true
    lockGate.whenOpen(() => {
      if (!isCurrent) return
      said.current = words
      if (words) AccessibilityInfo.announceForAccessibility(words)
    })
    return () => {
      isCurrent = false
    }
  }, [words, isInFront])
  return null
}
