import { getCoveragePriceBreakdownTexts } from './getCoveragePriceBreakdownTexts'

const camille = { type: 'primary', firstName: 'Camille' } as const
const zoe = { type: 'child', firstName: 'Zoé' } as const

const employee = (you: number, child: number, familyPart?: number) => ({
  employeeCostBreakdown: {
    primaryTotalPart: you + child,
    primaryEmployeePart: you,
    familyEmployeePart: familyPart,
  },
  coverageDetails: { isIsoleFamillePricing: familyPart !== undefined },
  perBeneficiary: [
    { name: 'Camille', individualCost: you },
    { name: 'Zoé', individualCost: child },
  ],
})

test.each([
  ['whole euros', [camille, zoe], employee(4500, 2000), '€65', '€45 pour vous, €20 pour Zoé'],
  ['cents for all', [camille, zoe], employee(4500, 2250), '€67.50', '€45.00 pour vous, €22.50 pour Zoé'],
  ['alone, where the total decides', [camille], employee(4550, -50), '€45', expect.any(String)],
  [
    'one price for a family',
    [camille, zoe],
    employee(4500, 2000, 2000),
    '€65',
    '€45 pour Camille et €20 pour votre famille',
  ],
])('%s', (_, people, info, total, breakdown) => {
  const texts = getCoveragePriceBreakdownTexts({ name: 'Camille' }, people, info, null)
  expect(texts).toEqual({ formattedTotalPrice: total, formattedBeneficiaryPriceBreakdown: breakdown })
})
