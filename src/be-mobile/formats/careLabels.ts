/*
 * Turns the server's codes for cares and overpayments into an emoji or a title. The codes are open
 * strings, so each function has a fallback and a code that is newer than the app still shows
 * something.
 */
import type { BeT } from '../typed'

// The codes are the server's, with its spelling.
const CARE_EMOJIS = new Map([
  ['hospitalization', '🏥'],
  ['mutuality_listing', '📃'],
  ['ambulatory_hospital_invoice', '🏥'],
  ['medicines', '💊'],
  ['doctor_s_honorary', '🤒'],
  ['nursery', '🤕'],
  ['dental_costs', '😬'],
  ['medical_devices', '🔧'],
  ['medical_equipment', '♿'],
  ['other_costs', '🤷'],
  ['vaccines', '💉'],
  ['paramedical_treatments_if_prescribed', '👐'],
  ['fertility_treatment', '👶'],
  ['sterilization_treatment', '✂️'],
  ['alternative_medecine', '💆'],
  ['lab_tests', '🔬'],
  ['radiology_and_medical_imagery', '📷'],
  ['prosthesis_and_medical_devices', '🦾'],
])

type Code = string | null | undefined

/**
 * A missing code is looked up as an empty string, which has no entry, so it gets the clover just
 * as an unknown code does.
 */
export const careCaseEmoji = (careType: Code) => CARE_EMOJIS.get(careType ?? '') ?? '🍀'

/**
 * A missing code makes a key that ends in "null" or "undefined"; no text is found there, and the
 * general reimbursement title is used.
 */
export const careTitle = (careType: Code, t: BeT) =>
  t.fromServer(`app:careCaseJournal.careType.${careType}`) ?? t('app:careCaseJournal.reimbursement')

export const overpaymentTitle = (overpaymentType: Code, t: BeT) =>
  t.fromServer(`app:careCaseJournal.overpayment.${overpaymentType}.title`) ??
  t('app:careCaseJournal.overpayment.mixed.title')
