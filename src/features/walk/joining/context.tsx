import { createContext, use } from 'react'
import type { Choice, Step } from './steps'

interface Joining {
  /** Of the colleague whose invitation brought the member here. */
  referralCode?: string
  /** Each page calls it once it is done. */
  goOn(from: Step, choice?: Choice): void
}

export const JoiningContext = createContext<Joining | null>(null)

export function useJoining() {
  const joining = use(JoiningContext)
  if (!joining) throw new Error('useJoining() belongs to the pages of joining')
  return joining
}
