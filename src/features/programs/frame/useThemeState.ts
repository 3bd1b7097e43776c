import { use, useEffect, useRef } from 'react'
import { useLatest } from '@/foundation/hooks'
import { ThemeContext } from './ThemeContext'

export interface ThemeStateProps {
  /** What the page stands for, such as "survey". Without it, the page is plain white. */
  themeState?: string
  /** How far the member is within it. */
  themeStateProgress?: number
  /** Sends the animation out of the state. `onLeft` then leads on. */
  isLeaving?: boolean
  onEntered?(): void
  onLeft?(): void
  /** The member has come back to a page that has been left. */
  onReturned?(): void
}

/** Longer than any passage from one state to the next. */
const PATIENCE_MS = 3000

/** Takes the programme's animations into the state of the page in front. */
export function useThemeState(isFocused: boolean, props: ThemeStateProps) {
  const { themeState, themeStateProgress, isLeaving = false } = props
  const { fireThemeState, setThemeInputValue, registerThemeListener } = use(ThemeContext)
  const latest = useLatest(props)

  const hasLeft = useRef(false)
  useEffect(() => {
    if (!isLeaving) hasLeft.current = false
    if (!isFocused || !themeState) return
    if (hasLeft.current) return latest.current.onReturned?.()
    const [input, event] = isLeaving
      ? [`leave_${themeState}`, `${themeState}_left`]
      : [`enter_${themeState}`, `${themeState}_entered`]
    let isReported = false
    function report() {
      if (isReported) return
      isReported = true
      const { onEntered, onLeft } = latest.current
      hasLeft.current = isLeaving
      if (isLeaving) onLeft?.()
      else onEntered?.()
    }

    const stopListening = registerThemeListener(({ name }) => name === event && report())
    // Without an animation that answers, or when it fails, nobody has to wait for it.
    const timer = setTimeout(report, fireThemeState(input) ? PATIENCE_MS : 0)
    return () => {
      stopListening()
      clearTimeout(timer)
    }
  }, [isFocused, themeState, isLeaving, latest, fireThemeState, registerThemeListener])

  useEffect(() => {
    if (isFocused && themeState && themeStateProgress !== undefined)
      setThemeInputValue(`${themeState}_progress`, themeStateProgress)
  }, [isFocused, themeState, themeStateProgress, setThemeInputValue])
}
