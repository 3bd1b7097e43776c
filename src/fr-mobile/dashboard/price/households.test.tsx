import { waitFor } from '@testing-library/react-native'
import { frBank } from '@local-server/fr/billing/bank'
import { frAccounts } from '@local-server/fr/billing/accounts'
import { frNewcomers } from '@local-server/fr/family/newcomers'
import { frUnpaidLeaves } from '@local-server/fr/leaving/unpaidLeaves'
import { period } from '@local-server/fr/member'
import { frMembers } from '@local-server/fr/members'
import { day, dayOfMonth } from '@local-server/http'
import { openFrApp, readPage } from '@test/frPages'
import { withLocalServer } from '@test/server'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { isDefined } from '@/foundation/isDefined'
import { noteAccountChange } from '../../signing/signed'
import bank from '../billing/bank/texts/en.json'
import cards from '../cards/texts/en.json'
import telemedicine from '../health/telemedicine/texts/en.json'
import tab from '../insurance-tab/texts/en.json'
import leave from '../leaving/unpaid-leave/texts/en.json'
import options from '../options/texts/en.json'
import breakdown from './breakdown/texts/en.json'
import price from './texts/en.json'

const server = withLocalServer()
const texts = { ...telemedicine, ...bank, ...cards, ...tab, ...leave, ...options, ...breakdown, ...price }
type Key = keyof typeof texts

const SHARE = 'app:employeeParticipationDescription'
const COVER = 'app:companyCoverageDescription'
const BILLING = 'frShared:costs.memberDisplay.costBreakdown'

/** What a page states by showing one of these texts. A fact that two pages state differently has two values. */
const CLAIMS: Record<string, Record<string, Key[]>> = {
  cover: {
    'to come': [`${COVER}.startsOn`, 'app:kivoCardScreen.startsOn'],
    over: ['app:policyBanner.title.endDate', 'app:kivoCardScreen.inactive'],
  },
  company: {
    shares: [`${COVER}.company`, `${SHARE}.body.paragraph.intro`],
    'pays nothing': [
      `${COVER}.portability`,
      `${SHARE}.unpaidLeaveCompanyParticipationSentence`,
      'app:unpaidLeave.row.open',
    ],
  },
  own: {
    payslip: [
      `${SHARE}.body.paragraph.outro.withoutOption`,
      `${BILLING}.base.billingDetails.deductedFromPayslip`,
    ],
    debited: [
      `${SHARE}.unpaidLeaveCompanyParticipationDetails.withoutOption`,
      `${BILLING}.common.billingDetails.unpaidLeaveCovered.withoutBeneficiaries`,
    ],
    free: [`${COVER}.price.free`, `${COVER}.portability`],
  },
  option: {
    debited: [
      'app:subscribeOptionIntroduction.subtitle.account',
      `${SHARE}.body.paragraph.outro.withOption`,
      'app:heldOption.changeAccount',
    ],
    free: ['app:subscribeOptionIntroduction.subtitle.nobody'],
  },
  end: {
    'can be taken back': ['app:heldOption.ends', 'app:subscribeOptionTable.options.actions.resume'],
    'is that of the cover': ['app:heldOption.endsWithCover'],
  },
  later: { free: [`${COVER}.portabilityFrom`] },
  mandate: { missing: ['app:updateBankingInfoScreen.unsigned', 'app:unpaidLeave.row.open'] },
}

/** The words of a text, whatever stands in its placeholders. */
function patternOf(key: Key) {
  const words = texts[key].replace(/<.*?>/g, '').replace(/[.*+?^$()|[\]\\]/g, '\\$&')
  return new RegExp(words.replace(/\{\{.*?\}\}/g, '.+?'))
}
const patterns = Object.entries(CLAIMS).flatMap(([fact, values]) =>
  Object.entries(values).flatMap(([value, keys]) =>
    keys.map((key) => [fact, value, patternOf(key)] as const),
  ),
)

/** "SUM" stands for a price, or for the bounds of one. */
function findPrice(page: string, pattern: string) {
  const price = new RegExp(pattern.replaceAll('SUM', '€[\\d.]+(?: - €[\\d.]+)?')).exec(page)
  return price ? (price[1] ?? '€0').replace(/[\d.]+/g, (sum) => String(Number(sum))) : undefined
}

/**
 * What somebody who is alone on the policy pays, as the cover's page, the price list, the simulator and the table of
 * options have it.
 */
function pricesOf(id: number, [cover = '', list = '', simulated = '', options = '']: string[]) {
  if (server.world.state(frMembers).household(memberOf(id)).length > 1) return []
  return [
    findPrice(cover, '(SUM) a month|Nothing to pay') ?? findPrice(cover, 'Total(SUM)'),
    findPrice(list, 'YouSUM(?:SUM )?(SUM)SUM') ?? findPrice(list, 'You(SUM)'),
    findPrice(simulated, 'You(SUM)'),
    findPrice(options, 'No option(SUM) / month'),
  ].filter(isDefined)
}

