import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import { MotionView } from '@/design-system'
import { addLogSink } from '@/foundation/logger'
import { startTexts } from '@/foundation/texts/i18n'
import { aCareAct, aCareEvent, aDocumentGroup } from '@test/frClaims'
import { CareEventInProgressItem } from './CareEventInProgressItem'
import { CareEventListItem, type CareEventListItemProps } from './CareEventListItem'
import { CareVisitListItem } from './CareVisitListItem'
import { DocumentGroupInProgressItem } from './DocumentGroupInProgressItem'
import { claims } from './feature'
import { areRowPropsEqual } from './rowProps'

jest.mock('../papers/sent/unneededDocuments', () => ({
  ...jest.requireActual<object>('../papers/sent/unneededDocuments'),
  useIsUnneededDocumentByDocumentGroup: () => false,
}))

type Changes = Partial<CareEventPublic>

const flags = { journalV2: false, tpPartial: true, pharmacyFlow: true }
const family = [
  { insuranceProfileId: 200, firstName: 'Julien' },
  { insuranceProfileId: 201, firstName: 'Camille' },
]
const sent: Changes = {
  publicStatus: 'missing_info_notification_sent',
  careActs: [aCareAct({ missingInfoArray: ['prescription'] })],
}
const held: Changes = { ...sent, publicStatus: 'missing_info_notification_held' }

beforeAll(() => startTexts('fr-FR', [claims.texts!]))

function drawRow(changes: Changes, props?: Partial<CareEventListItemProps>) {
  render(
    <CareEventListItem careEvent={aCareEvent({ label: 'Dentiste', ...changes })} flags={flags} {...props} />,
  )
  return screen.root
}

test.each<[Changes, string]>([
  [{}, '28,00 €'],
  [{ ...sent, isArchived: true }, 'Archivé'],
  [sent, 'À compléter'],
  [{ ...sent, careActs: [aCareAct({ missingInfoArray: ['tp_partiel_auto_refund'] })] }, 'À vérifier'],
  [{ ...sent, careActs: [aCareAct({ hasIndicationOfNonPayment: true })] }, 'À l’étude'],
  [held, 'En attente'],
  [{ ...held, careActs: [aCareAct({ codeActe: 'PHN', missingInfoArray: ['prescription'] })] }, 'À compléter'],
  [{ publicStatus: 'fraud_confirmed' }, 'Refusé'],
  [{ publicStatus: 'payment_in_process_at_the_bank' }, '28,00 €'],
  [{ publicStatus: 'reimbursement_blocked_for_user' }, 'En attente'],
])('the row of %j ends in %s', (changes, end) => {
  expect(drawRow(changes, { beneficiaries: family })).toHaveTextContent(`Dentiste7 mars · Camille${end}`)
})

test.each<[Changes, string]>([
  [{}, '2,00 € à votre charge • 07 mars28,00 €'],
  [sent, 'Remboursement bloqué • 07 mars28,00 €'],
  [held, 'En cours de traitement • 07 mars28,00 €'],
  [
    { publicStatus: 'payment_needs_review', totalAmountPaidByKivo: 0 },
    'Remboursement à venir • 9 €En attente',
  ],
  [{ publicStatus: 'fraud_confirmed' }, '07 marsRefusé'],
  [
    { publicStatus: 'under_review_for_fraud_investigation', totalSpentAmount: 2800 },
    '28 € • 100 % remboursé • 07 marsÀ l’étude',
  ],
])('the condensed row of %j says %s', (changes, words) => {
  const props = {
    useCondensedSubtitle: true,
    beneficiaries: family.slice(1),
  }
  expect(drawRow(changes, props)).toHaveTextContent(`Dentiste${words}`)
})

test('the journal row has the day in its title and the name on a line of its own', () => {
  const row = drawRow(held, {
    useCondensedSubtitle: true,
    flags: { ...flags, journalV2: true },
    beneficiaries: family,
  })
  expect(row).toHaveTextContent('Dentiste • 07 marsEn cours de traitementCamille28,00 €')
})

