/*
 * Checks which price sign, colour and text each kind of place leads to. The translator returns its
 * key, so a row can name the end of the expected key instead of real wording. Rows without a sign
 * or colour are places whose level isn't read from a sector.
 */
import {
  EXECUTANT_SPECIALITY_DENTIST_IDS,
  EXECUTANT_SPECIALITY_LAB_ID,
} from '@/api-sdk/fr/enums/healthProfessionals'
import type { PlaceOfPractice } from '@/api-sdk/fr/records/healthProfessional'
import { plainText } from '@/design-system/typography/plainText'
import type { FrT } from '../../../typed'
import { getPlaceOfPracticeLevelOfReimbursement } from './levelOfReimbursement'

const byKey = (key: string) => key
const t = Object.assign(byKey, { rich: byKey }) as unknown as FrT
/**
 * 'new' is a grade the code doesn't know, so the sector_9 row, treated as sector 3, gets the
 * default level and the "unknown" text although the plan has an entry for it.
 */
const plan = { doctorReimbursementLevels: { sector1: 'good', sector2WithOptam: 'good', sector3: 'new' } }

test.each<[Partial<PlaceOfPractice>, string, string | undefined, string]>([
  [{ sector: 'sector_1', optam: false }, '€', 'positive700', 'covered.good'],
  [{ sector: 'sector_2', optam: true }, '€€', 'positive700', 'covered.good'],
  [{ sector: 'sector_1_with_depassement', optam: false }, '€€€', 'negative700', 'ForSector.unknown'],
  [{ sector: 'sector_9', optam: true }, '€€€', 'negative700', 'ForSector.unknown'],
  [{ sector: 'sector_1' }, '', undefined, 'noInformation'],
  [
    { sector: 'sector_1', optam: true, reimbursementIsBasedOnOptamAndSector: false },
    '',
    undefined,
    'noInformation',
  ],
  [
    { sector: 'sector_1', optam: true, executantSpecialityId: EXECUTANT_SPECIALITY_LAB_ID },
    '',
    undefined,
    'laboratory.covered',
  ],
  [
    { sector: 'sector_1', optam: true, executantSpecialityId: EXECUTANT_SPECIALITY_DENTIST_IDS[1] },
    '',
    undefined,
    'askForQuote',
  ],
])('%j shows "%s" in %s and says %s', (fields, symbol, color, text) => {
  // The fields come last so that a row can switch the flag off, as the sixth one does.
  const place = { id: 'a', reimbursementIsBasedOnOptamAndSector: true, ...fields }
  const level = getPlaceOfPracticeLevelOfReimbursement(place, plan, t)!
  expect([plainText(level.priceLevel), level.color]).toEqual([symbol, color])
  expect(plainText(level.detailCopy)).toContain(text)
})
