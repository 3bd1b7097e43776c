import type { Feature, LoadScreen } from '@/shared/common-mobile/app/feature'

interface Routes {
  UnpaidLeave: undefined
  UnpaidLeaveInfo: undefined
  UnpaidLeaveBillingIban: undefined
  UnpaidLeaveSummary: undefined
  UnpaidLeaveSignSepa: undefined
  UnpaidLeaveWaitingHellosign: undefined
}

const step = (load: LoadScreen) => ({ load, in: 'UnpaidLeave' })

/** An employee on unpaid leave stays covered by paying for it. */
export const unpaidLeave: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    UnpaidLeave: () => import('./UnpaidLeaveNavigator'),
    UnpaidLeaveInfo: step(() => import('./InfoScreen')),
    UnpaidLeaveBillingIban: step(() => import('./BillingIbanScreen')),
    UnpaidLeaveSummary: step(() => import('./SummaryScreen')),
    UnpaidLeaveSignSepa: step(() => import('./SignSepaScreen')),
    UnpaidLeaveWaitingHellosign: step(() => import('./WaitingHellosignScreen')),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
