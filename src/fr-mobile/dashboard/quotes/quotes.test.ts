import { crownQuotes, uncoveredQuotes, inlayQuotes } from '@local-server/fr/documents/sampleQuotes'
import { formatDate } from '@/foundation/dates'
import { aDocument } from '@test/frClaims'
import { newPaper } from '../papers/pages/paper'
import { HEALTH_DOCUMENT_UPLOAD_URL } from '../papers/sent/uploadLinks'
import { getOlderRejection, getQuoteState } from './older/rules'
import { getRejection, getValidity, isQuoteInProgress, isQuoteRejected } from './page/rules'
import { compareWithOption, getQuoteTotal, splitLine, splitQuote, toShares, type Split } from './page/sums'
import { release } from './send/pages'

const SENT_AT = '2026-12-31T12:00:00'
const MARKER = `Transférer une nouvelle version du document: ${HEALTH_DOCUMENT_UPLOAD_URL}`

test.each([
  ['quote_validated', 'estimated', 'validated'],
  ['quote_not_refunded', 'estimated', 'validated'],
  ['rejected_duplicate', 'rejected', 'rejected'],
  ['rejected_beneficiary_not_covered', 'rejected', 'rejected'],
  ['never_heard_of', 'inProgress', 'unseen'],
])('%s is %s on the page and %s on the older screen', (status, onPage, onOlderScreen) => {
  expect(isQuoteRejected({ status })).toBe(onPage === 'rejected')
  expect(isQuoteInProgress({ status })).toBe(onPage === 'inProgress')
  expect(getQuoteState({ status })).toBe(onOlderScreen)
})

test('an estimate holds for two calendar months, from the day it was computed or else sent, while the cover lasts', () => {
  const validity = (
    estimatedAt: string | null,
    emailSentAt: string | null,
    cover: { firstDay?: string; lastDay?: string } = {},
    ...otherCovers: { startDate: string; endDate: string | null }[]
  ) => {
    const group = {
      quotesCoverageComputationResultGroupId: 1,
      createdAt: '',
      estimatedAt,
      quotes: [{ emailSentAt }],
    }
    return formatDate(
      getValidity({ quotesCoverageComputationResultGroups: [group] }, cover, otherCovers)?.validUntil,
      'yyyy-mm-dd',
    )
  }
  expect(validity('2026-07-01T12:00:00', SENT_AT)).toBe('2026-09-01')
  expect(validity(null, SENT_AT)).toBe('2027-02-28')
  expect(validity(null, null)).toBe('')
  expect(validity(null, SENT_AT, { lastDay: '2027-01-31' })).toBe('2027-01-31')
  expect(validity(null, SENT_AT, { lastDay: '2027-03-31' })).toBe('2027-02-28')

  // A new job has brought another policy since. Between two covers, the estimate was made for the one to come.
  const newJob = { firstDay: '2027-01-15' }
  const former = (endDate: string | null) => ({ startDate: '2024-03-01', endDate })
  expect(validity(null, SENT_AT, newJob, former(null))).toBe('2027-01-14')
  expect(validity(null, SENT_AT, newJob, former('2027-01-05'))).toBe('2027-01-05')
  expect(validity(null, SENT_AT, newJob, former('2026-11-30'))).toBe('2027-02-28')
  expect(validity(null, SENT_AT, newJob)).toBe('2027-02-28')
  // Or the job has ended, and no other policy followed.
  expect(validity(null, SENT_AT, {}, former('2027-01-05'))).toBe('2027-01-05')
})

test.each([
  ['2026-01-01', '2026-12-31', '2026-12-31'],
  ['2026-01-01', null, '2027-02-28'],
  ['2027-01-01', '2027-01-31', '2027-02-28'],
])('an estimate made with an option from %s to %s holds until %s', (startDate, endDate, validUntil) => {
  const groups = [
    { quotesCoverageComputationResultGroupId: 1, createdAt: '', estimatedAt: SENT_AT, quotes: [] },
  ]
  const option = { startDate, endDate }
  const validity = getValidity({ quotesCoverageComputationResultGroups: groups }, {}, [], option)
  expect(formatDate(validity?.validUntil, 'yyyy-mm-dd')).toBe(validUntil)
})

describe('sums', () => {
  const written = (split: Split) => Object.values(split).reduce((sum, cents) => sum + Math.round(cents), 0)
  const quotes = [crownQuotes, uncoveredQuotes, inlayQuotes].flatMap((read) => read(SENT_AT))

  test.each(quotes)('quote $id adds up to the cent, as a whole and act by act', (quote) => {
    expect(written(splitQuote(quote))).toBe(quote.totalAmount)
    expect(getQuoteTotal({ ...quote, totalAmount: null })).toBe(quote.totalAmount)
    for (const line of quote.lines) expect(written(splitLine(line))).toBe(line.totalAmount)
    for (const { reimbursed, leftover } of Object.values(compareWithOption(quote)))
      expect(reimbursed + leftover).toBe(quote.totalAmount)
  })

  test('the shares of an act come from its base and rate, and none is infinite without a price', () => {
    const amounts = { totalAmount: 10000, totalReimbursement: 7000, ssBase: 2500, coveredAmount: 4750 }
    const split = splitLine({
      ...quotes[0]!.lines[0]!,
      ...amounts,
      ssPaymentRate: 70,
      otherInsurerReimbursedAmount: 500,
    })
    expect(toShares(split, 10000)).toEqual({
      ssPercent: 17.5,
      otherInsurerPercent: 5,
      kivoPercent: 47.5,
      leftoverPercent: 30,
    })
    expect(toShares(split, 0)).toEqual({ leftoverPercent: 100, isLeftoverNeutral: true })
  })
})

test.each([
  [null, null, { text: '', canResend: true }, 'rejected_unreadable'],
  [`Illisible :\n- sous-total\n${MARKER}`, null, { text: 'Illisible :\n    - sous-total', canResend: true }],
  ['Soin non couvert', '', { text: 'Soin non couvert', subreasons: [], canResend: false }],
  [null, 'missing_date,other', { text: '', subreasons: ['missing_date', 'other'], canResend: true }],
] as const)('the page reads the rejection %j with the codes %j', (...row) => {
  const [rejectionReason, rejectionSubreasons, expected, status = 'rejected_generic'] = row
  expect(getRejection({ status, rejectionReason, rejectionSubreasons })).toMatchObject(expected)
})

test('on the older screen, every line that links to the uploader gives way to its button', () => {
  const rejectionReason = `Illisible\r\n\r\nVoir ${HEALTH_DOCUMENT_UPLOAD_URL}\nSans date`
  const quote = aDocument({ status: 'rejected_generic', rejectionReason })
  expect(getOlderRejection(quote)).toMatchObject({ text: 'Illisible\nSans date', canResend: true })
})

test.each([
  [['a.jpg'], [['a.jpg']]],
  [['a.jpg', 'b.PNG'], [['a.jpg', 'b.PNG']]],
  [
    ['a.jpg', 'b.pdf', 'c.jpg', 'd.pdf'],
    [['a.jpg', 'c.jpg'], ['b.pdf'], ['d.pdf']],
  ],
])('%j are sent as %j', (picked, sent) => {
  const released = release(picked.map((fileUri) => newPaper([{ fileUri }])))
  expect(released.map(({ pages }) => pages.map(({ fileUri }) => fileUri))).toEqual(sent)
})
