import { getNavigationTabs } from './navigationTabs'
import english from './texts/en.json'

const labels: Record<string, string> = english

test.each([
  ['dravo', 'Payments:Claims Wellbeing:Wellbeing Coverage:Cover'],
  [
    'dravo tirvela reimbursement',
    'Health:Health Payments:Claims Wellbeing:Wellbeing Benefits:Benefits Cards:Cards',
  ],
  ['dravo payment', 'Payments:Payments Wellbeing:Wellbeing Benefits:Benefits Cards:Cards'],
  ['tirvela', 'Health:Health Coverage:Cover Cards:Cards'],
  ['tirvela reimbursement', 'Health:Health Payments:Claims Coverage:Cover Cards:Cards'],
  ['tirvela payment reimbursement', 'Health:Health Payments:Payments Benefits:Benefits Cards:Cards'],
  ['payment', 'Payments:Payments Benefits:Benefits Cards:Cards'],
  ['reimbursement', 'Payments:Claims Cards:Cards'],
  ['appointments', 'Health:Health Cards:Cards'],
  ['nothing', 'Cards:Cards'],
])('with %s the tabs are %s', (has, expected) => {
  const tabs = getNavigationTabs({
    hasDravo: has.includes('dravo'),
    hasTirvela: has.includes('tirvela'),
    hasAppointments: has.includes('appointments'),
    hasReimbursement: has.includes('reimbursement'),
    hasPayment: has.includes('payment'),
  })
  expect(tabs.map(({ name, displayName }) => `${name}:${labels[displayName]}`).join(' ')).toBe(expected)
})
