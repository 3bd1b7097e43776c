import type { Draft, Pen } from './pen'

export function routineCare({ say, level, share, upTo, inFull, by, per }: Pen): Draft[] {
  const consultations = say('Consultations', 'Consultations')
  const tests = say('Examens', 'Tests')
  const medicines = say('Médicaments', 'Medicines')
  const pathway = say(
    'p{Ces montants valent dans le modalLink(healthcareJourneyHelp, parcours de soins). Ils sont plus élevés chez un médecin modalLink(casHelp, OPTAM).}p{La modalLink(franchiseHelp, participation forfaitaire) reste à votre charge.}',
    'p{These amounts apply within the modalLink(healthcareJourneyHelp, care pathway). They’re higher with an modalLink(casHelp, OPTAM) doctor.}p{The modalLink(franchiseHelp, flat-rate charge) is left for you to pay.}',
  )
  const onPrescription = say(
    'Sur ordonnance, dans la limite du pourcentage indiqué de la modalLink(brssHelp, base de remboursement).',
    'On prescription, up to the stated share of the modalLink(brssHelp, reimbursement base).',
  )
  const doctorHelp = ['reimbursement', 'brss', 'optam', 'parcours_de_soins']
  const specialistVisit = {
    title: 'Consultation',
    description: pathway,
    amounts: by({
      optam: share(level(170, 220), { base: 31.5, cost: 55, fee: 2 }),
      non_optam: share(150, { base: 31.5, cost: 60, fee: 2 }),
    }),
  }

  return [
    {
      code: 'GENERALIST',
      emoji: '🩺',
      title: say('Médecin généraliste', 'General practitioner'),
      keywords: 'docteur, médecin traitant, téléconsultation, doctor, GP',
      group: consultations,
      secu: 70,
      map: 'Généraliste',
      help: doctorHelp,
      subs: [
        {
          title: 'Consultation',
          description: pathway,
          amounts: by({
            optam: share(level(150, 200), { base: 30, cost: 30, fee: 2 }),
            non_optam: share(level(130, 150), { base: 30, cost: 55, fee: 2 }),
          }),
        },
      ],
    },
    {
      code: 'SPECIALIST',
      emoji: '🩺',
      title: say('Médecin spécialiste', 'Specialist'),
      keywords:
        'dermatologue, gynécologue, ophtalmologue, cardiologue, pédiatre, psychiatre, dermatologist, gynaecologist, eye doctor',
      group: consultations,
      secu: 70,
      map: 'Spécialiste',
      help: doctorHelp,
      subs: [specialistVisit],
    },
    {
      code: 'MIDWIFE',
      emoji: '🤰',
      title: say('Sage-femme', 'Midwife'),
      keywords: 'grossesse, périnée, pregnancy',
      group: consultations,
      secu: 70,
      subs: [{ title: 'Consultation', amounts: [share(100, { base: 26.5, cost: 26.5, fee: 2 })] }],
    },
    {
      code: 'PARAMEDICAL',
      emoji: '🤕',
      title: say('Kiné, infirmier et orthophoniste', 'Physio, nurse and speech therapist'),
      keywords: 'kinésithérapeute, orthoptiste, rééducation, physiotherapist',
      secu: 60,
      map: 'Kinésithérapeute',
      help: ['brss'],
      subs: [
        {
          title: say('Séance', 'Session'),
          description: onPrescription,
          amounts: [share(level(100, 150), { base: 20, cost: 25 })],
        },
      ],
    },
    {
      code: 'PSYCHOLOGY',
      emoji: '🧠',
      title: say('Psychologue', 'Psychologist'),
      keywords: 'psy, thérapie, santé mentale, therapy, mental health',
      help: ['invoice_infos'],
      subs: [
        {
          title: say('Séance', 'Session'),
          amounts: [upTo(level(40, 60), per.session, 65)],
          description: say(
            'Jusqu’à **4 séances par an**, sans ordonnance.',
            'Up to **4 sessions a year**, with no prescription needed.',
          ),
        },
      ],
    },
    {
      code: 'LABORATORY',
      emoji: '🧪',
      title: say('Analyses', 'Lab tests'),
      keywords: 'laboratoire, prise de sang, blood test',
      group: tests,
      secu: 60,
      subs: [{ title: say('Analyses', 'Lab tests'), description: onPrescription, amounts: [share(100)] }],
    },
    {
      code: 'IMAGING',
      emoji: '🩻',
      title: say('Radiologie', 'Imaging'),
      keywords: 'radio, IRM, scanner, échographie, X-ray, MRI, ultrasound',
      group: tests,
      secu: 70,
      help: ['brss', 'optam'],
      subs: [
        {
          title: say('Examen', 'Scan'),
          description: onPrescription,
          amounts: by({
            optam: share(level(150, 200), { base: 56.7, cost: 80, fee: 2 }),
            non_optam: share(level(130, 180, 200), { base: 56.7, cost: 95, fee: 2 }),
          }),
        },
      ],
    },
    {
      code: 'PHARMACY',
      emoji: '💊',
      title: say('Médicaments remboursés par la Sécurité sociale', 'Medicines that Social Security covers'),
      keywords: 'pharmacie, ordonnance, pharmacy, prescription',
      group: medicines,
      secu: 65,
      subs: [
        {
          title: say('Sur ordonnance', 'On prescription'),
          amounts: [inFull(18.4)],
          description: say(
            'Présentez votre carte de tiers payant : vous n’avancez rien.',
            'Show your insurance card: there’s nothing to pay upfront.',
          ),
        },
      ],
    },
    {
      code: 'PHARMACY_NON_REIMBURSABLE',
      emoji: '💊',
      title: say(
        'Médicaments non remboursés par la Sécurité sociale',
        'Medicines that Social Security doesn’t cover',
      ),
      keywords: 'pharmacie, automédication, pharmacy, over the counter',
      group: medicines,
      help: ['invoice_infos'],
      subs: [
        {
          title: say('Forfait annuel', 'Yearly allowance'),
          amounts: [upTo(30, per.year)],
          description: say(
            'Envoyez-nous :ul{la **facture** de la pharmacie; l’**ordonnance**}',
            'Send us:ul{the pharmacy’s **invoice**; the **prescription**}',
          ),
        },
      ],
    },
    {
      code: 'VACCINES',
      emoji: '💉',
      title: say('Vaccins non remboursés', 'Vaccines that Social Security doesn’t cover'),
      keywords: 'grippe, voyage, flu, travel',
      group: medicines,
      subs: [{ title: say('Forfait annuel', 'Yearly allowance'), amounts: [upTo(level(50, 100), per.year)] }],
    },
  ]
}
