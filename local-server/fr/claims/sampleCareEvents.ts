/*
 * Builds sample claims by handing an id, a profile, a care and a story to newCareEvent. The care
 * constants say what was done and by whom, while a story holds the dates, as day offsets from
 * today, and the amounts, in cents. sampleCareEvents turns the hand-written table into events, and
 * manyCareEvents makes a run of a chosen length from two of the same cares and their shared
 * amounts. The table is a function because lastMonth reads the clock: its offsets have to be
 * worked out when the events are made.
 */
import { newCareEvent, type Care, type Story } from './careEvent'

const care = (
  label: string,
  emoji: string,
  codeActe: string,
  guarantee: string,
  professional?: number,
): Care => ({
  label,
  emoji,
  codeActe,
  guarantee,
  professional,
})

/**
 * The last argument is the id of an entry in sampleProfessionals.ts, so the two lists must change
 * together. Cares without one, such as the next, leave `professional` undefined.
 */
const doctor = care('Médecin généraliste', '🩺', 'G', 'GENERALIST', 6001)
const specialist = care('Dermatologue', '🩺', 'CS', 'SPECIALIST')
const pharmacy = { ...care('Pharmacie', '💊', 'PH7', 'PHARMACY', 6007), priority: 3 }
/**
 * Keeps the label, emoji, professional and priority of `pharmacy`. The code PHN is what the
 * allowance for non-reimbursed pharmacy in usage.ts counts by, so these claims stay out of the PH7
 * ones.
 */
const selfMedication = { ...pharmacy, codeActe: 'PHN', guarantee: 'PHARMACY_NON_REIMBURSABLE' }
const dentist = care('Soin dentaire', '🦷', 'SDE', 'DENTAL_CARE', 6002)
const crown = care('Prothèse dentaire', '🦷', 'PFC', 'CROWN', 6002)
const glasses = care('Lunettes', '👓', 'OPT', 'GLASSES', 6003)
const eyeDoctor = care('Consultation Ophtalmologue', '👀', 'CS', 'SPECIALIST', 6004)
const orthoptist = care('Consultation orthoptiste', '👀', 'AMY', 'PARAMEDICAL', 6004)
const physio = care('Kinésithérapeute', '🤕', 'AMS', 'PARAMEDICAL', 6005)
const osteopath = care('Ostéopathie', '💆', 'OST', 'ALTERNATIVE_MEDICINE', 6006)
const acupuncture = care('Acupuncture', '💆', 'ACU', 'ALTERNATIVE_MEDICINE')
const laboratory = { ...care('Analyses', '🔬', 'B', 'LABORATORY'), priority: 2 }
const imaging = { ...care('Radiologie', '📷', 'ADI', 'IMAGING'), priority: 2 }

/** How many days from today that day of last month is. */
export function lastMonth(dayOfMonth: number) {
  // Day 0 of this month is the last day of the month before, so getDate gives that month's length.
  // On 10 March, after a February of 28 days, lastMonth(12) is 12 - 28 - 10 = -26, which is 12
  // February. A day that the month lacks spills into the current one: lastMonth(30) would be -8,
  // or 2 March.
  const now = new Date()
  return dayOfMonth - new Date(now.getFullYear(), now.getMonth(), 0).getDate() - now.getDate()
}

const [CAMILLE, JULIEN, ZOE, MARGAUX, BASTIEN, REMI, YANIS] = [201, 202, 203, 244, 245, 258, 272]
const above = { reason: 'above_guarantees' } as const
/**
 * Social Security's 70 % of 3000 is 2100, and `kivo` is the other 900. With `satisfies` the fields
 * are checked against Story yet stay known as present, which an annotation of Partial would lose
 * for the rows that spread them.
 */
const consultation = {
  spent: 3000,
  secu: [3000, 70, 200],
  kivo: 900,
} satisfies Partial<Story>
/**
 * Here 65 % of 1840 is 1196, which leaves 644 for `kivo`; change the three numbers together.
 */
const medicines = { spent: 1840, secu: [1840, 65], kivo: 644, direct: 'both' } satisfies Partial<Story>

/**
 * The order is that of newCareEvent's parameters, since a row is spread into the call. Some rows
 * depend on others: 9014 and 9015 name the same transfer 7005 and must give it the same day, and
 * 9021 withholds 3500 for the overpaid claim 9020.
 */
type Row = [id: number, profile: number, care: Care, story: Story]

