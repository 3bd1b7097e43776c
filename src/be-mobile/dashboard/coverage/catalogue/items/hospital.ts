/*
 * Describes hospital care and what surrounds it in the catalogue, in three languages. Most items
 * depend on the hospitalization flag, while care around a stay, care abroad and severe illness
 * have rules of their own. The texts aren't all final: getCoverageItemBlocks later adds the
 * personal contribution to some items and fills in the number of days in another. Both steps work
 * by item id and by the position of a block, so ids and the order of blocks matter here beyond
 * their looks.
 */
import { CoverageCategoryEnum } from '../../categories'
import { covered, documentsNeeded, example, itemsOf, notCovered, waitingPeriod, whatIs } from './writing'

/**
 * Applies to the items that set no isVisible of their own. It doesn't look at a declared stay, so
 * a declaration alone doesn't bring up items such as the room costs.
 */
const item = itemsOf(CoverageCategoryEnum.Hospitalization, ({ hospitalization }) => hospitalization)

/**
 * Shared by the five items about a stay in hospital itself, the same five ids that
 * WITH_CONTRIBUTION lists in getCoverageItemBlocks. A new item of this kind may need its id there
 * too, or it won't mention the contribution for a single room. Home hospitalization repeats the
 * documents and the example but leaves out the waiting period, so it doesn't spread this list.
 */
const stayTerms = [
  waitingPeriod('hospitalization'),
  documentsNeeded('hospitalizationInvoice', 'invoice'),
  example('hospitalization'),
]

/**
 * The title of a reimbursementFlow block is plain text and not a translation key, so its wording
 * is kept here. The severe illness item picks one by language, which takes an entry for each
 * CatalogueLanguage.
 */
const HOW_TO_CLAIM = {
  en: 'How do I get reimbursed?',
  nl: 'Hoe krijg ik een terugbetaling?',
  fr: 'Comment obtenir un remboursement ?',
}

/**
 * The text on what is covered has to stay the first block. For the five stay items the
 * contribution is inserted at index 1, so it lands between that text and the exclusions: covered,
 * contribution, not covered, terms. For the care before and after a stay, the days are filled in
 * only in the first block, and only if that is a paragraph; with another block in front, people
 * would read the placeholders in braces. Each placeholder appears once per language, which matters
 * because only its first occurrence is replaced.
 */