async function open(id: number) {
  server.signIn(id)
  await openFrApp()
}

/** Opens the pages that speak of a cover, and lists what they state. */
async function factsOf(id: number, cover: string) {
  await open(id)
  const pages = [
    await readPage(cover),
    await readPage(cover === AS_EMPLOYEE ? 'EmployeePricesInfoModal' : 'IndividualPricesInfoModal'),
    await readPage('IndividualPricesInfoModal'),
    await readPage('SubscribeOptionIntroduction'),
    await readPage('KivoCard'),
    await readPage('UpdateBankingInfo'),
  ]
  const stated = patterns.filter(([, , pattern]) => pages.some((page) => pattern.test(page)))
  const facts = Object.keys(CLAIMS).map((fact) => [
    fact,
    stated.flatMap(([one, value]) => (one === fact ? value : [])),
  ])
  return [['', pricesOf(id, pages)], ...facts]
    .filter(([, values = '']) => values.length)
    .map(([fact, values]) => `${String(fact)} ${[...new Set(values)].join(' AND ')}`.trim())
    .join(', ')
}

const memberOf = (id: number) => server.world.state(frMembers).byId(id)!
const policyOf = (id: number) => memberOf(id).profile!.currentPolicy!
const change = (id: number, fields: Partial<Policy>) => void Object.assign(policyOf(id), fields)
const turn = (id: number, name: string) => server.control(`/fr/members/${id}/switches/${name}`)

function cover(id: number, startDate: string, endDate: string | null = null) {
  Object.assign(policyOf(id), period(startDate, endDate))
  for (const state of memberOf(id).states) Object.assign(state, period(startDate, endDate))
}

function payInFull() {
  const { contract } = server.world.state(frMembers).coverOf(memberOf(140))!
  const all = { primary: '100', partner: '100', children: '100' }
  Object.assign(contract, { currentParticipation: 100, currentParticipationPerBeneficiary: all })
}

/** The local regime of Alsace-Moselle pays a part of what Kivo would. */
function moveToStrasbourg() {
  change(140, { primaryIsOnAlsaceMoselleRegime: true })
  const { contract } = server.world.state(frMembers).coverOf(memberOf(140))!
  const alsaceMosellePriceRules = {
    ...contract.priceRules!,
    primaryPrice: contract.priceRules!.primaryPrice * 0.75,
  }
  Object.assign(contract, { hasAlsaceMoselle: true, alsaceMosellePriceRules })
}

const leaveOf = (id: number) => server.world.state(frUnpaidLeaves).of(memberOf(id))!

/** Her leave has begun. With the mandate, she pays for all of it. */
function signForLeave(id: number, startDate = day()) {
  const unpaid = leaveOf(id)
  unpaid.startDate = startDate
  unpaid.contract = { id: 1, isSigned: true, policyId: policyOf(id).id }
  server.world.state(frBank).addAccount(id, 'FR7630004000031234567890143', true)
}

const hold = (id: number, fields = {}) =>
  change(id, {
    hasOption: true,
    optionContract: { id: 451, optionNumber: 1, startDate: '2023-01-01', ...fields },
  })

function joinLater(id: number) {
  const { enrollment, states } = memberOf(id)
  enrollment.startDate = day(20)
  Object.assign(states[0]!, period(day(20)))
}

function changeJobs(id: number) {
  cover(id, '2022-01-01', dayOfMonth(2, 0))
  const { states } = memberOf(id)
  const next = { ...states[0]!, ...period(dayOfMonth(2)), id: 999, policyId: undefined }
  states.push({ ...next, companyDisplayName: 'Studio Caravelle' })
}

const retire = (id: number) =>
  void (server.world.state(frMembers).coverOf(memberOf(id))!.plan.segment = 'collective_retiree')

const [AS_EMPLOYEE, AS_INDIVIDUAL] = ['EmployeeCoverage', 'IndividualCoverage']
const [WITH_EMPLOYEE, WITH_INDIVIDUAL] = ['EmployeeBeneficiaryCoverage', 'IndividualBeneficiaryCoverage']
const USUAL = 'company shares, own payslip, option debited'
const FREELANCER_ACCOUNT = 'FR7630006000011234567890189'

