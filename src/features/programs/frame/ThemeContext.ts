import { createContext } from 'react'
import type { AnimationEvent } from '@/shared/health-content/exercises/DrawnAnimation'

/** How a page speaks with the animations that are drawn round all pages of its programme. */
export interface ThemeAnimations {
  /** Whether any of them knows the state, and will tell when it is reached. */
  fireThemeState(input: string): boolean
  setThemeInputValue(input: string, value: number): void
  /** Gives what stops it. */
  registerThemeListener(listener: (event: AnimationEvent) => void): () => void
}

export const ThemeContext = createContext<ThemeAnimations>({
  fireThemeState: () => false,
  setThemeInputValue: () => {},
  registerThemeListener: () => () => {},
})
