import { createContext, use } from 'react'
import { useLeaveOnceOver } from '../../gate/useLeaveOnceOver'

/** Whether this onboarding makes the policy right now. It also knows the next step then: no page below leads anywhere. */
export const FinishingContext = createContext({ current: false })

/** For a step that the member may have open while the onboarding ends elsewhere. */
export const useLeaveOnceOnboarded = () => useLeaveOnceOver('EmployeeOnboarding', use(FinishingContext))
