/*
 * Describes consultations and therapies in the catalogue, in three languages. An item is built
 * from its visual, a list of words per language and a list of blocks, and most blocks come from
 * shared helpers. What mainly sets the items apart is the set of terms they end with: with a
 * prescription, without one, or a list of their own. A block can also be a function of the
 * language, which the psychologist uses for text that is kept here instead of under a translation
 * key.
 */
import { CoverageCategoryEnum } from '../../categories'
import type { BlockOf, InEachLanguage } from '../coverageItem'
import {
  covered,
  dailyCareTerms,
  documentsNeeded,
  invoiceOf,
  itemsOf,
  notCovered,
  whatIs,
  withoutPrescription,
  withPrescription,
} from './writing'

/**
 * One rule serves the whole group: the dailyCare flag. For an option of the plan,
 * mapCoveragesToHealthCoverage sets that flag for 'daily_care' as well as for 'ambulatory', so
 * either name satisfies the rule. While the choice of flexible benefits is on hold, filterVisible
 * returns the items without asking any rule.
 */
const item = itemsOf(CoverageCategoryEnum.ConsultationOrTherapy, ({ dailyCare }) => dailyCare)

/**
 * Holds the psychology block without its type, which the psychologist item adds when it picks a
 * language. The paragraphs are pieces of one running text, so the spaces around the 'reimbursed'
 * and 'intercom' pieces sit in the neighbouring 'text' values: "or " comes before "write to us",
 * and " if you have" after it. Trimming those values would glue the words together. Each language
 * has its own array, so a translation can order its pieces differently, as long as each piece
 * keeps the type that belongs to its words.
 */
const psychology: InEachLanguage<Omit<BlockOf<'psychology'>, 'type'>> = {
  en: {
    title: 'Talk to a psychologist',
    paragraphs: [
      { type: 'text', value: 'Already seeing a psychologist? ' },
      { type: 'reimbursed', value: 'Send us the invoice' },
      { type: 'text', value: ' to get reimbursed, or ' },
      { type: 'intercom', value: 'write to us' },
      { type: 'text', value: ' if you have a question about it.' },
    ],
  },
  nl: {
    title: 'Praat met een psycholoog',
    paragraphs: [
      { type: 'text', value: 'Ga je al naar een psycholoog? ' },
      { type: 'reimbursed', value: 'Stuur ons de factuur' },
      { type: 'text', value: ' voor een terugbetaling, of ' },
      { type: 'intercom', value: 'schrijf ons' },
      { type: 'text', value: ' als je er een vraag over hebt.' },
    ],
  },
  fr: {
    title: 'Parler à un psychologue',
    paragraphs: [
      { type: 'text', value: 'Vous consultez déjà un psychologue ? ' },
      { type: 'reimbursed', value: 'Envoyez-nous la facture' },
      { type: 'text', value: ' pour un remboursement, ou ' },
      { type: 'intercom', value: 'écrivez-nous' },
      { type: 'text', value: ' si vous avez une question à ce sujet.' },
    ],
  },
}

/**
 * Whether an item ends with withPrescription or withoutPrescription has to agree with its own
 * text. The physiotherapist, speech therapist, nurse, dietician and podiatrist say that a doctor
 * has prescribed the care, and take withPrescription; the doctor, specialist and midwife don't,
 * and take withoutPrescription. Moving an item to the other group means rewriting its text in all
 * three languages. The psychologist and psychiatrist list their terms one by one, since they ask
 * for different papers: the invoice alone for the first, an invoice or mutuality listing for the
 * second. The psychiatrist has no text on what is covered and starts with the documents.
 */