export const hospitalItems = {
  hospitalization: item({
    visual: '🏥',
    en: ['Hospital stay', 'hospitalization', 'operation', 'surgery', 'day clinic', 'admission'],
    nl: ['Ziekenhuisopname', 'opname', 'hospitalisatie', 'operatie', 'ingreep', 'dagopname'],
    fr: ['Hospitalisation', 'hôpital', 'opération', 'chirurgie', 'séjour', 'clinique de jour'],
    blocks: [
      covered({
        en: '<p>The costs of a stay in hospital, overnight or for a day, after an illness or an accident:</p><ul><li>the room and the care;</li><li>the doctors’ fees;</li><li>medicines and implants.</li></ul>',
        nl: '<p>De kosten van een opname of dagopname na een ziekte of een ongeval:</p><ul><li>de kamer en de verzorging;</li><li>de erelonen van de artsen;</li><li>geneesmiddelen en implantaten.</li></ul>',
        fr: '<p>Les frais d’un séjour à l’hôpital, avec ou sans nuitée, après une maladie ou un accident :</p><ul><li>la chambre et les soins ;</li><li>les honoraires des médecins ;</li><li>les médicaments et les implants.</li></ul>',
      }),
      notCovered('cosmetic'),
      ...stayTerms,
    ],
  }),
  roomCosts: item({
    visual: '🛏️',
    en: ['Room costs', 'single room', 'double room', 'supplement'],
    nl: ['Kamerkosten', 'eenpersoonskamer', 'tweepersoonskamer', 'kamersupplement', 'verblijf'],
    fr: ['Frais de chambre', 'chambre individuelle', 'chambre double', 'supplément', 'séjour'],
    blocks: [
      covered({
        en: '<p>The price of your room during a stay, with the room supplement.</p>',
        nl: '<p>De prijs van je kamer tijdens een opname, met het kamersupplement.</p>',
        fr: '<p>Le prix de votre chambre pendant une hospitalisation, supplément compris.</p>',
      }),
      notCovered('comfort'),
      ...stayTerms,
    ],
  }),
  hospitalDoctorsAndHonoraryFees: item({
    visual: '🧑‍⚕️',
    en: ['Doctors’ fees in hospital', 'surgeon', 'anaesthetist', 'supplement'],
    nl: ['Erelonen in het ziekenhuis', 'chirurg', 'anesthesist', 'ereloonsupplement', 'honorarium'],
    fr: ['Honoraires à l’hôpital', 'chirurgien', 'anesthésiste', 'supplément'],
    blocks: [
      covered({
        en: '<p>The fees of the doctors who treat you during a stay, with their supplements.</p>',
        nl: '<p>De erelonen van de artsen die je tijdens een opname behandelen, met hun supplementen.</p>',
        fr: '<p>Les honoraires des médecins qui vous soignent pendant une hospitalisation, suppléments compris.</p>',
      }),
      ...stayTerms,
    ],
  }),
  roomingInOfAParent: item({
    visual: '🧸',
    en: ['A parent staying with a child', 'rooming-in', 'overnight', 'companion'],
    nl: ['Overnachting van een ouder', 'rooming-in', 'kind', 'begeleider'],
    fr: ['Séjour d’un parent', 'rooming-in', 'enfant', 'accompagnant', 'nuitée'],
    blocks: [
      covered({
        en: '<p>The nights that a parent spends in the room of an insured child.</p>',
        nl: '<p>De nachten die een ouder doorbrengt in de kamer van een verzekerd kind.</p>',
        fr: '<p>Les nuits qu’un parent passe dans la chambre d’un enfant assuré.</p>',
      }),
      notCovered('comfort'),
      ...stayTerms,
    ],
  }),
  childbirth: item({
    visual: '👶',
    en: ['Childbirth', 'birth', 'maternity', 'pregnancy', 'caesarean', 'baby'],
    nl: ['Bevalling', 'geboorte', 'materniteit', 'zwangerschap', 'keizersnede', 'baby'],
    fr: ['Accouchement', 'naissance', 'maternité', 'grossesse', 'césarienne', 'bébé'],
    blocks: [
      covered({
        en: '<p>The birth and the stay of mother and baby on the maternity ward.</p>',
        nl: '<p>De bevalling en het verblijf van moeder en baby op de materniteit.</p>',
        fr: '<p>L’accouchement et le séjour de la mère et du bébé à la maternité.</p>',
      }),
      notCovered('comfort'),
      ...stayTerms,
    ],
  }),
  medicalExpensesBeforeAndAfterHospitalization: item({
    visual: '🗓️',
    // A declared stay is enough, even where the hospitalization flag is false: flag false with a
    // declaration shows the item, flag false without one hides it. filterVisible takes false when
    // its caller passes nothing about declarations, so a caller that leaves the argument out gets
    // the flag alone.
    isVisible: ({ hospitalization }, hasDeclaredHospitalization) =>
      hospitalization || hasDeclaredHospitalization,
    // With hospital cover alone, it's here that somebody finds the physiotherapist of a new knee.
    en: [
      'Care before and after a stay',
      'hospitalization',
      'aftercare',
      'rehabilitation',
      'physiotherapy',
      'physiotherapist',
      'medicines',
      'nurse',
      'crutches',
    ],
    nl: [
      'Zorg voor en na een opname',
      'hospitalisatie',
      'nazorg',
      'revalidatie',
      'kinesitherapie',
      'kinesitherapeut',
      'kinesist',
      'geneesmiddelen',
      'medicijnen',
      'thuisverpleging',
      'krukken',
    ],
    fr: [
      'Soins avant et après une hospitalisation',
      'suivi',
      'revalidation',
      'convalescence',
      'kinésithérapie',
      'kinésithérapeute',
      'médicaments',
      'infirmière',
      'béquilles',
    ],
    blocks: [
      covered({
        en: '<p>Consultations, tests, medicines and treatments that are linked to a covered stay, from <strong>{preHospitalizationDays} days before</strong> until <strong>{postHospitalizationDays} days after</strong> it.</p>',
        nl: '<p>Consultaties, onderzoeken, geneesmiddelen en behandelingen die bij een gedekte opname horen, van <strong>{preHospitalizationDays} dagen ervoor</strong> tot <strong>{postHospitalizationDays} dagen erna</strong>.</p>',
        fr: '<p>Les consultations, examens, médicaments et traitements liés à une hospitalisation couverte, de <strong>{preHospitalizationDays} jours avant</strong> à <strong>{postHospitalizationDays} jours après</strong> celle-ci.</p>',
      }),
      waitingPeriod('hospitalization'),
      documentsNeeded('invoiceMutualityListingPrescription'),
      whatIs('mutuality'),
      example('hospitalization'),
    ],
  }),
  hospitalizationAbroad: item({
    visual: '✈️',
    // Follows its own flag, so a person with hospitalization but without assistanceAbroad doesn't
    // see it. For an option of the plan the two can't differ, because mapCoveragesToHealthCoverage
    // derives both from 'hospitalization'. The accordion below names no target and so shows on
    // mobile and web alike.
    isVisible: ({ assistanceAbroad }) => assistanceAbroad,
    en: ['Care abroad', 'travel', 'holiday', 'assistance', 'repatriation', 'hospitalization'],
    nl: ['Zorg in het buitenland', 'reis', 'vakantie', 'reisbijstand', 'repatriëring', 'hospitalisatie'],
    fr: ['Soins à l’étranger', 'voyage', 'vacances', 'assistance', 'rapatriement', 'hospitalisation'],
    blocks: [
      covered({
        en: '<p>An urgent stay in hospital while you are abroad, and your return if it is medically needed.</p><p>Call the <navigation screen="TravelAssistanceScreen">travel assistance</navigation> as soon as you can.</p>',
        nl: '<p>Een dringende opname terwijl je in het buitenland bent, en je terugkeer als die medisch nodig is.</p><p>Bel zo snel mogelijk de <navigation screen="TravelAssistanceScreen">reisbijstand</navigation>.</p>',
        fr: '<p>Une hospitalisation urgente à l’étranger, et votre retour s’il est médicalement nécessaire.</p><p>Appelez l’<navigation screen="TravelAssistanceScreen">assistance voyage</navigation> dès que possible.</p>',
      }),
      {
        type: 'accordion',
        title: 'app:coverage.itemBlock.abroad.title',
        content: 'app:travelAssistance.description',
      },
    ],
  }),
  homeHospitalization: item({
    visual: '🏠',
    en: ['Home hospitalization', 'hospitalization'],
    nl: ['Thuishospitalisatie', 'hospitalisatie'],
    fr: ['Hospitalisation à domicile', 'hospitalisation'],
    blocks: [
      covered({
        en: '<p>Medical costs for a home hospitalisation.</p>',
        nl: '<p>Medische kosten voor een thuishospitalisatie.</p>',
        fr: '<p>Frais médicaux pour une hospitalisation à domicile.</p>',
      }),
      notCovered('nurseMidwife'),
      documentsNeeded('hospitalizationInvoice', 'invoice'),
      example('hospitalization'),
    ],
  }),
  severeIllness: item({
    visual: '🤕',
    // Independent of the hospitalization flag, as the text also promises care outside hospital.
    // The flag is spelled severeIllness, but the example further down takes 'severe_illness', the
    // spelling of RatedCoverage; the two can't be swapped. The claim steps come before the
    // documents, since the illness has to be recognised first.
    isVisible: ({ severeIllness }) => severeIllness,
    en: ['Severe illness', 'cancer', 'diabetes', 'multiple sclerosis', 'chronic'],
    nl: ['Ernstige ziekte', 'kanker', 'diabetes', 'multiple sclerose', 'chronisch'],
    fr: ['Maladie grave', 'cancer', 'diabète', 'sclérose en plaques', 'chronique'],
    blocks: [
      covered({
        en: '<p>The care that a severe illness calls for, also outside hospital, once we have recognised the illness. Your doctor fills in a declaration for this.</p>',
        nl: '<p>De zorg die een ernstige ziekte vraagt, ook buiten het ziekenhuis, zodra we de ziekte hebben erkend. Je arts vult daarvoor een aangifte in.</p>',
        fr: '<p>Les soins qu’exige une maladie grave, même hors de l’hôpital, dès que nous l’avons reconnue. Votre médecin remplit pour cela une déclaration.</p>',
      }),
      (language) => ({
        type: 'reimbursementFlow',
        title: HOW_TO_CLAIM[language],
        actions: ['requestApproval'],
      }),
      documentsNeeded('invoiceMutualityListingPrescription'),
      example('severe_illness'),
    ],
  }),
}