test('an unknown care keeps its name, and is reported without it', () => {
  const sink = jest.fn()
  const stop = addLogSink(sink)
  expect(drawRow({ label: 'Cure thermale' })).toHaveTextContent(/^Cure thermale/)
  expect(sink.mock.calls).toEqual([['error', 'A care has no careEventDisplay text', undefined]])
  stop()
})

test('a row is redrawn for a new name or prop, not for a new list of the same people', () => {
  const before: Partial<CareEventListItemProps> = { flags, beneficiaries: family }
  expect(areRowPropsEqual(before, { flags, beneficiaries: family.map((one) => ({ ...one })) })).toBe(true)
  expect(
    areRowPropsEqual(before, { flags, beneficiaries: family.map((one) => ({ ...one, firstName: 'Zoé' })) }),
  ).toBe(false)
  expect(areRowPropsEqual(before, { ...before, showTotal: false })).toBe(false)
})

test('a visit counts what needs attention, else adds up all its claims', () => {
  const onPress = jest.fn()
  const archived = aCareEvent({ ...sent, isArchived: true })
  render(<CareVisitListItem careEvents={[aCareEvent(), archived]} flags={flags} onCareVisitPress={onPress} />)
  fireEvent.press(screen.getByText('4,00 € à votre charge'))
  expect(onPress).toHaveBeenCalledWith(expect.objectContaining({ label: 'Médecin généraliste', emoji: '🩺' }))

  render(
    <CareVisitListItem careEvents={[aCareEvent(sent), archived]} flags={flags} onCareVisitPress={onPress} />,
  )
  expect(screen.getByText('1 soin demande votre attention')).toBeOnTheScreen()
})

test('a request that was sent last evening isn’t of today the next morning', () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 7, 20) })
  const group = aDocumentGroup({ createdAt: new Date(2026, 2, 7, 19).toISOString() })
  render(<DocumentGroupInProgressItem group={group} onOpenGroup={jest.fn()} onDocumentPress={jest.fn()} />)
  expect(screen.getByText(/^Aujourd/)).toBeVisible()
  act(() => jest.advanceTimersByTime(12 * 3_600_000))
  expect(screen.queryByText(/^Aujourd/)).toBeNull()
  jest.useRealTimers()
})

describe('archiving', () => {
  const onArchive = jest.fn<void, [CareEventPublic, () => void]>()
  const draw = (changes: Changes, pharmacyFlow = true) =>
    render(
      <CareEventInProgressItem
        careEvent={aCareEvent(changes)}
        flags={{ ...flags, pharmacyFlow }}
        onOpenCareEvent={jest.fn()}
        onArchiveCareEvent={onArchive}
      />,
    )
  const button = () => screen.queryByRole('button', { name: /^Archiver/ })
  const isOpen = () =>
    JSON.stringify(screen.UNSAFE_getByType(MotionView).props.style).includes('"translateX":-')

  test.each<[Changes, boolean]>([
    [sent, false],
    [{ ...sent, isArchived: true }, true],
    [{ ...sent, careActs: [] }, true],
  ])('is not offered for %j with the pharmacy flow %s', (changes, pharmacyFlow) => {
    draw(changes, pharmacyFlow)
    expect(button()).toBeNull()
  })

  test('works without a swipe, and the row stays open until it is told', () => {
    draw(sent)
    fireEvent(button()!, 'focus')
    expect(isOpen()).toBe(true)
    fireEvent(button()!, 'blur')
    expect(isOpen()).toBe(false)

    fireEvent(screen.getByText('À compléter'), 'longPress')
    fireEvent.press(button()!)
    expect(isOpen()).toBe(true)
    act(() => onArchive.mock.lastCall?.[1]())
    expect(isOpen()).toBe(false)
  })
})