test.each<[string, number, string, () => unknown, string]>([
  ['an employee alone', 140, AS_EMPLOYEE, () => {}, `€24.8, ${USUAL}`],
  ['whose partner has left for another insurer', 143, AS_EMPLOYEE, () => turn(144, 'removed'), USUAL],
  ['with a family and an option', 101, AS_EMPLOYEE, () => {}, USUAL],
  ['her partner, who can’t know whether she is on unpaid leave', 102, WITH_EMPLOYEE, () => {}, ''],
  ['a partner who joins later', 102, WITH_EMPLOYEE, () => joinLater(102), 'cover to come'],
  [
    'whose option comes off the payslip',
    101,
    AS_EMPLOYEE,
    () => turn(101, 'option-on-payslip'),
    'company shares, own payslip',
  ],
  [
    'whose price follows the salary',
    140,
    AS_EMPLOYEE,
    () => turn(140, 'salary-prices'),
    `€12.4 - €37.2, ${USUAL}`,
  ],
  [
    'who has a discount in Alsace-Moselle',
    140,
    AS_EMPLOYEE,
    () => {
      moveToStrasbourg()
      return turn(140, 'welcome-discount')
    },
    `€8.6, ${USUAL}`,
  ],
  ['who has a discount', 140, AS_EMPLOYEE, () => turn(140, 'welcome-discount'), `€14.8, ${USUAL}`],
  ['who is debited for the family', 171, AS_EMPLOYEE, () => {}, USUAL],
  ['whose company pays for all', 140, AS_EMPLOYEE, payInFull, '€0, company shares, own free, option debited'],
  [
    'whose option begins next month',
    151,
    AS_EMPLOYEE,
    () => hold(151, { startDate: dayOfMonth(1) }),
    `€24.8, ${USUAL}`,
  ],
  [
    'whose option ends this month',
    151,
    AS_EMPLOYEE,
    () => hold(151, { endDate: dayOfMonth(1, 0) }),
    `€24.8, ${USUAL}, end can be taken back`,
  ],
  [
    'whose option ends this month, and the cover too',
    151,
    AS_EMPLOYEE,
    () => {
      hold(151, { endDate: dayOfMonth(1, 0) })
      cover(151, '2022-01-01', dayOfMonth(1, 0))
    },
    `€24.8, ${USUAL}, end is that of the cover`,
  ],
  [
    'on unpaid leave, with nothing signed',
    157,
    AS_EMPLOYEE,
    () => {},
    '€62, company pays nothing, option debited, mandate missing',
  ],
  [
    'on unpaid leave, with a mandate',
    157,
    AS_EMPLOYEE,
    () => signForLeave(157),
    '€62, company pays nothing, own debited, option debited',
  ],
  [
    'before an unpaid leave that is signed for',
    157,
    AS_EMPLOYEE,
    () => signForLeave(157, day(30)),
    `€24.8, ${USUAL}`,
  ],
  [
    'hired for a job that begins with an unpaid leave',
    157,
    AS_EMPLOYEE,
    () => {
      cover(157, day(20))
      signForLeave(157, day(20))
    },
    '€62, cover to come, company pays nothing, own debited, option debited',
  ],
  [
    'before portability',
    101,
    AS_EMPLOYEE,
    () => change(101, { aniStartOn: dayOfMonth(1) }),
    `${USUAL}, later free`,
  ],
  [
    'her partner, who needn’t know that the job ends',
    102,
    WITH_EMPLOYEE,
    () => change(101, { aniStartOn: dayOfMonth(1) }),
    '',
  ],
  [
    'in portability, with an option',
    158,
    AS_EMPLOYEE,
    () => hold(158),
    '€0, company pays nothing, own free, option free',
  ],
  [
    'in portability, after an unpaid leave',
    157,
    AS_EMPLOYEE,
    () => turn(157, 'portability-begins'),
    '€0, company pays nothing, own free',
  ],
  ['after portability', 158, AS_EMPLOYEE, () => cover(158, '2022-01-01', day(-10)), 'cover over'],
  ['hired, before the first day', 142, AS_EMPLOYEE, () => {}, `€24.8, cover to come, ${USUAL}`],
  ['hired, while the former cover runs', 140, AS_EMPLOYEE, () => changeJobs(140), `€24.8, ${USUAL}`],
  ['a freelancer', 160, AS_INDIVIDUAL, () => {}, '€79'],
  [
    'a freelancer without a mandate',
    160,
    AS_INDIVIDUAL,
    () => noteAccountChange(FREELANCER_ACCOUNT),
    '€79, mandate missing',
  ],
  ['a freelancer, before the first day', 160, AS_INDIVIDUAL, () => cover(160, day(20)), '€79, cover to come'],
  ['the partner of a freelancer', 161, WITH_INDIVIDUAL, () => {}, ''],
  ['retired', 160, AS_INDIVIDUAL, () => retire(160), '€79'],
])('%s: the pages agree', async (_, id, page, arrange, facts) => {
  await arrange()
  expect(await factsOf(id, page)).toBe(facts)
})

