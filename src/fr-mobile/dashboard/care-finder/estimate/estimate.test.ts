import type { Parcours } from '@/api-sdk/fr/enums/healthProfessionals'
import { estimateVisit, getFeeChoices } from './amounts'
import { getNextEstimatorScreen } from './pathway'

const aged = (years: number) => ({ birthDate: `${new Date().getFullYear() - years}-01-01` })

test.each([
  ['sp-generaliste', [aged(15)], { parcours: 'parcours_de_soins_not_required_age', beneficiaryAge: 15 }],
  ['sp-ophtalmo', [aged(15)], { parcours: 'parcours_de_soins_not_required_age' }],
  ['sp-generaliste', [aged(16)], { selectBeneficiaries: false, beneficiaryAge: 16 }],
  ['sp-psychiatre', [aged(24)], { parcours: 'parcours_de_soins_not_required_age' }],
  ['sp-psychiatre', [aged(25)], { selectBeneficiaries: false }],
  ['sp-ophtalmo', [aged(40), aged(8)], { parcours: 'parcours_de_soins_not_required', beneficiaryAge: null }],
  ['sp-generaliste', [aged(8), aged(40)], { selectBeneficiaries: true }],
  ['sp-generaliste', [], { selectBeneficiaries: true }],
])('%s for %j starts with %j', (speciality, people, params) => {
  expect(getNextEstimatorScreen(speciality, people).params).toMatchObject(params)
})

const figures = {
  ssBase: 3000,
  fees: { sector1: 3000, sector2: 6000 },
  coverageOptam: 150,
  coverageNonOptam: 130,
}

test.each<[string, boolean, number, Parcours, number | null, number[]]>([
  ['sector_1', false, 3000, 'parcours_de_soins', null, [1900, 900, 200]],
  ['sector_1', false, 3000, 'hors_parcours_de_soins', 18, [700, 900, 1400]],
  ['sector_1', false, 3000, 'parcours_de_soins', 17, [2100, 900, 0]],
  ['sector_2', true, 6000, 'parcours_de_soins_not_required', 40, [1900, 2400, 1700]],
  ['sector_2', false, 6000, 'parcours_de_soins_not_required', 40, [1900, 1800, 2300]],
  ['sector_1', false, 1000, 'parcours_de_soins', 8, [700, 300, 0]],
  ['sector_3', false, 6000, 'parcours_de_soins', 40, [0, 0, 6000]],
])('%s, OPTAM %s, %d cents, %s, aged %s: %j', (sector, optam, fee, parcours, age, shares) => {
  const { ss, kivo, leftover } = estimateVisit(figures, {
    place: { id: 'a', sector, optam },
    fee,
    parcours,
    age,
  })
  expect([ss, kivo, leftover]).toEqual(shares)
})

test.each([
  ['sector_1', [3000, 6000]],
  ['sector_2', [6000, 3000]],
  ['sector_3', [6000, 3000]],
])('in %s the fees offered are %j', (sector, fees) => {
  expect(getFeeChoices(figures, { id: 'a', sector }).map(({ fee }) => fee)).toEqual(fees)
})
