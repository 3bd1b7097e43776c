import type { IconName } from '@/design-system'
import type { EsRouteName, EsTextKey } from '../typed'

export interface Tab {
  name: EsRouteName
  displayName: EsTextKey
  icon: IconName
}

export interface TabInputs {
  hasDravo: boolean
  hasTirvela: boolean
  /** Asked only of whoever lacks that product, which books them. */
  hasAppointments: boolean
  hasReimbursement: boolean
  hasPayment: boolean
}

const health: Tab = { name: 'Health', displayName: 'app:tabIconLabelHealth', icon: 'HeartCheck' }
const payments: Tab = { name: 'Payments', displayName: 'app:tabIconLabelPayments', icon: 'Piggy' }
const reimbursements: Tab = { ...payments, displayName: 'app:tabIconLabelReimbursement' }
const wellbeing: Tab = { name: 'Wellbeing', displayName: 'app:tabIconLabelWellbeing', icon: 'Lotus' }
const benefits: Tab = { name: 'Benefits', displayName: 'app:tabIconLabelBenefits', icon: 'BookHeart' }
const coverage: Tab = { name: 'Coverage', displayName: 'app:tabIconLabelCoverage', icon: 'BookHeart' }
const cards: Tab = { name: 'Cards', displayName: 'app:cards.title', icon: 'Card' }

/** In the order of the bar. Whoever has both health products finds each of them under "Benefits". */
export function getNavigationTabs(member: TabInputs): Tab[] {
  const { hasDravo, hasTirvela, hasAppointments, hasReimbursement, hasPayment } = member
  const claims = (hasDravo || hasReimbursement) && reimbursements
  const cover = (hasDravo || hasTirvela) && coverage
  return [
    (hasTirvela || hasAppointments) && health,
    hasPayment ? payments : claims,
    hasDravo && wellbeing,
    hasPayment || (hasDravo && hasTirvela) ? benefits : cover,
    (hasTirvela || hasPayment || !hasDravo) && cards,
  ].filter((tab) => tab !== false)
}
