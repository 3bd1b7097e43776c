import { use, useEffect } from 'react'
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
}

/** Longer than any passage from one state to the next. */
const PATIENCE_MS = 3000

/** Takes the programme's animations into the state of the page in front. */
export function useThemeState(isFocused: boolean, props: ThemeStateProps) {
  const { themeState, themeStateProgress, isLeaving = false } = props
  const { fireThemeState, setThemeInputValue, registerThemeListener } = use(ThemeContext)
  const latest = useLatest(props)

  useEffect(() => {
    if (!isFocused || !themeState) return
    const [input, event] = isLeaving
      ? [`leave_${themeState}`, `${themeState}_left`]
      : [`enter_${themeState}`, `${themeState}_entered`]
    let isReported = false
    function report() {
      if (isReported) return
      isReported = true
      const { onEntered, onLeft } = latest.current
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
