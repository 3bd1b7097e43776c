import { screen, waitFor } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { View } from 'react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, testApp } from '@test/testApp'
import type { CareEventOutOfPocket } from '@/api-sdk/fr/records/careEvent'
import type { HealthGuarantee } from '@/api-sdk/fr/records/guarantee'
import { frStore } from '../../../store/frStore'
import { OutOfPocketExplanationText } from './explanations'
import { outOfPocket } from './feature'
import { claimsOf } from './outOfPocketRules'

const local = withLocalServer()

const consultation: CareEventOutOfPocket = {
  label: 'Consultation',
  reason: 'above_guarantees',
  detailedReason: null,
  guaranteesShortCodes: ['SPECIALIST'],
  totalSpent: 6000,
  secuBase: 3000,
  secuRate: 70,
  secuPart: 2100,
  kivoPart: 2500,
  outOfPocketPart: 1400,
}

async function show(Explained: () => ReactElement) {
  local.signIn(101)
  const features = [
    ...testApp().features.slice(0, 1),
    { routes: { Dashboard: screenOf(Explained) } },
    outOfPocket,
  ]
  await renderApp(testApp([], { features, store: frStore }))
}

test.each<[string, Partial<CareEventOutOfPocket>, says: RegExp, omits: RegExp]>([
  [
    'a limit other than the pharmacy’s',
    { detailedReason: 'limit_reached' },
    /limit.*reached.*70%.*30.*21.*25/,
    /allowance|price|other insurer/,
  ],
  ['care without a public base', { secuBase: 0 }, /€60.*€25/, /Social Security/],
  [
    'both penalties',
    { reason: 'out_of_pds', secuPart: 900, secuHpdsPenalty: 1200, kivoHpdsPenalty: 800 },
    /by €20.*withheld €12.*€9 instead of €21.*is €30.*€25 instead of €33/,
    /isn’t the case/,
  ],
  [
    'no penalty and no excess fee',
    { reason: 'out_of_pds', totalSpent: 3000 },
    /next time/,
    /instead of|gap|NaN/,
  ],
  ['medicines', { reason: 'not_covered', detailedReason: 'not_covered_drugs' }, /list of covered/, /€/],
  ['an excess fee', { reason: 'unjustified_excess_fees' }, /fee of €14/, /1400|€25/],
  ['another insurer’s part', { outOfPocketPart: 400 }, /€60.*€21.*€25.*insurer paid €10/, /allowance/],
])('explains %s', async (_, entry, says, omits) => {
  await show(() => (
    <View testID="explanation">
      <OutOfPocketExplanationText
        outOfPocket={{ ...consultation, ...entry }}
        insuranceProfileId={201}
        hasOtherInsurer
      />
    </View>
  ))
  const explanation = await screen.findByTestId('explanation')
  expect(explanation).toHaveTextContent(says)
  expect(explanation).not.toHaveTextContent(omits)
})

test('today’s allowance doesn’t explain a care of the cover before', async () => {
  const guaranteesShortCodes = ['PHARMACY_NON_REIMBURSABLE']
  const entry = { ...consultation, guaranteesShortCodes, detailedReason: 'limit_reached' } as const
  const explained = { outOfPocket: entry, insuranceProfileId: 201, hasOtherInsurer: false }
  await show(() => (
    <>
      <View testID="present">
        <OutOfPocketExplanationText {...explained} />
      </View>
      <View testID="former">
        <OutOfPocketExplanationText {...explained} isEarlier />
      </View>
    </>
  ))
  await waitFor(() => expect(screen.getByTestId('present')).toHaveTextContent(/an allowance of €30/))
  expect(screen.getByTestId('former')).toHaveTextContent(/you have an allowance\./)
})

test.each<[Partial<HealthGuarantee>, (string | undefined)[]]>([
  [{ templatedClaim: 'all' }, [undefined, 'all', undefined, undefined]],
  [
    { templatedClaim: 'in', templatedClaimNonOptam: 'out' },
    ['templatedClaimNonOptam', 'in', 'templatedClaimNonOptam', 'out'],
  ],
  [
    { templatedClaim: 'all', templatedClaim100PcSante: 'in', templatedClaimNon100PcSante: 'out' },
    ['templatedClaim100PcSante', 'in', 'templatedClaim100PcSante', 'out'],
  ],
  [
    { templatedClaimPanierMaitrise: 'capped', templatedClaimPanierLibre: 'free' },
    ['templatedClaimPanierMaitrise', 'capped', 'templatedClaimPanierLibre', 'free'],
  ],
])('each claim of %j stands under its own title', (guarantee, expected) => {
  expect(Object.values(claimsOf(guarantee as HealthGuarantee))).toEqual(expected)
})