export const consultationItems = {
  doctor: item({
    visual: '🩺',
    en: ['General practitioner', 'doctor', 'GP', 'consultation', 'home visit'],
    nl: ['Huisarts', 'dokter', 'arts', 'consultatie', 'raadpleging', 'huisbezoek'],
    fr: ['Médecin généraliste', 'docteur', 'consultation', 'visite à domicile'],
    blocks: [
      covered({
        en: '<p>Consultations and home visits.</p>',
        nl: '<p>Consultaties en huisbezoeken.</p>',
        fr: '<p>Les consultations et les visites à domicile.</p>',
      }),
      ...withoutPrescription,
    ],
  }),
  specialist: item({
    visual: '🧑‍⚕️',
    en: [
      'Specialist',
      'doctor',
      'dermatologist',
      'gynaecologist',
      'cardiologist',
      'paediatrician',
      'ophthalmologist',
    ],
    nl: ['Specialist', 'arts', 'dermatoloog', 'gynaecoloog', 'cardioloog', 'kinderarts', 'oogarts'],
    fr: ['Spécialiste', 'médecin', 'dermatologue', 'gynécologue', 'cardiologue', 'pédiatre', 'ophtalmologue'],
    blocks: [
      covered({
        en: '<p>Consultations with a specialist, at a practice or in hospital.</p>',
        nl: '<p>Consultaties bij een specialist, in een praktijk of in het ziekenhuis.</p>',
        fr: '<p>Les consultations chez un spécialiste, en cabinet ou à l’hôpital.</p>',
      }),
      notCovered('cosmetic'),
      ...withoutPrescription,
    ],
  }),
  physiotherapist: item({
    visual: '🤸',
    en: ['Physiotherapist', 'physiotherapy', 'rehabilitation', 'back'],
    nl: ['Kinesitherapeut', 'kinesist', 'kinesitherapie', 'fysiotherapie', 'revalidatie'],
    fr: ['Kinésithérapeute', 'kinésithérapie', 'rééducation', 'revalidation'],
    blocks: [
      covered({
        en: '<p>Sessions that a doctor has prescribed.</p>',
        nl: '<p>Sessies die een arts heeft voorgeschreven.</p>',
        fr: '<p>Les séances prescrites par un médecin.</p>',
      }),
      ...withPrescription,
    ],
  }),
  psychologist: item({
    visual: '💬',
    en: ['Psychologist', 'therapy', 'therapist', 'mental health', 'stress', 'burn-out'],
    nl: ['Psycholoog', 'therapie', 'therapeut', 'mentale gezondheid', 'stress', 'burn-out'],
    fr: ['Psychologue', 'thérapie', 'thérapeute', 'santé mentale', 'stress', 'burn-out'],
    blocks: [
      covered({
        en: '<p>Sessions with a registered psychologist, in person or by video.</p>',
        nl: '<p>Sessies bij een erkende psycholoog, ter plaatse of via video.</p>',
        fr: '<p>Les séances chez un psychologue agréé, en cabinet ou en vidéo.</p>',
      }),
      (language) => ({ type: 'psychology', ...psychology[language] }),
      documentsNeeded('invoiceOnly'),
      invoiceOf('practitioner'),
      whatIs('mutuality'),
      ...dailyCareTerms,
    ],
  }),
  psychiatrist: item({
    visual: '🧠',
    en: ['Psychiatrist', 'therapy', 'shrink', 'psychiatrist', 'therapist'],
    nl: ['Psychiater', 'psychiatrische', 'therapie', 'therapeut'],
    fr: ['Psychiatre', 'psy', 'psychiatre', 'thérapie', 'psychiatrie'],
    blocks: [
      documentsNeeded('invoiceMutualityListingNoPrescription'),
      invoiceOf('NIHDIHealthProfessional'),
      ...dailyCareTerms,
    ],
  }),
  speechTherapist: item({
    visual: '🗣️',
    en: ['Speech therapist', 'stutter', 'dyslexia', 'language'],
    nl: ['Logopedist', 'logopedie', 'stotteren', 'dyslexie', 'spraak'],
    fr: ['Logopède', 'logopédie', 'orthophoniste', 'bégaiement', 'dyslexie'],
    blocks: [
      covered({
        en: '<p>The assessment and the sessions that a doctor has prescribed.</p>',
        nl: '<p>Het onderzoek en de sessies die een arts heeft voorgeschreven.</p>',
        fr: '<p>Le bilan et les séances prescrits par un médecin.</p>',
      }),
      ...withPrescription,
    ],
  }),
  nurse: item({
    visual: '🩹',
    en: ['Nurse', 'home care', 'injection', 'wound'],
    nl: ['Verpleegkundige', 'thuisverpleging', 'inspuiting', 'wondzorg'],
    fr: ['Soins infirmiers', 'infirmière', 'domicile', 'injection', 'pansement'],
    blocks: [
      covered({
        en: '<p>Nursing care that a doctor has prescribed, also at home.</p>',
        nl: '<p>Verpleegkundige zorg die een arts heeft voorgeschreven, ook thuis.</p>',
        fr: '<p>Les soins infirmiers prescrits par un médecin, y compris à domicile.</p>',
      }),
      ...withPrescription,
    ],
  }),
  midwife: item({
    visual: '🤰',
    en: ['Midwife', 'pregnancy', 'breastfeeding', 'postnatal'],
    nl: ['Vroedvrouw', 'zwangerschap', 'borstvoeding', 'verloskundige'],
    fr: ['Sage-femme', 'grossesse', 'allaitement', 'postnatal'],
    blocks: [
      covered({
        en: '<p>Consultations before and after a birth.</p>',
        nl: '<p>Consultaties voor en na een bevalling.</p>',
        fr: '<p>Les consultations avant et après un accouchement.</p>',
      }),
      ...withoutPrescription,
    ],
  }),
  dietician: item({
    visual: '🥗',
    en: ['Dietician', 'nutrition', 'diet', 'weight'],
    nl: ['Diëtist', 'voeding', 'dieet', 'gewicht'],
    fr: ['Diététicien', 'nutrition', 'régime', 'poids'],
    blocks: [
      covered({
        en: '<p>Consultations that a doctor has prescribed.</p>',
        nl: '<p>Consultaties die een arts heeft voorgeschreven.</p>',
        fr: '<p>Les consultations prescrites par un médecin.</p>',
      }),
      notCovered('supplements'),
      ...withPrescription,
    ],
  }),
  podiatrist: item({
    visual: '🦶',
    en: ['Podiatrist', 'feet', 'foot', 'insoles'],
    nl: ['Podoloog', 'voeten', 'steunzolen'],
    fr: ['Podologue', 'pieds', 'semelles'],
    blocks: [
      covered({
        en: '<p>Foot care that a doctor has prescribed.</p>',
        nl: '<p>Voetzorg die een arts heeft voorgeschreven.</p>',
        fr: '<p>Les soins des pieds prescrits par un médecin.</p>',
      }),
      ...withPrescription,
    ],
  }),
}