test.each([
  ['as long as the cover runs', () => {}, true],
  ['once the cover is over', () => cover(140, '2022-01-01', day(-10)), false],
])('%s, is a doctor by video included?', async (_, arrange, isIncluded) => {
  arrange()
  await open(140)
  expect(patternOf('app:telemedicine.included').test(await readPage('Telemedicine'))).toBe(isIncluded)
})

test('a leave that was signed for before the app was closed is attached where the member reads of it', async () => {
  signForLeave(157)
  const { contract } = leaveOf(157)
  contract!.policyId = null
  await open(157)
  await readPage(AS_EMPLOYEE)
  await waitFor(() => expect(contract!.policyId).toBe(policyOf(157).id))
})

test.each<[string, number, string, () => unknown, RegExp[]]>([
  ['an employee', 140, AS_EMPLOYEE, () => {}, [/€24.80 a month/, /for €54 more a month\./]],
  [
    'an employee, in the relatives’ free months',
    170,
    AS_EMPLOYEE,
    () => server.control('/fr/members/170/free-months', { startDate: day(-5), endDate: day(5) }),
    [/€29.60 a month.(?!.*until)/, /for €54 more a month\./],
  ],
  [
    'an employee, free until later',
    170,
    AS_EMPLOYEE,
    () => server.control('/fr/members/170/free-months', { startDate: day(-5), endDate: day(60) }),
    [/€29.60 a month/, /for €0 more a month\. Includes a discount until/],
  ],
  ['a freelancer', 160, AS_INDIVIDUAL, () => {}, [/Total€79/, /for €79 more a month\./]],
  [
    'a freelancer with a discount',
    160,
    AS_INDIVIDUAL,
    () => turn(160, 'welcome-discount'),
    [/Total€69Includes a discount until/],
  ],
])('%s pays for a partner from the partner’s first day on', async (_, id, page, arrange, sentences) => {
  await arrange()
  const partner = { firstName: 'Paul', lastName: 'Roux', birthDate: '1990-05-05' }
  server.world
    .state(frNewcomers)
    .add(memberOf(id), { ...partner, type: 'partner', lang: 'fr', referentSsns: [], startDate: day(20) })
  await open(id)
  const words = await readPage(page)
  for (const sentence of sentences) expect(words).toMatch(sentence)
})

test('in portability, the cover’s page tells that reimbursements wait for a proof', async () => {
  await open(158)
  expect(await readPage(AS_EMPLOYEE)).toContain('Your reimbursements are on hold')
})

const asked = (owner: number, contractId: number, contractType: string, paymentId: number) =>
  [owner, { contractId, contractType }, { paymentId }] as const

test.each<[string, ReturnType<typeof asked>, () => unknown, boolean]>([
  ['a debit that was refused', asked(101, 451, 'policy_option', 45103), () => {}, true],
  [
    'that member, who has paid €15 too much since',
    asked(101, 451, 'policy_option', 45103),
    () =>
      server.fault({
        path: '/policy_option_contracts/*/balance',
        body: { balance_without_controlled_debt: -1500 },
      }),
    false,
  ],
  [
    'that member, while a second debit is on its way',
    asked(101, 451, 'policy_option', 45103),
    () => {
      const { payments } = server.world.state(frAccounts).find(({ contractId }) => contractId === 451)!
      payments.push({ ...payments[0]!, id: 45104, status: 'pending', paymentDate: day() })
    },
    false,
  ],
  [
    'that member, who has paid it, and whose next invoice is yet to be debited',
    asked(101, 451, 'policy_option', 45103),
    () => {
      const { invoices } = server.world.state(frAccounts).find(({ contractId }) => contractId === 451)!
      for (const invoice of invoices) invoice.paid = invoice.amount
      invoices.push({ ...invoices[0]!, id: 45109, paid: 0, eventDate: day(), issuedDate: day() })
    },
    false,
  ],
  [
    'a former contract, beside one that is paid',
    asked(160, 560, 'health', 56001),
    () =>
      server.control('/fr/bills', {
        owner: 160,
        contractId: 560,
        contractType: 'health',
        premium: 7900,
        daysAgo: 40,
        isRejected: true,
      }),
    true,
  ],
])('what is owed after %s: both pages agree', async (_, [owner, contract, payment], arrange, isOwed) => {
  await arrange()
  await open(owner)
  await readPage('Payments')
  const pages = [await readPage('BillingRecovery', contract), await readPage('PaymentDetails', payment)]
  expect(pages.map((page) => /Pay €.+? by card/.test(page))).toEqual([isOwed, isOwed])
})
