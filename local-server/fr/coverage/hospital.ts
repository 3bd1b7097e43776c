/*
 * Builds the hospital entries: the stay itself, the fees of surgeons, the extras during a stay,
 * and transport. Amounts take three forms: paid in full, a share of a base, or a sum up to a limit
 * for each night. Where the amount depends on the kind of hospital or doctor, `by` holds one
 * amount for each case. The pen decides the language and the level of cover.
 */
import type { Draft, Pen } from './pen'

export function hospital({ say, level, share, upTo, inFull, by, per }: Pen): Draft[] {
  // Private room, daily fee and companion bed carry this same label as their group, so a change of
  // wording here keeps them together.
  const stay = say('Pendant le séjour', 'During your stay')

  // Surgeons' fees use one base of 272 with two costs. With OPTAM, 200 percent is 544, above the
  // cost of 500. Outside it, 180 percent is 489.60 and 200 percent is 544, both below 750, and the
  // last two levels are equal because the responsible contract caps the payment. Nightly sums work
  // differently: a private room at 85 leaves 25 to pay with a limit of 60 and nothing with 100.
  return [
    {
      code: 'HOSPITAL_STAY',
      emoji: '🏥',
      title: say('Frais de séjour', 'Hospital stay'),
      keywords: 'hospitalisation, hôpital, clinique, urgences, emergency',
      secu: 80,
      map: 'Hôpital',
      help: ['support_needed'],
      subs: [
        {
          title: say('Séjour', 'Stay'),
          amounts: by({ conventionne: inFull(), non_conventionne: share(100) }),
          description: say(
            'Demandez une **prise en charge** avant votre entrée : nous payons l’hôpital directement.',
            'Ask for **direct payment** before you go in: we’ll pay the hospital ourselves.',
          ),
        },
      ],
    },
    {
      code: 'SURGERY',
      emoji: '😷',
      title: say('Chirurgien et anesthésiste', 'Surgeon and anaesthetist'),
      keywords: 'hospitalisation, opération, chirurgie, honoraires, surgery, hospital',
      secu: 80,
      help: ['optam', 'brss', 'support_needed'],
      subs: [
        {
          title: say('Honoraires', 'Fees'),
          amounts: by({
            optam: share(level(200, 300), { base: 272, cost: 500 }),
            non_optam: share(level(180, 200, 200), { base: 272, cost: 750 }),
          }),
          description: say(
            'Hors OPTAM, le modalLink(responsibleContractHelp, contrat responsable) plafonne le remboursement.',
            'Outside OPTAM, the modalLink(responsibleContractHelp, responsible contract) caps what we can pay.',
          ),
        },
      ],
    },
    {
      code: 'PRIVATE_ROOM',
      emoji: '🛏️',
      title: say('Chambre particulière', 'Private room'),
      keywords: 'hospitalisation, chambre individuelle, maternité, hospital, single room',
      group: stay,
      help: ['scheduled_hospitalization', 'maternity_support'],
      subs: [{ title: say('Par nuit', 'Per night'), amounts: [upTo(level(60, 100), per.night, 85)] }],
    },
    {
      code: 'HOSPITAL_DAILY_FEE',
      emoji: '🍽️',
      title: say('Forfait journalier', 'Daily hospital fee'),
      keywords: 'hospitalisation, repas, hospital, meals',
      group: stay,
      subs: [{ title: say('Par jour', 'Per day'), amounts: [inFull(20)] }],
    },
    {
      code: 'COMPANION_BED',
      emoji: '🧸',
      title: say('Lit d’accompagnant', 'Bed for a parent'),
      keywords: 'hospitalisation, enfant, hospital, child',
      group: stay,
      subs: [
        {
          title: say('Par nuit', 'Per night'),
          amounts: [upTo(level(30, 50), per.night, 35)],
          description: say('Auprès d’un enfant de moins de 16 ans.', 'With a child under 16.'),
        },
      ],
    },
    {
      code: 'TRANSPORT',
      emoji: '🚑',
      title: say('Transport médical', 'Medical transport'),
      keywords: 'ambulance, taxi, VSL',
      secu: 55,
      subs: [
        {
          title: say('Sur ordonnance', 'On prescription'),
          description: say('Sur ordonnance.', 'On prescription.'),
          amounts: [share(100)],
        },
      ],
    },
  ]
}
