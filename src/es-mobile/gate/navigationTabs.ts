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

/** In the order of the bar. A member with both products counts as one of "kivo_dravo". */
export function getNavigationTabs({ hasDravo, hasTirvela, hasReimbursement, hasPayment }: TabInputs): Tab[] {
  if (hasDravo)
    return hasPayment ? [payments, wellbeing, benefits, cards] : [reimbursements, wellbeing, coverage]
  if (hasPayment) return [...(hasTirvela ? [health] : []), payments, benefits, cards]
  const money = hasReimbursement ? [reimbursements] : []
  return hasTirvela ? [health, ...money, coverage, cards] : [...money, cards]
}