// prettier-ignore
const rows = (): Row[] => [
  // Settled, or about to be.
  [9001, CAMILLE, doctor, { on: -6, ...consultation, transfer: [7001, -3] }],
  [9002, CAMILLE, pharmacy, { on: -6, ...medicines }],
  [9013, ZOE, dentist, { on: -3, spent: 4338, secu: [4338, 60], kivo: 1735, status: 'payment_in_process_at_the_bank', transfer: [7004, 2] }],
  [9004, CAMILLE, glasses, { on: lastMonth(12), spent: 28000, secu: [15, 60], kivo: 19991, transfer: [7002, lastMonth(19)], left: above, documents: [1201, 1207] }],
  [9016, JULIEN, osteopath, { on: lastMonth(20), spent: 6000, kivo: 4000, transfer: [7006, lastMonth(24)], left: above, documents: [1208] }],
  [9017, JULIEN, imaging, { on: lastMonth(16), spent: 9500, secu: [5670, 70], otherInsurer: 1701, kivo: 3830, transfer: [7007, lastMonth(22)] }],
  [9018, CAMILLE, specialist, { on: -75, spent: 6000, secu: [3150, 30], kivo: 3795, transfer: [7008, -70], left: { reason: 'out_of_pds', secuHpdsPenalty: 1260, kivoHpdsPenalty: 0 }, documents: [1209] }],
  [9019, CAMILLE, selfMedication, { on: -82, spent: 1290, status: 'no_kivo_refund_limit_reached', left: { ...above, detailedReason: 'limit_reached' }, documents: [1210] }],
  [9022, MARGAUX, doctor, { on: -21, ...consultation, transfer: [7011, -17] }],

  // One visit, paid by one transfer.
  [9014, CAMILLE, eyeDoctor, { on: lastMonth(4), spent: 6000, secu: [3150, 70], kivo: 2520, transfer: [7005, lastMonth(9)], left: above }],
  [9015, CAMILLE, orthoptist, { on: lastMonth(4), spent: 2600, secu: [2600, 60], kivo: 1040, transfer: [7005, lastMonth(9)] }],

  // Something is awaited, from the member or from somebody else.
  [9003, CAMILLE, dentist, { on: -9, spent: 6400, secu: [4480, 60], status: 'missing_info_notification_sent', missing: ['health_professional_invoice'] }],
  [9005, JULIEN, selfMedication, { on: -5, spent: 2350, status: 'missing_info_notification_held', missing: ['prescription', 'health_professional_invoice'] }],
  [9006, ZOE, eyeDoctor, { on: -12, spent: 5000, status: 'missing_info_notification_held', missing: ['secu_decompte'] }],
  [9008, BASTIEN, laboratory, { on: -14, spent: 4860, secu: [4860, 60], direct: 'secu', status: 'missing_info_notification_sent', missing: ['tp_partiel_requires_proof'] }],

  // Checked for fraud.
  [9009, BASTIEN, acupuncture, { on: -18, spent: 7000, status: 'missing_document_to_prove_legit', missing: ['health_professional_invoice'] }],
  [9010, BASTIEN, osteopath, { on: -66, spent: 6500, status: 'under_review_for_fraud_investigation' }],
  [9011, BASTIEN, acupuncture, { on: -130, spent: 9000, status: 'fraud_confirmed' }],

  // Overpaid: Camille still owes 24 €; of Julien's 150 €, 35 € were kept from a later claim.
  [9007, CAMILLE, physio, { on: -64, spent: 4000, secu: [4000, 60], kivo: 1600, direct: 'secu', transfer: [7003, -56], overpaid: 2400 }],
  [9020, JULIEN, crown, { on: -104, spent: 50000, secu: [12000, 60], kivo: 42800, transfer: [7009, -97], overpaid: 15000 }],
  [9021, JULIEN, physio, { on: -74, spent: 16130, secu: [16130, 60], kivo: 6452, transfer: [7010, -69], withheld: [3500, 9020] }],

  // Rémi still has to prove two months of his portability.
  [9031, REMI, physio, { on: -12, spent: 3226, secu: [3226, 60], kivo: 1290, status: 'reimbursement_blocked_for_user' }],

  [9051, YANIS, physio, { on: -4, spent: 3226, secu: [3226, 60], status: 'waiting_for_documents_processing', documents: [1251] }],
  [9052, YANIS, laboratory, { on: -11, spent: 3510, secu: [3510, 60], kivo: 1404, direct: 'both' }],
  [9053, YANIS, specialist, { on: lastMonth(15), spent: 5500, secu: [3150, 70], kivo: 2520, transfer: [7051, lastMonth(20)], ibanEnd: '0143', left: above }],
  [9054, YANIS, imaging, { on: -16, spent: 7560, secu: [7560, 70], status: 'missing_info_notification_held', missing: ['surco_mutuelle_decompte'] }],

  // Yanis's three card payments: 90 € of care. He is debited all but Kivo's 22,70 €, and Social Security pays him its part.
  [9055, YANIS, { ...pharmacy, professional: undefined }, { on: -3, spent: 2400, secu: [1900, 65], kivo: 665, direct: 'kivo', left: { reason: 'not_covered', detailedReason: 'not_covered_drugs' } }],
  [9056, YANIS, specialist, { on: -9, spent: 3000, secu: [2650, 30], kivo: 805, direct: 'kivo', left: { reason: 'out_of_pds', secuHpdsPenalty: 1060, kivoHpdsPenalty: 340 } }],
  [9057, YANIS, { ...dentist, professional: undefined }, { on: -16, spent: 3600, secu: [2000, 60], kivo: 800, direct: 'kivo', left: above }],
]

/**
 * Rows are rebuilt at each call, so a server that runs past midnight gets offsets for the new day
 * from the next call on.
 */
export const sampleCareEvents = () => rows().map((row) => newCareEvent(...row))

/** Settled claims, one a day from last week backwards, that go round the profiles. */
export const manyCareEvents = (count: number, firstId: number, profileIds: number[]) =>
  Array.from({ length: count }, (_, index) => {
    // Index 0 is seven days ago under firstId, index 3 is ten days ago under firstId + 3. The run
    // of ids should stay clear of the table's 9001 to 9057.
    const [id, on] = [firstId + index, -7 - index]
    // The remainder wraps round the list: with three profiles, index 4 takes the second. The list
    // must not be empty, because the index would then be NaN and the profile undefined, which the
    // `!` hides from the compiler.
    const profile = profileIds[index % profileIds.length]!
    // Odd indexes are medicines, even ones a doctor's visit whose transfer reuses the claim's id
    // and comes four days later, so three days ago at the latest. With an even number of profiles,
    // a given profile gets one of the two kinds throughout.
    return index % 2
      ? newCareEvent(id, profile, pharmacy, { on, ...medicines })
      : newCareEvent(id, profile, doctor, { on, ...consultation, transfer: [id, on + 4] })
  })
