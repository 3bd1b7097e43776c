import { neededContext } from '@/foundation/neededContext'
import type { BriskDates } from '../brisk/briskWalks'
import type { Choice, Step } from './steps'

interface Joining {
  /** Of the colleague whose invitation brought the member here. */
  referralCode?: string
  /** Once the member's first challenge has begun, it goes on while they look at other pages. */
  firstChallenge?: BriskDates
  setFirstChallenge(dates: BriskDates | undefined): void
  /** Each page calls it once it is done. It does nothing when the member has left that page meanwhile. */
  goOn(from: Step, choice?: Choice): void
  /** The next page takes the place of one that has nothing to show. */
  leaveOut(step: Step): void
  /** Opens the sheet that asks to read the phone's steps. A refusal is an answer, and closing the sheet is none. */
  askForSteps(onAnswered: () => void): void
}

export const [JoiningContext, useJoining] = neededContext<Joining>(
  'useJoining() belongs to the pages of joining',
)
