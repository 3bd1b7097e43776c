import { createContext } from 'react'

/** Whether this onboarding makes the policy right now. It also knows the next step then: no page below leads anywhere. */
export const FinishingContext = createContext({ current: false })
