import type { Quote, QuoteLine } from '../../../src/api-sdk/fr/insurance/quotes'

type Act = [desc: string, price: number, ssBase: number, kivo: number]
const SS_RATE = 60

function newQuote(id: number, emailSentAt: string, acts: Act[], moreWithOption = 0): Quote {
  const lines = acts.map(([desc, totalAmount, ssBase, coveredAmount], index): QuoteLine => ({
    id: id * 10 + index,
    desc,
    totalAmount,
    totalReimbursement: Math.round((ssBase * SS_RATE) / 100) + coveredAmount,
    coveredAmount,
    otherInsurerReimbursedAmount: 0,
    ssBase,
    ssPaymentRate: ssBase ? SS_RATE : 0,
    isOptamOrSecteur1: 'unknown',
  }))
  const sum = (field: 'totalAmount' | 'totalReimbursement' | 'coveredAmount') =>
    lines.reduce((total, line) => total + line[field], 0)
  const totalReimbursement = sum('totalReimbursement')
  return {
    id,
    emailSentAt,
    lines,
    totalAmount: sum('totalAmount'),
    totalReimbursement,
    totalReimbursementWithOption: totalReimbursement + moreWithOption,
    ssAmount: totalReimbursement - sum('coveredAmount'),
    coveredAmount: sum('coveredAmount'),
    otherInsurerAmount: 0,
    userAmount: sum('totalAmount') - totalReimbursement,
  }
}

export const crownQuotes = (sentAt: string) => [
  newQuote(
    1411,
    sentAt,
    [
      ['Couronne céramo-métallique', 65000, 12000, 46800],
      ['Inlay-core', 17500, 9000, 12100],
      ['Couronne provisoire', 6000, 1000, 4400],
    ],
    6000,
  ),
]

/** What any other quote is read as. Its public shares end in fractions of a cent. */
export const inlayQuotes = (sentAt: string) => [
  newQuote(1414, sentAt, [
    ['Inlay en céramique, dent 26', 35108, 10001, 22000],
    ['Détartrage', 2892, 2892, 1157],
  ]),
]

/** Two ways to mend one tooth, of which Kivo covers neither. */
export const uncoveredQuotes = (sentAt: string) => [
  newQuote(1412, sentAt, [['Facette en céramique', 90000, 0, 0]]),
  newQuote(1413, sentAt, [['Bridge provisoire', 42000, 12000, 0]]),
]
